/*
 * Checks the order in which a goal celebration announces its goals, the completion of all of them
 * and its end. Some tests drive the logic object directly and use finishNow() to get the whole
 * sequence without waiting. Others show the view with its animations and watch the progress and
 * the texts. The achieved count goes up with each goal told, and reaching the total is what
 * triggers the message for all.
 */
#include "../Stage/Scene.h"

#include "TovuKoviUIKit/Goals/GoalCelebration.h"

class TestGoalCelebration : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void tellsEachGoalThenAllThenTheEnd_data()
    {
        QTest::addColumn<QList<int>>("goals");
        QTest::addColumn<int>("achieved");
        QTest::addColumn<QStringList>("told");
        // Two were achieved before and three follow, which makes five of five, so "all" comes
        // after the last goal.
        QTest::newRow("the last three of five")
            << QList<int>{0, 1, 3} << 2 << QStringList{"0", "1", "3", "all", "end"};
        QTest::newRow("some are left") << QList<int>{0, 1} << 0 << QStringList{"0", "1", "end"};
        // The fifth goal comes first here, so "all" is told between the two goals. The count then
        // goes to six and "all" is not repeated.
        QTest::newRow("all, and one more") << QList<int>{2, 2} << 4 << QStringList{"2", "all", "2", "end"};
        QTest::newRow("none") << QList<int>() << 3 << QStringList{"end"};
    }
    void tellsEachGoalThenAllThenTheEnd()
    {
        QFETCH(QList<int>, goals);
        QFETCH(int, achieved);
        GoalCelebration celebration;
        celebration.setProperty("goals", QVariant::fromValue(goals));
        celebration.setProperty("totalGoalsCount", 5);
        celebration.setAchievedCount(achieved);
        QStringList told;
        // The listeners are connected before start() so that no early signal is missed.
        connect(&celebration, &GoalCelebration::goalCompleted, this,
                [&](int goal) { told.append(QString::number(goal)); });
        connect(&celebration, &GoalCelebration::allCompleted, this, [&] { told.append("all"); });
        connect(&celebration, &GoalCelebration::finished, this, [&] { told.append("end"); });
        celebration.start();
        // Tells what is left at once, so the list can be compared without waiting.
        celebration.finishNow();
        QTEST(told, "told");
        QCOMPARE(celebration.achievedCount(), achieved + int(goals.size()));
    }

    void canEndWithTheLastGoal()
    {
        GoalCelebration celebration;
        celebration.setProperty("goals", QVariant::fromValue(QList<int>{0}));
        // Without the summing up there is no recap at the end, but the goal is still counted.
        celebration.setProperty("sumsUp", false);
        celebration.start();
        celebration.finishNow();
        QVERIFY(!celebration.showsRecap());
        QCOMPARE(celebration.achievedCount(), 1);
    }

    void ringsFillAndTextsAreWhole()
    {
        const Scene scene(R"(Item {
            property Item card
            readonly property real progress: card ? card.progress : 0
            property var way: [0]
            onProgressChanged: way.push(progress)
            GoalCelebrationView { goals: [4, 1]; totalGoalsCount: 5 }
        })",
                          {393, 600}, Scene::Movement::Full);
        auto *card = scene.object<QQuickItem>(QStringLiteral("goalCard"));
        scene.root()->setProperty("card", QVariant::fromValue(card));
        QStringList cut;
        // Cut texts are looked for at each poll, since a text may be too long at just one stage.
        // They are collected because QVERIFY cannot return from a lambda that gives a bool. The
        // wait ends when the progress has reached 1 twice, once per goal.
        QVERIFY(QTest::qWaitFor([&] {
            for (const QQuickItem *text : card->findChildren<QQuickItem *>()) {
                if (text->property("truncated").toBool())
                    cut.append(text->property("text").toString());
            }
            return scene.root()->property("way").toList().count(1) == 2;
        }));
        QVERIFY2(cut.isEmpty(), qPrintable(cut.join(u'\n')));
        const QVariantList way = scene.root()->property("way").toList();
        // More than six entries mean the rings filled in steps and did not jump.
        QVERIFY(way.size() > 6);
        // Progress may rise or go back to 0 for the next goal, as in 0, 0.5, 1, 0, 0.5, 1. A
        // partial step back fails.
        for (qsizetype i = 1; i < way.size(); ++i)
            QVERIFY(way[i].toDouble() == 0 || way[i].toDouble() > way[i - 1].toDouble());
    }

    // Who shows it waits for the end.
    void aViewThatIsTakenAwayStillTellsEverything()
    {
        Scene scene(R"(Item {
            property var told: []
            Loader {
                objectName: "place"
                sourceComponent: GoalCelebrationView {
                    goals: [0, 1]
                    totalGoalsCount: 2
                    onGoalCompleted: goal => told.push(goal)
                    onAllCompleted: told.push("all")
                    onFinished: told.push("end")
                }
            }
        })",
                    {393, 600}, Scene::Movement::Full);
        auto *place = scene.find(QStringLiteral("place"));
        // Waits until the animation is under way, so that the view is removed in the middle of it.
        QTRY_VERIFY(place->property("item").value<QQuickItem *>()->property("capsuleScale").toDouble() > 1);
        // Switching the loader off removes the view. The list lives in the root item and remains
        // to receive what is still told.
        place->setProperty("active", false);
        QTRY_COMPARE(scene.root()->property("told").toList(), QVariantList({0, 1, "all", "end"}));
    }
};

QTEST_MAIN(TestGoalCelebration)
#include "tst_GoalCelebration.moc"

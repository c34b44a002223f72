#include "Flow.h"

using namespace std::chrono_literals;

static const QString apiPath = QStringLiteral("/rest/server.api");

// People who look for a food, over the real food database.
class tst_SearchFood : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void findsAFoodAndLogsIt()
    {
        Flow flow;
        flow.scene->type(QStringLiteral("banana"));
        flow.click("Select");
        flow.choose("2");
        QTRY_VERIFY(flow.show("Add (1)"));
        const QPoint add = Scene::middle(flow.show("Add (1)"));
        flow.scene->click(add);
        flow.scene->click(add);
        QTRY_COMPARE(flow.closings(), 1);

        const QDate day(2026, 3, 27);
        const auto lunch = flow.lunch(day);
        QCOMPARE(lunch.size(), 1);
        QVERIFY(lunch.first().name.startsWith(QStringLiteral("Banana")));
        QCOMPARE(lunch.first().servingMultiplier, 2);
        const Meal total = Meal::fetch(MealType::lunch, day).value().value();
        QCOMPARE(total.calories, lunch.first().totalCalories());
        QVERIFY(total.calories > 50);
        QCOMPARE(
            flow.events,
            QStringList({QStringLiteral(R"(add to meal {"origin":"search"})"),
                         QStringLiteral(
                             R"(log food {"method":"search food","nb items in meal":1,"origin":"home"})")}));
    }

    void worksByKeyboardAlone()
    {
        Flow flow("ResultConfirmation");
        Scene &scene = *flow.scene;
        // Down waits until what was typed is found.
        scene.type(QStringLiteral("orange juice"));
        scene.press(Qt::Key_Down);
        QTRY_VERIFY(flow.show("Search results"));
        scene.press(Qt::Key_Space);
        flow.choose("3");
        QTRY_VERIFY(flow.show("Add (1)"));
        // Wherever the keyboard is, letters begin the next search, and Return searches before it adds.
        scene.type(QStringLiteral("milk"));
        QTRY_VERIFY(flow.show("milk"));
        scene.press(Qt::Key_Return);
        QTRY_VERIFY(!scene.window()->activeFocusItem()->inherits("QQuickTextInput"));
        QCOMPARE(flow.closings(), 0);
        scene.press(Qt::Key_Return);
        // This time the amount is the last question.
        flow.choose("1,5");
        // What is right as it is needs no more than Return.
        QTRY_VERIFY(flow.show("Your food"));
        scene.press(Qt::Key_Return);
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().size(), 2);
    }

    void whatWasPickedIsNotLostByAccident()
    {
        Flow flow;
        flow.scene->type(QStringLiteral("banana"));
        flow.click("Select");
        flow.choose("2");
        QTRY_VERIFY(flow.show("Add (1)"));
        const std::function<void()> waysOut[] = {[&] { flow.scene->press(Qt::Key_Escape, 2); }, // the field's word first
                                                 [&] { flow.scene->click({200, 2}); },
                                                 [&] { flow.scene->click({34, 40}); }};
        for (const auto &leave : waysOut) {
            leave();
            QTRY_VERIFY(flow.show("Discard food?"));
            flow.click("Cancel");
            QTRY_VERIFY(!flow.show("Discard food?"));
            QVERIFY(flow.show("Add (1)"));
        }
        flow.scene->click({200, 2});
        flow.click("Discard");
        QTRY_COMPARE(flow.closings(), 1);
        QVERIFY(flow.lunch(QDate(2026, 3, 27)).isEmpty());
    }

    void whatWasEatenLatelyTakesTwoClicks()
    {
        Flow flow;
        flow.eat("Rye bread", "12", 83);
        flow.eat("Coffee", "16", 2, 3);
        flow.open("StraightToMeal; mealType: 1; day: new Date(2026, 2, 28)");
        flow.click("Select");
        flow.click("Add (1)");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().first().name, QStringLiteral("Coffee"));
        // As much as the last time.
        QCOMPARE(flow.lunch().first().amount().portionText(), QStringLiteral("3 pieces"));
    }

    void aServiceElsewhereIsAskedOnceForAllKeys()
    {
        LocalBackend elsewhere({});
        const char *settings[] = {"NOMIVO_FOOD_TOKEN_URL", "NOMIVO_FOOD_DATABASE_URL"};
        for (const char *setting : settings)
            qputenv(setting, elsewhere.address().toEncoded());
        const auto forget = qScopeGuard([&] {
            for (const char *setting : settings)
                qunsetenv(setting);
        });
        Flow flow;
        flow.scene->type(QStringLiteral("bananas").repeated(14));
        flow.scene->press(Qt::Key_Backspace, 92);
        QTRY_VERIFY(flow.show("Search results"));
        QCOMPARE(elsewhere.disturbances().requests(apiPath), 1);
    }

    void aLateAnswerChangesNothing()
    {
        Flow flow;
        flow.backend->disturbances().add(apiPath, {.delay = 900ms});
        flow.scene->type(QStringLiteral("salmon"));
        QTRY_VERIFY(flow.searches() > 0);
        flow.scene->press(Qt::Key_Backspace, 6);
        flow.scene->type(QStringLiteral("xqzzk"));
        QTRY_VERIFY(flow.show("Nothing found"));
        QTest::qWait(1000);
        QVERIFY(flow.show("Nothing found"));
    }

    void saysWhenTheSearchIsAway()
    {
        Flow flow;
        flow.backend->disturbances().add(apiPath, {.silent = true});
        flow.scene->type(QStringLiteral("apple"));
        QTRY_VERIFY(flow.searches() > 0);
        flow.backend.reset();
        QTRY_VERIFY(flow.show("Search is not available right now"));
        QVERIFY(!flow.show("Nothing found"));
        QVERIFY(flow.show("apple"));
        flow.click("Try again");
        QTRY_VERIFY(flow.show("Try again"));

        flow.backend = LocalBackend::startForThisProcess({});
        flow.click("Try again");
        QTRY_VERIFY(flow.show("Search results"));
        QVERIFY(!flow.show("Try again"));
    }

    void staysOpenWhenNothingWasWritten()
    {
        Flow flow;
        flow.scene->type(QStringLiteral("banana"));
        flow.click("Select");
        flow.choose();
        QVERIFY(flow.data->personal().execute("CREATE TRIGGER full BEFORE INSERT ON RMTrackedFood "
                                              "BEGIN SELECT RAISE(ABORT, 'full'); END"));
        flow.click("Add (1)");
        QTRY_VERIFY(flow.show("This couldn’t be saved. Please try again."));
        QVERIFY(!flow.events.last().startsWith("log food"));

        QVERIFY(flow.data->personal().execute("DROP TRIGGER full"));
        flow.click("Add (1)");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch(QDate(2026, 3, 27)).size(), 1);
    }
};

QTEST_MAIN(tst_SearchFood)
#include "tst_SearchFood.moc"

#include "../TovuKoviUIKit/Scene.h"
#include "HomeStage.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Sheets/SheetStack.h"

#include <QQuickWindow>

// A day with home as a person has it: by what is written there and with the mouse.
class TestDay : public QObject
{
    Q_OBJECT

    std::unique_ptr<HomeStage> m_stage;
    std::unique_ptr<Scene> m_scene;

    static bool isShown(const QQuickItem *item)
    {
        for (; item; item = item->parentItem()) {
            if (!item->isVisible() || item->opacity() < 0.5)
                return false;
        }
        return true;
    }
    // The topmost one in the window that says this, by its text or, for buttons, by its name.
    QQuickItem *find(const QString &text) const
    {
        const QRect window(QPoint(), m_scene->window()->size());
        QQuickItem *found = nullptr;
        const auto look = [&](auto &self, QQuickItem *item) -> void {
            if (item->property("text").toString() == text && item->width() > 0 && isShown(item) &&
                window.contains(Scene::middle(item)))
                found = item;
            for (QQuickItem *child : item->childItems())
                self(self, child);
        };
        look(look, m_scene->window()->contentItem());
        return found;
    }
    // Waits until it is there and stands still.
    bool click(const QString &text)
    {
        QPoint place;
        const bool stands = QTest::qWaitFor([&] {
            const QQuickItem *item = find(text);
            return item && std::exchange(place, Scene::middle(item)) == Scene::middle(item);
        });
        if (stands)
            m_scene->click(place);
        return stands;
    }
    QString workoutEnergy() const
    {
        return Units::energyMeasurementText(double(m_stage->health.dailyWorkouts().at(0).calories));
    }

private Q_SLOTS:
    void clicksThroughADay()
    {
        QmlWarnings::watch();
        m_stage = std::make_unique<HomeStage>();
        QVERIFY(m_stage->diary.add(m_stage->food(QStringLiteral("Pancakes"), 400, MealType::breakfast)));
        QVERIFY(m_stage->diary.add(
            m_stage->food(QStringLiteral("Soup"), 150, MealType::lunch, HomeStage::today.addDays(1))));
        m_scene = std::make_unique<Scene>(R"(import Nomivo.Home
            Rectangle {
                color: Theme.background.primary
                HomeCoordinatorView { anchors.fill: parent }
                ToastHost { }
                Component.onCompleted: Motion.reduced = true
            })",
                                          QSize(393, 1400));
        QVERIFY(find(QStringLiteral("Today")));
        QVERIFY(find(QStringLiteral("Pancakes")));

        // Tomorrow, and back.
        QVERIFY(click(QStringLiteral("Thursday, June 18, 2026")));
        QTRY_VERIFY(find(QStringLiteral("Thursday, Jun 18")));
        QTRY_VERIFY(find(QStringLiteral("Soup")) && !find(QStringLiteral("Pancakes")));
        QVERIFY(click(QStringLiteral("Back to today")));
        QTRY_VERIFY(find(QStringLiteral("Today")) && find(QStringLiteral("Pancakes")));
        QTRY_VERIFY(!find(QStringLiteral("Back to today")));

        // Two glasses of water.
        QVERIFY(click(QStringLiteral("Water, 0 /81.2 fl oz")));
        QVERIFY(click(QStringLiteral("Add water")));
        QVERIFY(click(QStringLiteral("Add water")));
        QVERIFY(find(QStringLiteral("2 glasses")));
        QVERIFY(click(QStringLiteral("Log to journal")));
        QTRY_VERIFY(find(QStringLiteral("16.9")) && !find(QStringLiteral("2 glasses")));

        // A run of half an hour, which was a whole one.
        QVERIFY(click(QStringLiteral("Add"))); // the activity card's
        QVERIFY(click(QStringLiteral("Running")));
        QTRY_VERIFY(find(QStringLiteral("Duration")));
        m_scene->type(QStringLiteral("30"));
        QVERIFY(click(QStringLiteral("Add")));
        QTRY_VERIFY(!find(QStringLiteral("Duration")));
        QTRY_VERIFY(find(workoutEnergy()));
        const qint64 halfAnHour = m_stage->health.dailyWorkouts()[0].calories;
        QVERIFY(click(QStringLiteral("Workouts")));
        QVERIFY(click(QStringLiteral("Running")));
        QVERIFY(click(QStringLiteral("Edit")));
        QTRY_VERIFY(find(QStringLiteral("Save")));
        m_scene->type(QStringLiteral("60"));
        QVERIFY(click(QStringLiteral("Save")));
        QTRY_VERIFY(std::abs(m_stage->health.dailyWorkouts()[0].calories - 2 * halfAnHour) <= 1);
        QTRY_VERIFY(!find(QStringLiteral("Save")));
        while (SheetStack::of(m_scene->window())->dismiss())
            QTest::qWait(20);
        QTRY_VERIFY(find(workoutEnergy()));
    }

    void cleanupTestCase()
    {
        QCOMPARE(QmlWarnings::count(), 0);
        m_scene.reset();
        m_stage.reset();
    }
};

QTEST_MAIN(TestDay)
#include "tst_Day.moc"

/*
 * Runs desktop widgets against a staged application: their figures must follow the health data,
 * their places must outlive a restart, and a click on one must lead home to today. Expected
 * figures are computed from the stage's own health object, so no number of the profile is written
 * down here. What arrives through the event loop is polled.
 */
#include "tests/Stage/Stage.h"

#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Sheets/SheetStack.h"
#include "Views/DesktopWidgets.h"

#include <QGuiApplication>
#include <QTest>

// The widgets on the desktop.
class WidgetsTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void followsTheFiguresOfHome()
    {
        Stage stage({.profile = "S1"});
        stage.show(
            "import TovuKoviUIKit\nGoalWidget { objectName: 'widget'; kind: 'WaterWidget'; family: 1 }");
        const auto shown = [&] {
            return Units::volumeText(stage.health().dailyWater(), false) + u'/' +
                   Units::volumeText(stage.health().dailyWaterGoal());
        };
        QTRY_VERIFY2(stage.text("widget").contains(shown()), qPrintable(stage.text("widget")));
        // A change too small to alter the formatted text would let the last check pass on stale
        // figures, so the expected text itself has to differ first.
        const QString before = shown();
        QVERIFY(HealthKitWriter::shared().changeWater(Clock::today(), true, 0.5));
        QVERIFY(shown() != before);
        QTRY_VERIFY(stage.text("widget").contains(shown()));
    }

    void liesWhereItWasPut()
    {
        Stage stage;
        {
            // The inner scope destroys this object before the restart, so the later one can't take
            // its rows from it. "StepsWidget" is put twice and the second put replaces the first,
            // which leaves one row with 2 and {50, 60}.
            DesktopWidgets desktop;
            desktop.put("StepsWidget", 0, {10, 20});
            desktop.put("WaterWidget", 1, {30, 40});
            desktop.put("StepsWidget", 2, {50, 60});
            desktop.remove("WaterWidget");
        }
        stage.restart();
        DesktopWidgets desktop;
        QCOMPARE(static_cast<Rows<DesktopWidget> *>(desktop.widgets())->rows(),
                 QList<DesktopWidget>({{"StepsWidget", 2, {50, 60}}}));
    }

    void leadsHome_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<bool>("asksForHealthData");
        QTest::newRow("with figures") << "S1" << false;
        QTest::newRow("without") << QString() << true;
    }
    void leadsHome()
    {
        QFETCH(QString, profile);
        QFETCH(bool, asksForHealthData);
        Stage stage({.profile = profile});
        DesktopWidgets().put("StepsWidget", 1, {0, 0});
        stage.open();
        // Day and tab are both moved away first; otherwise the click would have nothing to bring
        // back.
        stage.health().setSelectedDate(Stage::today.addDays(-1));
        stage.click("profileTab");
        stage.awaitEnd("openCalendar");
        QWindow *widget = nullptr;
        for (QWindow *window : QGuiApplication::topLevelWindows())
            widget = window->objectName() == "StepsWidget" ? window : widget;
        QVERIFY(widget);
        QTest::mouseClick(widget, Qt::LeftButton, {}, {20, 40});
        QTRY_VERIFY(stage.sees("openCalendar"));
        QCOMPARE(stage.health().selectedDate(), Stage::today);
        QCOMPARE(SheetStack::isCovered(stage.window()), asksForHealthData);
    }
};

QTEST_MAIN(WidgetsTest)
#include "tst_Widgets.moc"

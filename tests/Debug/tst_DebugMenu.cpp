/*
 * Drives the testers' menu through the application's window and compares what it shows or changes
 * with the objects behind it. An environment variable set before each test makes the menu
 * available. Two tests do without the window: one feeds the what-if calculator with fixed figures,
 * the other builds a page of rows and plays the module that delivers their values.
 */
#include "tests/Stage/Stage.h"

#include "Analytics/FeatureAvailability.h"
#include "Debug/Day/DailyActivityWhatIf.h"
#include "Debug/MockProfiles/Activation.h"
#include "Models/DebugPreferences.h"
#include "TovuDebug/ComponentBuilder.h"
#include "TovuDebugMenu/DebugPage.h"
#include "system/Storage/Settings.h"

#include <QTest>

// The tools for testers, opened as testers open them.
class DebugMenuTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // Qt Test runs this before each test function, so the test that unsets the variable doesn't
    // affect those after it.
    void init() { qputenv("NOMIVO_STORE_RECEIPT", "/x/sandboxReceipt"); }

    void nothingOpensInProduction()
    {
        qunsetenv("NOMIVO_STORE_RECEIPT");
        Stage stage;
        stage.open();
        stage.press(Qt::Key_D, 1, Qt::ControlModifier | Qt::ShiftModifier);
        stage.click("homeTab");
        // Queued events get a turn, so a menu that opens late would still be found by the next
        // check.
        QTest::qWait(0);
        QVERIFY(!stage.find("debugMenu"));
    }

    void theDayIsExplainedWithTheFiguresOfHome()
    {
        Stage stage({.profile = "S1"});
        stage.open();
        // This click opens the menu without the keyboard shortcut that other tests use.
        stage.click("homeTab");
        stage.click("debugMenu/👤 Profile");
        stage.click("debugMenu/Show daily activity breakdown");
        stage.await("dailyActivity");
        // The calories left are the target minus what was eaten, taken from the live objects so
        // that the page must agree with them whatever the profile holds.
        const int left = stage.health().dailyCalorieTarget() - stage.diary().dailyCaloriesEaten();
        QTRY_VERIFY(stage.text("dailyActivity").contains(QStringLiteral("%1 kcal").arg(left)));
        QVERIFY(stage.text("dailyActivity")
                    .contains(QStringLiteral("%1/%2 g")
                                  .arg(stage.diary().dailyCarbsEaten())
                                  .arg(stage.diary().dailyCarbsNeeds())));
        stage.click("dailyActivity/whatIf");
        stage.await("production");
    }

    // 80 kg, 180 cm and 30 years, to 75 kg in 20 weeks.
    void theExplorerComputesLikeTheApplication()
    {
        Stage stage;
        DailyActivityWhatIf values;
        // setProperty() returns false for a name that isn't a declared property, so a misspelt
        // entry fails here instead of leaving a default in the calculation.
        for (const auto &[name, value] :
             std::initializer_list<std::pair<const char *, double>>{{"weightKg", 80},
                                                                    {"heightCm", 180},
                                                                    {"ageYears", 30},
                                                                    {"gender", 0},
                                                                    {"lifestyle", 1},
                                                                    {"goal", 0},
                                                                    {"startWeightKg", 80},
                                                                    {"targetWeightKg", 75},
                                                                    {"weeksToGoal", 20},
                                                                    {"exerciseFrequency", 2}})
            QVERIFY(values.setProperty(name, value));
        const auto texts = [](const DebugCard &card) {
            QStringList all;
            for (const DebugLine &line : card.lines) {
                if (line.kind == DebugLineKind::Row)
                    all += line.value;
            }
            return all;
        };
        // The figures can be followed by hand: 10 × 80 + 6.25 × 180 − 5 × 30 + 5 = 1780, and 1.375
        // times that is 2447. Losing 5 kg in 140 days at 7700 kcal a kilogram takes 275 a day,
        // which leaves 2172. Of this, 0.40 and 0.35 at 4 kcal a gram give 217 g and 190 g, and
        // 0.25 at 9 kcal gives 60 g.
        QCOMPARE(texts(values.production()),
                 QStringList({"1780 kcal", "2447 kcal (TDEE)", "-275 kcal/d", "2172 kcal", "217 g  (×0.40)",
                              "190 g  (×0.35)", "60 g  (×0.25)"}));
        // Here 200 is added before the deficit: 2447 + 200 = 2647, less 275 is 2372. The last
        // value is the gap to the production result, 2372 − 2172 = 200.
        QCOMPARE(texts(values.exploratory()), QStringList({"2447 kcal", "+200 kcal/d", "2647 kcal",
                                                           "-275 kcal/d", "2372 kcal", "+200 kcal/d"}));
        QCOMPARE(texts(values.pace()), QStringList({"-220 kcal/d", "-440 kcal/d", "-660 kcal/d"}));
        // Now 1.2 × 1780 = 2136, and 5 kg in 70 days takes 550 a day. That leaves 1586, which is
        // 194 below the 1780 of the first row.
        values.setProperty("lifestyle", 0);
        values.setProperty("weeksToGoal", 10);
        QVERIFY(texts(values.production()).contains("194 kcal/d"));
    }

    void theRecapIsForcedOffAndOn()
    {
        Stage stage({.profile = "S1"});
        stage.open();
        stage.press(Qt::Key_D, 1, Qt::ControlModifier | Qt::ShiftModifier);
        stage.click("debugMenu/📅 Weekly recap");
        stage.click("debugMenu/Override");
        stage.click("debugMenu/🔴 Force Off");
        QTRY_VERIFY(!WeeklyRecapAvailability::shared().isAvailable());
        stage.click("debugMenu/🚫 No Override");
        // Without an override the recap is available for this profile, so the earlier false can
        // only have come from the forced state.
        QTRY_VERIFY(WeeklyRecapAvailability::shared().isAvailable());
    }

    void theAdventCalendarHasAnyDay()
    {
        Stage stage;
        stage.open();
        stage.press(Qt::Key_D, 1, Qt::ControlModifier | Qt::ShiftModifier);
        stage.click("debugMenu/🎁 Advent calendar");
        stage.click("debugMenu/Next day");
        stage.click("debugMenu/Next day");
        QTRY_COMPARE(DebugPreferences::adventCalendarSimulatedDay(), 2);
        QTRY_VERIFY(stage.text("debugMenu/Simulated day").endsWith("2"));
        stage.click("debugMenu/Back to today's date");
        // Going back clears the preference altogether; it doesn't store a day 0.
        QTRY_COMPARE(DebugPreferences::adventCalendarSimulatedDay(), std::nullopt);
    }

    // A row shows what its module delivers, whatever was tapped.
    void rowsFollowTheirModules()
    {
        auto builder = TovuDebugComponentBuilder::make("Page");
        TovuDebugValueCallback<qint64> deliver;
        QList<qint64> asked;
        // The test plays the module: it keeps the row's callback to deliver values when it likes,
        // and records what the row asks for. The row starts at 9, ranges from 0 to 10 and moves by
        // 3.
        builder->addTwoWayBindedNumber<qint64>(
            "Sessions", 9, [&](auto callback) { deliver = callback; },
            [&](qint64 value) { asked.append(value); }, 0, 10, 3);
        builder->addBindedPrimitive("Available", {}, [](auto callback) { callback(true); });
        auto page = std::make_unique<DebugPage>(builder);
        DebugRow *row = page->groups().constFirst().rows.constFirst();
        row->shown();
        row->step(true);
        row->step(false);
        // Up from 9 would be 12 and is held at 10. Down gives 6, not 7, because a request doesn't
        // change the row's own value until the module delivers one.
        QCOMPARE(asked, QList<qint64>({10, 6}));
        QCOMPARE(row->text(), "9");
        deliver(1);
        QTRY_COMPARE(row->text(), "1");
        row->step(false);
        // From the delivered 1, a step down would be −2 and is held at 0.
        QCOMPARE(asked.constLast(), 0);
        DebugRow *truth = page->groups().constFirst().rows.at(1);
        // The module would answer at once, but the row asks only when shown; the boolean it then
        // gets turns it into a switch.
        QCOMPARE(truth->text(), "No value");
        truth->shown();
        QTRY_COMPARE(truth->kind(), DebugRow::Switch);
        page.reset();
        // The module may keep its callback longer than the page lives. Processing events also runs
        // a queued delivery, which must not reach the destroyed row.
        deliver(5); // nobody is there any more
        QCoreApplication::processEvents();
    }
};

QTEST_MAIN(DebugMenuTest)
#include "tst_DebugMenu.moc"

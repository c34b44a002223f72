/*
 * Runs the program's window on a clock that the tests move, and checks that pages follow the new
 * day while entries stay on the day they belong to. Each test starts a Stage at a fixed time,
 * brings the window to some state, moves Clock::shared() and then reads the window, the diary and
 * the health history. The time zone belongs to the whole process, so goTo() has to come before the
 * local times that depend on it are made. Much of the window changes with a delay, hence the QTRY
 * checks.
 */
#include "tests/Stage/Stage.h"

#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "system/Time/LocalTime.h"

#include <QSignalSpy>
#include <QTest>

using namespace std::chrono_literals;

// A window that stays open for days, while the clock goes on, is set, or travels.
class OpenWindow : public QObject
{
    Q_OBJECT

    static inline const QDate today = Stage::today; // a Wednesday
    // The titles, weeks and weekday letters in the tables below are written out for June 17 and
    // 18, 2026. They have to change along with Stage::today.
    static inline const QDate tomorrow = today.addDays(1);

    static void goTo(const char *zone)
    {
        // The C library takes up a changed TZ for certain only when tzset() is called, so the two
        // belong together.
        qputenv("TZ", zone);
        tzset();
    }
    // What is pressed; what is typed stands in quotes, "?" is waited for.
    static void go(Stage &stage, const QString &way)
    {
        // "lunch/addFood ?searchField 'banana'" clicks the button, waits for the field and types
        // banana. Steps are divided at spaces, so a typed text cannot contain one.
        for (const QString &step : way.split(u' ', Qt::SkipEmptyParts)) {
            if (step.startsWith(u'\''))
                stage.type(step.sliced(1).chopped(1));
            else if (step.startsWith(u'?'))
                stage.await(step.sliced(1));
            else
                stage.click(step);
        }
    }
    // Foods, water, workouts and weigh-ins.
    static int entries(const Stage &stage, const QDate &day)
    {
        // Water is known only as the day's sum and counts as one entry however often somebody
        // drank: one food and two glasses make 2.
        const auto &health = HealthKitHistory::shared();
        return int(stage.diary().foods(day)->size() + health.workouts(day, day)->size() +
                   health.weightPerDay(day, day).size()) +
               (*health.water(day) > 0);
    }

private Q_SLOTS:
    // Runs before each row, too, so the zone of one row does not reach the next.
    void init() { goTo("UTC"); }

    void aNewDayBeginsByItself()
    {
        Stage stage({.now = QDateTime(today, QTime(23, 50))});
        QVERIFY(stage.diary().add(Stage::food("Late soup", 150, MealType::dinner)));
        stage.open();
        QTRY_VERIFY(stage.text("dinner").contains("Late soup"));
        // Made only now, so it counts no signal from the start of the window.
        QSignalSpy begins(&Clock::shared(), &Clock::dayChanged);
        // The clock is set to the last second of the day and passes midnight by itself. The single
        // signal counted below shows that setting it within the day announces nothing, and
        // midnight does so once.
        Clock::shared().set(QDateTime(today, QTime(23, 59, 59)), true);
        QTRY_VERIFY(!stage.text("dinner").contains("Late soup"));
        QVERIFY(stage.reads("Today"));
        QCOMPARE(stage.health().selectedDate(), tomorrow);
        QCOMPARE(begins.size(), 1);
        stage.click("water/add");
        // The new glass is alone on the new day. Further down the old day still has just its soup.
        QCOMPARE(entries(stage, tomorrow), 1);
        stage.click("2026-06-17");
        QTRY_VERIFY(stage.text("dinner").contains("Late soup"));
        QCOMPARE(entries(stage, today), 1);
    }

    // It was eaten, drunk and done on the day on which somebody began to write it down, and the sheet says
    // so.
    void whatIsBegunBelongsToItsDay_data()
    {
        QTest::addColumn<QByteArray>("zone");
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("title");
        QTest::addColumn<QString>("after");
        // The zones lie on both sides of UTC, so a day taken from UTC by mistake would show. In
        // Los Angeles, 23:55 on June 17 is already 06:55 on June 18 in UTC. In Tokyo, 00:05 on
        // June 18 is still 15:05 on June 17.
        const QByteArray west("America/Los_Angeles");
        const QByteArray east("Asia/Tokyo");
        // Begins with a space so that it can follow the name of any button. It stops before the
        // food is added, which leaves that step for after midnight.
        const QString pick = " searchFood ?searchField 'banana' searchResults/select confirmQuantity";
        QTest::newRow("food for a meal") << west << "lunch/addFood" + pick << "Lunch, Wed, Jun 17"
                                         << "addSelected";
        QTest::newRow("food in words") << west << "lunch/addFood describeFood ?description 'banana'"
                                       << "Lunch, Wed, Jun 17"
                                       << "continue";
        // Here the food is added before midnight, and the new day begins while the review is open.
        QTest::newRow("food for the journal")
            << west << "plus" + pick + " addSelected ?review" << "Wednesday, Jun 17"
            << "logToJournal";
        QTest::newRow("food from a meal's page")
            << east << "lunch mealRecap/addFood" + pick << "Lunch, Wed, Jun 17"
            << "addSelected";
        QTest::newRow("water") << west << "water moreWater"
                               << "Add water · Jun 17"
                               << "logWater";
        QTest::newRow("an activity") << east << "activity/add running ?duration '30'"
                                     << "June 17, 2026"
                                     << "add";
        QTest::newRow("weight") << west << "profileTab addWeight ?ruler"
                                << "Log your weight · Jun 17"
                                << "continue";
    }
    void whatIsBegunBelongsToItsDay()
    {
        QFETCH(QByteArray, zone);
        QFETCH(QString, before);
        QFETCH(QString, title);
        QFETCH(QString, after);
        // Replaces the UTC of init(), and has to come before the times below are made.
        goTo(zone);
        Stage stage({.now = QDateTime(today, QTime(23, 55))});
        stage.open();
        go(stage, before);
        // Midnight passes while the sheet is open: what was begun at 23:55 is finished at 00:05.
        Clock::shared().set(QDateTime(tomorrow, QTime(0, 5)), true);
        QTRY_VERIFY2(stage.reads(title), qPrintable(title));
        go(stage, after);
        // The entry may be stored a little after the click, so this waits for it. Only then does
        // the zero for the new day mean something.
        QTRY_COMPARE(entries(stage, today), 1);
        QCOMPARE(entries(stage, tomorrow), 0);
    }

    void openPagesTurnToTheNewDay_data()
    {
        QTest::addColumn<QString>("way");
        QTest::addColumn<QString>("page");
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("after");
        // A week is the seven days that end with the current one, so both of its ends move on by a
        // day.
        const QString week = "Jun 11–17";
        const QString nextWeek = "Jun 12–18";
        QTest::newRow("nutrition") << "profileTab nutritionCard"
                                   << "journal" << week << nextWeek;
        QTest::newRow("water") << "profileTab waterCard"
                               << "journal" << week << nextWeek;
        QTest::newRow("energy balance") << "profileTab calorieBalanceCard"
                                        << "journal" << week << nextWeek;
        // The chart names its days by their first letters: Thursday 11 to Wednesday 17, then
        // Friday 12 to Thursday 18.
        QTest::newRow("weight") << "profileTab openWeight frequency/segment"
                                << "journal"
                                << "T F S S M T W"
                                << "F S S M T W T";
        QTest::newRow("calendar") << "openCalendar"
                                  << ""
                                  << "Wednesday, Jun 17"
                                  << "Thursday, Jun 18";
        QTest::newRow("meal plan") << "recipesTab openMealPlan"
                                   << "plannedDay"
                                   << "Wednesday, Jun 17"
                                   << "Thursday, Jun 18";
        QTest::newRow("family") << "profileTab settings familyProfile"
                                << "familyCards" << week << nextWeek;
    }
    void openPagesTurnToTheNewDay()
    {
        QFETCH(QString, way);
        QFETCH(QString, page);
        QFETCH(QString, before);
        QFETCH(QString, after);
        Stage stage({.now = QDateTime(today, QTime(23, 55))});
        stage.open();
        go(stage, way);
        const auto says = [&](const QString &words) {
            // An empty page name means that the words may stand anywhere in the window.
            return page.isEmpty() ? stage.reads(words) : stage.text(page).contains(words);
        };
        // Makes sure that the page was open and showed the old day. Otherwise a page built only
        // after midnight would pass as well.
        QTRY_VERIFY2(says(before), qPrintable(stage.text(page)));
        Clock::shared().set(QDateTime(tomorrow, QTime(0, 5)), true);
        QTRY_VERIFY2(says(after), qPrintable(stage.text(page)));
    }

    void theRecapComesAtSix()
    {
        // June 21, three seconds before six.
        const QDate sunday = today.addDays(4);
        Stage stage({.now = QDateTime(sunday, QTime(5, 59, 57))});
        QVERIFY(
            stage.user().updateUser([](RMUser &user) { user.registrationDate = Clock::now().addDays(-30); }));
        // Three meals on each day from June 14 to 20, 1500 calories a day, all of them later than
        // the registration thirty days ago.
        for (int day = 1; day <= 7; ++day) {
            for (const MealType meal : {MealType::breakfast, MealType::lunch, MealType::dinner})
                QVERIFY(stage.diary().add(Stage::food("Soup", 500, meal, sunday.addDays(-day))));
        }
        stage.open();
        // Opening may take longer than the three seconds, so the card may rightly be there
        // already. It is looked for before the clock is read: the other way round, six o'clock
        // could strike in between and fail a correct run.
        const bool isThere = stage.sees("recapCard");
        QVERIFY(!isThere || Clock::now().time().hour() == 6);
        stage.await("recapCard");
        QCOMPARE(Clock::now().time().hour(), 6);
    }

    void theClockIsSetOrTravels_data()
    {
        QTest::addColumn<QDateTime>("before");
        QTest::addColumn<QByteArray>("zone");
        QTest::addColumn<QDateTime>("after");
        const auto at = [](int month, int day, int hour, int minute) {
            return QDateTime(QDate(2026, month, day), QTime(hour, minute));
        };
        const QByteArray paris("Europe/Paris");
        // Rows that stay in Paris set the clock, the last two travel.
        QTest::newRow("three days on") << at(6, 17, 12, 0) << paris << at(6, 20, 12, 0);
        QTest::newRow("two days back") << at(6, 17, 12, 0) << paris << at(6, 15, 12, 0);
        QTest::newRow("an hour back, over midnight") << at(6, 17, 0, 30) << paris << at(6, 16, 23, 30);
        // At 2:00 that night the clocks in Paris go on to 3:00, so these four hours on the clock
        // last only three.
        QTest::newRow("summer time") << at(3, 28, 23, 30) << paris << at(3, 29, 3, 30);
        // The day has 25 hours, and both times lie on it: no new day may be announced.
        QTest::newRow("winter time") << at(10, 25, 1, 30) << paris << at(10, 25, 23, 30);
        // 20:00 in Paris is 3:00 on June 18 in Tokyo, and twelve hours of travel make it 15:00.
        QTest::newRow("to Tokyo") << at(6, 17, 20, 0) << QByteArray("Asia/Tokyo") << at(6, 18, 15, 0);
        // 12:00 in Paris is 3:00 in Los Angeles. Eleven hours later it is 14:00 there, still on
        // June 17.
        QTest::newRow("to Los Angeles")
            << at(6, 17, 12, 0) << QByteArray("America/Los_Angeles") << at(6, 17, 14, 0);
    }
    void theClockIsSetOrTravels()
    {
        QFETCH(QDateTime, before);
        QFETCH(QByteArray, zone);
        QFETCH(QDateTime, after);
        goTo("Europe/Paris");
        // The table's times were made before goTo() chose Paris. Only their date and time of day
        // are taken over, and read anew in this zone.
        before = QDateTime(before.date(), before.time());
        Stage stage({.now = before});
        QVERIFY(stage.diary().add(Stage::food("Soup", 150, MealType::lunch)));
        stage.open();
        QTRY_VERIFY(stage.text("lunch").contains("Soup"));

        QSignalSpy begins(&Clock::shared(), &Clock::dayChanged);
        // The zone changes first, so that the new time is understood in it.
        goTo(zone);
        Clock::shared().set(QDateTime(after.date(), after.time()), true);
        // One signal for a change of date, however far and in whichever direction: three days on
        // give 1, winter time gives 0.
        QCOMPARE(begins.size(), int(before.date() != after.date()));
        QVERIFY(stage.reads("Today"));
        QCOMPARE(stage.health().selectedDate(), after.date());
        stage.click("water/add");
        // One click adds 0.25 litres, about 8.45 US fluid ounces, which the card rounds to 8.5.
        QTRY_VERIFY(stage.text("water").contains("8.5 /"));
        QCOMPARE(*HealthKitHistory::shared().water(after.date()), 0.25);
        QCOMPARE(stage.diary().foods(before.date())->size(), 1u);
        // Goes back to the day of the soup, which has to keep its date whatever the clock or the
        // zone did.
        stage.health().setSelectedDate(before.date());
        QTRY_VERIFY(stage.text("lunch").contains("Soup"));
    }
};

QTEST_MAIN(OpenWindow)
#include "tst_OpenWindow.moc"

/*
 * Lets two stores, "app" and "watch", work on one folder and checks what each may read or write,
 * how sums follow the calendar and how one hears of the other's changes. The larger part feeds
 * tables of steps to importSteps and reads the sums back, or calls readStepsTable to see which
 * problem it names. Before each test, init points the environment to a new folder, sets the clock
 * to the end of 29 March 2026 and then makes the stores. That clock decides which dates are yet to
 * come, and with the zone set in main the day has 23 hours.
 */
#include "system/Health/LocalHealthStore.h"
#include "system/Health/StepsImport.h"
#include "system/Time/Clock.h"

#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>

using enum HealthDataKind;

namespace {

const QDate shortDay(2026, 3, 29); // 23 hours long in Paris

HealthSample steps(const QDateTime &start, const QDateTime &end, double count)
{
    return {stepCount, start, end, count, {}, {}, {}, {}};
}

// Answers with the very access that was asked for, so the whole question is granted. The first
// list is for writing, the second for reading.
void allow(LocalHealthStore &store, const HealthAccess &access)
{
    store.requestAccess(access);
    store.answer(access);
}

} // namespace

class TestHealthStore : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_home = std::make_unique<QTemporaryDir>();
        // Set before the stores are made, so that they work in this test's own folder.
        qputenv("NOMIVO_HOME", m_home->path().toUtf8());
        Clock::shared().set(shortDay.endOfDay());
        m_store = std::make_unique<LocalHealthStore>(QStringLiteral("app"));
        m_watch = std::make_unique<LocalHealthStore>(QStringLiteral("watch"));
        // The watch may write steps and has asked for nothing else, neither to read them nor to
        // write water.
        allow(*m_watch, {{stepCount}, {}});
    }

    void asksOnceAndKeepsTheThreeAnswersApart()
    {
        // Looks up m_store at each call, so it also asks the store that replaces the first one
        // further down.
        const auto read = [&] {
            return m_store->sums(stepCount, shortDay.startOfDay(), shortDay.endOfDay(),
                                 HealthStore::Interval::Day, {});
        };
        QCOMPARE(read().error(), HealthError::NotAsked);
        QSignalSpy decided(m_store.get(), &HealthStore::accessDecided);
        const HealthAccess wanted{{dietaryWater}, {dietaryWater, stepCount}};
        m_store->requestAccess(wanted);
        QCOMPARE(m_store->question(), wanted);
        // Dismissing is no answer: nothing is decided, no signal is sent, and the same question
        // can be asked again.
        m_store->dismissQuestion();
        QVERIFY(!m_store->isDecided(wanted));

        m_store->requestAccess(wanted);
        // Steps are left out of the answer. Reading them is now Denied, no longer NotAsked.
        m_store->answer({{dietaryWater}, {dietaryWater}});
        QCOMPARE(decided.size(), 1);
        QCOMPARE(read().error(), HealthError::Denied);
        // Steps were asked for in the reading list alone, yet their sharing counts as denied.
        // Workouts were in neither list and remain undetermined.
        QCOMPARE(m_store->sharingStatus(stepCount), HealthStore::SharingStatus::sharingDenied);
        QCOMPARE(m_store->sharingStatus(workout), HealthStore::SharingStatus::notDetermined);

        // A new object with the same name stands for the next start. The answers were kept, so the
        // request leaves no question open.
        m_store = std::make_unique<LocalHealthStore>(QStringLiteral("app"));
        m_store->requestAccess(wanted);
        QVERIFY(!m_store->question());

        allow(*m_store, {{stepCount}, {}}); // to write them is another question
        QCOMPARE(read().error(), HealthError::Denied);
        QVERIFY(m_watch->save({steps(shortDay.startOfDay(), shortDay.startOfDay(), 1)}));
        // The watch never asked about water, which is told apart from a refusal.
        QCOMPARE(
            m_watch->save({{dietaryWater, shortDay.startOfDay(), shortDay.startOfDay(), 1, {}, {}, {}, {}}})
                .error(),
            HealthError::NotAsked);
    }

    // Days end at their local midnight, whatever their length. A range starts with the first day
    // that has samples, and a gap after it counts as 0.
    void sumsFollowTheCalendar()
    {
        allow(*m_store, {{}, {stepCount}});
        const QDateTime midnight = shortDay.startOfDay();
        const QDate next = shortDay.addDays(1);
        // Three shapes of sample: one over the whole short day, one of ten minutes and one without
        // duration, two days after the second.
        QVERIFY(m_watch->save({steps(midnight, next.startOfDay(), 2300),
                               steps(next.startOfDay(), next.startOfDay().addSecs(600), 50),
                               steps(next.addDays(2).startOfDay(), next.addDays(2).startOfDay(), 7)}));
        using Sums = std::vector<HealthStore::Sum>;
        const auto sums = [&](const QDate &first, const QDate &last, HealthStore::Interval interval) {
            return m_store->sums(stepCount, first.startOfDay(), last.addDays(1).startOfDay(), interval, {})
                .value();
        };
        // The five days before the first sample are missing from the result, while the empty day
        // between 50 and 7 is there with 0.
        QCOMPARE(sums(shortDay.addDays(-5), next.addDays(2), HealthStore::Interval::Day),
                 (Sums{{midnight, 2300},
                       {next.startOfDay(), 50},
                       {next.addDays(1).startOfDay(), 0},
                       {next.addDays(2).startOfDay(), 7}}));
        QVERIFY(sums(shortDay.addDays(-5), shortDay.addDays(-1), HealthStore::Interval::Day).empty());

        const Sums segments = sums(shortDay, shortDay, HealthStore::Interval::TenMinutes);
        QCOMPARE(segments.size(), size_t(23 * 6));
        // The 2300 steps are spread evenly over 23 hours: 138 segments of ten minutes get 2300 /
        // 138 = 100 / 6 each.
        QCOMPARE(segments[50].value, 100.0 / 6);
        // The last argument names sources to leave out. As the watch wrote everything here,
        // nothing remains.
        QVERIFY(m_store
                    ->sums(stepCount, midnight, next.startOfDay(), HealthStore::Interval::Day,
                           {QStringLiteral("watch")})
                    ->empty());
    }

    void noticesWhatOthersWrite()
    {
        allow(*m_store, {{}, {stepCount}});
        QSignalSpy changed(m_store.get(), &HealthStore::daysChanged);
        HealthSample sample = steps(shortDay.startOfDay(), shortDay.addDays(1).startOfDay(), 100);
        // The same identifier in both rounds makes the second save replace the first, so one
        // sample with 200 is left instead of two.
        sample.identifier = QStringLiteral("the day");
        for (const double count : {100, 200}) {
            sample.value = count;
            QVERIFY(m_watch->save({sample}));
            QVERIFY(changed.wait());
            // The sample ends at the next midnight, but that day is not reported, as the end is
            // not part of the sample.
            QCOMPARE(changed.takeLast()[0].value<QList<QDate>>(), QList{shortDay});
            const auto found =
                m_store->samples(stepCount, shortDay.startOfDay(), shortDay.endOfDay(), {}).value();
            QCOMPARE(found.size(), size_t(1));
            QCOMPARE(found[0].value, count);
        }
    }

    // From a file, by the program that runs, after the day before and the day came from another table
    void stepsComeFromAPhone_data()
    {
        // Both days already have 500 and 700 steps when the table arrives. In "500 8042" the 28th
        // kept its value because the table doesn't mention it.
        QTest::addColumn<QByteArray>("table");
        QTest::addColumn<QByteArray>("steps"); // of both days
        const auto row = [](const char *name, const char *table, const char *steps) {
            QTest::newRow(name) << QByteArray(table) << QByteArray(steps);
        };
        row("one day", "2026-03-29,8042\n", "500 8042");
        row("with a time", "2026-03-29 00:00:00,8042\n", "500 8042");
        // A later line for the same hour replaces the earlier one: 300 + 40, without the 5.
        row("hour by hour", "day,steps\n2026-03-29T09:00,300\n2026-03-29T10:00,5\n2026-03-29T10:00,40",
            "500 340");
        row("a day twice", "2026-03-29,1\n2026-03-29,2\n", "500 2");
        // Two sources saw the same walk, so the larger count is taken and not the sum of 9300.
        row("a day of watch and phone", "Date,Source,Steps\n2026-03-29,Watch,9000\n2026-03-29,Phone,300\n",
            "500 9000");
        // All three spans overlap, so one of them can count at most: the 900.
        row("an hour of watch and phone",
            "Start,End Date/Time,Steps\n2026-03-29 10:00,2026-03-29 11:00,900\n"
            "2026-03-29 10:00,2026-03-29 11:00,500\n2026-03-29 10:30,2026-03-29 11:30,800\n",
            "500 900");
        row("lines end as on old computers", "2026-03-28,7\r2026-03-29,8042\r", "7 8042");
        row("thousands with a point", "29/03/2026,8.042\n", "500 8042");
        // The line for the day already contains its hours, so 900 stands and is not raised to
        // 1200.
        row("the hours of a day and the day", "2026-03-29 09:00,300\n2026-03-29,900\n", "500 900");
        row("one time in three forms", "2026-03-29 9:00,3\n2026-03-29 09:00:00,4\n2026-03-29 9:00 AM,5\n",
            "500 5");
        // Midnight in Tokyo is 16:00 on the 28th in Paris, yet the steps stay with the day that is
        // written.
        row("a day in Tokyo", "2026-03-29T00:00:00+09:00,8042\n", "500 8042");
        // Here the moment counts: 23:30 in London is 00:30 on the 29th in Paris, so 40 + 2 go to
        // that day.
        row("evening in London", "2026-03-28T23:30:00+00:00,40\n2026-03-28T23:59:59Z,2", "500 42");
        row("fractions", "2026-03-28,7100.5\n2026-03-29,312.25\n", "7101 312");
        row("other columns",
            "Day,Time,Floors,Steps,Step goal\n2026-03-29,09:00,3,300,8000\n"
            "2026-03-29,10:00,1,40,8000\n",
            "500 340");
        row("the hour in a column of its own",
            "Date,Hour (24h),Steps\n2026-03-29,9,300\n2026-03-29,10,4000\n2026-03-29,11,3500\n", "500 7800");
        row("the hour behind the steps",
            "Date,Steps,Time\n3/28/26,300,9 AM\n3/28/26,4000,9:00 PM\n3/29/26,1,9 AM\n", "4300 1");
        row("the hour in France",
            "Heure;Jour;Pas\n9h;28/03/2026;300\n10h30;28/03/2026;4000\n11 h;29/03/2026;1\n", "4300 1");
        // The second span ends at midnight, which must not move it to the next day or make it run
        // backwards.
        row("from one hour to the next",
            "Date,Hour,Steps\n2026-03-29,22:00-23:00,300\n2026-03-29,23:00-00:00,4000\n", "500 4300");
        row("hours of days at midnight",
            "Date,Hour,Minute,Steps\n2026-03-29 00:00:00,9,0,300\n2026-03-29 00:00:00,9,30,4000\n",
            "500 4300");
        // The third span lies within the second and has fewer steps, so the sum is 300 + 4000.
        row("from and to, each with a day and a time",
            "Start date,End date,Start time,End time,Steps\n2026-03-29,2026-03-29,9:00,10:00,300\n"
            "2026-03-29,2026-03-29,10:00,11:00,4000\n2026-03-29,2026-03-29,10:05,10:55,3900\n",
            "500 4300");
        // No clock shows 25:10, so the column holds durations and each line stands for its whole
        // day.
        row("how long somebody walked", "Date,Time,Steps\n2026-03-28,1h 12m,8000\n2026-03-29,25:10,900\n",
            "8000 900");
        row("a heading of two lines", "Date,\"Steps\n(count)\"\n2026-03-29,8042\n", "500 8042");
        // The quotes open in one line and close in the next. Taken as one cell, they would swallow
        // the 29th.
        row("stray quotes", "Date,Steps,Notes\n2026-03-28,7,\"rain\n2026-03-29,8,snow: 5\"\n", "7 8");
        // A line without steps is passed over, even with a date after the clock's, and so is the
        // total. The 28th keeps its 500.
        row("not worn, and a total", "Date;Pas\n28/03/2026;\n29/03/2026;7.100\n30/04/2026;\nTotal;7.100",
            "500 7100");
        // Latin-1 bytes that are not valid UTF-8. The literal is split because a hex escape takes
        // in the hex digits that follow, here the e and the 100.
        row("Western Europe",
            "Journ\xE9"
            "e;Pas\n29/03/2026;7\xA0"
            "100",
            "500 7100");
        row("French", "Date;Pas\r\n01/03/2026;9\r\n28/03/2026;7\u202f100\r\n29/03/2026;8042\r\n",
            "7100 8042");
        row("American", "\xEF\xBB\xBF\"Date\",\"Steps\"\r\n3/1/26,9\r\n3/28/26,\"7,100\"\r\n", "7100 700");
        // The first two spans overlap, so the better choice is 520 + 7 = 527, against 500 + 7.
        row("phone and watch",
            "Start,End,Steps\n2026-03-29 10:00,2026-03-29 10:10,500\n"
            "2026-03-29 10:02,2026-03-29 10:12,520\n2026-03-29 10:12,2026-03-29 10:20,7\n",
            "500 527");
        // Taking the largest span first would give 500 + 1 = 501. The best set without overlap is
        // 300 until 10:10 and 300 from then on, 600 in all.
        row("the heaviest together",
            "Jour;D\xE9"
            "but;Fin;Pas\n29/03/2026;10:00;10:10;300\n29/03/2026;10:05;10:15;500\n"
            "29/03/2026;10:15;10:20;1\n29/03/2026;10:10;10:18;300\n",
            "500 600");
        // From midnight to midnight this day has 25 hours, as the clocks go back, and must not be
        // refused as longer than a day.
        row("a long day, by its hours",
            "Start,End,Steps\n2025-10-26T00:00+02:00,2025-10-27T00:00+01:00,9\n"
            "2026-03-29T10:00+02:00,2026-03-29T11:00+02:00,900\n",
            "500 900");
        row("when each line was written",
            "Synced at,Date,Steps\n2026-03-30,2026-03-28,7\n2026-03-30,2026-03-29,8042\n", "7 8042");
        row("how long phone and watch were worn",
            "Date,Active,Source,Steps\n2026-03-29,0:45,Phone,3000\n2026-03-29,1:10,Watch,3100\n", "500 3100");
        row("another date", "Date,Steps,Updated\n2026-03-29,8042,2026-04-02 10:00\n", "500 8042");
        row("a title", "My steps of March 2026\n2026-03-29,8042\n", "500 8042");
        row("a title in a spreadsheet", "My steps of March 2026,\n2026-03-29,8042\n", "500 8042");
        row("a title with a comma", "My steps, March 2026\n2026-03-29,8042\n", "500 8042");
        // The steps from before the import. Tables with this result are refused as a whole, even
        // where some of their lines could be read.
        const char *nothing = "500 700";
        row("weights", "Date,Weight (kg)\n2026-03-28,73\n2026-03-29,72\n", nothing);
        row("weights below two lines", "Date,\"Weight\n(kg)\"\n2026-03-28,73\n2026-03-29,72\n", nothing);
        row("a day written once for its hours", "Date,Hour,Steps\n2026-03-29,9,300\n,10,4000\n", nothing);
        row("pulse, with a title", "Export\n\nDate;Pouls\n29/03/2026;61\n", nothing);
        row("sleep and calories", "Date,Sleep,Notes\n2026-03-29,430,well\n", nothing);
        row("without a name", "Date,\n2026-03-29,72\n", nothing);
        row("the day of a step", "Step date,Weight\n2026-03-29,72\n", nothing);
        row("February or January", "01/02/2026,8042\n", nothing);
        row("kilometres alone", "Date,Distance,Steps\n2026-03-29,5.3\n", nothing);
        // Without quotes, 7,100 may be 7100 steps or 7 and a further cell, so nothing is taken.
        row("comma without quotes", "Date,Steps\n2026-03-29,7,100\n", nothing);
        row("steps or floors", "2026-03-29,7,100\n", nothing);
        row("Roman", "29/03/0001,5\n", nothing);
        // The first date needs the day in front, the second the month, and no single order fits
        // both.
        row("both orders", "29/03/2026,1\n03/28/2026,1\n", nothing);
        row("mistyped first line", "2026-03-2,8O42\n2026-03-29,1\n", nothing);
        row("a typo among thousands", "Date;Steps\n2026-03-28;8,042\n2026-03-29;7,10\n", nothing);
        // The first line shows that the point marks fractions, which leaves 8.042 unclear.
        row("thousands or fractions", "2026-03-28,1043.2\n2026-03-29,8.042\n", nothing);
        row("thousands beside notes", "Date,Steps,Notes\n2026-03-28,900\n2026-03-29,7,100\n", nothing);
        row("thousands behind a space", "2026-03-28 7,100\n2026-03-29 8,042\n", nothing);
        row("Arabic digits",
            "Date,Steps\n2026-03-29,8\u0660"
            "42\n",
            nothing);
        row("percent", "Date,Steps (%)\n2026-03-29,80\n", nothing);
        row("year first, in two digits", "26/03/15,8042\n26/03/16,7100\n", nothing);
        row("half the dates turned by a spreadsheet", "03.01.2026;5\n02.01.2026;6\n1/13/2026;7\n", nothing);
        // Here and in the next two rows the first line is fine and the second is not, which shows
        // that no half of a table is imported.
        row("no number", "2026-03-29,1\n2026-03-28,many", nothing);
        row("too many", "2026-03-29,1\n2026-03-28,2147483647", nothing);
        row("in the future", "2026-03-29,1\n9999-12-31,5", nothing);
    }
    void stepsComeFromAPhone()
    {
        QFETCH(const QByteArray, table);
        QFETCH(const QByteArray, steps);
        // Reading is granted but not writing: the import gets its steps in all the same, and the
        // sums below need the permission.
        allow(*m_store, {{}, {stepCount}});
        // Flushed because importSteps opens the file by its name while this QFile is still open.
        // The second import overwrites the first table.
        const auto import = [&](const QByteArray &content) {
            QFile file(m_home->filePath(QStringLiteral("steps.csv")));
            return file.open(QIODevice::WriteOnly) && file.write(content) == content.size() && file.flush() &&
                   importSteps(file.fileName(), *m_store);
        };
        QSignalSpy changed(m_store.get(), &HealthStore::daysChanged);
        QVERIFY(import("2026-03-28,500\n2026-03-29,700\n"));
        // Two days were brought in, but they are announced together.
        QCOMPARE(changed.count(), 1);
        // The rows that leave 500 and 700 untouched are those where importSteps must return false.
        QCOMPARE(import(table), steps != "500 700");
        QByteArrayList found;
        const auto days = m_store->sums(stepCount, shortDay.addDays(-1).startOfDay(), shortDay.endOfDay(),
                                        HealthStore::Interval::Day, {});
        for (const HealthStore::Sum &day : days.value())
            found.append(QByteArray::number(day.value));
        QCOMPARE(found.join(' '), steps);
    }

    void onlyStepsAreCalledSo_data()
    {
        QTest::addColumn<bool>("areSteps");
        // The heading serves as the row's name and is taken back from there with currentDataTag to
        // build the table.
        for (const char *heading :
             {"Steps", "Step count", "Total steps", "Steps (count)", "steps_count", "TotalSteps",
              "Number of steps", "Steps/day", "Pas", "Nombre de pas", "Pas effectués"})
            QTest::newRow(heading) << true;
        for (const char *heading : {"Step length (cm)", "Steps per minute", "Calories from steps",
                                    "Steps distance (km)", "Step goal", "Objectif de pas", "Count"})
            QTest::newRow(heading) << false;
    }
    void onlyStepsAreCalledSo()
    {
        QFETCH(const bool, areSteps);
        const QByteArray table = QByteArray("Date,") + QTest::currentDataTag() + "\n2026-03-29,72\n";
        QCOMPARE(readStepsTable(table, QLocale::c()).has_value(), areSteps);
    }

    // Where no date settles the order of day and month, a day is yet to come, or it isn't about steps
    void tellsWhatIsWrong_data()
    {
        QTest::addColumn<QByteArray>("table");
        QTest::addColumn<QString>("user");
        QTest::addColumn<QDate>("firstDay");
        QTest::addColumn<StepsProblem>("problem");
        // Either the first days of December or the 12th of several months, all of them past. The
        // user's language settles it in France, while in the United States the dates stay unclear.
        const QByteArray week = "01/12/2025;5000\n02/12/2025;6000\n07/12/2025;0\n";
        // With the day first these are three days of April, after the clock's date. With the month
        // first they are past, but a month apart.
        const QByteArray coming = "01/04/2026;5000\n02/04/2026;0\n03/04/2026;0\n";
        const StepsProblem unclear{StepsProblem::UnclearDates};
        QTest::newRow("no steps among the columns")
            << QByteArray("Date,Distance (m)\n2026-03-28,5300\n") << QStringLiteral("en_US") << QDate()
            << StepsProblem{StepsProblem::UnclearSteps};
        QTest::newRow("a whole week in a line")
            << QByteArray("Start,End,Steps\n2026-03-16,2026-03-16,9\n2026-03-17,2026-03-23,50000\n")
            << QStringLiteral("en_US") << QDate() << StepsProblem{StepsProblem::LongLine, 3};
        QTest::newRow("a week below its first day")
            << QByteArray("Week of,Steps\n2026-03-16,63000\n") << QStringLiteral("en_US") << QDate()
            << StepsProblem{StepsProblem::UnclearColumn, 0, QStringLiteral("Week of")};
        // The first table names no span, but its dates lie seven days apart, so each line must
        // stand for a week. The second says so with its two dates.
        for (const char *days : {"Date,Steps\n2026-03-02,63000\n2026-03-09,60000\n2026-03-16,61000\n",
                                 "From,To,Steps\n2026-03-16,2026-03-22,63000\n"}) {
            QTest::newRow(days) << QByteArray(days) << QStringLiteral("en_US") << QDate()
                                << StepsProblem{StepsProblem::LongLine, 2};
        }
        QTest::newRow("a start without an end")
            << QByteArray("Start,Steps\n2026-03-16,63000\n") << QStringLiteral("en_US") << QDate()
            << StepsProblem{StepsProblem::UnclearDays};
        // A further column makes these two walks, not a correction, so the last line doesn't
        // simply win as it does for a bare day and number.
        QTest::newRow("two walks of a day")
            << QByteArray("Date,Distance,Steps\n2026-03-16,3.1,4000\n2026-03-16,2.0,2500\n")
            << QStringLiteral("en_US") << QDate() << StepsProblem{StepsProblem::RepeatedLine, 3};
        QTest::newRow("a last day in words")
            << QByteArray("Date,Steps\n2026-03-16,4000\nMar 17 2026,2500\n") << QStringLiteral("en_US")
            << QDate() << StepsProblem{StepsProblem::UnreadableLine, 3};
        QTest::newRow("a line for each minute of years")
            << QByteArray("2026-03-16,1\n").repeated(100'001) << QStringLiteral("en_US") << QDate()
            << StepsProblem{StepsProblem::TooLong};
        const StepsProblem unclearTime{StepsProblem::UnreadableTime, 3};
        // The 9 above makes the column a time of day, so even "1h 12m", elsewhere a duration,
        // can't be read here.
        for (const char *time : {"noon", "", "1h 12m"}) {
            QTest::newRow(qPrintable(QStringLiteral("a day with the time \"%1\"").arg(time)))
                << QByteArray("Date,Time,Steps\n2026-03-16,9,300\n2026-03-16,") + time + ",4000\n"
                << QStringLiteral("en_US") << QDate() << unclearTime;
        }
        QTest::newRow("midnight without its time")
            << QByteArray("Time,Steps\n2026-03-16 23:00,300\n2026-03-17,0\n2026-03-17 01:00,40\n")
            << QStringLiteral("en_US") << QDate() << unclearTime;
        QTest::newRow("a week in France")
            << week << QStringLiteral("fr_FR") << QDate(2025, 12, 1) << StepsProblem();
        QTest::newRow("in the United States") << week << QStringLiteral("en_US") << QDate() << unclear;
        // 3 February and 2 March are both past, and a single date gives no further hint, so the
        // language alone is not enough.
        QTest::newRow("one day") << QByteArray("03/02/2026;5000\n") << QStringLiteral("fr_FR") << QDate()
                                 << unclear;
        // Read the other way this would be 2 May, which is yet to come, so 5 February remains.
        QTest::newRow("one day that can't be yet to come")
            << QByteArray("05/02/2026;5000\n") << QStringLiteral("fr_FR") << QDate(2026, 2, 5)
            << StepsProblem();
        // With the day first, as in France, these would be 3 April and 3 May. Both are yet to
        // come, so the month is in front.
        QTest::newRow("days that can't, abroad")
            << QByteArray("3/4/2026;5000\n3/5/2026;6000\n") << QStringLiteral("fr_FR") << QDate(2026, 3, 4)
            << StepsProblem();
        QTest::newRow("to come") << coming << QStringLiteral("fr_FR") << QDate()
                                 << StepsProblem{StepsProblem::FutureLine, 1};
        QTest::newRow("to come, in the United States")
            << coming << QStringLiteral("en_US") << QDate() << unclear;
    }
    void tellsWhatIsWrong()
    {
        QFETCH(const QByteArray, table);
        QFETCH(const QString, user);
        QFETCH(const QDate, firstDay);
        QFETCH(const StepsProblem, problem);
        const auto days = readStepsTable(table, QLocale(user));
        // An accepted table is judged by its first day, which shows the order of day and month
        // that was chosen. A refused one gives a null date here.
        QCOMPARE(days ? days->begin()->first : QDate(), firstDay);
        // For an accepted table 0 is compared, which is the kind of the default StepsProblem() in
        // those rows.
        QCOMPARE(days ? 0 : days.error().kind, int(problem.kind));
        QCOMPARE(days ? 0 : days.error().line, problem.line);
        QCOMPARE(days ? QString() : days.error().column, problem.column);
    }

    // Former versions took the text of the day for its name.
    void stepsThatWereDoubledAreReplaced()
    {
        allow(*m_store, {{}, {stepCount}});
        HealthSample day = steps(shortDay.startOfDay(), shortDay.addDays(1).startOfDay(), 8000);
        // Three spellings of one day, brought in one after the other under the same source. Each
        // has to replace the one before, or the day would count 24000 steps instead of 8000.
        for (const char *name : {"2026-03-29 00:00:00", "2026/03/29", "2026-03-29"}) {
            day.identifier = QString::fromLatin1(name);
            QVERIFY(m_store->bringIn(QStringLiteral("import-steps"), {day}));
        }
        QCOMPARE(m_store->samples(stepCount, day.start, day.end, {})->size(), size_t(1));
    }

private:
    // Destroyed after both stores, as it is declared first, so they don't outlive their folder.
    std::unique_ptr<QTemporaryDir> m_home;
    std::unique_ptr<LocalHealthStore> m_store;
    std::unique_ptr<LocalHealthStore> m_watch; // another program
};

int main(int argc, char **argv)
{
    // The 23-hour day and the conversions from London and Tokyo hold for this zone, so it is set
    // before the first date is made.
    qputenv("TZ", "Europe/Paris");
    QCoreApplication application(argc, argv);
    TestHealthStore test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_HealthStore.moc"

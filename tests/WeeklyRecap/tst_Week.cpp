/*
 * Tests which week a recap covers, how that week is labelled, how numbers and weights are written,
 * and what the mock profiles contain. Results depend on shared state, the user locale and for
 * dated labels also the clock, so a test that needs another value sets it first. Each data
 * function feeds the test it is named after, and for the profiles the name of a row is the id that
 * gets looked up.
 */
#include "TovuUtils/UserLocale.h"
#include "WeeklyRecap/Week/MockProfile.h"
#include "WeeklyRecap/Week/Schedule.h"

#include <QSet>
#include <QTest>

using namespace WeeklyRecap;

class WeekTest : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    // Qt Test runs this before every test function and every data row, so a locale set by one test
    // doesn't reach the next.
    void init() { UserLocale::set(QLocale(QLocale::English, QLocale::UnitedStates)); }
    void recappedWeek_data();
    void recappedWeek();
    void regionFollowsTheLocale();
    void rangeLabels();
    void texts();
    void fourWeeks();
    void profilesShowWhatTheyAreFor_data();
    void profilesShowWhatTheyAreFor();
    void profilesAreFoundByTheirExactId();
};

void WeekTest::recappedWeek_data()
{
    QTest::addColumn<Region>("region");
    QTest::addColumn<QDateTime>("now");
    QTest::addColumn<QDate>("weekStart");

    const auto moment = [](const char *text) {
        return QDateTime::fromString(QString::fromLatin1(text), Qt::ISODate);
    };
    // An eu week starts on Monday and its recap comes out at 06:00 on the Monday after. A second
    // earlier, the recap is still that of the week from February 23.
    QTest::newRow("Monday, too early") << Region::eu << moment("2026-03-09T05:59:59") << QDate(2026, 2, 23);
    QTest::newRow("Monday, released") << Region::eu << moment("2026-03-09T06:00:00") << QDate(2026, 3, 2);
    QTest::newRow("the Sunday after") << Region::eu << moment("2026-03-15T23:59:59") << QDate(2026, 3, 2);
    // A us week starts on Sunday, and the same hour applies: on March 8 at 05:59:59 the week from
    // March 1 isn't out yet.
    QTest::newRow("Sunday, too early") << Region::us << moment("2026-03-08T05:59:59") << QDate(2026, 2, 22);
    QTest::newRow("Sunday, released") << Region::us << moment("2026-03-08T06:00:00") << QDate(2026, 3, 1);
    QTest::newRow("the Saturday after") << Region::us << moment("2026-03-14T12:00:00") << QDate(2026, 3, 1);
    QTest::newRow("over the new year") << Region::eu << moment("2027-01-04T08:00:00") << QDate(2026, 12, 28);
}

void WeekTest::recappedWeek()
{
    QFETCH(Region, region);
    QFETCH(QDateTime, now);
    QTEST((Schedule{region, now}.recapWeekStart()), "weekStart");
}

void WeekTest::regionFollowsTheLocale()
{
    UserLocale::set(QLocale(QLocale::English, QLocale::UnitedStates));
    QCOMPARE(currentRegion(), Region::us);
    UserLocale::set(QLocale(QLocale::French, QLocale::France));
    QCOMPARE(currentRegion(), Region::eu);
    // Only a start on Sunday gives us here; a Saturday start falls to eu.
    UserLocale::set(QLocale(QLocale::Arabic, QLocale::Egypt)); // from Saturday
    QCOMPARE(currentRegion(), Region::eu);
}

void WeekTest::rangeLabels()
{
    const auto label = [](const QDate &weekStart, std::optional<int> joined = {}) {
        return WeekCalendar{Region::eu, weekStart, joined}.rangeLabel();
    };
    QCOMPARE(label(QDate(2026, 1, 5)), QStringLiteral("Jan 5–11"));
    QCOMPARE(label(QDate(2025, 3, 31)), QStringLiteral("Mar 31–Apr 6"));
    QCOMPARE(label(QDate(2025, 12, 29)), QStringLiteral("Dec 29–Jan 4"));
    // joined counts days from the start of the week: December 29 plus 3 is January 1, where the
    // label then begins.
    QCOMPARE(label(QDate(2025, 12, 29), 3), QStringLiteral("Jan 1–4"));
    // Among many, those of other years say which.
    Clock::shared().set(QDateTime(QDate(2026, 2, 3), QTime(12, 0)));
    const auto dated = [](const QDate &weekStart) {
        return WeekCalendar{Region::eu, weekStart, {}}.datedLabel();
    };
    // With the clock in 2026, this week needs no year because it ends in 2026. The one from
    // December 22 lies wholly in 2025 and gets one.
    QCOMPARE(dated(QDate(2025, 12, 29)), QStringLiteral("Dec 29–Jan 4"));
    QCOMPARE(dated(QDate(2025, 12, 22)), QStringLiteral("Dec 22–28, 2025"));
    UserLocale::set(QLocale(QLocale::French, QLocale::France));
    UserLocale::setTextLanguage(QStringLiteral("fr"));
    QCOMPARE(label(QDate(2026, 3, 2)), QStringLiteral("2–8 mars"));
    QCOMPARE(dated(QDate(2025, 3, 3)), QStringLiteral("3–9 mars 2025"));
    // init() sets only the locale, so the text language is put back here.
    UserLocale::setTextLanguage({});
}

void WeekTest::texts()
{
    QCOMPARE(wholeNumberText(949.5), QStringLiteral("950"));
    QCOMPARE(wholeNumberText(1234.4), QStringLiteral("1,234"));
    // Rounded to zero, a number loses its sign: there is no "-0" here and no "+0.0" below.
    QCOMPARE(wholeNumberText(-0.4), QStringLiteral("0"));
    QCOMPARE(signedOneDecimalText(0.04), QStringLiteral("0.0"));
    QCOMPARE(signedOneDecimalText(0.3), QStringLiteral("+0.3"));
    using Unit = MeasurementPreferences::WeightUnit;
    QCOMPARE(signedWeightText(-0.3, Unit::Kilograms), QStringLiteral("−0.3 kg"));
    QCOMPARE(weightText(2, Unit::Pounds), QStringLiteral("4.4 lbs"));
}

void WeekTest::fourWeeks()
{
    const WeightPoint now{0, 70};
    // A weigh-in serves as the start of the four weeks if it is 21 to 35 days old, both ends
    // included. Here 36 is too old and 20 too recent.
    QVERIFY(!fourWeekChange({{-36, 75}, {-20, 71}}, now));
    // Both points qualify and lie seven days from the ideal 28; the earlier one wins, 70 − 74 =
    // −4.
    QCOMPARE(fourWeekChange({{-35, 74}, {-21, 72}}, now), std::optional(-4.0));
    QCOMPARE(fourWeekChange({{-36, 75}, {-21, 72}}, now), std::optional(-2.0));
}

void WeekTest::profilesShowWhatTheyAreFor_data()
{
    QTest::addColumn<int>("logged");   // days with a meal
    QTest::addColumn<int>("complete"); // with two or more
    QTest::addColumn<int>("inRange");  // of those, at most 10 % off the goal
    QTest::addColumn<int>("kcal");     // their average

    QTest::newRow("S1") << 7 << 7 << 5 << 1802;
    QTest::newRow("S2") << 5 << 3 << 2 << 1730;
    QTest::newRow("S3") << 7 << 7 << 1 << 2443;
    QTest::newRow("S4") << 6 << 5 << 0 << 858;
    QTest::newRow("S5") << 2 << 1 << 0 << 1600;
    // Nothing is logged here, so the average has no days to divide by and is expected as 0.
    QTest::newRow("S6") << 0 << 0 << 0 << 0;
    QTest::newRow("S7") << 4 << 4 << 2 << 1780;
    QTest::newRow("S8") << 7 << 7 << 5 << 1802;
    QTest::newRow("S10") << 5 << 5 << 4 << 1840;
    QTest::newRow("S11") << 7 << 7 << 5 << 1802;
    QTest::newRow("S12") << 7 << 7 << 6 << 2014;
    QTest::newRow("S13") << 7 << 7 << 5 << 1802;
    QTest::newRow("S14") << 7 << 7 << 5 << 1802;
}

void WeekTest::profilesShowWhatTheyAreFor()
{
    const MockProfile *profile = MockProfile::find(QString::fromLatin1(QTest::currentDataTag()));
    QVERIFY(profile);
    int logged = 0;
    int complete = 0;
    int inRange = 0;
    double kcal = 0;
    for (int i = 0; i < 7; ++i) {
        const std::optional<Day> &day = profile->week.days[i];
        if (!day || day->meals == 0)
            continue;
        // The three shares must add up to 100 on each day with a meal.
        QCOMPARE(day->pp + day->cp + day->fp, 100.0);
        ++logged;
        // A single meal makes a day logged but not complete, so its energy stays out of the
        // average and the range.
        if (day->meals < 2)
            continue;
        ++complete;
        kcal += day->kcal;
        // Goals are per day; a profile without them is measured against 1,800.
        const double goal = profile->week.goals ? (*profile->week.goals)[i] : 1800;
        // Both ends count: with 1,800 the range goes from 1,620 to 1,980.
        inRange += std::abs(day->kcal - goal) <= 0.1 * goal;
    }
    QTEST(logged, "logged");
    QTEST(complete, "complete");
    QTEST(inRange, "inRange");
    // The divisor is at least 1, which gives 0 rather than a division by zero when no day is
    // complete.
    QTEST(qRound(kcal / std::max(complete, 1)), "kcal");
}

void WeekTest::profilesAreFoundByTheirExactId()
{
    QSet<QString> ids;
    for (const MockProfile &profile : MockProfile::all())
        ids.insert(profile.id);
    // A set drops duplicates, so an id used twice would make this smaller.
    QCOMPARE(ids.size(), 13);
    QCOMPARE(MockProfile::all().constFirst().id, QStringLiteral("S1"));
    QVERIFY(!MockProfile::find(QStringLiteral("s1")));
    QVERIFY(!MockProfile::find(QStringLiteral("S9")));
}

QTEST_GUILESS_MAIN(WeekTest)
#include "tst_Week.moc"

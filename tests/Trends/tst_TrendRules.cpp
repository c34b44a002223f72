/*
 * Checks the rules behind the trends as plain values: which days a week or a range covers, how
 * averages are taken, when a figure is good or a warning, and which pieces a weight line consists
 * of. initTestCase() fixes settings, locale, texts and clock once, while init() puts the units
 * back before each test and each data row, so a test may switch units without tidying up. The
 * locale isn't reset there, so whoever changes it has to restore it. A slot ending in _data fills
 * the rows for the slot of the same name, which then runs once per row.
 */
#include "Trends/Rules/BalanceTrend.h"
#include "Trends/Rules/MetricWeek.h"
#include "Trends/Rules/TrendPagers.h"
#include "Trends/Rules/TrendStatus.h"
#include "Trends/Rules/WeightSeries.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QTest>

using Preferences = MeasurementPreferences;
using Segment = WeightSeries::Segment;

// Weeks, averages, verdicts and lines, without a window or records.
class TestTrendRules : public QObject
{
    Q_OBJECT

    static inline const QDate today{2025, 3, 12}; // a Wednesday

    // Fills in only the weight part of the goals; the other fields keep the defaults of
    // TrendGoals.
    static TrendGoals weightGoal(double kg, WeightGoalType type = WeightGoalType::lose)
    {
        TrendGoals goals;
        goals.targetWeightKg = kg;
        goals.weightGoal = type;
        return goals;
    }
    // The range has offset 0 and so ends today. With the default of thirty days it begins 29 days
    // ago, on February 11, which decides below which weigh-ins lie inside it.
    static WeightSeries series(const std::vector<WeightDay> &history,
                               TrendFrequency frequency = TrendFrequency::thirtyDays,
                               const TrendGoals &goals = {})
    {
        return {history, TrendRange(frequency, 0, today), goals};
    }

private Q_SLOTS:
    void initTestCase()
    {
        // Comes first, so that the locale, texts and units set afterwards already meet the
        // settings kept in memory.
        Settings::useMemory();
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        Texts::install();
        // TrendWeek::current() and a new TrendWeekPager are given no day, yet the tests expect
        // them to agree with today, so the clock has to stand on the same date.
        Clock::shared().set(QDateTime(today, QTime(15, 0)));
    }
    void init()
    {
        // Runs before each row, too. figures() leaves kilojoules, pounds and fluid ounces behind,
        // and without this reset the kilogram and calorie texts of later tests would change.
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilocalories);
        Preferences::setWeightUnit(Preferences::WeightUnit::Kilograms);
        Preferences::setVolumeUnit(Preferences::VolumeUnit::Milliliters);
    }

    void weeks()
    {
        // The last seven days include the given one: March 12 less six days is March 6. The week
        // before begins on February 27, as February has 28 days in 2025.
        const TrendWeek week(TrendPeriod::lastSevenDays, today);
        QCOMPARE(week.first, QDate(2025, 3, 6));
        QCOMPARE(week.previous().first, QDate(2025, 2, 27));
        QCOMPARE(week.next().last(), QDate(2025, 3, 19));
        QCOMPARE(week.longLabel(), QStringLiteral("Mar 6–12, 2025"));
        // A week without today in it selects its first day, here March 13. The calendar week below
        // does contain today and selects that.
        QCOMPARE(week.next().defaultSelection(), QDate(2025, 3, 13));
        const TrendWeek sundays(TrendPeriod::calendarWeek, today);
        QCOMPARE(sundays.first, QDate(2025, 3, 9));
        QCOMPARE(sundays.defaultSelection(), today);
        // A calendar week begins where the locale says. March 9 is a Sunday: in the United States
        // it opens a week, in France it closes the one that began on Monday, March 3.
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        QCOMPARE(TrendWeek(TrendPeriod::calendarWeek, QDate(2025, 3, 9)).first, QDate(2025, 3, 3));
        // init() sets only the units, so the tests to come would otherwise format numbers and
        // dates the French way.
        UserLocale::set(QLocale(QStringLiteral("en_US")));
    }

    void weekPaging()
    {
        TrendWeekPager pager;
        // A new pager stands on the current week. Forward is closed because the future has nothing
        // to show, and back is open as long as no earliestDate is set.
        QVERIFY(pager.canGoBack() && !pager.canGoForward());
        pager.selection = today.addDays(-1);
        QCOMPARE(pager.displayedDay(), today.addDays(-1));
        // A refused move must leave the picked day alone. A move that succeeds drops it, since
        // that day isn't in the new week, and displayedDay() then falls back to the last day of
        // the week.
        QVERIFY(!pager.move(true) && pager.selection);
        QVERIFY(pager.move(false) && !pager.selection && pager.canGoForward());
        QCOMPARE(pager.displayedDay(), pager.week.last());
        // The limit is inclusive: once the shown week begins on the earliest date, there is
        // nothing further back.
        pager.earliestDate = pager.week.first;
        QVERIFY(!pager.canGoBack());
    }

    void ranges_data()
    {
        QTest::addColumn<TrendFrequency>("frequency");
        QTest::addColumn<int>("offset");
        QTest::addColumn<QDate>("day");
        QTest::addColumn<QDate>("first");
        QTest::addColumn<QDate>("last");
        QTest::addColumn<int>("labels");
        // Offset 0 would be March 6 to 12, so -1 is the seven days before, with one label for each
        // day.
        QTest::newRow("a week") << TrendFrequency::sevenDays << -1 << today << QDate(2025, 2, 27)
                                << QDate(2025, 3, 5) << 7;
        QTest::newRow("thirty days") << TrendFrequency::thirtyDays << 0 << QDate(2025, 3, 31)
                                     << QDate(2025, 3, 2) << QDate(2025, 3, 31) << 5;
        // When the last day ends a month, the range consists of whole months: six of them back
        // from March 31 begin on October 1. From the middle of a month, as in the next row, it
        // begins the day after the same date six months earlier, so March 15 gives September 16.
        QTest::newRow("whole months") << TrendFrequency::sixMonths << 0 << QDate(2025, 3, 31)
                                      << QDate(2024, 10, 1) << QDate(2025, 3, 31) << 6;
        QTest::newRow("parts of months") << TrendFrequency::sixMonths << 0 << QDate(2025, 3, 15)
                                         << QDate(2024, 9, 16) << QDate(2025, 3, 15) << 6;
        // February 29 ends its month, so the year before it begins on March 1 and not on a
        // February 29 that 2023 doesn't have.
        QTest::newRow("from a leap day") << TrendFrequency::oneYear << 0 << QDate(2024, 2, 29)
                                         << QDate(2023, 3, 1) << QDate(2024, 2, 29) << 12;
    }
    void ranges()
    {
        QFETCH(TrendFrequency, frequency);
        QFETCH(int, offset);
        QFETCH(QDate, day);
        const TrendRange range(frequency, offset, day);
        QTEST(range.first, "first");
        QTEST(range.last, "last");
        QTEST(int(range.axisDates().size()), "labels");
        // Going back and forward must return to the same range although months differ in length. A
        // step that shortened March 31 to a shorter month's last day and kept it would fail here.
        QCOMPARE(range.previous().next(), range);
    }

    void statuses_data()
    {
        using enum TrendMetric;
        QTest::addColumn<TrendMetric>("metric");
        QTest::addColumn<double>("value");
        QTest::addColumn<QString>("text");
        QTest::addColumn<int>("tone");
        const QString good = "Within goal", above = "Above goal", below = "Below goal";
        // The rows are judged against the goals in statuses(): 2000 eaten, 2500 burned, a balance
        // of -500, 8000 steps and no water. Eating has a band of 5 % whose edge is already
        // outside: 1901 is 99 away and good, 1900 is 100 away and below.
        QTest::newRow("eaten, nearly") << nutrition << 1901.0 << good << int(TrendStatus::Good);
        QTest::newRow("eaten, 5 % less") << nutrition << 1900.0 << below << int(TrendStatus::Warning);
        QTest::newRow("eaten, 5 % more") << nutrition << 2100.0 << above << int(TrendStatus::Warning);
        // Burning has a wider band of 10 %, or 250 here, again without its edge. Only too little
        // is a warning; 2750 is above the goal and still good.
        QTest::newRow("burned, nearly") << expenditure << 2260.0 << good << int(TrendStatus::Good);
        QTest::newRow("burned, 10 % less") << expenditure << 2250.0 << below << int(TrendStatus::Warning);
        QTest::newRow("burned, 10 % more") << expenditure << 2750.0 << above << int(TrendStatus::Good);
        // Steps have no band: reaching the goal exactly counts as above it, and one step less is
        // below.
        QTest::newRow("steps, exactly") << steps << 8000.0 << above << int(TrendStatus::Good);
        QTest::newRow("steps, one less") << steps << 7999.0 << below << int(TrendStatus::Warning);
        // A goal of 0 means that there is none, so the text is empty and the tone neutral.
        QTest::newRow("water, no goal") << water << 2.0 << QString() << int(TrendStatus::Neutral);
        QTest::newRow("balance, rounds to 50")
            << calorieBalance << 50.4 << "Balanced" << int(TrendStatus::Neutral);
        // The balance is rounded before it is judged, so that the word fits the figure shown: 50.4
        // becomes 50 and is balanced, 50.5 becomes 51 and is a surplus.
        QTest::newRow("balance, rounds to 51")
            << calorieBalance << 50.5 << "Surplus" << int(TrendStatus::Warning);
        QTest::newRow("balance, as planned")
            << calorieBalance << -401.0 << "Deficit" << int(TrendStatus::Good);
        QTest::newRow("balance, too little")
            << calorieBalance << -399.0 << "Deficit" << int(TrendStatus::Neutral);
        // A deficit is good until it goes more than 500 beyond the plan: -500 planned allows
        // -1000, and -1001 is only neutral.
        QTest::newRow("balance, at the limit")
            << calorieBalance << -1000.0 << "Deficit" << int(TrendStatus::Good);
        QTest::newRow("balance, too much")
            << calorieBalance << -1001.0 << "Deficit" << int(TrendStatus::Neutral);
    }
    void statuses()
    {
        QFETCH(TrendMetric, metric);
        QFETCH(double, value);
        const TrendStatus found = status(metric, value, {2000, 2500, -500, 8000, 0});
        QTEST(found.text, "text");
        QTEST(found.tone, "tone");
    }
    void otherPlans()
    {
        // With a surplus planned the rule is mirrored. 200 falls 100 short of 300 and is still
        // good, 801 passes 300 + 500 and is neutral, and a deficit is a warning because it goes
        // the wrong way.
        QCOMPARE(balanceTone(200, 300), TrendStatus::Good);
        QCOMPARE(balanceTone(801, 300), TrendStatus::Neutral);
        QCOMPARE(balanceTone(-100, 300), TrendStatus::Warning);
        // A plan of 0 wants an even balance, and eating too little is judged more strictly than
        // eating too much: 150 is neutral, -151 a warning.
        QCOMPARE(balanceTone(40, 0), TrendStatus::Good);
        QCOMPARE(balanceTone(150, 0), TrendStatus::Neutral);
        QCOMPARE(balanceTone(-151, 0), TrendStatus::Warning);
        // No plan at all differs from a plan of 0: nothing is good or bad then, however large the
        // balance.
        QCOMPARE(balanceTone(900, {}), TrendStatus::Neutral);
    }

    void figures()
    {
        using enum TrendMetric;
        QCOMPARE(numberWithUnitText(calorieBalance, 120.4), QStringLiteral("+120 Cal"));
        // Halves round away from zero, and the sign is the true minus, not a hyphen. The sign is
        // chosen after rounding, or -0.4 would read as a negative zero.
        QCOMPARE(numberText(calorieBalance, -85.5), QStringLiteral("−86"));
        QCOMPARE(numberText(calorieBalance, -0.4), QStringLiteral("0"));
        QCOMPARE(numberWithUnitText(weight, 72), QStringLiteral("72.0 kg"));
        QCOMPARE(numberWithUnitText(water, 1.5), QStringLiteral("1,500 mL"));
        QCOMPARE(numberWithUnitText(steps, 8412), QStringLiteral("8,412"));
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilojoules);
        Preferences::setWeightUnit(Preferences::WeightUnit::Pounds);
        Preferences::setVolumeUnit(Preferences::VolumeUnit::FluidOunces);
        // Values come in calories, kilograms and liters, whatever the unit shown, and are
        // converted only for the text: 500 × 4.184 is 2,092 kJ.
        QCOMPARE(numberWithUnitText(calorieBalance, 500), QStringLiteral("+2,092 kJ"));
        QCOMPARE(numberWithUnitText(weight, 72), QStringLiteral("158.7 lbs"));
        QCOMPARE(numberWithUnitText(water, 1.5), QStringLiteral("50.7 fl oz"));
    }

    void averagesCountLoggedDays()
    {
        const TrendWeek week(TrendPeriod::lastSevenDays, today);
        // A day with 0 steps counts as not logged. The average is (1200 + 1800) / 2 = 1500; with
        // the zero among the days it would be 1000.
        const MetricWeek<StepsDay> steps{week, {{week.day(0), 0}, {week.day(1), 1200}, {week.day(2), 1800}}};
        QCOMPARE(steps.average(), 1500.0);
        QCOMPARE(steps.value(week.day(1)), 1200.0);
        // A day that is on record without a value shows nothing, whereas day 5, which has no
        // record, stands for the week's average.
        QCOMPARE(steps.value(week.day(0)), std::nullopt); // not the average
        QCOMPARE(steps.value(week.day(5)), 1500.0);
        QCOMPARE(MetricWeek<StepsDay>{week}.average(), std::nullopt);
    }

    void anUnfinishedDayJudgesNobody()
    {
        const TrendGoals goals{2000, 2500, -500, 8000, 2};
        // The texts hold non-breaking spaces, which are replaced here so that the expectations can
        // be written with plain ones.
        const auto verdict = [&](std::vector<StepsDay> days, const std::optional<QDate> &shown = {}) {
            return MetricWeek<StepsDay>{TrendWeek::current(), std::move(days), 8000}
                .status(TrendMetric::steps, goals, shown)
                .text.replace(QChar::Nbsp, u' ');
        };
        const QDate yesterday = today.addDays(-1);
        // Today's 1200 steps may still become 8000, so nothing is said. A goal already reached
        // can't be lost again, which is why 9000 gets its verdict at once.
        QCOMPARE(verdict({{today, 1200}}), QString());
        QCOMPARE(verdict({{today, 9000}}), "Above goal");
        QCOMPARE(verdict({{yesterday, 1200}}), "Below goal");
        QCOMPARE(verdict({{yesterday, 1200}, {today, 0}}), "Below goal");
        // As soon as today has a value, an average is judged without it and says so. With today it
        // would be (8100 + 1200) / 2 = 4650, below the goal. The next row shows the opposite:
        // 20000 steps today don't lift yesterday's 7900.
        QCOMPARE(verdict({{yesterday, 8100}, {today, 1200}}), "Above goal up to yesterday");
        QCOMPARE(verdict({{yesterday, 7900}, {today, 20000}}), "Below goal up to yesterday");
        QCOMPARE(verdict({{yesterday, 8100}, {today, 1200}}, today), QString());
        QCOMPARE(verdict({{yesterday, 8100}, {today, 1200}}, yesterday), "Above goal");
    }

    void restIsNoMerit()
    {
        const TrendGoals goals{2000, 2500, -500, 8000, 2};
        const QDate yesterday = today.addDays(-1);
        const auto verdict = [&](int yesterdaysSteps, int todaysSteps) {
            // Both days burn 1600 at rest and nothing through activity; only the steps differ.
            // They decide whether a day tells more than rest.
            return MetricWeek<ExpenditureDay>{
                TrendWeek::current(),
                {{yesterday, 1600, 0, yesterdaysSteps}, {today, 1600, 0, todaysSteps}},
                2500}
                .status(TrendMetric::expenditure, goals)
                .text.replace(QChar::Nbsp, u' ');
        };
        QCOMPARE(verdict(0, 0), QString());
        QCOMPARE(verdict(0, 300), QString()); // up to yesterday there was only rest
        // Yesterday's 300 steps make it a day to be judged, and 1600 is below the 2250 at which
        // the band around 2500 ends.
        QCOMPARE(verdict(300, 0), "Below goal up to yesterday");
    }

    void balanceOverTime()
    {
        const auto day = [](int back, double balance) {
            // Three meals make the day complete and so let it count. The balance is hidden in what
            // was eaten: 2000 + balance against 2000 burned.
            return BalanceDay{today.addDays(-back), 2000 + balance, 2000, 3, 2000, back == 0};
        };
        const std::vector<BalanceDay> days{day(4, -300), day(2, -500), day(1, -300), day(0, 900)};
        constexpr std::array<int, 3> periods{3, 7, 14};
        const auto trends = BalanceTrend::trends(days, periods, today);
        // Periods end yesterday, so today's 900 never counts. Three days hold -300 and -500, which
        // average to -400. Seven hold -300, -500 and -300, or -366.7, rounded to -367.
        QCOMPARE(trends[0].average, -400.0);
        QCOMPARE(trends[1].average, -367.0);
        QCOMPARE(trends[1].average, BalanceTrend::weekAverage(days)); // They stand on one page.
        QCOMPARE(trends[2].average, std::nullopt);                    // 3 of 14
        // A single day is too little for a weekly average, so there is none instead of a
        // misleading figure.
        QCOMPARE(BalanceTrend::weekAverage(std::span(days).first(1)), std::nullopt);
    }

    void aBalanceIsWhatTheShownFiguresLeave()
    {
        const std::vector<BalanceDay> days{{today.addDays(-2), 1779, 1989, 3, 2000},
                                           {today.addDays(-1), 1780.2, 1989.8, 3, 2000}};
        // Both averages are rounded before they are subtracted: 1779.6 becomes 1780 and 1989.4
        // becomes 1989, which leaves -209. Subtracting first would give -209.8 and show -210
        // beside figures that differ by 209.
        QCOMPARE(BalanceTrend::weekAverage(days), 1780.0 - 1989.0);
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilojoules);
        // The rounding happens in the unit shown. Converting the -209 from above would give -874
        // kJ, which doesn't fit the two figures on the page.
        QCOMPARE(numberText(TrendMetric::calorieBalance, *BalanceTrend::weekAverage(days)),
                 QStringLiteral("−878")); // 7,446 − 8,324
    }

    void weightGoals()
    {
        using Kind = WeightGoalStatus::Kind;
        using enum WeightGoalType;
        // The last weigh-in is the current weight, while target.after() gets the whole list, since
        // an earlier one can decide whether the goal has been reached.
        const auto status = [](const TargetWeight &target, const QList<double> &weighIns) {
            return WeightGoalStatus(target, weighIns.last(), target.after(weighIns));
        };
        // A twentieth of a kilogram still counts as there, from above when losing and from below
        // when gaining.
        QCOMPARE(status({lose, 70}, {70.05}).kind, Kind::goalReached);
        QCOMPARE(status({lose, 70}, {70.06}).kind, Kind::toGoal);
        QCOMPARE(status({gain, 70}, {69.95}).kind, Kind::goalReached);
        // Once reached, the goal stays reached through a small rise, here to 70.9; without the
        // earlier 70 in the list that weight would still be on its way.
        QCOMPARE(status({lose, 70}, {70, 70.9}).kind, Kind::goalReached);
        // Maintaining allows a kilogram to either side. Outside that band the distance is measured
        // to the target itself, so 71.1 has 1.1 kg to go and not 0.1.
        QCOMPARE(status({maintain, 70}, {71}).kind, Kind::inRange);
        QCOMPARE(status({maintain, 70}, {71.1}).trendStatus().text, "1.1 kg to go");
        // No tick a kilogram below a healthy weight, here 49.8 kg, nor for a target that would do harm.
        QCOMPARE(status({lose, 52, {164, 37, 60, 37}}, {50}).kind, Kind::goalReached);
        // 48.7 lies more than a kilogram below 49.8 and needs care, although the target of 52 is
        // passed. In the next line the target itself is too low, so even a weight of 55 gets no
        // encouragement.
        QCOMPARE(status({lose, 52, {164, 37, 60, 37}}, {48.7}).kind, Kind::needsCare);
        QCOMPARE(status({lose, 40, {164, 37, 60, 37}}, {55}).kind, Kind::needsCare);
    }

    void weightLines_data()
    {
        QTest::addColumn<QList<int>>("daysAgo");
        QTest::addColumn<QList<int>>("styles");
        const int solid = int(Segment::Style::solid), gap = int(Segment::Style::gap),
                  carried = int(Segment::Style::carried);
        // Up to 21 days between two weigh-ins are joined by a solid line; from 22 on the piece is
        // a gap.
        QTest::newRow("21 days apart") << QList<int>{22, 1} << QList<int>{solid};
        QTest::newRow("22 days apart") << QList<int>{23, 1} << QList<int>{gap};
        // The last weight is carried on to today only when it is more than seven days old.
        QTest::newRow("7 days ago") << QList<int>{9, 7} << QList<int>{solid};
        QTest::newRow("8 days ago") << QList<int>{9, 8} << QList<int>{solid, carried};
        QTest::newRow("one alone") << QList<int>{3} << QList<int>{};
        // Nothing was weighed within the thirty days, yet the last known weight still runs through
        // them as a single carried piece.
        QTest::newRow("all before the range") << QList<int>{90, 80} << QList<int>{carried};
    }
    void weightLines()
    {
        QFETCH(QList<int>, daysAgo);
        std::vector<WeightDay> history;
        for (const int days : daysAgo)
            history.push_back({today.addDays(-days), 70.0 + days});
        QList<int> styles;
        for (const Segment &segment : series(history).segments)
            styles.append(int(segment.style));
        QTEST(styles, "styles");
    }
    void weightLineEntersTheRange()
    {
        // 40 days ago and 10 days ago; the range begins 29 days ago.
        const WeightSeries line = series({{today.addDays(-40), 80}, {today.addDays(-19), 78}});
        // Only the weigh-in inside the range becomes a point. The line still enters at the left
        // edge, x = 0, at the weight between the two: 11 of the 21 days have passed there, so 80 -
        // 2 × 11 / 21 is about 78.95.
        QCOMPARE(line.points.size(), 1u);
        QCOMPARE(line.segments.front().points.constFirst().x(), 0.0);
        const double entry = line.segments.front().points.constFirst().y();
        QVERIFY(entry < 79.1 && entry > 78.9);
        QCOMPARE(line.reference->kg, 78.0);
    }

    void weightMessages()
    {
        using Message = WeightSeries::Message;
        constexpr TrendFrequency week = TrendFrequency::sevenDays;
        QCOMPARE(series({}).message, Message::noWeighIn);
        TrendGoals told;
        // A weight that was only stated, without a weigh-in, counts as the first one, made today.
        // There is no line to draw from it yet.
        told.currentWeightKg = 72;
        const WeightSeries first = series({}, week, told);
        QCOMPARE(first.message, Message::firstWeighIn);
        QCOMPARE(first.firstDay, today);
        QVERIFY(first.segments.empty());
        // A first weigh-in up to three days ago is still pointed out; from four days on the line
        // speaks for itself. Weigh-ins that all lie before the range count as none, as in the last
        // case.
        QCOMPARE(series({{today.addDays(-3), 70}, {today, 70}}, week).message, Message::firstWeighInOn);
        QCOMPARE(series({{today.addDays(-4), 70}, {today, 70}}, week).message, Message::none);
        QCOMPARE(series({{today.addDays(-90), 70}, {today.addDays(-80), 70}}, week).message,
                 Message::noWeighIn);
    }

    void weightScaleHoldsAGoalThatCounts()
    {
        const std::vector<WeightDay> history{{today.addDays(-1), 70.5}, {today, 70.5}};
        // 65 is 5.5 kg away from a line that stays at 70.5 and would stretch the scale for
        // nothing, so it is left out. 71 is half a kilogram away and belongs to it.
        QVERIFY(!series(history, TrendFrequency::sevenDays, weightGoal(65)).yDomainValues().contains(65));
        QVERIFY(series(history, TrendFrequency::sevenDays, weightGoal(71)).yDomainValues().contains(71));
        const auto kept =
            series(history, TrendFrequency::sevenDays, weightGoal(70, WeightGoalType::maintain));
        // For maintaining, both edges of the allowed band are on the scale, a kilogram to either
        // side of 70.
        QVERIFY(kept.yDomainValues().contains(69) && kept.yDomainValues().contains(71));
    }
};

// The class with Q_OBJECT is defined in a .cpp, so the moc output has to be included after it, or
// its meta-object would be missing when linking.
QTEST_MAIN(TestTrendRules)
#include "tst_TrendRules.moc"

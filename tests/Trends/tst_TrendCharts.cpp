/*
 * Builds charts from made-up days and checks the pieces they consist of, such as bars, dots,
 * lines, ticks and scales, without drawing anything. The data comes from PreviewTrendsDataSource,
 * whose today also sets the clock, so dates and values stay the same in each run. Most charts come
 * in a compact style for cards and a detailed one for pages. Units are global settings that some
 * tests change, so init puts them back before each test.
 */
#include "Trends/Charts/BalanceScale.h"
#include "Trends/Charts/BarTrendChart.h"
#include "Trends/Charts/EnergyCharts.h"
#include "Trends/Charts/WeightGraphChart.h"

#include "Managers/Trends/PreviewTrendsDataSource.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QTest>

using Preferences = MeasurementPreferences;
constexpr TrendChartStyle compact = TrendChartStyle::compact;
constexpr TrendChartStyle detailed = TrendChartStyle::detailed;

// What each chart is made of, for the same made-up week: on its fourth day nothing was eaten.
class TestTrendCharts : public QObject
{
    Q_OBJECT

    PreviewTrendsDataSource m_source;
    TrendWeek m_week;

    // Joins the days with the shared week and the goal that the source has for this metric, as the
    // chart functions expect them.
    template<class Day>
    MetricWeek<Day> week(TrendMetric metric, std::vector<Day> days) const
    {
        return {m_week, std::move(days), goal(metric, m_source.goals())};
    }

private Q_SLOTS:
    void initTestCase()
    {
        // Keeps the settings in memory, so that the tests neither read nor change stored ones.
        Settings::useMemory();
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        Clock::shared().set(QDateTime(m_source.today, QTime(12, 0)));
        m_week = TrendWeek(TrendPeriod::lastSevenDays, m_source.today);
    }
    // Runs before each test and data row; otherwise the kilojoules or pounds of one test would
    // reach the next.
    void init()
    {
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilocalories);
        Preferences::setWeightUnit(Preferences::WeightUnit::Kilograms);
        Preferences::setVolumeUnit(Preferences::VolumeUnit::Milliliters);
    }

    void barsStandInTheirDays()
    {
        auto water = week(TrendMetric::water, m_source.waterDays(m_week.first, m_week.last()));
        // A day without water gets no bar, which leaves 6 of 7.
        water.days[2].liters = 0;
        const Chart chart = barTrendChart(TrendMetric::water, water, detailed, m_week.day(4));
        const QList<ChartBar> bars = chart.all<ChartBar>();
        QCOMPARE(bars.size(), 6);
        // Day n fills the scale from n to n + 1 and its bar stands in the middle. The third bar
        // belongs to day 3, as day 2 has none, hence 3.5.
        QCOMPARE(bars.at(2).x, 3.5);
        QCOMPARE(bars.at(0).to, 1800.0);
        // The picked day, number 4, is marked by a band over its whole width.
        QCOMPARE(chart.all<ChartBand>().constFirst().x, (ChartScale{4, 5}));
        QCOMPARE(chart.placeCount(), 7);
        QCOMPARE(chart.places.at(0).value, QStringLiteral("1,800 mL"));

        // A card shows neither ticks nor the picked day, even when one is passed.
        const Chart card = barTrendChart(TrendMetric::water, water, compact, m_week.day(4));
        QVERIFY(card.all<ChartBand>().isEmpty() && card.xTicks.isEmpty() && card.yTicks.isEmpty());

        water.days.clear();
        QVERIFY(barTrendChart(TrendMetric::water, water, detailed).all<ChartBar>().isEmpty());
    }

    void macronutrientsShareTheLoggedEnergy()
    {
        // 50 g of carbs, 30 g of protein and 20 g of fat give 200 + 120 + 180 = 500 kcal, but 600
        // were logged. Each share is therefore stretched by 1.2, to 240, 144 and 216, which puts
        // the borders at 240, 384 and 600.
        NutritionDay day{m_week.first, {{MealType::lunch, {600, 50, 30, 20}}}};
        const auto paint = [this](const NutritionDay &eaten) {
            const auto bars = nutritionTrendChart({m_week, {eaten}}, detailed).all<ChartBar>();
            // An empty list stands for a missing bar as well as for a bar without color stops.
            return bars.isEmpty() ? QList<std::pair<double, ChartColor>>() : bars.constFirst().paint.stops;
        };
        // Each color has a stop at its start and at its end, so the colors meet at a hard edge
        // instead of blending.
        const QList<std::pair<double, ChartColor>> whole{{0, "Semantic/carbs"},     {240, "Semantic/carbs"},
                                                         {240, "Semantic/protein"}, {384, "Semantic/protein"},
                                                         {384, "Semantic/fat"},     {600, "Semantic/fat"}};
        QCOMPARE(paint(day), whole);
        // Protein alone takes up the whole 600, whatever its grams would yield.
        day.meals[MealType::lunch] = {600, 0, 30, 0};
        QCOMPARE(paint(day).constLast().first, 600.0);
        // Energy without any macronutrients has nothing to divide.
        day.meals[MealType::lunch] = {600};
        QVERIFY(paint(day).isEmpty());
    }

    void nutritionTop_data()
    {
        QTest::addColumn<double>("energy");
        QTest::addColumn<double>("top");
        // The top is the next round number, and a value that is already round keeps it: 2000
        // stays, 2001 goes to 2500. For 0 it is 1, so that the scale still has a height.
        for (const auto &[energy, top] : {std::pair(1800.0, 2000.0),
                                          {2000, 2000},
                                          {2001, 2500},
                                          {480, 500},
                                          {80, 80},
                                          {9999, 10000},
                                          {0, 1}})
            QTest::addRow("%g", energy) << energy << top;
    }
    void nutritionTop()
    {
        QFETCH(double, energy);
        QTEST(nutritionChartTop(energy), "top");
    }

    void expenditureReachesBeyondItsValues()
    {
        ExpenditureDay low{m_week.day(0), 2000};
        ExpenditureDay high{m_week.day(2), 2300};
        const Chart chart = expenditureTrendChart({m_week, {low, high}, 2500}, {}, detailed);
        // The goal counts, too: from 2000 to 2500 is 500, and 15 % of that, 75, is added at both
        // ends.
        QCOMPARE(chart.y, (ChartScale{1925, 2575}));
        QCOMPARE(chart.all<ChartDot>().size(), 2);
        QCOMPARE(chart.all<ChartArea>().constFirst().line.size(), 2); // straight over the day between
        // Without days or a goal there is still a scale to draw on.
        QCOMPARE(expenditureTrendChart({m_week}, {}, detailed).y, (ChartScale{0, 200}));
    }

    void balanceLineEndsWhereNothingWasEaten()
    {
        const auto balance =
            week(TrendMetric::calorieBalance, m_source.balanceDays(m_week.first, m_week.last()));
        const Chart card = balanceTrendChart(balance, compact);
        // The fourth day splits the week into days 0 to 2 and 4 to 6, so there are two areas and
        // six dots. Unlike expenditure, the balance isn't drawn across the gap.
        QCOMPARE(card.all<ChartArea>().size(), 2);
        QCOMPARE(card.all<ChartDot>().size(), 6);
        QVERIFY(card.y.contains(0));
        const Chart page = balanceTrendChart(balance, detailed);
        // Two for each of the six days with food.
        QCOMPARE(page.all<ChartBar>().size(), 12); // eaten and burned
        const auto goal = std::find_if(page.yTicks.begin(), page.yTicks.end(),
                                       [](const ChartTick &tick) { return tick.isStrong; });
        QVERIFY(goal != page.yTicks.end());
        // The strong tick is the goal, written with a real minus sign instead of a hyphen.
        QCOMPARE(goal->text, QStringLiteral("−300"));
    }
    void aSurplusWarnsOnlyWhoIsJudged()
    {
        // The balances are 1700 − 2000 = −300 and 2400 − 2000 = +400, one on each side of the goal
        // of 330.
        const std::vector<BalanceDay> days{{m_week.day(0), 1700, 2000, 3, 2000},
                                           {m_week.day(1), 2400, 2000, 3, 2000}};
        const auto colors = [&](std::optional<double> goal, bool judgesExcess) {
            const Chart chart = balanceTrendChart({m_week, days, goal}, compact, {}, judgesExcess);
            const auto line = chart.all<ChartLine>().constFirst().paint.stops;
            const auto area = chart.all<ChartArea>().constFirst().paint.stops;
            return QList{line.at(0).second, line.at(1).second, area.at(3).second};
        };
        const ChartColor good("Semantic/Status/success"), warning("Semantic/Status/warning"),
            neutral("Text/secondary");
        // When excess is judged, the color beyond the goal warns; otherwise the two swap, as
        // falling short of the goal is then what warns. Without a goal both are neutral. The area
        // takes the line's color at 18 % opacity.
        QCOMPARE(colors(330, true), (QList{good, warning, warning.faded(0.18)}));
        QCOMPARE(colors(330, false), (QList{warning, good, good.faded(0.18)}));
        QCOMPARE(colors({}, false), (QList{neutral, neutral, neutral.faded(0.18)}));
    }
    // In the morning it is all that a body spends in a day.
    void todaysBalanceBeyondTheScaleHasNoLine()
    {
        const BalanceDay before{m_week.day(5), 1800, 2100, 3, 2000};
        BalanceDay today{m_week.day(6), 1700, 2100, 2, 2000, true};
        // Only a line with round ends and gaps counts as the dashed one that leads to today.
        const auto dashed = [](const Chart &chart) {
            const auto lines = chart.all<ChartLine>();
            return std::count_if(lines.begin(), lines.end(),
                                 [](const ChartLine &line) { return line.hasRoundEnds && line.space > 0; });
        };
        QCOMPARE(dashed(balanceTrendChart({m_week, {before, today}}, detailed)), 1);
        // Today's balance falls from −400 to −2000, below the scale. The dashed line goes, and the
        // dot rests on the lowest tick and points down.
        today.eaten = 100;
        const Chart chart = balanceTrendChart({m_week, {before, today}}, detailed);
        QCOMPARE(dashed(chart), 0);
        const double foot = chart.yTicks.constFirst().value;
        QCOMPARE(chart.all<ChartDot>().constLast().at.y(), foot);
        QCOMPARE(chart.all<ChartDot>().constLast().pointsTo, -1);
        // The bars for eaten and burned end beneath the lowest tick, clear of the balance.
        for (const ChartBar &bar : chart.all<ChartBar>())
            QVERIFY(bar.to < foot);
    }

    void balanceScales_data()
    {
        QTest::addColumn<QList<double>>("values");
        QTest::addColumn<double>("goal"); // 1: none
        QTest::addColumn<double>("baseStep");
        QTest::addColumn<QList<double>>("ticks");
        using Values = QList<double>;
        QTest::newRow("nothing") << Values{} << 1.0 << 150.0 << Values{-300, -150, 0, 150, 300};
        // −500 is no multiple of 150, so the goal gets a tick of its own between −600 and −450.
        QTest::newRow("the goal between") << Values{-300, 200, 450} << -500.0 << 150.0
                                          << Values{-600, -500, -450, -300, -150, 0, 150, 300, 450, 600};
        // The step is the base step doubled as often as needed, here once to 300.
        QTest::newRow("large") << Values{1200} << 1.0 << 150.0 << Values{-300, 0, 300, 600, 900, 1200, 1500};
        // 153600 is 150 doubled ten times: even an absurd value leaves only nine ticks, while
        // −1000 still gets room below zero.
        QTest::newRow("mistyped") << Values{-1000, 1e6} << 1.0 << 150.0
                                  << Values{-153600, 0,      153600, 307200, 460800,
                                            614400,  768000, 921600, 1075200};
        // Doubled twice, to 600.
        QTest::newRow("larger steps")
            << Values{4000} << 1.0 << 150.0 << Values{-600, 0, 600, 1200, 1800, 2400, 3000, 3600, 4200};
        QTest::newRow("kilojoules") << Values{2100} << 1.0 << 600.0
                                    << Values{-1200, -600, 0, 600, 1200, 1800, 2400};
    }
    void balanceScales()
    {
        QFETCH(QList<double>, values);
        QFETCH(double, goal);
        QFETCH(double, baseStep);
        // 1 is turned back into no goal here, as the column can hold only plain numbers.
        QTEST(BalanceScale(values, goal == 1 ? std::nullopt : std::optional(goal), baseStep).ticks, "ticks");
    }
    void kilojoules()
    {
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilojoules);
        // A round step of its own, not 150 kcal converted, which would be 627.6.
        QCOMPARE(BalanceScale::baseStep(), 600.0);
        const Chart chart = nutritionTrendChart(
            {m_week, {{m_week.first, {{MealType::lunch, {600, 50, 30, 20}}}}}, 2000}, detailed);
        // 600 kcal × 4.184. The top tick is the goal of 2000 kcal in the same way, 8,368.
        QCOMPARE(chart.all<ChartBar>().constFirst().to, 2510.4);
        QCOMPARE(chart.yTicks.constLast().text, QStringLiteral("8,368"));
    }

    void weightScales()
    {
        const auto is = [](const ChartScale &scale, double lower, double upper) {
            return qAbs(scale.lower - lower) < 1e-9 && qAbs(scale.upper - upper) < 1e-9;
        };
        // 70 to 70.6 is too narrow, so the scale is widened to 4 kg around its middle, 70.3. From
        // 70 to 80 it is wide enough and gets just 0.4 at both ends; a goal of 65 moves the lower
        // end to 64.6.
        QVERIFY(is(ChartPieces::weightDomain({70, 70.6}), 68.3, 72.3));
        QVERIFY(is(ChartPieces::weightDomain({70, 80}), 69.6, 80.4));
        QVERIFY(is(ChartPieces::weightDomain({70, 80}, 65), 64.6, 80.4));
        QCOMPARE(weightTicks({68.5, 72.5}), (QList<double>{70, 72}));
        // With the last argument true, 2 kg around the middle are enough, and the ticks stand 0.5
        // apart instead of 2.
        QVERIFY(is(ChartPieces::weightDomain({70, 70.6}, {}, true), 69.3, 71.3));
        QCOMPARE(weightTicks({69.3, 71.3}, true), (QList<double>{69.5, 70, 70.5, 71}));
        Preferences::setWeightUnit(Preferences::WeightUnit::Pounds);
        // In pounds the least height is 8, so a goal of 150 with no weigh-ins lies in the middle
        // of 146 to 154.
        QVERIFY(is(ChartPieces::weightDomain({}, 150), 146, 154));
    }

    void weightMarks()
    {
        const TrendRange range(TrendFrequency::sevenDays, 0, m_source.today);
        TrendGoals goals = m_source.goals();
        goals.targetWeightKg = 74;
        const WeightSeries series(m_source.weightDays(range.first, range.last), range, goals);
        const Chart chart = weightGraphChart(series, detailed);
        QCOMPARE(chart.notes.size(), 1); // the goal is reached
        QCOMPARE(chart.placeCount(), 7);
        // Six weigh-ins, and the last one again with its halo.
        QCOMPARE(chart.all<ChartDot>().size(), 8);
        // A day without a weigh-in keeps its place and says so there instead of giving a weight.
        QCOMPARE(chart.places.at(1).value, QStringLiteral("Trends.weight.noneOnDay"));
    }
};

QTEST_MAIN(TestTrendCharts)
#include "tst_TrendCharts.moc"

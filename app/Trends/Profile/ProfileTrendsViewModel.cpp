/*
 * Builds five cards from the averages of the present week. Each reload, one at construction and
 * then one whenever the reloader asks, fixes the week, fetches the days within it, and turns
 * average, verdict and compact chart into rows. The rows are set together before changed() is
 * emitted.
 */
#include "ProfileTrendsViewModel.h"

#include "Trends/Charts/BarTrendChart.h"
#include "Trends/Charts/EnergyCharts.h"
#include "Trends/Rules/BalanceTrend.h"

namespace {

constexpr TrendChartStyle compact = TrendChartStyle::compact;

// Fills in either a number with its status or an empty text; reload() may still give an empty text
// to a row that has a number.
TrendCardRow card(TrendMetric metric, std::optional<double> value, const TrendStatus &status,
                  const Chart &chart)
{
    TrendCardRow row;
    row.id = int(metric);
    row.name = rawText(metric);
    row.title = title(metric);
    row.symbol = symbol(metric);
    row.unit = unitText(metric);
    row.chart = chart;
    if (value) {
        row.number = numberText(metric, *value);
        row.status = status;
    } else {
        row.emptyText = emptyText(metric);
    }
    return row;
}

} // namespace

ProfileTrendsViewModel::ProfileTrendsViewModel(QObject *parent) : QObject(parent)
{
    connect(&m_reloader, &TrendReloader::reload, this, &ProfileTrendsViewModel::reload);
    reload();
}

void ProfileTrendsViewModel::setActive(bool isActive)
{
    // A repeated value ends here, so isActiveChanged() tells of real changes only.
    if (isActive == m_reloader.isActive())
        return;
    m_reloader.setActive(isActive);
    Q_EMIT isActiveChanged();
}

void ProfileTrendsViewModel::reload()
{
    m_week = TrendWeek::current();
    const TrendGoals goals = m_source.goals();
    const auto weekOf = [&]<class Day>(TrendMetric metric, std::vector<Day> days) {
        return MetricWeek<Day>{m_week, std::move(days), goal(metric, goals)};
    };
    using enum TrendMetric;
    const QDate first = m_week.first;
    const QDate last = m_week.last();
    const auto eaten = weekOf(nutrition, m_source.nutritionDays(first, last));
    const auto spent = weekOf(expenditure, m_source.expenditureDays(first, last));
    const auto balance = weekOf(calorieBalance, m_source.balanceDays(first, last));
    const auto stepsDays = m_source.stepsDays(first, last);
    const auto walked = weekOf(steps, stepsDays.value_or(std::vector<StepsDay>()));
    const auto drunk = weekOf(water, m_source.waterDays(first, last));

    // Eaten and spent stand beside it, each over days of its own.
    const auto surplus = BalanceTrend::weekAverage(balance.days);
    const auto cardOf = [&goals](TrendMetric metric, const auto &week, const Chart &chart) {
        return card(metric, week.average(), week.status(metric, goals), chart);
    };
    TrendCardRow burned = cardOf(expenditure, spent, expenditureTrendChart(spent, {}, compact));
    // Energy spent at rest still gives an average, so the number stays. Without activity the
    // status is empty, and this text takes its place.
    if (!spent.hasActivity())
        burned.emptyText = emptyText(expenditure);
    TrendCardRow way = cardOf(steps, walked, barTrendChart(steps, walked, compact));
    // A missing list differs from an empty one: neither gives a number, but only the missing one
    // leads to the text about health access.
    if (!stepsDays)
        way.emptyText = qtTrId("Trends.health.access.title");
    // With fewer than two complete days surplus is empty; the verdict on 0 is then dropped by
    // card(), which fills in the empty text.
    m_cards.setRows(
        {cardOf(nutrition, eaten, nutritionTrendChart(eaten, compact)), burned,
         card(calorieBalance, surplus,
              BalanceTrend::verdict(surplus.value_or(0), balance.days, goals, BalanceTrend::Today::isToSay),
              balanceTrendChart(balance, compact, {}, goals.judgesExcess)),
         way, cardOf(water, drunk, barTrendChart(water, drunk, compact))});
    Q_EMIT changed();
}

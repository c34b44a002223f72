/*
 * Prepares the page for a week's calorie balance and reports how it is used. load() reads the week
 * and the averages over longer periods, and show() builds the chart and the summary from what was
 * read. The constructor calls reload() before it reports the view, because that report is worked
 * out from m_balance. The timer started there gives the destructor the length of the visit.
 */
#include "CalorieBalanceDetailViewModel.h"

#include "Trends/Charts/EnergyCharts.h"

#include "Analytics/Event.h"
#include "Managers/WeightPlan.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace {

// The longest must stay last: load() reads as many days as the last entry says.
constexpr std::array<int, 5> periods{3, 7, 14, 30, 90};

std::optional<int> rounded(const std::optional<double> &value)
{
    // A missing value stays missing and doesn't turn into 0.
    return value ? std::optional(int(std::lround(*value))) : std::nullopt;
}

} // namespace

CalorieBalanceDetailViewModel::CalorieBalanceDetailViewModel(QObject *parent)
    : TrendWeekViewModel(TrendMetric::calorieBalance, parent)
{
    m_pager.earliestDate = m_source.registrationDate();
    m_open.start();
    reload();

    const std::optional<double> average = BalanceTrend::weekAverage(m_balance.days);
    // Indexed by the number of a BalanceVerdict, so the texts must keep the order of that enum.
    static constexpr const char *verdicts[] = {"gain", "deficit", "balanced"};
    track(Event::CalorieBalanceViewed{.source = QStringLiteral("profile"),
                                      .weekAverage = rounded(average),
                                      .status =
                                          average ? QLatin1StringView(verdicts[int(balanceVerdict(*average))])
                                                  : QLatin1StringView("not enough data"),
                                      .goalType = goalType(),
                                      .validDays = int(BalanceTrend::completeDays(m_balance.days).size())});
}

CalorieBalanceDetailViewModel::~CalorieBalanceDetailViewModel()
{
    // Without any scrolling the percentage is left out and not sent as 0. Time is rounded to whole
    // seconds: 1,500 ms become 2.
    track(Event::CalorieBalanceClosed{
        .durationSeconds = int(std::lround(double(m_open.elapsed()) / 1000)),
        .maxScrollPercent = rounded(m_scrolledTo ? std::optional(*m_scrolledTo * 100) : std::nullopt)});
}

void CalorieBalanceDetailViewModel::load()
{
    m_balance = readWeek(&TrendsDataSource::balanceDays);

    const QDate today = Clock::today();
    // Today is one of the days, hence the 1: 1 - 90 goes back 89 days, which makes 90 with today.
    const std::vector<BalanceDay> days = m_source.balanceDays(today.addDays(1 - periods.back()), today);
    m_trends.clear();
    for (const BalanceTrend &trend : BalanceTrend::trends(days, periods, today)) {
        BalanceTrendRow row;
        row.period = qtTrId("Trends.balance.trends.days", trend.days);
        // A period without an average keeps its row, with neither value nor verdict.
        if (trend.average) {
            row.value = numberWithUnitText(metric(), *trend.average);
            row.verdict = balanceStatus(*trend.average, m_goals.balance);
        }
        m_trends.append(row);
    }
}

void CalorieBalanceDetailViewModel::show()
{
    m_chart = balanceTrendChart(m_balance, TrendChartStyle::detailed, shownDay(), m_goals.judgesExcess);

    // Only days that tell enough count in the average and are judged.
    const std::optional<QDate> date = shownDay();
    const BalanceDay *day = date ? m_balance.find(*date) : nullptr;
    // The week's average is only for when no day is picked. A picked day without a value shows
    // none, so that the average isn't taken for that day's figure.
    std::optional<double> value = date ? std::nullopt : BalanceTrend::weekAverage(m_balance.days);
    if (day && day->hasValue())
        value = BalanceTrend::balance(day->eaten, day->burned);
    TrendStatus verdict;
    // A picked day that isn't complete still shows its value, but gets no verdict. A complete one
    // is judged by itself, as a span of one day.
    if (value && (!day || day->isComplete()))
        verdict = BalanceTrend::verdict(*value, day ? std::span(day, 1) : m_balance.days, m_goals);
    const bool hasToday = m_balance.find(Clock::today());
    m_summary = {metric(), periodText(hasToday ? "Trends.weekAverage.untilYesterday" : "Trends.weekAverage"),
                 value, m_balance.goal, verdict};
}

QString CalorieBalanceDetailViewModel::explanation() const
{
    // Where excess isn't judged, the plan's own explanation goes before all others, even when it
    // is empty. Only someone who still has weight to gain, and whose plan explains nothing, gets
    // to the texts below.
    if (!m_goals.judgesExcess) {
        const WeightPlan plan = WeightPlan::stored();
        const QString care = plan.explanation();
        const bool isToGain = m_goals.weightGoal == WeightGoalType::gain && !plan.progress.isReached;
        if (!care.isEmpty() || !isToGain)
            return care;
    }
    if (!m_goals.balance)
        return qtTrId("Trends.balance.why.noDeadline");
    if (!m_goals.judgesExcess)
        return qtTrId("Trends.balance.why.gain");
    switch (balanceVerdict(*m_goals.balance)) {
    case BalanceVerdict::gain:
        return qtTrId("Trends.balance.why.gain") + u' ' + qtTrId("Trends.balance.why.gain.pace");
    case BalanceVerdict::loss:
        return qtTrId("Trends.balance.why.lose");
    case BalanceVerdict::balanced:
        break;
    }
    return qtTrId("Trends.balance.why.maintain");
}

QString CalorieBalanceDetailViewModel::goalType() const
{
    static constexpr const char *types[] = {"gain weight", "lose weight", "maintain weight"};
    if (!m_goals.balance)
        return QLatin1StringView(types[m_goals.weightGoal == WeightGoalType::lose]);
    // As with the verdicts in the constructor, the order of the texts has to follow the enum.
    return QLatin1StringView(types[int(balanceVerdict(*m_goals.balance))]);
}

int CalorieBalanceDetailViewModel::weeksBack() const
{
    // Built with the period of the week shown, so that the first days of both can be compared. A
    // distance of 14 days gives 2, and a week ahead of the current one counts as 0.
    const TrendWeek current(m_pager.week.period, Clock::today());
    return std::max(0, int(std::lround(double(m_pager.week.first.daysTo(current.first)) / 7)));
}

bool CalorieBalanceDetailViewModel::turn(bool forward)
{
    // The week has to turn first: a refused turn isn't reported, and weeksBack() then counts from
    // the new week.
    if (!TrendWeekViewModel::turn(forward))
        return false;
    track(Event::CalorieBalanceWeekChanged{.direction =
                                               forward ? QStringLiteral("next") : QStringLiteral("previous"),
                                           .weeksBack = weeksBack()});
    return true;
}

void CalorieBalanceDetailViewModel::noteScroll(double progress)
{
    // The furthest point so far is the lower bound, so the value never falls: 0.3 after 0.6 leaves
    // 0.6. Scrolling past the end, such as 1.2, counts as 1, which also keeps the bounds in order
    // for the next call.
    m_scrolledTo = std::clamp(progress, m_scrolledTo.value_or(0), 1.0);
}

void CalorieBalanceDetailViewModel::noteExplanationSeen()
{
    // Sets the flag and returns its former value in one step, so only the first call sends the
    // event.
    if (std::exchange(m_hasTrackedExplainer, true))
        return;
    track(Event::CalorieBalanceExplainerSeen{.goalType = goalType()});
}

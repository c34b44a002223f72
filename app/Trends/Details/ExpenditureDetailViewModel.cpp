/*
 * Shows the energy spent in a week, with a line of running averages, and splits each day into
 * steps, workouts and rest. What load() reads comes in two parts: the week itself for bars,
 * summary and journal, and a stretch that begins earlier and serves the line alone. The line is
 * worked out once for each load(), so show() can draw it again for every pick without reading.
 */
#include "ExpenditureDetailViewModel.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

namespace {

// Counts the day on which a window ends, so a full window needs the six days before it.
constexpr int daysOfTrend = 7;

TrendJournalRow workoutRow(const Workout &workout, const QString &id)
{
    const WorkoutActivityType activity = workout.workoutActivityType();
    const QString duration = Units::durationText(workout.duration);
    // Set only for a session whose app is known. A session without one keeps the title and icon of
    // its activity, but its name still goes into the subtitle.
    const auto app = workout.sessionName ? workout.originApp() : std::nullopt;
    TrendJournalRow row(id, TrendMetric::expenditure, app ? KoviKit::logo(*app) : KoviKit::icon(activity));
    // A session has a name of its own, below that of the app that recorded it.
    row.title = app ? name(WorkoutOrigin::koviApp(*app)) : KoviKit::localizedName(activity);
    row.subtitle = workout.sessionName ? *workout.sessionName + QStringLiteral(" • ") + duration : duration;
    row.figure = Units::energyMeasurementText(double(workout.calories));
    return row;
}

} // namespace

ExpenditureDetailViewModel::ExpenditureDetailViewModel(QObject *parent)
    : TrendWeekViewModel(TrendMetric::expenditure, parent)
{
    reload();
}

void ExpenditureDetailViewModel::load()
{
    m_expenditure = readWeek(&LiveTrendsDataSource::expenditureDays);
    const QDate first = m_pager.first();
    // 1 - 7 makes -6: for a week that begins on a Monday, reading starts on the Tuesday before,
    // the first day in that Monday's window.
    m_trend = trendLine(m_source.expenditureDays(first.addDays(1 - daysOfTrend), m_pager.last()), first);
}

// Goes over all the days once more for each end day, which is cheap for two weeks. Points come in
// the order of the days given, and a date that is missing there gets no point.
std::vector<TrendPoint> ExpenditureDetailViewModel::trendLine(const std::vector<ExpenditureDay> &days,
                                                              const QDate &firstDay)
{
    std::vector<TrendPoint> trend;
    for (const ExpenditureDay &end : days) {
        // Days before the week only feed the windows of later ones.
        if (end.date < firstDay)
            continue;
        MetricWeek<ExpenditureDay> window;
        for (const ExpenditureDay &day : days) {
            // The lower bound is left out: for an end on the 10th, the 4th to the 10th count and
            // the 3rd does not.
            if (day.date > end.date.addDays(-daysOfTrend) && day.date <= end.date)
                window.days.push_back(day);
        }
        // A window without an average leaves a gap in the line instead of a zero.
        if (const std::optional<double> average = window.average())
            trend.push_back({end.date, *average});
    }
    return trend;
}

void ExpenditureDetailViewModel::show()
{
    m_chart = expenditureTrendChart(m_expenditure, m_trend, TrendChartStyle::detailed, shownDay());
    m_summary = summaryOf(m_expenditure);
}

QList<TrendJournalRow> ExpenditureDetailViewModel::journalRows() const
{
    QList<TrendJournalRow> rows;
    for (auto day = m_expenditure.days.rbegin(); day != m_expenditure.days.rend(); ++day) {
        if (!day->hasValue())
            continue;
        const QString id = day->date.toString(Qt::ISODate);
        // Where this day's rows will begin, kept because its first row may be steps, a workout or
        // rest.
        const qsizetype first = rows.size();
        if (day->steps > 0) {
            TrendJournalRow steps(id + QStringLiteral("-steps"), TrendMetric::steps,
                                  symbol(TrendMetric::steps));
            // The member title() hides the free function of that name, hence the colons.
            steps.title = ::title(TrendMetric::steps);
            steps.subtitle =
                qtTrId("Trends.expenditure.steps", day->steps).arg(Format::integerText(day->steps));
            steps.figure = Units::energyMeasurementText(day->stepsKcal);
            rows.append(steps);
        }
        // The index keeps the ids of one day's workouts apart.
        for (size_t i = 0; i < day->workouts.size(); ++i)
            rows.append(workoutRow(day->workouts[i], QStringLiteral("%1-workout-%2").arg(id).arg(i)));
        TrendJournalRow rest(id + QStringLiteral("-bmr"), metric(), QStringLiteral("bed.double.fill"));
        rest.title = qtTrId("Trends.expenditure.bmr");
        rest.subtitle = qtTrId("Trends.expenditure.allDay");
        rest.figure = Units::energyMeasurementText(day->bmr);
        rows.append(rest);
        // There is such a row in any case, since rest is always added. With 4 rows before and a
        // day of one workout without steps, rows 4 and 5 are new and row 4 gets the heading.
        rows[first].heading = Format::capitalizingFirstLetter(Dates::weekdayDayMonthText(day->date));
    }
    return rows;
}

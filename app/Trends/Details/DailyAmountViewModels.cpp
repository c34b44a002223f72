/*
 * Fills the pages of two daily amounts, steps and water. The reload() of the base class calls
 * load(), which reads the pager's week into a member, then show(), which makes chart and summary
 * from that member, and last journalRows(), which lists the same week as rows. Picking a day runs
 * show() alone, so it must do with what load() left behind. Steps may also be refused by the
 * source, which load() notes for the page.
 */
#include "DailyAmountViewModels.h"

#include "Trends/Charts/BarTrendChart.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/StepsImportText.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "TovuUtils/UserLocale.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Health/StepsImport.h"

namespace {

QString dayText(const QDate &day)
{
    return Format::capitalizingFirstLetter(Dates::weekdayDayMonthText(day));
}

// One row for each day with a value, the newest first.
template<class Day, class Describe>
QList<TrendJournalRow> dayRows(const MetricWeek<Day> &week, TrendMetric metric, Describe describe)
{
    QList<TrendJournalRow> rows;
    const std::vector<Day> days = week.loggedDays();
    for (auto day = days.rbegin(); day != days.rend(); ++day) {
        // The ISO date serves as the row's id, so a week may hold each day once only.
        TrendJournalRow row(day->date.toString(Qt::ISODate), metric, symbol(metric));
        row.title = dayText(day->date);
        row.figure = numberWithUnitText(metric, day->value());
        // Runs last, so that a metric can replace the title and subtitle set so far.
        describe(row, *day);
        rows.append(row);
    }
    return rows;
}

} // namespace

StepsDetailViewModel::StepsDetailViewModel(QObject *parent) : TrendWeekViewModel(TrendMetric::steps, parent)
{
    // Called here and not in the base constructor, where load() and show() of this class could not
    // be reached yet.
    reload();
}

void StepsDetailViewModel::requestAccess()
{
    HealthKitAccess::shared().requestAuthorization();
}

QString StepsDetailViewModel::importFrom(const QUrl &file)
{
    // The cast gives null when the shared store is of another class. Then the file is not read,
    // and the answer is the text for NotStored.
    auto *store = qobject_cast<LocalHealthStore *>(&HealthStore::shared());
    return stepsImportText(store ? importSteps(file.toLocalFile(), *store, UserLocale::current())
                                 : tl::unexpected(StepsProblem{StepsProblem::NotStored}));
}

void StepsDetailViewModel::load()
{
    m_steps = readWeek([this](const TrendsDataSource &source, const QDate &first, const QDate &last) {
        // readWeek() calls this a second time, for the last five years, when the week has nothing.
        // The flag then tells of that later answer.
        const auto days = source.stepsDays(first, last);
        m_hasAccess = days.has_value();
        return days.value_or(std::vector<StepsDay>());
    });
}

void StepsDetailViewModel::show()
{
    m_chart = barTrendChart(metric(), m_steps, TrendChartStyle::detailed, shownDay());
    m_summary = summaryOf(m_steps);
}

QList<TrendJournalRow> StepsDetailViewModel::journalRows() const
{
    return dayRows(m_steps, metric(), [](TrendJournalRow &row, const StepsDay &day) {
        row.subtitle = Units::energyMeasurementText(day.kcal);
        if (!day.meters)
            return;
        // With a distance known, it takes the title and the day moves down, before the energy.
        // Otherwise the day stays the title, with the energy alone below.
        row.title = Units::distanceText(*day.meters);
        row.subtitle = dayText(day.date) + QStringLiteral(" • ") + row.subtitle;
    });
}

WaterDetailViewModel::WaterDetailViewModel(QObject *parent) : TrendWeekViewModel(TrendMetric::water, parent)
{
    reload();
}

void WaterDetailViewModel::load()
{
    m_water = readWeek(&TrendsDataSource::waterDays);
}

void WaterDetailViewModel::show()
{
    m_chart = barTrendChart(metric(), m_water, TrendChartStyle::detailed, shownDay());
    m_summary = summaryOf(m_water);
}

QList<TrendJournalRow> WaterDetailViewModel::journalRows() const
{
    return dayRows(m_water, metric(), [](TrendJournalRow &, const WaterDay &) {});
}

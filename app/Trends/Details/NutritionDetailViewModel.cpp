/*
 * Shows what was eaten in a week, narrowed to one meal if a filter is set. What load() reads is
 * kept whole; the filter is applied anew to a copy for chart and summary, and row by row for the
 * journal. So a change of filter needs no reading, and the scale of the chart can still be taken
 * from the full days.
 */
#include "NutritionDetailViewModel.h"

#include "Trends/Charts/EnergyCharts.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "Views/FoodRows.h"
#include "system/Time/Clock.h"

NutritionDetailViewModel::NutritionDetailViewModel(QObject *parent)
    : TrendWeekViewModel(TrendMetric::nutrition, parent)
{
    reload();
}

void NutritionDetailViewModel::setMealFilter(int meal)
{
    if (meal == mealFilter())
        return;
    // Any negative number means all meals, not just -1.
    m_filter = meal < 0 ? std::nullopt : std::optional(MealType(meal));
    refresh();
    // refresh() renews chart and summary only, so the journal has to be asked for.
    showJournal();
}

QStringList NutritionDetailViewModel::filters()
{
    QStringList titles{qtTrId("Trends.filter.all")};
    for (const MealType meal : allCases<MealType>())
        titles.append(KoviKit::localizedName(meal));
    return titles;
}

int NutritionDetailViewModel::suggestedMealType() const
{
    // While one meal is looked at, a new food belongs to it; otherwise the time of day decides.
    return m_filter ? int(*m_filter) : TrendWeekViewModel::suggestedMealType();
}

void NutritionDetailViewModel::load()
{
    m_nutrition = readWeek(&TrendsDataSource::nutritionDays);
    m_foods = m_source.foodJournal(m_pager.first(), m_pager.last());
}

MetricWeek<NutritionDay> NutritionDetailViewModel::displayedNutrition() const
{
    if (!m_filter)
        return m_nutrition;
    // The goal is left empty, since it is meant for whole days. Days stay in the week even when
    // none of their meals remain.
    MetricWeek<NutritionDay> narrowed{m_nutrition.week, m_nutrition.days, {}};
    for (NutritionDay &day : narrowed.days)
        std::erase_if(day.meals, [this](const auto &meal) { return meal.first != *m_filter; });
    return narrowed;
}

std::optional<double> NutritionDetailViewModel::chartMaximum() const
{
    // Taken from the unfiltered week: with a goal of 2000 and a highest day of 2400 it is 2400,
    // for breakfast alone as well. Without goal or food there is none.
    double highest = m_nutrition.goal.value_or(0);
    for (const NutritionDay &day : m_nutrition.days)
        highest = std::max(highest, day.value());
    return highest > 0 ? std::optional(highest) : std::nullopt;
}

void NutritionDetailViewModel::show()
{
    const MetricWeek<NutritionDay> shown = displayedNutrition();
    m_chart = nutritionTrendChart(shown, TrendChartStyle::detailed, shownDay(), chartMaximum());
    m_summary = summaryOf(shown);
    // A single meal has no target, and not every day has it.
    if (m_filter) {
        // The caption differs only for the week's average; for a shown day, periodText() gives its
        // date either way.
        m_summary.period = periodText("Trends.weekAverage.ofMeal");
        m_summary.status = {};
    }
}

QList<TrendJournalRow> NutritionDetailViewModel::journalRows() const
{
    QList<TrendJournalRow> rows;
    for (const FoodJournalDay &day : m_foods) {
        QString heading = Format::capitalizingFirstLetter(Dates::weekdayDayMonthText(day.date));
        for (const RMTrackedFood &food : day.foods) {
            if (m_filter && food.mealType != *m_filter)
                continue;
            const FoodRow look(QString::number(food.rowId), food);
            TrendJournalRow row(look.id, metric(), {});
            // The first row that passes the filter takes the heading and leaves it empty for the
            // rest of the day. A day without such a row drops out, heading and all.
            row.heading = std::exchange(heading, {});
            row.overline = KoviKit::localizedName(food.mealType);
            row.title = look.name;
            row.subtitle = look.quantityText.isEmpty()
                               ? look.energyText
                               : look.quantityText + QStringLiteral(" • ") + look.energyText;
            // A number above 0 is what lets the row be opened.
            row.foodId = double(food.rowId);
            row.imageUrl = look.imageUrl;
            row.emoji = look.emoji;
            row.categoryColor = look.categoryColor;
            rows.append(row);
        }
    }
    return rows;
}

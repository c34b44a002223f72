#include "AddFoodResultViewModel.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Dates.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

AddFoodResultViewModel::AddFoodResultViewModel(QObject *parent)
    : QObject(parent), m_manager(DraftedFoodManager::shared())
{
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &AddFoodResultViewModel::reload);
    reload();
}

void AddFoodResultViewModel::appear()
{
    reload();
    if (!std::exchange(m_isReported, true))
        track(Event::ShowAddMealView{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none)});
}

void AddFoodResultViewModel::reload()
{
    // What can't be read now stays as it was.
    const auto drafts = m_manager.drafts();
    if (!drafts)
        return;
    QList<FoodRow> rows;
    QStringList days;
    for (const DraftedFood &draft : *drafts) {
        rows.append({draft.id, draft});
        days.append(Dates::weekdayDayMonthText(LocalTime::of(draft.createdDate).date()));
    }
    days.removeDuplicates();
    m_dayText = days.join(QStringLiteral(" • "));
    if (m_dayText == Dates::weekdayDayMonthText(Clock::today()))
        m_dayText.clear();
    m_rows.setRows(rows);
    m_totals = FoodNutritionSummary(::totals(*drafts));
    Q_EMIT changed();
}

bool AddFoodResultViewModel::setMealType(const QString &id, int mealType)
{
    return finish(m_manager.setMealType(::mealType(mealType), id));
}

bool AddFoodResultViewModel::remove(const QString &id)
{
    return finish(m_manager.remove(id));
}

bool AddFoodResultViewModel::finish(const DatabaseResult<> &written)
{
    if (written)
        reload();
    return written.has_value();
}

bool AddFoodResultViewModel::saveMeal()
{
    const int count = m_rows.count();
    if (!m_manager.trackAll())
        return false;
    if (count > 0) {
        track(Event::LogFood{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none),
                             .method = m_method,
                             .nbItemsInMeal = count});
    }
    return true;
}

QString AddFoodResultViewModel::loggedText() const
{
    const QList<FoodRow> rows = m_rows.rows();
    const int meal = rows.value(0).mealType;
    if (std::any_of(rows.begin(), rows.end(), [&](const FoodRow &row) { return row.mealType != meal; }))
        return qtTrId("food_logged_spoken");
    return qtTrId(("meal_logged." + rawText(::mealType(meal)).toLatin1()).constData());
}

bool AddFoodResultViewModel::discardAll()
{
    return m_manager.deleteAll().has_value();
}

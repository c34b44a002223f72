#include "AddFoodResultViewModel.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

AddFoodResultViewModel::AddFoodResultViewModel(QObject *parent)
    : QObject(parent), m_manager(DraftedFoodManager::shared()),
      m_day(HealthKitManager::shared().selectedDate())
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
    for (const DraftedFood &draft : *drafts)
        rows.append({draft.id, draft});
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
    if (!m_manager.trackAll(m_day))
        return false;
    if (count > 0) {
        track(Event::LogFood{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none),
                             .method = m_method,
                             .nbItemsInMeal = count});
    }
    return true;
}

bool AddFoodResultViewModel::discardAll()
{
    return m_manager.deleteAll().has_value();
}

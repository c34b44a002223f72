/*
 * Loads the foods of the selected day once and deals them out to one item per meal. The items are
 * created in the constructor and stay for the object's lifetime; reload() only replaces their
 * contents. Changes of date, units or diary go through m_reload. The invokable actions look up an
 * entry by id in the loaded foods and pass it to the diary.
 */
#include "HomeTrackMealsViewModel.h"

#include "Analytics/Event.h"
#include "Managers/TrackedFoodManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

#include <algorithm>

HomeTrackMealsViewModel::HomeTrackMealsViewModel(QObject *parent)
    : QObject(parent), m_health(HealthKitManager::shared()), m_diary(TrackedFoodManager::shared())
{
    for (const MealType type : allCases<MealType>())
        m_meals.append(new HomeTrackMealItem(type, this));

    const auto reloadSoon = [this] { m_reload.start(); };
    connect(&m_health, &HealthKitManager::selectedDateChanged, this, reloadSoon);
    // The rows hold formatted energy and amount texts, so a change of units means building them
    // anew.
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, reloadSoon);
    connect(&m_diary, &TrackedFoodManager::diaryChanged, this, [this](const TrackedFoodChange &change) {
        // Changes to other days don't affect the rows shown.
        if (change.date == m_health.selectedDate())
            m_reload.start();
    });
    // Called directly, so the meals are filled before the constructor returns.
    reload();
}

void HomeTrackMealsViewModel::reload()
{
    auto foods = m_diary.foods(m_health.selectedDate());
    const bool isReadable = foods.has_value();
    // A failed read leaves no foods of the previous day behind; the flag lets each meal tell
    // failure from an empty day.
    m_foods = foods ? std::move(*foods) : std::vector<RMTrackedFood>();
    for (HomeTrackMealItem *meal : std::as_const(m_meals)) {
        std::vector<RMTrackedFood> ofMeal;
        std::copy_if(m_foods.begin(), m_foods.end(), std::back_inserter(ofMeal),
                     [meal](const RMTrackedFood &food) { return int(food.mealType) == meal->mealType(); });
        meal->setReadable(isReadable);
        meal->setFoods(ofMeal);
    }
}

const RMTrackedFood *HomeTrackMealsViewModel::find(qint64 foodId) const
{
    const auto found = std::find_if(m_foods.begin(), m_foods.end(),
                                    [foodId](const RMTrackedFood &food) { return food.rowId == foodId; });
    // Points into m_foods, so it is valid only until the next reload.
    return found == m_foods.end() ? nullptr : &*found;
}

bool HomeTrackMealsViewModel::saveAsFavorite(qint64 foodId)
{
    const RMTrackedFood *food = find(foodId);
    // An unknown id counts as success, since there is nothing to store.
    return !food || m_diary.saveAsFavoriteMeal(*food, AnalyticsOrigin::home).has_value();
}

bool HomeTrackMealsViewModel::changeMealType(qint64 foodId, int type)
{
    const RMTrackedFood *food = find(foodId);
    return !food || m_diary.move(*food, mealType(type)).has_value();
}

bool HomeTrackMealsViewModel::remove(qint64 foodId)
{
    const RMTrackedFood *food = find(foodId);
    if (!food)
        return true;
    if (!m_diary.remove(*food))
        return false;
    // Tracked only after the diary has confirmed the removal.
    track(Event::DeleteIngredient{.origin = AnalyticsOrigin::home});
    return true;
}

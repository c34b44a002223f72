/*
 * Stands for one item, which may be a favorite meal, an earlier diary entry or a food from the
 * database, and adds it to a day's meal or takes it out again. toggle() chooses the way by the
 * item's type and by what is logged. The ways that write to the diary end in finish(), which
 * clears the busy flag and reports a failure. m_entry ties the cell to its diary row, with 0 for
 * none.
 */
#include "FoodInfoCellViewModel.h"

#include "Analytics/Event.h"
#include "Managers/TrackedFoodManager.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

void FoodInfoCellViewModel::setItem(const QVariant &item)
{
    m_item = item;
    Q_EMIT changed();
}

std::optional<RMTrackedFood> FoodInfoCellViewModel::logged() const
{
    // A failed read and a row that is gone both come out as "not logged".
    return m_entry == 0 ? std::nullopt : TrackedFoodManager::shared().entry(m_entry).value_or(std::nullopt);
}

std::vector<RMTrackedFood> FoodInfoCellViewModel::meal() const
{
    return TrackedFoodManager::shared()
        .foods(m_day, ::mealType(m_mealType))
        .value_or(std::vector<RMTrackedFood>());
}

QString FoodInfoCellViewModel::name() const
{
    if (m_item.canConvert<RMFavoriteMeal>())
        return m_item.value<RMFavoriteMeal>().displayName();
    return m_item.canConvert<RMTrackedFood>() ? m_item.value<RMTrackedFood>().name
                                              : m_item.value<Food>().name;
}

QString FoodInfoCellViewModel::subtitle() const
{
    if (const auto food = logged())
        return food->amount().text();
    if (m_item.canConvert<RMFavoriteMeal>())
        return m_item.value<RMFavoriteMeal>().subtitle();
    return m_item.value<Food>().brandName.value_or(QString());
}

bool FoodInfoCellViewModel::isAdded() const
{
    // A favorite meal is judged by what the whole meal contains, a food only by the entry that
    // this cell knows.
    return m_item.canConvert<RMFavoriteMeal>() ? m_item.value<RMFavoriteMeal>().isLogged(meal())
                                               : logged().has_value();
}

void FoodInfoCellViewModel::finish(bool isStored)
{
    m_isBusy = false;
    Q_EMIT changed();
    if (!isStored)
        Q_EMIT failed();
}

void FoodInfoCellViewModel::toggle()
{
    if (m_isBusy)
        return;
    if (m_item.canConvert<RMFavoriteMeal>())
        return toggleMeal(m_item.value<RMFavoriteMeal>());
    if (logged())
        return remove();
    // The chosen day gets the present time of day, also when it isn't today.
    const QDateTime moment = LocalTime::at(m_day, Clock::now().time());
    if (m_item.canConvert<RMTrackedFood>()) {
        RMTrackedFood food = m_item.value<RMTrackedFood>();
        // The item is a copy of an earlier entry. Its row id is cleared, so that it no longer
        // points to that one.
        food.rowId = 0;
        food.date = moment;
        food.mealType = ::mealType(m_mealType);
        return add(food, AnalyticsOrigin::recentlyAdded);
    }
    const Food food = m_item.value<Food>();
    if (!food.id)
        return;
    // This is set before the request, so that another toggle() does nothing until finish() has
    // run.
    m_isBusy = true;
    Q_EMIT changed();
    NutritionInfosManager::shared().food(*food.id).then(this, [=, this](const NetworkResult<Food> &answer) {
        if (!answer)
            return finish(false);
        // `moment` was copied when the request began, so the entry bears that time and not the
        // time of the answer. The meal type is read only now.
        add(RMTrackedFood(*answer, ::mealType(m_mealType), moment), AnalyticsOrigin::search);
    });
}

void FoodInfoCellViewModel::add(RMTrackedFood food, AnalyticsOrigin origin)
{
    const auto stored = TrackedFoodManager::shared().add(std::move(food));
    if (stored) {
        // From here on logged() finds the entry, so the next toggle() removes it.
        m_entry = stored->rowId;
        track(Event::AddToMeal{.origin = origin});
    }
    finish(stored.has_value());
}

void FoodInfoCellViewModel::remove()
{
    // Without an entry there is nothing to remove, which counts as a failure and makes finish()
    // emit failed().
    const auto food = logged();
    const bool isRemoved = food && TrackedFoodManager::shared().remove(*food).has_value();
    if (isRemoved) {
        m_entry = 0;
        track(Event::DeleteIngredient{.origin = AnalyticsOrigin::shortcutMinus});
    }
    finish(isRemoved);
}

void FoodInfoCellViewModel::toggleMeal(const RMFavoriteMeal &favorite)
{
    TrackedFoodManager &diary = TrackedFoodManager::shared();
    const std::vector<RMTrackedFood> eaten = meal();
    const bool isThere = favorite.isLogged(eaten);
    const QDateTime moment = LocalTime::at(m_day, Clock::now().time());
    // When it is there, the meal is nothing but this.
    const auto written = diary.write([&]() -> DatabaseResult<> {
        // Only one of the two loops has anything to go through, as the other gets an empty list.
        // After the first error the remaining foods are skipped, and that error is what the
        // function hands to write().
        DatabaseResult<> result;
        for (const RMTrackedFood &food : isThere ? eaten : std::vector<RMTrackedFood>())
            result = result ? diary.remove(food) : result;
        for (const RMFavoriteFood &food : isThere ? QList<RMFavoriteFood>() : favorite.favoriteFoods) {
            if (result)
                result = diary.add(food.makeTrackedFood(moment, ::mealType(m_mealType)))
                             .map([](const RMTrackedFood &) {});
        }
        return result;
    });
    if (written && !isThere)
        track(Event::AddToMeal{.origin = AnalyticsOrigin::savedMeal});
    finish(written.has_value());
}

void FoodInfoCellViewModel::changeQuantity(int quarters)
{
    const auto food = logged();
    if (!food)
        return;
    // One step is a quarter of a serving: from 1, two steps down give 0.5. From 0.25, one step
    // down gives 0, and the entry is removed instead of staying with no amount.
    const double multiplier = std::max(0.0, food->servingMultiplier + quarters * 0.25);
    if (multiplier <= 0)
        return remove();
    const auto written = TrackedFoodManager::shared().update(*food, multiplier);
    if (written)
        track(Event::EditIngredientQuantity{.origin = quarters > 0 ? AnalyticsOrigin::shortcutPlus
                                                                   : AnalyticsOrigin::shortcutMinus});
    finish(written.has_value());
}

#include "AddFoodCoordinator.h"

#include "Analytics/Event.h"
#include "Managers/DraftedFoodManager.h"

void AddFoodCoordinator::handle(const QList<AnySearchFoodListItem> &items)
{
    if (m_behavior == AddFoodBehavior::StraightToMeal)
        return log(items, ::mealType(m_mealType), m_day);
    draft(items);
}

void AddFoodCoordinator::draft(const QList<AnySearchFoodListItem> &items)
{
    const auto written = DataManager::shared().write([&items]() -> DatabaseResult<> {
        for (const AnySearchFoodListItem &item : items) {
            for (const RMDraftedFood &food : item.draftedFoods()) {
                if (const auto added = DraftedFoodManager::shared().add(food); !added)
                    return added;
            }
        }
        return {};
    });
    if (written)
        Q_EMIT drafted();
    else
        Q_EMIT writeFailed();
}

void AddFoodCoordinator::log(const QList<AnySearchFoodListItem> &items, MealType meal, const QDate &day)
{
    // Pressed again while the flow is closing.
    if (m_isOver)
        return;
    TrackedFoodManager &diary = TrackedFoodManager::shared();
    int count = 0;
    const auto written = diary.write([&]() -> DatabaseResult<> {
        for (const AnySearchFoodListItem &item : items) {
            for (const RMTrackedFood &food : item.trackedFoods(meal, day)) {
                if (const auto added = diary.add(food); !added)
                    return tl::unexpected(added.error());
                ++count;
            }
        }
        return {};
    });
    if (!written) {
        Q_EMIT writeFailed();
        return;
    }
    m_isOver = true;
    if (count > 0) {
        track(Event::LogFood{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none),
                             .method = AddFoodMethod::reportedName(m_method),
                             .nbItemsInMeal = count});
    }
    Q_EMIT dismiss();
}

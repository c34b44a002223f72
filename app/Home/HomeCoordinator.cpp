/*
 * Opens each sheet by passing a route name and a map of parameters to show() of the base class.
 * Where a sheet gets a day, it is read at the moment of the call, so a later change of the
 * selected date doesn't alter the parameters already passed.
 */
#include "HomeCoordinator.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "Views/AddFoodBehavior.h"

namespace {

QDate day()
{
    return HealthKitManager::shared().selectedDate();
}

} // namespace

void HomeCoordinator::showAddActivity()
{
    show(QStringLiteral("addActivity"), {{QStringLiteral("day"), day()}});
}

void HomeCoordinator::showActivityList()
{
    show(QStringLiteral("activityList"));
}

void HomeCoordinator::showAddWater()
{
    // The day goes under the key "date" here, while the other sheets that get one take it as
    // "day".
    show(QStringLiteral("addWater"), {{QStringLiteral("date"), day()}});
}

void HomeCoordinator::showAddFood(int mealType, AddFoodMethod::Method method)
{
    show(QStringLiteral("addFood"), {{QStringLiteral("behavior"), int(AddFoodBehavior::StraightToMeal)},
                                     {QStringLiteral("method"), int(method)},
                                     {QStringLiteral("mealType"), mealType},
                                     {QStringLiteral("day"), day()},
                                     {QStringLiteral("origin"), QStringLiteral("home")}});
}

void HomeCoordinator::showAddFoodToJournal(AddFoodMethod::Method method)
{
    // Passes neither meal nor day, unlike showAddFood().
    show(QStringLiteral("addFood"), {{QStringLiteral("behavior"), int(AddFoodBehavior::ResultConfirmation)},
                                     {QStringLiteral("method"), int(method)},
                                     {QStringLiteral("origin"), QStringLiteral("home")}});
}

void HomeCoordinator::showProductDetails(qint64 trackedFoodId)
{
    // The entry's id is enough here, so no day is passed.
    show(QStringLiteral("foodDetails"), {{QStringLiteral("trackedFoodId"), trackedFoodId}});
}

void HomeCoordinator::showMealRecap(int mealType)
{
    show(QStringLiteral("mealRecap"), {{QStringLiteral("meal"), mealType}, {QStringLiteral("day"), day()}});
}

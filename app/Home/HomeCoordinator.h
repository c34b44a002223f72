#pragma once

#include "Views/AddFoodMethod.h"
#include "Views/Routes/SheetCoordinator.h"

// The one sheet over home. The day of a sheet is the one that home shows when it opens.
class HomeCoordinator : public SheetCoordinator
{
    Q_OBJECT
    QML_ELEMENT

public:
    using SheetCoordinator::SheetCoordinator;

    Q_INVOKABLE void showAddActivity();
    Q_INVOKABLE void showActivityList();
    Q_INVOKABLE void showAddWater();
    Q_INVOKABLE void showAddFood(int mealType, AddFoodMethod::Method method);
    Q_INVOKABLE void showAddFoodToJournal(AddFoodMethod::Method method);
    Q_INVOKABLE void showProductDetails(qint64 trackedFoodId);
    Q_INVOKABLE void showMealRecap(int mealType);
};

#include "HomeCoordinator.h"

#include "TovuKoviKit/Health/HealthKitManager.h"

#include <QMetaEnum>

QString HomeSheetDestination::id() const
{
    QString text = QString::fromLatin1(QMetaEnum::fromType<HomeCoordinator::Kind>().valueToKey(kind));
    text.front() = text.front().toLower();
    if (kind == HomeCoordinator::AddFood || kind == HomeCoordinator::MealRecap)
        text += QStringLiteral("-%1").arg(mealType);
    else if (kind == HomeCoordinator::ProductDetails)
        text += QStringLiteral("-%1").arg(trackedFoodId);
    return text;
}

void HomeCoordinator::show(HomeSheetDestination destination)
{
    destination.day = HealthKitManager::shared().selectedDate();
    m_sheet = QVariant::fromValue(destination);
    Q_EMIT sheetChanged();
}

void HomeCoordinator::showAddFood(int mealType, AddFoodMethod::Method method)
{
    show({.kind = AddFood, .mealType = mealType, .method = method});
}

void HomeCoordinator::showAddFoodToJournal(AddFoodMethod::Method method)
{
    show({.kind = AddFoodToJournal, .method = method});
}

void HomeCoordinator::showProductDetails(qint64 trackedFoodId)
{
    show({.kind = ProductDetails, .trackedFoodId = trackedFoodId});
}

void HomeCoordinator::showMealRecap(int mealType)
{
    show({.kind = MealRecap, .mealType = mealType});
}

void HomeCoordinator::closeSheet()
{
    m_sheet = {};
    Q_EMIT sheetChanged();
}

#include "AddFoodEntries.h"

#include "Analytics/Event.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"

namespace {

AnalyticsOrigin known(const QString &origin)
{
    return analyticsOrigin(origin).value_or(AnalyticsOrigin::none);
}

} // namespace

QList<AddFoodEntry> AddFoodEntries::all()
{
    const AddFoodEntry photo{qtTrId("Scan meal"), QStringLiteral("camera.fill"), AddFoodMethod::TakePhoto};
    QList<AddFoodEntry> entries{
        {qtTrId("Describe meal"), QStringLiteral("character.cursor.ibeam"), AddFoodMethod::DescribeFood},
        {qtTrId("Barcode"), QStringLiteral("barcode.viewfinder"), AddFoodMethod::ScanBarcode},
        {qtTrId("Search food"), QStringLiteral("magnifyingglass"), AddFoodMethod::SearchFood}};
    // While nobody could recognise what it shows, no menu begins with it, whether it is read up or down.
    const bool isUnderstood =
        NutritionInfosManager::exists() && NutritionInfosManager::shared().foodAnalysis.understandsPhotos();
    entries.insert(isUnderstood ? 1 : 2, photo);
    return entries;
}

QString AddFoodEntries::reportedName(AddFoodMethod::Method method)
{
    return AddFoodMethod::reportedName(method);
}

void AddFoodEntries::reportOpening(const QString &origin)
{
    track(Event::OpenAddFoodMenu{.origin = known(origin)});
}

void AddFoodEntries::reportChoice(const QString &origin, AddFoodMethod::Method method)
{
    track(Event::TapAddFood{.origin = known(origin), .method = AddFoodMethod::reportedName(method)});
}

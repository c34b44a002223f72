#include "AddFoodEntries.h"

#include "Analytics/Event.h"

namespace {

QString reportedName(AddFoodMethod::Method method)
{
    switch (method) {
    case AddFoodMethod::DescribeFood:
        return QStringLiteral("describe food");
    case AddFoodMethod::TakePhoto:
        return QStringLiteral("take photo");
    case AddFoodMethod::ScanBarcode:
        return QStringLiteral("scan barcode");
    case AddFoodMethod::SearchFood:
        break;
    }
    return QStringLiteral("search food");
}

AnalyticsOrigin known(const QString &origin)
{
    return analyticsOrigin(origin).value_or(AnalyticsOrigin::none);
}

} // namespace

QList<AddFoodEntry> AddFoodEntries::all()
{
    return {
        {qtTrId("Describe meal"), QStringLiteral("character.cursor.ibeam"), AddFoodMethod::DescribeFood},
        {qtTrId("Scan meal"), QStringLiteral("camera.fill"), AddFoodMethod::TakePhoto},
        {qtTrId("Barcode"), QStringLiteral("barcode.viewfinder"), AddFoodMethod::ScanBarcode},
        {qtTrId("Search food"), QStringLiteral("magnifyingglass"), AddFoodMethod::SearchFood},
    };
}

void AddFoodEntries::reportOpening(const QString &origin)
{
    track(Event::OpenAddFoodMenu{.origin = known(origin)});
}

void AddFoodEntries::reportChoice(const QString &origin, AddFoodMethod::Method method)
{
    track(Event::TapAddFood{.origin = known(origin), .method = reportedName(method)});
}

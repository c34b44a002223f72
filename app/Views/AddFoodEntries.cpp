/*
 * Supplies the entries of the add-food menus and reports to analytics when a menu is opened and
 * what is chosen there.
 */
#include "AddFoodEntries.h"

#include "Analytics/Event.h"

namespace {

AnalyticsOrigin known(const QString &origin)
{
    // A text that names no origin becomes none, so the event is still sent.
    return analyticsOrigin(origin).value_or(AnalyticsOrigin::none);
}

} // namespace

QList<AddFoodEntry> AddFoodEntries::all()
{
    // The order of this list is independent of the enum's, as each entry carries its own method.
    return {{qtTrId("Describe meal"), QStringLiteral("character.cursor.ibeam"), AddFoodMethod::DescribeFood},
            {qtTrId("Scan meal"), QStringLiteral("camera.fill"), AddFoodMethod::TakePhoto},
            {qtTrId("Barcode"), QStringLiteral("barcode.viewfinder"), AddFoodMethod::ScanBarcode},
            {qtTrId("Search food"), QStringLiteral("magnifyingglass"), AddFoodMethod::SearchFood}};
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

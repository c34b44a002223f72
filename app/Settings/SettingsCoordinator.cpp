/*
 * Keeps the chosen category and the path of pages above it in step: another category empties the
 * path, and open() leaves exactly one page on it. Making a coordinator is tracked as opening the
 * settings.
 */
#include "SettingsCoordinator.h"

#include "Analytics/Event.h"

#include <QCoreApplication>
#include <numeric>

SettingsCoordinator::SettingsCoordinator(QObject *parent) : SheetCoordinator(parent)
{
    track(Event::OpenSettings{});
}

void SettingsCoordinator::setCategory(Category category)
{
    // Choosing the current category again leaves its open pages alone.
    if (category == m_category)
        return;
    m_category = category;
    m_path.clear();
    Q_EMIT categoryChanged();
}

QList<int> SettingsCoordinator::categories()
{
    // Other has to stay the last category: its value 5 gives six entries, 0 to 5. The parentheses
    // set the size, where braces would make a list of the single number 6.
    QList<int> all(Other + 1);
    std::iota(all.begin(), all.end(), 0);
    return all;
}

void SettingsCoordinator::open(Page page)
{
    // The category comes first, as changing it would drop a page already added. The path is
    // cleared once more because setCategory() leaves it alone when the category stays the same.
    setCategory(page == ProfileDetails ? Plan : Application);
    m_path.clear();
    m_path.append(page);
}

QString SettingsCoordinator::categoryTitle(int category)
{
    switch (Category(category)) {
    case Plan:
        return qtTrId("settings_section_plan");
    case Goals:
        return qtTrId("settings_section_goals");
    case EatingPreferences:
        return qtTrId("settings_section_eating_preferences");
    case Application:
        return qtTrId("settings_section_application");
    case Support:
        return qtTrId("settings_section_support");
    case Other:
        break;
    }
    return qtTrId("settings_section_other");
}

QString SettingsCoordinator::pageTitle(int page)
{
    switch (Page(page)) {
    case ProfileDetails:
        return qtTrId("profile_tabbar_item_title");
    case MeasurementUnits:
        return qtTrId("settings_measurement_units");
    case ThisDevice:
        break;
    }
    return qtTrId("settings_this_device");
}

/*
 * Keeps a map from the chosen meals to their times and shows it to QML as a list that also has the
 * meals not chosen. A meal is chosen exactly when the map contains it.
 */
#include "MealTimeChoices.h"

#include "Models/User/RMUserSettings.h"
#include "TovuUtils/Dates.h"

int MealTimeChoices::count()
{
    return int(allCases<MealType>().size());
}

void MealTimeChoices::setTimes(const MealTimes &times)
{
    if (times == m_times)
        return;
    m_times = times;
    Q_EMIT timesChanged();
}

QList<MealTimeChoice> MealTimeChoices::meals() const
{
    QList<MealTimeChoice> meals;
    for (const MealType meal : mealsByTime()) {
        const QTime time = m_times.times.value(meal, mealHours(meal).usual);
        // Half past seven gives 7 * 60 + 30 = 450 minutes, which setTime splits again.
        meals.append({int(meal), choiceItem(meal), m_times.times.contains(meal),
                      RMUserSettings::keepsTimeOf(meal), Dates::shortTimeText(time),
                      time.hour() * 60 + time.minute()});
    }
    return meals;
}

void MealTimeChoices::toggle(int mealType)
{
    const auto type = MealType(mealType);
    if (m_times.times.remove(type) == 0)
        m_times.times.insert(type, mealHours(type).usual);
    Q_EMIT timesChanged();
}

void MealTimeChoices::setTime(int mealType, int minutes)
{
    // This also chooses a meal that wasn't chosen. The minutes must lie between 0 and 1439, as
    // QTime knows no hour 24.
    m_times.times.insert(MealType(mealType), QTime(minutes / 60, minutes % 60));
    Q_EMIT timesChanged();
}

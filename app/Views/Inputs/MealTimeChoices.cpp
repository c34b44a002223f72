#include "MealTimeChoices.h"

#include "TovuUtils/Dates.h"

namespace {

QTime usualTime(OnboardingMealsItem meal)
{
    switch (meal) {
    case OnboardingMealsItem::breakfast:
        return {7, 30};
    case OnboardingMealsItem::lunch:
        return {12, 0};
    case OnboardingMealsItem::snack:
        return {15, 30};
    case OnboardingMealsItem::diner:
        break;
    }
    return {18, 30};
}

} // namespace

int MealTimeChoices::count()
{
    return int(allCases<OnboardingMealsItem>().size());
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
    for (const OnboardingMealsItem meal : allCases<OnboardingMealsItem>()) {
        const QTime time = m_times.times.value(meal, usualTime(meal));
        meals.append({choiceItem(meal), m_times.times.contains(meal), Dates::shortTimeText(time),
                      time.hour() * 60 + time.minute()});
    }
    return meals;
}

void MealTimeChoices::toggle(int meal)
{
    const auto item = OnboardingMealsItem(meal);
    if (m_times.times.remove(item) == 0)
        m_times.times.insert(item, usualTime(item));
    Q_EMIT timesChanged();
}

void MealTimeChoices::setTime(int meal, int minutes)
{
    m_times.times.insert(OnboardingMealsItem(meal), QTime(minutes / 60, minutes % 60));
    Q_EMIT timesChanged();
}

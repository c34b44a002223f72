#pragma once

#include "Models/User/EatingHabits.h"

#include <QHash>

// The answers of one run, for the pages and the plan that look at them again. Each was stored when it was
// given.
struct OnboardingDraft
{
    std::optional<QString> name;
    // What was chosen from lists: the places of the answers, by the name of their question.
    QHash<QByteArray, QList<int>> chosen;
    FoodExclusions allergies;
    QList<MealType> meals{MealType::dinner, MealType::snack};
    MealTimes mealTimes;
    bool defersReminders = false;

    // answer<OnboardingGoalItem>()
    template<class Item>
    std::optional<Item> answer() const
    {
        const QList<int> places = chosen[onboardingQuestion<Item>().name];
        return places.isEmpty() ? std::nullopt : std::optional(Item(places.constFirst()));
    }
    template<class Item>
    void setAnswer(Item answer)
    {
        chosen[onboardingQuestion<Item>().name] = {int(answer)};
    }
};

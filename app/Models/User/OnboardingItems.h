#pragma once

#include "SettingsTypes.h"

#include <QList>
#include <span>

// The answers of the questionnaire's closed questions, in the order in which they are shown. Profile and
// settings show some of them again.
namespace OnboardingItems {
Q_NAMESPACE

enum class OnboardingGoalItem { loseWeight, maintainWeight, gainWeight, gainMuscle, undecided };
Q_ENUM_NS(OnboardingGoalItem)
enum class OnboardingOtherGoalsItem {
    fitness,
    wellBeing,
    energy,
    sleep,
    stress,
    foodRelationship,
    gutHealth,
    nutrition
};
Q_ENUM_NS(OnboardingOtherGoalsItem)
enum class OnboardingCaloriesTrackingItem { firstTime, stopped, tracking };
Q_ENUM_NS(OnboardingCaloriesTrackingItem)
enum class OnboardingObstaclesItem {
    motivation,
    eatingHabits,
    consistency,
    busyPlanning,
    cookingInspiration
};
Q_ENUM_NS(OnboardingObstaclesItem)
enum class OnboardingRemindersItem { morning, beforeMeal, afterDiner };
Q_ENUM_NS(OnboardingRemindersItem)
enum class OnboardingCookingItem { cookMeals, readyMade, orderFood, eatOutside };
Q_ENUM_NS(OnboardingCookingItem)
enum class OnboardingWaterItem { enough, struggle, dontKnow };
Q_ENUM_NS(OnboardingWaterItem)
enum class OnboardingMacronutrientsItem { expert, some, never };
Q_ENUM_NS(OnboardingMacronutrientsItem)
enum class OnboardingChangeHabitsItem {
    sugar,
    junkFood,
    impulsiveSnacks,
    vegetables,
    stressEating,
    cookHome,
    salt
};
Q_ENUM_NS(OnboardingChangeHabitsItem)
enum class OnboardingSmartWatchItem { yes, no };
Q_ENUM_NS(OnboardingSmartWatchItem)
enum class OnboardingSmartWatchModelItem {
    appleWatch,
    whoop,
    samsungWatch,
    garmin,
    huawei,
    amazfit,
    fitbit,
    googlePixelWatch,
    other
};
Q_ENUM_NS(OnboardingSmartWatchModelItem)

} // namespace OnboardingItems

using namespace OnboardingItems;

// The records know these answers already.
using OnboardingGenderItem = UserGender;
using OnboardingMealsItem = MealType;
using OnboardingDietItem = UserFoodDiet;
using OnboardingActivityLevelItem = UserActivity;
using OnboardingExerciseFrequencyItem = ExerciseFrequency;

// An answer as its card shows it.
struct OnboardingChoiceItem
{
    Q_GADGET
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QString symbolName MEMBER symbolName)
    Q_PROPERTY(double symbolVariableValue MEMBER symbolVariableValue)

public:
    QString title = {};
    QString subtitle = {};
    QString emoji = {}; // this, a symbol or nothing stands before the title
    QString symbolName = {};
    double symbolVariableValue = 0; // how much of the symbol is lit, up to 1; 0 for a plain one

    bool operator==(const OnboardingChoiceItem &) const = default;
};

struct OnboardingAnswer
{
    const char *mark;        // an emoji or the name of a symbol
    const char *reported;    // in events
    const char *stored = ""; // in the user's settings, whatever the language
};

// A question by the type of its answers: its name within the ids of its texts, and its answers in order.
struct OnboardingQuestion
{
    const char *name;
    std::span<const OnboardingAnswer> answers;
    bool hasSubtitles = false;

    OnboardingChoiceItem item(int answer, const QString &caseName) const;
};
template<class Item>
const OnboardingQuestion &onboardingQuestion();

template<class Item>
OnboardingChoiceItem choiceItem(Item item)
{
    return onboardingQuestion<Item>().item(int(item), rawText(item));
}

template<class Item>
QList<OnboardingChoiceItem> choiceItems()
{
    QList<OnboardingChoiceItem> items;
    for (const Item item : allCases<Item>())
        items.append(choiceItem(item));
    return items;
}

template<class Item>
QString reportedName(Item item)
{
    return QString::fromLatin1(onboardingQuestion<Item>().answers[size_t(item)].reported);
}

template<class Item>
QStringList reportedNames(const QList<Item> &items)
{
    QStringList names;
    for (const Item item : items)
        names.append(reportedName(item));
    return names;
}

template<class Item>
QString storedText(Item item)
{
    return QString::fromLatin1(onboardingQuestion<Item>().answers[size_t(item)].stored);
}

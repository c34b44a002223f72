#pragma once

#include "SettingsTypes.h"

#include <QList>

// Answers of the questionnaire that other code knows, too, in the order in which they are shown. What is only
// asked there stands in its table, app/Onboarding/Flow/Questionnaire.cpp.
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
enum class OnboardingRemindersItem { morning, beforeMeal, afterDiner };
Q_ENUM_NS(OnboardingRemindersItem)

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
    const char *name;        // within the ids of its texts
    const char *mark;        // an emoji or the name of a symbol
    const char *reported;    // in events
    const char *stored = ""; // in the user's settings, whatever the language
};

// Texts stand in content/texts under the names of the question and its answers: "onboarding.water.title" and
// "onboarding.water.enough". A subtitle, of either, is shown where there is one.
struct OnboardingQuestion
{
    const char *name = "";
    QList<OnboardingAnswer> answers = {};

    // "title", "subtitle", or "empty" for what the button says while nothing is chosen. Empty without a text.
    QString text(const char *what) const;
    OnboardingChoiceItem item(int answer) const;
    QList<OnboardingChoiceItem> items() const;
};
template<class Item>
const OnboardingQuestion &onboardingQuestion();

template<class Item>
OnboardingChoiceItem choiceItem(Item item)
{
    return onboardingQuestion<Item>().item(int(item));
}

template<class Item>
QString reportedName(Item item)
{
    return QString::fromLatin1(onboardingQuestion<Item>().answers[int(item)].reported);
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
    return QString::fromLatin1(onboardingQuestion<Item>().answers[int(item)].stored);
}

#pragma once

#include "TovuKoviKit/Records/Values.h"

// What the user's settings keep. Cases are stored by their names, goals by their numbers: none may be renamed
// or moved.
namespace SettingsValues {
Q_NAMESPACE

enum class SettingsAllergyType {
    peanut,
    celery,
    shellfish,
    gluten,
    lactose,
    milk,
    latex,
    lupinus,
    molluscs,
    mustard,
    nuts,
    egg,
    fish,
    sesame,
    soja,
    sulphites
};
Q_ENUM_NS(SettingsAllergyType)

// Foods that the user does not like.
enum class SettingsAversionType {
    offal,
    lamb,
    alcohol,
    beef,
    mushrooms,
    cabbage,
    zucchini,
    cheese,
    exoticFruits,
    legumes,
    pasta,
    pepper,
    pork,
    seafood,
    tomatoes,
    poultry
};
Q_ENUM_NS(SettingsAversionType)

enum class SettingsGoalType { loseWeight, stayInShape, gainWeight, gainMuscle };
Q_ENUM_NS(SettingsGoalType)

enum class SettingsSpecificGoalType {
    sportsCompetition,
    backToSchool,
    holiday,
    wedding,
    newYearResolution,
    changeInMyLife,
    other
};
Q_ENUM_NS(SettingsSpecificGoalType)

enum class SettingsStepsPerDay { low, normal, medium, high };
Q_ENUM_NS(SettingsStepsPerDay)

// How often somebody trains in a week. Stored as text() says.
enum class ExerciseFrequency { zero, oneToTwo, threeToFive, sixPlus };
Q_ENUM_NS(ExerciseFrequency)

} // namespace SettingsValues

using SettingsValues::ExerciseFrequency;
using SettingsValues::SettingsAllergyType;
using SettingsValues::SettingsAversionType;
using SettingsValues::SettingsGoalType;
using SettingsValues::SettingsSpecificGoalType;
using SettingsValues::SettingsStepsPerDay;

QString text(ExerciseFrequency frequency);
std::optional<ExerciseFrequency> exerciseFrequency(const QString &text);

// Losing weight for whatever is no goal.
SettingsGoalType settingsGoalType(int number);

QString title(SettingsAllergyType allergy);
QString title(SettingsAversionType aversion);
QString title(SettingsGoalType goal);
// Names of pictures.
QString image(SettingsAllergyType allergy);
QString image(SettingsAversionType aversion);

// Ids of the ingredients that an aversion leaves out.
const QList<int> &excludedIngredientIds(SettingsAversionType aversion);

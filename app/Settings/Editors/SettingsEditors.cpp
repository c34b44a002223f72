/*
 * Gives each settings editor the value it begins with and stores what it answers. choice() and
 * choose() are a pair: the number that one gives as current and the other takes as answer is the
 * value of the enum behind the setting. Nothing is held here, so each call reads or writes the
 * user's data or the measurement preferences directly. A unit change is also reported to
 * analytics.
 */
#include "SettingsEditors.h"

#include "Analytics/UnitChange.h"
#include "Managers/UserManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

namespace {

// Without a stored value current is -1, which selects nothing. The items come from the onboarding
// question for the same enum, so both places offer the same answers.
template<class Item>
SettingsChoice profileChoice(const QString &title, const std::optional<Item> &current,
                             const QString &footnote = {})
{
    return {title, footnote, onboardingQuestion<Item>().items(), current ? int(*current) : -1};
}

// The items bear only titles, so their order carries the meaning: first has to name the unit with
// value 0 and second the one with value 1. When the current unit has value 1, the second title is
// the selected one.
template<class Unit>
SettingsChoice unitChoice(const QString &title, Unit current, const QString &first, const QString &second)
{
    return {title, {}, {{.title = first}, {.title = second}}, int(current)};
}

// The setter's parameter decides Unit, so a caller needn't name the enum to which the number is
// cast.
template<class Unit>
bool chooseUnit(bool (*store)(Unit), int answer)
{
    const auto unit = Unit(answer);
    const bool isStored = store(unit);
    // Tracked only after storing, so that a failed change isn't counted.
    if (isStored)
        track(unitChange(unit));
    return isStored;
}

} // namespace

SettingsChoice SettingsEditors::choice(Choice choice)
{
    using Preferences = MeasurementPreferences;
    const UserAttributes &person = HealthKitPerson::shared().userAttributes();
    switch (choice) {
    case Gender:
        return profileChoice(qtTrId("settings_select_gender"), person.userGender(),
                             qtTrId("settings_profile_footnote"));
    case ActivityLevel:
        // The activity is wrapped because it is no optional, so this question has a current answer
        // every time.
        return profileChoice(qtTrId("settings_select_activity_level"), std::optional(person.userActivity()),
                             qtTrId("settings_profile_footnote"));
    case Trainings:
        // The frequency is stored as text and turned into its enum here. When none is stored, an
        // empty text goes in.
        return profileChoice(
            qtTrId("settings_select_trainings"),
            exerciseFrequency(UserManager::shared().userSettings().exerciseFrequency.value_or(QString())));
    case Diet:
        return profileChoice(qtTrId("settings_select_diet"), person.userFoodDiet());
    case EnergyUnit:
        return unitChoice(qtTrId("settings_unit_energy_title"), Preferences::energyUnit(),
                          qtTrId("settings_unit_kilocalories"), qtTrId("settings_unit_kilojoules"));
    case WeightUnit:
        return unitChoice(qtTrId("settings_unit_body_weight_title"), Preferences::weightUnit(),
                          qtTrId("settings_unit_kilograms"), qtTrId("settings_unit_pounds"));
    case VolumeUnit:
        return unitChoice(qtTrId("settings_unit_liquid_title"), Preferences::volumeUnit(),
                          qtTrId("settings_unit_milliliters"), qtTrId("settings_unit_fluid_ounces"));
    case DistanceUnit:
        return unitChoice(qtTrId("settings_unit_length_title"), Preferences::distanceUnit(),
                          qtTrId("settings_unit_kilometers"), qtTrId("settings_unit_miles"));
    // Height is answered after the switch, so that each path returns something. There is no
    // default, which lets a compiler warn of a choice that has no case; such a choice would be
    // treated as height.
    case HeightUnit:
        break;
    }
    return unitChoice(qtTrId("settings_unit_height_title"), Preferences::heightUnit(),
                      qtTrId("settings_unit_centimeters"), qtTrId("settings_unit_feet"));
}

// The answer must be one of those that choice() offers for the same setting, since it is cast
// straight to the enum. The -1 for no selection is not an answer.
bool SettingsEditors::choose(Choice choice, int answer)
{
    UserManager &user = UserManager::shared();
    switch (choice) {
    case Gender:
        return user.setGender(UserGender(answer)).has_value();
    case ActivityLevel:
        return user.setActivityLevel(UserActivity(answer)).has_value();
    case Trainings:
        return user.setExerciseFrequency(ExerciseFrequency(answer)).has_value();
    case Diet:
        return user.setFoodDiet(UserFoodDiet(answer)).has_value();
    case EnergyUnit:
        // The unit setters give a plain bool, unlike those of the user manager, whose results are
        // reduced to whether they hold a value.
        return chooseUnit(&MeasurementPreferences::setEnergyUnit, answer);
    case WeightUnit:
        return chooseUnit(&MeasurementPreferences::setWeightUnit, answer);
    case VolumeUnit:
        return chooseUnit(&MeasurementPreferences::setVolumeUnit, answer);
    case DistanceUnit:
        return chooseUnit(&MeasurementPreferences::setDistanceUnit, answer);
    case HeightUnit:
        break;
    }
    return chooseUnit(&MeasurementPreferences::setHeightUnit, answer);
}

bool SettingsEditors::setAge(int years)
{
    return UserManager::shared().setBirthDate(years).has_value();
}

// Takes centimeters whichever height unit is chosen, so an editor that shows feet has to convert
// first: 6 feet are 182.88.
bool SettingsEditors::setHeight(double centimeters)
{
    return UserManager::shared().setHeight(centimeters).has_value();
}

MealTimes SettingsEditors::mealTimes()
{
    return UserManager::shared().userSettings().mealsAndSnacks();
}

bool SettingsEditors::setMealTimes(const MealTimes &meals)
{
    return UserManager::shared().setMealTimes(meals).has_value();
}

FoodExclusions SettingsEditors::exclusions()
{
    // One copy of the settings serves both lists, so that they belong to the same state.
    const RMUserSettings settings = UserManager::shared().userSettings();
    return {settings.allergyCodes(), settings.aversionCodes()};
}

bool SettingsEditors::setExclusions(const FoodExclusions &exclusions)
{
    // Both lists go in one call, and its single result speaks for both.
    return UserManager::shared().setAllergies(exclusions.allergies, exclusions.aversions).has_value();
}

#pragma once

#include "DataManager.h"

#include "Models/Recipes/PublicAPIRecipeFilters.h"
#include "Models/User/DailyTarget.h"
#include "Models/User/RMUser.h"

#include <QHash>

class HealthKitManager;

// The user's record, choices and body. Whoever changes them goes through here: a value is kept, reported as a
// user property, and what follows from it is computed anew. A failed write does nothing but say so.
class UserManager : public QObject, public Shared<UserManager>
{
    Q_OBJECT
public:
    // Creates the user's record when there is none.
    UserManager(DataManager &data, HealthKitManager &health, QObject *parent = nullptr);

    RMUser user() const;
    RMUserSettings userSettings() const;
    DatabaseResult<> updateUser(const std::function<void(RMUser &)> &change);
    // `afterwards` runs once the change is kept.
    DatabaseResult<> updateSettings(const std::function<void(RMUserSettings &)> &change,
                                    const std::function<void()> &afterwards = {});

    // What recipes from a service must suit, as things stand now. Who searches may leave the program aside.
    PublicAPIRecipeFilters recipeFilters(bool withProgram = true) const;

    // The body.
    DatabaseResult<> setBirthDate(int age);
    DatabaseResult<> setBirthDate(const QDateTime &birthday);
    DatabaseResult<> setGender(UserGender gender);
    DatabaseResult<> setHeight(double centimeters);
    DatabaseResult<> setWeight(double kilograms, const QDateTime &moment);
    DatabaseResult<> setTargetWeight(double kilograms);
    DatabaseResult<> setActivityLevel(UserActivity activity);
    DatabaseResult<> setFoodDiet(UserFoodDiet diet);

    // The plan.
    DatabaseResult<> setGoal(SettingsGoalType goal);
    DatabaseResult<> setTimeToGoal(int weeks);
    DatabaseResult<> setExerciseFrequency(ExerciseFrequency frequency);
    DatabaseResult<> setAllergies(const QList<SettingsAllergyType> &allergies,
                                  const QList<SettingsAversionType> &aversions);
    DatabaseResult<> setFoodProgram(FoodProgram program);
    // A meal without a time has no reminder, and all have none while reminders() leaves them out.
    DatabaseResult<> setMealTimes(const MealTimes &meals);
    Reminders reminders() const;
    DatabaseResult<> setReminders(const Reminders &reminders);

    // In place of what the plan recommends, in the stored unit; without a value the recommendation holds
    // again.
    DatabaseResult<> setTargetOverride(DailyTarget target, std::optional<double> value);
    MacroSplit macroSplit() const; // the user's own, else the recommended one
    // Whose shares are recommended: of who stays in shape where no plan leads to the target.
    SettingsGoalType goalOfShares() const;
    DatabaseResult<> setMacroOverrides(const std::optional<MacroSplit> &split);
    DatabaseResult<> clearTargetOverrides(); // all seven; the caller refreshes the figures

    // What home showed last for a day, to count up from there.
    QHash<QDate, float> lastCaloriesDisplayedValueForDate;

Q_SIGNALS:
    void userChanged();
    void settingsChanged();
    // The times at which the user wants to be reminded.
    void reminderTimesChanged();

private:
    DataManager &m_data;
    HealthKitManager &m_health;
};

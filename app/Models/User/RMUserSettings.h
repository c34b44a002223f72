#pragma once

#include "EatingHabits.h"
#include "FoodProgram.h"
#include "MacroSplit.h"

#include "Models/StoredJson.h"
#include "TovuKoviKit/Health/DailyCalorieCalculation.h"

#include <QTime>

class RecipeCatalogue;

// What the user chose, except for what describes the body: that is kept with the daily records. The targets
// of the user's own are its base, so that they are cleared, kept and put back as one value.
struct RMUserSettings : DailyTargetOverrides
{
    int id = 0;
    int goal = 0;        // of a SettingsGoalType
    int stepsPerDay = 0; // of a SettingsStepsPerDay; not used
    int foodProgram = 0; // of a FoodProgram; 0 while none is chosen
    std::optional<QTime> breakfastReminderTime;
    std::optional<QTime> lunchReminderTime;
    std::optional<QTime> dinnerReminderTime;
    bool hasSnacks = false; // at no time of their own
    std::optional<QTime> morningReminderTime;
    std::optional<QTime> afterDinnerReminderTime;
    int timeToGoal = -1; // weeks; -1 while it is not set
    std::optional<QString> firstName;
    std::optional<QString> exerciseFrequency;
    std::optional<QString> smartWatchModel;
    QStringList allergies; // of SettingsAllergyType
    QStringList aversions; // of SettingsAversionType
    QStringList specificGoals;
    QStringList otherGoals;

    // Meals without a time have no reminder, and some, as snacks, never have one.
    MealTimes mealTimes() const;
    MealTimes mealsAndSnacks() const; // these at their usual time
    void setMealTimes(const MealTimes &meals);
    static bool keepsTimeOf(MealType meal);

    SettingsGoalType goalType() const { return settingsGoalType(goal); }
    DailyTargetOverrides &targetOverrides() { return *this; }
    const DailyTargetOverrides &targetOverrides() const { return *this; }
    std::optional<MacroSplit> macroSplitOverride() const;
    QList<SettingsAllergyType> allergyCodes() const;
    QList<SettingsAversionType> aversionCodes() const;
    // Ids of ingredients that no recipe for this user may hold: for allergies and dislikes; and with the
    // program's.
    QList<int> avoidedIngredientIds(const RecipeCatalogue &recipes) const;
    QList<int> excludedIngredientIds(const RecipeCatalogue &recipes) const;

    bool operator==(const RMUserSettings &) const = default;
};

// A time of day, wherever the user is.
template<>
struct Stored<QTime>
{
    static constexpr const char *type = "TEXT";
    static void bind(SQLite::Statement &statement, int index, const QTime &value)
    {
        statement.bind(index, value.toString(QStringLiteral("HH:mm")).toStdString());
    }
    static bool read(const SQLite::Column &column, QTime &value)
    {
        value = QTime::fromString(QString::fromLatin1(column.getText()), QStringLiteral("HH:mm"));
        return value.isValid();
    }
};

// A column of the record whose member belongs to its base.
template<class Value>
constexpr auto ownTarget(const char *name, Value DailyTargetOverrides::*target)
{
    return Column<RMUserSettings, Value>(name, target);
}

template<>
struct Table<RMUserSettings>
{
    using Settings = RMUserSettings;
    static constexpr const char *name = "RMUserSettings";
    static constexpr auto columns = together(
        Column("id", &Settings::id, ColumnKind::PrimaryKey), Column("goal", &Settings::goal),
        Column("stepsPerDay", &Settings::stepsPerDay), Column("foodProgram", &Settings::foodProgram),
        Column("breakfastReminderTime", &Settings::breakfastReminderTime),
        Column("lunchReminderTime", &Settings::lunchReminderTime),
        Column("dinnerReminderTime", &Settings::dinnerReminderTime),
        Column("hasSnacks", &Settings::hasSnacks, ColumnKind::Added),
        Column("morningReminderTime", &Settings::morningReminderTime),
        Column("afterDinnerReminderTime", &Settings::afterDinnerReminderTime),
        Column("timeToGoal", &Settings::timeToGoal), Column("firstName", &Settings::firstName),
        Column("exerciseFrequency", &Settings::exerciseFrequency),
        Column("smartWatchModel", &Settings::smartWatchModel), Column("allergies", &Settings::allergies),
        Column("aversions", &Settings::aversions), Column("specificGoals", &Settings::specificGoals),
        Column("otherGoals", &Settings::otherGoals),
        ownTarget("calorieTargetOverride", &Settings::calorieTarget),
        ownTarget("caloriesBurnedGoalOverride", &Settings::caloriesBurnedGoal),
        ownTarget("stepsGoalOverride", &Settings::stepsGoal),
        ownTarget("waterGoalOverride", &Settings::waterGoalLiters),
        ownTarget("proteinPercentOverride", &Settings::proteinPercent),
        ownTarget("carbsPercentOverride", &Settings::carbsPercent),
        ownTarget("fatPercentOverride", &Settings::fatPercent));
};

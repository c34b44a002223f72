#pragma once

#include "EatingHabits.h"
#include "FoodProgram.h"
#include "MacroSplit.h"

#include "Models/StoredJson.h"
#include "TovuKoviKit/Health/DailyCalorieCalculation.h"

#include <QTime>

class RecipeCatalogue;

// What the user chose, except for what describes the body: that is kept with the daily records.
struct RMUserSettings
{
    int id = 0;
    int goal = 0;        // of a SettingsGoalType
    int stepsPerDay = 0; // of a SettingsStepsPerDay; not used
    int foodProgram = 0; // of a FoodProgram; 0 while none is chosen
    std::optional<QTime> breakfastReminderTime;
    std::optional<QTime> lunchReminderTime;
    std::optional<QTime> dinnerReminderTime;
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
    // In place of what the plan recommends:
    std::optional<int> calorieTargetOverride;      // kilocalories
    std::optional<int> caloriesBurnedGoalOverride; // kilocalories
    std::optional<int> stepsGoalOverride;
    std::optional<double> waterGoalOverride; // litres
    std::optional<int> proteinPercentOverride;
    std::optional<int> carbsPercentOverride;
    std::optional<int> fatPercentOverride;

    // Meals without a time have no reminder, and some, as snacks, never have one.
    MealTimes mealTimes() const;
    void setMealTimes(const MealTimes &meals);

    SettingsGoalType goalType() const { return settingsGoalType(goal); }
    // Only all three percentages together replace the recommended split.
    std::optional<MacroSplit> macroSplitOverride() const;
    MacroSplit macroSplit() const;
    DailyTargetOverrides targetOverrides() const;
    QList<SettingsAllergyType> allergyCodes() const;
    QList<SettingsAversionType> aversionCodes() const;
    // Ids of ingredients that no recipe for this user may hold.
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
        Column("morningReminderTime", &Settings::morningReminderTime),
        Column("afterDinnerReminderTime", &Settings::afterDinnerReminderTime),
        Column("timeToGoal", &Settings::timeToGoal), Column("firstName", &Settings::firstName),
        Column("exerciseFrequency", &Settings::exerciseFrequency),
        Column("smartWatchModel", &Settings::smartWatchModel), Column("allergies", &Settings::allergies),
        Column("aversions", &Settings::aversions), Column("specificGoals", &Settings::specificGoals),
        Column("otherGoals", &Settings::otherGoals),
        Column("calorieTargetOverride", &Settings::calorieTargetOverride),
        Column("caloriesBurnedGoalOverride", &Settings::caloriesBurnedGoalOverride),
        Column("stepsGoalOverride", &Settings::stepsGoalOverride),
        Column("waterGoalOverride", &Settings::waterGoalOverride),
        Column("proteinPercentOverride", &Settings::proteinPercentOverride),
        Column("carbsPercentOverride", &Settings::carbsPercentOverride),
        Column("fatPercentOverride", &Settings::fatPercentOverride));
};

/*
 * Translates the stored settings into what callers work with: reminder members become meal times
 * and back, stored names become enum cases, and allergies, aversions and the food program become
 * ingredient ids. The ids are gathered in layers: avoidedIngredientIds joins allergies and
 * aversions, and excludedIngredientIds adds the program's. Of the methods here, only setMealTimes
 * changes the record.
 */
#include "RMUserSettings.h"

#include "Models/Recipes/RecipeCatalogue.h"

namespace {

// Names that match no case are skipped, so the result can be shorter than the list.
template<class Type>
QList<Type> casesOf(const QStringList &texts)
{
    QList<Type> cases;
    for (const QString &text : texts) {
        if (const auto known = fromRawText<Type>(text))
            cases.append(*known);
    }
    return cases;
}

// Keeps the first of equal ids and their order. The lists overlap: 411 belongs to both lamb and
// pork.
QList<int> eachOnce(const QList<int> &all)
{
    QList<int> ids;
    for (const int id : all) {
        if (!ids.contains(id))
            ids.append(id);
    }
    return ids;
}

// Reading, writing and keepsTimeOf all go by this table, so a meal with a reminder of its own
// needs a row here.
constexpr std::pair<MealType, std::optional<QTime> RMUserSettings::*> mealReminders[] = {
    {MealType::breakfast, &RMUserSettings::breakfastReminderTime},
    {MealType::lunch, &RMUserSettings::lunchReminderTime},
    {MealType::dinner, &RMUserSettings::dinnerReminderTime},
};

} // namespace

MealTimes RMUserSettings::mealTimes() const
{
    MealTimes meals;
    for (const auto &[meal, time] : mealReminders) {
        if (this->*time)
            meals.times[meal] = *(this->*time);
    }
    return meals;
}

MealTimes RMUserSettings::mealsAndSnacks() const
{
    MealTimes meals = mealTimes();
    if (hasSnacks)
        meals.times[MealType::snack] = mealHours(MealType::snack).usual;
    return meals;
}

bool RMUserSettings::keepsTimeOf(MealType meal)
{
    return std::any_of(std::begin(mealReminders), std::end(mealReminders),
                       [meal](const auto &reminder) { return reminder.first == meal; });
}

void RMUserSettings::setMealTimes(const MealTimes &meals)
{
    // A meal that is missing from the given ones loses its reminder. For a snack only its presence
    // is kept, so its time comes back as the usual one.
    for (const auto &[meal, time] : mealReminders)
        this->*time = meals.times.contains(meal) ? std::optional(meals.times[meal]) : std::nullopt;
    hasSnacks = meals.times.contains(MealType::snack);
}

std::optional<MacroSplit> RMUserSettings::macroSplitOverride() const
{
    // A split counts only as a whole: one missing share drops the other two.
    if (!proteinPercent || !carbsPercent || !fatPercent)
        return std::nullopt;
    return MacroSplit{*proteinPercent, *carbsPercent, *fatPercent};
}

QList<SettingsAllergyType> RMUserSettings::allergyCodes() const
{
    return casesOf<SettingsAllergyType>(allergies);
}

QList<SettingsAversionType> RMUserSettings::aversionCodes() const
{
    return casesOf<SettingsAversionType>(aversions);
}

QList<int> RMUserSettings::avoidedIngredientIds(const RecipeCatalogue &recipes) const
{
    QList<int> all;
    for (const SettingsAllergyType allergy : allergyCodes())
        all += recipes.excludedIngredientIds(rawText(allergy));
    // The leading colons are needed, since the member of the same name hides the free function.
    for (const SettingsAversionType aversion : aversionCodes())
        all += ::excludedIngredientIds(aversion);
    return eachOnce(all);
}

QList<int> RMUserSettings::excludedIngredientIds(const RecipeCatalogue &recipes) const
{
    // A number that gives no program is treated as standard.
    const FoodProgram program = ::foodProgram(foodProgram).value_or(FoodProgram::standard);
    return eachOnce(recipes.excludedIngredientIds(rawText(program)) + avoidedIngredientIds(recipes));
}

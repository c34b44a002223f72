/*
 * Turns a filter's number into what the app shows, sends and reports for it. The lookup goes by
 * type first and then by number, to a translated title, a picture, a code for the service and a
 * text for events. The offered lists pass their numbers through the same lookup, so a value looks
 * alike whether it is offered or found again from a selection. For times and calories the number
 * is a position in a table, for the others it is that of an enum.
 */
#include "MealFilter.h"

#include "Models/Recipes/RMRecipe.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Format.h"

#include <QCoreApplication>
#include <cmath>

namespace {

// The number itself is the code, and the translated title doubles as the text for events. Kinds
// without a case of their own share the title and picture of lunch, but keep their own code.
MealFilter family(int value)
{
    const QString code = QString::number(value);
    const auto made = [&](const char *title, const char *image) {
        const QString text = qtTrId(title);
        return MealFilter{value, text, {}, QLatin1String(image), code, text};
    };
    switch (RecipeFamily(value)) {
    case RecipeFamily::main:
        return made("Recipe.family.dish", "Settings/icons/pastas");
    case RecipeFamily::dessert:
        return made("Recipe.family.dessert", "Kovi/kovi-dessert");
    case RecipeFamily::starter:
        return made("Recipe.family.starter", "Kovi/kovi-lunch");
    case RecipeFamily::breakfast:
        return made("Meal.type.breakfast", "Kovi/kovi-breakfast");
    case RecipeFamily::drink:
    case RecipeFamily::other:
    case RecipeFamily::side:
    case RecipeFamily::aperitif:
        break;
    }
    return made("Meal.type.lunch", "Kovi/kovi-snack");
}

// Codes are spelled out here and not derived from the number: pescatarian is sent as "4", vegan as
// "3". A regular diet, like a number that is none of these, becomes the balanced one with code
// "0".
MealFilter diet(int value)
{
    const auto made = [&](const char *title, const char *image, const char *code) {
        return MealFilter{value,
                          qtTrId(title),
                          {},
                          QLatin1String(image),
                          QLatin1String(code),
                          rawText(UserFoodDiet(value))};
    };
    switch (UserFoodDiet(value)) {
    case UserFoodDiet::flexitarian:
        return made("onboarding.diet.flexitarian", "Settings/icons/shrimp", "1");
    case UserFoodDiet::pescatarian:
        return made("onboarding.diet.pescatarian", "Settings/icons/shrimp", "4");
    case UserFoodDiet::vegetarian:
        return made("onboarding.diet.vegetarian", "Settings/icons/egg", "2");
    case UserFoodDiet::vegan:
        return made("onboarding.diet.vegan", "Settings/icons/apple", "3");
    case UserFoodDiet::regular:
        break;
    }
    return made("onboarding.diet.balanced", "Settings/icons/meat", "0");
}

// The number indexes the table directly, so it has to be from 0 to 3, in the order of
// MealFilterPreparationTimeType. For 3 the service gets "45-", a range with an open end, while
// events say "45+".
MealFilter preparationTime(int value)
{
    struct Band
    {
        const char *title;
        const char *image;
        const char *code;
        const char *reported;
    };
    static constexpr Band bands[] = {{"meal_filter_time_15", "time-15", "0-15", "15"},
                                     {"meal_filter_time_15_30", "time-30", "15-30", "15-30"},
                                     {"meal_filter_time_30_45", "time-45", "30-45", "30-45"},
                                     {"meal_filter_time_45", "time-60", "45-", "45+"}};
    const Band &band = bands[value];
    return {value,
            qtTrId(band.title),
            {},
            QStringLiteral("Meals/Filters/PreparationTime/") + QLatin1String(band.image),
            QLatin1String(band.code),
            QLatin1String(band.reported)};
}

// A limit in the user's unit; kilojoules rounded to tens.
QString energy(int kilocalories)
{
    if (MeasurementPreferences::energyUnit() == MeasurementPreferences::EnergyUnit::Kilocalories)
        return Format::integerText(kilocalories);
    // 200 kilocalories are some 837 kilojoules and appear as 840. Just the title is converted;
    // codes stay in kilocalories.
    return Format::integerText(
        std::round(kilocalories * MeasurementPreferences::kilojoulesPerKilocalorie / 10) * 10);
}

MealFilter calories(int value)
{
    // Each entry is the lower limit of its band and the upper one of the band before, so 1 means
    // 200 to 500. The number has to be from 0 to 3.
    static constexpr int limits[] = {0, 200, 500, 800};
    const QString from = QString::number(limits[value]);
    // The pictures bear odd numbers: 0, 1, 2 and 3 lead to 1, 3, 5 and 7.
    const QString image = QStringLiteral("Meals/Filters/Calories/calories-%1").arg(2 * value + 1);
    const QString unit = MeasurementPreferences::energyUnitSymbol();
    // The last band has no upper limit. It must return before the next limit is read, which would
    // lie beyond the table.
    if (value == int(MealFilterCaloriesType::calories800))
        return {value,       qtTrId("meal_filter_calories_800").arg(energy(limits[value])),
                unit,        image,
                from + u'-', from + u'+'};
    const QString to = QString::number(limits[value + 1]);
    return {value,
            qtTrId("meal_filter_calories_range").arg(energy(limits[value]), energy(limits[value + 1])),
            unit,
            image,
            from + u'-' + to,
            from + u'-' + to};
}

// Takes enum values as well as plain numbers, and keeps the order in which they are given.
template<class... Value>
QList<MealFilter> filters(MealFilterType type, Value... values)
{
    return {MealFilter::of(type, int(values))...};
}

} // namespace

// All has no values of its own, so it gives an empty filter, as does an unknown type.
MealFilter MealFilter::of(MealFilterType type, int value)
{
    switch (type) {
    case MealFilterType::Category:
        return family(value);
    case MealFilterType::Diet:
        return diet(value);
    case MealFilterType::PreparationTime:
        return preparationTime(value);
    case MealFilterType::Energy:
        return calories(value);
    case MealFilterType::All:
        break;
    }
    return {};
}

// What is offered can be less than what can be looked up: a pescatarian diet has a title and a
// code, but isn't in the list.
QList<MealFilter> MealFilter::offered(MealFilterType type)
{
    switch (type) {
    case MealFilterType::Category:
        return filters(type, RecipeFamily::breakfast, RecipeFamily::starter, RecipeFamily::main,
                       RecipeFamily::dessert);
    case MealFilterType::Diet:
        return filters(type, UserFoodDiet::regular, UserFoodDiet::vegetarian, UserFoodDiet::vegan);
    case MealFilterType::PreparationTime:
    case MealFilterType::Energy:
        // Positions in the tables of times and of calories, which have four bands each.
        return filters(type, 0, 1, 2, 3);
    case MealFilterType::All:
        break;
    }
    return {};
}

QString title(MealFilterType type)
{
    switch (type) {
    case MealFilterType::Category:
        return qtTrId("meal_filter_category");
    case MealFilterType::Diet:
        return qtTrId("meal_filter_diet");
    case MealFilterType::PreparationTime:
        return qtTrId("meal_filter_preparationTime");
    case MealFilterType::Energy:
        return qtTrId("meal_filter_energy");
    case MealFilterType::All:
        break;
    }
    return qtTrId("meal_filters");
}

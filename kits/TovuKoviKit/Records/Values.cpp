/*
 * Holds the fixed facts behind the kit's enums: what unknown numbers and texts fall back to, the
 * hours of meals and the energy of activities. The order of meals in a day is sorted from their
 * usual times, and mealAt walks that order, so a change in mealHours reaches both.
 */
#include "Values.h"

#include <algorithm>
#include <array>

MealType mealType(int number)
{
    // valueToKey gives null for a number that no case has.
    return QMetaEnum::fromType<MealType>().valueToKey(number) ? MealType(number) : MealType::lunch;
}

MealType mealType(const QString &text)
{
    return fromRawText<MealType>(text).value_or(MealType::lunch);
}

MealHours mealHours(MealType meal)
{
    switch (meal) {
    case MealType::breakfast:
        return {{7, 30}, 5};
    case MealType::lunch:
        return {{12, 0}, 11};
    case MealType::dinner:
        return {{18, 30}, 16};
    case MealType::snack:
        return {{15, 30}};
    }
    Q_UNREACHABLE();
}

std::vector<MealType> mealsByTime()
{
    // The declaration has snack last; by usual time it comes third, at 15:30 between lunch and
    // dinner.
    std::vector<MealType> meals = allCases<MealType>();
    std::sort(meals.begin(), meals.end(),
              [](MealType one, MealType other) { return mealHours(one).usual < mealHours(other).usual; });
    return meals;
}

MealType mealAt(const QTime &time)
{
    // The last meal whose hour has come wins. At 10:00 only breakfast (5) has begun; at 16:20
    // lunch (11) and then dinner (16) replace it; at 3:00 none has, so dinner stays.
    MealType begun = MealType::dinner; // also in the small hours
    for (const MealType meal : mealsByTime()) {
        if (const auto from = mealHours(meal).from; from && time.hour() >= *from)
            begun = meal;
    }
    return begun;
}

std::optional<UserFoodDiet> userFoodDietFromFormerNumber(int number)
{
    // These numbers don't follow today's order of cases: 2 is vegetarian here, but pescatarian in
    // the enum, so a plain cast would mix them up.
    switch (number) {
    case 0:
        return UserFoodDiet::regular;
    case 1:
        return UserFoodDiet::flexitarian;
    case 2:
        return UserFoodDiet::vegetarian;
    case 3:
        return UserFoodDiet::vegan;
    case 4:
        return UserFoodDiet::pescatarian;
    default:
        return {};
    }
}

double metabolicEquivalent(WorkoutActivityType type)
{
    // In the order of the cases, ten a line.
    static constexpr std::array equivalents{
        9.0, 7.5, 4.8,  7.0, 7.3,  7.0,  7.0, 8.0,  6.0,  3.0, // running
        5.0, 3.5, 8.0,  7.0, 3.0,  12.8, 5.8, 4.8,  8.0,  4.0, // other
        5.0, 5.0, 5.8,  6.0, 3.5,  5.0,  4.8, 4.0,  12.0, 7.8, // dance
        6.0, 8.0, 10.3, 3.0, 5.8,  5.8,  2.3, 10.0, 6.0,  8.3, // hunting
        3.0, 7.0, 3.5,  5.0, 12.0, 6.0,  6.0, 4.0,  6.0,  5.0, // sailing
        4.0, 5.0, 10.0, 6.0, 6.0,  2.5,  5.5, 3.8,  9.0,  5.3, // volleyball
        2.3, 8.0, 11.8, 7.5, 3.0,  5.3,  8.0, 7.3,  3.8,  8.0, // flexibility
        3.0, 7.8, 7.5,  4.0, 3.8,  7.0,                        // taiChi
    };
    // A case added before tinyVolley without its number won't compile. Only the length is checked,
    // not the order.
    static_assert(equivalents.size() == size_t(WorkoutActivityType::tinyVolley) + 1);
    return equivalents[size_t(type)];
}

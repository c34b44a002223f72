#include "Values.h"

#include <array>

MealType mealType(int number)
{
    return number >= 0 && number <= 3 ? MealType(number) : MealType::lunch;
}

MealType mealType(const QString &text)
{
    return fromRawText<MealType>(text).value_or(MealType::lunch);
}

std::optional<UserFoodDiet> userFoodDietFromFormerNumber(int number)
{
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
    static_assert(equivalents.size() == size_t(WorkoutActivityType::tinyVolley) + 1);
    return equivalents[size_t(type)];
}

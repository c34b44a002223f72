#pragma once

#include "FoodServings.h"

#include "Models/Foods/Food.h"
#include "Models/Foods/MicronutrientColumns.h"

// What every food has in common that the user plans, eats or keeps. Nutrients are those of one serving.
struct FoodDescriptor : Micronutrients
{
    MealType mealType = MealType::breakfast;
    QString name;
    QUrl imageURL;
    std::optional<QString> categoryValue;    // of a FoodCategory
    std::optional<QString> subCategoryValue; // the word by which the food got its face
    std::optional<QString> foodId;           // in the food database
    std::optional<QString> recipeId;         // of a recipe, as a decimal number
    double calories = 0;                     // kilocalories
    double carbs = 0;                        // grams, like the next two
    double protein = 0;
    double fat = 0;
    QString measurementDescription; // "g", "ml", "oz" or something like "slice"
    double servingAmount = 0;       // grams or millilitres in one serving
    double servingMultiplier = 1;   // servings eaten
    FoodServings servings;          // to choose from

    FoodDescriptor() = default;
    // One portion of the food in this serving, else in its default one.
    explicit FoodDescriptor(const Food &food, std::optional<FoodServing> serving = {});

    double totalCalories() const { return calories * servingMultiplier; }
    double totalCarbs() const { return carbs * servingMultiplier; }
    double totalProtein() const { return protein * servingMultiplier; }
    double totalFat() const { return fat * servingMultiplier; }

    // Takes over the serving's values and how many of them are eaten.
    void apply(const FoodServing &serving, double multiplier);
    // How many of these servings are eaten, and the quantity that an editor shows for them.
    double multiplierIn(const FoodServing &serving) const;
    double initialQuantity(const FoodServing &serving) const;
    // The serving in force, for a food that offers none.
    FoodServing ownServing() const;

    std::optional<FoodVisual> visual() const;
    // How much of it is eaten.
    FoodAmount amount() const;

    // Makes amounts that nobody can eat (negative, endless) unknown. False when it can't be told how much was
    // eaten.
    bool makeSound();
    static DatabaseError unsoundError();

    bool operator==(const FoodDescriptor &) const = default;
};

template<>
struct Stored<MealType>
{
    static constexpr const char *type = "INTEGER";
    static void bind(SQLite::Statement &statement, int index, MealType value)
    {
        statement.bind(index, int(value));
    }
    static bool read(const SQLite::Column &column, MealType &value)
    {
        value = mealType(column.getInt());
        return column.isInteger();
    }
};

template<>
struct Stored<QUrl>
{
    static constexpr const char *type = "TEXT";
    static void bind(SQLite::Statement &statement, int index, const QUrl &value)
    {
        statement.bind(index, value.toEncoded().toStdString());
    }
    static bool read(const SQLite::Column &column, QUrl &value)
    {
        value = QUrl::fromEncoded(QByteArray(column.getText(), column.getBytes()));
        return true;
    }
};

// The columns that all foods share. Servings come last: they are the longest.
template<class Food>
constexpr auto foodColumns()
{
    const auto column = []<class Base, class Value>(const char *name, Value Base::*member) {
        return Column<Food, Value>(name, member);
    };
    return std::tuple_cat(std::tuple(column("mealType", &Food::mealType), column("name", &Food::name),
                                     column("imageURL", &Food::imageURL),
                                     column("categoryValue", &Food::categoryValue),
                                     column("subCategoryValue", &Food::subCategoryValue),
                                     column("foodId", &Food::foodId), column("recipeId", &Food::recipeId),
                                     column("calories", &Food::calories), column("carbs", &Food::carbs),
                                     column("protein", &Food::protein), column("fat", &Food::fat)),
                          micronutrientColumns<Food>(),
                          std::tuple(column("measurementDescription", &Food::measurementDescription),
                                     column("servingAmount", &Food::servingAmount),
                                     column("servingMultiplier", &Food::servingMultiplier),
                                     column("servings", &Food::servings)));
}

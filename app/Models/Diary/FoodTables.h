/*
 * Maps the diary's records onto SQLite tables at compile time. The Stored specialisations convert
 * a meal type or a web address to and from a column, and each Table gives a name and a list of
 * columns, where the three kinds of food join their own with those of foodColumns. Conditions
 * written by hand use the same column names, such as mealType in RMTrackedFood::dayQuery, so both
 * must change together.
 */
#pragma once

#include "RMFavoriteMeal.h"

#include "Models/Foods/NutritionColumns.h"

// How the diary's records are stored. Apart from the records themselves: these tables take the compiler long.

template<>
struct Stored<MealType>
{
    static constexpr const char *type = "INTEGER";
    static void bind(SQLite::Statement &statement, int index, MealType value)
    {
        // The enumerator's number is what is kept, so renumbering MealType would change the
        // meaning of existing rows.
        statement.bind(index, int(value));
    }
    static bool read(const SQLite::Column &column, MealType &value)
    {
        // The value is set even when the column holds another type; only the result tells that it
        // was no integer.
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
    // &Food::name is a pointer into FoodDescriptor, where the member is declared. Naming Food
    // explicitly converts it, so that every column made here belongs to the same record type.
    const auto column = []<class Base, class Value>(const char *name, Value Base::*member) {
        return Column<Food, Value>(name, member);
    };
    return together(
        column("mealType", &Food::mealType), column("name", &Food::name), column("imageURL", &Food::imageURL),
        column("categoryValue", &Food::categoryValue), column("subCategoryValue", &Food::subCategoryValue),
        column("foodId", &Food::foodId), column("recipeId", &Food::recipeId), nutritionColumns<Food>("carbs"),
        column("measurementDescription", &Food::measurementDescription),
        column("servingAmount", &Food::servingAmount), column("servingMultiplier", &Food::servingMultiplier),
        column("servings", &Food::servings));
}

// Rows are identified by the integer rowId, which stands apart from the columns, unlike the text
// id of the other tables.
template<>
struct Table<RMTrackedFood>
{
    static constexpr const char *name = "RMTrackedFood";
    static constexpr auto rowId = &RMTrackedFood::rowId;
    static constexpr auto columns =
        together(Column("date", &RMTrackedFood::date, ColumnKind::Indexed),
                 Column("lastAddition", &RMTrackedFood::lastAddition, ColumnKind::Added),
                 foodColumns<RMTrackedFood>());
};

template<>
struct Table<RMDraftedFood>
{
    static constexpr const char *name = "RMDraftedFood";
    static constexpr auto columns =
        together(Column("id", &RMDraftedFood::id, ColumnKind::PrimaryKey),
                 Column("createdDate", &RMDraftedFood::createdDate), foodColumns<RMDraftedFood>());
};

template<>
struct Table<RMFavoriteFood>
{
    static constexpr const char *name = "RMFavoriteFood";
    static constexpr auto columns =
        together(Column("id", &RMFavoriteFood::id, ColumnKind::PrimaryKey),
                 Column("favoriteMealId", &RMFavoriteFood::favoriteMealId, ColumnKind::Indexed),
                 foodColumns<RMFavoriteFood>());
};

// favoriteFoods has no column: the foods have a table of their own, with favoriteMealId to tie
// them to a meal.
template<>
struct Table<RMFavoriteMeal>
{
    static constexpr const char *name = "RMFavoriteMeal";
    static constexpr auto columns = together(
        Column("id", &RMFavoriteMeal::id, ColumnKind::PrimaryKey), Column("name", &RMFavoriteMeal::name),
        Column("createdDate", &RMFavoriteMeal::createdDate), Column("mealType", &RMFavoriteMeal::mealType));
};

#pragma once

#include "NutritionFacts.h"

#include "system/Storage/Record.h"

// The columns of a record that holds nutrition facts. Tables don't agree on the name of the carbohydrates.
template<class Record>
constexpr auto nutritionColumns(const char *carbs)
{
    return [carbs](auto &&visit) {
        visit(Column<Record, double>("calories", &Record::calories));
        visit(Column<Record, double>(carbs, &Record::carbs));
        visit(Column<Record, double>("protein", &Record::protein));
        visit(Column<Record, double>("fat", &Record::fat));
        for (const MicronutrientField &field : micronutrientFields)
            visit(Column<Record, std::optional<double>>(field.name, field.amount));
    };
}

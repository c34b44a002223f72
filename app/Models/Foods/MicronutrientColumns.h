#pragma once

#include "Micronutrients.h"

#include "system/Storage/Record.h"

// The columns of a record that holds micronutrients.
template<class Record>
constexpr auto micronutrientColumns()
{
    return [](auto &&visit) {
        for (const MicronutrientField &field : micronutrientFields)
            visit(Column<Record, std::optional<double>>(field.name, field.amount));
    };
}

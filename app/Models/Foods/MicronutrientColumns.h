#pragma once

#include "Micronutrients.h"

#include "system/Storage/Record.h"

// The columns of a record that holds micronutrients.
template<class Record>
constexpr auto micronutrientColumns()
{
    return std::apply(
        [](auto... field) {
            return std::tuple(Column<Record, std::optional<double>>(field.name, field.amount)...);
        },
        micronutrientFields);
}

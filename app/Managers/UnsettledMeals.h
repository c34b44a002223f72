#pragma once

#include "Models/StoredJson.h"

// The meals that the latest write to the diary changed. Their totals lie in another file: should the program
// end between the two commits, the next start finds here what to add up again.
struct UnsettledMeals
{
    int id = 0;
    QStringList meals; // "2026-03-29T17:30:00.000Z dinner"

    bool operator==(const UnsettledMeals &) const = default;
};

template<>
struct Table<UnsettledMeals>
{
    static constexpr const char *name = "UnsettledMeals";
    static constexpr auto columns = together(Column("id", &UnsettledMeals::id, ColumnKind::PrimaryKey),
                                             Column("meals", &UnsettledMeals::meals));
};

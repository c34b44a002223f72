#pragma once

#include "system/Storage/Record.h"

// What a person aims at from a day on, until the next such record: a new plan leaves the past as it was.
// Energy in kilocalories.
struct DayTargets
{
    QDateTime date; // when that day began
    int calories = 0;
    int caloriesBurned = 0; // by activity
    int steps = 0;
    double water = 0; // litres
    // How the energy is shared.
    int proteinPercent = 0;
    int carbsPercent = 0;
    int fatPercent = 0;
    int weightGoal = 0;                // the application's own number
    std::optional<double> weight = {}; // kilograms to reach, or to keep

    // Stores them as those of their day, unless the same hold already.
    DatabaseResult<> note() const;
    // A day before the first note aimed at what that one says. None while there is no note at all.
    static std::optional<DayTargets> on(const QDate &day);
    bool operator==(const DayTargets &) const = default;
};

template<>
struct Table<DayTargets>
{
    using Targets = DayTargets;
    static constexpr const char *name = "dayTargets";
    static constexpr auto columns = together(
        Column("date", &Targets::date, ColumnKind::PrimaryKey), Column("calories", &Targets::calories),
        Column("caloriesBurned", &Targets::caloriesBurned), Column("steps", &Targets::steps),
        Column("water", &Targets::water), Column("proteinPercent", &Targets::proteinPercent),
        Column("carbsPercent", &Targets::carbsPercent), Column("fatPercent", &Targets::fatPercent),
        Column("weightGoal", &Targets::weightGoal), Column("weight", &Targets::weight));
};

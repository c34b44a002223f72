#pragma once

#include "TrendDays.h"

// Where trends and recaps read whole weeks, months and years. Both ends of a range belong to it. Nothing
// fails: what can't be read counts as nothing, and only steps tell that there is no access to them.
// Whoever shows what it read reads again when TrendReloader says so.
class TrendsDataSource
{
public:
    virtual ~TrendsDataSource() = default;

    // Those of today's plan, for every day of the past, too.
    virtual TrendGoals goals() const = 0;
    virtual std::optional<QDate> registrationDate() const = 0;

    // One entry a day, oldest first, none after today.
    virtual std::vector<NutritionDay> nutritionDays(const QDate &first, const QDate &last) const = 0;
    virtual std::vector<ExpenditureDay> expenditureDays(const QDate &first, const QDate &last) const = 0;
    virtual std::vector<BalanceDay> balanceDays(const QDate &first, const QDate &last) const = 0;
    virtual std::optional<std::vector<StepsDay>> stepsDays(const QDate &first, const QDate &last) const = 0;
    virtual std::vector<WaterDay> waterDays(const QDate &first, const QDate &last) const = 0;

    // Only days on which something was recorded: the newest first for foods, the oldest first for weights.
    virtual std::vector<FoodJournalDay> foodJournal(const QDate &first, const QDate &last) const = 0;
    virtual std::vector<WeightDay> weightDays(const QDate &first, const QDate &last) const = 0;
    virtual std::vector<WeightDay> weightHistory() const = 0; // of the last five years
};

/*
 * Answers for the trends from the shared database, health history and user, which it looks up
 * inside each call, so an instance needs no setup of its own.
 */
#pragma once

#include "TrendsDataSource.h"

// The user's own records. It keeps nothing: each call reads them anew.
class LiveTrendsDataSource : public TrendsDataSource
{
public:
    TrendGoals goals() const override;
    std::optional<QDate> registrationDate() const override;
    std::vector<NutritionDay> nutritionDays(const QDate &first, const QDate &last) const override;
    std::vector<ExpenditureDay> expenditureDays(const QDate &first, const QDate &last) const override;
    std::vector<BalanceDay> balanceDays(const QDate &first, const QDate &last) const override;
    // None when access to the steps is missing; with access, days without steps are in the list as
    // 0.
    std::optional<std::vector<StepsDay>> stepsDays(const QDate &first, const QDate &last) const override;
    std::vector<WaterDay> waterDays(const QDate &first, const QDate &last) const override;
    std::vector<FoodJournalDay> foodJournal(const QDate &first, const QDate &last) const override;
    std::vector<WeightDay> weightDays(const QDate &first, const QDate &last) const override;
    std::vector<WeightDay> weightHistory() const override;
};

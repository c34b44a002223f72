#pragma once

#include "TrendsDataSource.h"

// A believable week that needs no records, for the gallery and for tests. Each value belongs to a place in a
// cycle of seven days, which begins with the first day that is asked for.
class PreviewTrendsDataSource : public TrendsDataSource
{
public:
    TrendGoals goalsValue{2000, 2250, -300, 8000, 2, 70, 73.6, WeightGoalType::lose};
    bool hasStepsAccess = true;
    std::set<int> emptyDayIndexes{3}; // on which nothing was eaten
    QDate today{2026, 6, 10};
    std::optional<QDate> registrationDateValue = {};
    std::optional<std::vector<WeightDay>> weightHistoryValue = {};

    TrendGoals goals() const override { return goalsValue; }
    std::optional<QDate> registrationDate() const override { return registrationDateValue; }
    std::vector<NutritionDay> nutritionDays(const QDate &first, const QDate &last) const override;
    std::vector<ExpenditureDay> expenditureDays(const QDate &first, const QDate &last) const override;
    std::vector<BalanceDay> balanceDays(const QDate &first, const QDate &last) const override;
    std::optional<std::vector<StepsDay>> stepsDays(const QDate &first, const QDate &last) const override;
    std::vector<WaterDay> waterDays(const QDate &first, const QDate &last) const override;
    std::vector<FoodJournalDay> foodJournal(const QDate &first, const QDate &last) const override;
    std::vector<WeightDay> weightDays(const QDate &first, const QDate &last) const override;
    std::vector<WeightDay> weightHistory() const override;
};

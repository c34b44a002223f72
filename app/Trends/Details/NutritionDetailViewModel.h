#pragma once

#include "TrendWeekViewModel.h"

// What was eaten in a week, all of it or one meal of each day.
class NutritionDetailViewModel : public TrendWeekViewModel
{
    Q_OBJECT
    QML_ELEMENT
    // Of a MealType; -1 for all meals
    Q_PROPERTY(int mealFilter READ mealFilter WRITE setMealFilter NOTIFY changed)
    Q_PROPERTY(QStringList filters READ filters CONSTANT)

public:
    explicit NutritionDetailViewModel(QObject *parent = nullptr);

    int mealFilter() const { return m_filter ? int(*m_filter) : -1; }
    void setMealFilter(int meal);
    static QStringList filters(); // all meals, then each
    int suggestedMealType() const override;

protected:
    void load() override;
    void show() override;
    QList<TrendJournalRow> journalRows() const override;

private:
    MetricWeek<NutritionDay> displayedNutrition() const;
    // So that bars keep their measure whatever the filter
    std::optional<double> chartMaximum() const;

    std::optional<MealType> m_filter;
    MetricWeek<NutritionDay> m_nutrition;
    std::vector<FoodJournalDay> m_foods;
};

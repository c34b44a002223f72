#pragma once

#include "AddFood/Search/FoodListModel.h"

// The saved favourite meals, newest first.
class FavoriteMealsViewModel : public FoodListModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The search makes its own.")

public:
    // Those of one meal, or all of them.
    explicit FavoriteMealsViewModel(QObject *parent, const FoodListModel *selection = nullptr,
                                    std::optional<MealType> mealType = {});

    Q_INVOKABLE void reload();

private:
    const std::optional<MealType> m_mealType;
};

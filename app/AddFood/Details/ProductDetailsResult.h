#pragma once

#include "Models/Foods/Food.h"

#include <QQmlEngine>

// What the food details hand to whoever opened them.
struct ProductDetailsResult
{
    Q_GADGET
    QML_VALUE_TYPE(productDetailsResult)

public:
    Food food;
    FoodServing serving;
    double multiplier = 1;

    bool operator==(const ProductDetailsResult &) const = default;
};

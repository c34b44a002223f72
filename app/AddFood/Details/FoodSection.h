#pragma once

#include "NutritionRow.h"
#include "ProductDetailsMacroBreakdown.h"

// One of several foods that are logged together.
struct FoodSection
{
    Q_GADGET
    QML_VALUE_TYPE(foodSection)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString countText MEMBER countText)
    Q_PROPERTY(QString quantityText MEMBER quantityText)
    Q_PROPERTY(ProductDetailsMacroBreakdown graphs MEMBER graphs)
    Q_PROPERTY(QList<NutritionRow> nutrition MEMBER nutrition)

public:
    QString name;
    QString countText; // "1/3"; empty for a single one
    QString quantityText;
    ProductDetailsMacroBreakdown graphs;
    QList<NutritionRow> nutrition; // empty when it doesn't come in the chosen serving
};

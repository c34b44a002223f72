#pragma once

#include "NutritionRow.h"
#include "ProductDetailsMacroBreakdown.h"

#include <QColor>
#include <QUrl>

// What the details of a food show of it, for the quantity that is chosen.
struct ProductDetailsFigures
{
    Q_GADGET
    QML_VALUE_TYPE(productDetailsFigures)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QColor categoryColor MEMBER categoryColor)
    Q_PROPERTY(bool hasNutrition MEMBER hasNutrition)
    Q_PROPERTY(ProductDetailsMacroBreakdown graphs MEMBER graphs)
    Q_PROPERTY(QList<NutritionRow> nutrition MEMBER nutrition)
    Q_PROPERTY(QString quantityText MEMBER quantityText)
    Q_PROPERTY(QString spokenAmount MEMBER spokenAmount)
    Q_PROPERTY(bool canDecrement MEMBER canDecrement)

public:
    QString name;
    QUrl imageUrl;
    QString emoji;
    QColor categoryColor;
    bool hasNutrition = false; // else the figures below say nothing
    ProductDetailsMacroBreakdown graphs;
    QList<NutritionRow> nutrition;
    QString quantityText;
    QString spokenAmount; // and what it comes to
    bool canDecrement = false;
};

#pragma once

#include "NutritionRow.h"

// What several foods come to, each in its usual serving.
class FoodsNutrition : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList foods MEMBER m_foods NOTIFY foodsChanged)
    Q_PROPERTY(QList<NutritionRow> rows READ rows NOTIFY foodsChanged)

public:
    using QObject::QObject;

    QList<NutritionRow> rows() const;

Q_SIGNALS:
    void foodsChanged();

private:
    QVariantList m_foods;
};

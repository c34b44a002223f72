#pragma once

#include "Models/Diary/FoodDescriptor.h"

#include <QQmlEngine>
#include <QVariant>

// What a quantity editor begins with. QML hands servings on without looking into them.
struct QuantityEditContext
{
    Q_GADGET
    QML_VALUE_TYPE(quantityEditContext)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QVariantList servings MEMBER servings)
    Q_PROPERTY(QVariant serving MEMBER serving)
    Q_PROPERTY(double quantity MEMBER quantity)

public:
    QString id; // of the food whose quantity it is
    QVariantList servings;
    QVariant serving; // the selected one, if any
    double quantity = 1;

    QuantityEditContext() = default;
    QuantityEditContext(const QString &foodId, const QList<FoodServing> &offered,
                        const std::optional<FoodServing> &selected, double selectedQuantity);
    // As much of the food as is eaten now, in its serving if that is offered, else in the usual one.
    QuantityEditContext(const QString &foodId, const FoodDescriptor &food, const QList<FoodServing> &offered);

    bool operator==(const QuantityEditContext &) const = default;
};

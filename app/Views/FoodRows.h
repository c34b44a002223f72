#pragma once

#include "Rows.h"

#include "Models/Diary/FoodDescriptor.h"

#include <QColor>
#include <QQmlEngine>

// A food of a meal or a draft, as a row shows it. It carries the record's id: the record itself may be gone.
struct FoodRow
{
    Q_GADGET
    QML_VALUE_TYPE(foodRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString quantityText MEMBER quantityText)
    Q_PROPERTY(QString portionText MEMBER portionText)
    Q_PROPERTY(QString energyText MEMBER energyText)
    Q_PROPERTY(int mealType MEMBER mealType)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QColor categoryColor MEMBER categoryColor)

public:
    QString id;
    QString name;
    QString quantityText;
    QString portionText; // the same in short, where there is a shorter text
    QString energyText;
    int mealType = 0;
    QUrl imageUrl;
    QString emoji;
    QColor categoryColor;

    FoodRow() = default;
    FoodRow(const QString &recordId, const FoodDescriptor &food);

    bool operator==(const FoodRow &) const = default;
};

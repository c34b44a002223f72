/*
 * Carries one line of nutrients to QML as a value: its two texts and the flags that tell how it
 * stands among the others.
 */
#pragma once

#include "Models/Diary/NutritionalInformations.h"

#include <QQmlEngine>

// A line of the card that lists nutrients.
struct NutritionRow
{
    Q_GADGET
    QML_VALUE_TYPE(nutritionRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(bool isHeader MEMBER isHeader)
    Q_PROPERTY(bool isSubRow MEMBER isSubRow)
    Q_PROPERTY(bool beginsSection MEMBER beginsSection)

public:
    QString name;
    QString value;
    bool isHeader = false; // the energy
    bool isSubRow = false;
    bool beginsSection = false;

    // Keeps the order of the sections; beginsSection is what is left of their bounds in the flat
    // list.
    static QList<NutritionRow> of(const NutritionalInformations &informations);

    bool operator==(const NutritionRow &) const = default;
};

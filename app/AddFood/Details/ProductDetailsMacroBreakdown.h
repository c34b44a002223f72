#pragma once

#include "Models/Foods/Nutrients.h"

#include <QQmlEngine>
#include <QString>

// Energy and macronutrients of an amount of food, as texts and as the parts of a ring. Shares are those of
// the energy; without any, the three are equal, and the ring is only a track.
struct ProductDetailsMacroBreakdown
{
    Q_GADGET
    QML_VALUE_TYPE(macroBreakdown)
    Q_PROPERTY(bool isEmpty READ isEmpty)
    Q_PROPERTY(QString caloriesText READ caloriesText)
    Q_PROPERTY(QString energyUnit READ energyUnit)
    Q_PROPERTY(QString proteinText READ proteinText)
    Q_PROPERTY(QString carbsText READ carbsText)
    Q_PROPERTY(QString fatText READ fatText)
    Q_PROPERTY(double proteinShare READ proteinShare)
    Q_PROPERTY(double carbsShare READ carbsShare)
    Q_PROPERTY(double fatShare READ fatShare)
    Q_PROPERTY(int proteinPercent READ proteinPercent)
    Q_PROPERTY(int carbsPercent READ carbsPercent)
    Q_PROPERTY(int fatPercent READ fatPercent)

public:
    ProductDetailsMacroBreakdown() = default;
    ProductDetailsMacroBreakdown(const Nutrients &food) : m_food(food) {}

    bool isEmpty() const { return m_food.energy().sum() <= 0; }
    QString caloriesText() const; // in the user's unit, whose symbol stands apart
    static QString energyUnit();
    QString proteinText() const;
    QString carbsText() const;
    QString fatText() const;

    double proteinShare() const { return part(&Macros::protein); }
    double carbsShare() const { return part(&Macros::carbs); }
    double fatShare() const { return part(&Macros::fat); }
    int proteinPercent() const { return percent(&Macros::protein); }
    int carbsPercent() const { return percent(&Macros::carbs); }
    int fatPercent() const { return percent(&Macros::fat); }

    bool operator==(const ProductDetailsMacroBreakdown &) const = default;

private:
    double part(double Macros::*macro) const;
    int percent(double Macros::*macro) const;

    Nutrients m_food;
};

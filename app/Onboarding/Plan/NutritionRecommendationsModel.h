#pragma once

#include <QObject>
#include <QQmlEngine>

// The figures of the plan: what the selected day's targets are. They follow every change; the shares are
// those that the goal recommends.
class NutritionRecommendationsModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int caloriesNeeds READ caloriesNeeds NOTIFY changed)
    // In the user's unit
    Q_PROPERTY(QString caloriesText READ caloriesText NOTIFY changed)
    Q_PROPERTY(QString energyUnit READ energyUnit NOTIFY changed)
    Q_PROPERTY(int carbsGrams READ carbsGrams NOTIFY changed)
    Q_PROPERTY(int proteinGrams READ proteinGrams NOTIFY changed)
    Q_PROPERTY(int fatGrams READ fatGrams NOTIFY changed)
    Q_PROPERTY(int carbsPercent MEMBER carbsPercent CONSTANT)
    Q_PROPERTY(int proteinPercent MEMBER proteinPercent CONSTANT)
    Q_PROPERTY(int fatPercent MEMBER fatPercent CONSTANT)

public:
    explicit NutritionRecommendationsModel(QObject *parent = nullptr);

    int caloriesNeeds() const;
    QString caloriesText() const;
    static QString energyUnit();
    int carbsGrams() const;
    int proteinGrams() const;
    int fatGrams() const;

    int carbsPercent;
    int proteinPercent;
    int fatPercent;

Q_SIGNALS:
    void changed();
};

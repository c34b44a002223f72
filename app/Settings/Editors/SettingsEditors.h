#pragma once

#include "Models/User/EatingHabits.h"

#include <QQmlEngine>

// A setting whose value is one of a few answers.
struct SettingsChoice
{
    Q_GADGET
    QML_VALUE_TYPE(settingsChoice)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString footnote MEMBER footnote)
    Q_PROPERTY(QList<OnboardingChoiceItem> items MEMBER items)
    Q_PROPERTY(int current MEMBER current)

public:
    QString title;
    QString footnote;
    QList<OnboardingChoiceItem> items;
    int current = -1; // none while nothing is stored

    bool operator==(const SettingsChoice &) const = default;
};

// What the editors of the settings begin with, and where their answers go. Those say whether they were
// stored.
class SettingsEditors : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    enum Choice {
        Gender,
        ActivityLevel,
        Trainings,
        Diet,
        EnergyUnit,
        WeightUnit,
        VolumeUnit,
        DistanceUnit,
        HeightUnit
    };
    Q_ENUM(Choice)

    using QObject::QObject;

    Q_INVOKABLE static SettingsChoice choice(SettingsEditors::Choice choice);
    Q_INVOKABLE static bool choose(SettingsEditors::Choice choice, int answer);

    Q_INVOKABLE static bool setAge(int years);
    Q_INVOKABLE static bool setHeight(double centimeters);

    // A snack has no time to be reminded at, so none is stored.
    Q_INVOKABLE static MealTimes mealTimes();
    Q_INVOKABLE static bool setMealTimes(const MealTimes &meals);
    Q_INVOKABLE static FoodExclusions exclusions();
    Q_INVOKABLE static bool setExclusions(const FoodExclusions &exclusions);
};

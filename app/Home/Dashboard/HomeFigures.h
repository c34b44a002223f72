#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The figures of a day as the cards of the dashboard show them.

// The energy eaten, or what is left of it.
struct HomeCalories
{
    Q_GADGET
    QML_VALUE_TYPE(homeCalories)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(double progress MEMBER progress)
    Q_PROPERTY(bool isOverTarget MEMBER isOverTarget)

public:
    QString title;
    QString value;
    QString goal;
    double progress = 0;       // the share of the target that was eaten, whatever the value says
    bool isOverTarget = false; // clearly, and it matters

    bool operator==(const HomeCalories &) const = default;
};

// The macronutrients eaten, and their shares of the targets. A share may exceed 1.
struct HomeMacros
{
    Q_GADGET
    QML_VALUE_TYPE(homeMacros)
    Q_PROPERTY(QString proteinGrams MEMBER proteinGrams)
    Q_PROPERTY(QString carbsGrams MEMBER carbsGrams)
    Q_PROPERTY(QString fatGrams MEMBER fatGrams)
    Q_PROPERTY(double proteinProgress MEMBER proteinProgress)
    Q_PROPERTY(double carbsProgress MEMBER carbsProgress)
    Q_PROPERTY(double fatProgress MEMBER fatProgress)

public:
    QString proteinGrams;
    QString carbsGrams;
    QString fatGrams;
    double proteinProgress = 0;
    double carbsProgress = 0;
    double fatProgress = 0;

    bool operator==(const HomeMacros &) const = default;
};

struct HomeWater
{
    Q_GADGET
    QML_VALUE_TYPE(homeWater)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(int filledGlasses MEMBER filledGlasses)
    Q_PROPERTY(int glasses MEMBER glasses)

public:
    QString value;
    QString goal;
    int filledGlasses = 0;
    int glasses = 10;

    bool operator==(const HomeWater &) const = default;
};

// What was burned, by steps and by workouts.
struct HomeActivity
{
    Q_GADGET
    QML_VALUE_TYPE(homeActivity)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(QString steps MEMBER steps)
    Q_PROPERTY(double stepsProgress MEMBER stepsProgress)
    Q_PROPERTY(QString trainings MEMBER trainings)
    Q_PROPERTY(QStringList badges MEMBER badges) // symbols of workouts

public:
    QString value;
    QString goal;
    QString steps;
    double stepsProgress = 0;
    QString trainings;
    QStringList badges;

    bool operator==(const HomeActivity &) const = default;
};

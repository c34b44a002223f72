#pragma once

#include "RecapBars.h"

// A page about one figure: its average, and what it was on each day.
struct MetricFigures
{
    Q_GADGET
    QML_VALUE_TYPE(metricFigures)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(double value MEMBER value)
    Q_PROPERTY(QString unit MEMBER unit)
    Q_PROPERTY(QString lastWeek MEMBER lastWeek)
    Q_PROPERTY(RecapBars bars MEMBER bars)
    Q_PROPERTY(bool hasPartialDays MEMBER hasPartialDays)
    Q_PROPERTY(QString insight MEMBER insight)
    Q_PROPERTY(QString note MEMBER note)
    Q_PROPERTY(bool isLow MEMBER isLow)
    Q_PROPERTY(QString workoutsTitle MEMBER workoutsTitle)
    Q_PROPERTY(QStringList workouts MEMBER workouts)
public:
    QString title; // where it isn't always the same
    double value = 0;
    QString unit;
    QString lastWeek; // empty when there is nothing to compare
    RecapBars bars;
    bool hasPartialDays = false; // with one meal, which don't count
    QString insight;
    QString note;
    bool isLow = false; // so little that the page asks whether it was all
    QString workoutsTitle;
    QStringList workouts;

    Q_INVOKABLE void enter() const { WeeklyRecap::Feel::shared().enter(bars.cues()); }
};

// How much of the week's energy came from one macronutrient.
struct MacroFigures
{
    Q_GADGET
    QML_VALUE_TYPE(macroFigures)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString key MEMBER key)
    Q_PROPERTY(double value MEMBER value)
    Q_PROPERTY(double target MEMBER target)
    Q_PROPERTY(int state MEMBER state)
    Q_PROPERTY(QString targetText MEMBER targetText)
    Q_PROPERTY(QString spoken MEMBER spoken)
    Q_PROPERTY(QString unit MEMBER unit)
public:
    QString name;
    QString key; // of its colour
    double value = 0;
    double target = 0;
    int state = 0; // below the target, on it, above it
    QString targetText;
    QString spoken;
    QString unit; // the percent sign, as the language sets it after a figure

    bool operator==(const MacroFigures &) const = default;
};

struct NutritionFigures : MetricFigures
{
    Q_GADGET
    QML_VALUE_TYPE(nutritionFigures)
    Q_PROPERTY(QList<MacroFigures> macros MEMBER macros)
public:
    QList<MacroFigures> macros;

    Q_INVOKABLE void enter() const;
};

// A macronutrient of the best meal.
struct MealMacro
{
    Q_GADGET
    QML_VALUE_TYPE(mealMacro)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString key MEMBER key)
    Q_PROPERTY(QString grams MEMBER grams)
    Q_PROPERTY(QString share MEMBER share)
    Q_PROPERTY(double from MEMBER from)
    Q_PROPERTY(double to MEMBER to)
public:
    QString name;
    QString key;
    QString grams;
    QString share;
    double from = 0; // its part of the ring
    double to = 0;

    bool operator==(const MealMacro &) const = default;
};

struct TopMealFigures
{
    Q_GADGET
    QML_VALUE_TYPE(topMealFigures)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(QUrl address MEMBER address)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(double energy MEMBER energy)
    Q_PROPERTY(QString unit MEMBER unit)
    Q_PROPERTY(QList<MealMacro> macros MEMBER macros)
    Q_PROPERTY(QString insight MEMBER insight)
public:
    QString name;
    QString picture; // one of the application's
    QUrl address;    // or from elsewhere
    QString emoji;   // where there is none
    double energy = 0;
    QString unit;
    QList<MealMacro> macros;
    QString insight;
};

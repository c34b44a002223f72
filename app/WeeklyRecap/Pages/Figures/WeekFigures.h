#pragma once

#include "WeeklyRecap/Sound/Feel.h"

#include <QtQml/qqmlregistration.h>

// One day of the week as a dot.
struct RecapDot
{
    Q_GADGET
    QML_VALUE_TYPE(recapDot)
    Q_PROPERTY(QString letter MEMBER letter)
    Q_PROPERTY(QString spoken MEMBER spoken)
    Q_PROPERTY(QString state MEMBER state)
public:
    QString letter;
    QString spoken;
    QString state; // "absent", "empty", "partial", "complete"

    bool operator==(const RecapDot &) const = default;
};

// The week at a glance, for the first page.
struct IntroFigures
{
    Q_GADGET
    QML_VALUE_TYPE(introFigures)
    Q_PROPERTY(QString range MEMBER range)
    Q_PROPERTY(QString firstDays MEMBER firstDays)
    Q_PROPERTY(QList<RecapDot> dots MEMBER dots)
    Q_PROPERTY(int meals MEMBER meals)
    Q_PROPERTY(QString mealsLabel MEMBER mealsLabel)
    Q_PROPERTY(double average MEMBER average)
    Q_PROPERTY(QString averageLabel MEMBER averageLabel)
    Q_PROPERTY(QString note MEMBER note)
public:
    QString range;
    QString firstDays; // empty unless the user joined in this week
    QList<RecapDot> dots;
    // Of a week with one or two days.
    int meals = 0;
    QString mealsLabel;
    double average = 0;
    QString averageLabel;
    QString note;

    Q_INVOKABLE void enter() const { WeeklyRecap::Feel::shared().enter(cues); }
    QList<WeeklyRecap::Cue> cues;
};

struct MealsFigures
{
    Q_GADGET
    QML_VALUE_TYPE(mealsFigures)
    Q_PROPERTY(int count MEMBER count)
    Q_PROPERTY(QString word MEMBER word)
    Q_PROPERTY(QString days MEMBER days)
    Q_PROPERTY(QString insight MEMBER insight)
public:
    int count = 0;
    QString word; // "meals"
    QString days; // "across 6 days"
    QString insight;
};

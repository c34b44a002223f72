#pragma once

#include "DesignSystem/Charts/Chart.h"
#include "TovuKoviUIKit/Pickers/SelectorConfig.h"
#include "WeeklyRecap/Week/Input.h"

// The weigh-in, in the user's unit.
struct WeighInFigures
{
    Q_GADGET
    QML_VALUE_TYPE(weighInFigures)
    Q_PROPERTY(QString last MEMBER last)
    Q_PROPERTY(SelectorConfig ruler READ rulerConfig)
    Q_PROPERTY(double start MEMBER start)
    Q_PROPERTY(QString unit MEMBER unit)
    Q_PROPERTY(bool isKnown MEMBER isKnown)
public:
    QString last; // "Last weight logged: 72.4 kg"; empty without one
    SelectorConfig ruler;
    double start = 0; // where the ruler begins
    QString unit;
    bool isKnown = false; // else there is nothing to log before the ruler was moved

    SelectorConfig rulerConfig() const { return ruler; }
    Q_INVOKABLE double kilograms(double value) const;
    // Whether a value so far from the last one is right.
    Q_INVOKABLE QString question(double value) const;

    double lastKilograms = 0;
    bool inPounds = false;
};

struct WeightTrendFigures
{
    Q_GADGET
    QML_VALUE_TYPE(weightTrendFigures)
    Q_PROPERTY(double before MEMBER before)
    Q_PROPERTY(double now MEMBER now)
    Q_PROPERTY(QString unit MEMBER unit)
    Q_PROPERTY(QString change MEMBER change)
    Q_PROPERTY(bool isGood MEMBER isGood)
    Q_PROPERTY(bool hasTrend MEMBER hasTrend)
    Q_PROPERTY(QStringList dates MEMBER dates)
    Q_PROPERTY(QString insight MEMBER insight)
public:
    double before = 0;
    double now = 0;
    QString unit;
    QString change; // against a week ago or longer; may be empty
    bool isGood = false;
    bool hasTrend = false; // two points or more
    QStringList dates;
    QString insight;

    // The line as far as it is drawn so many seconds after the page came in.
    Q_INVOKABLE Chart chart(double seconds) const;
    // Where the latest weigh-in lies in a chart of this size.
    Q_INVOKABLE QPointF latest(double width, double height, int textSize) const;
    Q_INVOKABLE void enter() const;

    QList<WeeklyRecap::WeightPoint> points;
    std::optional<double> target; // where it does no harm
    QString targetText;
};

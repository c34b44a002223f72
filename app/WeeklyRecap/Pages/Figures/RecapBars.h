#pragma once

#include "DesignSystem/Charts/Chart.h"
#include "WeeklyRecap/Sound/Feel.h"

// The label of a day under its bar, or a badge for a day that is as it should be.
struct RecapDayLabel
{
    Q_GADGET
    QML_VALUE_TYPE(recapDayLabel)
    Q_PROPERTY(QString letter MEMBER letter)
    Q_PROPERTY(bool isChecked MEMBER isChecked)
public:
    QString letter;
    bool isChecked = false;
    QString spoken = {}; // "Monday: 1,950 kcal"; empty for a day without a figure

    bool operator==(const RecapDayLabel &) const = default;
};

// A week as seven bars that rise one after the other.
struct RecapBars
{
    Q_GADGET
    QML_VALUE_TYPE(recapBars)
    Q_PROPERTY(QList<RecapDayLabel> labels MEMBER labels)
    Q_PROPERTY(QString goalText MEMBER goalText)
    Q_PROPERTY(double goalHeight READ goalHeight)
    Q_PROPERTY(QString spoken READ spoken)
public:
    struct Part // from the foot up
    {
        double value = 0;
        const char *color = "Semantic/goal";
        bool operator==(const Part &) const = default;
    };
    struct Bar
    {
        QList<Part> parts;
        double track = 0; // how high it could be
        std::optional<ChartScale> band = {};
        bool isHatched = false;
        bool isAbsent = false;

        double value() const;
        bool operator==(const Bar &) const = default;
    };

    QList<Bar> bars;
    QList<RecapDayLabel> labels;
    double highest = 1;
    std::optional<double> goal = {};
    std::optional<ChartScale> band = {}; // of all days
    QString goalText = {};               // beside the goal, or the middle of the band
    const char *color = "Semantic/goal";
    double step = 0.07; // seconds from one bar to the next

    // As it looks so many seconds after the page came in, in a chart of this width.
    Q_INVOKABLE Chart chart(double seconds, double width) const;

    // All days, for a screen reader
    QString spoken() const;

    // Of the chart's height
    double goalHeight() const
    {
        return (band ? (band->lower + band->upper) / 2 : goal.value_or(0)) / highest;
    }

    QList<WeeklyRecap::Cue> cues() const;

    bool operator==(const RecapBars &) const = default;
};

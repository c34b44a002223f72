#pragma once

#include "ChartColor.h"
#include "ChartScale.h"

#include <QPolygonF>
#include <QtQml/qqmlregistration.h>

// A chart as plain data: what is to be drawn, in the values that it shows. Whoever shows figures makes one,
// ChartView draws it at any size, in light and dark.
//
// Positions are values of the two scales; widths and diameters are points on screen.

// Between two values across, from the foot of the chart to its top unless it says otherwise.
struct ChartBand
{
    ChartScale x;
    ChartPaint paint;
    std::optional<ChartScale> y = {};

    bool operator==(const ChartBand &) const = default;
};

// A bar with a round top. What it is made of is said by its paint.
struct ChartBar
{
    double x = 0; // its middle
    double from = 0;
    double to = 0;
    double width = 0;
    ChartPaint paint;
    double radius = -1; // of the upper corners; half the width when not given
    double shift = 0;   // to the right, in points
    bool hasRoundFoot = false;
    std::optional<ChartColor> stripes = {}; // over its paint: it counts only in part
    bool isDashed = false;                  // an outline alone: it is missing

    bool operator==(const ChartBar &) const = default;
};

// Everything below a line, down to the foot of the chart.
struct ChartArea
{
    QPolygonF line;
    ChartPaint paint;

    bool operator==(const ChartArea &) const = default;
};

struct ChartLine
{
    QPolygonF line;
    double width = 1;
    ChartPaint paint;
    double dash = 0; // with a space behind it
    double space = 0;
    bool hasRoundEnds = false;

    bool operator==(const ChartLine &) const = default;
};

struct ChartDot
{
    QPointF at;
    double diameter = 0;
    ChartColor color;
    double rimWidth = 0; // half of it outside the diameter
    ChartColor rimColor = {};
    // An arrow head in its place, for a value beyond the scale, at whose end it stands: 1 up, -1 down
    int pointsTo = 0;

    bool operator==(const ChartDot &) const = default;
};

using ChartMark = std::variant<ChartBand, ChartBar, ChartArea, ChartLine, ChartDot>;

// A value beside an axis, with a fine line through the chart if it stands at its side. Where two would touch,
// the strong one stays.
struct ChartTick
{
    double value = 0;
    QString text = {};
    bool isStrong = false;
    ChartColor color = "Text/tertiary";
    bool hasLine = true;

    bool operator==(const ChartTick &) const = default;
};

// A text on a line, above its right end.
struct ChartNote
{
    double value = 0; // the line's height
    QString text;
    ChartColor color;

    bool operator==(const ChartNote &) const = default;
};

// A part of the chart that can be pointed at and is spoken: a day, usually.
struct ChartPlace
{
    Q_GADGET
    QML_VALUE_TYPE(chartPlace)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(bool isEmpty MEMBER isEmpty)
public:
    ChartScale x;
    QString name;
    QString value;
    bool isEmpty = false; // the value says that there is none

    bool operator==(const ChartPlace &) const = default;
};

struct Chart
{
    Q_GADGET
    QML_VALUE_TYPE(chart)
    Q_PROPERTY(int placeCount READ placeCount)
public:
    ChartScale x;
    ChartScale y;
    QList<ChartMark> marks; // each lies over those before it
    QList<ChartTick> xTicks;
    QList<ChartTick> yTicks;
    QList<ChartNote> notes;
    QList<ChartPlace> places;  // from left to right
    qint64 page = 0;           // the week that it shows, for example: another one fades in
    bool xTextsBegin = false;  // at their values, else they stand in the middle of them
    bool yTextsInside = false; // at the right edge of the drawing, else beside it

    int placeCount() const { return int(places.size()); }
    template<class Mark>
    QList<Mark> all() const
    {
        QList<Mark> found;
        for (const ChartMark &mark : marks) {
            if (const Mark *one = std::get_if<Mark>(&mark))
                found.append(*one);
        }
        return found;
    }

    bool operator==(const Chart &) const = default;
};

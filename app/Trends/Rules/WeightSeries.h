#pragma once

#include "TrendRange.h"

#include "DesignSystem/Charts/ChartScale.h"
#include "Managers/Trends/TrendDays.h"

#include <QPolygonF>

// The weigh-ins of a range as a line: where it is drawn through, where it only bridges a gap or carries the
// last weight on, and what is said where there is little to see. Positions are days since the range began; a
// weigh-in stands in the middle of its day, and the axis runs on a little behind the last one.
struct WeightSeries
{
    struct Point
    {
        QDate day;
        double kg = 0;
        WeightProgress progress = {};

        bool operator==(const Point &) const = default;
    };
    struct Segment
    {
        enum class Style { solid, gap, carried };

        Style style = Style::solid;
        QPolygonF points;

        bool operator==(const Segment &) const = default;
    };
    enum class Message { none, noWeighIn, firstWeighInOn, firstWeighIn };

    TrendRange range;
    ChartScale x;
    std::vector<Point> points; // that can be seen
    std::vector<Point> pointsInRange;
    std::vector<Segment> segments;
    std::optional<Point> reference; // the latest weigh-in up to the end of the range
    Message message = Message::none;
    std::optional<double> goalKg;
    WeightGoalType goalType = WeightGoalType::lose;
    BodyMeasures body;
    bool marksEveryPoint = true;
    std::optional<QDate> firstDay; // of all weigh-ins

    WeightSeries() = default;
    // The history in any order. Without one, the weight that the user told stands for today.
    WeightSeries(const std::vector<WeightDay> &history, const TrendRange &shownRange,
                 const TrendGoals &goals);

    double position(const QDate &day) const { return double(range.first.daysTo(day)) + 0.5; }
    TargetWeight target() const { return {goalType, goalKg.value_or(0), body}; }
    bool isGoalReached() const;
    // The weights that the chart's height must hold.
    QList<double> yDomainValues() const;

    bool operator==(const WeightSeries &) const = default;

private:
    void addSegments(const std::vector<Point> &all);
    void addPiece(Segment::Style style, const QPointF &from, const QPointF &to);
    Message findMessage(const std::vector<Point> &all) const;
};

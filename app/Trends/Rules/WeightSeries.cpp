/*
 * Turns a weight history into what a chart draws for one range. The constructor does the work: it
 * sorts the weigh-ins, follows the progress towards the goal from one to the next, and picks out
 * those that can be seen. The line is then built from the whole history and cut to the axis, so
 * that weigh-ins outside it still shape the line at its edges.
 */
#include "WeightSeries.h"

#include "TrendStatus.h"

#include <algorithm>

namespace {

constexpr int longestSolid = 21; // days between two weigh-ins that a line still joins
constexpr int recent = 7;        // days for which the last weigh-in speaks for itself
constexpr size_t mostMarks = 62;

} // namespace

// The axis is computed from range, which is declared before x and so is set first. A range of 30
// days gives an axis from 0 to 33.
WeightSeries::WeightSeries(const std::vector<WeightDay> &history, const TrendRange &shownRange,
                           const TrendGoals &goals)
    : range(shownRange), x{0, range.dayCount() * 1.1}, goalKg(goals.targetWeightKg),
      goalType(goals.weightGoal), body(goals.body)
{
    std::vector<Point> all;
    all.reserve(history.size());
    for (const WeightDay &day : history)
        all.push_back({day.date, day.kg});
    const auto earlier = [](const Point &one, const Point &other) { return one.day < other.day; };
    // The steps below rely on ascending days. The stable sort leaves weigh-ins of the same day in
    // the order they came in.
    if (!std::is_sorted(all.begin(), all.end(), earlier))
        std::stable_sort(all.begin(), all.end(), earlier);
    if (all.empty() && goals.currentWeightKg)
        all.push_back({range.today, *goals.currentWeightKg});

    WeightProgress before;
    for (Point &point : all) {
        // Progress builds on the weigh-in before. Without a day on which the target was chosen,
        // the null date stands in, which is earlier than any valid one, so the whole history
        // counts.
        if (goalKg)
            point.progress = target().next(before, point.kg);
        // What came before the choice led elsewhere.
        if (point.day >= goals.targetChosenOn.value_or(QDate()))
            before = point.progress;
        if (x.contains(position(point.day)))
            points.push_back(point);
        if (range.contains(point.day))
            pointsInRange.push_back(point);
        if (point.day <= range.last)
            reference = point;
    }
    addSegments(all);
    message = findMessage(all);
    marksEveryPoint = range.frequency != TrendFrequency::oneYear && pointsInRange.size() <= mostMarks;
    if (!all.empty())
        firstDay = all.front().day;
}

void WeightSeries::addSegments(const std::vector<Point> &all)
{
    const auto at = [this](const Point &point) { return QPointF(position(point.day), point.kg); };
    for (size_t i = 1; i < all.size(); ++i) {
        const bool isNear = all[i - 1].day.daysTo(all[i].day) <= longestSolid;
        addPiece(isNear ? Segment::Style::solid : Segment::Style::gap, at(all[i - 1]), at(all[i]));
    }
    // A last weigh-in 7 days ago adds nothing; from 8 days on, its weight is carried level to
    // today.
    if (!all.empty() && all.back().day.daysTo(range.today) > recent)
        addPiece(Segment::Style::carried, at(all.back()), at({range.today, all.back().kg}));
}

// What lies outside the axis is cut off, at the height that the line has there.
void WeightSeries::addPiece(Segment::Style style, const QPointF &from, const QPointF &to)
{
    // Dropping pieces without width also keeps the interpolation below from dividing by zero, as
    // with two weigh-ins on one day.
    if (to.x() < x.lower || from.x() > x.upper || to.x() <= from.x())
        return;
    // From 80 kg at -3.5 to 79 kg at 6.5, the height at 0 is 80 - 3.5 / 10 = 79.65.
    const auto at = [&](double place) {
        return QPointF(place, from.y() + (to.y() - from.y()) * (place - from.x()) / (to.x() - from.x()));
    };
    const QPointF start = from.x() < x.lower ? at(x.lower) : from;
    const QPointF end = to.x() > x.upper ? at(x.upper) : to;
    const bool goesOn =
        !segments.empty() && segments.back().style == style && segments.back().points.constLast() == start;
    if (!goesOn)
        segments.push_back({style, {start}});
    segments.back().points.append(end);
}

WeightSeries::Message WeightSeries::findMessage(const std::vector<Point> &all) const
{
    if (all.size() == 1)
        return Message::firstWeighIn;
    if (pointsInRange.empty())
        return Message::noWeighIn;
    const QDate first = all.front().day;
    // Late means after at least a third of the range: of 30 days, 10 must have passed before the
    // first weigh-in, as 9 * 3 is below 30.
    const bool beginsLate = range.contains(first) && range.first.daysTo(first) * 3 >= range.dayCount();
    return beginsLate ? Message::firstWeighInOn : Message::none;
}

bool WeightSeries::isGoalReached() const
{
    return goalType != WeightGoalType::maintain && reference && reference->progress.isGood;
}

QList<double> WeightSeries::yDomainValues() const
{
    QList<double> values;
    for (const Segment &segment : segments) {
        for (const QPointF &point : segment.points)
            values.append(point.y());
    }
    for (const Point &point : points)
        values.append(point.kg);
    if (values.isEmpty() && reference)
        values.append(reference->kg);
    if (goalType == WeightGoalType::maintain && goalKg)
        values << *goalKg - 1 << *goalKg + 1;
    else if (isGoalReached())
        values.append(*goalKg);
    return values;
}

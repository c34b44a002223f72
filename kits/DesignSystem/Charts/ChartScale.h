#pragma once

#include <QList>

// The values that an axis reaches from and to.
struct ChartScale
{
    double lower = 0;
    double upper = 1;

    double length() const { return upper - lower; }
    // Where a value lies: 0 at the lower end, 1 at the upper one.
    double share(double value) const { return length() > 0 ? (value - lower) / length() : 0.5; }
    double value(double share) const { return lower + share * length(); }
    bool contains(double value) const { return value >= lower && value <= upper; }

    // Round values within the scale, about as many as asked for.
    QList<double> ticks(int count = 5) const;
    // From 0 to a round value that holds all of them.
    static ChartScale fromZero(const QList<double> &values);
    // Holds all values with a margin on both sides, as a share of what lies between them or of the least
    // span.
    static ChartScale padded(const QList<double> &values, double margin, double leastSpan);

    bool operator==(const ChartScale &) const = default;
};

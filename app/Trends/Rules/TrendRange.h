#pragma once

#include <QDate>
#include <QList>
#include <QObject>

namespace TrendFrequencies {
Q_NAMESPACE

// How much time the weight chart shows.
enum class TrendFrequency { sevenDays, thirtyDays, sixMonths, oneYear };
Q_ENUM_NS(TrendFrequency)

} // namespace TrendFrequencies

using TrendFrequencies::TrendFrequency;

QString title(TrendFrequency frequency);
QString accessibilityLabel(TrendFrequency frequency);
QString reportedName(TrendFrequency frequency); // in events

// So much time up to a day: today, or as many spans before it as the offset says, which is never above 0.
struct TrendRange
{
    TrendFrequency frequency = TrendFrequency::thirtyDays;
    int offset = 0;
    QDate today;
    QDate first;
    QDate last;

    TrendRange() = default;
    TrendRange(TrendFrequency span, int spansBack, const QDate &day);

    int dayCount() const { return int(first.daysTo(last)) + 1; }
    bool contains(const QDate &day) const { return day >= first && day <= last; }
    TrendRange previous() const { return {frequency, offset - 1, today}; }
    TrendRange next() const { return {frequency, std::min(offset + 1, 0), today}; }

    // The days that are named below the chart.
    QList<QDate> axisDates() const;
    QString axisLabel(const QDate &day) const;

    bool operator==(const TrendRange &) const = default;
};

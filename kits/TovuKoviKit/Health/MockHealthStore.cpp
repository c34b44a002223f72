/*
 * Answers requests for steps, energy and distance from a debug source that knows only day totals.
 * sums() picks the metric, walks the time range in days or ten-minute steps, and for the short
 * steps takes the part of the day's total that share() gives.
 */
#include "MockHealthStore.h"

#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

namespace {

// The share of a day's total that falls into ten minutes from `start`: the day's movement happens from 7 to
// 21 hours.
double share(const QDateTime &start)
{
    const QDateTime midnight = LocalTime::startOf(start.date());
    const QDateTime from = std::max(start, midnight.addSecs(7 * 3600));
    const QDateTime to = std::min(start.addSecs(600), midnight.addSecs(21 * 3600));
    // A step fully inside the 14 hours gets 600 / 50400, or 1/84 of the total. One from 6:55 keeps
    // 300 seconds; at 3:00 the span is negative and becomes 0.
    return std::max(0.0, double(from.secsTo(to)) / (14 * 3600));
}

} // namespace

MockHealthStore::MockHealthStore(const HealthDataMocking &source, const QString &program, QObject *parent)
    : HealthStore(program, parent), m_source(source)
{
}

HealthStore::SharingStatus MockHealthStore::sharingStatus(HealthDataKind) const
{
    return m_source.isHealthDataAvailable() ? SharingStatus::sharingAuthorized : SharingStatus::sharingDenied;
}

HealthResult<std::vector<HealthStore::Sum>> MockHealthStore::sums(HealthDataKind kind, const QDateTime &from,
                                                                  const QDateTime &to, Interval interval,
                                                                  const QStringList &) const
{
    MockHealthMetric metric;
    switch (kind) {
    case HealthDataKind::stepCount:
        metric = MockHealthMetric::steps;
        break;
    case HealthDataKind::activeEnergy:
        metric = MockHealthMetric::activeEnergy;
        break;
    case HealthDataKind::walkingDistance:
        metric = MockHealthMetric::walkingDistance;
        break;
    default:
        // Other kinds are answered as having no data, even when the source is unavailable.
        return {};
    }
    if (!m_source.isHealthDataAvailable())
        return tl::unexpected(HealthError::Denied);

    const bool daily = interval == Interval::Day;
    // No step begins in the future, however late `to` is.
    const QDateTime end = std::min(to, Clock::now());
    std::vector<Sum> sums;
    // Days advance by the calendar, not by 24 hours, so each start stays at the day's beginning
    // when the clocks change.
    for (QDateTime start = daily ? LocalTime::startOf(from.date()) : from; start < end;
         start = daily ? LocalTime::startOf(start.date().addDays(1)) : LocalTime::of(start.addSecs(600))) {
        const double value = m_source.value(metric, start).value_or(0) * (daily ? 1 : share(start));
        // Zeros before the first positive value are left out, later ones are kept: 0, 0, 5, 0
        // gives 5, 0.
        if (!sums.empty() || value > 0)
            sums.push_back({start, value});
    }
    return sums;
}

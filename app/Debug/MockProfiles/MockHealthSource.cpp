/*
 * Looks up the day in the made-up world and answers one metric from it; a day that the world lacks
 * has no value.
 */
#include "MockHealthSource.h"

std::optional<double> MockHealthSource::value(MockHealthMetric metric, const QDateTime &date) const
{
    const std::optional<WeeklyRecap::Day> day = m_world->day(date.date());
    if (!day)
        return {};
    switch (metric) {
    case MockHealthMetric::steps:
        return day->steps;
    case MockHealthMetric::activeEnergy:
        return day->burned;
    case MockHealthMetric::walkingDistance:
        // Distance is derived from steps: 8000 steps make 6000 metres, and unknown steps leave it
        // unknown too.
        constexpr double metresPerStep = 0.75;
        return day->steps ? std::optional(*day->steps * metresPerStep) : std::nullopt;
    }
    return {};
}

/*
 * Puts logged water and weight into the daily records and passes them on to the health store. Each
 * of the two runs as one write to the records, and a sample follows only once that write has
 * succeeded; the store's own answer is dropped, so callers hear about the records alone. Workouts
 * take another path: they go straight to the store, and its answer is what the caller gets.
 */
#include "HealthKitWriter.h"

#include "HealthKitPerson.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "system/Time/LocalTime.h"

#include <cmath>

DatabaseResult<> HealthKitWriter::storeWater(const QDate &day, const std::function<double(double)> &change)
{
    double difference = 0;
    const auto stored = m_records.write([&] {
        return m_records.rows<Water>(day, day).and_then(
            [&](const std::vector<Water> &rows) -> DatabaseResult<> {
                double before = 0;
                for (const Water &row : rows)
                    before += row.volume;
                // Rounded, so that as many glasses taken away as were added leave nothing.
                const double after = std::max(0.0, std::round(change(before) * 1e6) / 1e6);
                // The store is told the change, not the total: going from 0.4 to 0.6 liters sends
                // 0.2, and setting 0.5 to 0 sends -0.5.
                difference = after - before;
                // One row holds the whole day.
                return m_records.removeDay<Water>(day).and_then(
                    [&] { return Water{LocalTime::startOf(day), after}.save(); });
            });
    });
    // Taking a glass from a day at 0 ends at 0 again, so there is no difference and no sample.
    if (stored && difference != 0) {
        const QDateTime moment = LocalTime::startOf(day);
        (void)m_store.save({{HealthDataKind::dietaryWater, moment, moment, difference, {}, {}, {}, {}}});
    }
    return stored;
}

DatabaseResult<> HealthKitWriter::changeWater(const QDate &day, bool increase, std::optional<double> liters)
{
    const double glass = MeasurementPreferences::usesMetricVolume() ? 0.2 : 0.295735;
    const double amount = liters.value_or(glass);
    return storeWater(day, [&](double before) { return increase ? before + amount : before - amount; });
}

DatabaseResult<> HealthKitWriter::setWater(const QDate &day, double liters)
{
    // Negated so that NaN, which fails every comparison, is turned away along with negative
    // amounts. Both answer success and leave the day alone.
    if (!(liters >= 0))
        return {};
    return storeWater(day, [&](double) { return liters; });
}

DatabaseResult<> HealthKitWriter::saveWeight(double kilograms, const QDateTime &moment, bool syncToHealth)
{
    const QDate day = LocalTime::of(moment).date();
    const auto stored = m_records.write([&]() -> DatabaseResult<> {
        auto saved =
            m_records.removeDay<Weight>(day).and_then([&] { return Weight{moment, kilograms}.save(); });
        if (!saved)
            return saved;
        // Weigh-ins from the next day on. If Monday's weight is entered while Wednesday has one,
        // the count is 1 and weigh() gets false as its last argument.
        const auto later = m_records.count<Weight>(where("date >= ?", LocalTime::startOf(day.addDays(1))));
        if (!later)
            return tl::unexpected(later.error());
        // Still inside the write, so when the attributes cannot be updated the new weight is not
        // kept either.
        return HealthKitPerson::shared().updateUserAttributes(
            [&](UserAttributes &attributes) { attributes.weigh(kilograms, day, *later == 0); });
    });
    if (stored && syncToHealth) {
        // Built from the day alone, so a second weigh-in on the same day carries the same
        // identifier.
        const QString identifier = QStringLiteral("weight ") + day.toString(Qt::ISODate);
        (void)m_store.save(
            {{HealthDataKind::bodyMass, moment, moment, kilograms * 1000, {}, identifier, {}, {}}});
    }
    return stored;
}

HealthResult<> HealthKitWriter::saveWorkout(WorkoutActivityType activity, const QDateTime &start,
                                            double duration, double calories)
{
    // Seconds become whole milliseconds, so half seconds survive: 90.5 gives 90500.
    return m_store.save({{HealthDataKind::workout,
                          start,
                          start.addMSecs(qint64(duration * 1000)),
                          calories,
                          {},
                          {},
                          rawText(activity),
                          {}}});
}

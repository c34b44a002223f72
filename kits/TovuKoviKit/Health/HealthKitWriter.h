#pragma once

#include "TovuKoviKit/Records/Values.h"
#include "system/Health/HealthStore.h"
#include "system/Storage/Database.h"

class DataPersistenceManager;

// What the user logs goes into the records and, when it takes it, into the health store. Only the records
// decide whether it worked. Each entry says its day: what home shows is another matter.
class HealthKitWriter : public Shared<HealthKitWriter>
{
public:
    HealthKitWriter(DataPersistenceManager &records, HealthStore &store) : m_records(records), m_store(store)
    {
    }

    // Adds a glass, or `liters`; or takes them away, down to 0.
    DatabaseResult<> changeWater(const QDate &day, bool increase, std::optional<double> liters = {});
    DatabaseResult<> setWater(const QDate &day, double liters);
    // Replaces what was weighed on that day.
    DatabaseResult<> saveWeight(double kilograms, const QDateTime &moment, bool syncToHealth = true);
    HealthResult<> saveWorkout(WorkoutActivityType activity, const QDateTime &start, double duration,
                               double calories);

private:
    DatabaseResult<> storeWater(const QDate &day, const std::function<double(double)> &change);

    DataPersistenceManager &m_records;
    HealthStore &m_store;
};

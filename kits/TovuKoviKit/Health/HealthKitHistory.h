#pragma once

#include "HealthValues.h"

#include "TovuKoviKit/Records/Workout.h"
#include "system/Health/HealthStore.h"

#include <QTimer>

class DataPersistenceManager;

// What was recorded on any day: the user's own records joined with what other programs put into the health
// store. The store's copy of what the user logged here is left out.
class HealthKitHistory : public QObject, public Shared<HealthKitHistory>
{
    Q_OBJECT
public:
    HealthKitHistory(DataPersistenceManager &records, HealthStore &store);

    DatabaseResult<double> water(const QDate &day) const; // litres
    int stepsCount(const QDate &day) const;
    HealthKitDataResult<std::vector<StepSegment>>
    dailySteps(const QDate &day) const;                         // in steps of ten minutes
    DatabaseResult<int> caloriesBurned(const QDate &day) const; // kilocalories
    // Those of the health store first, then the user's own.
    DatabaseResult<std::vector<Workout>> workouts(const QDate &first, const QDate &last) const;

    // The days from `first` to `last`, none after today.
    HealthKitDataResult<DaySeries<>> stepsPerDay(const QDate &first, const QDate &last) const;
    DaySeries<> distancePerDay(const QDate &first, const QDate &last) const; // metres; empty without access
    DaySeries<> waterPerDay(const QDate &first, const QDate &last) const;
    DaySeries<> weightPerDay(const QDate &first, const QDate &last) const; // only days with a weigh-in
    DaySeries<int> caloriesBurnedPerDay(const QDate &first, const QDate &last) const;

    // Whoever notices a change says so here, once the figures of the selected day follow it.
    void announce(const QList<QDate> &days);

Q_SIGNALS:
    // Something that was recorded for these days changed. Sent at once.
    void daysChanged(const QList<QDate> &days);
    // The same for a day once it is quiet for 100 ms, with its goals evaluated: what screens reload on.
    void dataChanged(const QDate &day);

private:
    HealthResult<std::vector<double>> sumPerDay(HealthDataKind kind, const QDate &first, const QDate &last,
                                                const QStringList &withoutSources = {}) const;

    DataPersistenceManager &m_records;
    HealthStore &m_store;
    // The family's apps write what these records already hold.
    const QStringList m_familySources;
    QList<QDate> m_changedDays;
    QTimer m_quiet;
};

#pragma once

#include "DailyCalorieCalculation.h"
#include "HealthValues.h"

#include "TovuKoviKit/Records/DayTargets.h"
#include "TovuKoviKit/Records/Workout.h"
#include "system/Application/Shared.h"

#include <QObject>
#include <QTimer>

class DataPersistenceManager;
class HealthDataMocking;
class HealthKitAccess;
class HealthKitHistory;
class HealthKitPerson;
class HealthKitWriter;
class HealthStore;
struct HomeDashboardPreviewValues;

// The day that the application shows, with its figures from the daily records and the health store. It makes
// the other parts of the bridge, each with a small header of its own: HealthKitHistory reads any day,
// HealthKitWriter logs, HealthKitPerson knows whose days these are, HealthKitAccess asks for permission.
class HealthKitManager : public QObject, public Shared<HealthKitManager>
{
    Q_OBJECT
public:
    // Stands in for the health store. To be set before the bridge is made.
    static inline std::shared_ptr<const HealthDataMocking> mockDataSource;
    // Called after applyPreviewValues(), for the figures that lie elsewhere.
    static inline std::function<void(const HomeDashboardPreviewValues &)> previewValuesApplied;

    HealthKitManager(DataPersistenceManager &records, HealthStore &store, QObject *parent = nullptr);
    ~HealthKitManager() override;

    // Its figures are there when the call returns.
    void setSelectedDate(const QDate &day);
    QDate selectedDate() const { return m_selectedDate; }
    QDate currentDate() const { return m_currentDate; }
    void resetToToday();
    void refreshAll();

    // The selected day. Energy in kilocalories, water in litres.
    int dailyStepsCount() const { return m_dailyStepsCount; }
    int dailyStepsGoal() const { return m_dailyStepsGoal; }
    double dailyWater() const { return m_dailyWater; }
    double dailyWaterGoal() const { return m_dailyWaterGoal; }
    int dailyCalories() const { return m_dailyCalories; } // burned by activity
    int dailyCaloriesGoal() const { return m_dailyCaloriesGoal; }
    int dailyCaloriesBaseMetabolism() const { return m_calorieFigures.baseMetabolism; }
    int dailyCaloriesNeeds() const { return m_calorieFigures.needs; }
    // What a day takes on which activity burned this much. Who moves never burns less than on a day without
    // any record of it.
    int caloriesSpent(int byActivity) const;
    int dailyCalorieTarget() const { return m_calorieFigures.target; }
    int dailyCalorieTargetShortfall() const { return m_calorieFigures.shortfall; }
    const std::vector<Workout> &dailyWorkouts() const { return m_dailyWorkouts; } // newest first
    // What was aimed at on it. The goals above are those of the present plan.
    const DayTargets &targets() const { return m_targets; }
    DayTargets targetsOn(const QDate &day) const;
    // The last 52 weeks.
    const DaySeries<> &weights() const { return m_weights; }

    // After a change of what the plan is made from.
    void refreshTargets();
    void applyPreviewValues(const HomeDashboardPreviewValues &values);

Q_SIGNALS:
    void selectedDateChanged();
    void currentDateChanged();
    void dailyStepsCountChanged();
    void dailyStepsGoalChanged();
    void dailyWaterChanged();
    void dailyWaterGoalChanged();
    void dailyCaloriesChanged();
    void dailyCaloriesGoalChanged();
    void calorieFiguresChanged();
    void targetsChanged();
    void dailyWorkoutsChanged();
    void weightsChanged();

private:
    void refreshFigures();
    void refreshDay(); // the figures of the selected one
    void refreshWeights();
    void syncLatestWeight();
    void correctStartWeight();
    void readBirthDate();
    // Says so only when the value is another one than before.
    template<class T>
    void set(T &figure, const T &value, void (HealthKitManager::*changed)());

    const std::unique_ptr<HealthStore> m_mockStore;
    HealthStore &m_store;
    const std::unique_ptr<HealthKitAccess> m_access;
    const std::unique_ptr<HealthKitPerson> m_person;
    const std::unique_ptr<HealthKitHistory> m_history;
    const std::unique_ptr<HealthKitWriter> m_writer;

    QDate m_selectedDate;
    QDate m_currentDate;
    int m_dailyStepsCount = 0;
    int m_dailyStepsGoal = 0;
    double m_dailyWater = 0;
    double m_dailyWaterGoal = 0;
    int m_dailyCalories = 0;
    int m_dailyCaloriesGoal = 0;
    DailyCalorieFigures m_calorieFigures;
    DayTargets m_todaysTargets;
    DayTargets m_targets;
    std::vector<Workout> m_dailyWorkouts;
    DaySeries<> m_weights;

    QTimer m_shown; // the goals of another day wait until it is on screen
};

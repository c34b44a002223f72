#pragma once

#include "DailyCalorieCalculation.h"
#include "HealthValues.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Health/HealthStore.h"

#include <QTimer>
#include <functional>

// The figures of the selected day, from the daily records and the health store, and the way to change them.
// What the user logs is kept in both; the records count, and the store's copy of it is left out.
class HealthKitManager : public QObject, public Shared<HealthKitManager>
{
    Q_OBJECT
    Q_PROPERTY(QDate selectedDate READ selectedDate WRITE setSelectedDate NOTIFY selectedDateChanged)
    Q_PROPERTY(QDate currentDate READ currentDate NOTIFY currentDateChanged)
    Q_PROPERTY(AccessStatus permissionStatus READ permissionStatus NOTIFY permissionStatusChanged)
    Q_PROPERTY(int dailyStepsCount READ dailyStepsCount NOTIFY dailyStepsCountChanged)
    Q_PROPERTY(int dailyStepsGoal READ dailyStepsGoal NOTIFY dailyStepsGoalChanged)
    Q_PROPERTY(double dailyWater READ dailyWater NOTIFY dailyWaterChanged)
    Q_PROPERTY(double dailyWaterGoal READ dailyWaterGoal NOTIFY dailyWaterGoalChanged)
    Q_PROPERTY(int dailyCalories READ dailyCalories NOTIFY dailyCaloriesChanged)
    Q_PROPERTY(int dailyCaloriesGoal READ dailyCaloriesGoal NOTIFY dailyCaloriesGoalChanged)
    Q_PROPERTY(int dailyCaloriesBaseMetabolism READ dailyCaloriesBaseMetabolism NOTIFY calorieFiguresChanged)
    Q_PROPERTY(int dailyCaloriesNeeds READ dailyCaloriesNeeds NOTIFY calorieFiguresChanged)
    Q_PROPERTY(int dailyCalorieTarget READ dailyCalorieTarget NOTIFY calorieFiguresChanged)
    Q_PROPERTY(int dailyCalorieTargetShortfall READ dailyCalorieTargetShortfall NOTIFY calorieFiguresChanged)

public:
    enum class AccessStatus { notDetermined, granted, denied };
    Q_ENUM(AccessStatus)
    static QString analyticsText(AccessStatus status);

    // Stands in for the health store. To be set before the bridge is made.
    static inline std::shared_ptr<const HealthDataMocking> mockDataSource;
    // Called after applyPreviewValues(), for the figures that lie elsewhere.
    static inline std::function<void(const HomeDashboardPreviewValues &)> previewValuesApplied;

    HealthKitManager(DataPersistenceManager &records, HealthStore &store, QObject *parent = nullptr);

    // What the plan adds to a day's energy, and what the user set in place of the recommended targets.
    // Whoever installs them or changes their answer calls refreshAll().
    std::function<int()> calorieGoalDelta = [] { return 0; };
    std::function<DailyTargetOverrides()> dailyTargetOverrides = [] { return DailyTargetOverrides(); };

    // The day that the application shows. Its figures are there when the call returns.
    QDate selectedDate() const { return m_selectedDate; }
    void setSelectedDate(const QDate &day);
    void resetToToday();
    QDate currentDate() const { return m_currentDate; }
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
    int dailyCalorieTarget() const { return m_calorieFigures.target; }
    int dailyCalorieTargetShortfall() const { return m_calorieFigures.shortfall; }
    const std::vector<Workout> &dailyWorkouts() const { return m_dailyWorkouts; } // newest first
    HealthKitDataResult<std::vector<StepSegment>> dailySteps() const;             // in steps of ten minutes
    // The last 52 weeks.
    const DaySeries<> &weights() const { return m_weights; }

    // The stored attributes, or those of somebody who answered nothing yet.
    const UserAttributes &userAttributes() const { return m_userAttributes; }
    DatabaseResult<> updateUserAttributes(const std::function<void(UserAttributes &)> &change);

    void publishStepsGoal();
    void publishWaterGoal();
    // The burned energy and everything that follows from the calorie calculation.
    void refreshCaloriesBurned();
    void applyPreviewValues(const HomeDashboardPreviewValues &values);

    // Access to the health store. The answer to a request arrives as permissionStatus.
    AccessStatus permissionStatus() const { return m_permissionStatus; }
    void requestAuthorization();
    bool hasRequestedAuthorization() const;
    HealthStore::SharingStatus authorizationStatus(HealthDataKind kind) const
    {
        return m_store.sharingStatus(kind);
    }
    void updatePermissionStatus();

    // Any day. The series hold the days from `first` to `last`, none after today.
    DatabaseResult<double> water(const QDate &day) const;
    int stepsCount(const QDate &day) const;
    DatabaseResult<int> caloriesBurned(const QDate &day) const;
    // Those of the health store first, then the user's own.
    DatabaseResult<std::vector<Workout>> workouts(const QDate &first, const QDate &last) const;
    HealthKitDataResult<DaySeries<>> stepsPerDay(const QDate &first, const QDate &last) const;
    DaySeries<> distancePerDay(const QDate &first, const QDate &last) const; // metres; empty without access
    DaySeries<> waterPerDay(const QDate &first, const QDate &last) const;
    DaySeries<> weightPerDay(const QDate &first,
                             const QDate &last) const; // days without a weigh-in are left out
    DaySeries<int> caloriesBurnedPerDay(const QDate &first, const QDate &last) const;

    // Adds a glass, or `liters`; or takes them away, down to 0. Without a day it is the selected one.
    DatabaseResult<> changeWater(bool increase, std::optional<double> liters = {},
                                 std::optional<QDate> day = {});
    DatabaseResult<> setWater(double liters);
    // Replaces what was weighed on that day. Without a date it is the selected day.
    DatabaseResult<> saveWeight(double kilograms, const std::optional<QDateTime> &date = {},
                                bool syncToHealth = true);
    HealthResult<> saveWorkout(WorkoutActivityType activity, const QDateTime &start, double duration,
                               double calories);

    DailyCalorieCalculation dailyCalorieCalculation() const;
    int basalMetabolicRate() const;
    std::optional<int> recommendedCaloriesBurnedGoal() const;
    double recommendedWaterGoalLiters() const;
    double workoutCalories(WorkoutActivityType activity, double duration) const; // seconds
    std::optional<int> daysToTargetWeight(bool fasterPace) const;

Q_SIGNALS:
    void selectedDateChanged();
    void currentDateChanged();
    void permissionStatusChanged();
    void dailyStepsCountChanged();
    void dailyStepsGoalChanged();
    void dailyWaterChanged();
    void dailyWaterGoalChanged();
    void dailyCaloriesChanged();
    void dailyCaloriesGoalChanged();
    void calorieFiguresChanged();
    void dailyWorkoutsChanged();
    void weightsChanged();
    void userAttributesChanged();

    // Something that was recorded for these days changed. Sent at once.
    void daysChanged(const QList<QDate> &days);
    // The same for a day once it is quiet for 100 ms, with its goals evaluated: what screens reload on.
    void dataChanged(const QDate &day);

private:
    struct CalorieFigures
    {
        int baseMetabolism = 0;
        int needs = 0;
        int target = 0;
        int shortfall = 0;

        bool operator==(const CalorieFigures &) const = default;
    };

    void refreshFigures();
    void refreshDay(); // the figures of the selected one
    void refreshWeights();
    void publishUserAttributes();
    void publishCaloriesBurned();
    void publishCalorieGoals();
    void syncLatestWeight();
    void announce(const QList<QDate> &days);
    void readBirthDate();

    HealthResult<std::vector<double>> sumPerDay(HealthDataKind kind, const QDate &first, const QDate &last,
                                                const QStringList &withoutSources = {}) const;
    DatabaseResult<> storeWater(const QDate &day, const std::function<double(double)> &change);
    // Says so only when the value is another one than before.
    template<class T>
    void set(T &figure, const T &value, void (HealthKitManager::*changed)());

    DataPersistenceManager &m_records;
    std::unique_ptr<HealthStore> m_mockStore;
    HealthStore &m_store;
    // The family's apps write what these records already hold.
    const QStringList m_familySources;

    QDate m_selectedDate;
    QDate m_currentDate;
    AccessStatus m_permissionStatus = AccessStatus::notDetermined;
    int m_dailyStepsCount = 0;
    int m_dailyStepsGoal = 0;
    double m_dailyWater = 0;
    double m_dailyWaterGoal = 0;
    int m_dailyCalories = 0;
    int m_dailyCaloriesGoal = 0;
    CalorieFigures m_calorieFigures;
    std::vector<Workout> m_dailyWorkouts;
    DaySeries<> m_weights;
    UserAttributes m_userAttributes;

    QList<QDate> m_changedDays;
    QTimer m_quiet;
    QTimer m_shown; // the goals of another day wait until it is on screen
};

template<class T>
void HealthKitManager::set(T &figure, const T &value, void (HealthKitManager::*changed)())
{
    if (figure == value)
        return;
    figure = value;
    Q_EMIT(this->*changed)();
}

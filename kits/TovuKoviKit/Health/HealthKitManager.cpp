#include "HealthKitManager.h"

#include "DailyFacts.h"
#include "HealthKitAccess.h"
#include "HealthKitHistory.h"
#include "HealthKitPerson.h"
#include "HealthKitWriter.h"
#include "MockHealthStore.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <algorithm>
#include <chrono>
#include <cmath>

HealthKitManager::HealthKitManager(DataPersistenceManager &records, HealthStore &store, QObject *parent)
    : QObject(parent),
      m_mockStore(mockDataSource ? std::make_unique<MockHealthStore>(*mockDataSource, store.program())
                                 : nullptr),
      m_store(m_mockStore ? *m_mockStore : store), m_access(std::make_unique<HealthKitAccess>(m_store)),
      m_person(std::make_unique<HealthKitPerson>(records)),
      m_history(std::make_unique<HealthKitHistory>(records, m_store)),
      m_writer(std::make_unique<HealthKitWriter>(records, m_store))
{
    m_shown.setSingleShot(true);
    m_shown.setInterval(std::chrono::milliseconds(50));
    connect(&m_shown, &QTimer::timeout, this, [this] { m_history->announce({m_selectedDate}); });
    const auto changed = [this](const QList<QDate> &days) {
        refreshFigures();
        m_history->announce(days);
    };
    connect(&records, &DataPersistenceManager::daysChanged, this, changed);
    connect(&m_store, &HealthStore::daysChanged, this, changed);
    connect(&m_store, &HealthStore::accessDecided, this, [this] {
        readBirthDate();
        refreshAll();
    });
    connect(m_person.get(), &HealthKitPerson::userAttributesChanged, this, [this] {
        publishWaterGoal();
        refreshCaloriesBurned();
    });
    connect(&Clock::shared(), &Clock::dayChanged, this, [this] {
        resetToToday();
        refreshAll();
    });

    m_currentDate = m_selectedDate = Clock::today();
    refreshAll();
}

HealthKitManager::~HealthKitManager() = default;

template<class T>
void HealthKitManager::set(T &figure, const T &value, void (HealthKitManager::*changed)())
{
    if (figure == value)
        return;
    figure = value;
    Q_EMIT(this->*changed)();
}

void HealthKitManager::setSelectedDate(const QDate &day)
{
    if (day == m_selectedDate) {
        refreshAll();
        return;
    }
    m_selectedDate = day;
    refreshDay();
    m_shown.start();
    Q_EMIT selectedDateChanged();
}

void HealthKitManager::resetToToday()
{
    set(m_currentDate, Clock::today(), &HealthKitManager::currentDateChanged);
    setSelectedDate(m_currentDate);
}

void HealthKitManager::refreshAll()
{
    m_person->publishUserAttributes();
    refreshFigures();
    m_history->announce({m_selectedDate});
}

void HealthKitManager::refreshFigures()
{
    refreshWeights();
    publishStepsGoal();
    publishWaterGoal();
    publishCalorieGoals();
    refreshDay();
}

void HealthKitManager::refreshDay()
{
    set(m_dailyStepsCount, m_history->stepsCount(m_selectedDate), &HealthKitManager::dailyStepsCountChanged);
    // What can't be read counts as nothing, never as what another day had.
    set(m_dailyWater, m_history->water(m_selectedDate).value_or(0), &HealthKitManager::dailyWaterChanged);
    auto done = m_history->workouts(m_selectedDate, m_selectedDate).value_or(std::vector<Workout>());
    std::stable_sort(done.begin(), done.end(), [](const auto &a, const auto &b) { return a.date > b.date; });
    set(m_dailyWorkouts, done, &HealthKitManager::dailyWorkoutsChanged);
    publishCaloriesBurned();
}

void HealthKitManager::refreshWeights()
{
    const QDate today = Clock::today();
    set(m_weights, m_history->weightPerDay(today.addDays(-52 * 7), today), &HealthKitManager::weightsChanged);
    syncLatestWeight();
}

void HealthKitManager::syncLatestWeight()
{
    if (m_weights.empty())
        return;
    const double latest = m_weights.back().value;
    const std::optional<double> known = m_person->userAttributes().weight;
    if (known && std::abs(*known - latest) < 0.01)
        return;
    (void)m_person->updateUserAttributes([&](UserAttributes &attributes) { attributes.weight = latest; });
}

void HealthKitManager::publishStepsGoal()
{
    set(m_dailyStepsGoal, m_person->dailyTargetOverrides().stepsGoal.value_or(DailyFacts::recommendedSteps),
        &HealthKitManager::dailyStepsGoalChanged);
}

void HealthKitManager::publishWaterGoal()
{
    set(m_dailyWaterGoal,
        m_person->dailyTargetOverrides().waterGoalLiters.value_or(m_person->recommendedWaterGoalLiters()),
        &HealthKitManager::dailyWaterGoalChanged);
}

void HealthKitManager::refreshCaloriesBurned()
{
    publishCalorieGoals();
    publishCaloriesBurned();
}

void HealthKitManager::publishCaloriesBurned()
{
    if (const auto burned = m_history->caloriesBurned(m_selectedDate))
        set(m_dailyCalories, *burned, &HealthKitManager::dailyCaloriesChanged);
}

void HealthKitManager::publishCalorieGoals()
{
    const std::optional<int> goal = m_person->dailyTargetOverrides().caloriesBurnedGoal;
    set(m_dailyCaloriesGoal, goal ? *goal : m_person->recommendedCaloriesBurnedGoal().value_or(0),
        &HealthKitManager::dailyCaloriesGoalChanged);
    set(m_calorieFigures, m_person->dailyCalorieFigures(), &HealthKitManager::calorieFiguresChanged);
}

void HealthKitManager::applyPreviewValues(const HomeDashboardPreviewValues &values)
{
    DailyCalorieFigures figures = m_calorieFigures;
    figures.target = values.calorieTarget;
    set(m_calorieFigures, figures, &HealthKitManager::calorieFiguresChanged);
    set(m_dailyWater, values.waterLiters, &HealthKitManager::dailyWaterChanged);
    set(m_dailyWaterGoal, values.waterGoalLiters, &HealthKitManager::dailyWaterGoalChanged);
    set(m_dailyCalories, values.caloriesBurned, &HealthKitManager::dailyCaloriesChanged);
    set(m_dailyCaloriesGoal, values.caloriesBurnedGoal, &HealthKitManager::dailyCaloriesGoalChanged);
    set(m_dailyStepsCount, values.stepsCount, &HealthKitManager::dailyStepsCountChanged);
    set(m_dailyWorkouts, values.workouts, &HealthKitManager::dailyWorkoutsChanged);
    if (previewValuesApplied)
        previewValuesApplied(values);
}

void HealthKitManager::readBirthDate()
{
    const auto found =
        m_store.samples(HealthDataKind::dateOfBirth, LocalTime::startOf(QDate(1, 1, 1)), Clock::now());
    if (found && !found->empty())
        (void)m_person->updateUserAttributes(
            [&](UserAttributes &attributes) { attributes.birthDate = found->front().start; });
}

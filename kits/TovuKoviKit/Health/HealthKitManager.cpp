/*
 * Holds the figures of the selected day and of the present plan, and signals those that change.
 * News from the records or the store runs refreshFigures() and is then passed on through
 * HealthKitHistory::announce(), so listeners find the new figures in place. The refresh goes from
 * weights to targets to the day, because a new weight changes the plan. Choosing another day
 * refreshes only that day's figures and announces it a moment later through m_shown.
 */
#include "HealthKitManager.h"

#include "HealthKitAccess.h"
#include "HealthKitHistory.h"
#include "HealthKitPerson.h"
#include "HealthKitWriter.h"
#include "MockHealthStore.h"
#include "WeighIn.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <algorithm>
#include <chrono>
#include <cmath>

// The order of the members matters: the mock store has to exist before m_store refers to it, and
// m_store before the parts that take it. They are destroyed in reverse, so the mock store outlives
// those parts.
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
    // Each further change of day restarts the 50 ms, and the slot reads m_selectedDate only when
    // it fires. Leafing quickly through five days thus announces just the last.
    m_shown.setInterval(std::chrono::milliseconds(50));
    connect(&m_shown, &QTimer::timeout, this, [this] { m_history->announce({m_selectedDate}); });
    const auto changed = [this](const QList<QDate> &days) {
        refreshFigures();
        m_history->announce(days);
    };
    connect(&records, &DataPersistenceManager::daysChanged, this, changed);
    connect(&m_store, &HealthStore::daysChanged, this, changed);
    // The birth date is read first, so that the refresh already reckons with the right age.
    connect(&m_store, &HealthStore::accessDecided, this, [this] {
        readBirthDate();
        refreshAll();
    });
    connect(m_person.get(), &HealthKitPerson::userAttributesChanged, this, &HealthKitManager::refreshTargets);
    connect(&Clock::shared(), &Clock::dayChanged, this, [this] {
        resetToToday();
        refreshAll();
    });

    // Both dates must be set before the refresh: refreshDay() reads the selected one, and
    // targetsOn() compares with the current one.
    m_currentDate = m_selectedDate = Clock::today();
    refreshAll();
}

// Defined here because the header only declares the classes behind the unique pointers, and
// deleting them needs their full definitions.
HealthKitManager::~HealthKitManager() = default;

template<class T>
void HealthKitManager::set(T &figure, const T &value, void (HealthKitManager::*changed)())
{
    if (figure == value)
        return;
    // Stored before the signal, so a slot that reads the getter sees the new value.
    figure = value;
    Q_EMIT(this->*changed)();
}

void HealthKitManager::setSelectedDate(const QDate &day)
{
    // Choosing the same day again acts as a full refresh and sends no selectedDateChanged.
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
    // Comes after m_currentDate is set, since the refresh it starts uses that date to tell past
    // days from the present one.
    setSelectedDate(m_currentDate);
}

void HealthKitManager::refreshAll()
{
    // When the attributes differ, their signal already runs refreshTargets(); the full refresh
    // follows in either case.
    m_person->publishUserAttributes();
    refreshFigures();
    m_history->announce({m_selectedDate});
}

void HealthKitManager::refreshFigures()
{
    // Goes first because it can write a new current or start weight, from which the targets are
    // then made.
    refreshWeights();
    refreshTargets();
    refreshDay();
}

void HealthKitManager::refreshDay()
{
    set(m_dailyStepsCount, m_history->stepsCount(m_selectedDate), &HealthKitManager::dailyStepsCountChanged);
    // What can't be read counts as nothing, never as what another day had.
    set(m_dailyWater, m_history->water(m_selectedDate).value_or(0), &HealthKitManager::dailyWaterChanged);
    auto done = m_history->workouts(m_selectedDate, m_selectedDate).value_or(std::vector<Workout>());
    // Newest first. Being stable, the sort leaves workouts with the same start in the order of the
    // history, those of the health store before the own.
    std::stable_sort(done.begin(), done.end(), [](const auto &a, const auto &b) { return a.date > b.date; });
    set(m_dailyWorkouts, done, &HealthKitManager::dailyWorkoutsChanged);
    if (const auto burned = m_history->caloriesBurned(m_selectedDate))
        set(m_dailyCalories, *burned, &HealthKitManager::dailyCaloriesChanged);
    set(m_targets, targetsOn(m_selectedDate), &HealthKitManager::targetsChanged);
}

void HealthKitManager::refreshWeights()
{
    const QDate today = Clock::today();
    set(m_weights, m_history->weightPerDay(today.addDays(-52 * 7), today), &HealthKitManager::weightsChanged);
    syncLatestWeight();
    correctStartWeight();
}

void HealthKitManager::syncLatestWeight()
{
    if (m_weights.empty())
        return;
    const DayValue<> latest = m_weights.back();
    const std::optional<double> known = m_person->userAttributes().weight;
    // A difference below 0.01 kg counts as the same weight and spares a write: 70.004 against 70
    // changes nothing.
    if (known && std::abs(*known - latest.value) < 0.01)
        return;
    (void)m_person->updateUserAttributes(
        [&](UserAttributes &attributes) { attributes.weigh(latest.value, latest.day); });
}

// A slip would stay in the pace to the target for good.
void HealthKitManager::correctStartWeight()
{
    const UserAttributes &person = m_person->userAttributes();
    // Without both a start weight and its date there is nothing to compare with a weigh-in.
    if (!person.startWeight || !person.startDate)
        return;
    const std::optional<double> weighed = WeighIn::weightOn(person.startDate->date(), m_weights);
    if (weighed && WeighIn::isDoubtful(*person.startWeight, *weighed, 1))
        (void)m_person->updateUserAttributes(
            [&](UserAttributes &attributes) { attributes.startWeight = weighed; });
}

DayTargets HealthKitManager::targetsOn(const QDate &day) const
{
    // A past day shows what was noted for it, or today's targets if nothing was. Today and later
    // days follow the present plan.
    return day < m_currentDate ? DayTargets::on(day).value_or(m_todaysTargets) : m_todaysTargets;
}

int HealthKitManager::caloriesSpent(int byActivity) const
{
    // With needs of 2200 and a basal rate of 1600, 400 burned gives 2000 and so 2200 is returned,
    // while 900 burned gives 2500.
    return std::max(m_calorieFigures.needs, m_person->basalMetabolicRate() + byActivity);
}

void HealthKitManager::refreshTargets()
{
    m_todaysTargets = m_person->dayTargets();
    // Who said nothing yet has no plan, and before the application adds its part it isn't whole.
    const UserAttributes &person = m_person->userAttributes();
    if (person.weight && !m_person->isLost() && m_person->completeTargets) {
        // A copy, because its date may be moved back below while m_todaysTargets keeps today's.
        DayTargets noted = m_todaysTargets;
        // The first one known holds since the person came.
        if (!DayTargets::on(m_currentDate))
            noted.date = std::min(noted.date, LocalTime::startOf(LocalTime::of(person.creationDate).date()));
        (void)noted.note();
    }
    set(m_dailyStepsGoal, m_todaysTargets.steps, &HealthKitManager::dailyStepsGoalChanged);
    set(m_dailyWaterGoal, m_todaysTargets.water, &HealthKitManager::dailyWaterGoalChanged);
    set(m_dailyCaloriesGoal, m_todaysTargets.caloriesBurned, &HealthKitManager::dailyCaloriesGoalChanged);
    set(m_calorieFigures, m_person->dailyCalorieFigures(), &HealthKitManager::calorieFiguresChanged);
    set(m_targets, targetsOn(m_selectedDate), &HealthKitManager::targetsChanged);
}

void HealthKitManager::applyPreviewValues(const HomeDashboardPreviewValues &values)
{
    // Works on copies so that set() can compare old with new, and the fields without a preview
    // value keep what they had. Nothing is written to the records, so the next refresh replaces
    // these values.
    DailyCalorieFigures figures = m_calorieFigures;
    figures.target = values.calorieTarget;
    set(m_calorieFigures, figures, &HealthKitManager::calorieFiguresChanged);
    DayTargets targets = m_targets;
    targets.calories = values.calorieTarget;
    targets.caloriesBurned = values.caloriesBurnedGoal;
    targets.water = values.waterGoalLiters;
    set(m_targets, targets, &HealthKitManager::targetsChanged);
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
    // The date of birth is read as a sample whose start is the birthday, so the range has to reach
    // back beyond any lifetime.
    const auto found =
        m_store.samples(HealthDataKind::dateOfBirth, LocalTime::startOf(QDate(1, 1, 1)), Clock::now());
    // A failed or empty read leaves the birth date that is already stored.
    if (found && !found->empty())
        (void)m_person->updateUserAttributes(
            [&](UserAttributes &attributes) { attributes.birthDate = found->front().start; });
}

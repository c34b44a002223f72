#include "HealthKitManager.h"

#include "MockHealthStore.h"

#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <chrono>
#include <cmath>

namespace {

const HealthAccess &wantedAccess()
{
    using enum HealthDataKind;
    static const HealthAccess access{
        {bodyMass, activeEnergy, dietaryWater, workout},
        {bodyMass, activeEnergy, dietaryWater, stepCount, walkingDistance, workout, dateOfBirth}};
    return access;
}

} // namespace

HealthKitManager::HealthKitManager(DataPersistenceManager &records, HealthStore &store, QObject *parent)
    : QObject(parent), m_records(records),
      m_mockStore(mockDataSource ? std::make_unique<MockHealthStore>(*mockDataSource, store.program())
                                 : nullptr),
      m_store(m_mockStore ? *m_mockStore : store),
      m_familySources{store.program(),
                      Settings::shared().configured(QStringLiteral("NOMIVO_FITNESS_APP"),
                                                    QStringLiteral("com.ostra.nomivo.fitness"))}
{
    m_quiet.setSingleShot(true);
    m_quiet.setInterval(std::chrono::milliseconds(100));
    connect(&m_quiet, &QTimer::timeout, this, [this] {
        for (const QDate &day : std::exchange(m_changedDays, {}))
            Q_EMIT dataChanged(day);
    });
    m_shown.setSingleShot(true);
    m_shown.setInterval(std::chrono::milliseconds(50));
    connect(&m_shown, &QTimer::timeout, this, [this] { announce({m_selectedDate}); });
    const auto changed = [this](const QList<QDate> &days) {
        refreshFigures();
        announce(days);
    };
    connect(&m_records, &DataPersistenceManager::daysChanged, this, changed);
    connect(&m_store, &HealthStore::daysChanged, this, changed);
    connect(&m_store, &HealthStore::accessDecided, this, [this] {
        readBirthDate();
        updatePermissionStatus();
        refreshAll();
    });
    connect(&Clock::shared(), &Clock::dayChanged, this, [this] {
        resetToToday();
        refreshAll();
    });

    updatePermissionStatus();
    m_currentDate = m_selectedDate = Clock::today();
    refreshAll();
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
    publishUserAttributes();
    refreshFigures();
    announce({m_selectedDate});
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
    set(m_dailyStepsCount, stepsCount(m_selectedDate), &HealthKitManager::dailyStepsCountChanged);
    // What can't be read keeps its last value.
    if (const auto read = water(m_selectedDate))
        set(m_dailyWater, *read, &HealthKitManager::dailyWaterChanged);
    if (auto read = workouts(m_selectedDate, m_selectedDate)) {
        std::stable_sort(read->begin(), read->end(),
                         [](const auto &a, const auto &b) { return a.date > b.date; });
        set(m_dailyWorkouts, *read, &HealthKitManager::dailyWorkoutsChanged);
    }
    publishCaloriesBurned();
}

void HealthKitManager::refreshWeights()
{
    const QDate today = Clock::today();
    set(m_weights, weightPerDay(today.addDays(-52 * 7), today), &HealthKitManager::weightsChanged);
    syncLatestWeight();
}

void HealthKitManager::syncLatestWeight()
{
    if (m_weights.empty())
        return;
    const double latest = m_weights.back().value;
    if (m_userAttributes.weight && std::abs(*m_userAttributes.weight - latest) < 0.01)
        return;
    (void)updateUserAttributes([&](UserAttributes &attributes) { attributes.weight = latest; });
}

void HealthKitManager::publishUserAttributes()
{
    auto stored = m_records.fetchUserAttributes();
    if (!stored)
        return;
    UserAttributes attributes;
    attributes.creationDate =
        m_userAttributes.creationDate.isValid() ? m_userAttributes.creationDate : Clock::now();
    set(m_userAttributes, stored->value_or(attributes), &HealthKitManager::userAttributesChanged);
}

DatabaseResult<> HealthKitManager::updateUserAttributes(const std::function<void(UserAttributes &)> &change)
{
    return m_records.write([&] {
        return m_records.fetchUserAttributes().and_then([&](const std::optional<UserAttributes> &stored) {
            UserAttributes attributes = stored.value_or(UserAttributes());
            if (!stored)
                attributes.creationDate = Clock::now();
            change(attributes);
            m_records.afterCommit([this] {
                publishUserAttributes();
                publishWaterGoal();
                refreshCaloriesBurned();
            });
            return m_records.save(attributes);
        });
    });
}

void HealthKitManager::announce(const QList<QDate> &days)
{
    for (const QDate &day : days) {
        if (!m_changedDays.contains(day))
            m_changedDays.append(day);
    }
    m_quiet.start();
    Q_EMIT daysChanged(days);
}

void HealthKitManager::applyPreviewValues(const HomeDashboardPreviewValues &values)
{
    CalorieFigures figures = m_calorieFigures;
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

QString HealthKitManager::analyticsText(AccessStatus status)
{
    switch (status) {
    case AccessStatus::notDetermined:
        return QStringLiteral("undetermined");
    case AccessStatus::granted:
        return QStringLiteral("accepted");
    case AccessStatus::denied:
        return QStringLiteral("refused");
    }
    return {};
}

void HealthKitManager::requestAuthorization()
{
    if (m_store.isAvailable())
        m_store.requestAccess(wantedAccess());
}

bool HealthKitManager::hasRequestedAuthorization() const
{
    return m_store.isAvailable() && m_store.isDecided(wantedAccess());
}

void HealthKitManager::updatePermissionStatus()
{
    using enum HealthStore::SharingStatus;
    const auto workouts = m_store.sharingStatus(HealthDataKind::workout);
    AccessStatus status = workouts == sharingAuthorized ? AccessStatus::granted : AccessStatus::denied;
    for (const auto kind :
         {HealthDataKind::workout, HealthDataKind::stepCount, HealthDataKind::dietaryWater}) {
        if (m_store.sharingStatus(kind) == notDetermined)
            status = AccessStatus::notDetermined;
    }
    set(m_permissionStatus, status, &HealthKitManager::permissionStatusChanged);
}

void HealthKitManager::readBirthDate()
{
    const auto found =
        m_store.samples(HealthDataKind::dateOfBirth, QDate(1, 1, 1).startOfDay(), Clock::now());
    if (found && !found->empty())
        (void)updateUserAttributes(
            [&](UserAttributes &attributes) { attributes.birthDate = found->front().start; });
}

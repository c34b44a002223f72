/*
 * Gathers changes from many sources into one reload signal. Each source ends in noteChange, which
 * marks the data stale and starts the timer; fire then emits, but only while active. What happens
 * in the meantime stays marked until setActive(true) delivers it.
 */
#include "TrendReloader.h"

#include "Managers/TrackedFoodManager.h"
#include "Models/DebugPreferences.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "system/Storage/Settings.h"

TrendReloader::TrendReloader(QObject *parent) : QObject(parent)
{
    m_quiet.setSingleShot(true);
    m_quiet.setInterval(300);
    connect(&m_quiet, &QTimer::timeout, this, &TrendReloader::fire);
    connect(&TrackedFoodManager::shared(), &TrackedFoodManager::diaryChanged, this,
            &TrendReloader::noteChange);
    connect(&HealthKitHistory::shared(), &HealthKitHistory::dataChanged, this, &TrendReloader::noteChange);
    connect(&GoalsManager::shared(), &GoalsManager::goalsChanged, this, &TrendReloader::noteChange);
    connect(&HealthKitManager::shared(), &HealthKitManager::weightsChanged, this, &TrendReloader::noteChange);
    // These signals share one type, so a single loop can connect them.
    for (const auto changed :
         {&HealthKitManager::currentDateChanged, &HealthKitManager::calorieFiguresChanged,
          &HealthKitManager::dailyCaloriesGoalChanged, &HealthKitManager::dailyStepsGoalChanged,
          &HealthKitManager::dailyWaterGoalChanged})
        connect(&HealthKitManager::shared(), changed, this, &TrendReloader::noteChange);
    connect(&HealthKitPerson::shared(), &HealthKitPerson::userAttributesChanged, this,
            &TrendReloader::noteChange);
    connect(&Settings::shared(), &Settings::changed, this, [this](const QString &key) {
        if (key == DebugPreferences::trendPeriodKey)
            noteChange();
    });
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &TrendReloader::noteChange);
}

void TrendReloader::setActive(bool active)
{
    m_isActive = active;
    // Doesn't wait for the quiet time: what went stale unseen is read again at once.
    if (active && m_isStale)
        fire();
}

void TrendReloader::noteChange()
{
    m_isStale = true;
    // Starting again resets the timer: changes at 0, 200 and 400 ms give one reload at about 700
    // ms.
    m_quiet.start();
}

void TrendReloader::fire()
{
    // Returns before the mark is cleared, so that the change isn't lost.
    if (!m_isActive)
        return;
    // setActive may come here while the timer still runs, which would bring a second reload.
    m_quiet.stop();
    // Cleared before the signal, so that a change noted during the reload counts as new.
    m_isStale = false;
    Q_EMIT reload();
}

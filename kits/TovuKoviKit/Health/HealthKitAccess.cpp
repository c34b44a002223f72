/*
 * Folds the store's answers per data kind into one permission status and asks for access when
 * nothing has been answered yet. The constructor and the store's accessDecided signal both lead to
 * updatePermissionStatus(), so the outcome of requestAuthorization() comes back by signal and not
 * as a return value.
 */
#include "HealthKitAccess.h"

const HealthAccess &HealthKitAccess::wantedAccess()
{
    using enum HealthDataKind;
    static const HealthAccess access{
        {bodyMass, activeEnergy, dietaryWater, workout},
        {bodyMass, activeEnergy, dietaryWater, stepCount, walkingDistance, workout, dateOfBirth}};
    return access;
}

QString HealthKitAccess::analyticsText(AccessStatus status)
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

HealthKitAccess::HealthKitAccess(HealthStore &store) : m_store(store)
{
    connect(&m_store, &HealthStore::accessDecided, this, &HealthKitAccess::updatePermissionStatus);
    updatePermissionStatus();
}

void HealthKitAccess::updatePermissionStatus()
{
    using enum HealthStore::SharingStatus;
    const auto workouts = m_store.sharingStatus(HealthDataKind::workout);
    AccessStatus status = workouts == sharingAuthorized ? AccessStatus::granted : AccessStatus::denied;
    // One undecided kind outweighs the answer for workouts: workouts authorized with water
    // undecided gives notDetermined. Refused steps beside authorized workouts still give granted.
    for (const auto kind :
         {HealthDataKind::workout, HealthDataKind::stepCount, HealthDataKind::dietaryWater}) {
        if (m_store.sharingStatus(kind) == notDetermined)
            status = AccessStatus::notDetermined;
    }
    // The exchange stores the new status before the signal goes out, so a slot that calls
    // permissionStatus() reads the new one.
    if (status != std::exchange(m_permissionStatus, status))
        Q_EMIT permissionStatusChanged();
}

void HealthKitAccess::requestAuthorization()
{
    // False also when the store is unavailable; then neither branch runs and the caller gets no
    // signal.
    if (hasRequestedAuthorization())
        Q_EMIT wasAnsweredBefore();
    else if (m_store.isAvailable())
        m_store.requestAccess(wantedAccess());
}

bool HealthKitAccess::hasRequestedAuthorization() const
{
    return m_store.isAvailable() && m_store.isDecided(wantedAccess());
}

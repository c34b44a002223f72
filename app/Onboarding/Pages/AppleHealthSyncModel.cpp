/*
 * Takes one request for health access at a time through to answered(), either at once or, where a
 * LocalHealthStore has a question open, as soon as that question is gone.
 */
#include "AppleHealthSyncModel.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "system/Health/LocalHealthStore.h"

void AppleHealthSyncModel::sync()
{
    if (std::exchange(m_isAsking, true))
        return;
    HealthKitAccess &health = HealthKitAccess::shared();
    const auto isOpen = [&health] {
        return health.permissionStatus() == HealthKitAccess::AccessStatus::notDetermined;
    };
    if (isOpen())
        health.requestAuthorization();
    auto *store = qobject_cast<LocalHealthStore *>(&HealthStore::shared());
    // Still undetermined with a question pending means that the answer comes later, so this waits
    // instead of reporting unavailable().
    if (isOpen() && store && store->question()) {
        connect(store, &LocalHealthStore::questionChanged, this, [this, store] {
            if (store->question())
                return;
            disconnect(store, nullptr, this, nullptr);
            finish();
        });
        return;
    }
    if (isOpen())
        Q_EMIT unavailable();
    finish();
}

void AppleHealthSyncModel::finish()
{
    // Whoever comes back may ask again.
    m_isAsking = false;
    Q_EMIT answered();
}

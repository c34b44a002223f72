#pragma once

#include "system/Health/HealthStore.h"

// What the user lets the application read from the health store and write into it.
class HealthKitAccess : public QObject, public Shared<HealthKitAccess>
{
    Q_OBJECT
public:
    enum class AccessStatus { notDetermined, granted, denied };
    Q_ENUM(AccessStatus)
    static QString analyticsText(AccessStatus status);
    // All that the application would like to read and write.
    static const HealthAccess &wantedAccess();

    explicit HealthKitAccess(HealthStore &store);

    AccessStatus permissionStatus() const { return m_permissionStatus; }
    void updatePermissionStatus();
    // The answer arrives as permissionStatus. What was answered once isn't asked again.
    void requestAuthorization();
    bool hasRequestedAuthorization() const;
    HealthStore::SharingStatus authorizationStatus(HealthDataKind kind) const
    {
        return m_store.sharingStatus(kind);
    }

Q_SIGNALS:
    void permissionStatusChanged();
    // Somebody wants to give another answer than before.
    void wasAnsweredBefore();

private:
    HealthStore &m_store;
    AccessStatus m_permissionStatus = AccessStatus::notDetermined;
};

/*
 * Presents the notification permission as a switch that reads from NotificationManager and writes
 * to NotificationCenter. Setting it emits nothing here; changed() comes when the manager tells of
 * a new status. isOn and isDenied are both false while the status is neither granted nor denied.
 */
#include "NotificationSwitch.h"

#include "Managers/Notifications/NotificationManager.h"

NotificationSwitch::NotificationSwitch(QObject *parent) : QObject(parent)
{
    connect(&NotificationManager::shared(), &NotificationManager::permissionStatusChanged, this,
            &NotificationSwitch::changed);
}

bool NotificationSwitch::isOn()
{
    return NotificationManager::shared().permissionStatus() == NotificationManager::AccessStatus::granted;
}

void NotificationSwitch::setOn(bool on)
{
    using enum NotificationCenter::AuthorizationStatus;
    NotificationCenter::shared().setAuthorizationStatus(on ? authorized : denied);
}

bool NotificationSwitch::isDenied()
{
    return NotificationManager::shared().permissionStatus() == NotificationManager::AccessStatus::denied;
}

void NotificationSwitch::ask()
{
    NotificationManager::shared().requestPermissionIfNeeded();
}

/*
 * Joins the stored wish to stay in the tray, the tray itself and the badge for news into
 * properties for QML. The wish lives in Settings alone, so it is read from there each time.
 */
#include "StayInTray.h"

#include "system/Application/SessionStart.h"
#include "system/Notifications/NotificationCenter.h"
#include "system/Storage/Settings.h"

#include <QCoreApplication>

namespace {

const QString key = QStringLiteral("tray.stay");

} // namespace

StayInTray::StayInTray()
{
    // setWanted emits nothing itself: wantedChanged follows when Settings reports this key.
    connect(&Settings::shared(), &Settings::changed, this, [this](const QString &changed) {
        if (changed == key)
            Q_EMIT wantedChanged();
    });
    if (NotificationCenter::exists()) {
        connect(&NotificationCenter::shared(), &NotificationCenter::badgeChanged, this,
                &StayInTray::hasNewsChanged);
    }
}

bool StayInTray::isAvailable()
{
    // The first question creates the tray; until then isAwaited() is false.
    if (!m_tray) {
        m_tray = std::make_unique<DesktopTray>();
        connect(m_tray.get(), &DesktopTray::isAvailableChanged, this, &StayInTray::availableChanged);
    }
    return m_tray->isAvailable();
}

QString StayInTray::remindersArrive()
{
    return isAvailable() ? qtTrId("reminders.arriveInTray") : qtTrId("reminders.arrive");
}

bool StayInTray::hasNews()
{
    return NotificationCenter::exists() && NotificationCenter::shared().hasBadge();
}

bool StayInTray::isWanted()
{
    return Settings::shared().value(key).toBool();
}

void StayInTray::setWanted(bool wanted)
{
    Settings::shared().set(key, wanted);
    // The start with the session is switched together with the setting, so that both follow one
    // choice.
    SessionStart::set(wanted, QCoreApplication::applicationFilePath());
}

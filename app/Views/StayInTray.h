#pragma once

#include "system/Notifications/DesktopTray.h"

#include <QQmlEngine>
#include <memory>

// The user's choice that Nomivo stays in the tray when its window closes, and starts there with the session.
class StayInTray : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // Without a tray there is nothing to choose.
    Q_PROPERTY(bool available READ isAvailable NOTIFY availableChanged)
    Q_PROPERTY(bool wanted READ isWanted WRITE setWanted NOTIFY wantedChanged)
    // When reminders come, as the user is told with the question for them.
    Q_PROPERTY(QString remindersArrive READ remindersArrive NOTIFY availableChanged)
    // Something was told that the user may not have seen.
    Q_PROPERTY(bool hasNews READ hasNews NOTIFY hasNewsChanged)
public:
    StayInTray();

    bool isAvailable();
    QString remindersArrive();
    // Whether there is a tray is not known yet.
    Q_INVOKABLE bool isAwaited() const { return m_tray && m_tray->isAwaited(); }
    static bool isWanted();
    static void setWanted(bool wanted);
    static bool hasNews();

Q_SIGNALS:
    void availableChanged();
    void wantedChanged();
    void hasNewsChanged();

private:
    std::unique_ptr<DesktopTray> m_tray; // looked for when somebody wants to know
};

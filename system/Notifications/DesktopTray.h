#pragma once

#include <QDBusConnection>
#include <QObject>

// Whether the desktop has a place for the icons of programs without a window. It may come after the program.
class DesktopTray : public QObject
{
    Q_OBJECT
public:
    explicit DesktopTray(QObject *parent = nullptr);
    ~DesktopTray() override;

    bool isAvailable() const { return m_isAvailable; }
    // The desktop hasn't said yet.
    bool isAwaited() const { return m_isAwaited; }

Q_SIGNALS:
    void isAvailableChanged(); // also with the first answer

private Q_SLOTS:
    void look();

private:
    QDBusConnection m_bus;
    bool m_isAvailable = false;
    bool m_isAwaited = false;
};

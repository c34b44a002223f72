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

Q_SIGNALS:
    void isAvailableChanged();

private Q_SLOTS:
    void look();

private:
    QDBusConnection m_bus;
    bool m_isAvailable = false;
};

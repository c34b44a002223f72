#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// Whether the user wants to hear from Nomivo.
class NotificationSwitch : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool isOn READ isOn WRITE setOn NOTIFY changed)
    Q_PROPERTY(bool isDenied READ isDenied NOTIFY changed) // off by choice

public:
    explicit NotificationSwitch(QObject *parent = nullptr);

    static bool isOn();
    static void setOn(bool on);
    static bool isDenied();
    // For a reminder that was just set: asks who was never asked.
    Q_INVOKABLE static void ask();

Q_SIGNALS:
    void changed();
};

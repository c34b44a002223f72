#pragma once

#include <QObject>
#include <QQmlEngine>

// Asks for the health data, and says when there is nothing left to wait for.
class AppleHealthSyncModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
public:
    using QObject::QObject;

    Q_INVOKABLE void sync();

Q_SIGNALS:
    // There is no health data on this computer.
    void unavailable();
    // Sent once, whatever the answer was. Closing the question is one, too.
    void answered();

private:
    void finish();

    bool m_isAsking = false;
};

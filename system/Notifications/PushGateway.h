#pragma once

#include <QObject>

// Gives this installation the token under which a push service knows it. No service reaches a desktop that
// way yet: the token is made here, once, so that whoever waits for one goes on.
class PushGateway : public QObject
{
    Q_OBJECT
public:
    // The answer comes later, as on any system.
    void registerDevice();

Q_SIGNALS:
    void registered(const QByteArray &deviceToken);
};

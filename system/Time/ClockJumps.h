#pragma once

#include <QSocketNotifier>

// Tells when the computer's clock jumps: somebody set it, or the computer has slept.
class ClockJumps : public QObject
{
    Q_OBJECT
public:
    explicit ClockJumps(QObject *parent);
    ~ClockJumps() override;
    Q_DISABLE_COPY_MOVE(ClockJumps)

Q_SIGNALS:
    void jumped();

private:
    void listen() const;

    const int m_timer;
    QSocketNotifier m_notifier;
};

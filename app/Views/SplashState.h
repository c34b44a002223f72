#pragma once

#include "system/Application/Shared.h"

#include <QObject>

// Whether the splash screen is gone: what is shown at the start waits for it.
class SplashState : public QObject, public Shared<SplashState>
{
    Q_OBJECT
public:
    bool isDismissed() const { return m_isDismissed; }
    void dismiss()
    {
        if (!std::exchange(m_isDismissed, true))
            Q_EMIT dismissed();
    }

Q_SIGNALS:
    void dismissed();

private:
    bool m_isDismissed = false;
};

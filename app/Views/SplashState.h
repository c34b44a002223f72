#pragma once

#include "system/Application/Shared.h"

#include <QObject>
#include <QQmlEngine>

// Whether the splash screen is gone: what is shown at the start waits for it.
class SplashState : public QObject, public Shared<SplashState>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isDismissed READ isDismissed NOTIFY dismissed)
public:
    // Without a default, so that the engine asks create() for the state that exists.
    explicit SplashState(QObject *parent) : QObject(parent) {}
    static SplashState *create(QQmlEngine *engine, QJSEngine *)
    {
        if (!exists())
            return new SplashState(engine);
        QQmlEngine::setObjectOwnership(&shared(), QQmlEngine::CppOwnership);
        return &shared();
    }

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

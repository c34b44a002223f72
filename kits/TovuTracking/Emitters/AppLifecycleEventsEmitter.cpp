/*
 * Turns the application's changes of state into tracked events. The first activation runs
 * reportLaunch(), which decides from a stored time and the number of sessions whether an install
 * event goes before the launch event.
 */
#include "AppLifecycleEventsEmitter.h"

#include "AppEvents.h"
#include "TovuTracking/TrackingService.h"

#include "system/Application/AppLifecycle.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/IniFile.h"
#include "system/Time/Clock.h"

AppLifecycleEventsEmitter::AppLifecycleEventsEmitter(TrackingService &service, std::optional<int> sessions)
    : QObject(&service), m_service(service), m_sessions(sessions)
{
    if (!AppLifecycle::exists())
        return;
    AppLifecycle *lifecycle = &AppLifecycle::shared();
    // A start that nobody sees is none until the window is shown.
    connect(lifecycle, &AppLifecycle::didBecomeActive, this, &AppLifecycleEventsEmitter::reportLaunch,
            Qt::SingleShotConnection);
    // Connected after reportLaunch(), and Qt calls slots in the order of connection: a first
    // activation gives install, launch, open, in that order.
    connect(lifecycle, &AppLifecycle::didBecomeActive, this, [this] { m_service.track(OpenAppEvent()); });
    connect(lifecycle, &AppLifecycle::didEnterBackground, this,
            [this] { m_service.track(BackgroundAppEvent()); });
}

void AppLifecycleEventsEmitter::reportLaunch()
{
    // In a file of its own: the user's settings may be reset, the installation stays.
    const QString path = AppPaths::applicationSupport() + QStringLiteral("/AppLifecycleEventsEmitter.ini");
    AppPaths::makePrivate(path);
    const QString key = QStringLiteral("lastKnowLaunch");
    // The missing key alone does not prove a new installation: with 5 sessions somebody has used
    // the application before, and no install is reported. An unknown number counts as 0 and
    // passes.
    if (!IniFile::read(path).contains(key) && m_sessions.value_or(0) <= 1) {
        IniFile::change(path, {{key, Clock::now()}});
        m_service.track(InstallAppEvent());
    }
    m_service.track(LaunchAppEvent());
}

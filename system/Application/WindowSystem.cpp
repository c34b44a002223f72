/*
 * Holds the token in the process environment, under the name that Qt reads. A platform name set
 * with pretend() wins over Qt's own until it is set to an empty one.
 */
#include "WindowSystem.h"

#include <QGuiApplication>

namespace {

QString pretended;
constexpr const char *leaveName = "XDG_ACTIVATION_TOKEN";

} // namespace

bool WindowSystem::isWayland()
{
    return (pretended.isEmpty() ? QGuiApplication::platformName() : pretended).startsWith(u"wayland");
}

void WindowSystem::takeLeave()
{
    letRise(qgetenv(qEnvironmentVariableIsEmpty(leaveName) ? "DESKTOP_STARTUP_ID" : leaveName));
}

void WindowSystem::letRise(const QByteArray &token)
{
    qputenv(leaveName, token);
}

QByteArray WindowSystem::leave()
{
    return qgetenv(leaveName);
}

void WindowSystem::pretend(const QString &platform)
{
    pretended = platform;
}

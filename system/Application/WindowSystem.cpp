#include "WindowSystem.h"

#include <QGuiApplication>

namespace {

QString pretended;

} // namespace

bool WindowSystem::isWayland()
{
    return (pretended.isEmpty() ? QGuiApplication::platformName() : pretended).startsWith(u"wayland");
}

void WindowSystem::pretend(const QString &platform)
{
    pretended = platform;
}

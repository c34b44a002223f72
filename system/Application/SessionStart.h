#pragma once

#include <QString>

// Whether the desktop starts this program together with the user's session.
namespace SessionStart {

inline constexpr const char *withoutWindow = "--tray";

void set(bool starts, const QString &program);

} // namespace SessionStart

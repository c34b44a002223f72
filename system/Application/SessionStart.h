#pragma once

#include <QString>

// Whether the desktop starts this program together with the user's session.
namespace SessionStart {

inline constexpr const char *withoutWindow = "--tray";

void set(bool starts, const QString &program);
// The program may lie elsewhere by now. What the user removed or switched off in the desktop's settings stays
// so.
void correct(const QString &program);

} // namespace SessionStart

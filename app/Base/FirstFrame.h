#pragma once

#include <QString>
#include <optional>

class QQuickWindow;

// How long the start takes, measured from outside: the program ends as the frame in question is shown.
namespace FirstFrame {

enum class Of { splash, home };
std::optional<Of> named(const QString &name);

// Home counts once all of it is there, pictures included, even while the splash screen covers it.
void quitWith(Of what, QQuickWindow *window);

} // namespace FirstFrame

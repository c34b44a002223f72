#pragma once

#include <QQuickWindow>

// Whether people can read all that a window says.
namespace Readable {

// Texts that are cut, run out of what they stand on, or run into one another. Empty when all is well.
QStringList complaints(const QQuickWindow *window);

} // namespace Readable

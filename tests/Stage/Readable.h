#pragma once

#include <QQuickWindow>

// Whether people can read all that a window says.
namespace Readable {

// Texts that are cut, run out of what they stand on or into one another, or are smaller than `smallest` points.
QStringList complaints(const QQuickWindow *window, qreal smallest);

} // namespace Readable

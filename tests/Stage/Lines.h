#pragma once

#include <QStringList>

class QQuickWindow;

// What a window tells, line by line, as people read it: what stands together is one line, such as "Fat 17 g
// (0.34)" with the length of its bar. Pictures stand there with their names: "[glass-full] ×3".
namespace Lines {

// Of the page or sheet in front; of toasts nothing, since they go by themselves.
QStringList read(const QQuickWindow *window);

} // namespace Lines

#pragma once

#include <functional>

class QQuickWindow;

namespace ShownFrame {

// Calls `then` once, the moment the first frame is on screen for which the condition held. It may be called
// on the thread that draws.
void await(QQuickWindow *window, const std::function<bool()> &condition, const std::function<void()> &then);

} // namespace ShownFrame

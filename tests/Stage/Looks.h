#pragma once

#include <QImage>
#include <QQuickWindow>

// What a test can see of how a window looks.
namespace Looks {

// All that can be read in it.
QStringList texts(const QQuickWindow *window);
// Texts that end in "…", run out of their window, or that another part cuts off.
QStringList cutTexts(const QQuickWindow *window);
// Once its pictures are there and nothing moves.
QImage picture(QQuickWindow *window);
// Leaves a picture in the folder that NOMIVO_TEST_SHOTS names.
void keep(const QImage &picture, const QString &name);
// The same of a window; without a folder it does nothing.
void draw(QQuickWindow *window, const QString &name);

} // namespace Looks

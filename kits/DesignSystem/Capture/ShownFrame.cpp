/*
 * Carries the condition's answer along with the frame it belongs to: asked after the animations,
 * fixed when the scene is synchronized, acted upon when that frame is swapped. With a threaded
 * render loop the last two steps run on the render thread, hence the atomics.
 */
#include "ShownFrame.h"

#include <QQuickWindow>
#include <atomic>
#include <memory>

void ShownFrame::await(QQuickWindow *window, const std::function<bool()> &condition,
                       const std::function<void()> &then)
{
    // The frame before may still be on its way to the screen while the next one is prepared.
    struct Frames
    {
        std::atomic_bool nextHasIt = false;
        std::atomic_bool thisHasIt = false;
        std::atomic_bool isTold = false;
    };
    const auto frames = std::make_shared<Frames>();
    auto *watch = new QObject(window);
    QObject::connect(window, &QQuickWindow::afterAnimating, watch, [=] {
        if (!frames->nextHasIt)
            frames->nextHasIt = condition();
    });
    // Direct, so that the copy is made before the next frame can change nextHasIt.
    QObject::connect(
        window, &QQuickWindow::afterSynchronizing, watch,
        [frames] { frames->thisHasIt = frames->nextHasIt.load(); }, Qt::DirectConnection);
    QObject::connect(
        window, &QQuickWindow::frameSwapped, watch,
        [=] {
            // The exchange lets one swap through; later ones may come before deleteLater has taken
            // effect.
            if (!frames->thisHasIt || frames->isTold.exchange(true))
                return;
            watch->deleteLater();
            then();
        },
        Qt::DirectConnection);
}

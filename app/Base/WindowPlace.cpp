#include "WindowPlace.h"

#include "Views/Files/UserFiles.h"
#include "system/Application/WindowSystem.h"
#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QScreen>
#include <QSize>
#include <QTimer>
#include <QWindow>
#include <utility>

namespace {

const QString sizeKey = QStringLiteral("window.size");
const QString maximizedKey = QStringLiteral("window.maximized");

// A hidden window forgets both.
bool isMaximized = false;
QSize smallSize; // when it isn't maximised
// Shown maximised on Wayland, and would keep that size.
bool hasForgottenSize = false;
// Minimised on Wayland. The frame that Qt draws there makes it small first, and nobody tells when it comes
// back.
bool isPutAway = false;

QSize startSize(const QWindow &window)
{
    const QSize free = window.screen() ? window.screen()->availableSize() : QSize();
    const QSize last = Settings::shared().value(sizeKey).toSize();
    if (!free.isValid())
        return last.isValid() ? last : window.size();
    if (last.isValid())
        return last.boundedTo(free);
    constexpr int frame = 40; // what the desktop draws around it
    const QSize first = free.width() >= 1200 ? QSize(1120, 840) : window.size();
    return first.boundedTo(free - QSize(frame, frame));
}

bool nearlyFillsScreen(const QWindow &window)
{
    const QSize free = window.screen() ? window.screen()->availableSize() : QSize();
    return window.width() * window.height() > 0.75 * free.width() * free.height();
}

} // namespace

void WindowPlace::keep(QWindow *window)
{
    window->resize(startSize(*window).expandedTo(window->minimumSize()));
    isMaximized = Settings::shared().value(maximizedKey).toBool();
    // GNOME gives such a window the whole screen by itself, but takes a part back when it loses the focus,
    // unless the window had asked for it.
    if (WindowSystem::isWayland() && !Settings::shared().value(sizeKey).isValid() &&
        nearlyFillsScreen(*window)) {
        isMaximized = true;
        window->resize(window->size() * 0.85); // what it has when the user doesn't want that
    }
    smallSize = window->size();

    // Once it rests: a window that is being pulled changes with every step.
    auto *rest = new QTimer(window);
    rest->setSingleShot(true);
    rest->setInterval(500);
    const auto save = [window] {
        const Qt::WindowStates states = window->windowStates();
        if (!window->isVisible() || states.testFlag(Qt::WindowMinimized) || isPutAway)
            return;
        const bool before = std::exchange(isMaximized, states.testFlag(Qt::WindowMaximized));
        if (isMaximized != before)
            Settings::shared().set(maximizedKey, isMaximized);
        if (states == Qt::WindowNoState) {
            smallSize = window->size();
            Settings::shared().set(sizeKey, smallSize);
        }
    };
    QObject::connect(rest, &QTimer::timeout, window, save);
    const auto wait = qOverload<>(&QTimer::start);
    QObject::connect(window, &QWindow::widthChanged, rest, wait);
    QObject::connect(window, &QWindow::heightChanged, rest, wait);
    QObject::connect(window, &QWindow::windowStateChanged, rest, wait);
    QObject::connect(window, &QWindow::windowStateChanged, window, [](Qt::WindowState state) {
        isPutAway = isPutAway || (state == Qt::WindowMinimized && WindowSystem::isWayland());
    });
    // Queued, as the size that it would keep comes after the state.
    const auto remember = [window](Qt::WindowState state) {
        if (state == Qt::WindowNoState && std::exchange(hasForgottenSize, false))
            window->resize(smallSize);
    };
    QObject::connect(window, &QWindow::windowStateChanged, window, remember, Qt::QueuedConnection);
    QObject::connect(window, &QWindow::activeChanged, window, [window] {
        if (window->isActive() && std::exchange(isPutAway, false) && isMaximized)
            window->showMaximized();
    });
    QObject::connect(qApp, &QCoreApplication::aboutToQuit, rest, [rest, save] {
        if (rest->isActive())
            save();
    });
}

void WindowPlace::show(QWindow *window)
{
    hasForgottenSize = isMaximized && WindowSystem::isWayland();
    if (isMaximized)
        window->showMaximized();
    else
        window->show();
}

void WindowPlace::bringToFront(QWindow *window)
{
    // A dialog of the desktop would lie behind it, out of reach.
    const bool mayRise = !UserFiles::isChoosing();
    if (!mayRise)
        WindowSystem::letRise({});
    // Without leave, Wayland keeps it where it is, but a newly shown one begins in front.
    if (WindowSystem::isWayland() && window->isVisible() && !window->isActive() && mayRise) {
        if (!WindowSystem::leave().isEmpty()) {
            window->requestActivate();
            WindowSystem::letRise({});
            QTimer::singleShot(300, window, [window] {
                if (!window->isActive())
                    bringToFront(window); // the leave was too old
            });
            return;
        }
        if (!isPutAway)
            isMaximized = window->windowStates().testFlag(Qt::WindowMaximized);
        window->hide();
    }
    // One that was made larger a moment ago would become small again.
    if (!window->isVisible() || window->windowStates().testFlag(Qt::WindowMinimized))
        show(window);
    window->raise();
    window->requestActivate();
}

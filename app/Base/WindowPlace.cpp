#include "WindowPlace.h"

#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QScreen>
#include <QSize>
#include <QTimer>
#include <QWindow>

void WindowPlace::keep(QWindow *window)
{
    const QString key = QStringLiteral("window.size");
    const QSize screen = window->screen() ? window->screen()->availableSize() : QSize();
    const QSize last = Settings::shared().value(key).toSize();
    if (!last.isValid() && screen.width() >= 1200 && screen.height() >= 720)
        window->resize(1120, std::min(840, screen.height() - 40));
    else if (last.isValid())
        window->resize(last.expandedTo(window->minimumSize()).boundedTo(screen.isValid() ? screen : last));

    // Once it rests: a window that is being pulled changes with every step.
    auto *rest = new QTimer(window);
    rest->setSingleShot(true);
    rest->setInterval(500);
    const auto save = [window, key] {
        if (window->windowStates() == Qt::WindowNoState)
            Settings::shared().set(key, window->size());
    };
    QObject::connect(rest, &QTimer::timeout, window, save);
    QObject::connect(window, &QWindow::widthChanged, rest, qOverload<>(&QTimer::start));
    QObject::connect(window, &QWindow::heightChanged, rest, qOverload<>(&QTimer::start));
    QObject::connect(qApp, &QCoreApplication::aboutToQuit, rest, [rest, save] {
        if (rest->isActive())
            save();
    });
}

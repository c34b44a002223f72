/*
 * Takes four pictures of each page, one after the other in the same window. start() keeps the
 * window and calls next(), which sets up one shot and asks for its picture; the callback saves it
 * and calls next() again. An empty queue ends the program.
 */
#include "Camera.h"

#include "DesignSystem/Capture/QmlWarnings.h"

#include <QCoreApplication>
#include <QQuickWindow>

namespace {

constexpr int narrowWidth = 393;
constexpr int wideWidth = 1000;

} // namespace

Camera::Camera(const QDir &folder, const QStringList &pages) : m_folder(folder)
{
    for (const QString &page : pages) {
        for (const bool wide : {false, true}) {
            for (const bool dark : {false, true})
                m_shots.append({page, wide, dark});
        }
    }
}

void Camera::start(QQuickWindow *window)
{
    m_window = window;
    next();
}

void Camera::next()
{
    if (m_shots.isEmpty()) {
        // One failed picture or one QML warning is enough for exit code 1. exit() needs a running
        // event loop, which matters when there are no pages and start() gets here directly.
        QCoreApplication::exit(m_failed || QmlWarnings::count() > 0 ? 1 : 0);
        return;
    }
    const Shot shot = m_shots.takeFirst();
    m_window->setWidth(shot.wide ? wideWidth : narrowWidth);
    m_window->setProperty("appearance", shot.dark ? QStringLiteral("dark") : QStringLiteral("light"));
    m_window->setProperty("page", shot.page);
    m_picture.take(m_window, [this, shot](const QImage &picture) {
        const QString name =
            QStringLiteral("%1-%2-%3.png")
                .arg(shot.page, shot.wide ? QStringLiteral("wide") : QStringLiteral("narrow"),
                     shot.dark ? QStringLiteral("dark") : QStringLiteral("light"));
        if (picture.isNull() || !picture.save(m_folder.filePath(name))) {
            qCritical("The picture %s could not be written.", qUtf8Printable(m_folder.filePath(name)));
            // A failure is only noted here, so that the remaining shots are still taken.
            m_failed = true;
        }
        next();
    });
}

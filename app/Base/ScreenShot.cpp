/*
 * Saves the window's picture and turns the outcome into the exit code; the file is written even
 * when QML warned, though the code is then 1.
 */
#include "ScreenShot.h"

#include "DesignSystem/Capture/QmlWarnings.h"

#include <QCoreApplication>

ScreenShot::ScreenShot(const QString &path) : m_path(path)
{
    QmlWarnings::watch();
}

void ScreenShot::take(QQuickWindow *window)
{
    m_picture.take(window, [this](const QImage &picture) {
        const bool saved = !picture.isNull() && picture.save(m_path);
        if (!saved)
            qCritical("The picture %s could not be written.", qUtf8Printable(m_path));
        QCoreApplication::exit(saved && QmlWarnings::count() == 0 ? 0 : 1);
    });
}

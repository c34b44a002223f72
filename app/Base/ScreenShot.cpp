#include "ScreenShot.h"

#include <QCoreApplication>
#include <QQuickWindow>
#include <atomic>

namespace {

std::atomic<int> warnings = 0;
QtMessageHandler previousHandler = nullptr;

void countWarnings(QtMsgType type, const QMessageLogContext &context, const QString &text)
{
    const QLatin1String category(context.category ? context.category : "");
    const bool fromQml = category.startsWith(QLatin1String("qml")) || category.startsWith(QLatin1String("js")) ||
                         category.startsWith(QLatin1String("qt.qml")) || category.startsWith(QLatin1String("qt.quick")) ||
                         text.contains(QLatin1String(".qml:"));
    if (type != QtDebugMsg && type != QtInfoMsg && fromQml)
        ++warnings;
    previousHandler(type, context, text);
}

} // namespace

ScreenShot::ScreenShot(const QString &path) : m_path(path)
{
    previousHandler = qInstallMessageHandler(countWarnings);
    m_timer.setInterval(100);
    connect(&m_timer, &QTimer::timeout, this, &ScreenShot::look);
}

void ScreenShot::take(QQuickWindow *window)
{
    m_window = window;
    m_timer.start();
}

void ScreenShot::look()
{
    // Something may move for ever (a shimmer); after five seconds the picture is taken as it is.
    constexpr int fewestLooks = 5;
    constexpr int mostLooks = 50;
    const QImage picture = m_window->grabWindow();
    const bool still = ++m_looks > fewestLooks && picture == m_last;
    m_last = picture;
    if (!still && m_looks < mostLooks)
        return;
    m_timer.stop();
    const bool saved = !picture.isNull() && picture.save(m_path);
    if (!saved)
        qCritical("The picture %s could not be written.", qUtf8Printable(m_path));
    QCoreApplication::exit(saved && warnings == 0 ? 0 : 1);
}

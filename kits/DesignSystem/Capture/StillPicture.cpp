#include "StillPicture.h"

#include <QQuickWindow>

namespace {

constexpr int stillLooks = 3;
// Something may move for ever (a shimmer); after some seconds the picture is taken as it is.
constexpr int mostLooks = 80;

} // namespace

StillPicture::StillPicture(QObject *parent, std::chrono::milliseconds interval) : QObject(parent)
{
    m_timer.setInterval(interval);
    connect(&m_timer, &QTimer::timeout, this, &StillPicture::look);
}

void StillPicture::take(QQuickWindow *window, const Receiver &receiver)
{
    m_window = window;
    m_receiver = receiver;
    m_last = {};
    m_looks = 0;
    m_stillLooks = 0;
    m_timer.start();
}

void StillPicture::look()
{
    const QImage picture = m_window->grabWindow();
    m_stillLooks = picture == m_last ? m_stillLooks + 1 : 0;
    m_last = picture;
    if (m_stillLooks < stillLooks && ++m_looks < mostLooks)
        return;
    m_timer.stop();
    m_receiver(picture);
}

#pragma once

#include <QImage>
#include <QObject>
#include <QTimer>
#include <chrono>
#include <functional>

class QQuickWindow;

// Takes the picture of a window once nothing moves in it any more: several looks, `interval` apart, saw the
// same.
class StillPicture : public QObject
{
    Q_OBJECT
public:
    using Receiver = std::function<void(const QImage &)>;

    explicit StillPicture(QObject *parent = nullptr,
                          std::chrono::milliseconds interval = std::chrono::milliseconds(60));

    // A new call replaces one that still waits.
    void take(QQuickWindow *window, const Receiver &receiver);

private:
    void look();

    QQuickWindow *m_window = nullptr;
    Receiver m_receiver;
    QTimer m_timer;
    QImage m_last;
    int m_looks = 0;
    int m_stillLooks = 0;
};

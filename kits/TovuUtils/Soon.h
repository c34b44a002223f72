#pragma once

#include <QMetaObject>
#include <QObject>
#include <functional>
#include <utility>

// A task that follows many changes but runs once, right after them and before the next frame is drawn.
class Soon : public QObject
{
public:
    explicit Soon(std::function<void()> task) : m_task(std::move(task)) {}

    void start()
    {
        if (std::exchange(m_started, true))
            return;
        QMetaObject::invokeMethod(
            this,
            [this] {
                m_started = false;
                m_task();
            },
            Qt::QueuedConnection);
    }

private:
    const std::function<void()> m_task;
    bool m_started = false;
};

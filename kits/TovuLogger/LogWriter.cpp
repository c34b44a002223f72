/*
 * Runs queued tasks on one thread, which takes the whole queue as a batch and works through it
 * without the lock, so that tasks can add others meanwhile.
 */
#include "LogWriter.h"

LogWriter::LogWriter() : m_thread([this] { run(); }) {}

LogWriter::~LogWriter()
{
    {
        const std::lock_guard lock(m_mutex);
        m_ended = true;
    }
    m_changed.notify_all();
    m_thread.join();
}

void LogWriter::add(std::function<void()> task)
{
    {
        const std::lock_guard lock(m_mutex);
        m_tasks.push_back(std::move(task));
    }
    m_changed.notify_all();
}

void LogWriter::flush()
{
    if (std::this_thread::get_id() == m_thread.get_id())
        return; // a destination that logs itself would wait for itself
    std::unique_lock lock(m_mutex);
    // An empty queue isn't enough: the batch taken from it may still be running.
    m_changed.wait(lock, [this] { return m_tasks.empty() && !m_working; });
}

void LogWriter::run()
{
    std::unique_lock lock(m_mutex);
    while (true) {
        m_changed.wait(lock, [this] { return !m_tasks.empty() || m_ended; });
        // Tasks come before the end: the thread stops only once the queue is empty.
        if (m_tasks.empty())
            return;
        std::vector<std::function<void()>> tasks;
        tasks.swap(m_tasks);
        m_working = true;
        lock.unlock();
        for (const auto &task : tasks)
            task();
        lock.lock();
        m_working = false;
        m_changed.notify_all();
    }
}

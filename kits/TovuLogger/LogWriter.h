#pragma once

#include <condition_variable>
#include <functional>
#include <mutex>
#include <thread>
#include <vector>

// Does what it is given on a thread of its own, in order. At its end nothing is left undone.
class LogWriter
{
public:
    LogWriter();
    ~LogWriter();

    void add(std::function<void()> task);
    // Waits until all that was added is done.
    void flush();

private:
    void run();

    std::mutex m_mutex;
    std::condition_variable m_changed;
    std::vector<std::function<void()>> m_tasks;
    bool m_working = false;
    bool m_ended = false;
    std::thread m_thread; // last: it needs all of the above
};

#pragma once

#include "AllEndpoints.h"

#include <QThread>

// Answers whatever this process asks of its own host: without a network, on a thread of its own, which begins
// with the first request. As long as this object lives.
class OwnBackend
{
public:
    explicit OwnBackend(const BackendOptions &options = {});
    ~OwnBackend();
    Q_DISABLE_COPY_MOVE(OwnBackend)

    // Somebody is about to search: the first answer then doesn't wait until the foods are read.
    void prepareFoods();

private:
    class Desk;

    void ask(std::function<void()> question);

    QThread m_thread;
    Desk *m_desk; // lives on the thread
};

#pragma once

#include "NetworkError.h"

#include "system/Application/Cancel.h"

#include <QFutureWatcher>
#include <QPromise>
#include <functional>

// Several steps behind one future. Cancelling the future stops the step under way, and so does the end of the
// parent. Deletes itself when it is over.
template<class Value>
class Errand : public QObject
{
public:
    explicit Errand(QObject *parent) : QObject(parent)
    {
        m_promise.start();
        connect(&m_watcher, &QFutureWatcherBase::canceled, this, [this] { finish(cancelled()); });
        m_watcher.setFuture(m_promise.future());
    }
    ~Errand() override { finish(cancelled()); }

    QFuture<NetworkResult<Value>> future() { return m_promise.future(); }

    bool isOver() const { return m_over; }

    // Calls then with the result of the step, unless the errand is over before.
    template<class Result, class Then>
    void step(QFuture<Result> step, Then then)
    {
        m_stop = [step]() mutable { cancelRunning(step); };
        step.then(this, [this, then = std::move(then)](const Result &result) {
            if (!m_over)
                then(result);
        });
    }

    void finish(NetworkResult<Value> result)
    {
        if (m_over)
            return;
        m_over = true;
        if (m_stop)
            m_stop();
        m_promise.addResult(std::move(result));
        m_promise.finish();
        deleteLater();
    }

private:
    static NetworkResult<Value> cancelled()
    {
        return tl::unexpected(
            NetworkError{NetworkError::Kind::cancelled, QStringLiteral("The request was cancelled.")});
    }

    QPromise<NetworkResult<Value>> m_promise;
    QFutureWatcher<NetworkResult<Value>> m_watcher;
    std::function<void()> m_stop;
    bool m_over = false;
};

#pragma once

#include <QFuture>

// Stops what the future waits for. A finished one stays as it is: Qt 6.4 would reach for its continuation,
// which may be gone by then.
template<class Result>
void cancelRunning(QFuture<Result> &future)
{
    if (!future.isFinished())
        future.cancel();
}

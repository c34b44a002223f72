#pragma once

#include "Services/NetworkError.h"

#include <QFuture>
#include <QTest>

// What a service answers, or that it doesn't.
template<class Value>
NetworkResult<Value> wait(QFuture<NetworkResult<Value>> future)
{
    if (!QTest::qWaitFor([&] { return future.isFinished(); }, 10'000))
        return tl::unexpected(NetworkError{NetworkError::Kind::noNetworkError, QStringLiteral("no end")});
    return future.result();
}

#pragma once

#include "NetworkError.h"

#include "TovuUtils/Json.h"
#include "system/Network/HttpClient.h"

#include <QtConcurrentRun>

// What a service answered. The body counts, not the status.
template<class Answer>
NetworkResult<Answer> readAnswer(const HttpResult &result)
{
    if (!result) {
        const bool cancelled = result.error().code == HttpError::Cancelled;
        return tl::unexpected(
            NetworkError{cancelled ? NetworkError::Kind::cancelled : NetworkError::Kind::noNetworkError,
                         result.error().message});
    }
    return Json::decode<Answer>(result->body).map_error([&](const JsonError &error) {
        return NetworkError{NetworkError::Kind::apiError, error.text(), result->status, result->body};
    });
}

// The same, but a long answer is read on another thread, so that the window goes on.
template<class Answer>
QFuture<NetworkResult<Answer>> readLongAnswer(const HttpResult &result)
{
    constexpr qsizetype isLong = 200'000; // bytes, some milliseconds of work
    if (!result || result->body.size() < isLong)
        return QtFuture::makeReadyFuture(readAnswer<Answer>(result));
    return QtConcurrent::run([result] { return readAnswer<Answer>(result); });
}

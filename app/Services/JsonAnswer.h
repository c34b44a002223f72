#pragma once

#include "NetworkError.h"

#include "TovuUtils/Json.h"
#include "system/Network/HttpClient.h"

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

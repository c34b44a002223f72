#pragma once

#include <QString>
#include <tl/expected.hpp>

// Why a service outside gave no result. The message is for the log; it never holds an address or a key.
struct NetworkError
{
    enum class Kind {
        apiError,       // the service answered, but not with what was asked for
        noNetworkError, // it didn't answer at all
        cancelled,      // nobody wants the answer any more
    };

    Kind kind = Kind::noNetworkError;
    QString message;
    int statusCode = 0; // of an answer
    QByteArray responseData = {};
    int transportCode = 0; // of an HttpError, when no answer came

    // The one number that events report.
    int code() const { return statusCode != 0 ? statusCode : transportCode; }

    // Tells the developers of it, if anybody collects such reports.
    void report(const QString &name) const;
};

template<class Value>
using NetworkResult = tl::expected<Value, NetworkError>;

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

    // Tells the developers of it, if anybody collects such reports.
    void report(const QString &name) const;
};

template<class Value>
using NetworkResult = tl::expected<Value, NetworkError>;

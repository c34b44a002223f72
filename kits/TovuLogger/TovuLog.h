/*
 * Defines what can be logged: messages with a level and an access, and errors whose description is
 * drawn from several kinds of failure. Both carry the place of the call that made them, which a
 * default argument picks up without the caller's doing.
 */
#pragma once

#include <QString>
#include <exception>
#include <source_location>

// The order matters: thresholds are compared with < and >=, so a new level has to stand at its
// rank.
enum class TovuLoggerLogLevel { Debug, Info, Notice, Error, Fault };

// Where an entry was made.
struct TovuLogPlace
{
    QString currentThread; // "main", the thread's name, or its address
    QString fileName;      // folder and file: "TovuUtils/Dates.cpp"
    QString functionName;
    int lineNumber = 0;

    static TovuLogPlace of(const std::source_location &location);
};

// A message for the log: logger.log(TovuLog::info("Photos deleted", TovuLog::Access::Public)).
// What is private (names, ids, anything typed) is not shown in production.
struct TovuLog
{
    enum class Access { Private, Public };
    using Location = std::source_location;

    QString message;
    Access access = Access::Private;
    TovuLoggerLogLevel logLevel = TovuLoggerLogLevel::Info;
    TovuLogPlace metadata;

    // A default argument is evaluated at the call, so current() gives the caller's file and line.
    // A helper that wraps these functions has to take a location and pass it on, or all its
    // entries point to the helper.
    static TovuLog debug(const QString &message, Access access,
                         const Location &location = Location::current());
    static TovuLog info(const QString &message, Access access,
                        const Location &location = Location::current());
    static TovuLog notice(const QString &message, Access access,
                          const Location &location = Location::current());
    static TovuLog error(const QString &message, Access access,
                         const Location &location = Location::current());
    static TovuLog fault(const QString &message, Access access,
                         const Location &location = Location::current());
};

// A failure for the log: logger.log(TovuError(result.error())).
struct TovuError
{
    using Location = std::source_location;

    QString description;
    TovuLoggerLogLevel logLevel = TovuLoggerLogLevel::Error;
    TovuLogPlace metadata;

    template<class Failure>
    explicit TovuError(const Failure &failure, const Location &location = Location::current())
        : description(describe(failure)), metadata(TovuLogPlace::of(location))
    {
    }

    template<class Failure>
    static TovuError fault(const Failure &failure, const Location &location = Location::current())
    {
        // The location is handed on; left to its default, it would name this line instead of the
        // caller's.
        TovuError error(failure, location);
        error.logLevel = TovuLoggerLogLevel::Fault;
        return error;
    }

private:
    // The overloads of describe() are chosen at compile time by what the failure offers: a string,
    // an exception, a message member or a text() method. A type that has both message and text()
    // is ambiguous and doesn't compile, nor does one that fits none.
    static QString describe(const QString &description) { return description; }
    static QString describe(const std::exception &exception) { return QString::fromUtf8(exception.what()); }
    template<class Failure>
        requires requires(const Failure &failure) { QString(failure.message); }
    static QString describe(const Failure &failure)
    {
        return failure.message;
    }
    template<class Failure>
        requires requires(const Failure &failure) { QString(failure.text()); }
    static QString describe(const Failure &failure)
    {
        return failure.text();
    }
};

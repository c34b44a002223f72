/*
 * Builds log entries and notes where they come from. The five level functions go through made(),
 * which takes the place from TovuLogPlace::of() at once, on the thread that logs.
 */
#include "TovuLog.h"

#include <QCoreApplication>
#include <QThread>

namespace {

QString threadLabel()
{
    // This has to run while the entry is made: the destinations are called on another thread,
    // whose name would say nothing about the caller.
    const QThread *thread = QThread::currentThread();
    const QCoreApplication *application = QCoreApplication::instance();
    // Before there is an application object, no thread can be compared with its own, so each
    // counts as "main".
    if (!application || thread == application->thread())
        return QStringLiteral("main");
    if (!thread->objectName().isEmpty())
        return thread->objectName();
    return QStringLiteral("0x%1").arg(quintptr(thread), 0, 16);
}

TovuLog made(const QString &message, TovuLog::Access access, TovuLoggerLogLevel level,
             const std::source_location &location)
{
    return {message, access, level, TovuLogPlace::of(location)};
}

} // namespace

TovuLogPlace TovuLogPlace::of(const std::source_location &location)
{
    // Keeps the last two parts of the path: "/src/kits/TovuUtils/Dates.cpp" becomes
    // "TovuUtils/Dates.cpp".
    return {threadLabel(), QString::fromUtf8(location.file_name()).section(QLatin1Char('/'), -2),
            QString::fromUtf8(location.function_name()), int(location.line())};
}

TovuLog TovuLog::debug(const QString &message, Access access, const Location &location)
{
    return made(message, access, TovuLoggerLogLevel::Debug, location);
}

TovuLog TovuLog::info(const QString &message, Access access, const Location &location)
{
    return made(message, access, TovuLoggerLogLevel::Info, location);
}

TovuLog TovuLog::notice(const QString &message, Access access, const Location &location)
{
    return made(message, access, TovuLoggerLogLevel::Notice, location);
}

TovuLog TovuLog::error(const QString &message, Access access, const Location &location)
{
    return made(message, access, TovuLoggerLogLevel::Error, location);
}

TovuLog TovuLog::fault(const QString &message, Access access, const Location &location)
{
    return made(message, access, TovuLoggerLogLevel::Fault, location);
}

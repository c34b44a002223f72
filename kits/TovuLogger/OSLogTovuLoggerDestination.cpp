/*
 * Formats log entries and errors as single lines and hands them to a write function, by default
 * the system log's. Both log() methods decide on the text and leave the rest to write(), which
 * adds the symbol, the prefixes, the thread and the place.
 */
#include "OSLogTovuLoggerDestination.h"

#include "LogLevels.h"
#include "TovuUtils/ApplicationEnvironment.h"

namespace {

// The levels map one to one; Fault takes the return after the switch.
SystemLog::Severity severity(TovuLoggerLogLevel level)
{
    switch (level) {
    case TovuLoggerLogLevel::Debug:
        return SystemLog::Severity::Debug;
    case TovuLoggerLogLevel::Info:
        return SystemLog::Severity::Info;
    case TovuLoggerLogLevel::Notice:
        return SystemLog::Severity::Notice;
    case TovuLoggerLogLevel::Error:
        return SystemLog::Severity::Error;
    case TovuLoggerLogLevel::Fault:
        break;
    }
    return SystemLog::Severity::Fault;
}

} // namespace

OSLogTovuLoggerDestination::OSLogTovuLoggerDestination(TovuLoggerLogLevel logLevel, Write write)
    : m_logLevel(logLevel), m_write(std::move(write)),
      m_showsPrivate(ApplicationEnvironment::current() != ApplicationEnvironment::Production)
{
}

void OSLogTovuLoggerDestination::log(const TovuLog &entry, const TovuLoggerMetadata &metadata)
{
    const bool shown = m_showsPrivate || entry.access == TovuLog::Access::Public;
    // Only the message is replaced: level, thread, file and function of a private entry are still
    // written.
    write(entry.logLevel, shown ? entry.message : QStringLiteral("<private>"), metadata);
}

void OSLogTovuLoggerDestination::log(const TovuError &error, const TovuLoggerMetadata &metadata)
{
    write(error.logLevel, error.description, metadata);
}

void OSLogTovuLoggerDestination::write(TovuLoggerLogLevel level, const QString &text,
                                       const TovuLoggerMetadata &metadata)
{
    // The thread was noted when the entry was made, so the line names the caller's thread and not
    // the one that writes. The file name comes with its folder, of which the line keeps just the
    // last part: "TovuUtils/Dates.cpp" becomes "Dates.cpp".
    const TovuLogPlace &place = metadata.place;
    // One arg() for all: a "%1" in a message stays as it is.
    m_write(severity(level), QStringLiteral("%1 %2 - [%3] [THREAD %4] [%5:%6 %7] > %8")
                                 .arg(metadata.modulePrefix, LogLevels::emoji(level), metadata.logPrefix,
                                      place.currentThread, place.fileName.section(QLatin1Char('/'), -1),
                                      QString::number(place.lineNumber), place.functionName, text));
}

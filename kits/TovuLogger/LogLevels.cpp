/*
 * Maps each log level to a symbol and to a lowercase word. Neither switch has a default, so that a
 * compiler can warn when a level is added and not handled here.
 */
#include "LogLevels.h"

QString LogLevels::emoji(TovuLoggerLogLevel level)
{
    switch (level) {
    case TovuLoggerLogLevel::Debug:
        return QStringLiteral("🛠️");
    case TovuLoggerLogLevel::Info:
        return QStringLiteral("ℹ️");
    case TovuLoggerLogLevel::Notice:
        return QStringLiteral("⚠️");
    case TovuLoggerLogLevel::Error:
        return QStringLiteral("‼️");
    case TovuLoggerLogLevel::Fault:
        // Fault leaves the switch for the return below, which gives every path a result.
        break;
    }
    return QStringLiteral("💥");
}

QString LogLevels::name(TovuLoggerLogLevel level)
{
    switch (level) {
    case TovuLoggerLogLevel::Debug:
        return QStringLiteral("debug");
    case TovuLoggerLogLevel::Info:
        return QStringLiteral("info");
    case TovuLoggerLogLevel::Notice:
        return QStringLiteral("notice");
    case TovuLoggerLogLevel::Error:
        return QStringLiteral("error");
    case TovuLoggerLogLevel::Fault:
        break;
    }
    return QStringLiteral("fault");
}

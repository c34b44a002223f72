/*
 * Writes lines to syslog and, if stderr is a terminal, there as well.
 */
#include "SystemLog.h"

#include <cstdio>
#include <syslog.h>
#include <unistd.h>

namespace {

int priority(SystemLog::Severity severity)
{
    switch (severity) {
    case SystemLog::Severity::Debug:
        return LOG_DEBUG;
    case SystemLog::Severity::Info:
        return LOG_INFO;
    case SystemLog::Severity::Notice:
        return LOG_NOTICE;
    case SystemLog::Severity::Error:
        return LOG_ERR;
    case SystemLog::Severity::Fault:
        // Left without a default, so that a compiler can warn of a new severity.
        break;
    }
    return LOG_CRIT;
}

} // namespace

void SystemLog::write(Severity severity, const QString &line)
{
    // A static is initialised once, even with several threads, so openlog() runs before the first
    // line.
    static const bool opened = [] {
        openlog("nomivo", LOG_PID, LOG_USER);
        return true;
    }();
    Q_UNUSED(opened)
    const QByteArray text = line.toUtf8();
    // Through "%s", a percent sign in the text stays text.
    syslog(priority(severity), "%s", text.constData());
    if (isatty(STDERR_FILENO))
        std::fprintf(stderr, "%s\n", text.constData());
}

#pragma once

#include "TovuLogger.h"

class CrashReporter;

// Leaves messages with the crash reporter: as breadcrumbs from one level on, as reports from another. Errors
// are always reported. What is private stays out. For programs that want it: Nomivo logs to the system alone.
class CrashLogDestination : public TovuLoggerDestinationDescriptor
{
public:
    CrashLogDestination(TovuLoggerLogLevel breadcrumbLogLevel, TovuLoggerLogLevel errorNotificationLogLevel,
                        CrashReporter &reporter);

    TovuLoggerLogLevel logLevel() const override;
    void log(const TovuLog &entry, const TovuLoggerMetadata &metadata) override;
    void log(const TovuError &error, const TovuLoggerMetadata &metadata) override;

private:
    TovuLoggerLogLevel m_breadcrumbLogLevel;
    TovuLoggerLogLevel m_errorNotificationLogLevel;
    CrashReporter &m_reporter;
};

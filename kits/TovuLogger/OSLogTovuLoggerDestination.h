#pragma once

#include "TovuLogger.h"

#include "system/Log/SystemLog.h"

#include <functional>

// Writes to the log of the computer, one line an entry:
// "🥗 ℹ️ - [Nomivo] [THREAD main] [Home.cpp:12 refresh()] > Photos deleted"
class OSLogTovuLoggerDestination : public TovuLoggerDestinationDescriptor
{
public:
    using Write = std::function<void(SystemLog::Severity, const QString &line)>;

    explicit OSLogTovuLoggerDestination(TovuLoggerLogLevel logLevel, Write write = SystemLog::write);

    TovuLoggerLogLevel logLevel() const override { return m_logLevel; }
    void log(const TovuLog &entry, const TovuLoggerMetadata &metadata) override;
    void log(const TovuError &error, const TovuLoggerMetadata &metadata) override;

private:
    void write(TovuLoggerLogLevel level, const QString &text, const TovuLoggerMetadata &metadata);

    TovuLoggerLogLevel m_logLevel;
    Write m_write;
    bool m_showsPrivate;
};

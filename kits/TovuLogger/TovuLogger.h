#pragma once

#include "TovuLog.h"

#include <QList>
#include <memory>

// What a module logs with. A module may be given none and then logs nothing.
class TovuLoggerDescriptor
{
public:
    virtual ~TovuLoggerDescriptor() = default;
    // From any thread. Only a fault waits until it is written.
    virtual void log(const TovuLog &entry) = 0;
    virtual void log(const TovuError &error) = 0;
};

// An entry on its way to a destination, with what its logger knows.
struct TovuLoggerMetadata
{
    TovuLogPlace place;
    QString mainBundleIdentifier;
    QString moduleBundleIdentifier; // empty for the application itself
    QString modulePrefix;
    QString logPrefix;
};

// Where entries go. Called on one thread, in the order of logging.
class TovuLoggerDestinationDescriptor
{
public:
    virtual ~TovuLoggerDestinationDescriptor() = default;
    // The lowest level it takes.
    virtual TovuLoggerLogLevel logLevel() const = 0;
    virtual void log(const TovuLog &entry, const TovuLoggerMetadata &metadata) = 0;
    virtual void log(const TovuError &error, const TovuLoggerMetadata &metadata) = 0;
};

using TovuLoggerDestinations = QList<std::shared_ptr<TovuLoggerDestinationDescriptor>>;

struct TovuLoggerConfiguration
{
    TovuLoggerDestinations additionalLogDestinations = {};
    QString bundleIdentifier = {};
    QString modulePrefix = {};                                    // first on every line: "🥗"
    TovuLoggerLogLevel moduleLogLevel = TovuLoggerLogLevel::Info; // the lowest level the module logs
    QString moduleLogPrefix = {};                                 // in brackets on every line: "Nomivo"
};

// Makes a logger for each module. What they log is written by one thread; when the factory and its loggers
// are gone, everything is written.
class TovuLoggerFactory
{
public:
    explicit TovuLoggerFactory(const TovuLoggerDestinations &destinations);
    ~TovuLoggerFactory();

    std::shared_ptr<TovuLoggerDescriptor> makeLogger(const TovuLoggerConfiguration &configuration) const;

private:
    TovuLoggerDestinations m_destinations;
    std::shared_ptr<class LogWriter> m_writer;
};

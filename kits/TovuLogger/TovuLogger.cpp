/*
 * Makes loggers that filter entries by level and pass them to their destinations on a background
 * thread. All loggers of one factory share its writer, so their entries keep a common order. The
 * module's level is checked on the caller's thread and each destination's own level on the
 * writer's, where the destinations do their work.
 */
#include "TovuLogger.h"

#include <QCoreApplication>
#include <QThread>
#include <QThreadPool>
#include <algorithm>

// One thread, so that all is written in its order.
class LogWriter : public QThreadPool
{
public:
    LogWriter() { setMaxThreadCount(1); }
};

namespace {

class TovuLoggerImplementation : public TovuLoggerDescriptor
{
public:
    TovuLoggerImplementation(const TovuLoggerConfiguration &configuration,
                             TovuLoggerDestinations destinations, std::shared_ptr<LogWriter> writer)
        : m_level(configuration.moduleLogLevel), m_destinations(std::move(destinations)),
          m_writer(std::move(writer))
    {
        // Read once, so the application's name has to be set before the logger is made. Without
        // one the module stands in for it. The module's own field is filled only if the two
        // differ, so no identifier appears twice.
        const QString application = QCoreApplication::applicationName();
        const QString module = configuration.bundleIdentifier;
        m_metadata.mainBundleIdentifier = application.isEmpty() ? module : application;
        if (module != m_metadata.mainBundleIdentifier)
            m_metadata.moduleBundleIdentifier = module;
        m_metadata.modulePrefix = configuration.modulePrefix;
        m_metadata.logPrefix = configuration.moduleLogPrefix;
    }

    void log(const TovuLog &entry) override { pass(entry); }
    void log(const TovuError &error) override { pass(error); }

private:
    template<class Entry>
    void pass(const Entry &entry)
    {
        if (entry.logLevel < m_level)
            return;
        TovuLoggerMetadata metadata = m_metadata;
        metadata.place = entry.metadata;
        // Everything is captured by value: the caller's entry, and even the logger, may be gone
        // when the task runs.
        m_writer->start([destinations = m_destinations, entry, metadata] {
            for (const auto &destination : destinations) {
                // With the module at Info and a destination at Error, a Notice gets as far as here
                // but isn't written there.
                if (entry.logLevel >= destination->logLevel())
                    destination->log(entry, metadata);
            }
        });
        // The program may not live much longer. A destination that logs itself would wait for itself.
        if (entry.logLevel == TovuLoggerLogLevel::Fault && !m_writer->contains(QThread::currentThread()))
            m_writer->waitForDone();
    }

    TovuLoggerLogLevel m_level;
    TovuLoggerDestinations m_destinations;
    // Held by the factory and by each of its loggers. When the last one lets go, the pool's
    // destructor waits for the tasks that are left.
    std::shared_ptr<LogWriter> m_writer;
    TovuLoggerMetadata m_metadata;
};

} // namespace

TovuLoggerFactory::TovuLoggerFactory(const TovuLoggerDestinations &destinations)
    : m_destinations(destinations), m_writer(std::make_shared<LogWriter>())
{
}

TovuLoggerFactory::~TovuLoggerFactory() = default;

std::shared_ptr<TovuLoggerDescriptor>
TovuLoggerFactory::makeLogger(const TovuLoggerConfiguration &configuration) const
{
    // The factory's destinations come first, then those of this module, and each entry visits them
    // in that order.
    return std::make_shared<TovuLoggerImplementation>(
        configuration, m_destinations + configuration.additionalLogDestinations, m_writer);
}

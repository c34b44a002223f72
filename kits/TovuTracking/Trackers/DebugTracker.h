/*
 * Keeps reports as text where other trackers send them to a service. Each override builds a line
 * and hands it to output(), so the history and the logger get the same lines in the order of the
 * calls.
 */
#pragma once

#include "Tracker.h"

#include "TovuLogger/TovuLogger.h"

#include <QStringList>

// Only the number of types counts; output() does not look at which they are.
enum class TovuDebugTrackerDebugType { console };

// Tracks nothing: writes a readable line for everything that is reported.
class DebugTracker : public TovuTrackerBaseDescriptor
{
public:
    // A line goes to the logger once for each of the types.
    explicit DebugTracker(QList<TovuDebugTrackerDebugType> debugTypes = {},
                          std::shared_ptr<TovuLoggerDescriptor> logger = {})
        : m_debugTypes(std::move(debugTypes)), m_logger(std::move(logger))
    {
    }

    // The last lines, the oldest first.
    const QStringList &debugMessagesHistory() const { return m_history; }

    void setUserIdentifier(const std::optional<QString> &identifier) override;
    void track(const QString &eventName, const std::optional<QJsonObject> &parameters) override;
    void trackConversion(const QString &eventName) override;
    void trackAdRevenue(const TovuTrackingAdRevenueEvent &event,
                        const std::optional<QJsonObject> &parameters) override;
    void attAuthorizationStatusDidChange(TrackingAuthorizationStatus status) override;
    void refreshATTAuthorizationStatus(TrackingAuthorizationStatus status) override;
    void didReceiveConversionData(const QJsonObject &data) override;
    void didFailConversionData(const QString &problem) override;
    void setUserProperty(const QString &name, const QJsonValue &value) override;
    void appendUserProperty(const QString &name, const QJsonValue &value) override;
    void removeUserProperty(const QString &name) override;

private:
    // The one place that adds to the history, and so the one that keeps its limit.
    void output(const QString &line);

    // Empty by default, and then a given logger stays silent.
    QList<TovuDebugTrackerDebugType> m_debugTypes;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
    // debugMessagesHistory() returns a reference to this list, so what a caller sees through it
    // changes with later reports. A fixed state needs a copy.
    QStringList m_history;
};

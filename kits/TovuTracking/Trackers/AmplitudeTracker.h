/*
 * Maps each kind of property change to an operation name and leaves the rest to identify() and
 * send(). The user identifier is held here and added to the entries sent after it was set, so it
 * has to come before the events that belong to that user.
 */
#pragma once

#include "EventSink.h"
#include "Tracker.h"

// For product analytics: events, and what is known about the user.
class TovuAmplitudeTracker : public TovuTrackerBaseDescriptor
{
public:
    // Takes over the sink, which must not be null, as send() uses it unchecked.
    explicit TovuAmplitudeTracker(std::unique_ptr<EventSink> service) : m_service(std::move(service)) {}

    void setUserIdentifier(const std::optional<QString> &identifier) override { m_user = identifier; }
    void track(const QString &eventName, const std::optional<QJsonObject> &parameters) override;

    void setUserProperty(const QString &name, const QJsonValue &value) override
    {
        identify("$set", name, value);
    }
    void appendUserProperty(const QString &name, const QJsonValue &value) override
    {
        identify("$append", name, value);
    }
    // Removing needs no value; "-" only fills the place that identify() has for one.
    void removeUserProperty(const QString &name) override { identify("$unset", name, "-"); }
    void incrementUserProperty(const QString &name, const QJsonValue &number) override
    {
        identify("$add", name, number);
    }

    void attAuthorizationStatusDidChange(TrackingAuthorizationStatus status) override;
    // Sets the property only, whereas attAuthorizationStatusDidChange() also tracks an event.
    void refreshATTAuthorizationStatus(TrackingAuthorizationStatus status) override;
    void didReceiveConversionData(const QJsonObject &data) override;

private:
    void identify(const char *operation, const QString &property, const QJsonValue &value);
    void send(QJsonObject entry);

    std::unique_ptr<EventSink> m_service;
    std::optional<QString> m_user;
};

/*
 * Hears about the user identifier, conversions, ad revenue and the tracking authorization; plain
 * events, user properties and conversion data fall through to the empty methods of the base class.
 */
#pragma once

#include "EventSink.h"
#include "Tracker.h"

// For app analytics: conversions, advertising revenue and the user's consent.
class TovuFirebaseAnalyticsTracker : public TovuTrackerBaseDescriptor
{
public:
    explicit TovuFirebaseAnalyticsTracker(std::unique_ptr<EventSink> service) : m_service(std::move(service))
    {
    }

    void setUserIdentifier(const std::optional<QString> &identifier) override;
    void trackConversion(const QString &eventName) override;
    void trackAdRevenue(const TovuTrackingAdRevenueEvent &event,
                        const std::optional<QJsonObject> &parameters) override;
    void attAuthorizationStatusDidChange(TrackingAuthorizationStatus status) override;
    void refreshATTAuthorizationStatus(TrackingAuthorizationStatus status) override;

private:
    // Owned by this tracker alone, so the sink ends together with it.
    std::unique_ptr<EventSink> m_service;
};

#pragma once

#include "AdRevenue.h"

#include <QJsonObject>
#include <optional>

// The user's answer to being followed across applications.
enum class TrackingAuthorizationStatus { notDetermined, restricted, denied, authorized };
QString rawText(TrackingAuthorizationStatus status);

// Hands what the application reports to one outside client. A tracker overrides what it takes part in.
class TovuTrackerBaseDescriptor
{
public:
    virtual ~TovuTrackerBaseDescriptor() = default;

    virtual void setUserIdentifier(const std::optional<QString> &) {}

    // Events of a name alone come without parameters, others with a possibly empty object.
    virtual void track(const QString & /*eventName*/, const std::optional<QJsonObject> & /*parameters*/) {}
    virtual void trackConversion(const QString & /*eventName*/) {}
    virtual void trackAdRevenue(const TovuTrackingAdRevenueEvent &,
                                const std::optional<QJsonObject> & /*parameters*/)
    {
    }
    virtual void trackAdDisplayed() {}

    virtual void attAuthorizationStatusDidChange(TrackingAuthorizationStatus) {}
    virtual void refreshATTAuthorizationStatus(TrackingAuthorizationStatus) {}

    virtual void didReceiveConversionData(const QJsonObject &) {}
    virtual void didFailConversionData(const QString & /*problem*/) {}

    virtual void setUserProperty(const QString & /*name*/, const QJsonValue &) {}
    virtual void appendUserProperty(const QString & /*name*/, const QJsonValue &) {}
    virtual void removeUserProperty(const QString & /*name*/) {}
    virtual void incrementUserProperty(const QString & /*name*/, const QJsonValue & /*number*/) {}
};

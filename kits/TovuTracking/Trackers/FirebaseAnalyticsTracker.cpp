/*
 * Turns reports into entries with the names and values this service expects: events with
 * underscores, ad impressions and consent. The user is sent as an entry of its own, not added to
 * each event.
 */
#include "FirebaseAnalyticsTracker.h"

void TovuFirebaseAnalyticsTracker::setUserIdentifier(const std::optional<QString> &identifier)
{
    // Without an identifier the key is still sent, with null, so that the entry tells of the
    // change.
    m_service->send({{"user", identifier ? QJsonValue(*identifier) : QJsonValue()}});
}

void TovuFirebaseAnalyticsTracker::trackConversion(const QString &eventName)
{
    // Firebase allows no spaces in event names: "buy premium" becomes "buy_premium". The copy is
    // needed because replace() changes the text in place.
    m_service->send({{"event", QString(eventName).replace(u' ', u'_')}});
}

void TovuFirebaseAnalyticsTracker::trackAdRevenue(const TovuTrackingAdRevenueEvent &event,
                                                  const std::optional<QJsonObject> &parameters)
{
    // That network reports its own revenue.
    if (event.mediationNetwork == TovuTrackingAdRevenueMediationNetwork::googleAdMob)
        return;
    // The caller's parameters come first, so the values below win where a key is equal.
    QJsonObject values = parameters.value_or(QJsonObject());
    // Fixed, because AdMob has returned above and AppLovin is the only other network.
    values.insert(QStringLiteral("ad_platform"), QStringLiteral("AppLovin"));
    values.insert(QStringLiteral("ad_unit_name"), event.adIdentifier);
    values.insert(QStringLiteral("ad_source"), event.monetizationNetwork);
    values.insert(QStringLiteral("value"), event.eventRevenue);
    values.insert(QStringLiteral("currency"), event.currencyCode);
    values.insert(QStringLiteral("ad_format"), event.adFormat.rawValue);
    m_service->send({{"event", "ad_impression"}, {"properties", values}});
}

void TovuFirebaseAnalyticsTracker::attAuthorizationStatusDidChange(TrackingAuthorizationStatus status)
{
    // A change is sent as consent alone, without an event.
    refreshATTAuthorizationStatus(status);
}

void TovuFirebaseAnalyticsTracker::refreshATTAuthorizationStatus(TrackingAuthorizationStatus status)
{
    // No answer yet is not a refusal, so nothing is sent until there is one.
    if (status == TrackingAuthorizationStatus::notDetermined)
        return;
    const QString ads = status == TrackingAuthorizationStatus::authorized ? QStringLiteral("granted")
                                                                          : QStringLiteral("denied");
    // The answer decides about advertising only: a refusal gives "denied" for the three ad keys,
    // while "analytics_storage" stays "granted".
    m_service->send({{"consent", QJsonObject{{"analytics_storage", "granted"},
                                             {"ad_storage", ads},
                                             {"ad_personalization", ads},
                                             {"ad_user_data", ads}}}});
}

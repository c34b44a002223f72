/*
 * Sends conversions, advertisements and application starts as JSON entries. All of them pass
 * through send(), which adds the application's identifier and, if one is set, the user.
 */
#include "AppsFlyerTracker.h"

#include "system/Application/AppLifecycle.h"

TovuAppsFlyerTracker::TovuAppsFlyerTracker(std::unique_ptr<EventSink> service,
                                           const QString &appStoreIdentifier)
    : m_service(std::move(service)), m_appStoreIdentifier(appStoreIdentifier)
{
    // Every activation sends a start, not just the first. With this tracker as the context, the
    // connection ends when it is destroyed.
    if (AppLifecycle::exists())
        connect(&AppLifecycle::shared(), &AppLifecycle::didBecomeActive, this,
                [this] { send({{"start", true}}); });
}

void TovuAppsFlyerTracker::send(QJsonObject entry)
{
    entry.insert(QStringLiteral("application"), m_appStoreIdentifier);
    if (m_user)
        entry.insert(QStringLiteral("user"), *m_user);
    m_service->send(entry);
}

void TovuAppsFlyerTracker::trackConversion(const QString &eventName)
{
    send({{"event", eventName}});
}

void TovuAppsFlyerTracker::trackAdRevenue(const TovuTrackingAdRevenueEvent &event,
                                          const std::optional<QJsonObject> &parameters)
{
    // Whatever is not AdMob gets the number 3, so another network in the enumeration needs a case
    // of its own here.
    const bool adMob = event.mediationNetwork == TovuTrackingAdRevenueMediationNetwork::googleAdMob;
    QJsonObject entry{{"ad revenue", QJsonObject{{"network", event.monetizationNetwork},
                                                 {"mediation", adMob ? 1 : 3}, // the service's own numbers
                                                 {"currency", event.currencyCode},
                                                 {"revenue", event.eventRevenue}}}};
    // The parameters stand beside the revenue object, not in it, so equal names do not clash.
    if (parameters)
        entry.insert(QStringLiteral("properties"), *parameters);
    send(entry);
}

void TovuAppsFlyerTracker::trackAdDisplayed()
{
    // The empty object keeps the "properties" key in the entry; trackConversion() sends none.
    send({{"event", "ad_displayed"}, {"properties", QJsonObject()}});
}

/*
 * Turns reports into JSON entries for the sink. Events go through track() and changes of user
 * properties through identify(); both end in send(), which adds the time and the user. Conversion
 * data uses both ways.
 */
#include "AmplitudeTracker.h"

#include "ConversionData.h"

#include "system/Time/Clock.h"

void TovuAmplitudeTracker::send(QJsonObject entry)
{
    // The time of the call, so that the entry keeps it however late it is delivered.
    entry.insert(QStringLiteral("time"), Clock::now().toUTC().toString(Qt::ISODateWithMs));
    if (m_user)
        entry.insert(QStringLiteral("user"), *m_user);
    m_service->send(entry);
}

void TovuAmplitudeTracker::track(const QString &eventName, const std::optional<QJsonObject> &parameters)
{
    QJsonObject entry{{"event", eventName}};
    if (parameters)
        entry.insert(QStringLiteral("properties"), *parameters);
    send(entry);
}

void TovuAmplitudeTracker::identify(const char *operation, const QString &property, const QJsonValue &value)
{
    // For example, "$add" with "exports" and 1 gives {"identify": {"$add": {"exports": 1}}}.
    send({{"identify", QJsonObject{{operation, QJsonObject{{property, value}}}}}});
}

void TovuAmplitudeTracker::attAuthorizationStatusDidChange(TrackingAuthorizationStatus status)
{
    // The property goes to the sink before the event that tells of the change.
    refreshATTAuthorizationStatus(status);
    track(QStringLiteral("answer att authorization"), QJsonObject{{"status", rawText(status)}});
}

void TovuAmplitudeTracker::refreshATTAuthorizationStatus(TrackingAuthorizationStatus status)
{
    setUserProperty(QStringLiteral("att authorization status"), rawText(status));
}

void TovuAmplitudeTracker::didReceiveConversionData(const QJsonObject &data)
{
    using namespace TovuTrackingConversionDataKey;
    const QJsonValue status = data[afStatusKey];
    // Without a status as text nothing is sent, not even a campaign that may be in the data.
    if (!status.isString())
        return;
    // The comparison is exact: "Organic" gives true, and any other text, "organic" too, gives
    // false.
    setUserProperty(QStringLiteral("is organic"),
                    status.toString() == TovuTrackingConversionDataValue::afStatusOrganicValue);

    // The first campaign that brought the user stays for good.
    QJsonObject properties{{"status", status}};
    if (const QJsonValue campaign = data[afCampaignKey]; campaign.isString()) {
        identify("$setOnce", QStringLiteral("campaign source"), campaign);
        properties.insert(QStringLiteral("campaign"), campaign);
    }
    if (const QJsonValue source = data[afMediaSourceKey]; source.isString()) {
        identify("$setOnce", QStringLiteral("media source"), source);
        properties.insert(QStringLiteral("media_source"), source);
    }
    // A missing flag, or one that is not a boolean, such as 1, counts as false. The properties
    // above are set all the same; only the event is left out.
    if (data[afIsFirstLaunchKey].toBool())
        track(QStringLiteral("receive conversion data"), properties);
}

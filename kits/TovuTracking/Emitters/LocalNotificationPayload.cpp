/*
 * Gathers the tracking parameters in an object of their own under a single key of the user info,
 * where the notifications emitter looks after a click.
 */
#include "LocalNotificationPayload.h"

QJsonObject TovuTrackingLocalNotificationPayloadHelper::payload(QJsonObject userInfo, const QString &name,
                                                                const QString &category,
                                                                const std::optional<QString> &source,
                                                                const QJsonObject &additionalParameters)
{
    QJsonObject parameters{{notificationNameKey, name}, {notificationCategoryKey, category}};
    if (source)
        parameters.insert(QLatin1StringView(notificationSourceKey), *source);
    // insert() replaces the value of an equal key, so these have to come last.
    for (auto entry = additionalParameters.begin(); entry != additionalParameters.end(); ++entry)
        parameters.insert(entry.key(), entry.value());
    // Replaces tracking parameters that were there already; the other keys of the user info stay.
    userInfo.insert(QLatin1StringView(trackingParametersKey), parameters);
    return userInfo;
}

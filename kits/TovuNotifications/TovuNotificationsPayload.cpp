/*
 * Reads the link and the tracking values from a notification's user info; what is missing or
 * unusable leaves its optional empty.
 */
#include "TovuNotificationsPayload.h"

TovuNotificationsPayload::TovuNotificationsPayload(const QJsonObject &userInfo)
{
    const auto text = [](const QJsonValue &value) {
        return value.isString() ? std::optional(value.toString()) : std::nullopt;
    };
    const QUrl link(userInfo[u"launchUrl"].toString(), QUrl::StrictMode);
    if (link.isValid() && !link.isEmpty())
        deepLinkURL = link;
    const QJsonObject parameters = userInfo[u"tovutracking_parameters"].toObject();
    const auto type = text(parameters[u"type"]);
    const auto source = text(parameters[u"source"]);
    // Without both type and source there is no tracking; id and name may be missing.
    if (type && source)
        tracking = {text(parameters[u"id"]), text(parameters[u"name"]), *type, *source};
}

#pragma once

#include <QJsonObject>
#include <QString>
#include <optional>

// What a notification of our own carries, so that a click on it can be reported.
namespace TovuTrackingLocalNotificationPayloadHelper {

inline constexpr const char *trackingParametersKey = "tovutracking_parameters";
inline constexpr const char *notificationNameKey = "notification_name";
inline constexpr const char *notificationCategoryKey = "notification_category";
inline constexpr const char *notificationSourceKey = "notification_source";
inline constexpr const char *appSource = "app";

// Adds the tracking parameters to the user info. The additional ones win over the first three.
QJsonObject payload(QJsonObject userInfo, const QString &name, const QString &category,
                    const std::optional<QString> &source = {}, const QJsonObject &additionalParameters = {});

} // namespace TovuTrackingLocalNotificationPayloadHelper

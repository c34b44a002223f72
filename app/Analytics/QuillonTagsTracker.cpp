/*
 * Filters user properties by a fixed list of names and passes the matching ones to the push
 * service as tags, converting JSON values to the types a tag can hold.
 */
#include "QuillonTagsTracker.h"

#include "UserProperty.h"

#include "TovuNotifications/TovuNotificationsService.h"

namespace {

bool isTag(const QString &name)
{
    using namespace UserProperty;
    static const QStringList tags = [] {
        QStringList names;
        for (const TovuUserProperty &property : {gender, mainGoal, foodDiet, activityLevel, measurementSystem,
                                                 notificationAuthorization, timeToGoal})
            names.append(QString::fromLatin1(property.name));
        return names;
    }();
    return tags.contains(name);
}

} // namespace

void QuillonTagsTracker::setUserProperty(const QString &name, const QJsonValue &value)
{
    std::optional<TovuNotificationsTagValue> tag;
    if (value.isBool())
        tag = value.toBool();
    else if (value.isDouble())
        tag = value.toDouble();
    else if (value.isString())
        tag = value.toString();
    // Null, arrays and objects leave the tag unset, and then a tag set earlier stays as it was.
    if (!tag || !isTag(name))
        return;
    // Queued, so the service is called in its own thread whichever thread this runs in. That
    // happens after this method has returned, which is why name and tag are captured by copy.
    QMetaObject::invokeMethod(
        &m_notifications, [&service = m_notifications, name, tag] { service.setTag(name, *tag); },
        Qt::QueuedConnection);
}

void QuillonTagsTracker::removeUserProperty(const QString &name)
{
    if (isTag(name)) {
        QMetaObject::invokeMethod(
            &m_notifications, [&service = m_notifications, name] { service.removeTag(name); },
            Qt::QueuedConnection);
    }
}

#pragma once

#include "TovuTracking/Trackers/Tracker.h"

class TovuNotificationsServiceDescriptor;

// Repeats some of what is known about the user as tags at the push service, which addresses people by them.
class QuillonTagsTracker : public TovuTrackerBaseDescriptor
{
public:
    explicit QuillonTagsTracker(TovuNotificationsServiceDescriptor &notifications)
        : m_notifications(notifications)
    {
    }

    void setUserProperty(const QString &name, const QJsonValue &value) override;
    void removeUserProperty(const QString &name) override;

private:
    TovuNotificationsServiceDescriptor &m_notifications;
};

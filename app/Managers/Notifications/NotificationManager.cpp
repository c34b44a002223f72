/*
 * Translates the notification center's authorization into the application's own status, asks for
 * permission, and keeps the reminders in step with what they depend on. The constructor ties
 * changes of authorization, of reminder times and of the day to rescheduleReminders(). Reminders
 * and goal notifications alike reach the center through schedule().
 */
#include "NotificationManager.h"

#include "Managers/UserManager.h"

#include "Analytics/Event.h"
#include "Analytics/UserProperty.h"
#include "TovuTracking/Emitters/LocalNotificationPayload.h"

#include <QRegularExpression>

namespace {

using Authorization = NotificationCenter::AuthorizationStatus;

const char *analyticsText(NotificationManager::AccessStatus status)
{
    // Both kinds of denial are reported as refused. There is no default case, so the compiler can
    // warn when a new status isn't handled.
    switch (status) {
    case NotificationManager::AccessStatus::undetermined:
        return "undetermined";
    case NotificationManager::AccessStatus::granted:
        return "accepted";
    case NotificationManager::AccessStatus::denied:
    case NotificationManager::AccessStatus::deniedInPopup:
        break;
    }
    return "refused";
}

} // namespace

NotificationManager::NotificationManager(NotificationCenter &center, UserManager &user)
    : m_center(center), m_user(user)
{
    const auto report = [this] {
        setUserProperty(UserProperty::notificationAuthorization, analyticsText(permissionStatus()));
    };
    // Reported once at the start, since the signal tells only of later changes.
    report();
    connect(&center, &NotificationCenter::authorizationStatusChanged, this, [this, report] {
        report();
        // The reminders are laid out anew before listeners hear of the new status.
        rescheduleReminders();
        Q_EMIT permissionStatusChanged();
    });
    connect(&user, &UserManager::reminderTimesChanged, this, &NotificationManager::rescheduleReminders);
    // They reach some days ahead, and a program in the tray runs for weeks.
    connect(&Clock::shared(), &Clock::dayChanged, this, &NotificationManager::rescheduleReminders);
}

NotificationManager::AccessStatus NotificationManager::permissionStatus() const
{
    switch (m_center.authorizationStatus()) {
    case Authorization::notDetermined:
        return AccessStatus::undetermined;
    case Authorization::authorized:
    // Provisional counts as granted here, while reminders and goal notifications go out only when
    // fully authorized.
    case Authorization::provisional:
        return AccessStatus::granted;
    case Authorization::denied:
        break;
    }
    return AccessStatus::denied;
}

void NotificationManager::requestPermissionIfNeeded(const std::function<void(AccessStatus)> &completion)
{
    // With the question already answered, the completion runs within this call; otherwise it runs
    // later, when the user has answered.
    if (m_center.authorizationStatus() != Authorization::notDetermined) {
        if (completion)
            completion(permissionStatus());
        rescheduleReminders();
        return;
    }
    // Reminders aren't laid out here, as the constructor has tied that to
    // authorizationStatusChanged. Only this path yields deniedInPopup; asked afterwards,
    // permissionStatus() says denied.
    m_center.requestAuthorization().then(this, [completion](bool granted) {
        if (completion)
            completion(granted ? AccessStatus::granted : AccessStatus::deniedInPopup);
        track(Event::AnswerNotificationAuthorization{.answer = granted});
    });
}

void NotificationManager::grantPermission()
{
    if (m_center.authorizationStatus() != Authorization::notDetermined)
        return;
    m_center.setAuthorizationStatus(Authorization::authorized);
    track(Event::AnswerNotificationAuthorization{.answer = true});
}

void NotificationManager::setupPushOnce()
{
    // The flag is set by the first call even when notifications are denied, so later calls do
    // nothing. Where permission was given before, the request only lays out the reminders.
    if (!std::exchange(m_isSetUp, true) && m_center.authorizationStatus() != Authorization::denied)
        requestPermissionIfNeeded();
}

void NotificationManager::clearDelivered()
{
    m_center.setBadge(false);
    m_center.removeAllDeliveredNotifications();
}

void NotificationManager::schedule(const QString &identifier, const QString &name, const QString &title,
                                   const QString &body, const QDateTime &date, const QString &category)
{
    // The days of a reminder are numbered.
    static const QRegularExpression number(QStringLiteral("\\d+$"));
    // The last argument is the identifier without its closing digits, the same for all days of a
    // reminder: "track_meal_1_3" gives "track_meal_1_", and "dailyGoal_streak" stays whole.
    // remove() changes the string in place, hence the copy.
    m_center.add({identifier, title, body, date,
                  TovuTrackingLocalNotificationPayloadHelper::payload({}, name, category),
                  QString(identifier).remove(number)});
}

/*
 * Keeps one notification per place in the focus list, under an identifier made from that place. No
 * state is held here: isSet asks the notification center each time, and set adds a request only
 * after permission was granted. A place has no meaning without its list, so reminders must go when
 * the list is replaced.
 */
#include "FocusReminders.h"

#include "Managers/Notifications/NotificationManager.h"
#include "system/Notifications/NotificationCenter.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

namespace FocusReminders {

namespace {

QString identifier(int place)
{
    return QStringLiteral("focus_") + QString::number(place);
}

} // namespace

QDateTime nextEvening()
{
    const QDateTime now = Clock::now();
    const QTime evening(20, 0);
    // At 19:59 this is today; at 20:00 sharp it is already tomorrow.
    return LocalTime::at(now.time() < evening ? now.date() : now.date().addDays(1), evening);
}

bool isSet(int place)
{
    const QList<NotificationRequest> waiting = NotificationCenter::shared().pendingRequests();
    return std::any_of(waiting.begin(), waiting.end(), [&](const NotificationRequest &request) {
        return request.identifier == identifier(place);
    });
}

void set(int place, const QString &title, const std::function<void(bool)> &receiver)
{
    using Status = NotificationManager::AccessStatus;
    // Captured by value, so title and receiver outlast this call. The evening is worked out once
    // the answer is there, not when the question was asked.
    NotificationManager::shared().requestPermissionIfNeeded([=](Status status) {
        if (status == Status::granted) {
            NotificationCenter::shared().add({.identifier = identifier(place),
                                              .title = qtTrId("recap.focusCard.title"),
                                              .body = title,
                                              .date = nextEvening()});
        }
        receiver(status == Status::granted);
    });
}

void remove(int place)
{
    NotificationCenter::shared().removePendingRequests(identifier(place));
}

void removeAll()
{
    NotificationCenter::shared().removePendingRequests(QStringLiteral("focus_"));
}

} // namespace FocusReminders

/*
 * Lays out reminders as single dated notifications for the coming days. rescheduleReminders() is
 * the way in, and each helper first removes the pending requests under its identifier prefix, so
 * that running it again replaces them. A reminder that is switched off arrives as an absent time:
 * its requests are removed and none are added. As the dates run out, it has to be called again
 * while days pass.
 */
#include "NotificationManager.h"

#include "Managers/UserManager.h"

#include "TovuUtils/Dates.h"
#include "system/Time/LocalTime.h"

namespace {

constexpr int daysAhead = 10; // besides today
constexpr int welcomeDays = 6;

} // namespace

void NotificationManager::rescheduleReminders()
{
    if (m_center.authorizationStatus() != NotificationCenter::AuthorizationStatus::authorized)
        return;
    scheduleWelcomeNotifications();
    const Reminders reminders = m_user.reminders();
    // Empty meal times are passed instead of skipping the call, which would leave the earlier
    // reminders pending.
    scheduleMealReminders(reminders.beforeMeals ? m_user.userSettings().mealTimes() : MealTimes());
    scheduleDailyReminders(QStringLiteral("morning_"), QStringLiteral("morning reminder"),
                           "notification_morning", reminders.morning);
    scheduleDailyReminders(QStringLiteral("after_dinner_"), QStringLiteral("after dinner reminder"),
                           "notification_afterDinner", reminders.afterDinner);
}

void NotificationManager::scheduleWelcomeNotifications()
{
    const auto registered = m_user.user().registrationDate;
    // For someone registered on the 1st at 15:00 this ends on the 7th at 15:00.
    if (!registered || LocalTime::of(*registered).addDays(welcomeDays) <= Clock::now())
        return;
    m_center.removePendingRequests(QStringLiteral("welcome_"));
    const QDate base = LocalTime::of(*registered).date().addDays(1);
    for (int i = 0; i < welcomeDays; ++i) {
        // Registered on the 1st, base is the 2nd. Numbers 0 and 1 both fall on the 3rd, at 10:00
        // and 12:00, and 2 to 5 follow at noon from the 4th to the 7th.
        const QDateTime date = LocalTime::at(base.addDays(std::max(i, 1)), QTime(i == 0 ? 10 : 12, 0));
        if (date <= Clock::now())
            continue;
        const QByteArray key = "notification_welcome_" + QByteArray::number(i);
        schedule(QStringLiteral("welcome_%1").arg(i), QStringLiteral("welcome %1").arg(i),
                 qtTrId((key + "_title").constData()), qtTrId((key + "_body").constData()), date,
                 QStringLiteral("welcome"));
    }
}

void NotificationManager::scheduleMealReminders(const MealTimes &meals)
{
    // Goes through all meals, also those without a time, so that a meal whose time was taken away
    // loses its pending reminders.
    for (const MealType meal : allCases<MealType>()) {
        const QString name = rawText(meal);
        scheduleDailyReminders(QStringLiteral("track_meal_%1_").arg(int(meal)),
                               QStringLiteral("%1 reminder").arg(name),
                               "notification_" + name.toLatin1() + "_meal",
                               meals.times.contains(meal) ? std::optional(meals.times[meal]) : std::nullopt);
    }
}

void NotificationManager::scheduleDailyReminders(const QString &identifier, const QString &name,
                                                 const QByteArray &text, const std::optional<QTime> &time)
{
    m_center.removePendingRequests(identifier);
    // The test of time guards its use in the body. Day 0 is today and the last day is included,
    // which makes up to 11 reminders.
    for (int day = 0; time && day <= daysAhead; ++day) {
        const QDateTime date = LocalTime::at(Clock::today().addDays(day), *time);
        // Today's is left out once its time has passed: at 09:00 a reminder for 08:00 starts
        // tomorrow.
        if (date > Clock::now()) {
            // The name is the category, too.
            schedule(identifier + QString::number(day), name, qtTrId((text + "_title").constData()),
                     qtTrId((text + "_body").constData()), date, name);
        }
    }
}

#pragma once

#include "Models/User/RMUser.h"
#include "TovuKoviKit/Records/Goal.h"
#include "system/Notifications/NotificationCenter.h"

class UserManager;

// Nomivo's own notifications: whether the user wants any, reminders of meals, and what is told of goals.
class NotificationManager : public QObject, public Shared<NotificationManager>
{
    Q_OBJECT
public:
    enum class AccessStatus { undetermined, granted, denied, deniedInPopup };

    // Reminders follow the times that the user sets.
    NotificationManager(NotificationCenter &center, UserManager &user);

    // Never deniedInPopup.
    AccessStatus permissionStatus() const;

    // Asks for permission when nobody asked yet. The completion learns the answer; it is deniedInPopup when
    // the user said no just now.
    void requestPermissionIfNeeded(const std::function<void(AccessStatus)> &completion = {});
    // The user has just asked for reminders: no question is left, unless they were forbidden before.
    void grantPermission();
    // The same once a run, for whoever has been using the application before.
    void setupPushOnce();
    // Lays out the reminders of the next days anew, if notifications are allowed.
    void rescheduleReminders();
    // The user is back: nothing is left to tell.
    void clearDelivered();

    // Tells of streaks and of the goals reached today, each once. The goals are those of the last days.
    void postGoalNotifications(const std::vector<Goal> &goals);

Q_SIGNALS:
    void permissionStatusChanged();

private:
    void schedule(const QString &identifier, const QString &name, const QString &title, const QString &body,
                  const QDateTime &date, const QString &category);

    // Reminders.cpp
    void scheduleWelcomeNotifications();
    void scheduleMealReminders(const MealTimes &meals);
    void scheduleDailyReminders(const QString &identifier, const QString &name, const QByteArray &text,
                                const std::optional<QTime> &time);

    // GoalNotifications.cpp
    void postStreak(const std::vector<Goal> &past);
    void postHealthGoal();
    void postTodaysGoals(const std::vector<Goal> &goals);
    // One of several texts of this kind; the goals then count as told.
    void postGoal(const std::vector<Goal> &told, const QByteArray &kind, const QString &name, int variants,
                  const QString &more = {});
    static constexpr int secondsToPost = 5;

    NotificationCenter &m_center;
    UserManager &m_user;
    bool m_isSetUp = false;
};

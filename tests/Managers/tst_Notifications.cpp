/*
 * Drives the notification manager with a fixed clock and compares the requests it plans, and the
 * titles a private desktop shows, with what is expected. Each test builds its own Stage, changes
 * user data or goals, and then reads the pending requests by identifier prefix or moves the clock
 * so that due ones are delivered. Results that arrive through the event loop are awaited with the
 * QTRY macros. The desktop is shared by the tests and therefore emptied before each of them.
 */
#include "tests/Desktop/PrivateDesktop.h"
#include "tests/Stage/HealthStage.h"

#include "Managers/Notifications/NotificationManager.h"
#include "Managers/UserManager.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuUtils/Texts.h"
#include "system/Storage/Settings.h"

#include <QTest>

// What the user is told, as the desktop shows it.
class tst_Notifications : public QObject
{
    Q_OBJECT
private:
    // Members are built in declaration order and destroyed in reverse. The user manager takes data
    // and the notification manager takes center and user, so manager has to stay last.
    struct Stage : HealthStage
    {
        Stage() : HealthStage(QDateTime(QDate(2026, 3, 27), QTime(8, 0)))
        {
            center.setAuthorizationStatus(NotificationCenter::AuthorizationStatus::authorized);
        }
        // The clock is set before the center checks, so that the check sees the new time.
        void setClock(const QDate &day, const QTime &time)
        {
            Clock::shared().set(QDateTime(day, time));
            center.check();
        }
        QStringList pending(const QString &prefix = {}) const
        {
            QStringList names;
            for (const NotificationRequest &request : center.pendingRequests()) {
                if (request.identifier.startsWith(prefix))
                    names.append(request.identifier + request.date.toString(" dd.MM. HH:mm"));
            }
            return names;
        }
        // All goals of these days before today.
        void reach(std::initializer_list<int> daysAgo, double achievement = 1)
        {
            for (const int days : daysAgo) {
                for (const GoalType type : {GoalType::steps, GoalType::water}) {
                    Goal goal(Clock::today().addDays(-days).startOfDay(), type, 100);
                    goal.achievement = achievement;
                    // A failed QVERIFY returns from this helper only: the calling test is marked
                    // as failed but runs on.
                    QVERIFY(goal.update());
                }
            }
        }
        // Posts the goals from nine days ago up to today and returns the names of the resulting
        // messages. The requests are removed again, so a second call lists only what is posted
        // anew; an empty second answer means that nothing is told twice.
        QStringList told()
        {
            const auto goals = Goal::goals(Clock::today().addDays(-9), Clock::today());
            manager.postGoalNotifications(*goals);
            QStringList names;
            for (const NotificationRequest &request : center.pendingRequests()) {
                if (request.identifier.startsWith("dailyGoal_"))
                    names.append(request.userInfo["tovutracking_parameters"]["notification_name"].toString());
            }
            center.removePendingRequests("dailyGoal_");
            return names;
        }

        NotificationCenter center;
        std::unique_ptr<DataManager> data = DataManager::open("stage").value();
        UserManager user{*data, health};
        NotificationManager manager{center, user};
    };

    // Has to be the day Stage starts its clock with, as the tests derive their dates from it.
    const QDate m_today{2026, 3, 27};
    std::unique_ptr<PrivateDesktop> m_desktop;

private Q_SLOTS:
    void initTestCase()
    {
        // Memory settings and English texts come before the first Stage, because expected titles
        // such as "Enjoy your lunch" are written out in English.
        Settings::useMemory();
        Texts::install("en");
        m_desktop = std::make_unique<PrivateDesktop>();
    }

    void init()
    {
        // The list is read again in each round, as closing a notification takes it off the
        // desktop.
        while (!m_desktop->shown().isEmpty())
            m_desktop->CloseNotification(m_desktop->shown().constFirst().number);
    }

    void mealsAreRemindedAtTheirTimeAlsoWhenTheClocksChange()
    {
        Stage stage;
        QVERIFY(stage.user.setMealTimes(
            {{{MealType::breakfast, QTime(7, 30)}, {MealType::lunch, QTime(12, 0)}}}));
        // Breakfast is over for today.
        QCOMPARE(stage.pending("track_meal_0_").size(), 10);
        // The plan covers eleven days including today. At 08:00 lunch is still ahead, which gives
        // 11, while breakfast at 07:30 has passed and has 10 left.
        QCOMPARE(stage.pending("track_meal_1_").size(), 11);
        // The last number counts days from today, so 2 is 29 March, when Paris changes to summer
        // time. Adding 48 hours to 27 March 12:00 would give 13:00 there; the reminder must keep
        // the local time.
        QVERIFY(stage.pending("track_meal_1_").contains("track_meal_1_2 29.03. 12:00"));
        stage.setClock(m_today.addDays(2), QTime(11, 59, 59));
        QVERIFY(!m_desktop->titles().contains("Enjoy your lunch"));
        stage.setClock(m_today.addDays(2), QTime(12, 0));
        // The jump passed the meals of two days. One delivery is expected, so those missed in
        // between must not pile up.
        QTRY_COMPARE(stage.center.deliveredNotifications().size(), 1);
        QCOMPARE(m_desktop->titles(), QStringList{"Enjoy your lunch"});

        // New meal times replace the whole plan: the other meals' requests go and eleven dinners
        // remain.
        QVERIFY(stage.user.setMealTimes({{{MealType::dinner, QTime(19, 0)}}}));
        QCOMPARE(stage.pending("track_meal_").size(), 11);
        stage.center.setAuthorizationStatus(NotificationCenter::AuthorizationStatus::denied);
        // Saving meal times must succeed without permission too.
        QVERIFY(stage.user.setMealTimes({}));
    }

    void onlyWhatWasTickedArrives()
    {
        Stage stage;
        QVERIFY(stage.user.setMealTimes({{{MealType::dinner, QTime(19, 0)}}}));
        QVERIFY(stage.user.setReminders({QTime(8, 0), false, {}}));
        QVERIFY(stage.pending("track_meal_").isEmpty());
        QVERIFY(!stage.pending("morning_").isEmpty());
        // The meal times are not set again here: switching meal reminders off removed the requests
        // but kept the times, so the eleven dinners return.
        QVERIFY(stage.user.setReminders({{}, true, {}}));
        QCOMPARE(stage.pending("track_meal_").size(), 11);
        QVERIFY(stage.pending("morning_").isEmpty());
    }

    void newUsersAreWelcomedForSixDays()
    {
        Stage stage;
        QVERIFY(
            stage.user.updateUser([](RMUser &user) { user.registrationDate = Clock::now().addDays(-3); }));
        stage.manager.rescheduleReminders();
        // Day R + 3 is today.
        QCOMPARE(stage.pending("welcome_"),
                 (QStringList{"welcome_2 27.03. 12:00", "welcome_3 28.03. 12:00", "welcome_4 29.03. 12:00",
                              "welcome_5 30.03. 12:00"}));
        for (const int number : {2, 3, 4, 5}) {
            stage.setClock(m_today.addDays(number - 2), QTime(12, 0));
            QTRY_COMPARE(m_desktop->titles(), QStringList{qtTrId("notification_welcome_" +
                                                                 QByteArray::number(number) + "_title")});
            stage.manager.clearDelivered();
            // Waits until the desktop is empty, otherwise the next comparison could still see this
            // title.
            QTRY_VERIFY(m_desktop->titles().isEmpty());
        }
    }

    void streaks()
    {
        Stage stage;
        stage.reach({1});
        QCOMPARE(stage.told(), QStringList{"streak 1 days"});
        QCOMPARE(stage.told(), QStringList());

        // A day without goals ends it, and so does one that was missed.
        Stage gap;
        // Day 3 is absent, so counting back from yesterday stops after two days.
        gap.reach({1, 2, 4});
        QCOMPARE(gap.told(), QStringList{"streak 2 days"});
        Stage missed;
        missed.reach({2, 3});
        // An achievement of 0.9 for yesterday is short of the goal and cuts off the two reached
        // days behind it.
        missed.reach({1}, 0.9);
        QCOMPARE(missed.told(), QStringList());
        Stage week;
        week.reach({1, 2, 3, 4, 5, 6, 7});
        QCOMPARE(week.told(), QStringList{"streak 7 days"});
        week.center.setAuthorizationStatus(NotificationCenter::AuthorizationStatus::denied);
        week.reach({1});
        QCOMPARE(week.told(), QStringList());
    }

    void aStreakIsShown()
    {
        Stage stage;
        stage.reach({1, 2, 3});
        stage.manager.postGoalNotifications(*Goal::goals(m_today.addDays(-9), m_today));
        // The request is not due at the very moment of posting; six seconds later it has to be.
        stage.setClock(m_today, QTime(8, 0, 6));
        QTRY_COMPARE(m_desktop->titles(), QStringList{qtTrId("notifications_goals_streak_3_title")});
        stage.manager.clearDelivered();
    }

    void goalsOfToday_data()
    {
        QTest::addColumn<QStringList>("reached");
        QTest::addColumn<QStringList>("celebrated");
        QTest::addColumn<QStringList>("told");
        // Braced lists cannot be operands of the stream operator, so this lambda turns them into
        // QStringList.
        const auto row = [](const char *name, const QStringList &reached, const QStringList &celebrated,
                            const QStringList &told) {
            QTest::newRow(name) << reached << celebrated << told;
        };
        row("none", {}, {}, {});
        row("steps", {"steps"}, {}, {"steps goal completed"});
        row("steps, seen", {"steps"}, {"steps"}, {});
        row("calories", {"caloriesBurned"}, {}, {"calories goal completed"});
        // One unseen goal is enough for a message, which then names the seen one as well.
        row("both, one seen", {"steps", "caloriesBurned"}, {"steps"}, {"steps and calories goals completed"});
        row("all", {"steps", "caloriesBurned", "water"}, {"water"}, {"all goals completed"});
        row("all, seen", {"steps", "caloriesBurned", "water"}, {"steps", "caloriesBurned", "water"}, {});
        // Listing health adds a fourth goal that is not marked as seen, and still nothing may be
        // told.
        row("all, seen, health data refused", {"steps", "caloriesBurned", "water", "health"},
            {"steps", "caloriesBurned", "water"}, {});
    }
    void goalsOfToday()
    {
        QFETCH(QStringList, reached);
        QFETCH(QStringList, celebrated);
        QFETCH(QStringList, told);
        Stage stage;
        for (const GoalType type :
             {GoalType::steps, GoalType::caloriesBurned, GoalType::water, GoalType::health}) {
            if (type == GoalType::health && !reached.contains("health"))
                continue; // only the first day has it
            Goal goal(m_today.startOfDay(), type, 100);
            // The bool becomes 1 or 0, so goals not listed are stored as unreached instead of
            // being absent.
            goal.achievement = reached.contains(rawText(type));
            goal.inApp = celebrated.contains(rawText(type));
            QVERIFY(goal.update());
        }
        QCOMPARE(stage.told(), told);
        QCOMPARE(stage.told(), QStringList());
    }

    void permissionIsAskedOnce()
    {
        Stage stage;
        using Status = NotificationManager::AccessStatus;
        stage.center.setAuthorizationStatus(NotificationCenter::AuthorizationStatus::notDetermined);
        QVERIFY(stage.user.setMealTimes({{{MealType::lunch, QTime(12, 0)}}}));
        // The meal time is saved, but nothing is planned while permission is undecided.
        QCOMPARE(stage.pending().size(), 0);
        std::optional<Status> answer;
        stage.manager.requestPermissionIfNeeded([&](Status status) { answer = status; });
        stage.center.answer(false);
        QTRY_COMPARE(answer, Status::deniedInPopup);
        stage.manager.requestPermissionIfNeeded([&](Status status) { answer = status; });
        // Compared without waiting: after the refusal the second request answers at once, and with
        // denied instead of deniedInPopup.
        QCOMPARE(answer, Status::denied);
        stage.center.setAuthorizationStatus(NotificationCenter::AuthorizationStatus::authorized);
        // Granting permission alone brings the plan back; the meal times are not set again.
        QCOMPARE(stage.pending().size(), 11);
    }
};

int main(int argc, char **argv)
{
    // The zone is set before any date is used, as the clock change test relies on 29 March in
    // Paris.
    qputenv("TZ", "Europe/Paris");
    QGuiApplication application(argc, argv);
    tst_Notifications test;
    return QTest::qExec(&test, argc, argv);
}
#include "tst_Notifications.moc"

/*
 * Sets up one evening at 17:00 with a fixed person, water, a run and steps from a phone, refreshes
 * the goals, and compares what is then pending and stored with one list of lines. The
 * notifications come from the notification center, while the health rows are read with plain SQL
 * from the file itself, so its table and column names are checked too. Both are turned into text
 * first, which lets a single comparison cover them.
 */
#include "tests/Stage/Stage.h"

#include "Base/GoalsBackgroundRefresh.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Notifications/NotificationCenter.h"
#include "system/Storage/AppPaths.h"

#include <QTest>

// What a day leaves behind for others: the desktop tells it at its time, and other programs read it in the
// health file.
class WhatLeaves : public QObject
{
    Q_OBJECT

    static inline const QDateTime evening{Stage::today, QTime(17, 0)};

    // Until the same time tomorrow.
    static QStringList notifications()
    {
        QStringList lines;
        for (const NotificationRequest &request : NotificationCenter::shared().pendingRequests()) {
            // The end is left out: a request for 17:00 today counts, one for 17:00 tomorrow
            // doesn't.
            if (request.date < evening.addDays(1))
                lines.append(request.date.toString("d. HH:mm ") + request.title + ": " + request.body);
        }
        // Lines begin with day and time, so sorting text sorts by time here. It would not across
        // the 9th and 10th, as "10." comes before "9.".
        lines.sort();
        // Of a reached goal people don't read the same each day.
        lines.replaceInStrings("Step by step: And there it is: your step goal for today.", m_steps);
        // The pattern spans title and body as they were joined above, and keeps what follows, such
        // as the count of goals left.
        lines.replaceInStrings("A good walk: That’s your steps done for today.", m_steps);
        return lines;
    }
    static inline const QString m_steps =
        "Step goal reached: You walked all the steps you planned for today.";

    // The kind's number and its value, from when to when, and what it was.
    static QStringList healthRows()
    {
        QStringList lines;
        SQLite::Database file(AppPaths::applicationSupport("Health").toStdString() + "/health.sqlite");
        // In SQLite, joining with NULL gives NULL, hence the ifnull for rows without an activity.
        // The quotes are needed because end is a keyword. The kinds sort as numbers, 4, 6, 10; as
        // text, 10 would come first.
        SQLite::Statement row(file,
                              "SELECT kind || ': ' || value || ' ' || start || ' ' || \"end\" || ' ' || "
                              "ifnull(activity, '-') FROM samples WHERE source <> 'phone' ORDER BY kind");
        while (row.executeStep())
            lines.append(QString::fromStdString(row.getColumn(0).getString()));
        // "2026-06-17T16:30:00.000" becomes "16:30". A row of another day keeps its date and so
        // fails the comparison.
        return lines.replaceInStrings("2026-06-17T", "").replaceInStrings(":00.000", "");
    }

private Q_SLOTS:
    void initTestCase()
    {
        qputenv("TZ", "UTC");
        tzset();
    }

    void afterADay()
    {
        Stage stage({.now = evening});
        NotificationCenter::shared().setAuthorizationStatus(
            NotificationCenter::AuthorizationStatus::authorized);
        auto &store = static_cast<LocalHealthStore &>(HealthStore::shared());
        QVERIFY(store.decide(HealthKitAccess::wantedAccess(), HealthKitAccess::wantedAccess()));
        QVERIFY(stage.user().updateUser([](RMUser &user) { user.registrationDate = evening.addDays(-30); }));
        QVERIFY(stage.user().setBirthDate(30));
        QVERIFY(stage.user().setHeight(171));
        // Ten hours before 17:00 is the 07:00 of the weight's line, and 71.5 kg are 71500 g there.
        QVERIFY(stage.user().setWeight(71.5, evening.addSecs(-10 * 3600)));
        QVERIFY(stage.user().setMealTimes({{{MealType::breakfast, QTime(7, 30)},
                                            {MealType::lunch, QTime(12, 15)},
                                            {MealType::dinner, QTime(19, 0)}}}));
        // At 17:00 the 06:45 has passed and is expected tomorrow, while 20:30 is still to come
        // tonight.
        QVERIFY(stage.user().setReminders({QTime(6, 45), true, QTime(20, 30)}));
        auto &writer = HealthKitWriter::shared();
        QVERIFY(writer.setWater(Stage::today, 0.75));
        QVERIFY(writer.saveWorkout(WorkoutActivityType::running, evening.addSecs(-3600), 1800, 310));
        // These steps reach the goal that the first expected line tells of, yet healthRows()
        // leaves them out by their source.
        QVERIFY(store.bringIn("phone", {{HealthDataKind::stepCount,
                                         evening.addSecs(-7200),
                                         evening.addSecs(-3600),
                                         12'000,
                                         {},
                                         {},
                                         {},
                                         {}}}));
        // The steps went directly into the store, so the manager reads it again before the goals
        // are looked at.
        stage.health().refreshAll();
        GoalsBackgroundRefresh::run();
        QCOMPARE(notifications() + healthRows(),
                 (QStringList{
                     "17. 17:00 " + m_steps + " 3 goals left today.",
                     "17. 19:00 Dinner time: Log your dinner and see how your day went.",
                     "17. 20:30 How did today go?: Add what is missing, and your day is complete.",
                     "18. 06:45 A new day: Have a look at your plan for today.",
                     "18. 07:30 What’s for breakfast?: Log it while it is still on the table.",
                     "18. 12:15 Enjoy your lunch: Log it now and you’ll know what is left for tonight.",
                     "4: 71500.0 07:00 07:00 -", // grams
                     "6: 0.75 00:00 00:00 -",    // litres
                     "10: 310.0 16:00 16:30 running",
                 }));
    }
};

QTEST_MAIN(WhatLeaves)
#include "tst_WhatLeaves.moc"

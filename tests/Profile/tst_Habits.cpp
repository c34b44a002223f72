/*
 * Checks how ProfileHabitsViewModel counts a streak and the complete days of a month, and which
 * month it shows. The first test completes the goals of chosen days through GoalsManager, then
 * makes the view model and compares both counts with rows counted by hand, once per stage profile.
 * The second moves the shared clock from June into July. The Stage comes first in both, since the
 * goals are reached through it.
 */
#include "../Stage/Stage.h"

#include "Calendar/Habits/ProfileHabitsViewModel.h"
#include "TovuKoviKit/Goals/GoalsManager.h"

#include <QTest>

// Days in a row and complete days of the month, against a count by hand.
class TestHabits : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void countCompleteDays_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<QList<int>>("days"); // of June, made complete
        QTest::addColumn<int>("streak");
        QTest::addColumn<int>("month");
        // Neither of them reached all goals of a day.
        for (const char *profile : {"S1", "tenYears"}) {
            const auto row = [&](const char *name, const QList<int> &days, int streak, int month) {
                QTest::addRow("%s, %s", profile, name) << profile << days << streak << month;
            };
            row("as they are", {}, 0, 0);
            // 16, 15 and 14 June follow each other and 13 is missing, so the streak is 3. Today,
            // the 17th, is still incomplete and doesn't break it.
            row("today is not over yet", {16, 15, 14, 12, 3}, 3, 5);
            row("with today", {17, 16, 15, 14, 12, 3}, 4, 6);
            row("today alone", {17, 15}, 1, 2);
            // 0 and -1 become 31 and 30 May through addDays(number - 1), so the streak runs on to
            // 18 while the month counts 16.
            row("through the month before", {16, 15, 14, 13, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0, -1},
                18, 16);
        }
    }
    void countCompleteDays()
    {
        QFETCH(QString, profile);
        QFETCH(QList<int>, days);
        Stage stage({.profile = profile});
        GoalsManager &goals = stage.goals();
        for (const int number : days) {
            const QDate day = QDate(2026, 6, 1).addDays(number - 1);
            for (const GoalType type : goals.goalTypes(day)) {
                Goal goal = goals.goal(type, day, true);
                goal.achievement = 1;
                QVERIFY(goal.update());
            }
        }
        const ProfileHabitsViewModel habits;
        QTEST(habits.completedDays(), "month");
        QTEST(habits.streak(), "streak");
        // What was before the first day with Nomivo doesn't count.
        QCOMPARE(ProfileHabitsViewModel::countStreak(goals, Stage::today, Stage::today),
                 days.contains(17) ? 1 : 0);
    }

    // Who looks at another month stays there.
    void aNewMonthIsShownWhenItBegins()
    {
        const Stage stage;
        const ProfileHabitsViewModel habits;
        const ProfileHabitsViewModel earlier;
        earlier.pager()->show(QDate(2026, 4, 1));
        Clock::shared().set(QDateTime(QDate(2026, 7, 1), QTime(8, 0)));
        QCOMPARE(habits.monthTitle(), "July 2026");
        QCOMPARE(earlier.monthTitle(), "April 2026");
    }
};

QTEST_MAIN(TestHabits)
#include "tst_Habits.moc"

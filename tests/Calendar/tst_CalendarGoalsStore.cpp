/*
 * Compares two stores over the same goals and health data, one built for a week and one for a
 * month. Before load() a store answers with an empty progress; afterwards it answers for the days
 * of its range. Water logged later reaches the week store at once, while the month store keeps
 * what it loaded.
 */
#include "tests/Stage/HealthStage.h"

#include "Calendar/CalendarGoalsStore.h"
#include "TovuUtils/UserLocale.h"

#include <QSignalSpy>
#include <QTest>

class TestCalendarGoalsStore : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void followsTheWeekItShows()
    {
        const QDate monday(2026, 6, 8);
        // Today is Wednesday 10 June, so the week loaded runs from 8 to 15 June. Sunday 7 June has
        // water too, but only the month store reports it.
        const QDate today = monday.addDays(2);
        UserAttributes person;
        person.creationDate = QDateTime(monday.addYears(-1), QTime(9, 0));
        HealthStage stage(QDateTime(today, QTime(20, 0)), person);
        HealthKitManager &health = stage.health;
        GoalsManager goals(stage.records, health);
        QVERIFY(HealthKitWriter::shared().changeWater(monday, true, 3));
        QVERIFY(HealthKitWriter::shared().changeWater(monday.addDays(-1), true, 3));

        CalendarGoalsStore week(true, goals);
        CalendarGoalsStore month(false, goals);
        QCOMPARE(week.progress(monday), CalendarDayProgress());
        week.load(CalendarGoalsVisibleRange::week(today), today);
        month.load(CalendarGoalsVisibleRange::month(today), today);
        // The first day of the next week is loaded too, a day of the week before is not.
        const auto expected = [&](const QDate &day) {
            return day == monday ? CalendarDayProgress{4, 1}
                                 : CalendarDayProgress{day == monday.addDays(7) ? 4 : 3, 0};
        };
        for (QDate day = monday; day <= monday.addDays(7); day = day.addDays(1))
            QCOMPARE(week.progress(day), expected(day));
        QCOMPARE(week.progress(monday.addDays(-1)), CalendarDayProgress());
        QCOMPARE(month.progress(monday.addDays(-1)), (CalendarDayProgress{3, 1}));

        // The spy starts after loading, so its count of 1 belongs to the one change that follows.
        QSignalSpy changed(&week, &CalendarGoalsStore::progressChanged);
        QVERIFY(HealthKitWriter::shared().changeWater(today.addDays(-1), true, 3));
        QCOMPARE(changed.size(), 1);
        QCOMPARE(week.progress(today.addDays(-1)), (CalendarDayProgress{3, 1}));
        QCOMPARE(month.progress(today.addDays(-1)), (CalendarDayProgress{3, 0}));
    }
};

int main(int argc, char **argv)
{
    // Zone and locale are set before the test builds a local time or asks for a week, which it
    // expects to begin on Monday.
    qputenv("TZ", "Europe/Paris");
    UserLocale::set(QLocale(QStringLiteral("fr_FR")));
    QCoreApplication application(argc, argv);
    TestCalendarGoalsStore test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_CalendarGoalsStore.moc"

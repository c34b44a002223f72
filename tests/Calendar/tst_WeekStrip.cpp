/*
 * Exercises the exchange between the week strip and the health object that holds the selected day.
 * A swipe or key moves the strip's pager, and the day is handed to the health object some time
 * after release; a day set elsewhere travels back to the strip just as late. The tests therefore
 * check the old value right after a step, poll for the new one, and wait for rest before claiming
 * that nothing more happens.
 */
#include "tests/Stage/CalendarRest.h"
#include "tests/Stage/HealthStage.h"

#include "Calendar/HomeTopCalendarViewModel.h"
#include "TovuUtils/UserLocale.h"

#include <QSignalSpy>
#include <QTest>

// The week strip and the health bridge, which has the last word on the selected day.
class tst_WeekStrip : public QObject
{
    Q_OBJECT

    static void turn(const HomeTopCalendarViewModel &strip, int weeks)
    {
        // Stands for one swipe: the turn happens while the pager is held, and the selected day
        // follows only after the release.
        strip.pager()->hold();
        strip.pager()->turn(weeks);
        strip.pager()->release();
    }

private Q_SLOTS:
    void init()
    {
        UserAttributes person;
        person.creationDate = QDateTime(QDate(2026, 1, 1), QTime(9, 0));
        // The goals manager is built from the stage's records and health, so the stage comes first
        // here and goes last in cleanup().
        m_stage = std::make_unique<HealthStage>(QDateTime(QDate(2026, 12, 30), QTime(9, 0)), person);
        m_goals = std::make_unique<GoalsManager>(m_stage->records, m_stage->health);
    }

    void turningWeeksKeepsTheWeekday()
    {
        const HomeTopCalendarViewModel strip;
        turn(strip, 1);
        QCOMPARE(m_stage->health.selectedDate(), QDate(2026, 12, 30));
        QTRY_COMPARE(m_stage->health.selectedDate(), QDate(2027, 1, 6)); // into the next year and the future
        QTRY_COMPARE(strip.selectedDate(), QDate(2027, 1, 6));
        turn(strip, -1);
        QTRY_COMPARE(m_stage->health.selectedDate(), QDate(2026, 12, 30));
    }

    void theLeftKeyOnMondayGoesToSunday()
    {
        const HomeTopCalendarViewModel strip;
        m_stage->health.setSelectedDate(QDate(2026, 12, 28));
        // The strip must have taken over Monday before the cursor moves, or the step would start
        // from Wednesday 30 December.
        QTRY_COMPARE(strip.selectedDate(), QDate(2026, 12, 28));
        QCOMPARE(strip.pager()->cursor(), 0);
        // One step back from index 0 leaves the week and lands on index 6 of the week before,
        // Sunday 27 December.
        strip.pager()->moveCursor(-1);
        strip.pager()->release();
        QTRY_COMPARE(strip.selectedDate(), QDate(2026, 12, 27));
        QCOMPARE(strip.pager()->cursor(), 6);
    }

    void aDayFromElsewhereIsShownAndKept()
    {
        const HomeTopCalendarViewModel strip;
        QSignalSpy selected(&m_stage->health, &HealthKitManager::selectedDateChanged);
        m_stage->health.setSelectedDate(QDate(2026, 7, 14));
        QCOMPARE(strip.selectedDate(), QDate(2026, 12, 30));
        QTRY_COMPARE(strip.selectedDate(), QDate(2026, 7, 14));
        QCOMPARE(strip.pager()->visibleDate(), QDate(2026, 7, 13));
        awaitCalendarRest();
        // A count of 1 shows that the strip took the day over without writing a day of its own
        // back.
        QCOMPARE(selected.count(), 1);

        // Within the week nothing turns.
        QSignalSpy turned(strip.pager(), &CalendarPager::pageChanged);
        // 19 July is the Sunday of the week that begins on 13 July, so the page stays and only the
        // day moves.
        m_stage->health.setSelectedDate(QDate(2026, 7, 19));
        QTRY_COMPARE(strip.selectedDate(), QDate(2026, 7, 19));
        QCOMPARE(turned.count(), 0);
    }

    void anotherStripBeginsWithTheSelectedDay()
    {
        m_stage->health.setSelectedDate(QDate(2026, 7, 14));
        const HomeTopCalendarViewModel strip;
        QCOMPARE(strip.pager()->visibleDate(), QDate(2026, 7, 13));
        awaitCalendarRest();
        QCOMPARE(m_stage->health.selectedDate(), QDate(2026, 7, 14));
    }

    void theAnswerToOneSwipeDoesNotUndoTheNext()
    {
        const HomeTopCalendarViewModel strip;
        turn(strip, 1);
        QTRY_COMPARE(m_stage->health.selectedDate(), QDate(2027, 1, 6));
        turn(strip, 1); // before the strip has heard of it
        QTRY_COMPARE(m_stage->health.selectedDate(), QDate(2027, 1, 13));
        // The late answer for 6 January must not pull the strip back. It has to rest on 13
        // January, in the week from Monday 11 January.
        awaitCalendarRest();
        QCOMPARE(strip.pager()->visibleDate(), QDate(2027, 1, 11));
        QCOMPARE(strip.selectedDate(), QDate(2027, 1, 13));
    }

    void ringsFollowWhatIsLogged()
    {
        HomeTopCalendarViewModel strip;
        QSignalSpy changed(&strip, &DayCalendar::goalsChanged);
        const QDate today = Clock::today();
        QCOMPARE(strip.goals()->progress(today), (CalendarDayProgress{3, 0}));
        QVERIFY(HealthKitWriter::shared().changeWater(Clock::today(), true, 3));
        QTRY_COMPARE(strip.goals()->progress(today), (CalendarDayProgress{3, 1}));
        QVERIFY(changed.count() > 0);
    }

    void cleanup()
    {
        m_goals.reset();
        m_stage.reset();
    }

private:
    std::unique_ptr<HealthStage> m_stage;
    std::unique_ptr<GoalsManager> m_goals;
};

int main(int argc, char **argv)
{
    UserLocale::set(QLocale(QStringLiteral("fr_FR")));
    QCoreApplication application(argc, argv);
    tst_WeekStrip test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_WeekStrip.moc"

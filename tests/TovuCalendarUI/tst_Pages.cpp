/*
 * Checks the arithmetic of calendar pages and the rules for turning them, without a window. Weeks
 * and months are numbered one after the other, and the view models turn a number into days by the
 * first weekday of the user's locale. A pager is moved either by the program through show() or by
 * the user through hold(), turn() and release(), and only the user's moves are told by the settled
 * signal. Locale and clock are shared by the whole process, so they are set before each test and
 * given back at the end.
 */
#include "TovuCalendarUI/Days/CalendarDaysModel.h"
#include "TovuCalendarUI/Days/CalendarPages.h"
#include "TovuUtils/UserLocale.h"
#include "system/Time/Clock.h"

#include <QSignalSpy>
#include <QTest>

namespace {

const QLocale sundayFirst(QLocale::English, QLocale::UnitedStates);
const QLocale mondayFirst(QLocale::French, QLocale::France);
const QLocale saturdayFirst(QLocale::Arabic, QLocale::Egypt);

} // namespace

// Which days stand on which page, and who turned it.
class tst_Pages : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        UserLocale::set(mondayFirst);
        // A Wednesday. With Monday first, its week starts on 8 June 2026, the page from which the
        // tests of turning count.
        Clock::shared().set(QDateTime(QDate(2026, 6, 10), QTime(9, 0)));
    }
    void cleanupTestCase()
    {
        UserLocale::reset();
        Clock::shared().reset();
    }

    void rowsOfAMonth_data()
    {
        QTest::addColumn<QLocale>("locale");
        QTest::addColumn<QDate>("month");
        QTest::addColumn<QDate>("firstShown");
        QTest::addColumn<int>("rows");
        // February 2026 has 28 days and starts on a Sunday, so it fills four rows exactly. From
        // Monday six days of January come first: 6 + 28 = 34 days need five rows.
        QTest::newRow("four whole weeks") << sundayFirst << QDate(2026, 2, 1) << QDate(2026, 2, 1) << 4;
        QTest::newRow("the same from Monday") << mondayFirst << QDate(2026, 2, 1) << QDate(2026, 1, 26) << 5;
        QTest::newRow("from Saturday") << saturdayFirst << QDate(2026, 2, 1) << QDate(2026, 1, 31) << 5;
        // 1 August 2026 is a Saturday: six days before it and 31 of its own make 37, which is more
        // than five rows hold.
        QTest::newRow("six weeks from Sunday") << sundayFirst << QDate(2026, 8, 1) << QDate(2026, 7, 26) << 6;
        QTest::newRow("and from Monday") << mondayFirst << QDate(2026, 8, 1) << QDate(2026, 7, 27) << 6;
        QTest::newRow("leap day") << mondayFirst << QDate(2028, 2, 1) << QDate(2028, 1, 31) << 5;
        QTest::newRow("January") << mondayFirst << QDate(2027, 1, 1) << QDate(2026, 12, 28) << 5;
        QTest::newRow("clocks change") << mondayFirst << QDate(2026, 3, 1) << QDate(2026, 2, 23) << 6;
    }
    void rowsOfAMonth()
    {
        QFETCH(QLocale, locale);
        QFETCH(QDate, month);
        QFETCH(QDate, firstShown);
        QFETCH(int, rows);
        UserLocale::set(locale);
        const CalendarMonthViewModel months;
        const QList<CalendarDay> days = months.days(Month(month).number);
        QCOMPARE(days.first().date, firstShown);
        QCOMPARE(days.size(), 7 * rows);
        // All of the month is there, and nothing else counts as its own.
        QList<QDate> own;
        for (const CalendarDay &day : days) {
            if (day.isInMonth)
                own.append(day.date);
        }
        // Their number and the first one together show that no day is missing and none of a
        // neighbouring month is counted.
        QCOMPARE(own.size(), month.daysInMonth());
        QCOMPARE(own.first(), month);
    }

    void weeksFollowEachOther_data()
    {
        QTest::addColumn<QLocale>("locale");
        QTest::addColumn<QDate>("day");
        QTest::addColumn<QDate>("nextWeek");
        // The same Sunday in both rows: from Monday it ends the week of 8 June, so the next starts
        // on the 15th; from Sunday it begins its own, so the next starts on the 21st.
        QTest::newRow("Sunday is the last") << mondayFirst << QDate(2026, 6, 14) << QDate(2026, 6, 15);
        QTest::newRow("Sunday is the first") << sundayFirst << QDate(2026, 6, 14) << QDate(2026, 6, 21);
        QTest::newRow("over the year's end") << mondayFirst << QDate(2026, 12, 30) << QDate(2027, 1, 4);
        QTest::newRow("a year with 53 weeks") << sundayFirst << QDate(2028, 12, 31) << QDate(2029, 1, 7);
        QTest::newRow("clocks go forward") << mondayFirst << QDate(2026, 3, 29) << QDate(2026, 3, 30);
        QTest::newRow("clocks go back") << saturdayFirst << QDate(2026, 10, 25) << QDate(2026, 10, 31);
    }
    void weeksFollowEachOther()
    {
        QFETCH(QLocale, locale);
        QFETCH(QDate, day);
        QFETCH(QDate, nextWeek);
        UserLocale::set(locale);
        // The number runs on over the years and isn't the week of a year, so adding one is enough
        // to get from 30 December 2026 to 4 January 2027.
        const Week next(Week(day).number + 1);
        QCOMPARE(next.startOfWeek, nextWeek);
        // The way back: each of the seven days has to lead to the number that they were made from.
        for (const QDate &each : next.days())
            QCOMPARE(Week(each).number, next.number);
    }

    void midnightMovesTodayAndNoPage()
    {
        Clock::shared().set(QDateTime(QDate(2026, 6, 14), QTime(23, 59)));
        CalendarWeekViewModel weeks;
        CalendarDaysModel days;
        days.setPager(&weeks);
        days.setPage(weeks.page());
        const auto day = [&days](int row) {
            return days.data(days.index(row), Qt::UserRole).value<CalendarDay>();
        };
        // Row 6 is the last of the week that starts on 8 June, so it is Sunday the 14th.
        QVERIFY(day(6).isToday);
        Clock::shared().set(QDateTime(QDate(2026, 6, 15), QTime(0, 1)));
        Clock::shared().check();
        // The new today, the 15th, belongs to the next page, yet the page stays until show() is
        // called.
        QCOMPARE(weeks.visibleDate(), QDate(2026, 6, 8));
        QCOMPARE(day(6).date, QDate(2026, 6, 14));
        QVERIFY(!day(6).isToday);
        weeks.show(Clock::today());
        QCOMPARE(weeks.visibleDate(), QDate(2026, 6, 15));
    }

    void whoAsksForADayIsNotTold()
    {
        CalendarWeekViewModel weeks;
        QSignalSpy settled(&weeks, &CalendarPager::settled);
        weeks.show(QDate(2025, 1, 1));
        QCOMPARE(weeks.visibleDate(), QDate(2024, 12, 30));
        // The wait has to be longer than the pager takes to tell of a turned page, or silence
        // would prove nothing.
        QVERIFY(!settled.wait(400));
    }

    void turnedPagesAreToldOnceTheyRest()
    {
        CalendarWeekViewModel weeks;
        QSignalSpy settled(&weeks, &CalendarPager::settled);
        // Two swipes, the second before the first was told
        for (int i = 0; i < 2; ++i) {
            weeks.hold();
            weeks.turn(1);
            weeks.release();
            // Shorter than the pager's own delay, so that the second swipe falls into it and both
            // are told as one.
            QTest::qWait(50);
        }
        QTRY_COMPARE(settled.count(), 1);
        // Two weeks on from 8 June. A signal for the first swipe would have carried the 15th.
        QCOMPARE(settled.first().first().toDate(), QDate(2026, 6, 22));

        // There and back is nothing new.
        for (const int way : {1, -1}) {
            weeks.hold();
            weeks.turn(way);
            weeks.release();
        }
        QVERIFY(!settled.wait(400));
    }

    void nobodyPullsThePagesFromTheUsersHand()
    {
        CalendarWeekViewModel weeks;
        QSignalSpy settled(&weeks, &CalendarPager::settled);
        weeks.hold();
        // While the page is held the wish doesn't show. The user then turns from 8 to 15 June, and
        // that wins: the wish is dropped, not caught up on.
        weeks.show(QDate(2026, 1, 1));
        QCOMPARE(weeks.visibleDate(), QDate(2026, 6, 8));
        weeks.turn(1);
        weeks.release();
        QTRY_COMPARE(settled.count(), 1);
        QCOMPARE(weeks.visibleDate(), QDate(2026, 6, 15));

        // Let go where they were, they follow.
        weeks.hold();
        // This time no turn follows, so the wish is carried out on release: 1 January 2026 is a
        // Thursday, in the week of 29 December.
        weeks.show(QDate(2026, 1, 1));
        weeks.release();
        QCOMPARE(weeks.visibleDate(), QDate(2025, 12, 29));
    }

    void theKeyboardGoesOverThePagesEdge()
    {
        CalendarMonthViewModel months;
        months.show(QDate(2026, 6, 29));
        // From 29 June, seven days on is 6 July. The page has to follow to July, and the cursor is
        // then an index into the days of that page, not of June's.
        months.moveCursor(7);
        months.release();
        QCOMPARE(months.visibleDate(), QDate(2026, 7, 1));
        QCOMPARE(months.days(months.page()).at(months.cursor()).date, QDate(2026, 7, 6));
    }
};

QTEST_GUILESS_MAIN(tst_Pages)
#include "tst_Pages.moc"

/*
 * Checks date texts, weeks, day arithmetic, ages and the parsing of timestamps. Texts depend on
 * two process-wide settings, the user's locale and the language of the texts, and "today" comes
 * from the shared clock. init() fixes that clock before each test and cleanup() resets all three,
 * so a test sets only what it needs. The time zone is Paris throughout, to cover days of 23 and 25
 * hours.
 */
#include "TovuUtils/Dates.h"
#include "TovuUtils/UserLocale.h"

#include "system/Time/Clock.h"

#include <QTest>
#include <QTimeZone>

namespace {

const QDate monday(2024, 3, 25);

} // namespace

class TestDates : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase()
    {
        // tzset() makes the C library take up the new zone, which must happen before local times
        // are worked out.
        qputenv("TZ", "Europe/Paris"); // the clocks went forward on 31 March 2024 and back on 27 October
        tzset();
    }
    void init() { Clock::shared().set(QDateTime(monday, QTime(14, 5, 9))); }
    void cleanup()
    {
        UserLocale::reset();
        UserLocale::setTextLanguage({});
        Clock::shared().reset();
    }

    void ranges()
    {
        // A lambda, so that the same four ranges are formatted anew under each locale.
        const auto ranges = [] {
            return QStringList{Dates::rangeText({2026, 6, 14}, {2026, 6, 20}),
                               Dates::rangeText({2026, 7, 29}, {2026, 8, 1}),
                               Dates::datedRangeText({2026, 6, 1}, {2026, 6, 20}),
                               Dates::datedRangeText({2025, 12, 28}, {2026, 1, 3})};
        };
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        UserLocale::setTextLanguage(QStringLiteral("en"));
        QCOMPARE(ranges(),
                 (QStringList{"Jun 14–20", "Jul 29–Aug 1", "Jun 1–20, 2026", "Dec 28, 2025 – Jan 3, 2026"}));
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        UserLocale::setTextLanguage(QStringLiteral("fr"));
        // French writes the first of a month as "1er", at either end of a range.
        QCOMPARE(ranges(), (QStringList{"14–20 juin", "29 juil.–1er août", "1er–20 juin 2026",
                                        "28 déc. 2025 – 3 janv. 2026"}));
    }

    void texts_data()
    {
        QTest::addColumn<QString>("locale");
        QTest::addColumn<QString>("textLanguage");
        QTest::addColumn<QStringList>("texts");
        // The seven texts stand in the order in which texts() builds its list: long date, day and
        // month, with weekday, month, short weekday, narrow weekday, time.
        QTest::newRow("American") << "en_US"
                                  << "en" << QStringList{"March 25, 2024", "03/25", "Monday, Mar 25",
                                                         "March",          "Mon",   "M",
                                                         "2:05\u00a0PM"};
        QTest::newRow("British") << "en_GB"
                                 << "en" << QStringList{"25 March 2024", "25/03", "Monday, 25 Mar", "March",
                                                        "Mon",           "M",     "14:05"};
        QTest::newRow("French") << "fr_FR"
                                << "fr" << QStringList{"25 mars 2024", "25/03", "lundi 25 mars", "mars",
                                                       "lun.",         "L",     "14:05"};
        // With no text language set, the words come from the locale's own language.
        QTest::newRow("German") << "de_DE"
                                << "" << QStringList{"25. März 2024", "25.03.", "Montag, 25. März",
                                                     "März",          "Mo",     "M",
                                                     "14:05"};
        // English texts in a German region take the British forms, with slashes and a 24-hour
        // time, instead of German dots or the American order.
        QTest::newRow("German with English texts")
            << "de_DE"
            << "en" << QStringList{"25 March 2024", "25/03", "Monday, 25 Mar", "March", "Mon", "M", "14:05"};
        QTest::newRow("Italian with English texts")
            << "it_IT"
            << "en" << QStringList{"25 March 2024", "25/03", "Monday, 25 Mar", "March", "Mon", "M", "14:05"};
        // The "C" locale has no region and gets the same forms.
        QTest::newRow("no region") << "C"
                                   << "" << QStringList{"25 March 2024", "25/03", "Monday, 25 Mar", "March",
                                                        "Mon",           "M",     "14:05"};
    }
    void texts()
    {
        QFETCH(QString, locale);
        QFETCH(QString, textLanguage);
        UserLocale::set(QLocale(locale));
        UserLocale::setTextLanguage(textLanguage);
        // The order must match the rows above, as the lists are compared whole.
        QStringList texts{Dates::longDateText(monday),        Dates::dayMonthText(monday),
                          Dates::weekdayDayMonthText(monday), Dates::monthName(monday),
                          Dates::shortWeekday(monday),        Dates::narrowWeekday(monday),
                          Dates::shortTimeText(Clock::now())};
        // Newer versions of ICU leave the comma out.
        texts.replaceInStrings(QStringLiteral("Monday 25"), QStringLiteral("Monday, 25"));
        QTEST(texts, "texts");

        // These three are the same in every row, so they do not depend on the locale. hourText()
        // drops the minutes.
        QCOMPARE(Dates::isoDayText(monday), "2024-03-25");
        QCOMPARE(Dates::timeText(Clock::now()), "14:05:09");
        QCOMPARE(Dates::hourText(Clock::now()), "14:00");
    }

    void monthTitleNamesOtherYears()
    {
        UserLocale::set(QLocale(QLocale::English, QLocale::UnitedStates));
        // The year is left out when it is the clock's year, 2024.
        QCOMPARE(Dates::monthTitle(monday), "March");
        QCOMPARE(Dates::monthTitle(monday.addYears(-1)), "March 2023");
        // 85 days before the clock's date, this day goes without its year although it fell in
        // 2023. A date a full year back names the year and shortens the weekday.
        QCOMPARE(Dates::weekdayDayMonthText(QDate(2023, 12, 31)), "Sunday, Dec 31");
        QCOMPARE(Dates::weekdayDayMonthText(monday.addYears(-1)), "Sat, Mar 25, 2023");
        const QString french = QStringLiteral("fr_FR");
        // Only day 1 becomes "1er": 11 must stay "11", and a pattern without a day gets no ending.
        QCOMPARE(Dates::text(QDate(2024, 1, 1), "dMMMM", french), "1er janvier");
        QCOMPARE(Dates::text(QDate(2024, 1, 11), "dMMMM", french), "11 janvier");
        QCOMPARE(Dates::text(QDate(2024, 1, 1), "MMM", french), "janv.");
    }

    void weeks_data()
    {
        QTest::addColumn<QString>("locale");
        QTest::addColumn<QDate>("day");
        QTest::addColumn<QDate>("start");
        QTest::addColumn<int>("position");
        QTest::addColumn<int>("weekOfYear");
        const QDate sunday(2024, 3, 31);
        // The same Sunday opens the American week 14 but closes the French week 13, which began on
        // Monday the 25th.
        QTest::newRow("Sunday, American") << "en_US" << sunday << sunday << 1 << 14;
        QTest::newRow("Sunday, French") << "fr_FR" << sunday << monday << 7 << 13;
        QTest::newRow("new year, American") << "en_US" << QDate(2023, 1, 1) << QDate(2023, 1, 1) << 1 << 1;
        // 1 January 2023 was a Sunday. With weeks from Monday it still belongs to the last week of
        // 2022, number 52.
        QTest::newRow("new year, German") << "de_DE" << QDate(2023, 1, 1) << QDate(2022, 12, 26) << 7 << 52;
    }
    void weeks()
    {
        QFETCH(QString, locale);
        QFETCH(QDate, day);
        QFETCH(QDate, start);
        UserLocale::set(QLocale(locale));
        QCOMPARE(Dates::startOfWeek(day), start);
        QCOMPARE(Dates::endOfWeek(day), start.addDays(6));
        QTEST(Dates::weekdayPosition(day), "position");
        QTEST(Dates::weekOfYear(day), "weekOfYear");
        // The list of weekdays begins with the locale's first day. value(0) gives an empty text,
        // not a crash, should the list be empty.
        QCOMPARE(Dates::shortWeekdays().value(0), Dates::shortWeekday(start));
    }

    void daysKeepTheirLengthWhenClocksChange()
    {
        // An ordinary day, one of 23 hours and one of 25. Adding 86399 elapsed seconds to midnight
        // would end the second at 00:59:59 on the next day.
        for (const QDate &day : {QDate(2024, 3, 14), QDate(2024, 3, 31), QDate(2024, 10, 27)})
            QCOMPARE(Dates::endOfDay(day), QDateTime(day, QTime(23, 59, 59)));
        // Both ends are included, and the day of the change appears once. A reversed range is
        // empty.
        QCOMPARE(Dates::days(QDate(2024, 3, 30), QDate(2024, 4, 1)),
                 (QList<QDate>{QDate(2024, 3, 30), QDate(2024, 3, 31), QDate(2024, 4, 1)}));
        QVERIFY(Dates::days(QDate(2024, 4, 1), QDate(2024, 3, 30)).isEmpty());

        const QDateTime before(QDate(2024, 3, 30), QTime(12, 0));
        // Whole days follow the clock on the wall, so noon to noon is one day, and a minute less
        // is none.
        QCOMPARE(Dates::wholeDays(before, QDateTime(QDate(2024, 3, 31), QTime(12, 0))), 1); // 23 hours
        QCOMPARE(Dates::wholeDays(before, QDateTime(QDate(2024, 3, 31), QTime(11, 59))), 0);
        QCOMPARE(Dates::wholeDays(QDateTime(QDate(2024, 3, 31), QTime(12, 0)), before), -1);
        // Two weeks less one hour count as one whole week.
        QCOMPARE(Dates::wholeWeeks(before, QDateTime(QDate(2024, 4, 13), QTime(11, 0))), 1);
    }

    void age_data()
    {
        QTest::addColumn<QDate>("birthday");
        QTest::addColumn<QDate>("day");
        QTest::addColumn<int>("age");
        QTest::newRow("day before") << QDate(2000, 3, 3) << QDate(2024, 3, 2) << 23;
        QTest::newRow("birthday") << QDate(2000, 3, 3) << QDate(2024, 3, 3) << 24;
        // Someone born on 29 February turns a year older on 1 March in common years.
        QTest::newRow("leap day, 28 February") << QDate(2000, 2, 29) << QDate(2023, 2, 28) << 22;
        QTest::newRow("leap day, 1 March") << QDate(2000, 2, 29) << QDate(2023, 3, 1) << 23;
        // A birthday in the future gives a negative age, without an error.
        QTest::newRow("not born yet") << QDate(2030, 1, 1) << QDate(2024, 1, 1) << -6;
    }
    void age()
    {
        QFETCH(QDate, birthday);
        QFETCH(QDate, day);
        // The age is counted up to the clock's date, so the clock stands in for the day.
        Clock::shared().set(day.startOfDay());
        QTEST(Dates::age(birthday), "age");
    }

    void otherDays()
    {
        // Moves on to 1 March, as age() does, where QDate::addYears() would go back to 28
        // February.
        QCOMPARE(Dates::addingYears(QDate(2024, 2, 29), -1), QDate(2023, 3, 1));
        QCOMPARE(Dates::addingYears(QDate(2024, 2, 29), 4), QDate(2028, 2, 29));
        QCOMPARE(Dates::startOfMonth(monday), QDate(2024, 3, 1));
        QCOMPARE(Dates::endOfMonth(QDate(2024, 2, 3)), QDate(2024, 2, 29));
        QVERIFY(!Dates::isSameMonth(monday, monday.addYears(1)));
        // The date comes from the clock, the time of day from the argument.
        QCOMPARE(Dates::sameTimeToday(QDateTime(QDate(2020, 1, 1), QTime(7, 30))),
                 QDateTime(monday, QTime(7, 30)));
    }

    void readsMilliseconds()
    {
        // 1700000000000 milliseconds after the epoch, given in UTC so that the zone set above does
        // not matter.
        QCOMPARE(Dates::fromMillisecondsText("1700000000000"),
                 QDateTime(QDate(2023, 11, 14), QTime(22, 13, 20), Qt::UTC));
        // The whole text must be a usable number: a leading space, trailing letters, nothing at
        // all, "nan" and a value beyond the range are refused.
        for (const char *text : {" 1700000000000", "12abc", "", "nan", "1e300"})
            QVERIFY2(!Dates::fromMillisecondsText(text), text);
    }
};

QTEST_GUILESS_MAIN(TestDates)
#include "tst_Dates.moc"

/*
 * Checks that past days keep the time zone in which they were lived, although the computer has
 * moved on to another. arrive() changes the zone and the shared clock, and LocalTime::keepIn()
 * names the file that remembers the zones; calling it again with the same file stands for a new
 * start. daysFitTogether() then holds startOf(), of() and at() against each other. Zone and clock
 * belong to the whole process, so a test has to arrive somewhere first.
 */
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QTemporaryDir>
#include <QTest>

namespace {

// Somebody looks at the clock there; `wall` is what it shows.
struct Stop
{
    const char *zone;
    QDateTime wall;
};

QDateTime at(int day, int hour, int minute = 0)
{
    return QDateTime(QDate(2026, 6, day), QTime(hour, minute));
}

// Texts are compared because QDateTime's == looks at the moment and would miss a wrong zone.
QString text(const QDateTime &moment)
{
    return moment.toString(QStringLiteral("yyyy-MM-dd HH:mm"));
}

void arrive(const Stop &stop)
{
    qputenv("TZ", stop.zone);
    tzset();
    // Built anew after tzset(), so that the time on the wall is read in the new zone.
    Clock::shared().set(QDateTime(stop.wall.date(), stop.wall.time()));
}

} // namespace

class TestLocalTime : public QObject
{
    Q_OBJECT

    std::unique_ptr<QTemporaryDir> m_folder;

    // Every moment lies between the start of its day and that of the next, and is found again by day and
    // time.
    void daysFitTogether(const QDate &first, const QDate &last)
    {
        // Steps of ten minutes in real time pass an hour that occurs twice both times; of() puts
        // each step back into its zone.
        for (QDateTime moment = LocalTime::startOf(first); moment.date() <= last;
             moment = LocalTime::of(moment.addSecs(600))) {
            const QDate day = moment.date();
            QVERIFY2(LocalTime::startOf(day) <= moment, qPrintable(text(moment)));
            QVERIFY2(moment < LocalTime::startOf(day.addDays(1)), qPrintable(text(moment)));
            // at() may give the other of two moments with the same time, so only what they show is
            // compared.
            QCOMPARE(text(LocalTime::at(day, moment.time())), text(moment));
        }
    }

private Q_SLOTS:
    void init() { m_folder = std::make_unique<QTemporaryDir>(); }
    void cleanup()
    {
        LocalTime::keepIn({});
        Clock::shared().reset();
    }

    void aPastDayStaysAsItWas_data()
    {
        QTest::addColumn<QList<Stop>>("stops");
        const Stop home{"Europe/Paris", at(8, 9)};
        QTest::newRow("east") << QList{home, Stop{"Asia/Tokyo", at(11, 8)}};
        // 02:00 in Tokyo on the 11th is 19:00 in Paris on the 10th.
        QTest::newRow("east, into tomorrow") << QList{home, Stop{"Asia/Tokyo", at(11, 2)}};
        QTest::newRow("west") << QList{home, Stop{"America/Los_Angeles", at(10, 15)}};
        QTest::newRow("and back") << QList{home, Stop{"America/Los_Angeles", at(10, 15)},
                                           Stop{"Europe/Paris", at(15, 11)}};
        QTest::newRow("three zones in a day")
            << QList{home, Stop{"Europe/London", at(10, 10)}, Stop{"America/New_York", at(10, 13)},
                     Stop{"America/Los_Angeles", at(10, 20)}};
    }
    void aPastDayStaysAsItWas()
    {
        QFETCH(QList<Stop>, stops);
        const QString file = m_folder->filePath(QStringLiteral("zones"));
        arrive(stops.first());
        LocalTime::keepIn(file);
        for (const Stop &stop : stops) {
            // How each moment since 1 June reads before this stop, in steps of ten minutes;
            // afterwards nothing of it may have changed.
            QHash<qint64, QString> before;
            const qint64 since = LocalTime::startOf(QDate(2026, 6, 1)).toMSecsSinceEpoch();
            for (qint64 moment = since; moment < Clock::now().toMSecsSinceEpoch(); moment += 600'000)
                before.insert(moment, text(LocalTime::of(moment)));
            arrive(stop);
            QCOMPARE(text(Clock::now()), text(stop.wall));
            for (auto known = before.cbegin(); known != before.cend(); ++known)
                QCOMPARE(text(LocalTime::of(known.key())), known.value());
            daysFitTogether(QDate(2026, 6, 6), QDate(2026, 6, 18));
        }
        // The next start knows it all again.
        const QString tenth = text(LocalTime::startOf(QDate(2026, 6, 10)));
        LocalTime::keepIn(file);
        QCOMPARE(text(LocalTime::startOf(QDate(2026, 6, 10))), tenth);
        QCOMPARE(text(Clock::now()), text(stops.last().wall));
    }

    // In Tokyo it was the 11th already; in Los Angeles it is the 10th once more.
    void theSameDayGoesOnAfterAFlightOverTheDateLine()
    {
        arrive({"Asia/Tokyo", at(10, 17)});
        LocalTime::keepIn(m_folder->filePath(QStringLiteral("zones")));
        const QDateTime lunch = LocalTime::at(QDate(2026, 6, 10), QTime(12, 0));
        arrive({"Asia/Tokyo", at(11, 2)});
        arrive({"America/Los_Angeles", at(10, 11)});
        QCOMPARE(Clock::today(), QDate(2026, 6, 10));
        QCOMPARE(text(LocalTime::of(lunch)), "2026-06-10 12:00");
        // The 10th began in Tokyo, at 15:00 UTC on the 9th, and ends in Los Angeles, at 07:00 UTC
        // on the 11th: 9 + 24 + 7 = 40 hours.
        QCOMPARE(LocalTime::startOf(QDate(2026, 6, 10)).secsTo(LocalTime::startOf(QDate(2026, 6, 11))) / 3600,
                 40);
        // 11:00 came twice that day, and at() has to choose the later one, which is now.
        QCOMPARE(LocalTime::at(QDate(2026, 6, 10), QTime(11, 0)), Clock::now());
    }

    void aClockThatWasWrongLeavesTheTimeZoneRight()
    {
        arrive({"Europe/Paris", at(8, 9)});
        const QString file = m_folder->filePath(QStringLiteral("zones"));
        LocalTime::keepIn(file);
        // A clock that is a year ahead must not put off Tokyo's beginning to 2027.
        arrive({"Asia/Tokyo", at(11, 8).addYears(1)});
        arrive({"Asia/Tokyo", at(11, 8)});
        // Midnight of the 9th is that of Paris, two hours before UTC's, and midnight of the 12th
        // is Tokyo's, nine hours before.
        const auto isRight = [] {
            return text(LocalTime::startOf(QDate(2026, 6, 9)).toUTC()) == u"2026-06-08 22:00" &&
                   text(LocalTime::startOf(QDate(2026, 6, 12)).toUTC()) == u"2026-06-11 15:00";
        };
        QCOMPARE(text(Clock::now()), text(at(11, 8)));
        QVERIFY(isRight());
        // 09:00 in Tokyo is 00:00 UTC here, the very start of Unix time.
        arrive({"Asia/Tokyo", QDateTime(QDate(1970, 1, 1), QTime(9, 0))});
        arrive({"Asia/Tokyo", at(13, 8)});
        LocalTime::keepIn(file);
        QVERIFY(isRight());
    }

    void daysOfOtherLengths_data()
    {
        QTest::addColumn<QByteArray>("zone");
        QTest::addColumn<QDate>("day");
        QTest::addColumn<int>("hours");
        QTest::addColumn<QString>("start");
        QTest::newRow("spring") << QByteArray("Europe/Paris") << QDate(2026, 3, 29) << 23 << "00:00";
        QTest::newRow("autumn") << QByteArray("Europe/Paris") << QDate(2026, 10, 25) << 25 << "00:00";
        QTest::newRow("no midnight") << QByteArray("America/Sao_Paulo") << QDate(2017, 10, 15) << 23
                                     << "01:00";
        // At 01:00 the clock goes back to 00:00. The day starts at the first midnight; from the
        // second it would last 24 hours.
        QTest::newRow("midnight twice")
            << QByteArray("Atlantic/Azores") << QDate(2026, 10, 25) << 25 << "00:00";
        QTest::newRow("midnight twice, far west")
            << QByteArray("America/Havana") << QDate(2024, 11, 3) << 25 << "00:00";
        // Samoa skipped this day, so it starts when the next one does and lasts no time.
        QTest::newRow("left out") << QByteArray("Pacific/Apia") << QDate(2011, 12, 30) << 0 << "00:00";
    }
    void daysOfOtherLengths()
    {
        QFETCH(QByteArray, zone);
        QFETCH(QDate, day);
        // The day must be past by then. UTC gives 00:00 even if the zone still set has no such
        // time; arrive() takes only date and time.
        arrive({zone, day.addDays(3).startOfDay(Qt::UTC)});
        const QDateTime start = LocalTime::startOf(day);
        QTEST(start.toString(QStringLiteral("HH:mm")), "start");
        QTEST(int(start.secsTo(LocalTime::startOf(day.addDays(1))) / 3600), "hours");
        daysFitTogether(day.addDays(-2), day.addDays(2));
    }

    void aLineThatWasCutOffIsPassedOver()
    {
        const QString path = m_folder->filePath(QStringLiteral("zones"));
        arrive({"Europe/Paris", at(8, 9)});
        LocalTime::keepIn(path);
        QFile file(path);
        // The broken line has no line end, and Tokyo is reached only after it; neither Paris nor
        // Tokyo may be lost by it.
        QVERIFY(file.open(QFile::Append) && file.write("America/New_Yo") > 0);
        file.close();
        arrive({"Asia/Tokyo", at(11, 8)});
        LocalTime::keepIn(path);
        QCOMPARE(text(LocalTime::startOf(QDate(2026, 6, 9)).toUTC()), "2026-06-08 22:00");
        QCOMPARE(text(LocalTime::startOf(QDate(2026, 6, 12)).toUTC()), "2026-06-11 15:00");
    }
};

QTEST_GUILESS_MAIN(TestLocalTime)
#include "tst_LocalTime.moc"

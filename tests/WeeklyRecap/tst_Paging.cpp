/*
 * Checks the arithmetic of paging without any window: where a drag ends, which page counts as
 * present and how far it is turned. Positions are distances from the top of the first page, so
 * three pages of 800 begin at 0, 800 and 1600.
 */
#include "WeeklyRecap/Player/RecapPaging.h"

#include <QTest>

// Where a drag comes to rest, for a window of 800 points.
class PagingTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void comesToRest_data()
    {
        QTest::addColumn<qreal>("start");
        QTest::addColumn<qreal>("momentum");
        QTest::addColumn<qreal>("target");

        // From 800 it takes 100 points either way to change the page: 900 and 700 do, 890 and 710
        // don't. From 1000, between two pages, the nearer top wins, so 1100 goes back to 800.
        QTest::newRow("on to the next page") << 800.0 << 900.0 << 1600.0;
        QTest::newRow("not far enough") << 800.0 << 890.0 << 800.0;
        QTest::newRow("back") << 800.0 << 700.0 << 0.0;
        QTest::newRow("not far enough back") << 800.0 << 710.0 << 800.0;
        QTest::newRow("beyond the last page") << 1600.0 << 2000.0 << 1600.0;
        QTest::newRow("above the first page") << 0.0 << -300.0 << 0.0;
        QTest::newRow("caught between two pages, onwards") << 1000.0 << 1300.0 << 1600.0;
        QTest::newRow("caught between two pages, back") << 1000.0 << 1100.0 << 800.0;
    }
    void comesToRest()
    {
        RecapPaging paging;
        paging.viewport = 800;
        paging.heights = {800, 800, 800};
        QFETCH(qreal, start);
        QFETCH(qreal, momentum);
        QTEST(paging.target({start, momentum, 10}, momentum), "target");
    }

    void longPagesScrollAndHold()
    {
        RecapPaging paging;
        paging.viewport = 800;
        // The long page reaches from 800 to 2800, so a window of 800 shows its end at 2000.
        // Between these it rests anywhere, as at 1500.
        paging.heights = {800, 2000, 800};
        paging.guarded = 1;
        QCOMPARE(paging.target({1000, 1200, 10}, 1500), 1500.0);
        QCOMPARE(paging.target({1000, 1900, 10}, 2600), 2000.0); // never past its end at once
        QCOMPARE(paging.target({2000, 2300, 0.6}, 2500), 2800.0);
        QCOMPARE(paging.target({2000, 2300, 0.3}, 2500), 2000.0); // by mistake
        QCOMPARE(paging.target({2000, 2200, 10}, 2500), 2000.0);

        // It stays the present one until the next has nearly come up.
        QCOMPARE(paging.pageAt(2800 - 300), 1);
        QCOMPARE(paging.pageAt(2800 - 200), 2);
        QCOMPARE(paging.turned(1500), 0.0);
        // Halfway from 2000, where the long page ends, to 2800, where the next one begins.
        QCOMPARE(paging.turned(2400), 0.5);
    }
};

QTEST_GUILESS_MAIN(PagingTest)
#include "tst_Paging.moc"

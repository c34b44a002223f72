/*
 * Races tasks that take a stop token and checks that the first result is returned, at once or
 * within a time limit.
 */
#include "TovuUtils/Race.h"

#include <QTest>

using namespace std::chrono_literals;

class tst_Race : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void theFirstWinsAndStopsTheOthers()
    {
        bool wasStopped = false;
        // Ends only when stopped. As wasStopped is read right after the race, the loser must have
        // finished by then.
        const auto slow = [&](const std::stop_token &stop) {
            while (!stop.stop_requested())
                std::this_thread::yield();
            wasStopped = true;
            return 1;
        };
        QCOMPARE(race<int>({slow, [](const std::stop_token &) { return 2; }}), 2);
        QVERIFY(wasStopped);
        wasStopped = false;
        QVERIFY(!withTimeout<int>(1ms, slow));
        QVERIFY(wasStopped);
        QCOMPARE(withTimeout<int>(1h, [](const std::stop_token &) { return 3; }).value(), 3);
    }
};

QTEST_MAIN(tst_Race)
#include "tst_Race.moc"

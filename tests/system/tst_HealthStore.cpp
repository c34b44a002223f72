#include "system/Health/LocalHealthStore.h"
#include "system/Health/StepsImport.h"
#include "system/Time/Clock.h"

#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>

using enum HealthDataKind;

namespace {

const QDate shortDay(2026, 3, 29); // 23 hours long in Paris

HealthSample steps(const QDateTime &start, const QDateTime &end, double count)
{
    return {stepCount, start, end, count, {}, {}, {}, {}};
}

void allow(LocalHealthStore &store, const HealthAccess &access)
{
    store.requestAccess(access);
    store.answer(access);
}

} // namespace

class TestHealthStore : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_home = std::make_unique<QTemporaryDir>();
        qputenv("NOMIVO_HOME", m_home->path().toUtf8());
        Clock::shared().set(shortDay.endOfDay());
        m_store = std::make_unique<LocalHealthStore>(QStringLiteral("app"));
        m_watch = std::make_unique<LocalHealthStore>(QStringLiteral("watch"));
        allow(*m_watch, {{stepCount}, {}});
    }

    void asksOnceAndKeepsTheThreeAnswersApart()
    {
        const auto read = [&] {
            return m_store->sums(stepCount, shortDay.startOfDay(), shortDay.endOfDay(),
                                 HealthStore::Interval::Day, {});
        };
        QCOMPARE(read().error(), HealthError::NotAsked);
        QSignalSpy decided(m_store.get(), &HealthStore::accessDecided);
        const HealthAccess wanted{{dietaryWater}, {dietaryWater, stepCount}};
        m_store->requestAccess(wanted);
        QCOMPARE(m_store->question(), wanted);
        m_store->dismissQuestion();
        QVERIFY(!m_store->isDecided(wanted));

        m_store->requestAccess(wanted);
        m_store->answer({{dietaryWater}, {dietaryWater}});
        QCOMPARE(decided.size(), 1);
        QCOMPARE(read().error(), HealthError::Denied);
        QCOMPARE(m_store->sharingStatus(stepCount), HealthStore::SharingStatus::sharingDenied);
        QCOMPARE(m_store->sharingStatus(workout), HealthStore::SharingStatus::notDetermined);

        m_store = std::make_unique<LocalHealthStore>(QStringLiteral("app"));
        m_store->requestAccess(wanted);
        QVERIFY(!m_store->question());

        allow(*m_store, {{stepCount}, {}}); // to write them is another question
        QCOMPARE(read().error(), HealthError::Denied);
        QVERIFY(m_watch->save({steps(shortDay.startOfDay(), shortDay.startOfDay(), 1)}));
        QCOMPARE(
            m_watch->save({{dietaryWater, shortDay.startOfDay(), shortDay.startOfDay(), 1, {}, {}, {}, {}}})
                .error(),
            HealthError::NotAsked);
    }

    void sumsFollowTheCalendar()
    {
        allow(*m_store, {{}, {stepCount}});
        const QDateTime midnight = shortDay.startOfDay();
        const QDate next = shortDay.addDays(1);
        QVERIFY(m_watch->save({steps(midnight, next.startOfDay(), 2300),
                               steps(next.startOfDay(), next.startOfDay().addSecs(600), 50),
                               steps(next.addDays(2).startOfDay(), next.addDays(2).startOfDay(), 7)}));
        using Sums = std::vector<HealthStore::Sum>;
        const auto sums = [&](const QDate &first, const QDate &last, HealthStore::Interval interval) {
            return m_store->sums(stepCount, first.startOfDay(), last.addDays(1).startOfDay(), interval, {})
                .value();
        };
        QCOMPARE(sums(shortDay.addDays(-5), next.addDays(2), HealthStore::Interval::Day),
                 (Sums{{midnight, 2300},
                       {next.startOfDay(), 50},
                       {next.addDays(1).startOfDay(), 0},
                       {next.addDays(2).startOfDay(), 7}}));
        QVERIFY(sums(shortDay.addDays(-5), shortDay.addDays(-1), HealthStore::Interval::Day).empty());

        const Sums segments = sums(shortDay, shortDay, HealthStore::Interval::TenMinutes);
        QCOMPARE(segments.size(), size_t(23 * 6));
        QCOMPARE(segments[50].value, 100.0 / 6);
        QVERIFY(m_store
                    ->sums(stepCount, midnight, next.startOfDay(), HealthStore::Interval::Day,
                           {QStringLiteral("watch")})
                    ->empty());
    }

    void noticesWhatOthersWrite()
    {
        allow(*m_store, {{}, {stepCount}});
        QSignalSpy changed(m_store.get(), &HealthStore::daysChanged);
        HealthSample sample = steps(shortDay.startOfDay(), shortDay.addDays(1).startOfDay(), 100);
        sample.identifier = QStringLiteral("the day");
        for (const double count : {100, 200}) {
            sample.value = count;
            QVERIFY(m_watch->save({sample}));
            QVERIFY(changed.wait());
            QCOMPARE(changed.takeLast()[0].value<QList<QDate>>(), QList{shortDay});
            const auto found =
                m_store->samples(stepCount, shortDay.startOfDay(), shortDay.endOfDay(), {}).value();
            QCOMPARE(found.size(), size_t(1));
            QCOMPARE(found[0].value, count);
        }
    }

    // From a file, by the program that runs
    void stepsComeFromAPhone()
    {
        allow(*m_store, {{}, {stepCount}});
        const QString path = m_home->filePath(QStringLiteral("steps.csv"));
        const auto import = [&](const QByteArray &table) {
            QFile file(path);
            return file.open(QIODevice::WriteOnly) && file.write(table) == table.size() && file.flush()
                       ? importSteps(path, *m_store).value_or(0)
                       : -1;
        };
        QSignalSpy changed(m_store.get(), &HealthStore::daysChanged);
        QCOMPARE(import("date,steps\n2026-03-28,500\n2026-03-29,700\n"), 2);
        QCOMPARE(changed.count(), 1);
        QCOMPARE(import("2026-03-29,8042\n"), 1);
        for (const char *wrong : {"2026-03-30,many", "2026-03-30,2147483647", "9999-12-31,5"})
            QCOMPARE(import(QByteArray("2026-03-29,1\n") + wrong), 0);
        const auto found =
            m_store->samples(stepCount, shortDay.addDays(-1).startOfDay(), shortDay.endOfDay(), {}).value();
        QCOMPARE(found.size(), size_t(2));
        QCOMPARE(found[0].value, 8042.0);
    }

private:
    std::unique_ptr<QTemporaryDir> m_home;
    std::unique_ptr<LocalHealthStore> m_store;
    std::unique_ptr<LocalHealthStore> m_watch; // another program
};

int main(int argc, char **argv)
{
    qputenv("TZ", "Europe/Paris");
    QCoreApplication application(argc, argv);
    TestHealthStore test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_HealthStore.moc"

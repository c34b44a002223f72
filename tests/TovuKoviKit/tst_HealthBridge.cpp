#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/UserLocale.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Time/Clock.h"

#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>

using enum HealthDataKind;

namespace {

const QDate today(2026, 12, 31);

HealthSample sample(HealthDataKind kind, const QDateTime &moment, double value)
{
    return {kind, moment, moment, value, {}, {}, {}, {}};
}

} // namespace

class TestHealthBridge : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_home = std::make_unique<QTemporaryDir>();
        qputenv("NOMIVO_HOME", m_home->path().toUtf8());
        Clock::shared().set(QDateTime(today, QTime(20, 0)));
        m_records = std::make_unique<DataPersistenceManager>(true);
        m_store = std::make_unique<LocalHealthStore>(QStringLiteral("app"));
        m_health = std::make_unique<HealthKitManager>(*m_records, *m_store);
    }

    void cleanup()
    {
        m_health.reset();
        m_store.reset();
        m_records.reset();
        HealthKitManager::mockDataSource.reset();
    }

    void aYearWithTwoClockChangesLosesNoDay()
    {
        QVERIFY(m_records->write([&]() -> DatabaseResult<> {
            for (QDate day = today.addYears(-1); day <= today; day = day.addDays(1)) {
                (void)Weight{QDateTime(day, QTime(0, 30)), 70}.save();
                (void)Water{day.startOfDay(), 1}.save();
            }
            return {};
        }));
        QCOMPARE(m_health->weights().size(), size_t(52 * 7 + 1));
        const QDate first(2026, 1, 1);
        const DaySeries<> weights = m_health->weightPerDay(first, today.addDays(7));
        const DaySeries<> water = m_health->waterPerDay(first, today);
        QCOMPARE(weights.size(), size_t(365));
        QCOMPARE(water.size(), size_t(365));
        for (size_t i = 0; i < 365; ++i) {
            QCOMPARE(weights[i].day, first.addDays(qint64(i)));
            QCOMPARE(water[i].value, 1.0);
        }
    }

    void whatTheUserLogsCountsOnce()
    {
        allowEverything();
        LocalHealthStore watch(QStringLiteral("watch"));
        watch.requestAccess({{dietaryWater, bodyMass, stepCount, workout}, {}});
        watch.answer({{dietaryWater, bodyMass, stepCount, workout}, {}});
        QVERIFY(m_health->changeWater(true, 0.5));
        QVERIFY(m_health->saveWeight(70));
        QCOMPARE(m_store->samples(dietaryWater, today.startOfDay(), today.endOfDay(), {})->size(), size_t(1));
        QCOMPARE(m_health->dailyWater(), 0.5);

        const QDateTime noon(today, QTime(12, 0));
        HealthSample run = sample(workout, noon, 250);
        run.activity = QStringLiteral("running");
        run.end = noon.addSecs(1800);
        QVERIFY(watch.save({sample(dietaryWater, noon, 0.25), sample(bodyMass, noon, 81200), run,
                            sample(stepCount, noon, 1999)}));
        QTRY_COMPARE(m_health->dailyWater(), 0.75);
        QCOMPARE(m_health->weights(), (DaySeries<>{{today, 70}}));
        QCOMPARE(m_health->dailyStepsCount(), 1999);
        QCOMPARE(m_health->dailyCalories(), 250 + 59);
        QCOMPARE(m_health->dailyWorkouts().front().workoutActivityType(), WorkoutActivityType::running);
        QVERIFY(!m_health->dailyWorkouts().front().isEditable);
        QCOMPARE(m_health->caloriesBurnedPerDay(today, today), (DaySeries<int>{{today, 309}}));
    }

    void noAccessIsNotNoSteps()
    {
        using State = HealthKitDataResult<DaySeries<>>::State;
        const auto steps = [&] { return m_health->stepsPerDay(today.addDays(-1), today); };
        QCOMPARE(steps().state, State::notDetermined);
        QCOMPARE(m_health->permissionStatus(), HealthKitManager::AccessStatus::notDetermined);

        m_health->requestAuthorization();
        m_store->answer({});
        QCOMPARE(steps().state, State::denied);
        QCOMPARE(m_health->permissionStatus(), HealthKitManager::AccessStatus::denied);
        QVERIFY(m_health->hasRequestedAuthorization());
        QVERIFY(m_health->changeWater(true)); // the records take it all the same
        QCOMPARE(m_health->dailyWater(), 0.2);
    }

    void accessWithoutStepsGivesZeros()
    {
        allowEverything();
        QCOMPARE(m_health->permissionStatus(), HealthKitManager::AccessStatus::granted);
        const auto steps = m_health->stepsPerDay(today.addDays(-1), today);
        QCOMPARE(steps.state, HealthKitDataResult<DaySeries<>>::State::empty);
        QCOMPARE(steps.data, (DaySeries<>{{today.addDays(-1), 0}, {today, 0}}));
    }

    void waterNeverGoesBelowNothing()
    {
        QSignalSpy changed(m_health.get(), &HealthKitManager::dataChanged);
        const QDate yesterday = today.addDays(-1);
        QTRY_COMPARE(changed.size(), 1); // the first refresh
        for (int i = 0; i < 3; ++i)
            QVERIFY(m_health->changeWater(true, {}, yesterday));
        for (int i = 0; i < 3; ++i)
            QVERIFY(m_health->changeWater(false, {}, yesterday));
        QCOMPARE(m_health->water(yesterday).value(), 0.0);
        QCOMPARE(m_health->dailyWater(), 0.0);
        QVERIFY(changed.wait());
        QCOMPARE(changed.size(), 2);
        QCOMPARE(changed.last()[0].toDate(), yesterday);
    }

    void theLatestWeighInCounts()
    {
        QVERIFY(m_health->saveWeight(70, QDateTime(today, QTime(8, 0))));
        QVERIFY(m_health->saveWeight(71)); // a correction, without a time
        QCOMPARE(m_health->weights(), (DaySeries<>{{today, 71}}));
        QVERIFY(m_health->saveWeight(90, QDateTime(today.addDays(-30), QTime(8, 0))));
        QCOMPARE(m_health->userAttributes().weight, 71.0);
        QCOMPARE(m_health->dailyWaterGoal(), 71 * 0.03);

        // What was stored elsewhere is followed too, but no hair's breadth.
        QVERIFY(Weight({QDateTime(today, QTime(9, 0)), 71.005}).save());
        QCOMPARE(m_health->userAttributes().weight, 71.0);
        QVERIFY(Weight({QDateTime(today, QTime(10, 0)), 71.1}).save());
        QCOMPARE(m_health->userAttributes().weight, 71.1);
    }

    void figuresOfSomebodyUnknown()
    {
        QCOMPARE(m_health->dailyCaloriesBaseMetabolism(), 1634);
        QCOMPARE(m_health->dailyCaloriesNeeds(), 1961);
        QCOMPARE(m_health->dailyWaterGoal(), 2.4);
        QCOMPARE(m_health->dailyStepsGoal(), 8000);
        QVERIFY(m_health->dailyCaloriesGoal() > 0);
        QVERIFY(!m_records->fetchUserAttributes().value()); // reading stores nothing

        m_health->dailyTargetOverrides = [] { return DailyTargetOverrides{1000, 300, 5000, 2.0}; };
        m_health->refreshAll();
        QCOMPARE(m_health->dailyCalorieTarget(), 1634);
        QCOMPARE(m_health->dailyCalorieTargetShortfall(), 0);
        QCOMPARE(m_health->dailyCaloriesGoal(), 300);
        QCOMPARE(m_health->dailyStepsGoal(), 5000);
        QCOMPARE(m_health->dailyWaterGoal(), 2.0);

        // Born today: the burned energy can't be computed.
        m_health->dailyTargetOverrides = [] { return DailyTargetOverrides(); };
        QVERIFY(m_health->updateUserAttributes(
            [](UserAttributes &person) { person.birthDate = today.startOfDay(); }));
        QCOMPARE(m_health->dailyCaloriesGoal(), 0);
    }

    void aMadeUpDay()
    {
        struct Source : HealthDataMocking
        {
            bool isHealthDataAvailable() const override { return true; }
            std::optional<double> value(MockHealthMetric metric, const QDateTime &) const override
            {
                return metric == MockHealthMetric::steps ? std::optional(8400.0) : std::nullopt;
            }
        };
        m_health.reset();
        HealthKitManager::mockDataSource = std::make_shared<Source>();
        m_health = std::make_unique<HealthKitManager>(*m_records, *m_store);
        QCOMPARE(m_health->permissionStatus(), HealthKitManager::AccessStatus::granted);
        QCOMPARE(m_health->dailyStepsCount(), 8400);
        const auto segments = m_health->dailySteps().data;
        QCOMPARE(segments.size(), size_t(13 * 6)); // from 7 to 20 hours
        QCOMPARE(segments[0].time, QDateTime(today, QTime(7, 0)));
        QCOMPARE(segments[0].stepsCount, 100.0);
        QVERIFY(m_health->changeWater(true, 0.5));
        QCOMPARE(m_health->dailyWater(), 0.5);
    }

    void aNewDayIsShownWhenItBegins()
    {
        QVERIFY(m_health->changeWater(true));
        m_health->setSelectedDate(today.addDays(-3));
        Clock::shared().set(today.addDays(1).startOfDay());
        QCOMPARE(m_health->selectedDate(), today.addDays(1));
        QCOMPARE(m_health->dailyWater(), 0.0);
    }

private:
    void allowEverything()
    {
        m_health->requestAuthorization();
        m_store->answer(m_store->question().value());
    }

    std::unique_ptr<QTemporaryDir> m_home;
    std::unique_ptr<DataPersistenceManager> m_records;
    std::unique_ptr<LocalHealthStore> m_store;
    std::unique_ptr<HealthKitManager> m_health;
};

int main(int argc, char **argv)
{
    qputenv("TZ", "Europe/Paris");
    UserLocale::set(QLocale(QStringLiteral("fr_FR")));
    QCoreApplication application(argc, argv);
    TestHealthBridge test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_HealthBridge.moc"

/*
 * Checks the way of health data from stores and records through the history to the figures shown
 * for a day. The stage brings a store, the records and a clock at 20:00 on the last day of the
 * year, and other LocalHealthStore objects stand for further devices. Data logged through the
 * writer is visible at once, while samples of another device and the dataChanged signal come later
 * and are waited for. The access rights are part of each test, because without an answer nothing
 * may be read from the store.
 */
#include "TovuUtils/UserLocale.h"
#include "tests/Stage/HealthStage.h"

#include <QSignalSpy>
#include <QTest>

using enum HealthDataKind;

namespace {

// Start and end are the same moment; a sample that lasts, such as a workout, gets its end set
// afterwards.
HealthSample sample(HealthDataKind kind, const QDateTime &moment, double value)
{
    return {kind, moment, moment, value, {}, {}, {}, {}};
}

} // namespace

class TestHealthBridge : public QObject
{
    Q_OBJECT

    static inline const QDate today{2026, 12, 31};

private Q_SLOTS:
    void init() { m_stage = std::make_unique<HealthStage>(QDateTime(today, QTime(20, 0))); }

    void cleanup()
    {
        m_stage.reset();
        // The data source is static and outlives the stage, so a made-up day would otherwise leak
        // into the next test.
        HealthKitManager::mockDataSource.reset();
    }

    void aYearWithTwoClockChangesLosesNoDay()
    {
        // One write around all the saves makes them a single transaction with a single
        // announcement.
        QVERIFY(m_stage->records.write([&]() -> DatabaseResult<> {
            for (QDate day = today.addYears(-1); day <= today; day = day.addDays(1)) {
                (void)Weight{QDateTime(day, QTime(0, 30)), 70}.save();
                (void)Water{day.startOfDay(), 1}.save();
            }
            return {};
        }));
        // 366 days are stored, from one 31 December to the next, but only the latest 365 are kept
        // here.
        QCOMPARE(m_stage->health.weights().size(), size_t(52 * 7 + 1));
        const QDate first(2026, 1, 1);
        // The range runs a week past today, yet days without a weight add no entry.
        const DaySeries<> weights = HealthKitHistory::shared().weightPerDay(first, today.addDays(7));
        const DaySeries<> water = HealthKitHistory::shared().waterPerDay(first, today);
        QCOMPARE(weights.size(), size_t(365));
        QCOMPARE(water.size(), size_t(365));
        for (size_t i = 0; i < 365; ++i) {
            // Weights at 0:30 and water at the start of the day lie so close to midnight that an
            // hour's error at a clock change would put them on a neighbouring day. Comparing each
            // day finds a gap as well as a double.
            QCOMPARE(weights[i].day, first.addDays(qint64(i)));
            QCOMPARE(water[i].value, 1.0);
        }
    }

    // What the user logs goes both to the records and to the store, where it must not be counted a
    // second time: 0.5 stays 0.5, and only the watch's 0.25 is added.
    void whatTheUserLogsCountsOnce()
    {
        allowEverything();
        // Every store needs its own permission before it can save. The first set is what may be
        // written, the second what may be read.
        LocalHealthStore watch(QStringLiteral("watch"));
        watch.requestAccess({{dietaryWater, bodyMass, stepCount, workout}, {}});
        watch.answer({{dietaryWater, bodyMass, stepCount, workout}, {}});
        QVERIFY(HealthKitWriter::shared().changeWater(today, true, 0.5));
        QVERIFY(HealthKitWriter::shared().saveWeight(70, LocalTime::startOf(today)));
        QCOMPARE(m_stage->store.samples(dietaryWater, today.startOfDay(), today.endOfDay(), {})->size(),
                 size_t(1));
        QCOMPARE(m_stage->health.dailyWater(), 0.5);

        const QDateTime noon(today, QTime(12, 0));
        HealthSample run = sample(workout, noon, 250);
        run.activity = QStringLiteral("running");
        run.end = noon.addSecs(1800);
        const QDateTime before = noon.addDays(-1);
        // Body mass samples are in grams, so 70400 becomes 70.4. Yesterday that later value beats
        // 70.9; today the user's own 70 beats the watch's 81.2 from noon.
        QVERIFY(watch.save({sample(dietaryWater, noon, 0.25), sample(bodyMass, noon, 81200), run,
                            sample(stepCount, noon, 1999), sample(bodyMass, before, 70900),
                            sample(bodyMass, before.addSecs(3600), 70400)}));
        QTRY_COMPARE(m_stage->health.dailyWater(), 0.75);
        // Of a day's weigh-ins the latest counts, but the user's own before all others.
        QCOMPARE(m_stage->health.weights(), (DaySeries<>{{today.addDays(-1), 70.4}, {today, 70}}));
        QCOMPARE(m_stage->health.dailyStepsCount(), 1999);
        // The run gives 250 and the 1999 steps another 59.
        QCOMPARE(m_stage->health.dailyCalories(), 250 + 59);
        QCOMPARE(m_stage->health.dailyWorkouts().front().workoutActivityType(), WorkoutActivityType::running);
        // A workout that came from another store can't be edited.
        QVERIFY(!m_stage->health.dailyWorkouts().front().isEditable);
        QCOMPARE(HealthKitHistory::shared().caloriesBurnedPerDay(today, today),
                 (DaySeries<int>{{today, 309}}));
    }

    // Not having been asked and having refused are told apart, and neither is reported as a day
    // with no steps.
    void noAccessIsNotNoSteps()
    {
        using State = HealthKitDataResult<DaySeries<>>::State;
        const auto steps = [&] { return HealthKitHistory::shared().stepsPerDay(today.addDays(-1), today); };
        QCOMPARE(steps().state, State::notDetermined);
        QCOMPARE(HealthKitAccess::shared().permissionStatus(), HealthKitAccess::AccessStatus::notDetermined);

        HealthKitAccess::shared().requestAuthorization();
        m_stage->store.answer({});
        QCOMPARE(steps().state, State::denied);
        QCOMPARE(HealthKitAccess::shared().permissionStatus(), HealthKitAccess::AccessStatus::denied);
        QVERIFY(HealthKitAccess::shared().hasRequestedAuthorization());
        QVERIFY(HealthKitWriter::shared().changeWater(today, true)); // the records take it all the same
        QCOMPARE(m_stage->health.dailyWater(), 0.2);
    }

    // With access but no samples the state is empty, yet the series still holds a zero for each
    // day of the range.
    void accessWithoutStepsGivesZeros()
    {
        allowEverything();
        QCOMPARE(HealthKitAccess::shared().permissionStatus(), HealthKitAccess::AccessStatus::granted);
        const auto steps = HealthKitHistory::shared().stepsPerDay(today.addDays(-1), today);
        QCOMPARE(steps.state, HealthKitDataResult<DaySeries<>>::State::empty);
        QCOMPARE(steps.data, (DaySeries<>{{today.addDays(-1), 0}, {today, 0}}));
    }

    // Taking 0.2 away as often as it was added can leave a tiny remainder in binary fractions.
    // QCOMPARE against 0.0 would not forgive it, so the amount has to end at exactly nothing.
    void waterNeverGoesBelowNothing()
    {
        QSignalSpy changed(&HealthKitHistory::shared(), &HealthKitHistory::dataChanged);
        const QDate yesterday = today.addDays(-1);
        QTRY_COMPARE(changed.size(), 1); // the first refresh
        for (int i = 0; i < 3; ++i)
            QVERIFY(HealthKitWriter::shared().changeWater(yesterday, true));
        for (int i = 0; i < 3; ++i)
            QVERIFY(HealthKitWriter::shared().changeWater(yesterday, false));
        QCOMPARE(HealthKitHistory::shared().water(yesterday).value(), 0.0);
        QCOMPARE(m_stage->health.dailyWater(), 0.0);
        QVERIFY(changed.wait());
        // The six changes are gathered into one signal that names their day.
        QCOMPARE(changed.size(), 2);
        QCOMPARE(changed.last()[0].toDate(), yesterday);
    }

    void theLatestWeighInCounts()
    {
        QVERIFY(HealthKitWriter::shared().saveWeight(70, QDateTime(today, QTime(8, 0))));
        // A weight at the very start of the day counts as one without a time and replaces the one
        // from 8:00 as the day's value.
        QVERIFY(HealthKitWriter::shared().saveWeight(
            71, LocalTime::startOf(today))); // a correction, without a time
        QCOMPARE(m_stage->health.weights(), (DaySeries<>{{today, 71}}));
        QVERIFY(HealthKitWriter::shared().saveWeight(90, QDateTime(today.addDays(-30), QTime(8, 0))));
        // The weight of 90 lies a month back and must not become the person's current weight.
        QCOMPARE(HealthKitPerson::shared().userAttributes().weight, 71.0);
        QCOMPARE(m_stage->health.dailyWaterGoal(), 71 * 0.03);

        // What was stored elsewhere is followed too, but no hair's breadth.
        QVERIFY(Weight({QDateTime(today, QTime(9, 0)), 71.005}).save());
        QCOMPARE(HealthKitPerson::shared().userAttributes().weight, 71.0);
        QVERIFY(Weight({QDateTime(today, QTime(10, 0)), 71.1}).save());
        QCOMPARE(HealthKitPerson::shared().userAttributes().weight, 71.1);
    }

    // With nobody stored, defaults step in: a weight of 80 gives 80 * 0.03 = 2.4 for water.
    void figuresOfSomebodyUnknown()
    {
        QCOMPARE(m_stage->health.dailyCaloriesBaseMetabolism(), 1634);
        QCOMPARE(m_stage->health.dailyCaloriesNeeds(), 1961);
        QCOMPARE(m_stage->health.dailyWaterGoal(), 2.4);
        QCOMPARE(m_stage->health.dailyStepsGoal(), 8000);
        QVERIFY(m_stage->health.dailyCaloriesGoal() > 0);
        QVERIFY(!m_stage->records.fetchUserAttributes().value()); // reading stores nothing

        HealthKitPerson::shared().dailyTargetOverrides = [] {
            return DailyTargetOverrides{1000, 300, 5000, 2.0};
        };
        m_stage->health.refreshAll();
        // The override of 1000 lies under the base metabolism and is lifted to 1634, without a
        // shortfall being reported. The other three overrides are taken as they are.
        QCOMPARE(m_stage->health.dailyCalorieTarget(), 1634);
        QCOMPARE(m_stage->health.dailyCalorieTargetShortfall(), 0);
        QCOMPARE(m_stage->health.dailyCaloriesGoal(), 300);
        QCOMPARE(m_stage->health.dailyStepsGoal(), 5000);
        QCOMPARE(m_stage->health.dailyWaterGoal(), 2.0);

        // Born today: the burned energy can't be computed.
        HealthKitPerson::shared().dailyTargetOverrides = [] { return DailyTargetOverrides(); };
        QVERIFY(HealthKitPerson::shared().updateUserAttributes(
            [](UserAttributes &person) { person.birthDate = today.startOfDay(); }));
        QCOMPARE(m_stage->health.dailyCaloriesGoal(), 0);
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
        // The stage has to be built after the data source is set, so the one from init is dropped
        // and init runs a second time.
        m_stage.reset();
        HealthKitManager::mockDataSource = std::make_shared<Source>();
        init();
        QCOMPARE(HealthKitAccess::shared().permissionStatus(), HealthKitAccess::AccessStatus::granted);
        QCOMPARE(m_stage->health.dailyStepsCount(), 8400);
        const auto segments = HealthKitHistory::shared().dailySteps(today).data;
        // Six segments of ten minutes for each hour; they end at 20:00 because the stage's clock
        // stands there.
        QCOMPARE(segments.size(), size_t(13 * 6)); // from 7 to 20 hours
        QCOMPARE(segments[0].time, QDateTime(today, QTime(7, 0)));
        QCOMPARE(segments[0].stepsCount, 100.0);
        // Water the user logs still counts while the other data is made up.
        QVERIFY(HealthKitWriter::shared().changeWater(today, true, 0.5));
        QCOMPARE(m_stage->health.dailyWater(), 0.5);
    }

    // Even when an older day is selected, midnight moves the selection to the new day, which
    // starts without the water of the day before.
    void aNewDayIsShownWhenItBegins()
    {
        QVERIFY(HealthKitWriter::shared().changeWater(today, true));
        m_stage->health.setSelectedDate(today.addDays(-3));
        Clock::shared().set(today.addDays(1).startOfDay());
        QCOMPARE(m_stage->health.selectedDate(), today.addDays(1));
        QCOMPARE(m_stage->health.dailyWater(), 0.0);
    }

private:
    // Grants exactly what was asked for. The request has to come first, since question() holds
    // nothing to answer before it.
    void allowEverything()
    {
        HealthKitAccess::shared().requestAuthorization();
        m_stage->store.answer(m_stage->store.question().value());
    }

    std::unique_ptr<HealthStage> m_stage;
};

int main(int argc, char **argv)
{
    // The test over a whole year needs a zone that changes its clocks twice.
    qputenv("TZ", "Europe/Paris");
    UserLocale::set(QLocale(QStringLiteral("fr_FR")));
    QCoreApplication application(argc, argv);
    TestHealthBridge test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_HealthBridge.moc"

/*
 * Checks how records are keyed, merged, counted and announced by DataPersistenceManager. Each test
 * gets a fresh manager, and the records reach it without being handed it, so it has to exist
 * before the first save. Most tests write the same thing twice and then read back what is left, on
 * a day that lacks an hour. The last two need no stored rows: they check how hours, numbers and
 * texts are mapped to enum values and defaults.
 */
#include "TovuKoviKit/Records/DataPersistenceManager.h"

#include <QSignalSpy>
#include <QTest>

namespace {

const QDate shortDay(2026, 3, 29); // 23 hours long in Paris

// Gives a local time, so the result depends on the time zone that main sets.
QDateTime at(int hour, int minute = 0, const QDate &date = shortDay)
{
    return QDateTime(date, QTime(hour, minute));
}

} // namespace

// What is stored, and which rows an operation touches.
class TestDailyRecords : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init() { m_records = std::make_unique<DataPersistenceManager>(true); }
    // Destroys the old manager before init builds the next one; assigning in init alone would let
    // the two overlap for a moment.
    void cleanup() { m_records.reset(); }

    // The moment is the key: the second water at 0:00 replaces 0.5 by 0.75, while weights at 8:00
    // and 20:00 stay two rows.
    void aRecordWithAKeyIsStoredOnce()
    {
        QVERIFY(Water({at(0), 0.5}).save() && Water({at(0), 0.75}).save());
        QCOMPARE(m_records->rows<Water>(shortDay, shortDay).value(), std::vector{Water({at(0), 0.75})});
        QVERIFY(Weight({at(8), 70}).save() && Weight({at(20), 71}).save());
        QCOMPARE(m_records->count<Weight>().value(), 2);

        UserAttributes person{1, at(9), QStringLiteral("Ada"), at(0), {}, 170.5, 60, {}, {}, {}, {}, {}};
        QVERIFY(m_records->save(person));
        QCOMPARE(m_records->fetchUserAttributes().value(), person);
        // A field that was emptied has to be stored as empty, not keep its former text.
        person.name.reset();
        QVERIFY(m_records->save(person));
        QCOMPARE(m_records->fetchUserAttributes().value(), person);
    }

    // Day and meal type together make the key. A later update finds the row whatever its hour,
    // takes over calories and items, but keeps the first time, here 12:00.
    void aMealIsOneRowOfItsDay()
    {
        Meal lunch(at(12), MealType::lunch);
        lunch.calories = 300;
        QVERIFY(lunch.update());
        // This is 23:59:59.999, the last millisecond that still belongs to the day.
        lunch.date = at(23, 59).addMSecs(59999);
        lunch.calories = 500;
        lunch.items = 2;
        QVERIFY(lunch.update() && Meal(at(19), MealType::dinner).update());
        // Midnight already belongs to the next day, so this lunch makes a row of its own and the
        // fetch below finds only lunch and dinner.
        QVERIFY(Meal(at(0, 0, shortDay.addDays(1)), MealType::lunch).update());

        const auto meals = Meal::fetch(shortDay, shortDay).value();
        QCOMPARE(meals.size(), size_t(2));
        QCOMPARE(meals[0].date, at(12));
        QCOMPARE(meals[0].calories, 500.0);
        QCOMPARE(meals[0].items, 2);
        QVERIFY(!Meal::fetch(MealType::breakfast, shortDay).value());
    }

    // An update without the two flags treats them differently: push is cleared, whereas inApp
    // keeps its true. The row also keeps its date at the start of the day, although the update
    // came with 15:00.
    void aGoalKeepsWhatTheUserWasTold()
    {
        Goal steps(shortDay.startOfDay(), GoalType::steps, 8000);
        steps.push = true;
        steps.inApp = true;
        QVERIFY(steps.update());
        steps.date = at(15);
        steps.value = 8000;
        steps.achievement = 1;
        steps.push.reset();
        steps.inApp.reset();
        QVERIFY(steps.update());

        const Goal stored = Goal::fetch(GoalType::steps, shortDay).value().value();
        QCOMPARE(m_records->count<Goal>().value(), 1);
        QCOMPARE(stored.date, shortDay.startOfDay());
        QCOMPARE(stored.value, 8000.0);
        QVERIFY(!stored.push);
        QCOMPARE(stored.inApp, true);
        QVERIFY(markAllPushed({stored}));
        QVERIFY(Goal::fetch(GoalType::steps, shortDay).value()->isPushed());
    }

    // The second use on a day keeps the first time, 8:00, and turns the flag to true. The first
    // use date is the earliest over all apps, here yoga at 7:00.
    void theUseOfAnAppIsOneRowADay()
    {
        QVERIFY(!AppUsage::firstUseDate().value());
        QVERIFY(AppUsage::record(KoviApp::nutrition, at(8), false));
        QVERIFY(AppUsage::record(KoviApp::nutrition, at(20), true));
        QVERIFY(AppUsage::record(KoviApp::yoga, at(7), false));
        QCOMPARE(AppUsage::records(KoviApp::nutrition).value(),
                 std::vector{AppUsage({at(8), QStringLiteral("nutrition"), true})});
        QCOMPARE(AppUsage::firstUseDate().value(), at(7));
    }

    // A workout without an id is inserted on each save, and save returns the new id without
    // setting it on the object. With an id it is updated in place: 250 becomes 300, so the total
    // is 300 + 250 = 550, and removing it leaves 250.
    void workoutsGetTheirOwnId()
    {
        QVERIFY(!Workout::totalCalories().value());
        Workout run(WorkoutActivityType::running, WorkoutOrigin::koviApp(KoviApp::fitness), at(7));
        run.calories = 250;
        run.setDistance(-1);
        const qint64 first = run.save().value();
        QVERIFY(run.save().value() != first);
        run.id = first;
        run.calories = 300;
        QVERIFY(run.save());
        QCOMPARE(m_records->rows<Workout>(where("id = ?", first)).value(), std::vector{run});
        QCOMPARE(Workout::totalCalories().value(), 550);
        QVERIFY(run.remove());
        QCOMPARE(Workout::totalCalories().value(), 250);
    }

    void changesAreToldOnceAndOnlyWhenStored()
    {
        QSignalSpy changed(m_records.get(), &DataPersistenceManager::daysChanged);
        QSignalSpy failed(m_records.get(), &DataPersistenceManager::didFail);
        // The results of the single saves are dropped on purpose: only what the function returns
        // decides whether the whole write is kept or rolled back.
        const auto write = [&](bool works) {
            return m_records->write([&]() -> DatabaseResult<> {
                for (int hour = 8; hour < 20; ++hour)
                    (void)Weight({at(hour), 70}).save();
                (void)Water({at(0, 0, shortDay.addDays(-1)), 1}).save();
                if (works)
                    return {};
                return tl::unexpected(DatabaseError{});
            });
        };
        QVERIFY(!write(false));
        QCOMPARE(changed.size(), 0);
        QCOMPARE(failed.size(), 1);
        QCOMPARE(m_records->count<Weight>().value(), 0);

        QVERIFY(write(true));
        QCOMPARE(changed.size(), 1);
        // Twelve weights and one water make a single signal, which names each day once, in the
        // order they were first touched.
        QCOMPARE(changed.takeFirst()[0].value<QList<QDate>>(), (QList{shortDay, shortDay.addDays(-1)}));

        // What fails right after a commit takes nothing from what was stored.
        QVERIFY(m_records->write([&] {
            m_records->afterCommit([&] { QVERIFY(!write(false)); });
            return Water({at(0), 1}).save();
        }));
        // The failed write had also touched the day before, and that day must not turn up here.
        QCOMPARE(changed.takeFirst()[0].value<QList<QDate>>(), QList{shortDay});

        // A workout that moves leaves its old day too.
        Workout walk(WorkoutActivityType::walking, WorkoutOrigin::healthKit(), at(7));
        // With its id set, the next save moves the stored row instead of adding a second one.
        walk.id = walk.save().value();
        walk.date = at(7, 0, shortDay.addDays(3));
        QVERIFY(walk.save());
        QCOMPARE(changed.takeLast()[0].value<QList<QDate>>(), (QList{shortDay.addDays(3), shortDay}));
        QVERIFY(Goal(at(0), GoalType::water, 2).update());
        // The signal left over is that of the walk's first save; updating a goal announces no day.
        QCOMPARE(changed.size(), 1);
    }

    void resetLeavesEmptyTables()
    {
        MockKoviDatabaseSeed seed;
        seed.userAttributes.creationDate = at(9);
        // Seeding follows the same keys as saving: of two weights at one moment, or two lunches on
        // one day, the later entry wins.
        seed.weights = {{at(8), 70}, {at(8), 71}};
        Meal lunch(at(12), MealType::lunch);
        lunch.calories = 400;
        seed.meals = {Meal(at(11), MealType::lunch), lunch};
        QVERIFY(m_records->seed(seed));
        QCOMPARE(m_records->rows<Weight>(shortDay, shortDay).value(), std::vector{Weight({at(8), 71})});
        QCOMPARE(Meal::fetch(MealType::lunch, shortDay).value()->calories, 400.0);

        QVERIFY(m_records->resetDatabase());
        QCOMPARE(m_records->count<Weight>().value(), 0);
        // Storing again shows that the reset emptied the tables but left them usable.
        QVERIFY(lunch.update());
    }

    // Each pair of times sits on both sides of a limit. Dinner runs from 16:00 past midnight to
    // 4:59.
    void aMealIsKnownByItsHour()
    {
        const std::pair<QTime, MealType> meals[] = {
            {{4, 59}, MealType::dinner},  {{5, 0}, MealType::breakfast}, {{10, 59}, MealType::breakfast},
            {{11, 0}, MealType::lunch},   {{15, 59}, MealType::lunch},   {{16, 0}, MealType::dinner},
            {{23, 59}, MealType::dinner},
        };
        for (const auto &[time, meal] : meals)
            QCOMPARE(mealAt(time), meal);
    }

    void textsThatNameNothingFallBack()
    {
        QCOMPARE(mealType(99), MealType::lunch);
        QCOMPARE(mealType(-1), MealType::lunch);
        QCOMPARE(mealType(QStringLiteral("brunch")), MealType::lunch);
        // Raw texts are matched with their case, so "Water" names no goal type and "Male" below
        // names no gender.
        QVERIFY(!fromRawText<GoalType>(QStringLiteral("Water")));
        QCOMPARE(userFoodDietFromFormerNumber(4), UserFoodDiet::pescatarian);
        QVERIFY(!userFoodDietFromFormerNumber(5));

        UserAttributes person;
        person.gender = QStringLiteral("Male");
        // Without a stored weight 80 is assumed. The target weight of a woman is then 77, but once
        // a weight is known, that weight is the target.
        QCOMPARE(person.effectiveWeight(), 80.0);
        QCOMPARE(person.genderOrDefault(), UserGender::nonBinary);
        person.gender = rawText(UserGender::female);
        QCOMPARE(person.effectiveTargetWeight(), 77.0);
        person.weight = 70;
        QCOMPARE(person.effectiveTargetWeight(), 70.0);
    }

private:
    std::unique_ptr<DataPersistenceManager> m_records;
};

int main(int argc, char **argv)
{
    // Has to come before any local time is computed, as shortDay has 23 hours only in such a zone.
    qputenv("TZ", "Europe/Paris");
    QCoreApplication application(argc, argv);
    TestDailyRecords test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_DailyRecords.moc"

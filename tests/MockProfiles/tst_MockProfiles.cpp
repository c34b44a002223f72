/*
 * Checks how a mock profile, which describes one recapped week, is spread over a timeline of days
 * and written into the stores the app reads. MockProfileWorld derives the days from a profile and
 * a moment, MockProfileSeeder writes them into a DataManager and a DataPersistenceManager, and the
 * tests read the rows back. The last tests cover activation: which stored choices are refused, and
 * that the user's own files stay unchanged while a profile is in use. Qt runs the slots in
 * declaration order, and the final test leaves a profile active and rows in the user's stores, so
 * it has to stay last.
 */
#include "Debug/MockProfiles/Activation.h"
#include "Debug/MockProfiles/MockHealthSource.h"
#include "Debug/MockProfiles/MockProfileSeeder.h"
#include "Managers/UserManager.h"
#include "Models/Diary/FoodTables.h"
#include "Models/Diary/RMTrackedFood.h"
#include "Models/MockMode.h"
#include "Models/User/RMUser.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuUtils/UserLocale.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

#include <QCryptographicHash>
#include <QDirIterator>
#include <QImage>
#include <QSettings>
#include <QTest>

using WeeklyRecap::Day;
using WeeklyRecap::MockProfile;

namespace {

// A Thursday: Monday 2 March began the recapped week.
const QDateTime now(QDate(2026, 3, 12), QTime(13, 10));

// The id must be one that find knows, in the exact case, because the result is dereferenced at
// once.
MockProfile profile(const char *id)
{
    return *MockProfile::find(QString::fromLatin1(id));
}

// The stores of one made-up person.
struct Seeded
{
    // World comes first, as both seeding calls read from it. The flag marks the records as
    // belonging to a mock profile; without it the seeder refuses to write, as filesAreLeftAlone
    // shows. One call fills foods, user and settings, the other meals, workouts, weights and
    // water.
    explicit Seeded(const MockProfile &mock)
        : world(mock, now), data(*DataManager::open(mock.id)), records(true)
    {
        MockProfileSeeder(world).seed(*data);
        MockProfileSeeder(world).seed(records);
    }

    std::vector<RMTrackedFood> foods(const QDate &day)
    {
        return *Records::select<RMTrackedFood>(data->personal(), RMTrackedFood::dayQuery(day));
    }

    MockProfileWorld world;
    std::unique_ptr<DataManager> data;
    DataPersistenceManager records;
};

// "Granola 150/9/17/5": energy, protein, carbohydrates and fat.
QStringList texts(const std::vector<RMTrackedFood> &foods)
{
    QStringList texts;
    for (const RMTrackedFood &food : foods) {
        texts << QStringLiteral("%1 %2 %3/%4/%5/%6")
                     .arg(food.date.toString(QStringLiteral("HH:mm")), food.name)
                     .arg(food.calories)
                     .arg(food.protein)
                     .arg(food.carbs)
                     .arg(food.fat);
    }
    return texts;
}

// Maps each file's path to the hash of its content, so comparing two maps reveals added, removed
// and renamed files as well as changed ones. A file that cannot be opened gets no entry.
QMap<QString, QByteArray> checksums(const QString &folder)
{
    QMap<QString, QByteArray> sums;
    QDirIterator files(folder, QDir::Files, QDirIterator::Subdirectories);
    while (files.hasNext()) {
        QFile file(files.next());
        if (file.open(QIODevice::ReadOnly))
            sums[file.fileName()] = QCryptographicHash::hash(file.readAll(), QCryptographicHash::Sha256);
    }
    return sums;
}

} // namespace

class MockProfilesTest : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void initTestCase();
    void timeline();
    void timelineWithoutAverages();
    void healthData();
    void foods();
    void mealPlans();
    void dailyRecords();
    void workouts();
    void user();
    void tenYears();
    void filesAreLeftAlone();
    void refusedChoice_data();
    void refusedChoice();
    void userKeepsTheirData();
};

void MockProfilesTest::initTestCase()
{
    UserLocale::set(QLocale(QLocale::French, QLocale::France));
    // Code that asks the clock then agrees with the worlds, which are given the same moment.
    Clock::shared().set(now);
}

void MockProfilesTest::timeline()
{
    const MockProfileWorld world(profile("S1"), now);
    QCOMPARE(world.input.weekStart, QDate(2026, 3, 2));
    QCOMPARE(world.registrationDate, QDate(2026, 1, 1));
    // Seven days before the recapped week, the seven of the week itself, and Monday 9 to Thursday
    // 12 March.
    QCOMPARE(world.days.size(), 7u + 7 + 4);
    // The averages of last week; the shares stay below 100 in all.
    const Day before{3, 1720, 600, 8000, 18, 46, 36};
    QCOMPARE(world.day(QDate(2026, 2, 23)), std::optional(before));
    QCOMPARE(world.day(QDate(2026, 3, 1)), std::optional(before));
    // Wednesday 4 March is index 2 of the week, and this week's Wednesday repeats it.
    QCOMPARE(world.day(QDate(2026, 3, 4)), world.input.days[2]);
    QCOMPARE(world.day(QDate(2026, 3, 11)), world.input.days[2]);
    QCOMPARE(world.day(QDate(2026, 3, 12)), std::optional(Day{1, 485, 700, 10200, 27, 43, 30}));
    // The timeline ends sharply on both sides: 22 February is the day before its first one, 13
    // March is tomorrow.
    QVERIFY(!world.day(QDate(2026, 2, 22)));
    QVERIFY(!world.day(QDate(2026, 3, 13)));

    // Before the release the week before is the recapped one.
    const MockProfileWorld early(profile("S1"), QDateTime(QDate(2026, 3, 9), QTime(5, 59)));
    QCOMPARE(early.input.weekStart, QDate(2026, 2, 23));
    // Here it is 16 to 22 February, 23 February to 1 March, and the eight days from 2 to 9 March.
    QCOMPARE(early.days.size(), 7u + 7 + 8);

    // A day with nothing logged is part of the recapped week only.
    const MockProfileWorld gaps(profile("S2"), now);
    QVERIFY(gaps.day(QDate(2026, 3, 4)));
    QVERIFY(!gaps.day(QDate(2026, 3, 11)));
    QVERIFY(!gaps.day(QDate(2026, 3, 1)));

    QCOMPARE(MockProfileWorld(profile("S7"), now).registrationDate, QDate(2026, 3, 5));
}

void MockProfilesTest::timelineWithoutAverages()
{
    MockProfile mock = profile("S6");
    // Averages that exist but are empty: the day before the week then falls back to 3 meals, 1800
    // kcal and shares of 25, 46 and 29, with no health values.
    mock.week.last.emplace();
    QCOMPARE(MockProfileWorld(mock, now).day(QDate(2026, 3, 1)),
             std::optional(Day{3, 1800, {}, {}, 25, 46, 29}));

    mock.week.days[3] = Day{2, 2000, 500, 7000, 20, 50, 30};
    // Energy, calories and steps now come from the logged day. The protein share of 30 given here
    // wins over its 20, fat stays at 30, and carbohydrates take the rest: 100 - 30 - 30 = 40
    // instead of 50.
    mock.week.last->pp = 30;
    QCOMPARE(MockProfileWorld(mock, now).day(QDate(2026, 3, 1)),
             std::optional(Day{3, 2000, 500, 7000, 30, 40, 30}));

    mock.week.last->steps = 9000;
    // Without health access the 9000 steps are dropped although they are given, and so is the
    // active energy.
    mock.week.noHealth = true;
    QCOMPARE(MockProfileWorld(mock, now).day(QDate(2026, 3, 1)),
             std::optional(Day{3, 2000, {}, {}, 30, 40, 30}));
}

void MockProfilesTest::healthData()
{
    const auto world = [](const char *id) { return std::make_shared<MockProfileWorld>(profile(id), now); };
    const QDateTime saturday(QDate(2026, 3, 7), QTime(21, 0));
    const MockHealthSource source(world("S1"));
    QVERIFY(source.isHealthDataAvailable());
    QCOMPARE(source.value(MockHealthMetric::steps, saturday), std::optional(11800.0));
    // The distance is derived from the steps at 0.75 m each: 11800 * 0.75 = 8850.
    QCOMPARE(source.value(MockHealthMetric::walkingDistance, saturday), std::optional(8850.0));
    QCOMPARE(source.value(MockHealthMetric::activeEnergy, saturday), std::optional(760.0));
    QVERIFY(!source.value(MockHealthMetric::steps, now.addDays(1)));

    const MockHealthSource refused(world("S8"));
    QVERIFY(!refused.isHealthDataAvailable());
    // A derived value must be missing as well when access is refused.
    QVERIFY(!refused.value(MockHealthMetric::walkingDistance, saturday));
}

void MockProfilesTest::foods()
{
    MockProfile mock = profile("S1");
    // Index 1 is Tuesday 3 March: three meals, 2000 kcal, and 20, 50 and 30 percent of the energy
    // from protein, carbohydrates and fat.
    mock.week.days[1] = Day{3, 2000, {}, {}, 20, 50, 30};
    Seeded seeded(mock);

    // The meals take 25, 40 and 35 percent of 2000 kcal: 500, 800 and 700. The first food of a
    // meal gets 65 percent, so oatmeal has 325 kcal. Its grams follow at 4, 4 and 9 kcal each: 65
    // / 4 is 16 of protein, 162.5 / 4 is 41 of carbohydrates, 97.5 / 9 is 11 of fat.
    QCOMPARE(texts(seeded.foods(QDate(2026, 3, 3))),
             QStringList({"08:00 Oatmeal 325/16/41/11", "08:00 Banana 175/9/22/6",
                          "13:00 Pasta bolognese 520/26/65/17", "13:00 Green salad 280/14/35/9",
                          "20:00 Vegetable soup 455/23/57/15", "20:00 Cheese omelette 245/12/31/8"}));
    // The first full day ends with the week's best meal.
    const std::vector<RMTrackedFood> first = seeded.foods(QDate(2026, 3, 2));
    // Two meals of two foods each, and the best meal as a single dish.
    QCOMPARE(first.size(), 5u);
    QCOMPARE(texts({first.back()}), QStringList("20:00 Mustard pasta 560/32/62/20"));
    // The picture must be a local file that really loads; a QImage that failed to load would have
    // an empty size.
    QCOMPARE(QImage(first.back().imageURL.toLocalFile()).size(), QSize(640, 640));
    // Today so far, whatever the time.
    QCOMPARE(texts(seeded.foods(now.date())),
             QStringList({"13:00 Pasta bolognese 315/21/34/11", "13:00 Green salad 170/11/18/6"}));
    // Three days before the week, the names are those of its first day.
    QCOMPARE(seeded.foods(QDate(2026, 2, 27)).front().name, QStringLiteral("Greek yogurt"));
}

void MockProfilesTest::mealPlans()
{
    MockProfile mock = profile("S5");
    // Index 2 is Wednesday 4 March, now with five meals.
    mock.week.days[2] = Day{5, 2000, {}, {}, 25, 46, 29};
    Seeded seeded(mock);

    const auto meals = [&](const QDate &day) {
        QStringList texts;
        // Both ends of the range are included, so the same day twice selects that one day.
        const std::vector<Meal> rows = *seeded.records.rows<Meal>(day, day);
        for (const Meal &meal : rows)
            texts << QStringLiteral("%1 %2 %3").arg(meal.type).arg(meal.calories).arg(meal.items);
        return texts;
    };
    // The number of meals decides which ones are filled: two are lunch and dinner with half the
    // energy each, a single one is lunch.
    QCOMPARE(meals(QDate(2026, 3, 2)), QStringList({"lunch 800 2", "dinner 800 2"}));
    QCOMPARE(meals(QDate(2026, 3, 3)), QStringList({"lunch 520 2"}));
    // Five meals still give four rows, one for each type, with 22, 35, 10 and 33 percent of 2000
    // kcal.
    QCOMPARE(meals(QDate(2026, 3, 4)),
             QStringList({"breakfast 440 2", "lunch 700 2", "snack 200 2", "dinner 660 2"}));
    // A day with nothing logged leaves neither meals nor foods behind.
    QCOMPARE(meals(QDate(2026, 3, 5)), QStringList());
    QVERIFY(seeded.foods(QDate(2026, 3, 5)).empty());
}

void MockProfilesTest::dailyRecords()
{
    Seeded seeded(profile("S3"));
    const auto weights = *seeded.records.rows<Weight>(QDate(2026, 1, 1), now.date());
    QCOMPARE(weights.size(), 5u);
    QCOMPARE(weights.back(), (Weight{QDate(2026, 3, 7).startOfDay(), 73.4}));

    const auto water = [&](const QDate &day) {
        const auto rows = *seeded.records.rows<Water>(day, day);
        // No row for the day counts as no water.
        return rows.empty() ? 0 : rows.front().volume;
    };
    QCOMPARE(water(QDate(2026, 3, 3)), 2.2);
    QCOMPARE(water(now.date()), 1.6);

    // The first star unwraps the result of the query, the second the optional row, so the
    // attributes must have been seeded.
    const UserAttributes attributes = **seeded.records.fetchUserAttributes();
    QCOMPARE(attributes.name, std::optional(QStringLiteral("Mock S3")));
    // Exactly 34 years before the recapped week began.
    QCOMPARE(attributes.birthDate, std::optional(QDate(1992, 3, 2).startOfDay()));
    // The same value as the latest weighing, so profile and weight history agree.
    QCOMPARE(attributes.weight, std::optional(73.4));
    QCOMPARE(attributes.targetWeight, std::optional(70.0));
}

void MockProfilesTest::workouts()
{
    MockProfile mock = profile("S1");
    // Name, number of times and energy in total: 900 kcal over 3 runs make 300 each. Rowing is
    // stored under the type other, and a walk done 0 times must yield no row.
    mock.week.workouts = {{"Run", 3, 900}, {"Rowing", 1, 100}, {"Walk", 0, 100}};
    Seeded seeded(mock);

    QStringList texts;
    const std::vector<Workout> rows = *seeded.records.rows<Workout>(QDate(2026, 3, 2), now.date());
    for (const Workout &workout : rows) {
        texts << QStringLiteral("%1 %2 %3")
                     .arg(workout.date.toString("dd.MM. HH:mm"), workout.activityType)
                     .arg(workout.calories);
        // Each workout lasts 45 minutes, given in seconds.
        QCOMPARE(workout.duration, 2700.0);
        QVERIFY(!workout.isEditable);
    }
    // This week's second one would be today at 18:00, the third one lies ahead.
    QCOMPARE(texts, QStringList({"02.03. 18:00 other 100", "03.03. 18:00 running 300",
                                 "05.03. 18:00 running 300", "07.03. 18:00 running 300",
                                 "10.03. 18:00 running 300", "12.03. 18:00 running 300"}));
}

void MockProfilesTest::user()
{
    // The settings are returned by value, because the stores they are read from close with seeded
    // at the end of the lambda.
    const auto settings = [](const MockProfile &mock) {
        Seeded seeded(mock);
        return **Records::first<RMUserSettings>(seeded.data->personal());
    };
    QCOMPARE(settings(profile("S1")).calorieTarget, std::optional(1800));
    QVERIFY(!settings(profile("S1")).macroSplitOverride());

    MockProfile mock = profile("S12");
    // The last goal is the calorie target. Its fraction is cut off, not rounded: 1650.7 becomes
    // 1650.
    mock.week.goals->back() = 1650.7;
    const RMUserSettings maintaining = settings(mock);
    QCOMPARE(maintaining.goalType(), SettingsGoalType::stayInShape);
    QCOMPARE(maintaining.calorieTarget, std::optional(1650));
    QCOMPARE(maintaining.macroSplitOverride(), std::optional(MacroSplit{25, 50, 25}));

    Seeded seeded(profile("S7"));
    const RMUser user = **Records::first<RMUser>(seeded.data->personal());
    // The date the timeline computes for S7, stored as the start of that day.
    QCOMPARE(user.registrationDate, std::optional(QDate(2026, 3, 5).startOfDay()));
}

void MockProfilesTest::tenYears()
{
    Seeded seeded(MockProfile::tenYears());
    QCOMPARE(seeded.world.registrationDate.daysTo(seeded.world.input.weekStart), 522 * 7);
    // These two are lower bounds only, whereas the weights are exact: 522 weeks before the
    // recapped one and that week itself make 523.
    QVERIFY(*Records::count<RMTrackedFood>(seeded.data->personal()) > 20000);
    QVERIFY(*seeded.records.count<Workout>() > 1500);
    QCOMPARE(*seeded.records.count<Weight>(), 523);
}

void MockProfilesTest::filesAreLeftAlone()
{
    const MockProfileWorld world(profile("S1"), now);
    // Opened without a profile's id, and the records without the mock flag, so both stand for the
    // user's own files.
    const auto data = *DataManager::open();
    DataPersistenceManager records;
    // Each expected message covers one warning, and there is one warning for each store. They must
    // be announced before the seeder runs; one that never comes fails the test.
    for (int store = 0; store < 2; ++store)
        QTest::ignoreMessage(QtWarningMsg, "A mock profile is never written into a file");
    MockProfileSeeder(world).seed(*data);
    MockProfileSeeder(world).seed(records);
    QCOMPARE(*Records::count<RMUser>(data->personal()), 0);
    QCOMPARE(*records.count<Weight>(), 0);
}

void MockProfilesTest::refusedChoice_data()
{
    QTest::addColumn<QByteArray>("receipt");
    QTest::addColumn<QString>("id");
    QTest::addColumn<bool>("isKept");

    // With a production receipt even a valid id is refused, and the stored choice is left as it
    // is. With a sandbox receipt an unknown id is refused and the choice deleted; ids are case
    // sensitive.
    QTest::newRow("production") << QByteArray("/x/receipt") << "S1" << true;
    QTest::newRow("another case") << QByteArray("/x/sandboxReceipt") << "s1" << false;
    QTest::newRow("empty") << QByteArray("/x/sandboxReceipt") << "" << false;
}

void MockProfilesTest::refusedChoice()
{
    QFETCH(QByteArray, receipt);
    QFETCH(QString, id);
    qputenv("NOMIVO_STORE_RECEIPT", receipt);
    Settings::file().set(MockMode::choiceKey, id);
    QVERIFY(!MockMode::activateStoredProfile());
    QVERIFY(!MockMode::isActive());
    // A refusal must not leave a data source behind, or health values would come from a mock.
    QVERIFY(!HealthKitManager::mockDataSource);
    QTEST(Settings::file().contains(MockMode::choiceKey), "isKept");
}

// What the user has is the same after a day with somebody else's data.
void MockProfilesTest::userKeepsTheirData()
{
    const QString folder = AppPaths::applicationSupport();
    const QString program = QStringLiteral("nutrition");
    {
        // This block fills the user's stores and closes them at its end, before the files are
        // hashed. The choice is stored here too, since it changes the settings file.
        const auto data = *DataManager::open();
        QVERIFY(Records::upsert(data->personal(), RMUser()));
        DataPersistenceManager records;
        QVERIFY((Weight{now, 80}.save()));
        Settings::file().set(MockMode::choiceKey, QStringLiteral("S1"));
        const LocalHealthStore store(program);
    }
    const auto before = checksums(folder);
    // Guards the comparison below against passing on a nearly empty folder.
    QVERIFY(before.size() >= 4);

    qputenv("NOMIVO_STORE_RECEIPT", "/x/sandboxReceipt");
    // A sandbox receipt and a known id are both present now, so this call switches the process to
    // the profile.
    const auto world = MockMode::activateStoredProfile();
    QVERIFY(world);
    {
        const auto data = *DataManager::open(MockMode::activeProfileID);
        // Activation is what makes this flag true, which lets the seeder write.
        DataPersistenceManager records(MockMode::isActive());
        MockProfileSeeder(*world).seed(*data);
        MockProfileSeeder(*world).seed(records);

        LocalHealthStore store(program);
        HealthKitManager health(records, store);
        UserManager user(*data, health);
        QCOMPARE(user.userSettings().firstName, std::optional(QStringLiteral("Mock S1")));
        QCOMPARE(HealthKitAccess::shared().permissionStatus(), HealthKitAccess::AccessStatus::granted);
        // The steps are those of the profile's today, so they come from the mock source and not
        // from the user's health store.
        QCOMPARE(health.dailyStepsCount(), 10200);
        // One change of each kind follows: water, weight, goal and a unit preference. Any of them
        // landing in the user's files would alter a checksum.
        QVERIFY(HealthKitWriter::shared().changeWater(Clock::today(), true));
        QVERIFY(HealthKitWriter::shared().saveWeight(60, Clock::now()));
        QVERIFY(user.setGoal(SettingsGoalType::gainMuscle));
        MeasurementPreferences::setWeightUnit(MeasurementPreferences::WeightUnit::Pounds);
    }
    // Only settings outlive the run, in a file of the profile's own.
    const QString ofProfile = folder + QStringLiteral("/settings-S1.ini");
    QVERIFY(QSettings(ofProfile, QSettings::IniFormat).allKeys().size() > 0);
    QVERIFY(QFile::remove(ofProfile));
    QCOMPARE(checksums(folder), before);

    // The way back is open all the time.
    QVERIFY(Settings::file().remove(MockMode::choiceKey));
    // The difference proves that removing the choice reaches the user's own settings file even
    // while the profile is active.
    QVERIFY(checksums(folder) != before);
}

// A core application is enough, as QImage reads files without a GUI.
QTEST_GUILESS_MAIN(MockProfilesTest)
#include "tst_MockProfiles.moc"

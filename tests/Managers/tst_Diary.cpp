/*
 * Drives the food diary over real SQLite files in a temporary home. A change has to reach two of
 * them: the foods are in the file at personalPath(), the totals of the meals in recordsFile().
 * Diary builds the managers over both, and its check() compares the totals with the foods. The
 * tests change foods at random, or let a file refuse, fill up, vanish or fall back to an older
 * copy, and then look whether both still agree. Started with --log, the program only logs foods
 * and prints their ids, so that one test can kill it while it writes.
 */
#include "Managers/DraftedFoodManager.h"
#include "Models/Diary/FoodTables.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/MockHealthStore.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuUtils/Dates.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"
#include "system/Time/LocalTime.h"

#include <QProcess>
#include <QRandomGenerator>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>
#include <csignal>
#include <sys/resource.h>

namespace {

// A number the diary must refuse wherever a multiplier or a target is expected.
constexpr double endless = std::numeric_limits<double>::infinity();

// The default day is worked out at each call, so it follows a clock that a test has just moved.
// The name carries letters beyond Latin-1 through the database with each food.
RMTrackedFood food(const char *id, double calories, MealType meal = MealType::lunch,
                   const QDate &day = Clock::today())
{
    RMTrackedFood result;
    result.foodId = QString::fromLatin1(id);
    result.name = QStringLiteral("Śniadanie 朝食 ") + QString::fromLatin1(id);
    result.calories = calories;
    result.measurementDescription = QStringLiteral("slice");
    result.mealType = meal;
    result.date = day.startOfDay();
    return result;
}

// Has nothing to give, so the figures in these tests come from the diary and the settings.
struct NoHealthData : HealthDataMocking
{
    bool isHealthDataAvailable() const override { return false; }
    std::optional<double> value(MockHealthMetric, const QDateTime &) const override { return {}; }
};

// Everything that keeps the diary, over the files in the test's home folder.
struct Diary
{
    // Opening is part of what is tested, since totals that don't fit the foods are put right by
    // the time a new Diary stands. With a profile name neither of the two files is created.
    explicit Diary(const QString &mockProfile = {})
        : records(!mockProfile.isEmpty()), data(DataManager::open(mockProfile).value())
    {
    }

    // Members are built in this order and destroyed in reverse. Those further down take references
    // to those above, so a line moved up would use an object that doesn't exist yet.
    DataPersistenceManager records;
    NoHealthData noHealthData;
    MockHealthStore healthStore{noHealthData, QStringLiteral("nomivo")};
    HealthKitManager health{records, healthStore};
    std::unique_ptr<DataManager> data;
    UserManager user{*data, health};
    TrackedFoodManager foods{*data, health, user};
    DraftedFoodManager drafts{*data, foods};

    // Each meal's total must be what its foods add up to, and each food belongs to one day.
    void check(const QDate &first, const QDate &last)
    {
        // Counts the foods met on the way. The comparison with the whole table at the end fails if
        // a food lies outside these days or shows up on two of them.
        qint64 found = 0;
        for (QDate day = first; day <= last; day = day.addDays(1)) {
            for (const MealType meal : allCases<MealType>()) {
                const auto entries = foods.foods(day, meal).value();
                double calories = 0;
                for (const RMTrackedFood &entry : entries)
                    calories += entry.totalCalories();
                found += qint64(entries.size());
                // A meal without a row counts as an empty one, so a day without foods may have no
                // row or zeros.
                const Meal total = Meal::fetch(meal, day).value().value_or(Meal());
                QCOMPARE(total.items, qint64(entries.size()));
                // The stored total and this sum may have been added up in another order, which can
                // change the last digits of a double.
                QVERIFY2(std::abs(total.calories - calories) < 1e-6,
                         qPrintable(QStringLiteral("%1 for %2").arg(total.calories).arg(calories)));
            }
        }
        QCOMPARE(Records::count<RMTrackedFood>(data->personal()).value(), found);
    }

    double lunch() { return Meal::fetch(MealType::lunch, Clock::today()).value().value_or(Meal()).calories; }
};

QString recordsFile()
{
    return AppPaths::applicationSupport() + QStringLiteral("/TovuKoviKit/db-kovi.sqlite");
}

} // namespace

class TestDiary : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase() { Settings::useMemory(); }

    void init()
    {
        // The new directory takes the place of the old one, which is deleted with its files, so no
        // test finds the diary of another.
        m_home = std::make_unique<QTemporaryDir>();
        qputenv("NOMIVO_HOME", m_home->path().toUtf8());
        Clock::shared().set(QDateTime(QDate(2026, 3, 28), QTime(12, 30)));
    }

    void anyOrderOfChangesKeepsTheTotalsRight()
    {
        // Days around the two clock changes of Paris, at hours that a clock skips or shows twice.
        const QList<QDate> days{QDate(2026, 3, 28), QDate(2026, 3, 29), QDate(2026, 3, 30),
                                QDate(2026, 10, 25)};
        // On 29 March 2:30 doesn't exist, and on 25 October it comes twice. The last entry is the
        // final millisecond of a day.
        const QList<QTime> times{{0, 0}, {2, 30}, {12, 0}, {23, 59, 59, 999}};
        const quint32 seed = QRandomGenerator::global()->generate();
        QRandomGenerator random(seed);
        // The list must not be empty, as there is no index to draw from then.
        const auto pick = [&random](const auto &list) { return list[random.bounded(int(list.size()))]; };
        const std::vector<MealType> meals = allCases<MealType>();
        Diary diary;
        for (int step = 0; step < 400; ++step) {
            Clock::shared().set(QDateTime(pick(days), pick(times)));
            const QDate day = pick(days);
            // Three ids, four days and two measures are few enough for the same food to meet
            // itself often.
            RMTrackedFood one =
                food(pick(QList<const char *>{"1", "2", "3"}), random.bounded(500) / 7.0, pick(meals), day);
            one.servingMultiplier = random.bounded(1, 30) / 10.0;
            if (random.bounded(2))
                one.measurementDescription = QStringLiteral("g");
            const auto entries = diary.foods.foods(day).value();
            // On an empty day this is a food with rowId 0 that was never stored. Moving, updating
            // or removing it must succeed all the same.
            const RMTrackedFood old = entries.empty() ? RMTrackedFood() : pick(entries);
            // Cases 0 to 5 come up once in eight steps each, and the remaining quarter adds a
            // food.
            switch (random.bounded(8)) {
            case 0:
                QVERIFY(diary.foods.save(one));
                break;
            case 1:
                QVERIFY(diary.foods.save(one, old));
                break;
            case 2:
                QVERIFY(diary.foods.move(old, pick(meals)));
                break;
            case 3:
                // From 0.0 to 3.9, so a multiplier of zero is tried as well.
                QVERIFY(diary.foods.update(old, random.bounded(40) / 10.0));
                break;
            case 4:
                QVERIFY(diary.foods.remove(old));
                break;
            case 5:
                // An endless amount must be refused for a stored food; for one with rowId 0 either
                // answer will do.
                QVERIFY(!diary.foods.update(old, endless) || old.rowId == 0);
                break;
            default:
                QVERIFY(diary.foods.add(one));
                break;
            }
        }
        // Walks through the months between as well, where a food put on a wrong day would be
        // found.
        diary.check(days.first(), days.last());
        // A failure in check() returns from check() alone, so this line is still reached. The same
        // 400 steps follow from the same seed.
        if (QTest::currentTestFailed())
            qWarning("seed %u", seed);
    }

    void theSameFoodGrowsInsteadOfStandingTwice()
    {
        Diary diary;
        QSignalSpy added(&diary.foods, &TrackedFoodManager::trackedFoodAdded);
        const QDate yesterday = Clock::today().addDays(-1);
        QVERIFY(diary.foods.add(food("1", 100, MealType::lunch, yesterday)));
        const RMTrackedFood merged = diary.foods.add(food("1", 100, MealType::lunch, yesterday)).value();
        // Same id, meal, day and measure: 1 + 1 servings in one entry.
        QCOMPARE(merged.servingMultiplier, 2.0);
        // Its own day, the present time.
        QCOMPARE(merged.date, QDateTime(yesterday, QTime(12, 30)));
        QCOMPARE(added.size(), 2);

        // Eating yesterday's food again today leaves yesterday as it is.
        RMTrackedFood again = merged;
        // With today's date it becomes an entry of its own, though everything else is equal.
        again.date = Clock::now();
        QVERIFY(diary.foods.add(again)->rowId != merged.rowId);
        added.clear();

        RMTrackedFood slices = food("1", 100, MealType::lunch, yesterday);
        slices.measurementDescription = QStringLiteral("g");
        QVERIFY(diary.foods.add(slices));
        RMTrackedFood nameless = food("", 10, MealType::lunch, yesterday);
        nameless.foodId.reset();
        QVERIFY(diary.foods.add(nameless) && diary.foods.add(nameless));
        // The merged slices, the same food in grams, and the two nameless ones, which have no id
        // to be matched by.
        QCOMPARE(diary.foods.foods(yesterday).value().size(), size_t(4));

        // The details page puts its food in the place of all entries of it.
        QCOMPARE(diary.foods.save(food("1", 50, MealType::lunch, yesterday)).value(), true);
        // The answer tells whether an entry was replaced. The save before turned slices and grams
        // into one entry, from 4 to 3, and this new food makes it 4 again.
        QCOMPARE(diary.foods.save(food("2", 50, MealType::lunch, yesterday)).value(), false);
        QCOMPARE(diary.foods.foods(yesterday).value().size(), size_t(4));
        // Three were added, and one is new that was saved; the other one was only edited.
        QCOMPARE(added.size(), 4);
        diary.check(yesterday, Clock::today());
    }

    void onlyTheLastOfManyChangesReachesTheScreens()
    {
        Diary diary;
        const RMTrackedFood logged = diary.foods.add(food("1", 100)).value();
        QSignalSpy all(&diary.foods, &TrackedFoodManager::diaryChanged);
        QSignalSpy last(&diary.foods, &TrackedFoodManager::trackedFoodDidChange);
        // The food is at lunch already, so nothing changes and no signal is sent.
        QVERIFY(diary.foods.move(logged, MealType::lunch));
        QCOMPARE(all.size(), 0);
        QVERIFY(diary.foods.move(logged, MealType::dinner));
        // diaryChanged comes at once and twice for this move, while trackedFoodDidChange waits for
        // the event loop and comes once.
        QCOMPARE(all.size(), 2);
        QVERIFY(last.wait());
        QCOMPARE(last.size(), 1);
        QCOMPARE(last.at(0).at(0).value<TrackedFoodChange>().mealType, MealType::dinner);

        // Of a move it is the meal where the food is now, be it an earlier one.
        QVERIFY(diary.foods.move(logged, MealType::breakfast));
        QVERIFY(last.wait());
        QCOMPARE(last.at(1).at(0).value<TrackedFoodChange>().mealType, MealType::breakfast);
    }

    void allDraftsEnterTheDiaryOrNone()
    {
        Diary diary;
        RMFavoriteMeal meal;
        meal.favoriteFoods = {RMFavoriteFood(food("1", 100)), RMFavoriteFood(food("2", 200))};
        const auto drafts = diary.drafts.addFoods(meal).value();
        QCOMPARE(drafts.size(), size_t(2));
        DraftedFood edited = drafts[0];
        edited.servingMultiplier = 3;
        QVERIFY(diary.drafts.update(drafts[0].id, edited));
        // This edit is refused and must leave the 3 servings from before: 3 × 100 + 200 make the
        // 500 at lunch below.
        QVERIFY(!diary.drafts.update(drafts[0].id, [&] {
            edited.servingMultiplier = endless;
            return edited;
        }()));
        // Removing what isn't there counts as done.
        QVERIFY(diary.drafts.remove(QStringLiteral("unknown")));

        QSignalSpy changes(&diary.foods, &TrackedFoodManager::diaryChanged);
        // Food "1" may enter and "2" may not, so trackAll() has to take back what it had written
        // by then.
        QVERIFY(diary.data->personal().execute(
            "CREATE TRIGGER full BEFORE INSERT ON RMTrackedFood WHEN new.foodId "
            "= '2' BEGIN SELECT raise(ABORT, 'full'); END"));
        QVERIFY(!diary.drafts.trackAll());
        QCOMPARE(changes.size(), 0);
        QCOMPARE(diary.lunch(), 0.0);
        // The drafts are still there after the failure, which is why the second try needs no new
        // ones.
        QCOMPARE(diary.drafts.drafts().value().size(), size_t(2));

        QVERIFY(diary.data->personal().execute("DROP TRIGGER full"));
        QVERIFY(diary.drafts.trackAll());
        // One signal for the whole batch, not one for each food.
        QCOMPARE(changes.size(), 1);
        QCOMPARE(diary.lunch(), 500.0);
        QVERIFY(diary.drafts.drafts().value().empty());
    }

    void aFullDiskTakesNothingAndBreaksNothing_data()
    {
        QTest::addColumn<int>("otherRecords");
        QTest::newRow("the diary's file meets the end first") << 0;
        QTest::newRow("the totals' file does, when the diary is already written") << 40;
    }

    void aFullDiskTakesNothingAndBreaksNothing()
    {
        QFETCH(int, otherRecords);
        Diary diary;
        QVERIFY(diary.foods.add(food("1", 100)));
        // Each record lengthens the log of the totals' file. With 40 of them that log is the first
        // to meet the limit, after the diary's file has taken its part.
        for (int i = 0; i < otherRecords; ++i)
            QVERIFY((Water{Clock::now().addDays(i), 1}.save()));
        QSignalSpy changes(&diary.foods, &TrackedFoodManager::diaryChanged);
        // A write beyond the limit raises this signal, which would end the program. When it is
        // ignored, the write fails with an error that SQLite can report.
        std::signal(SIGXFSZ, SIG_IGN);
        rlimit usual{};
        getrlimit(RLIMIT_FSIZE, &usual);
        // Lets the files grow by a little more each time, so that every kind of write is the one that fails.
        const qint64 smallest =
            std::min(QFileInfo(DataManager::personalPath() + QStringLiteral("-wal")).size(),
                     QFileInfo(recordsFile() + QStringLiteral("-wal")).size());
        int failed = 0, kept = 0;
        // Starts at the size of the shorter log and goes on until five foods were kept, so it
        // passes from writes that fail to writes that succeed.
        for (rlim_t size = rlim_t(smallest); kept < 5; size += 2048) {
            // Only the soft limit is lowered, because an ordinary process can't raise the hard one
            // again.
            const rlimit little{size, usual.rlim_max};
            setrlimit(RLIMIT_FSIZE, &little);
            const bool isKept = diary.foods.add(food("2", 10)).has_value();
            // Lifted right after the one write, so that the checks and the test's own output don't
            // meet it.
            setrlimit(RLIMIT_FSIZE, &usual);
            ++(isKept ? kept : failed);
            QCOMPARE(changes.size(), kept);
            const auto entries = diary.foods.foods(Clock::today()).value();
            // Food "2" grows by one serving with each add that was kept. A trace of a failed one
            // would make it more than that.
            QCOMPARE(entries.size() == 1 ? 0.0 : entries[1].servingMultiplier, double(kept));
        }
        QVERIFY(failed > 0);
        // Totals that found no room follow with the next write.
        QVERIFY(diary.foods.add(food("3", 10, MealType::snack)));
        diary.check(Clock::today(), Clock::today());
    }

    void whatOneFileRefusesTheOtherDoesNotKeep()
    {
        Diary diary;
        const RMTrackedFood logged = diary.foods.add(food("1", 100)).value();
        QSignalSpy changes(&diary.foods, &TrackedFoodManager::diaryChanged);
        // Runs once for each file that refuses. All five kinds of change must fail, send no
        // signal, and leave the food and its total as they were.
        const auto nothingCanBeDone = [&] {
            QVERIFY(!diary.foods.add(food("2", 10)));
            QVERIFY(!diary.foods.save(food("2", 10)));
            QVERIFY(!diary.foods.update(logged, 3));
            QVERIFY(!diary.foods.move(logged, MealType::snack));
            QVERIFY(!diary.foods.remove(logged));
            QCOMPARE(changes.size(), 0);
            QCOMPARE(diary.foods.foods(Clock::today()).value(), std::vector{logged});
            QCOMPARE(diary.lunch(), 100.0);
        };
        Database &personal = diary.data->personal();
        // SQLite then refuses writes on this connection, while reading still works for the checks.
        QVERIFY(personal.execute("PRAGMA query_only = ON"));
        nothingCanBeDone();
        // Needed before the second half, where the diary's file must accept the change for the
        // other file to be the one that refuses.
        QVERIFY(personal.execute("PRAGMA query_only = OFF"));

        const auto records = Database::open(recordsFile()).value();
        // Triggers belong to the file, so the diary's own connection meets them too. A total can
        // be a new row or a changed one, hence both events.
        for (const char *event : {"INSERT", "UPDATE"}) {
            QVERIFY(records->execute(std::string("CREATE TRIGGER no") + event + " BEFORE " + event +
                                     " ON meals BEGIN SELECT raise(ABORT, 'no'); END"));
        }
        nothingCanBeDone();
    }

    void aRunThatEndsBetweenTheTwoFilesIsPutRight()
    {
        RMTrackedFood logged;
        {
            Diary diary;
            logged = diary.foods.add(food("1", 100)).value();
        }
        const QString total = recordsFile();
        // Copied when no Diary is open: SQLite moves its log into the file as the last connection
        // closes, so the copy is complete.
        QVERIFY(QFile::copy(total, total + QStringLiteral(".old")));
        {
            Diary diary;
            QVERIFY(diary.foods.move(logged, MealType::dinner));
        }
        // The diary now says dinner and the totals still say lunch, as after a run that ended
        // between the two writes.
        QVERIFY(QFile::remove(total) && QFile::rename(total + QStringLiteral(".old"), total));
        Diary diary;
        diary.check(Clock::today(), Clock::today());
    }

    // One of the files is lost with its disk, emptied, or brought back from an old copy: the diary knows all
    // meals, and none that it doesn't have.
    void lostTotalsAreAddedUpAgain_data()
    {
        QTest::addColumn<QByteArray>("loss");
        QTest::newRow("no file") << QByteArray();
        QTest::newRow("empty tables") << QByteArray("DELETE FROM meals");
        QTest::newRow("half of them") << QByteArray("DELETE FROM meals WHERE rowid % 2");
        QTest::newRow("an older diary") << QByteArray("DELETE FROM RMTrackedFood WHERE rowid > 7");
    }
    void lostTotalsAreAddedUpAgain()
    {
        QFETCH(const QByteArray, loss);
        const QDate first(2026, 3, 1);
        {
            Diary diary;
            for (QDate day = first; day <= Clock::today(); day = day.addDays(1)) {
                QVERIFY(diary.foods.add(food("bread", 100, MealType::breakfast, day)));
                QVERIFY(diary.foods.add(food("soup", 200, MealType::dinner, day)));
            }
        }
        // An empty text stands for a deleted file, any other is run as SQL. If it names an RM
        // table it goes to the diary's file, otherwise to the totals. Of the 56 foods, "rowid > 7"
        // leaves those of 1 to 3 March and the bread of the 4th.
        if (loss.isEmpty())
            QVERIFY(QFile::remove(recordsFile()));
        else
            SQLite::Database(
                (loss.contains("RM") ? DataManager::personalPath() : recordsFile()).toStdString(),
                SQLite::OPEN_READWRITE)
                .exec(loss.constData());
        // The new Diary has to repair the totals as it starts, because nothing is written before
        // the check.
        Diary().check(first, Clock::today());
    }

    void aLostDiaryLeavesItsTotals()
    {
        const QDate past(2026, 3, 1);
        // Each of these temporaries is a whole run: it opens the files, adds one food, and closes
        // them at the end of the statement.
        QVERIFY(Diary().foods.add(food("bread", 100, MealType::lunch, past)));
        QVERIFY(QFile::remove(DataManager::personalPath()));
        QVERIFY(Diary().foods.add(food("soup", 200)));
        Diary diary; // the start after the first new food
        // No food adds up to this total any more, but with the diary gone it is all that is known
        // of that day. It must outlive two starts.
        QCOMPARE(Meal::fetch(MealType::lunch, past).value().value_or(Meal()).calories, 100.0);
        QCOMPARE(diary.lunch(), 200.0);
    }

    // Over the date line and back, with the program open or closed: meals stay where they were eaten, and a
    // day that goes on after the flight counts all of them.
    void aFlightMovesNoMeal()
    {
        // The zone changes first and the clock is then set in UTC, so the moment doesn't depend on
        // the place just left.
        const auto travel = [](const char *zone, const QDateTime &utc) {
            qputenv("TZ", zone);
            tzset();
            Clock::shared().set(utc);
        };
        const auto utc = [](int day, int hour) {
            return QDateTime(QDate(2026, 6, day), QTime(hour, 0), Qt::UTC);
        };
        // Reads the old zone now and sets it again however the test ends, as the zone belongs to
        // the whole process.
        const auto restore = qScopeGuard([home = qgetenv("TZ")] {
            LocalTime::keepIn({});
            qputenv("TZ", home);
            tzset();
        });
        travel("Asia/Tokyo", utc(9, 3));
        LocalTime::keepIn(m_home->filePath(QStringLiteral("zones")));
        auto diary = std::make_unique<Diary>();
        const auto eat = [&diary](const char *what) {
            QVERIFY(diary->foods.add(food(what, 100, MealType::dinner, Clock::today())));
        };
        eat("rice");
        travel("Asia/Tokyo", utc(10, 14)); // the 10th, 23 h
        eat("soup");
        travel("Asia/Tokyo", utc(10, 17)); // the 11th, 2 h, on the plane
        eat("bread");
        travel("America/Los_Angeles", utc(11, 1)); // the 10th, 18 h
        eat("salad");
        QCOMPARE(diary->foods.foods(QDate(2026, 6, 9))->size(), size_t(1));
        // Soup and salad were logged on the 10th. The bread was logged on Tokyo's 11th, but at
        // that moment it was 10 h on the 10th in Los Angeles, and it counts for that day.
        QCOMPARE(diary->foods.foods(QDate(2026, 6, 10))->size(), size_t(3));
        diary->check(QDate(2026, 6, 8), QDate(2026, 6, 12));
        // This time the diary is closed during the journey and meets the new zone when it starts.
        diary.reset();
        travel("Asia/Tokyo", utc(20, 1));
        diary = std::make_unique<Diary>();
        diary->check(QDate(2026, 6, 8), QDate(2026, 6, 21));
        QCOMPARE(diary->foods.foods(QDate(2026, 6, 10))->size(), size_t(3));
    }

    void aKilledRunLosesNothing()
    {
        QProcess logging;
        // Starts this same program, which inherits the home folder and so writes to the files that
        // are read below.
        logging.start(QCoreApplication::applicationFilePath(),
                      {QStringLiteral("Diary"), QStringLiteral("--log")});
        QTRY_VERIFY(logging.bytesAvailable() > 200);
        logging.kill();
        logging.waitForFinished();
        // The ids that were confirmed; the line before them names the database.
        const QByteArray lines = logging.readAllStandardOutput();
        // Counts line ends from the id 0 on, so an id cut off by the kill isn't taken as
        // confirmed: "0\n1\n2" gives 2.
        const qsizetype confirmed = lines.sliced(lines.indexOf("\n0\n") + 1).count('\n');
        Clock::shared().reset();
        Diary diary;
        const auto entries = diary.foods.foods(QDate(2026, 3, 28)).value();
        // There may be more: a food can be stored before its id is printed.
        QVERIFY(qsizetype(entries.size()) >= confirmed);
        diary.check(QDate(2026, 3, 28), QDate(2026, 3, 28));
    }

    // With its log, which a later version may sign in another way.
    void aNewerDiaryIsLeftAlone()
    {
        const QString log = DataManager::personalPath() + "-wal", kept = m_home->filePath("log");
        {
            Diary diary;
            QVERIFY(diary.foods.add(food("1", 100)) && diary.foods.add(food("2", 100)));
            // Taken while the Diary is open, because SQLite removes the log when the last
            // connection closes.
            QVERIFY(QFile::copy(log, kept));
        }
        {
            Diary diary;
            QVERIFY(diary.foods.add(food("3", 100)) && diary.foods.add(food("4", 100)));
            QVERIFY(diary.data->personal().setUserVersion(99));
        }
        // The second run has closed and removed its own log, so the name is free; QFile::rename()
        // doesn't replace a file.
        QVERIFY(QFile::rename(kept, log));
        const auto content = [&log] {
            QFile file(DataManager::personalPath()), later(log);
            return file.open(QIODevice::ReadOnly) && later.open(QIODevice::ReadOnly)
                       ? std::pair(file.readAll(), later.readAll())
                       : std::pair<QByteArray, QByteArray>();
        };
        const auto before = content();
        QCOMPARE(DataManager::open().error().kind, DatabaseError::Kind::Newer);
        // Without the two tests for emptiness, files that couldn't be read would count as
        // unchanged.
        QVERIFY(!before.first.isEmpty() && !before.second.isEmpty() && content() == before);
    }

    void aMockProfileLeavesNoTrace()
    {
        Diary diary(QStringLiteral("anna"));
        QVERIFY(diary.foods.add(food("1", 100)));
        QCOMPARE(diary.lunch(), 100.0);
        QVERIFY(!QFile::exists(DataManager::personalPath()) && !QFile::exists(recordsFile()));
    }

    void theDaysFiguresFollowTheDiaryAndThePlan()
    {
        Diary diary;
        RMTrackedFood bread = food("1", 101);
        bread.fat = 10;
        bread.servingMultiplier = 1.5;
        QVERIFY(diary.foods.add(bread));
        QVERIFY(diary.foods.add(food("2", 1.1, MealType::snack)));
        // 101 × 1.5 + 1.1 = 152.6.
        QCOMPARE(diary.foods.dailyCaloriesEaten(), 153); // of 152.6, as its meals say it
        QCOMPARE(diary.foods.dailyFatEaten(), 15);
        // The figures belong to the selected day, and yesterday has no foods.
        diary.health.setSelectedDate(Clock::today().addDays(-1));
        QCOMPARE(diary.foods.dailyCaloriesEaten(), 0);

        HealthKitPerson::shared().dailyTargetOverrides = [&] {
            return diary.user.userSettings().targetOverrides();
        };
        QVERIFY(diary.user.setTargetOverride(DailyTarget::calories, 1999.6));
        QCOMPARE(diary.health.dailyCalorieTarget(), 2000);
        QVERIFY(diary.user.setGoal(SettingsGoalType::loseWeight));
        // 175 g of protein at 4 kcal are 700, or 35% of 2000. The 55 g of fat at 9 kcal are 495,
        // just under 25%.
        QCOMPARE(diary.foods.dailyProteinNeeds(), 175);
        QCOMPARE(diary.foods.dailyFatNeeds(), 55);
        QVERIFY(diary.user.setMacroOverrides(MacroSplit{50, 50, 0}));
        // Half of 2000 kcal is 1000, and at 4 kcal a gram that makes 250 g.
        QCOMPARE(diary.foods.dailyProteinNeeds(), 250);
        QVERIFY(!diary.user.setTargetOverride(DailyTarget::calories, endless));
        QVERIFY(!diary.user.setTargetOverride(DailyTarget::water, std::nan("")));
        // The refused values have left the target as it was, 1999.6 rounded to 2000.
        QCOMPARE(diary.user.userSettings().calorieTarget, 2000);
    }

    void anAgeTypedOnALeapDay()
    {
        Diary diary;
        Clock::shared().set(QDateTime(QDate(2028, 2, 29), QTime(9, 0)));
        QVERIFY(diary.user.setBirthDate(30));
        // Thirty years earlier there was no 29 February: 1998 has no leap day. The date stored
        // instead must still give 30 years, not 29.
        QCOMPARE(Dates::age(HealthKitPerson::shared().userAttributes().birthDate->date()), 30);
    }

    void theUserIsStoredFromTheFirstStartOn()
    {
        const QDateTime registered(QDate(2026, 3, 28), QTime(12, 31));
        {
            Diary diary;
            QVERIFY(!diary.user.user().registrationDate);
            QVERIFY(diary.user.updateUser([&](RMUser &user) { user.registrationDate = registered; }));
            QVERIFY(diary.user.setMealTimes(
                {{{MealType::breakfast, QTime(8, 0)}, {MealType::dinner, QTime(19, 30)}}}));
            QVERIFY(diary.user.setAllergies({SettingsAllergyType::gluten}, {SettingsAversionType::lamb}));
            QVERIFY(diary.user.setTargetWeight(99.8));
            QVERIFY(diary.user.setBirthDate(30));

            QSignalSpy changes(&diary.user, &UserManager::settingsChanged);
            // The next change can't be stored, so it must report that and send no signal.
            QVERIFY(diary.data->personal().execute("PRAGMA query_only = ON"));
            QVERIFY(!diary.user.setTimeToGoal(12));
            QVERIFY(changes.isEmpty());
        }
        Diary diary;
        QCOMPARE(diary.user.user().registrationDate, registered);
        const RMUserSettings settings = diary.user.userSettings();
        QCOMPARE(settings.dinnerReminderTime, QTime(19, 30));
        // A meal that was not in the list has no time, rather than some usual one.
        QVERIFY(!settings.lunchReminderTime);
        QCOMPARE(settings.allergyCodes(), QList{SettingsAllergyType::gluten});
        // Still the value of a setting never made; the refused 12 was not kept.
        QCOMPARE(settings.timeToGoal, -1);
        QCOMPARE(HealthKitPerson::shared().userAttributes().targetWeight, 99.8);
        QCOMPARE(HealthKitPerson::shared().userAttributes().birthDate->date(), QDate(1996, 3, 28));
    }

    void favouritesAndRecentFoods()
    {
        Diary diary;
        // Each food is logged a minute later but for a day earlier. The last one logged is a "1"
        // for nine days ago, the latest day has a "2".
        for (int i = 0; i < 10; ++i) {
            Clock::shared().set(Clock::now().addSecs(60));
            QVERIFY(
                diary.foods.add(food(i % 2 ? "1" : "2", 100, MealType::lunch, Clock::today().addDays(-i))));
        }
        RMTrackedFood nameless = food("", 10);
        nameless.foodId.reset(); // nothing to rebuild it from
        QVERIFY(diary.foods.add(nameless));
        const QList<RMTrackedFood> recent = diary.foods.recentFoods(5);
        QCOMPARE(recent.size(), 2);
        // The day of the meal decides, not the order of logging.
        QCOMPARE(recent.at(0).foodId, QStringLiteral("2"));
        // Asking for none still gives one.
        QCOMPARE(diary.foods.recentFoods(0).size(), 1);

        // Logged again as it is offered, a food doesn't grow beyond that.
        const auto offered = [&diary] { return diary.foods.recentFoods(1).constFirst(); };
        for (int i = 0; i < 3; ++i)
            QVERIFY(diary.foods.add(offered()));
        const RMTrackedFood grown = diary.foods.foods(Clock::today(), MealType::lunch)->front();
        // Today's serving and three more make 4. If the grown amount were offered, it would double
        // each time, to 8.
        QCOMPARE(grown.servingMultiplier, 4.0);
        QCOMPARE(offered().servingMultiplier, 1.0);
        QVERIFY(diary.foods.update(grown, 2.5));
        // An amount the user set is offered again, unlike one that grew by adding.
        QCOMPARE(offered().servingMultiplier, 2.5);

        for (const double multiplier : {1, 2}) {
            RMTrackedFood eaten = food("1", 100);
            eaten.servingMultiplier = multiplier;
            QVERIFY(diary.foods.saveAsFavoriteMeal(eaten, AnalyticsOrigin::search));
        }
        // The second save replaced the first, so there is one favourite with the later amount.
        QCOMPARE(diary.foods.favoriteMeal(QStringLiteral("1"))->favoriteFoods.at(0).servingMultiplier, 2);
        Clock::shared().set(Clock::now().addSecs(60));
        RMFavoriteMeal both;
        both.favoriteFoods = {RMFavoriteFood(food("3", 100)), RMFavoriteFood(food("4", 100))};
        both.mealType = MealType::dinner;
        QVERIFY(diary.foods.upsert(both));
        both.name = QStringLiteral("Sunday");
        std::swap(both.favoriteFoods[0], both.favoriteFoods[1]);
        // The same meal again, with a new name and its foods swapped: it is changed, not added.
        QVERIFY(diary.foods.upsert(both));

        const auto lunch = diary.foods.favoriteMeals(MealType::lunch);
        // The meal saved for dinner is listed for lunch too, and ahead of the older one, but not
        // for a snack.
        QCOMPARE(lunch.size(), 2);
        QCOMPARE(lunch.at(0).name, both.name);
        QCOMPARE(lunch.at(0).favoriteFoods.at(0).foodId, QStringLiteral("4"));
        QVERIFY(diary.foods.favoriteMeals(MealType::snack).isEmpty());
        QVERIFY(diary.foods.favoriteMeal(QStringLiteral("1")));
        // A food's id finds a favourite that consists of that food alone, and "4" is part of a
        // meal of two.
        QVERIFY(!diary.foods.favoriteMeal(QStringLiteral("4")));
        QVERIFY(diary.foods.deleteFavoriteMeal(both));
        QCOMPARE(diary.foods.favoriteMealsCount(), 1);
        // The two foods of the deleted meal are gone with it.
        QCOMPARE(Records::count<RMFavoriteFood>(diary.data->personal()).value(), 1);

        RMTrackedFood dish = food("", 300); // a recipe is in no food table
        dish.foodId.reset();
        dish.recipeId = QStringLiteral("301");
        for (int i = 0; i < 2; ++i)
            QVERIFY(diary.foods.saveAsFavoriteMeal(dish, AnalyticsOrigin::home));
        // Saved twice, the dish counts once, known by its recipe as it has no food id.
        QCOMPARE(diary.foods.favoriteMealsCount(), 2);
    }

private:
    std::unique_ptr<QTemporaryDir> m_home;
};

// Logs foods, and names each one once it is kept, until someone ends it.
int logForEver()
{
    // The day on which the test that kills this run looks for the foods.
    Clock::shared().set(QDateTime(QDate(2026, 3, 28), QTime(12, 30)));
    Diary diary;
    for (int i = 0;; ++i) {
        const QByteArray id = QByteArray::number(i);
        if (!diary.foods.add(food(id.constData(), i)))
            return 1;
        std::printf("%s\n", id.constData());
        // Output to a pipe is buffered, so without this a kill would also lose the ids already
        // confirmed.
        std::fflush(stdout);
    }
}

int main(int argc, char **argv)
{
    qputenv("TZ", "Europe/Paris");
    QCoreApplication application(argc, argv);
    // Asked before Qt Test sees the arguments, since it would stop at an option it doesn't know.
    if (application.arguments().contains(QStringLiteral("--log")))
        return logForEver();
    TestDiary test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_Diary.moc"

/*
 * Measures what it costs to store one water record through the application's records, what the
 * same insert costs in bare SQLite, and how long it takes to open ten years of records and read
 * one day of them. The difference between the two inserts is the share of the layers above SQLite.
 * Each benchmark works in a temporary folder, which has to be in place before a
 * DataPersistenceManager is made.
 */
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Time/LocalTime.h"

#include <QStandardPaths>
#include <QTemporaryDir>

namespace {

// A folder of its own, so that the user's records stay out of it.
struct Home
{
    // `folder` is a member and so exists before this body runs. The variable stays set afterwards,
    // until the next Home replaces it.
    Home() { qputenv("NOMIVO_HOME", folder.path().toUtf8()); }
    QTemporaryDir folder;
};

// One minute for each number, counted from 8:00: 1 gives 8:01 and 90 gives 9:30. Numbers that only
// grow never give the same moment twice.
QDateTime moment(qint64 number)
{
    return QDateTime(QDate(2016, 1, 1), QTime(8, 0)).addSecs(number * 60);
}

void InsertRecord(benchmark::State &state)
{
    const Home home;
    DataPersistenceManager manager;
    qint64 number = 0;
    for (auto _ : state) {
        if (!Water{moment(++number), 0.25}.save())
            state.SkipWithError("not stored");
    }
}

// The same insert without anything of ours around it.
void InsertRecordFloor(benchmark::State &state)
{
    const QTemporaryDir folder;
    SQLite::Database database(folder.filePath(QStringLiteral("floor.sqlite")).toStdString(),
                              SQLite::OPEN_READWRITE | SQLite::OPEN_CREATE);
    // With FULL, SQLite syncs the log at each commit, and without a transaction around it each
    // insert is a commit of its own.
    database.exec("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
    database.exec("CREATE TABLE water (date TEXT PRIMARY KEY NOT NULL, volume REAL NOT NULL)");
    SQLite::Statement insert(database, "INSERT INTO water (date, volume) VALUES (?, ?)");
    qint64 number = 0;
    for (auto _ : state) {
        // The date is the primary key, so each pass needs a new moment; a repeated one would make
        // exec() throw.
        insert.bind(1, SqlDate::toText(moment(++number)));
        insert.bind(2, 0.25);
        insert.exec();
        // A statement that has run must be reset before it can be bound again.
        insert.reset();
    }
}

void OpenAndReadDay(benchmark::State &state)
{
    const Home home;
    const QDate last(2025, 12, 31);
    {
        // This manager lives only in the inner block, so it is gone before the first measured one
        // opens the records.
        DataPersistenceManager manager;
        (void)manager.write([&]() -> DatabaseResult<> {
            // Both ends count: from 2015-12-31 to 2025-12-31 these are 3654 days, all within one
            // write.
            for (QDate day = last.addYears(-10); day <= last; day = day.addDays(1)) {
                const QDateTime noon(day, QTime(12, 0));
                (void)Water{noon, 1.5}.save();
                for (const MealType type : allCases<MealType>())
                    (void)Meal(noon, type).update();
                for (const GoalType type : allCases<GoalType>())
                    (void)Goal(LocalTime::startOf(day), type, 1).update();
            }
            return {};
        });
    }
    for (auto _ : state) {
        // Made anew in each pass, since opening is part of what is measured.
        DataPersistenceManager manager;
        const auto water = manager.rows<Water>(last, last);
        const auto meals = Meal::fetch(last, last);
        const auto goals = Goal::goals(last);
        // What was written for the last day: one water, a meal for each MealType and a goal for
        // each GoalType. A new case in either enum changes the 4 or the 7.
        if (!water || water->size() != 1 || !meals || meals->size() != 4 || !goals || goals->size() != 7)
            state.SkipWithError("the day is not there");
    }
}

} // namespace

BENCHMARK(InsertRecord)->Unit(benchmark::kMicrosecond);
BENCHMARK(InsertRecordFloor)->Unit(benchmark::kMicrosecond);
BENCHMARK(OpenAndReadDay)->Unit(benchmark::kMillisecond);
int main(int argc, char **argv)
{
    printFiguresOnly();
    benchmark::Initialize(&argc, argv);
    return takeFigures();
}

/*
 * Opens the database of the daily records, makes its tables and carries out the changes that are
 * more than a plain query. Changes run through write(), and while one is open the days it touches
 * gather in m_changedDays. Writes can nest; when the outermost ends, finishWrite() either
 * announces those days or drops them and reports the failure. If opening fails, m_database stays
 * null and read() and write() answer with m_openingError.
 */
#include "DataPersistenceManager.h"

#include "DayTargets.h"

#include "system/Storage/AppPaths.h"
#include "system/Storage/ReadingErrors.h"
#include "system/Time/LocalTime.h"

#include <algorithm>
#include <cstdio>

namespace {

// Runs `action` with each record type, in the order of the tables, until one fails.
template<class F>
DatabaseResult<> forEachTable(F &&action)
{
    DatabaseResult<> result;
    // After the first failure `result` holds its error, and the remaining calls do nothing.
    const auto next = [&]<class Record>() {
        if (result)
            result = action.template operator()<Record>();
    };
    next.template operator()<Workout>();
    next.template operator()<Water>();
    next.template operator()<Weight>();
    next.template operator()<UserAttributes>();
    next.template operator()<Goal>();
    next.template operator()<AppUsage>();
    next.template operator()<Meal>();
    next.template operator()<Mindfulness>();
    next.template operator()<DayTargets>();
    return result;
}

DatabaseResult<> makeAll(Database &database)
{
    return forEachTable([&]<class Record>() { return Records::createTable<Record>(database); });
}

} // namespace

DataPersistenceManager::DataPersistenceManager(bool inMemory, QObject *parent)
    : QObject(parent), m_inMemory(inMemory)
{
    auto opened = inMemory ? Database::openInMemory(QStringLiteral("TovuKoviKit")) : Database::open(dbPath());
    if (!opened) {
        // Has to be set whenever m_database is left null: read() and write() dereference it
        // without checking.
        m_openingError = opened.error();
        ReadingErrors::shared().report(*m_openingError);
        return;
    }
    m_database = std::move(*opened);
    std::printf("💾 SQL - DB Path : %s - Version %d\n", qUtf8Printable(dbPath()), m_database->userVersion());
    std::fflush(stdout);
    // On a disk that takes no writes the tables that are there can still be read.
    if (const auto created = m_database->makeTables([this] { return makeAll(*m_database); });
        !created && !created.error().isOfDisk())
        qWarning("Not all tables of the daily records are there: %s",
                 qUtf8Printable(created.error().message));
}

DataPersistenceManager::~DataPersistenceManager() = default;

QString DataPersistenceManager::dbPath() const
{
    if (m_inMemory)
        return QStringLiteral(":memory:");
    return AppPaths::applicationSupport(QStringLiteral("TovuKoviKit")) + QStringLiteral("/db-kovi.sqlite");
}

DatabaseResult<> DataPersistenceManager::createTables()
{
    return write([&] { return makeAll(*m_database); });
}

DatabaseResult<> DataPersistenceManager::resetDatabase()
{
    // createTables() opens a write inside this one, so dropping and making the tables succeed or
    // fail together. No day is noted here, so the reset itself announces none.
    return write(
        [&] {
            return forEachTable([&]<class Record>() { return Records::dropTable<Record>(*m_database); })
                .and_then([&] { return createTables(); });
        },
        ErrorType::deletingObject);
}

DatabaseResult<> DataPersistenceManager::copyTo(const QString &path)
{
    return read([&] { return m_database->copyTo(path); });
}

DatabaseResult<> DataPersistenceManager::seed(const MockKoviDatabaseSeed &seed)
{
    // For a database in a file this is a success that writes nothing.
    if (!m_inMemory)
        return {};
    return write([&]() -> DatabaseResult<> {
        auto stored = save(seed.userAttributes);
        const auto store = [&](const auto &records) {
            // `stored` is checked before each record, so the first failure ends this loop and the
            // ones after it, and becomes the answer of the whole write.
            for (size_t i = 0; stored && i < records.size(); ++i)
                stored = insertOrReplace(records[i]).map([](qint64) {});
        };
        store(seed.weights);
        store(seed.waters);
        store(seed.workouts);
        for (size_t i = 0; stored && i < seed.meals.size(); ++i)
            stored = seed.meals[i].update();
        return stored;
    });
}

DatabaseResult<> DataPersistenceManager::writeOnce(const QString &name,
                                                   const std::function<DatabaseResult<>()> &change)
{
    return write([&]() -> DatabaseResult<> {
        // The name and the change share one transaction. If the change fails, the name is not kept
        // either, and the same write can be tried again.
        return m_database->execute("CREATE TABLE IF NOT EXISTS writtenOnce (name TEXT PRIMARY KEY)")
            .and_then([&] {
                return m_database->execute("INSERT OR IGNORE INTO writtenOnce VALUES (?)", {sqlValue(name)});
            })
            .and_then([&]() -> DatabaseResult<> {
                // The first time the name adds a row, changes() is 1 and the change runs. The next
                // time the insert is ignored, changes() is 0, and the answer is success without
                // running it.
                return m_database->changes() > 0 ? change() : DatabaseResult<>();
            });
    });
}

void DataPersistenceManager::afterCommit(std::function<void()> action)
{
    // Without a database the action is dropped, not run.
    if (m_database)
        m_database->afterCommit(std::move(action));
}

DatabaseResult<> DataPersistenceManager::restore(const std::vector<Meal> &meals)
{
    // Also keeps front() below from being called on an empty list.
    if (meals.empty())
        return {};
    // Relies on the order of the meals. If the first is from Tuesday 13:00, all stored meals from
    // the start of Tuesday go, a breakfast missing from the list included. Were an older meal
    // further down the list, its day would not be cleared before it is inserted.
    const QDateTime first = LocalTime::startOf(LocalTime::of(meals.front().date).date());
    return write([&] {
        auto result = Records::remove<Meal>(*m_database, where("date >= ?", first));
        for (size_t i = 0; result && i < meals.size(); ++i)
            result = Records::insert(*m_database, meals[i]).map([](qint64) {});
        return result;
    });
}

DatabaseResult<> DataPersistenceManager::deleteWorkout(qint64 id)
{
    return write(
        [&]() -> DatabaseResult<> {
            // Must come before the removal: the day is read from the stored row, and afterwards
            // there would be none to announce.
            noteStoredDay(id);
            return Records::remove<Workout>(*m_database, where("id = ?", id));
        },
        ErrorType::deletingObject);
}

DatabaseResult<std::optional<UserAttributes>> DataPersistenceManager::fetchUserAttributes(qint64 id)
{
    return firstRow<UserAttributes>(where("id = ?", id));
}

DatabaseResult<> DataPersistenceManager::save(const UserAttributes &attributes)
{
    return insertOrReplace(attributes).map([](qint64) {});
}

void DataPersistenceManager::noteChange(const QDateTime &moment)
{
    // The local day counts, and each is listed once however many records of it change.
    const QDate day = LocalTime::of(moment).date();
    if (!m_changedDays.contains(day))
        m_changedDays.append(day);
}

void DataPersistenceManager::noteStoredDay(std::optional<qint64> workoutId)
{
    if (!workoutId)
        return;
    // A workout that is not found, or cannot be read, adds no day and does not stop the write.
    if (const auto stored = firstRow<Workout>(where("id = ?", *workoutId)); stored && *stored)
        noteChange((*stored)->date);
}

void DataPersistenceManager::finishWrite(const DatabaseError *error, ErrorType type, qsizetype knownDays)
{
    if (error) {
        // Keeps the days that were known before this write and drops its own: with 2 known and 3
        // added, the first 2 stay.
        m_changedDays.resize(knownDays);
        Q_EMIT didFail(type, error->message);
        return;
    }
    // A listener may write again, so the list is emptied first.
    const QList<QDate> days = std::exchange(m_changedDays, {});
    // A write of user attributes or goals alone notes no day, so it ends without a signal.
    if (!days.isEmpty())
        Q_EMIT daysChanged(days);
}

#pragma once

#include "DayRecords.h"
#include "Goal.h"
#include "UserAttributes.h"
#include "Workout.h"

#include "system/Application/Shared.h"
#include "system/Time/LocalTime.h"

#include <QObject>

struct MockKoviDatabaseSeed;

// Owns the database of the daily records. Every operation answers whether it worked; without a usable file
// each answers why.
class DataPersistenceManager : public QObject, public Shared<DataPersistenceManager>
{
    Q_OBJECT
public:
    enum class ErrorType { insertingObject, deletingObject };
    Q_ENUM(ErrorType)

    // In memory, nothing outlives the run.
    explicit DataPersistenceManager(bool inMemory = false, QObject *parent = nullptr);
    ~DataPersistenceManager() override;

    bool isInMemory() const { return m_inMemory; }
    QString dbPath() const;
    // Why there are no records; none when the database is open.
    const std::optional<DatabaseError> &openingError() const { return m_openingError; }

    DatabaseResult<> createTables();
    // Empties all tables.
    DatabaseResult<> resetDatabase();
    // Writes all records into a new file.
    DatabaseResult<> copyTo(const QString &path);
    // Fills a database in memory; never one in a file.
    DatabaseResult<> seed(const MockKoviDatabaseSeed &seed);

    // One transaction around everything that `change` writes; it returns a DatabaseResult. See
    // Database::write().
    template<class F>
    auto write(F &&change, ErrorType errorType = ErrorType::insertingObject) -> std::invoke_result_t<F>;
    // A write that may be stored only once, known by its name: another one of it does nothing.
    DatabaseResult<> writeOnce(const QString &name, const std::function<DatabaseResult<>()> &change);
    // Runs `action` once the open write is stored, never when it is taken back; at once outside a write.
    void afterCommit(std::function<void()> action);

    template<class Record>
    DatabaseResult<std::vector<Record>> rows(const Where &condition, bool orderedByDate = false,
                                             std::optional<int> limit = {});
    // The records of these days, both included, oldest first.
    template<class Record>
    DatabaseResult<std::vector<Record>> rows(const QDate &first, const QDate &last);
    template<class Record>
    DatabaseResult<std::optional<Record>> firstRow(const Where &condition);
    template<class Record>
    DatabaseResult<qint64> count(const Where &condition = {});
    // Of a whole column; none when the table is empty.
    template<class Record>
    DatabaseResult<std::optional<qint64>> sum(const char *column);

    // Gives the row with the record's key all its values, or adds a row. Answers the id of an added row.
    template<class Record>
    DatabaseResult<qint64> insertOrReplace(const Record &record);
    // For tables without a key: makes `assignments` in all rows that meet `condition`, or adds the record.
    template<class Record>
    DatabaseResult<> updateOrInsert(const Record &record, const Where &assignments, const Where &condition);
    // Puts these, oldest first, in the place of all meals since the first one's day, for a file that had lost
    // some. What was eaten is as it was, so no day is announced.
    DatabaseResult<> restore(const std::vector<Meal> &meals);
    // Puts the record in the place of all rows that meet the condition.
    template<class Record>
    DatabaseResult<> replace(const Record &record, const Where &condition);
    DatabaseResult<> deleteWorkout(qint64 id);
    // Deletes all records of one type that the day has.
    template<class Record>
    DatabaseResult<> removeDay(const QDate &day);

    DatabaseResult<std::optional<UserAttributes>> fetchUserAttributes(qint64 id = 1);
    DatabaseResult<> save(const UserAttributes &attributes);

Q_SIGNALS:
    // A write failed, and nothing of it is stored.
    void didFail(DataPersistenceManager::ErrorType type, const QString &message);
    // What the user did on these days changed (not their goals). Sent after the commit, once for a whole
    // write.
    void daysChanged(const QList<QDate> &days);

private:
    // What the user does changes a day. Goals and the use of apps only follow from it.
    template<class Record>
    static constexpr bool changesDay =
        std::is_same_v<Record, Workout> || std::is_same_v<Record, Water> || std::is_same_v<Record, Weight> ||
        std::is_same_v<Record, Meal> || std::is_same_v<Record, Mindfulness>;

    template<class F>
    auto read(F &&query) -> std::invoke_result_t<F>;
    void noteChange(const QDateTime &moment);
    // A workout that moves to another day changes both.
    void noteStoredDay(std::optional<qint64> workoutId);
    // A write can begin after another one's commit, before that one has told its days: those stay known.
    void finishWrite(const DatabaseError *error, ErrorType type, qsizetype knownDays = 0);

    const bool m_inMemory;
    std::unique_ptr<Database> m_database;
    std::optional<DatabaseError> m_openingError;
    QList<QDate> m_changedDays;
};

// Values for a database in memory, made up by a debug tool.
struct MockKoviDatabaseSeed
{
    UserAttributes userAttributes;
    std::vector<Weight> weights;
    std::vector<Water> waters;
    std::vector<Workout> workouts;
    std::vector<Meal> meals;
};

template<class F>
auto DataPersistenceManager::write(F &&change, ErrorType errorType) -> std::invoke_result_t<F>
{
    if (!m_database) {
        finishWrite(&*m_openingError, errorType);
        return tl::unexpected(*m_openingError);
    }
    const qsizetype knownDays = m_changedDays.size();
    auto result = m_database->write(std::forward<F>(change));
    if (!m_database->isWriting())
        finishWrite(result ? nullptr : &result.error(), errorType, knownDays);
    return result;
}

template<class F>
auto DataPersistenceManager::read(F &&query) -> std::invoke_result_t<F>
{
    if (!m_database)
        return tl::unexpected(*m_openingError);
    return query();
}

template<class Record>
DatabaseResult<std::vector<Record>> DataPersistenceManager::rows(const Where &condition, bool orderedByDate,
                                                                 std::optional<int> limit)
{
    return read([&] {
        Where full = condition;
        if (full.sql.empty())
            full.sql = "TRUE";
        if (orderedByDate)
            full.sql += " ORDER BY date";
        if (limit) {
            full.sql += " LIMIT ?";
            full.values.push_back(sqlValue(*limit));
        }
        return Records::select<Record>(*m_database, full);
    });
}

template<class Record>
DatabaseResult<std::vector<Record>> DataPersistenceManager::rows(const QDate &first, const QDate &last)
{
    return rows<Record>(whereDays(first, last), true);
}

template<class Record>
DatabaseResult<std::optional<Record>> DataPersistenceManager::firstRow(const Where &condition)
{
    return read([&] { return Records::first<Record>(*m_database, condition); });
}

template<class Record>
DatabaseResult<qint64> DataPersistenceManager::count(const Where &condition)
{
    return read([&] { return Records::count<Record>(*m_database, condition); });
}

template<class Record>
DatabaseResult<std::optional<qint64>> DataPersistenceManager::sum(const char *column)
{
    return read([&] {
        const std::string sql =
            Records::join("SELECT sum(", Records::quoted(column), ") FROM ", Records::tableName<Record>());
        return m_database->number(sql).map([](std::optional<double> number) {
            return number ? std::optional(qint64(*number)) : std::nullopt;
        });
    });
}

template<class Record>
DatabaseResult<qint64> DataPersistenceManager::insertOrReplace(const Record &record)
{
    return write([&]() -> DatabaseResult<qint64> {
        if constexpr (changesDay<Record>)
            noteChange(record.date);
        if constexpr (std::is_same_v<Record, Workout>)
            noteStoredDay(record.id);
        return Records::put(*m_database, record);
    });
}

template<class Record>
DatabaseResult<> DataPersistenceManager::updateOrInsert(const Record &record, const Where &assignments,
                                                        const Where &condition)
{
    return write([&]() -> DatabaseResult<> {
        if constexpr (changesDay<Record>)
            noteChange(record.date);
        return Records::updateWhere<Record>(*m_database, assignments, condition)
            .and_then([&](qint64 updated) -> DatabaseResult<> {
                if (updated > 0)
                    return {};
                return Records::insert(*m_database, record).map([](qint64) {});
            });
    });
}

template<class Record>
DatabaseResult<> DataPersistenceManager::replace(const Record &record, const Where &condition)
{
    return write([&]() -> DatabaseResult<> {
        if constexpr (changesDay<Record>)
            noteChange(record.date);
        return Records::remove<Record>(*m_database, condition).and_then([&] {
            return Records::insert(*m_database, record).map([](qint64) {});
        });
    });
}

template<class Record>
DatabaseResult<> DataPersistenceManager::removeDay(const QDate &day)
{
    return write(
        [&]() -> DatabaseResult<> {
            if constexpr (changesDay<Record>)
                noteChange(LocalTime::startOf(day));
            return Records::remove<Record>(*m_database, whereDay(day));
        },
        ErrorType::deletingObject);
}

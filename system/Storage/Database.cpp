/*
 * Opens SQLite files through a chain of fallbacks and runs reads and writes on the resulting
 * connection. open() tries a shared write-ahead log, then an exclusive one, then plain reading; in
 * that last case m_unwritable keeps the path and begin() tries again to get a writable connection.
 * A write passes through begin(), the caller's change and commit(), and ends in runCommitted() or
 * rollback(). error() turns SQLite's exceptions into the values that are returned. emptyLog()
 * keeps the log short, and m_isLogEmpty tells begin() and commit() when a signature may be due.
 */
#include "Database.h"

#include "AppPaths.h"
#include "ReadingErrors.h"
#include "WriteAheadLog.h"

#include <QAbstractEventDispatcher>
#include <QFile>
#include <QFileInfo>
#include <QUrl>
#include <QtEndian>
#include <cstring>
#include <sqlite3.h>

using namespace std::chrono_literals;

namespace {

constexpr int patience = 5000; // with another program that writes; milliseconds
// In bytes. A log beyond this is emptied right after a commit instead of after a pause.
constexpr qint64 longLog = 4'000'000;

std::string address(const QString &path)
{
    return QUrl::fromLocalFile(path).toEncoded().toStdString();
}

// SQLite counts parameters from 1, hence the increment before the first use. A value that is none
// of the three types is bound as NULL.
void bind(SQLite::Statement &statement, const std::vector<SqlValue> &values)
{
    int index = 0;
    for (const SqlValue &value : values) {
        ++index;
        if (const auto *whole = std::get_if<qint64>(&value))
            statement.bind(index, static_cast<int64_t>(*whole));
        else if (const auto *number = std::get_if<double>(&value))
            statement.bind(index, *number);
        else if (const auto *text = std::get_if<std::string>(&value))
            statement.bind(index, *text);
        else
            statement.bind(index);
    }
}

} // namespace

// The timer fires once, three seconds after its latest start, so a burst of writes is followed by
// a single emptying.
Database::Database(std::unique_ptr<SQLite::Database> connection) : m_connection(std::move(connection))
{
    m_rest.setSingleShot(true);
    m_rest.setInterval(3s);
    m_rest.callOnTimeout([this] { emptyLog(); });
}

// The kind decides what happens next: ReadOnly and Full make makeTables() show columns for the
// time being, while Damaged and Busy end the attempts in open().
DatabaseError Database::error(const SQLite::Exception &exception)
{
    using Kind = DatabaseError::Kind;
    const auto kind = [&] {
        switch (exception.getErrorCode()) {
        case SQLITE_CANTOPEN:
            return Kind::CannotOpen;
        case SQLITE_CORRUPT:
        case SQLITE_NOTADB:
            return Kind::Damaged;
        case SQLITE_READONLY:
            return Kind::ReadOnly;
        case SQLITE_FULL:
            return Kind::Full;
        case SQLITE_BUSY:
        case SQLITE_LOCKED:
            return Kind::Busy;
        default:
            return Kind::Failed;
        }
    }();
    return {kind, QString::fromUtf8(exception.what())};
}

// The order counts: the locking mode is set before the first access to the file, and the schema is
// read before the journal mode, which may write to it.
DatabaseResult<std::unique_ptr<Database>> Database::prepare(const std::string &name, int flags, Log log)
{
    try {
        // OPEN_URI lets callers add parameters such as "?immutable=1" to the name.
        auto connection = std::make_unique<SQLite::Database>(name, flags | SQLite::OPEN_URI, patience);
        // Set this early, it makes SQLite keep the index of the log in its own memory instead of
        // in a shared file beside the database.
        if (log == Log::Alone)
            connection->exec("PRAGMA locking_mode = EXCLUSIVE");
        // Else the name of a column that a table lacks would be read as its value.
        sqlite3_db_config(connection->getHandle(), SQLITE_DBCONFIG_DQS_DML, 0, nullptr);
        // Reading the schema finds a damaged file before anything is written to it.
        connection->execAndGet("SELECT count(*) FROM sqlite_master");
        // SQLite leaves foreign keys unchecked by default, and the setting holds for this
        // connection alone.
        connection->exec("PRAGMA foreign_keys = ON");
        if (log != Log::None) {
            connection->exec("PRAGMA journal_mode = WAL");
            // The log is synced at each commit; with NORMAL the last commits could be lost in a
            // power failure.
            connection->exec("PRAGMA synchronous = FULL");
            // Each log is to begin with its signature: SQLite neither begins one by itself nor writes pages
            // before the commit.
            connection->exec("PRAGMA wal_autocheckpoint = 0");
            connection->exec("PRAGMA cache_spill = OFF");
        }
        return std::unique_ptr<Database>(new Database(std::move(connection)));
    } catch (const SQLite::Exception &exception) {
        return tl::unexpected(error(exception));
    }
}

// SQLite can't open a path inside the program's resources, so the content is read by Qt and
// becomes the "main" database of a connection in memory.
DatabaseResult<std::unique_ptr<Database>> Database::openResource(const QString &path)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return tl::unexpected(DatabaseError{DatabaseError::Kind::CannotOpen, file.errorString()});
    const QByteArray content = file.readAll();
    auto database = prepare(":memory:", SQLite::OPEN_READWRITE, Log::None);
    if (!database)
        return database;
    // SQLite frees the copy together with the connection.
    const auto size = size_t(content.size());
    // The memory has to come from SQLite's own allocator, because FREEONCLOSE releases it with
    // sqlite3_free(), also when deserializing fails.
    auto *copy = static_cast<unsigned char *>(sqlite3_malloc64(size));
    std::memcpy(copy, content.constData(), size);
    const int result =
        sqlite3_deserialize((*database)->m_connection->getHandle(), "main", copy, content.size(),
                            content.size(), SQLITE_DESERIALIZE_FREEONCLOSE | SQLITE_DESERIALIZE_READONLY);
    if (result != SQLITE_OK)
        return tl::unexpected(error(SQLite::Exception("can't be read", result)));
    (*database)->m_isUsers = false;
    return database;
}

// Each fallback gives up something: first sharing the file with other programs, then writing. If
// none works, the error of the last writable attempt is returned.
DatabaseResult<std::unique_ptr<Database>> Database::open(const QString &path, Access access)
{
    if (path.startsWith(u':'))
        return openResource(path);
    const QString log = path + QStringLiteral("-wal");
    // SQLite would start anew and throw the log away, with everything that is only written there.
    if (QFileInfo(log).size() > 0 && QFileInfo(path).size() == 0) {
        return tl::unexpected(DatabaseError{DatabaseError::Kind::Damaged,
                                            QStringLiteral("the file is empty, but its log is not")});
    }
    if (access == Access::ReadOnly) {
        return openUnwritten(path).map([](auto database) {
            database->m_isUsers = false;
            return database;
        });
    }

    // SQLite gives its logs the permissions of the file.
    AppPaths::makePrivate(path);
    // With a log in the way that can't be put aside, the file is read without it; begin() tries
    // once more before the first write.
    if (!WriteAheadLog::putForeignAside(path))
        return openForReading(path);
    auto database = prepare(address(path), SQLite::OPEN_READWRITE | SQLite::OPEN_CREATE, Log::Shared);
    using Kind = DatabaseError::Kind;
    // Opening the file alone would neither repair it nor end another program's lock.
    if (!database && (database.error().kind == Kind::Damaged || database.error().kind == Kind::Busy))
        return database;
    // A full disk has no room for what several programs would share. Alone, this one writes as soon as it
    // has.
    if (!database)
        database = prepare(address(path), SQLite::OPEN_READWRITE, Log::Alone);
    if (database) {
        (*database)->m_isLogEmpty = QFileInfo(log).size() == 0;
        // A log left by a former run is emptied now. emptyLogSoon() sets m_hasNewName, so the flag
        // is cleared after the call, not before; thereby the first changing commit of this run
        // empties the log at once too.
        if (!(*database)->m_isLogEmpty) {
            (*database)->emptyLogSoon();
            (*database)->m_hasNewName = false; // that was the former run's log
        }
        return database;
    }
    // On a disk that takes no writes the records can still be read, unless some lie in an unfinished log.
    if (QFileInfo::exists(path) && QFileInfo(log).size() == 0) {
        // If reading fails as well, the error from the writable attempt is the one that goes back.
        if (auto readable = openForReading(path))
            return readable;
    }
    return database;
}

DatabaseResult<std::unique_ptr<Database>> Database::openUnwritten(const QString &path)
{
    return prepare(address(path) + "?immutable=1", SQLite::OPEN_READONLY, Log::None);
}

// A path in m_unwritable is what marks the connection as readable for now; begin() looks at it.
DatabaseResult<std::unique_ptr<Database>> Database::openForReading(const QString &path)
{
    return openUnwritten(path).map([&path](auto database) {
        database->m_unwritable = path;
        return database;
    });
}

// Replaces the reading connection by a writing one. On failure nothing has changed and
// m_unwritable is still set, so the next write tries again.
DatabaseResult<> Database::openForWriting()
{
    // Whatever the cause, the kind is ReadOnly: isOfDisk() then holds, and makeTables() treats it
    // as a refusal for now.
    const auto refusal = [](const QString &reason) {
        return tl::unexpected(DatabaseError{DatabaseError::Kind::ReadOnly, reason});
    };
    if (!WriteAheadLog::putForeignAside(m_unwritable))
        return refusal(QStringLiteral("the log of another copy can't be put aside"));
    auto writable = prepare(address(m_unwritable), SQLite::OPEN_READWRITE, Log::Shared);
    if (!writable)
        return refusal(writable.error().message);
    m_unwritable.clear();
    m_isLogEmpty = true;
    // Statements belong to the connection that prepared them, so those kept for the former one
    // can't serve the new one.
    m_statements.clear();
    // The former connection stays alive, since a query whose row handler led here is still
    // stepping through it.
    m_former = std::exchange(m_connection, std::move((*writable)->m_connection));
    return {};
}

// After a refusal by the disk, `make` runs a second time outside a write with m_isOnlyShowing set,
// and its result is ignored. It is stored last, for begin() to run again.
DatabaseResult<> Database::makeTables(std::function<DatabaseResult<>()> make)
{
    auto made = write(make);
    if (!made) {
        m_isOnlyShowing = made.error().isOfDisk();
        if (m_isOnlyShowing)
            (void)make();
        m_isOnlyShowing = false;
        m_missingTables = std::move(make);
    }
    return made;
}

// The name is escaped so that a "?" or "&" in it can't pass for the start of a parameter.
DatabaseResult<std::unique_ptr<Database>> Database::openInMemory(const QString &name)
{
    const std::string address =
        "file:" + QUrl::toPercentEncoding(name).toStdString() + "?mode=memory&cache=shared";
    return prepare(address, SQLite::OPEN_READWRITE | SQLite::OPEN_CREATE, Log::None);
}

// The reference points into m_statements and ends when openForWriting() clears them. tryReset() is
// used because reset() would throw the error of the statement's previous run again.
SQLite::Statement &Database::prepared(const std::string &sql)
{
    auto &statement = m_statements[sql];
    if (!statement)
        statement = std::make_unique<SQLite::Statement>(*m_connection, sql);
    statement->tryReset();
    statement->clearBindings();
    return *statement;
}

DatabaseResult<> Database::execute(const std::string &sql, const std::vector<SqlValue> &values)
{
    return query(sql, values, [](SQLite::Statement &) {});
}

DatabaseResult<> Database::query(const std::string &sql, const std::vector<SqlValue> &values,
                                 const std::function<void(SQLite::Statement &)> &row)
{
    try {
        // A row handler may run the same query again, so the statement is taken out while it runs.
        const auto found = m_statements.find(sql);
        std::unique_ptr<SQLite::Statement> statement;
        // The entry can be empty: an outer run of the same query has taken the statement out, or
        // preparing it failed in prepared().
        if (found != m_statements.end() && found->second) {
            statement = std::move(found->second);
            statement->clearBindings();
        } else {
            statement = std::make_unique<SQLite::Statement>(*m_connection, sql);
        }
        bind(*statement, values);
        // A row handler may write, and the first write can replace the connection. The statement
        // then belongs to the former one and must not be kept for the new one.
        const SQLite::Database *connection = m_connection.get();
        while (statement->executeStep())
            row(*statement);
        // Ends the read, which a kept statement would otherwise hold open. After an exception the
        // statement is destroyed instead, and the next call prepares a new one.
        statement->reset();
        if (connection == m_connection.get())
            m_statements[sql] = std::move(statement);
        return {};
    } catch (const SQLite::Exception &exception) {
        if (sql.starts_with("SELECT")) // who writes tells himself what failed
            tellUnreadable(error(exception));
        return tl::unexpected(error(exception));
    }
}

// Rows after the first are passed over, and a NULL uses up the first place too: 7, 9 gives 7, but
// NULL, 9 gives none.
DatabaseResult<std::optional<double>> Database::number(const std::string &sql,
                                                       const std::vector<SqlValue> &values)
{
    std::optional<double> result;
    bool first = true;
    const auto read = query(sql, values, [&](SQLite::Statement &statement) {
        if (first && !statement.getColumn(0).isNull())
            result = statement.getColumn(0).getDouble();
        first = false;
    });
    if (!read)
        return tl::unexpected(read.error());
    return result;
}

void Database::tellUnreadable(const DatabaseError &error) const
{
    if (m_isUsers)
        ReadingErrors::shared().report(error);
}

// SQLite has no file name, or an empty one, for a database without a file.
bool Database::isInMemory() const
{
    const char *file = sqlite3_db_filename(m_connection->getHandle(), "main");
    return !file || !*file;
}

// VACUUM INTO accepts an empty file but not one with content, so the target can be made private
// beforehand. It also fails inside a transaction, so this can't be called within write().
DatabaseResult<> Database::copyTo(const QString &path)
{
    AppPaths::makePrivate(path);
    return execute("VACUUM INTO ?", {sqlValue(path)});
}

// Reads the header without SQLite. The version is a big-endian number in bytes 60 to 63: 00 00 00
// 07 gives 7. One that so far stands only in the log is not seen.
int Database::userVersion(const QString &path)
{
    constexpr qint64 place = 60, end = 64; // in SQLite's file format
    QFile file(path);
    const QByteArray header = file.open(QIODevice::ReadOnly) ? file.read(end) : QByteArray();
    return header.size() == end && header.startsWith("SQLite format 3")
               ? qFromBigEndian<qint32>(header.constData() + place)
               : 0;
}

// A failed read gives -1, which differs from the 0 of a file whose version was never set.
int Database::userVersion()
{
    return int(number("PRAGMA user_version").value_or(std::nullopt).value_or(-1));
}

DatabaseResult<> Database::setUserVersion(int version)
{
    return execute("PRAGMA user_version = " + std::to_string(version));
}

void Database::afterCommit(std::function<void()> action)
{
    if (m_depth > 0)
        m_afterCommit.push_back(std::move(action));
    else
        action();
}

// The steps build on each other: a writable connection, a signed log, the tables still missing,
// then the transaction. m_depth becomes 1 only after BEGIN succeeded, so a refused write leaves no
// trace of being open.
DatabaseResult<> Database::begin()
{
    if (!m_unwritable.isEmpty()) {
        if (const auto opened = openForWriting(); !opened)
            return opened;
    }
    // Databases in memory never set m_isLogEmpty and so skip this.
    if (m_isLogEmpty && !WriteAheadLog::isSigned(*this)) {
        WriteAheadLog::sign(*this);
        emptyLog();
    }
    // The function is taken out first, because makeTables() calls write() and thereby begin()
    // again, which would otherwise recurse without end. If it fails it is stored anew; only an
    // error of the disk stops the write here.
    if (m_missingTables) {
        if (const auto made = makeTables(std::exchange(m_missingTables, {}));
            !made && made.error().isOfDisk())
            return made;
    }
    // IMMEDIATE takes the write lock now, so another writer is met here and not halfway through
    // the change.
    auto begun = execute("BEGIN IMMEDIATE");
    if (begun) {
        m_depth = 1;
        m_failure.reset();
        m_stateBefore = state();
    }
    return begun;
}

// SQLite counts changed rows; a new table or version changes none.
Database::State Database::state()
{
    // The count of rows runs for as long as the connection lives, so two readings are compared: 41
    // before and 44 after means three rows were touched, even if they got the values they had.
    return {m_connection->getTotalChanges(), number("PRAGMA schema_version").value_or(std::nullopt),
            number("PRAGMA user_version").value_or(std::nullopt)};
}

// The comparison and the signature come before COMMIT, which is when pages reach the log. A write
// that changed nothing leaves an empty log empty.
DatabaseResult<> Database::commit()
{
    const bool isChanged = state() != m_stateBefore;
    if (isChanged && m_isLogEmpty)
        WriteAheadLog::sign(*this);
    auto committed = execute("COMMIT");
    if (committed && isChanged) {
        m_isLogEmpty = false;
        emptyLogSoon();
    }
    return committed;
}

// A copy that is put in the file's place should find no log; see WriteAheadLog.
void Database::emptyLogSoon()
{
    if (isInMemory())
        return;
    const char *log = sqlite3_filename_wal(sqlite3_db_filename(m_connection->getHandle(), "main"));
    // The run's first log would fit a copy from just before the run: somebody may bring that back.
    if (!std::exchange(m_hasNewName, true) || QFileInfo(QFile::decodeName(log)).size() > longLog)
        emptyLog();
    // Only if the log still holds something, as when a reader blocked the emptying or none was
    // tried. The timer needs an event loop; without one the log waits for a later commit.
    if (!m_isLogEmpty && QAbstractEventDispatcher::instance())
        m_rest.start();
}

void Database::emptyLog()
{
    m_connection->setBusyTimeout(0);
    m_isLogEmpty = number("PRAGMA wal_checkpoint(TRUNCATE)").value_or(1) == 0;
    m_connection->setBusyTimeout(patience);
}

// Waiting actions are dropped, as what they were to follow didn't happen.
void Database::rollback()
{
    m_depth = 0;
    m_failure.reset();
    m_afterCommit.clear();
    // A full disk can have ended the transaction already; then there is nothing left to take back.
    if (!sqlite3_get_autocommit(m_connection->getHandle()))
        (void)execute("ROLLBACK");
}

// The depth is reset and the list taken out before any action runs, so an action can start a write
// of its own, with its own list, without disturbing this loop.
void Database::runCommitted()
{
    m_depth = 0;
    const auto actions = std::exchange(m_afterCommit, {});
    for (const auto &action : actions)
        action();
}

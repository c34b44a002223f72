#pragma once

#include "Where.h"

#include <QString>
#include <QTimer>
#include <SQLiteCpp/SQLiteCpp.h>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <tl/expected.hpp>
#include <unordered_map>
#include <vector>

struct DatabaseError
{
    enum class Kind {
        CannotOpen,
        Newer, // written by a later version of the program
        Damaged,
        ReadOnly,
        Full,
        Busy,
        Unreadable, // a row
        Failed
    };
    Kind kind = Kind::Failed;
    QString message;

    // The disk takes no writes, and may do so later.
    bool isOfDisk() const { return kind == Kind::ReadOnly || kind == Kind::Full; }
};

template<class T = void>
using DatabaseResult = tl::expected<T, DatabaseError>;

// One SQLite file (or memory), used on the main thread. What a write confirmed survives a crash.
// Records are mapped by Record.h, conditions are built by where().
class Database
{
public:
    enum class Access { ReadWrite, ReadOnly }; // the user's records are opened for both

    // Creates the file when missing; never replaces one that cannot be read. On a disk that takes no writes
    // the records can be read, and written again once it takes them. What ships inside the program (":/…")
    // can be opened too, to be read.
    static DatabaseResult<std::unique_ptr<Database>> open(const QString &path,
                                                          Access access = Access::ReadWrite);
    // Every database of this name sees the same data while one of them is open.
    static DatabaseResult<std::unique_ptr<Database>> openInMemory(const QString &name);

    // Runs `make` in a write of its own: at once, or where that is refused for now, before the first one that
    // isn't. While the disk takes no writes, the columns that a table would get (ColumnKind::Added) can be
    // read.
    DatabaseResult<> makeTables(std::function<DatabaseResult<>()> make);
    // Meanwhile `make` runs once more, and its tables only show such columns.
    bool isOnlyShowing() const { return m_isOnlyShowing; }

    // Runs `change`, which returns a DatabaseResult, in one transaction; joins the one that is open.
    // Any failure inside, also one that was not passed on, takes everything back.
    template<class F>
    auto write(F &&change) -> std::invoke_result_t<F>;

    bool isInMemory() const;
    bool isWriting() const { return m_depth > 0; }
    // Runs `action` once the outermost write is committed, never when it is taken back; at once outside a
    // write.
    void afterCommit(std::function<void()> action);

    DatabaseResult<> execute(const std::string &sql, const std::vector<SqlValue> &values = {});
    // Runs a query and hands each row to `row`.
    DatabaseResult<> query(const std::string &sql, const std::vector<SqlValue> &values,
                           const std::function<void(SQLite::Statement &)> &row);
    // The first column of the first row; none when there is no row or it holds NULL.
    DatabaseResult<std::optional<double>> number(const std::string &sql,
                                                 const std::vector<SqlValue> &values = {});

    // Lets the user know that something is missing. What can't be read would pass for "nothing there".
    void tellUnreadable(const DatabaseError &error) const;

    // Writes everything into a new file.
    DatabaseResult<> copyTo(const QString &path);

    int userVersion();
    // The same of a file that isn't open: it stays as it is, and so does its log. 0 when it is none.
    static int userVersion(const QString &path);
    DatabaseResult<> setUserVersion(int version);
    // Rows that the last statement changed.
    int changes() const { return m_connection->getChanges(); }
    qint64 lastRowId() const { return m_connection->getLastInsertRowid(); }

    // A prepared statement, kept for the next time: reset, without values. Throws SQLite::Exception.
    SQLite::Statement &prepared(const std::string &sql);
    static DatabaseError error(const SQLite::Exception &exception);

private:
    explicit Database(std::unique_ptr<SQLite::Database> connection);
    static DatabaseResult<std::unique_ptr<Database>> openResource(const QString &path);
    // The file alone, whatever lies beside it.
    static DatabaseResult<std::unique_ptr<Database>> openUnwritten(const QString &path);
    // The same, until the disk takes writes.
    static DatabaseResult<std::unique_ptr<Database>> openForReading(const QString &path);
    // How the file's latest writes are kept. Alone: no other program can open the file meanwhile.
    enum class Log { None, Shared, Alone };
    static DatabaseResult<std::unique_ptr<Database>> prepare(const std::string &name, int flags, Log log);
    DatabaseResult<> openForWriting();
    void emptyLogSoon();
    void emptyLog();

    DatabaseResult<> begin();
    DatabaseResult<> commit();
    void rollback();
    void runCommitted();

    std::unique_ptr<SQLite::Database> m_connection;
    std::unordered_map<std::string, std::unique_ptr<SQLite::Statement>> m_statements;
    std::vector<std::function<void()>> m_afterCommit;
    std::optional<DatabaseError> m_failure; // of a write inside the open one
    int m_depth = 0;
    bool m_isUsers = true;                      // else it came with the program or from a service
    QString m_unwritable;                       // the file's path while the disk takes no writes
    std::unique_ptr<SQLite::Database> m_former; // by which it was read then; a query may still be under way
    std::function<DatabaseResult<>()> m_missingTables;
    bool m_isOnlyShowing = false;
    QTimer m_rest; // since the last write
    struct State
    {
        int changedRows = 0;
        std::optional<double> schema;
        std::optional<double> version;
        bool operator==(const State &) const = default;
    };
    State state();
    State m_stateBefore; // the write that is open
    bool m_isLogEmpty = false;
    bool m_hasNewName = false; // in this run; see WriteAheadLog
};

template<class F>
auto Database::write(F &&change) -> std::invoke_result_t<F>
{
    if (m_depth > 0) {
        ++m_depth;
        auto result = change();
        --m_depth;
        if (!result && !m_failure)
            m_failure = result.error();
        return result;
    }

    if (const auto begun = begin(); !begun)
        return tl::unexpected(begun.error());
    auto result = change();
    if (result && m_failure)
        result = tl::unexpected(*m_failure);
    if (result) {
        if (const auto committed = commit(); !committed)
            result = tl::unexpected(committed.error());
    }
    if (!result) {
        rollback();
        return result;
    }
    runCommitted();
    return result;
}

#pragma once

#include "TableColumns.h"

#include <QStringList>
#include <type_traits>

// Maps plain structs to rows. A record type describes its table once:
//
//     template<> struct Table<Water> {
//         static constexpr const char *name = "water";
//         static constexpr auto columns = together(
//             Column("date", &Water::date, ColumnKind::PrimaryKey), Column("volume", &Water::volume));
//     };
//
// Columns that many queries look for take ColumnKind::Indexed, those that people's tables may lack yet
// ColumnKind::Added.
// A type without a key of its own may name the member that holds its hidden row id:
//         static constexpr auto rowId = &RMTrackedFood::rowId;   // std::optional<qint64> or qint64
template<class Record>
struct Table;

enum class ColumnKind { Plain, PrimaryKey, Indexed, Added };

template<class Record, class Value>
struct Column
{
    const char *name;
    Value Record::*member;
    ColumnKind kind = ColumnKind::Plain;
    const char *type = nullptr; // the declared type, when it is not the usual one of Value

    constexpr Column(const char *columnName, Value Record::*columnMember,
                     ColumnKind columnKind = ColumnKind::Plain, const char *columnType = nullptr)
        : name(columnName), member(columnMember), kind(columnKind), type(columnType)
    {
    }

    template<class F>
    constexpr void operator()(F &&visit) const
    {
        visit(*this);
    }
};

// Columns, and what several records share of them, one after the other. (Not a std::tuple: every file that
// sees a record would wait a second for it.)
template<class... Columns>
constexpr auto together(const Columns &...columns)
{
    return [=](auto &&visit) { (columns(visit), ...); };
}

// How a member's type is stored. Specialise it for a type of one's own.
template<class T>
struct Stored;

template<>
struct Stored<QString>
{
    static constexpr const char *type = "TEXT";
    static void bind(SQLite::Statement &statement, int index, const QString &value)
    {
        statement.bind(index, value.toStdString());
    }
    static bool read(const SQLite::Column &column, QString &value)
    {
        if (!column.isText())
            return false;
        value = QString::fromUtf8(column.getText(), column.getBytes());
        return true;
    }
};

template<>
struct Stored<QDateTime>
{
    static constexpr const char *type = "TEXT";
    static void bind(SQLite::Statement &statement, int index, const QDateTime &value)
    {
        // Without a moment there is nothing to store: the table refuses it unless the column may be empty.
        if (value.isValid())
            statement.bind(index, SqlDate::toText(value));
        else
            statement.bind(index);
    }
    static bool read(const SQLite::Column &column, QDateTime &value)
    {
        if (!column.isText())
            return false;
        value = SqlDate::fromText(column.getText(), column.getBytes());
        return value.isValid();
    }
};

template<>
struct Stored<double>
{
    static constexpr const char *type = "REAL";
    static void bind(SQLite::Statement &statement, int index, double value) { statement.bind(index, value); }
    static bool read(const SQLite::Column &column, double &value)
    {
        if (!column.isFloat() && !column.isInteger())
            return false;
        value = column.getDouble();
        return true;
    }
};

// Whole numbers, booleans and enumerations.
template<class T>
    requires std::is_integral_v<T> || std::is_enum_v<T>
struct Stored<T>
{
    static constexpr const char *type = "INTEGER";
    static void bind(SQLite::Statement &statement, int index, T value)
    {
        statement.bind(index, static_cast<int64_t>(value));
    }
    static bool read(const SQLite::Column &column, T &value)
    {
        if (!column.isInteger())
            return false;
        value = static_cast<T>(column.getInt64());
        return true;
    }
};

template<class T>
struct Stored<std::optional<T>>
{
    static constexpr const char *type = Stored<T>::type;
    static void bind(SQLite::Statement &statement, int index, const std::optional<T> &value)
    {
        if (value)
            Stored<T>::bind(statement, index, *value);
        else
            statement.bind(index);
    }
    static bool read(const SQLite::Column &column, std::optional<T> &value)
    {
        value.reset();
        return column.isNull() || Stored<T>::read(column, value.emplace());
    }
};

namespace Records {

template<class T>
inline constexpr bool isOptional = false;
template<class T>
inline constexpr bool isOptional<std::optional<T>> = true;

template<class Record>
inline constexpr bool hasRowId = requires { Table<Record>::rowId; };

template<class Record, class F>
constexpr void forEachColumn(F &&f)
{
    Table<Record>::columns(f);
}

template<class Record>
constexpr bool hasKey()
{
    bool found = false;
    forEachColumn<Record>(
        [&](const auto &column) { found = found || column.kind == ColumnKind::PrimaryKey; });
    return found;
}

// One text of all the parts.
template<class... Parts>
std::string join(const Parts &...parts)
{
    std::string text;
    (text.append(parts), ...);
    return text;
}

inline std::string quoted(const char *name)
{
    return join("\"", name, "\"");
}

template<class Record>
const std::string &tableName()
{
    static const std::string name = quoted(Table<Record>::name);
    return name;
}

// The parts of the statements are the same for every record of a type: built once.
template<class Record>
const std::string &columnList()
{
    static const std::string list = [] {
        std::string text;
        forEachColumn<Record>(
            [&](const auto &column) { text += join(text.empty() ? "" : ", ", quoted(column.name)); });
        return text;
    }();
    return list;
}

template<class Record>
DatabaseResult<> dropTable(Database &database)
{
    return database.execute(join("DROP TABLE IF EXISTS ", tableName<Record>()));
}

// Answers how many values that were.
template<class Record>
int bindAll(SQLite::Statement &statement, const Record &record)
{
    int index = 0;
    forEachColumn<Record>([&]<class Value>(const Column<Record, Value> &column) {
        Stored<Value>::bind(statement, ++index, record.*(column.member));
    });
    return index;
}

// Makes the table, or adds to one of an earlier version the columns that it lacks: older rows hold in them
// what a new record does. So a new member either has a value from the start or may be without one; one that
// is no longer used keeps its column.
template<class Record>
DatabaseResult<> createTable(Database &database)
{
    std::vector<TableColumn> columns;
    forEachColumn<Record>([&]<class Value>(const Column<Record, Value> &column) {
        const bool isKey = column.kind == ColumnKind::PrimaryKey;
        // A record without its whole-number key yet gets one from SQLite.
        columns.push_back({column.name,
                           join(column.type ? column.type : Stored<Value>::type, isKey ? " PRIMARY KEY" : "",
                                isKey || !isOptional<Value> ? " NOT NULL" : ""),
                           column.kind == ColumnKind::Indexed, column.kind == ColumnKind::Added});
    });
    return makeTable(database, Table<Record>::name, columns,
                     [](SQLite::Statement &statement) { bindAll(statement, Record{}); });
}

// False when a column does not hold what the record needs.
template<class Record>
bool readAll(SQLite::Statement &statement, Record &record)
{
    int index = 0;
    if constexpr (hasRowId<Record>)
        record.*(Table<Record>::rowId) = static_cast<qint64>(statement.getColumn(index++).getInt64());
    bool complete = true;
    forEachColumn<Record>([&]<class Value>(const Column<Record, Value> &column) {
        complete = complete && Stored<Value>::read(statement.getColumn(index), record.*(column.member));
        ++index;
    });
    return complete;
}

template<class Record>
DatabaseError unreadableRow()
{
    return {DatabaseError::Kind::Unreadable,
            QStringLiteral("a row of %1 can't be read").arg(QLatin1StringView(Table<Record>::name))};
}

// The records that meet the condition (which may end with ORDER BY and LIMIT). Rows that can't be read are
// left out; `unreadable` counts them.
template<class Record>
DatabaseResult<std::vector<Record>> select(Database &database, const Where &condition = {},
                                           int *unreadable = nullptr)
{
    static const std::string head = join("SELECT ", hasRowId<Record> ? "rowid, " : "", columnList<Record>(),
                                         " FROM ", tableName<Record>());
    std::vector<Record> records;
    int leftOut = 0;
    const auto read = database.query(condition.sql.empty() ? head : join(head, " WHERE ", condition.sql),
                                     condition.values, [&](SQLite::Statement &statement) {
                                         if (Record record{}; readAll(statement, record))
                                             records.push_back(std::move(record));
                                         else
                                             ++leftOut;
                                     });
    if (!read)
        return tl::unexpected(read.error());
    if (leftOut > 0)
        database.tellUnreadable(unreadableRow<Record>());
    if (unreadable)
        *unreadable = leftOut;
    return records;
}

// The first record that meets the condition. When there are rows but none can be read that is an error: who
// takes it for "none" would write over them.
template<class Record>
DatabaseResult<std::optional<Record>> first(Database &database, const Where &condition = {})
{
    int leftOut = 0;
    auto records = select<Record>(database, condition, &leftOut);
    if (!records)
        return tl::unexpected(records.error());
    if (!records->empty())
        return std::optional<Record>(std::move(records->front()));
    if (leftOut > 0)
        return tl::unexpected(unreadableRow<Record>());
    return std::optional<Record>();
}

template<class Record>
DatabaseResult<qint64> count(Database &database, const Where &condition = {})
{
    const std::string sql = join("SELECT count(*) FROM ", tableName<Record>(),
                                 condition.sql.empty() ? "" : " WHERE ", condition.sql);
    return database.number(sql, condition.values).map([](std::optional<double> number) {
        return qint64(number.value_or(0));
    });
}

template<class Record>
DatabaseResult<> remove(Database &database, const Where &condition)
{
    return database.execute(join("DELETE FROM ", tableName<Record>(), " WHERE ", condition.sql),
                            condition.values);
}

template<class Record>
DatabaseResult<> run(Database &database, const std::string &sql, const Record &record)
{
    try {
        SQLite::Statement &statement = database.prepared(sql);
        bindAll(statement, record);
        statement.exec();
        statement.reset();
        return {};
    } catch (const SQLite::Exception &exception) {
        return tl::unexpected(Database::error(exception));
    }
}

template<class Record>
const std::string &insertStatement()
{
    static const std::string sql = [] {
        std::string marks;
        forEachColumn<Record>([&](const auto &) { marks += marks.empty() ? "?" : ", ?"; });
        return join("INSERT INTO ", tableName<Record>(), " (", columnList<Record>(), ") VALUES (", marks,
                    ")");
    }();
    return sql;
}

// Adds a row and answers its row id.
template<class Record>
DatabaseResult<qint64> insert(Database &database, const Record &record)
{
    return run(database, insertStatement<Record>(), record).map([&] { return database.lastRowId(); });
}

// Adds a row, or gives the row of the same primary key all values of the record.
template<class Record>
DatabaseResult<> upsert(Database &database, const Record &record)
{
    static const std::string sql = [] {
        std::string key, assignments;
        forEachColumn<Record>([&](const auto &column) {
            const std::string name = quoted(column.name);
            if (column.kind == ColumnKind::PrimaryKey)
                key = name;
            else
                assignments += join(assignments.empty() ? "" : ", ", name, " = excluded.", name);
        });
        return join(insertStatement<Record>(), " ON CONFLICT (", key, ") DO UPDATE SET ", assignments);
    }();
    return run(database, sql, record);
}

// The usual way to store a record: by its primary key when its table has one. Answers the id of a new row.
template<class Record>
DatabaseResult<qint64> put(Database &database, const Record &record)
{
    if constexpr (hasKey<Record>())
        return upsert(database, record).map([&] { return database.lastRowId(); });
    else
        return insert(database, record);
}

// Makes `assignments` ("value = ?, seen = ?") in every row that meets the condition; answers how many there
// are.
template<class Record>
DatabaseResult<qint64> updateWhere(Database &database, const Where &assignments, const Where &condition)
{
    std::vector<SqlValue> values = assignments.values;
    values.insert(values.end(), condition.values.begin(), condition.values.end());
    return database
        .execute(join("UPDATE ", tableName<Record>(), " SET ", assignments.sql, " WHERE ", condition.sql),
                 values)
        .map([&] { return qint64(database.changes()); });
}

// Gives the row with this row id all values of the record; false when it is gone.
template<class Record>
DatabaseResult<bool> update(Database &database, const Record &record, qint64 rowId)
{
    static const std::string sql = [] {
        std::string assignments;
        forEachColumn<Record>([&](const auto &column) {
            assignments += join(assignments.empty() ? "" : ", ", quoted(column.name), " = ?");
        });
        return join("UPDATE ", tableName<Record>(), " SET ", assignments, " WHERE rowid = ?");
    }();
    // The row id follows the columns as the last value.
    try {
        SQLite::Statement &statement = database.prepared(sql);
        statement.bind(bindAll(statement, record) + 1, static_cast<int64_t>(rowId));
        const int changed = statement.exec();
        statement.reset();
        return changed > 0;
    } catch (const SQLite::Exception &exception) {
        return tl::unexpected(Database::error(exception));
    }
}

} // namespace Records

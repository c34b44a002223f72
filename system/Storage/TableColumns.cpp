/*
 * Brings a table in the database up to the columns that a record needs. A writable database gets
 * the table if there is none, then the columns it lacks, then the indexes. One that is only
 * showing is left as it is: a temporary view of the same name stands in front of the table and
 * supplies the added columns. In both cases a missing column takes its value from a new record.
 */
#include "TableColumns.h"

#include <set>

namespace {

std::string quoted(const std::string &name)
{
    return '"' + name + '"';
}

DatabaseResult<std::set<std::string>> columnNames(Database &database, const std::string &table)
{
    std::set<std::string> names;
    // Asks for main by name, since a temporary view of the same name would make the missing
    // columns look present. A table that does not exist gives an empty set and no error.
    return database
        .query("SELECT name FROM pragma_table_info(?, 'main')", {table},
               [&names](SQLite::Statement &row) { names.insert(row.getColumn(0).getString()); })
        .map([&names] { return std::move(names); });
}

// The values of a new record as SQL writes them: a default can't be bound.
DatabaseResult<std::vector<std::string>> defaults(Database &database, size_t count,
                                                  const std::function<void(SQLite::Statement &)> &bindNew)
{
    // SQLite's quote() turns each bound value into a literal: it's becomes 'it''s', and an empty
    // value becomes NULL. bindNew binds a whole record, so there is one mark for every column and
    // not just for the missing ones.
    std::string sql = "SELECT quote(?)";
    for (size_t i = 1; i < count; ++i)
        sql += ", quote(?)";
    try {
        SQLite::Statement &statement = database.prepared(sql);
        bindNew(statement);
        statement.executeStep();
        std::vector<std::string> texts;
        for (size_t i = 0; i < count; ++i)
            texts.push_back(statement.getColumn(int(i)).getString());
        statement.reset();
        return texts;
    } catch (const SQLite::Exception &exception) {
        return tl::unexpected(Database::error(exception));
    }
}

DatabaseResult<> addMissing(Database &database, const std::string &table,
                            const std::vector<TableColumn> &columns,
                            const std::function<void(SQLite::Statement &)> &bindNew)
{
    const auto known = columnNames(database, table);
    if (!known)
        return tl::unexpected(known.error());
    std::vector<size_t> missing;
    for (size_t i = 0; i < columns.size(); ++i) {
        if (!known->contains(columns[i].name))
            missing.push_back(i);
    }
    if (missing.empty())
        return {};
    const auto values = defaults(database, columns.size(), bindNew);
    if (!values)
        return tl::unexpected(values.error());

    // A view of that name hides the table, until it is dropped or the connection ends.
    auto result = database.execute("DROP VIEW IF EXISTS temp." + quoted(table));
    if (database.isOnlyShowing()) {
        // A view has no row id of its own, so it is passed on as a column for the queries that ask
        // for it. Missing columns not marked as added stay out, and a query that names them fails.
        std::string view = "CREATE TEMP VIEW " + quoted(table) + " AS SELECT rowid AS rowid, *";
        for (const size_t i : missing) {
            if (columns[i].isAdded)
                view += ", " + values->at(i) + " AS " + quoted(columns[i].name);
        }
        // Without main the view would refer to itself.
        return result.and_then([&] { return database.execute(view + " FROM main." + quoted(table)); });
    }
    for (const size_t i : missing) {
        // SQLite accepts a new NOT NULL column only with a default that isn't NULL. After the
        // first error the rest is skipped; a repeated call finds only the columns still lacking.
        if (result)
            result =
                database.execute("ALTER TABLE " + quoted(table) + " ADD COLUMN " + quoted(columns[i].name) +
                                 ' ' + columns[i].definition + " DEFAULT " + values->at(i));
    }
    return result;
}

} // namespace

DatabaseResult<> makeTable(Database &database, const std::string &name,
                           const std::vector<TableColumn> &columns,
                           const std::function<void(SQLite::Statement &)> &bindNew)
{
    if (database.isOnlyShowing())
        return addMissing(database, name, columns, bindNew);
    std::string definitions;
    for (const TableColumn &column : columns)
        definitions += (definitions.empty() ? "" : ", ") + quoted(column.name) + ' ' + column.definition;
    auto result = database.execute("CREATE TABLE IF NOT EXISTS " + quoted(name) + " (" + definitions + ')')
                      .and_then([&] { return addMissing(database, name, columns, bindNew); });
    // Indexes come last because their columns may just have been added. The dot in a name such as
    // "water.date" is part of it, thanks to the quotes.
    for (const TableColumn &column : columns) {
        if (result && column.isIndexed)
            result = database.execute("CREATE INDEX IF NOT EXISTS " + quoted(name + '.' + column.name) +
                                      " ON " + quoted(name) + " (" + quoted(column.name) + ')');
    }
    return result;
}

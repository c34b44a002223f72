#include "TableColumns.h"

#include <algorithm>
#include <set>

namespace {

std::string quoted(const std::string &name)
{
    return '"' + name + '"';
}

DatabaseResult<std::set<std::string>> columnNames(Database &database, const std::string &table)
{
    std::set<std::string> names;
    return database
        .query("SELECT name FROM pragma_table_info(?)", {table},
               [&names](SQLite::Statement &row) { names.insert(row.getColumn(0).getString()); })
        .map([&names] { return std::move(names); });
}

// The values of a new record as SQL writes them: a default can't be bound.
DatabaseResult<std::vector<std::string>> defaults(Database &database, size_t count,
                                                  const std::function<void(SQLite::Statement &)> &bindNew)
{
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
    if (std::all_of(columns.begin(), columns.end(),
                    [&known](const TableColumn &column) { return known->contains(column.name); }))
        return {};
    const auto values = defaults(database, columns.size(), bindNew);
    DatabaseResult<> result = values.map([](const auto &) {});
    for (size_t i = 0; result && i < columns.size(); ++i) {
        if (!known->contains(columns[i].name))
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
    std::string definitions;
    for (const TableColumn &column : columns)
        definitions += (definitions.empty() ? "" : ", ") + quoted(column.name) + ' ' + column.definition;
    auto result = database.execute("CREATE TABLE IF NOT EXISTS " + quoted(name) + " (" + definitions + ')')
                      .and_then([&] { return addMissing(database, name, columns, bindNew); });
    for (const TableColumn &column : columns) {
        if (result && column.isIndexed)
            result = database.execute("CREATE INDEX IF NOT EXISTS " + quoted(name + '.' + column.name) +
                                      " ON " + quoted(name) + " (" + quoted(column.name) + ')');
    }
    return result;
}

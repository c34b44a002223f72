#pragma once

#include "Database.h"

// What a table needs to know of a column.
struct TableColumn
{
    std::string name;
    std::string definition; // "REAL NOT NULL"
    bool isIndexed = false;
    bool isAdded = false;
};

// Makes the table, or adds to one of an earlier version the columns that it lacks. Its rows then hold in them
// what `bindNew` binds: the values of a new record, in the order of the columns. See Database::makeTables().
DatabaseResult<> makeTable(Database &database, const std::string &name,
                           const std::vector<TableColumn> &columns,
                           const std::function<void(SQLite::Statement &)> &bindNew);

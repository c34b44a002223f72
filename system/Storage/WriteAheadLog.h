#pragma once

#include <QString>

class Database;

// SQLite keeps the latest writes in a log beside the file. When the program was killed, the log stays there,
// and SQLite applies it to whatever file then has that name: also to an older copy that somebody put in its
// place. So the first write into an empty log changes a number that the file itself carries.
namespace WriteAheadLog {

// Whether the file can be told from others. Those of earlier versions can't: they are signed, and their log
// is emptied, before anything else is written.
bool isSigned(Database &database);
// Within the first write into an empty log, just before it is stored.
void sign(Database &database);
// Before the file is opened: renames a log that was written for another copy of it. It stays there: whatever
// the file holds by now, older pages would destroy it. False when the disk doesn't let it go.
[[nodiscard]] bool putForeignAside(const QString &path);

} // namespace WriteAheadLog

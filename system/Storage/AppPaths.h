#pragma once

#include <QString>

// Where the user's files lie, for no one else to read. NOMIVO_HOME moves them all, for tests and for two
// copies side by side.
namespace AppPaths {

// For databases and settings: kept for good. The folder is created when missing, and so is the part of it.
QString applicationSupport(const QString &part = {});
// From now on that is an empty folder, which goes when the program ends.
void useTemporarySupport();
// Where the user was, and since when. Whoever turns moments into days begins with LocalTime::keepIn() this.
QString timeZones();
// For files that can be made again.
QString caches();

// Makes the file when it is missing, and leaves it to its owner alone.
void makePrivate(const QString &file);

} // namespace AppPaths

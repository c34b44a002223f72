#pragma once

#include <QString>

// Where the user's files lie. NOMIVO_HOME moves them all, for tests and for two copies side by side.
namespace AppPaths {

// For databases and settings: kept for good. The folder is created when missing.
QString applicationSupport();
// From now on that is an empty folder, which goes when the program ends.
void useTemporarySupport();
// For files that can be made again.
QString caches();

} // namespace AppPaths

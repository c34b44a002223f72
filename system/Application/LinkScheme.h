#pragma once

#include <QString>

// Makes the desktop open addresses that begin with "nomivo:" with this program.
namespace LinkScheme {

// Where the program is installed, the system's desktop entry does it, and one that an earlier start left in
// the user's folder gives way to a link to that. Else writes that one when it is missing or names another
// program; `icon` is a vector picture; the desktop shows it wherever it shows the program. Answers the
// program that the desktop starts.
QString registerProgram(const QString &program, const QString &icon);

} // namespace LinkScheme

#pragma once

#include <QString>

// Makes the desktop open addresses that begin with "nomivo:" with this program.
namespace LinkScheme {

// Writes the user's desktop entry when it is missing or names another program.
// `icon` is a vector picture; the desktop shows it wherever it shows the program.
void registerProgram(const QString &program, const QString &icon);

} // namespace LinkScheme

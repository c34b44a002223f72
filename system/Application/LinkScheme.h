#pragma once

#include <QString>

// Makes the desktop open addresses that begin with "nomivo:" with this program.
namespace LinkScheme {

// Writes the user's desktop entry when it is missing or names another program.
void registerProgram(const QString &program);

} // namespace LinkScheme

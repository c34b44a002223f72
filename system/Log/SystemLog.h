#pragma once

#include <QString>

// The log of the computer. In a terminal the lines show there, too.
namespace SystemLog {

enum class Severity { Debug, Info, Notice, Error, Fault };

void write(Severity severity, const QString &line);

} // namespace SystemLog

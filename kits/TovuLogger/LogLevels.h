#pragma once

#include "TovuLog.h"

// How the levels look in a log.
namespace LogLevels {

QString emoji(TovuLoggerLogLevel level);
QString name(TovuLoggerLogLevel level); // "debug"

} // namespace LogLevels

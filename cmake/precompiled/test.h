#include "core.h"
#include "patience.h"

#include <QSignalSpy>
#include <QTemporaryDir>

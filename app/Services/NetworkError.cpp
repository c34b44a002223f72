/*
 * Passes a named error to the crash reporter, if one exists.
 */
#include "NetworkError.h"

#include "system/Log/CrashReporter.h"

void NetworkError::report(const QString &name) const
{
    if (CrashReporter::exists())
        CrashReporter::shared().notify({name, message});
}

#include "AppPaths.h"

#include <QDir>
#include <QStandardPaths>

namespace {

QString folder(const char *name, QStandardPaths::StandardLocation location)
{
    const QString home = qEnvironmentVariable("NOMIVO_HOME");
    const QString path = home.isEmpty() ? QStandardPaths::writableLocation(location)
                                        : QDir(home).absoluteFilePath(QLatin1String(name));
    QDir().mkpath(path);
    return path;
}

} // namespace

QString AppPaths::applicationSupport()
{
    return folder("data", QStandardPaths::AppDataLocation);
}

QString AppPaths::caches()
{
    return folder("cache", QStandardPaths::CacheLocation);
}

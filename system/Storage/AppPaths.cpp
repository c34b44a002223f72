#include "AppPaths.h"

#include <QDir>
#include <QStandardPaths>
#include <QTemporaryDir>
#include <memory>

namespace {

std::unique_ptr<QTemporaryDir> temporarySupport;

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
    if (temporarySupport)
        return temporarySupport->path();
    return folder("data", QStandardPaths::AppDataLocation);
}

void AppPaths::useTemporarySupport()
{
    temporarySupport = std::make_unique<QTemporaryDir>();
    if (!temporarySupport->isValid())
        qFatal("There is no temporary folder: %ls", qUtf16Printable(temporarySupport->errorString()));
}

QString AppPaths::caches()
{
    return folder("cache", QStandardPaths::CacheLocation);
}

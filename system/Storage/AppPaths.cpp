/*
 * Works out the folders for data and caches, creates them, and removes the permissions of group
 * and others. folder() picks the place, made() creates and closes it, and applicationSupport()
 * prefers the temporary folder once useTemporarySupport() has run. That call has to come first,
 * since paths already handed out don't change.
 */
#include "AppPaths.h"

#include <QDir>
#include <QDirIterator>
#include <QStandardPaths>
#include <QTemporaryDir>
#include <memory>

namespace {

// Owns the folder: its destructor deletes it, and so would a second useTemporarySupport().
std::unique_ptr<QTemporaryDir> temporarySupport;

constexpr auto ownerFile = QFile::ReadOwner | QFile::WriteOwner;
// Without the execute bit not even the owner could reach what lies in a folder.
constexpr auto ownerFolder = ownerFile | QFile::ExeOwner;

// What earlier versions, a copy or a backup left open to others. The folder comes last: once it is closed,
// nothing in it needs another look.
void closeToOthers(const QString &path)
{
    constexpr auto others = QFile::ReadGroup | QFile::WriteGroup | QFile::ExeGroup | QFile::ReadOther |
                            QFile::WriteOther | QFile::ExeOther;
    if (!(QFile::permissions(path) & others))
        return;
    // Links are left out because setting permissions on one changes its target, which may lie
    // elsewhere.
    constexpr auto entries = QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot | QDir::NoSymLinks;
    for (QDirIterator entry(path, entries, QDirIterator::Subdirectories); entry.hasNext();) {
        entry.next();
        QFile::setPermissions(entry.filePath(), entry.fileInfo().isDir() ? ownerFolder : ownerFile);
    }
    QFile::setPermissions(path, ownerFolder);
}

QString made(const QString &path)
{
    QDir().mkpath(path);
    closeToOthers(path);
    return path;
}

QString folder(const char *name, QStandardPaths::StandardLocation location)
{
    const QString home = qEnvironmentVariable("NOMIVO_HOME");
    // With NOMIVO_HOME=/tmp/a the folders are /tmp/a/data and /tmp/a/cache.
    const QString path = home.isEmpty() ? QStandardPaths::writableLocation(location)
                                        : QDir(home).absoluteFilePath(QLatin1String(name));
    return made(path);
}

} // namespace

QString AppPaths::applicationSupport(const QString &part)
{
    const QString whole =
        temporarySupport ? temporarySupport->path() : folder("data", QStandardPaths::AppDataLocation);
    return part.isEmpty() ? whole : made(whole + QLatin1Char('/') + part);
}

void AppPaths::useTemporarySupport()
{
    temporarySupport = std::make_unique<QTemporaryDir>();
    if (!temporarySupport->isValid())
        qFatal("There is no temporary folder: %ls", qUtf16Printable(temporarySupport->errorString()));
}

QString AppPaths::timeZones()
{
    return applicationSupport() + QStringLiteral("/time-zones.txt");
}

QString AppPaths::caches()
{
    return folder("cache", QStandardPaths::CacheLocation);
}

// NewOnly fails on an existing file, so its content is never touched; a new file has the narrow
// permissions from the start.
void AppPaths::makePrivate(const QString &file)
{
    // Whatever else has taken the file's place stays as it is.
    if (!QFile(file).open(QFile::ReadWrite | QFile::NewOnly, ownerFile) && QFileInfo(file).isFile())
        QFile::setPermissions(file, ownerFile);
}

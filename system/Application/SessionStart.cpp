/*
 * Keeps a desktop entry for this program in the user's autostart folder. set() writes or removes
 * it, while correct() only updates one that is there, so a removed entry doesn't come back.
 */
#include "SessionStart.h"

#include "DesktopEntry.h"

#include <QFile>
#include <QStandardPaths>

namespace {

QString path()
{
    return QStandardPaths::writableLocation(QStandardPaths::GenericConfigLocation) +
           QStringLiteral("/autostart/nomivo.desktop");
}

DesktopEntry entry(const QString &program)
{
    return {program, QString::fromLatin1(SessionStart::withoutWindow)};
}

} // namespace

void SessionStart::set(bool starts, const QString &program)
{
    if (starts)
        entry(program).write(path());
    else
        QFile::remove(path());
}

void SessionStart::correct(const QString &program)
{
    entry(program).correct(path());
}

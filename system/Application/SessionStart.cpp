#include "SessionStart.h"

#include "DesktopEntry.h"

#include <QFile>
#include <QStandardPaths>

void SessionStart::set(bool starts, const QString &program)
{
    const QString path = QStandardPaths::writableLocation(QStandardPaths::GenericConfigLocation) +
                         QStringLiteral("/autostart/nomivo.desktop");
    if (starts)
        DesktopEntry{program, QString::fromLatin1(withoutWindow)}.write(path);
    else
        QFile::remove(path);
}

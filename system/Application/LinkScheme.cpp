#include "LinkScheme.h"

#include "DesktopEntry.h"

#include <QDir>
#include <QFile>
#include <QProcess>
#include <QStandardPaths>

void LinkScheme::registerProgram(const QString &program, const QString &icon)
{
    const QString folder = QStandardPaths::writableLocation(QStandardPaths::ApplicationsLocation);
    const DesktopEntry entry{program, QStringLiteral("%u"),
                             QStringLiteral("MimeType=x-scheme-handler/nomivo;\n")};
    if (!entry.write(folder + QStringLiteral("/nomivo.desktop")))
        return;
    const QString icons = QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) +
                          QStringLiteral("/icons/hicolor/scalable/apps");
    QDir().mkpath(icons);
    QFile::copy(icon, icons + QStringLiteral("/nomivo.svg"));
    QProcess::startDetached(QStringLiteral("xdg-mime"),
                            {QStringLiteral("default"), QStringLiteral("nomivo.desktop"),
                             QStringLiteral("x-scheme-handler/nomivo")});
}

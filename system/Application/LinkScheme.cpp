#include "LinkScheme.h"

#include "DesktopEntry.h"

#include <QDir>
#include <QFile>
#include <QProcess>
#include <QStandardPaths>
#include <algorithm>

QString LinkScheme::registerProgram(const QString &program, const QString &icon)
{
    const QString folder = QStandardPaths::writableLocation(QStandardPaths::ApplicationsLocation);
    const QString icons = QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) +
                          QStringLiteral("/icons/hicolor/scalable/apps");
    const QStringList known =
        QStandardPaths::locateAll(QStandardPaths::ApplicationsLocation, QStringLiteral("nomivo.desktop"));
    if (std::ranges::any_of(known, [&](const QString &path) { return !path.startsWith(folder); })) {
        QFile::remove(folder + QStringLiteral("/nomivo.desktop"));
        QFile::remove(icons + QStringLiteral("/nomivo.svg"));
        const QString installed = QStandardPaths::findExecutable(QStringLiteral("nomivo"));
        return installed.isEmpty() ? program : installed;
    }
    const DesktopEntry entry{program, QStringLiteral("%u"),
                             QStringLiteral("MimeType=x-scheme-handler/nomivo;\n")};
    if (!entry.write(folder + QStringLiteral("/nomivo.desktop")))
        return program;
    QDir().mkpath(icons);
    QFile::copy(icon, icons + QStringLiteral("/nomivo.svg"));
    QProcess::startDetached(QStringLiteral("xdg-mime"),
                            {QStringLiteral("default"), QStringLiteral("nomivo.desktop"),
                             QStringLiteral("x-scheme-handler/nomivo")});
    return program;
}

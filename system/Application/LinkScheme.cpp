#include "LinkScheme.h"

#include "DesktopEntry.h"

#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QProcess>
#include <QStandardPaths>
#include <algorithm>

QString LinkScheme::registerProgram(const QString &program, const QString &icon)
{
    const QString folder = QStandardPaths::writableLocation(QStandardPaths::ApplicationsLocation);
    const QString own = folder + QStringLiteral("/nomivo.desktop");
    const bool isLink = QFileInfo(own).isSymLink();
    const QString icons = QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) +
                          QStringLiteral("/icons/hicolor/scalable/apps");
    const QStringList known =
        QStandardPaths::locateAll(QStandardPaths::ApplicationsLocation, QStringLiteral("nomivo.desktop"));
    const auto system =
        std::ranges::find_if(known, [&](const QString &path) { return !path.startsWith(folder); });
    if (system != known.end()) {
        // If it were just gone, GNOME's search would find no Nomivo until the user's next login.
        if (!isLink && QFile::remove(own))
            QFile::link(*system, own);
        QFile::remove(icons + QStringLiteral("/nomivo.svg"));
        const QString installed = QStandardPaths::findExecutable(QStringLiteral("nomivo"));
        return installed.isEmpty() ? program : installed;
    }
    const DesktopEntry entry{program, QStringLiteral("%u"),
                             QStringLiteral("StartupNotify=true\n" // else GNOME gives it no leave to rise
                                            "MimeType=x-scheme-handler/nomivo;\n")};
    if (isLink)
        QFile::remove(own); // the program that it leads to was removed
    if (!entry.write(own))
        return program;
    QDir().mkpath(icons);
    QFile::copy(icon, icons + QStringLiteral("/nomivo.svg"));
    QProcess::startDetached(QStringLiteral("xdg-mime"),
                            {QStringLiteral("default"), QStringLiteral("nomivo.desktop"),
                             QStringLiteral("x-scheme-handler/nomivo")});
    return program;
}

#include "LinkScheme.h"

#include "DesktopEntry.h"

#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QProcess>
#include <QRegularExpression>
#include <QStandardPaths>
#include <algorithm>

namespace {

// One that starts the program in another way, with a variable for instance, is the user's own.
bool isChangedByUser(const QString &entry)
{
    static const QRegularExpression start(QStringLiteral("^Exec=\"[^\"]*\" %u$"),
                                          QRegularExpression::MultilineOption);
    QFile file(entry);
    const QString text = file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
    return text.contains(u"\nExec=") && !text.contains(start);
}

} // namespace

QString LinkScheme::registerProgram(const QString &program, const QString &icon)
{
    const QString folder = QStandardPaths::writableLocation(QStandardPaths::ApplicationsLocation);
    const QString own = folder + QStringLiteral("/nomivo.desktop");
    const bool isLink = QFileInfo(own).isSymLink();
    const QString icons = QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) +
                          QStringLiteral("/icons/hicolor/scalable/apps");
    if (!isLink && isChangedByUser(own))
        return program;
    const QStringList known =
        QStandardPaths::locateAll(QStandardPaths::ApplicationsLocation, QStringLiteral("nomivo.desktop"));
    const auto system = std::ranges::find_if(known, [&](const QString &path) {
        return QFileInfo(path).dir().canonicalPath() != QDir(folder).canonicalPath();
    });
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

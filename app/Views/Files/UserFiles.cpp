/*
 * Helps file dialogs with places to start in, name patterns for pictures and steps through
 * folders, and holds a flag that tells whether a dialog is open.
 */
#include "UserFiles.h"

#include "system/Device/DesktopPortal.h"

#include <QDir>
#include <QImageReader>
#include <QStandardPaths>

namespace {

// One flag for the whole process, changed through setChoosing().
bool isDialogOpen = false;

// Not everybody has one of each.
QUrl folder(QStandardPaths::StandardLocation kind)
{
    const QString path = QStandardPaths::writableLocation(kind);
    return QUrl::fromLocalFile(QDir(path).exists() ? path : QDir::homePath());
}

} // namespace

QUrl UserFiles::pictures()
{
    return folder(QStandardPaths::PicturesLocation);
}

QUrl UserFiles::downloads()
{
    return folder(QStandardPaths::DownloadLocation);
}

QStringList UserFiles::picturePatterns()
{
    // Phones write "heic", too: who chooses one that can't be read here is told what to do.
    QList<QByteArray> formats = QImageReader::supportedImageFormats();
    if (!formats.contains("heic"))
        formats.append("heic");
    QStringList patterns;
    for (const QByteArray &format : std::as_const(formats)) {
        const QString pattern = QStringLiteral("*.") + QString::fromLatin1(format);
        // Both spellings are listed, "*.jpg" and "*.JPG", for matching that tells upper from lower
        // case.
        patterns << pattern << pattern.toUpper(); // as cameras write it
    }
    return patterns;
}

bool UserFiles::isDesktopAsking()
{
    return DesktopPortal::offers(QStringLiteral("FileChooser"));
}

bool UserFiles::isChoosing()
{
    return isDialogOpen;
}

void UserFiles::setChoosing(bool chooses)
{
    isDialogOpen = chooses;
}

QString UserFiles::nameOf(const QUrl &folder)
{
    return QDir(folder.toLocalFile()).dirName();
}

QUrl UserFiles::above(const QUrl &folder)
{
    QDir above(folder.toLocalFile());
    // cdUp() fails at the root, and the empty URL then says that there is nothing above.
    return above.cdUp() ? QUrl::fromLocalFile(above.path()) : QUrl();
}

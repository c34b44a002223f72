#include "PictureFiles.h"

#include "system/Device/DesktopPortal.h"

#include <QImageReader>
#include <QStandardPaths>

QUrl PictureFiles::folder()
{
    return QUrl::fromLocalFile(QStandardPaths::writableLocation(QStandardPaths::PicturesLocation));
}

QString PictureFiles::patterns()
{
    QStringList patterns;
    for (const QByteArray &format : QImageReader::supportedImageFormats()) {
        const QString pattern = QStringLiteral("*.") + QString::fromLatin1(format);
        patterns << pattern << pattern.toUpper(); // as cameras write it
    }
    return patterns.join(u' ');
}

bool PictureFiles::isDesktopAsking()
{
    return DesktopPortal::offers(QStringLiteral("FileChooser"));
}

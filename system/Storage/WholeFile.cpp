#include "WholeFile.h"

#include <QSaveFile>

bool writeWhole(const QString &path, const QByteArray &content)
{
    QSaveFile file(path);
    // Without flush() a short content that found no room would pass for written, and leave an empty file.
    return file.open(QIODevice::WriteOnly) && file.write(content) == content.size() && file.flush() &&
           file.commit();
}

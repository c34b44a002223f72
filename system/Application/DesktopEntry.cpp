#include "DesktopEntry.h"

#include "system/Storage/WholeFile.h"

#include <QDir>
#include <QFile>
#include <QFileInfo>

namespace {

// A path in the Exec line of a desktop entry stands in quotes, with these signs escaped twice.
QString quoted(const QString &path)
{
    QString text;
    for (const QChar sign : path) {
        if (QStringLiteral("\"`$\\").contains(sign))
            text += QStringLiteral("\\\\");
        else if (sign == QLatin1Char('%'))
            text += sign;
        text += sign;
    }
    return QLatin1Char('"') + text + QLatin1Char('"');
}

} // namespace

bool DesktopEntry::write(const QString &path) const
{
    // Without the program the desktop doesn't show the entry: that is what TryExec says.
    const QByteArray entry =
        QStringLiteral("[Desktop Entry]\n"
                       "Type=Application\n"
                       "Name=Nomivo\n"
                       "Icon=nomivo\n"
                       "TryExec=%1\n"
                       "Exec=%2 %3\n"
                       "Terminal=false\n"
                       "Categories=Utility;\n"
                       "%4")
            .arg(QString(program).replace(u'\\', QStringLiteral("\\\\")), quoted(program), arguments, more)
            .toUtf8();
    QFile present(path);
    if (present.open(QIODevice::ReadOnly) && present.readAll() == entry)
        return false;
    QDir().mkpath(QFileInfo(path).path());
    return writeWhole(path, entry);
}

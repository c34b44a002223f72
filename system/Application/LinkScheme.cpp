#include "LinkScheme.h"

#include <QDir>
#include <QFile>
#include <QProcess>
#include <QSaveFile>
#include <QStandardPaths>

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

void LinkScheme::registerProgram(const QString &program)
{
    const QString folder = QStandardPaths::writableLocation(QStandardPaths::ApplicationsLocation);
    const QString path = folder + QStringLiteral("/nomivo.desktop");
    const QByteArray entry = QStringLiteral("[Desktop Entry]\n"
                                            "Type=Application\n"
                                            "Name=Nomivo\n"
                                            "Exec=%1 %u\n"
                                            "Terminal=false\n"
                                            "Categories=Utility;\n"
                                            "MimeType=x-scheme-handler/nomivo;\n")
                                 .replace(QStringLiteral("%1"), quoted(program))
                                 .toUtf8();
    QFile present(path);
    if (present.open(QIODevice::ReadOnly) && present.readAll() == entry)
        return;
    QDir().mkpath(folder);
    QSaveFile file(path);
    if (!file.open(QIODevice::WriteOnly) || file.write(entry) != entry.size() || !file.commit())
        return;
    QProcess::startDetached(QStringLiteral("xdg-mime"),
                            {QStringLiteral("default"), QStringLiteral("nomivo.desktop"),
                             QStringLiteral("x-scheme-handler/nomivo")});
}

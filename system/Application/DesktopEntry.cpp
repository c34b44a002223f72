/*
 * Writes and repairs the desktop entry that starts a program. write() builds the whole file and
 * replaces one that differs, while correct() exchanges only the starting lines of a file that
 * exists. Both take these lines from startLines(), and correct() looks for the path in the same
 * quoted form.
 */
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
        // A "$" gets two backslashes: reading the file's text takes one away, reading the Exec
        // line the other. A percent sign is doubled, since it would begin a code such as %u.
        if (QStringLiteral("\"`$\\").contains(sign))
            text += QStringLiteral("\\\\");
        else if (sign == QLatin1Char('%'))
            text += sign;
        text += sign;
    }
    return QLatin1Char('"') + text + QLatin1Char('"');
}

// Without the program the desktop doesn't show the entry: that is what TryExec says.
QString startLines(const DesktopEntry &entry)
{
    // TryExec takes the bare path, without quotes. One call of arg() fills in all three, so a "%2"
    // in the path isn't taken for a place to fill.
    return QStringLiteral("TryExec=%1\nExec=%2 %3\n")
        .arg(QString(entry.program).replace(u'\\', QStringLiteral("\\\\")), quoted(entry.program),
             entry.arguments);
}

} // namespace

bool DesktopEntry::write(const QString &path) const
{
    const QByteArray entry = QStringLiteral("[Desktop Entry]\n"
                                            "Type=Application\n"
                                            "Name=Nomivo\n"
                                            "Icon=nomivo\n"
                                            "%1"
                                            "Terminal=false\n"
                                            "Categories=Utility;\n"
                                            "%2")
                                 .arg(startLines(*this), more)
                                 .toUtf8();
    QFile present(path);
    if (present.open(QIODevice::ReadOnly) && present.readAll() == entry)
        return false;
    QDir().mkpath(QFileInfo(path).path());
    return writeWhole(path, entry);
}

void DesktopEntry::correct(const QString &path) const
{
    QFile present(path);
    if (!present.open(QIODevice::ReadOnly) || present.readAll().contains(quoted(program).toUtf8()))
        return;
    // The search above has read to the end.
    present.seek(0);
    QByteArray entry;
    bool isOwnGroup = false; // others can follow, with lines of the same names
    while (!present.atEnd()) {
        const QByteArray line = present.readLine();
        const bool beginsGroup = line.startsWith('[');
        if (beginsGroup)
            isOwnGroup = line.trimmed() == "[Desktop Entry]";
        if (!isOwnGroup || !(line.startsWith("Exec=") || line.startsWith("TryExec=")))
            entry += line;
        // The new lines go right below the group's head, even where there were no old ones. The
        // arguments of an old Exec line are replaced too.
        if (beginsGroup && isOwnGroup)
            entry += startLines(*this).toUtf8();
    }
    writeWhole(path, entry);
}

/*
 * Reads settings through QSettings but writes them by hand, line by line, so that comments and
 * order survive a change. Reading first looks for quotes left open and, if it finds some, has
 * QSettings parse a mended temporary copy. Writing splits the file into lines, applies one key
 * after the other to that list and writes the joined text once. Keys and values must be escaped so
 * that QSettings decodes them again.
 */
#include "IniFile.h"

#include "WholeFile.h"

#include <QDateTime>
#include <QFile>
#include <QRegularExpression>
#include <QSettings>
#include <QSize>
#include <QTemporaryFile>

#include <memory>

namespace {

QByteArray hex(uint code)
{
    return QByteArray::number(code, 16).toUpper();
}

// The key "my key" becomes my%20key, and U+0434 becomes %U0434; the fixed widths tell a reader
// where a code ends. Of a/b/c, section a gets the line name b\c.
QByteArray keyText(const QString &key)
{
    QByteArray text;
    for (const QChar c : key) {
        const ushort code = c.unicode();
        if (c == u'/')
            text += '\\';
        else if (code < 0x80 && (c.isLetterOrNumber() || c == u'_' || c == u'-' || c == u'.'))
            text += char(code);
        else
            text += code < 0x100 ? '%' + hex(code).rightJustified(2, '0')
                                 : "%U" + hex(code).rightJustified(4, '0');
    }
    return text;
}

QString plainText(const QVariant &value)
{
    switch (value.typeId()) {
    case QMetaType::QByteArray:
        return QStringLiteral("@ByteArray(%1)").arg(QString::fromLatin1(value.toByteArray()));
    case QMetaType::QSize:
        return QStringLiteral("@Size(%1 %2)").arg(value.toSize().width()).arg(value.toSize().height());
    case QMetaType::QDateTime:
        return value.toDateTime().toUTC().toString(Qt::ISODateWithMs);
    default:
        const QString text = value.toString();
        // A leading @ marks a typed value such as @Size(3 4), so a text that begins with one gets
        // a second.
        return text.startsWith(u'@') ? u'@' + text : text;
    }
}

QByteArray valueText(const QVariant &value)
{
    QByteArray text;
    bool isPlain = true, isAfterCode = false;
    for (const char c : plainText(value).toUtf8()) {
        const bool isControl = uchar(c) < ' ';
        // A reader takes all hex digits behind \x as part of the code, so a digit that follows one
        // is written as a code too: a tab and "a1" become \x9\x61\x31.
        if (isControl || (isAfterCode && std::isxdigit(uchar(c))))
            text += "\\x" + hex(uchar(c));
        else
            text += c == '"' || c == '\\' ? QByteArray("\\") + c : QByteArray(1, c);
        isAfterCode = isControl || (isAfterCode && std::isxdigit(uchar(c)));
        isPlain = isPlain && (std::isalnum(uchar(c)) || std::strchr("_-+.:/", c));
    }
    return isPlain ? text : '"' + text + '"';
}

void change(QList<QByteArray> &lines, const QString &key, const QVariant &value)
{
    const qsizetype slash = key.indexOf(u'/');
    const QByteArray section = slash > 0 ? keyText(key.left(slash)) : QByteArray("General");
    const QByteArray name = keyText(key.sliced(slash + 1));
    QByteArray current = "General";
    qsizetype place = -1, end = -1; // of the key, and behind the section's last line
    for (qsizetype i = 0; i < lines.size(); ++i) {
        const QByteArray line = lines[i].trimmed();
        if (line.startsWith('[') && line.endsWith(']'))
            current = line.sliced(1, line.size() - 2).trimmed();
        if (current != section || line.isEmpty())
            continue;
        if (const qsizetype equals = line.indexOf('='); equals > 0 && line.left(equals).trimmed() == name) {
            place = place < 0 ? i : place;
            // Stepping back keeps the line that moves up from being skipped. Duplicates of the key
            // go as well, and the new line takes the first one's place.
            lines.removeAt(i--);
        } else {
            end = i + 1;
        }
    }
    if (!value.isValid())
        return;
    if (place < 0 && end < 0) {
        while (!lines.isEmpty() && lines.constLast().isEmpty())
            lines.removeLast();
        lines << '[' + section + ']' << QByteArray();
        // The key goes between the new header and the empty last line, so the file still ends with
        // a newline.
        end = lines.size() - 1;
    }
    lines.insert(place < 0 ? end : place, name + '=' + valueText(value));
}

// A quote that somebody forgot to close would take in all lines below it. Nothing where there is none.
std::unique_ptr<QTemporaryFile> closedQuotes(const QString &path)
{
    static const QRegularExpression escaped(QStringLiteral("\\\\."));
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return {};
    QStringList lines = QString::fromUtf8(file.readAll()).split(u'\n');
    bool isComplete = true;
    for (QString &line : lines) {
        // Escaped characters are taken out before counting: a="b\"c keeps one quote, and the odd
        // count shows that it is open.
        if (QString(line).remove(escaped).count(u'"') % 2 == 0 || line.trimmed().startsWith(u';'))
            continue;
        qWarning("A quote isn't closed in %ls: %ls", qUtf16Printable(path),
                 qUtf16Printable(line.section(u'=', 0, 0)));
        line = line.trimmed() + u'"';
        isComplete = false;
    }
    if (isComplete)
        return {};
    auto copy = std::make_unique<QTemporaryFile>();
    // QSettings opens the copy by its name, so the text has to be flushed. If that fails, the file
    // is read as it is.
    if (!copy->open() || copy->write(lines.join(u'\n').toUtf8()) < 0 || !copy->flush())
        return {};
    return copy;
}

} // namespace

QVariantMap IniFile::read(const QString &path)
{
    // The copy is deleted together with this pointer, so it has to outlive the QSettings object
    // below.
    const std::unique_ptr<QTemporaryFile> copy = closedQuotes(path);
    const QSettings file(copy ? copy->fileName() : path, QSettings::IniFormat);
    QVariantMap values;
    for (const QString &key : file.allKeys()) {
        const QVariant value = file.value(key);
        // A comma without quotes makes a list there, and here it is a part of the text.
        values.insert(key,
                      value.typeId() == QMetaType::QStringList ? value.toStringList().join(u',') : value);
    }
    return values;
}

bool IniFile::change(const QString &path, const std::map<QString, QVariant> &values)
{
    QFile file(path);
    const bool isThere = file.open(QIODevice::ReadOnly);
    if (!isThere && file.exists())
        return false; // what can't be read isn't written over
    QList<QByteArray> lines = isThere ? file.readAll().split('\n') : QList<QByteArray>{{}};
    for (const auto &[key, value] : values)
        ::change(lines, key, value);
    return writeWhole(path, lines.join('\n'));
}

#include "WriteAheadLog.h"

#include "Database.h"

#include <QFile>
#include <QtEndian>

namespace {

// Places in SQLite's file formats.
constexpr qint64 logHeader = 32, frameHeader = 24; // the first frame's page follows them
constexpr qint64 pageNumber = logHeader;
constexpr qint64 numberOfFile = 68; // in the first page: "application_id"

std::optional<quint32> read(QFile &file, qint64 place)
{
    const QByteArray bytes = file.seek(place) ? file.read(4) : QByteArray();
    return bytes.size() == 4 ? std::optional(qFromBigEndian<quint32>(bytes.constData())) : std::nullopt;
}

} // namespace

void WriteAheadLog::sign(Database &database)
{
    const auto number = database.number("PRAGMA application_id").value_or(0).value_or(0);
    const auto next = qint32(quint32(qint64(number)) + 1);
    (void)database.execute("PRAGMA application_id = " + std::to_string(next));
}

void WriteAheadLog::putForeignAside(const QString &path)
{
    QFile file(path), log(path + QStringLiteral("-wal"));
    if (!file.open(QIODevice::ReadOnly) || !log.open(QIODevice::ReadOnly) || read(log, pageNumber) != 1)
        return;
    const auto ofFile = read(file, numberOfFile), ofLog = read(log, logHeader + frameHeader + numberOfFile);
    // Equal: a part of the log had already been taken over.
    if (!ofFile || !ofLog || *ofLog == *ofFile || *ofLog == *ofFile + 1)
        return;
    log.close();
    const QString aside = path + QStringLiteral("-wal-of-another-copy");
    QFile::remove(aside);
    qWarning("%ls was replaced by another copy: what the program had written last stays in %ls",
             qUtf16Printable(path), qUtf16Printable(aside));
    log.rename(aside);
}

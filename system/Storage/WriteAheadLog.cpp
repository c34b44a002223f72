#include "WriteAheadLog.h"

#include "Database.h"

#include <QFile>
#include <QRandomGenerator>
#include <QtEndian>
#include <algorithm>
#include <vector>

namespace {

// Places in SQLite's file formats.
constexpr qint64 logHeader = 32, frameHeader = 24; // the first frame's page follows them
constexpr qint64 pageSize = 8, salt = 16, saltOfFrame = 8, saltSize = 8;
constexpr qint64 numberOfFile = 68; // in the first page: "application_id"

std::optional<quint32> read(QFile &file, qint64 place)
{
    const QByteArray bytes = file.seek(place) ? file.read(4) : QByteArray();
    return bytes.size() == 4 ? std::optional(qFromBigEndian<quint32>(bytes.constData())) : std::nullopt;
}

// What the file's number has been since the log began, or nothing where that can't be told. Frames that a
// former log left behind the present one have another salt.
std::vector<quint32> numbersIn(QFile &log)
{
    std::vector<quint32> numbers;
    const QByteArray header = log.read(logHeader);
    const qint64 frameSize = frameHeader + read(log, pageSize).value_or(0);
    for (qint64 place = logHeader; log.seek(place); place += frameSize) {
        const QByteArray frame = log.read(frameHeader);
        if (frame.size() < frameHeader || frame.mid(saltOfFrame, saltSize) != header.mid(salt, saltSize))
            break;
        const bool isFirstPage = qFromBigEndian<quint32>(frame.constData()) == 1;
        if (numbers.empty() && !isFirstPage)
            break;
        const auto number = isFirstPage ? read(log, place + frameHeader + numberOfFile) : std::nullopt;
        if (number)
            numbers.push_back(*number);
    }
    return numbers;
}

// The number's first half names what the file holds, its second half what it held before. Counting would give
// two copies that went different ways the same names; earlier versions of the program did, or gave none. They
// go on counting where a later one had named the file.
constexpr int half = 16;

bool isNamed(quint32 number)
{
    return number >> half != 0;
}

bool follows(quint32 ofLog, quint32 ofFile)
{
    const bool isCounted = ofLog == ofFile + 1;
    return isCounted || (isNamed(ofLog) && (ofLog & 0xffff) == ofFile >> half);
}

quint32 numberOf(Database &database)
{
    return quint32(qint64(database.number("PRAGMA application_id").value_or(0).value_or(0)));
}

} // namespace

bool WriteAheadLog::isSigned(Database &database)
{
    return isNamed(numberOf(database));
}

void WriteAheadLog::sign(Database &database)
{
    const quint32 name = QRandomGenerator::global()->bounded(1U, 1U << half);
    const auto next = qint32(name << half | numberOf(database) >> half);
    (void)database.execute("PRAGMA application_id = " + std::to_string(next));
}

bool WriteAheadLog::putForeignAside(const QString &path)
{
    QFile file(path), log(path + QStringLiteral("-wal"));
    if (!file.open(QIODevice::ReadOnly) || !log.open(QIODevice::ReadOnly))
        return true;
    const auto ofFile = read(file, numberOfFile);
    const std::vector<quint32> ofLog = numbersIn(log);
    if (!ofFile || ofLog.empty())
        return true;
    // Killed while the file got its first name, which is all that this log holds.
    if (!isNamed(*ofFile) && isNamed(ofLog.front()) &&
        log.size() == logHeader + frameHeader + read(log, pageSize).value_or(0))
        return log.remove();
    // A part of it may have been taken over already. Without the rest, the file would be damaged.
    const bool isBegun = std::find(ofLog.begin(), ofLog.end(), *ofFile) != ofLog.end();
    if (isBegun || follows(ofLog.front(), *ofFile))
        return true;
    log.close();
    const QString name = path + QStringLiteral("-wal-of-another-copy");
    QString aside = name;
    for (int i = 2; QFile::exists(aside); ++i)
        aside = name + QString::number(i);
    if (!QFile::rename(log.fileName(), aside))
        return false;
    qWarning("%ls was replaced by another copy: what the program had written last stays in %ls",
             qUtf16Printable(path), qUtf16Printable(aside));
    return true;
}

/*
 * Stores each answer as one compact JSON file named by a hash of its address, so reading, writing
 * and removing find the same path without an index. Bodies are held as Base64 text, since a JSON
 * string can't carry arbitrary bytes. Reading tells a missing or malformed file as no entry but
 * doesn't look at its age, so whoever reads has to compare fetchedAt with the limit.
 */
#include "PublicAPIResponseCache.h"

#include "system/Storage/AppPaths.h"
#include "system/Storage/WholeFile.h"

#include <QCryptographicHash>
#include <QDir>
#include <QJsonDocument>
#include <QJsonObject>

namespace {

// Moments are kept as seconds since the beginning of this century.
const QDateTime beginning(QDate(2001, 1, 1), QTime(0, 0), Qt::UTC);

std::optional<PublicAPIResponseCache::Entry> readFile(const QString &path)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return std::nullopt;
    const QJsonObject object = QJsonDocument::fromJson(file.readAll()).object();
    const QJsonValue body = object[QLatin1String("body")];
    const QJsonValue fetchedAt = object[QLatin1String("fetchedAt")];
    // What isn't JSON gives an empty object and fails here too. A missing etag is no failure and
    // reads as empty.
    if (!body.isString() || !fetchedAt.isDouble())
        return std::nullopt;
    // Seconds become milliseconds, so that fractions survive: 1.5 is 1500 ms after the beginning.
    return PublicAPIResponseCache::Entry{QByteArray::fromBase64(body.toString().toLatin1()),
                                         object[QLatin1String("etag")].toString().toUtf8(),
                                         beginning.addMSecs(qint64(fetchedAt.toDouble() * 1000))};
}

} // namespace

PublicAPIResponseCache::PublicAPIResponseCache(const QString &directory) : m_directory(directory) {}

PublicAPIResponseCache::PublicAPIResponseCache()
    : PublicAPIResponseCache(AppPaths::applicationSupport() + QStringLiteral("/PublicAPICache"))
{
}

QString PublicAPIResponseCache::filePath(const QUrl &url) const
{
    // The hash is 64 hexadecimal digits for an address of any length, and has no character that a
    // file name can't hold.
    const QByteArray name = QCryptographicHash::hash(url.toEncoded(), QCryptographicHash::Sha256).toHex();
    return m_directory + u'/' + QString::fromLatin1(name) + QStringLiteral(".json");
}

std::optional<PublicAPIResponseCache::Entry> PublicAPIResponseCache::read(const QUrl &url) const
{
    return readFile(filePath(url));
}

void PublicAPIResponseCache::write(const Entry &entry, const QUrl &url) const
{
    QJsonObject object{{QStringLiteral("body"), QString::fromLatin1(entry.body.toBase64())},
                       {QStringLiteral("fetchedAt"), double(beginning.msecsTo(entry.fetchedAt)) / 1000}};
    if (!entry.etag.isEmpty())
        object.insert(QStringLiteral("etag"), QString::fromUtf8(entry.etag));
    QDir().mkpath(m_directory);
    writeWhole(filePath(url), QJsonDocument(object).toJson(QJsonDocument::Compact));
}

void PublicAPIResponseCache::remove(const QUrl &url) const
{
    QFile::remove(filePath(url));
}

void PublicAPIResponseCache::prune(const QDateTime &now) const
{
    for (const QFileInfo &file : QDir(m_directory).entryInfoList(QDir::Files)) {
        const QDateTime changed = file.lastModified();
        // Age is taken from the file's own time, not from fetchedAt, so old files go without being
        // parsed. A file of exactly 604800 seconds stays if it can be read.
        if (!changed.isValid() || changed.secsTo(now) > longestUse || !readFile(file.filePath()))
            QFile::remove(file.filePath());
    }
}

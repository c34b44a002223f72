#pragma once

#include <QDateTime>
#include <QString>
#include <QUrl>
#include <optional>

// The last good answers of the recipe service, a file for each address. What can't be read or written is
// simply not there.
class PublicAPIResponseCache
{
public:
    struct Entry
    {
        QByteArray body;
        QByteArray etag; // empty for none
        QDateTime fetchedAt;
    };

    // After so long an answer is of no use any more.
    static constexpr qint64 longestUse = 7 * 24 * 60 * 60;

    explicit PublicAPIResponseCache(const QString &directory);
    // In the user's own folder.
    PublicAPIResponseCache();

    QString filePath(const QUrl &url) const;
    std::optional<Entry> read(const QUrl &url) const;
    void write(const Entry &entry, const QUrl &url) const;
    void remove(const QUrl &url) const;
    // Deletes what is old or can't be read.
    void prune(const QDateTime &now) const;

private:
    QString m_directory;
};

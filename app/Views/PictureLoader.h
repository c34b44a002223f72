#pragma once

#include "system/Network/HttpClient.h"

#include <QImage>
#include <QNetworkDiskCache>

struct PictureRequest
{
    QUrl address;
    QSize size;         // in pixels; a missing side follows the picture
    bool fills = false; // else the whole picture stands on white
    qreal padding = 0;  // both as shares of the width
    qreal radius = 0;
};

// Carries one answer from the loader's thread.
class PictureTicket : public QObject
{
    Q_OBJECT
Q_SIGNALS:
    void answered(const QImage &image); // null when there is no picture
};

// Fetches pictures, keeps their files on disk and draws them to size. Lives in a thread of its own.
class PictureLoader : public QObject
{
    Q_OBJECT
public:
    static constexpr qint64 largestFile = 20'000'000;
    static constexpr qint64 mostPixels = 60'000'000;

    // Answers once and deletes the ticket.
    void load(const PictureRequest &request, PictureTicket *ticket);

    static QImage draw(const QByteArray &file, const PictureRequest &request);

private:
    QByteArray fromDisk(const QUrl &address);
    void arrive(const QByteArray &file, const PictureRequest &request, PictureTicket *ticket);
    void keep(const QUrl &address, const QByteArray &file);

    // Made in the thread that uses them.
    HttpClient *m_ownService = nullptr;
    QNetworkAccessManager *m_manager = nullptr;
    QNetworkDiskCache *m_disk = nullptr;
};

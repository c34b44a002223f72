/*
 * Answers a request for a picture from a local file, the disk cache or the network, in that order.
 * Files at hand are drawn in the thread pool; downloads come back through arrive, which draws
 * them, keeps the good ones and answers. A failure at any step turns into an empty file or a null
 * image, so the ticket is still answered. draw does the whole layout: it finds the canvas, reads
 * the picture no larger than needed and paints it into a rounded shape.
 */
#include "PictureLoader.h"

#include "system/Storage/AppPaths.h"

#include <QBuffer>
#include <QFile>
#include <QImageReader>
#include <QNetworkReply>
#include <QPainter>
#include <QPainterPath>
#include <QThreadPool>
#include <QTimer>

namespace {

constexpr int patience = 30'000;     // milliseconds without an answer
constexpr int longestWait = 180'000; // for the whole picture
constexpr qint64 diskSpace = 100'000'000;

// May run in a pool thread. deleteLater can be called from there and leaves the deletion to the
// ticket's own thread.
void answer(PictureTicket *ticket, const QImage &image)
{
    Q_EMIT ticket->answered(image);
    ticket->deleteLater();
}

} // namespace

void PictureLoader::load(const PictureRequest &request, PictureTicket *ticket)
{
    // Must come before fromDisk, which needs m_disk even for the first picture. The manager isn't
    // given the disk cache, so files get into it through keep alone.
    if (!m_manager) {
        m_ownService = new HttpClient(this);
        m_manager = new QNetworkAccessManager(this);
        m_disk = new QNetworkDiskCache(this);
        m_disk->setCacheDirectory(AppPaths::caches() + QStringLiteral("/pictures"));
        m_disk->setMaximumCacheSize(diskSpace);
    }
    if (const QByteArray file = fromDisk(request.address); !file.isEmpty()) {
        // Pictures of a page come together.
        QThreadPool::globalInstance()->start(
            [file, request, ticket] { answer(ticket, draw(file, request)); });
        return;
    }
    ticket->setParent(this); // should there be no answer any more
    if (request.address.host() == QLatin1String(HttpClient::ownHost)) {
        m_ownService->send({.url = request.address})
            .then(this, [this, request, ticket](const HttpResult &answer) {
                arrive(answer && answer->status == 200 ? answer->body : QByteArray(), request, ticket);
            });
        return;
    }
    QNetworkRequest query(request.address);
    query.setTransferTimeout(patience);
    QNetworkReply *reply = m_manager->get(query);
    // One byte more than allowed, so that a longer file can still pass the limit and be noticed
    // below; a buffer of just the limit would only stall it.
    reply->setReadBufferSize(largestFile + 1);
    // The reply is the timer's context, so nothing happens if it is gone by then. An abort ends in
    // finished with an error, and so in a null answer.
    QTimer::singleShot(longestWait, reply, &QNetworkReply::abort);
    connect(reply, &QNetworkReply::downloadProgress, reply, [reply](qint64 received, qint64 total) {
        // The total is -1 while the server doesn't tell it; then the bytes received decide.
        if (qMax(received, total) > largestFile)
            reply->abort();
    });
    connect(reply, &QNetworkReply::finished, this, [this, reply, request, ticket] {
        arrive(reply->error() == QNetworkReply::NoError ? reply->readAll() : QByteArray(), request, ticket);
        reply->deleteLater();
    });
}

void PictureLoader::arrive(const QByteArray &file, const PictureRequest &request, PictureTicket *ticket)
{
    // Drawing comes first: a file that gives no picture, such as an error page, must not get into
    // the cache.
    const QImage image = draw(file, request);
    if (!image.isNull())
        keep(request.address, file);
    answer(ticket, image);
}

QByteArray PictureLoader::fromDisk(const QUrl &address)
{
    if (QFile file(address.toLocalFile()); address.isLocalFile() && file.open(QIODevice::ReadOnly))
        return file.readAll();
    // The cache hands the device over to its caller, who has to delete it.
    const std::unique_ptr<QIODevice> device(m_disk->data(address));
    return device ? device->readAll() : QByteArray();
}

void PictureLoader::keep(const QUrl &address, const QByteArray &file)
{
    QNetworkCacheMetaData data;
    data.setUrl(address);
    data.setSaveToDisk(true);
    // The cache doesn't read back what has no header.
    data.setRawHeaders({{"Content-Length", QByteArray::number(file.size())}});
    // prepare gives null when the cache won't take the file. insert ends the writing and takes the
    // device back, so it comes last.
    if (QIODevice *device = m_disk->prepare(data)) {
        device->write(file);
        m_disk->insert(device);
    }
}

// Also runs in pool threads, several at a time, so it must not touch the loader's members.
QImage PictureLoader::draw(const QByteArray &file, const PictureRequest &request)
{
    if (file.isEmpty())
        return {};
    QBuffer buffer;
    buffer.setData(file);
    buffer.open(QIODevice::ReadOnly);
    QImageReader reader(&buffer);
    reader.setAutoTransform(true);
    QSize natural = reader.size();
    // The size is known before the pixels are decoded, so a small file can't unfold into
    // gigabytes. The product needs 64 bits: 50,000 by 50,000 is more than an int holds.
    if (natural.isEmpty() || qint64(natural.width()) * natural.height() > mostPixels)
        return {};
    // This bit is set for 90 and 270 degrees, mirrored or not. The reader tells the size before
    // the turn, so a stored 4000 by 3000 is treated as 3000 by 4000 from here on.
    const bool lying = reader.transformation() & QImageIOHandler::TransformationRotate90;
    if (lying)
        natural.transpose();

    constexpr qreal longestSide = 4096; // of what follows the picture, which may be a mere line
    const qreal steepness = qreal(natural.height()) / natural.width();
    QSize canvas = request.size;
    // Without any size the picture keeps its own, up to 2048 a side: 4096 by 1024 becomes 2048 by
    // 512. With one side the other follows: 3000 by 4000 at a width of 300 gets a height of 400.
    if (canvas.width() <= 0 && canvas.height() <= 0)
        canvas = natural.scaled(natural.boundedTo(QSize(2048, 2048)), Qt::KeepAspectRatio);
    else if (canvas.width() <= 0)
        canvas.setWidth(int(qBound(1.0, canvas.height() / steepness, longestSide)));
    else if (canvas.height() <= 0)
        canvas.setHeight(int(qBound(1.0, canvas.width() * steepness, longestSide)));

    const qreal padding = request.padding * canvas.width();
    const QSizeF room = QSizeF(canvas) - QSizeF(2 * padding, 2 * padding);
    QSizeF drawn =
        QSizeF(natural).scaled(room, request.fills ? Qt::KeepAspectRatioByExpanding : Qt::KeepAspectRatio);
    // Of a very long picture that fills its place only the middle is read: the whole would take gigabytes.
    if (drawn.width() > 4 * room.width() || drawn.height() > 4 * room.height()) {
        // The largest piece of the canvas's shape that fits into the picture: for a square canvas
        // and a picture of 100 by 1000 it is 100 by 100.
        QRect middle({}, canvas.scaled(natural, Qt::KeepAspectRatio).expandedTo(QSize(1, 1)));
        middle.moveCenter(QRect({}, natural).center());
        // The reader clips before it turns, so the axes are swapped. As the piece lies in the
        // middle, it doesn't matter which way the turn goes.
        reader.setClipRect(lying ? QRect(middle.y(), middle.x(), middle.height(), middle.width()) : middle);
        drawn = room;
    }
    // The scaled size counts before the turn as well. At least one pixel is kept where rounding
    // would leave none.
    QSize decoded = drawn.toSize().expandedTo(QSize(1, 1));
    if (lying)
        decoded.transpose();
    // Colours of a palette can't be mixed, so such a picture is scaled after it was read.
    const QImage::Format format = reader.imageFormat();
    const bool hasPalette = format == QImage::Format_Indexed8 || format == QImage::Format_Mono;
    if (!hasPalette)
        reader.setScaledSize(decoded);
    QImage picture = reader.read();
    if (picture.isNull())
        return {};
    if (hasPalette)
        picture = picture.convertToFormat(QImage::Format_ARGB32_Premultiplied)
                      .scaled(lying ? decoded.transposed() : decoded, Qt::IgnoreAspectRatio,
                              Qt::SmoothTransformation);

    QImage result(canvas, QImage::Format_ARGB32_Premultiplied);
    result.fill(Qt::transparent);
    QPainter painter(&result);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    const QRectF frame = result.rect();
    QPainterPath shape;
    shape.addRoundedRect(frame, request.radius * canvas.width(), request.radius * canvas.width());
    if (!request.fills)
        painter.fillPath(shape, Qt::white);
    // Filling with the picture as a brush keeps the corners smooth, which clipping would not.
    QRectF place({0, 0}, drawn);
    place.moveCenter(frame.center());
    QBrush brush(picture);
    // Rounding made the decoded size whole; the scale brings it back to the exact one, such as 67
    // rows to 66.7.
    brush.setTransform(QTransform::fromTranslate(place.x(), place.y())
                           .scale(drawn.width() / picture.width(), drawn.height() / picture.height()));
    QPainterPath visible;
    visible.addRect(place);
    // With a padding of at least the radius the picture can't reach the round corners and needs no
    // cutting. A padding of 10 pixels with a radius of 20 does need it.
    painter.fillPath(request.fills || padding < request.radius * canvas.width() ? visible.intersected(shape)
                                                                                : visible,
                     brush);
    return result;
}

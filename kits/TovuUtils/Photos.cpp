/*
 * Decodes pictures and encodes them as JPEG within a limit of bytes. A file is read at reduced
 * size where possible, then resized, laid on white and encoded again and again with lower settings
 * until the result fits. The encode() functions run this work in the background and hand back a
 * future that holds either the bytes or the error.
 */
#include "Photos.h"

#include <QBuffer>
#include <QImageReader>
#include <QImageWriter>
#include <QPainter>
#include <QtConcurrentRun>
#include <algorithm>
#include <cmath>
#include <optional>

namespace {

constexpr int smallestDimension = 512;

// Both sides shrink by the factor that brings the longer one to the limit: 4096 × 3072 with a
// limit of 2048 becomes 2048 × 1536. Callers check with exceeds() first, so the division is never
// by zero.
QSize scaledSize(const QSize &size, double maxDimension)
{
    const double scale = maxDimension / std::max(size.width(), size.height());
    // A very long, thin picture keeps at least a line of itself.
    return {std::max(1, int(std::floor(size.width() * scale))),
            std::max(1, int(std::floor(size.height() * scale)))};
}

bool exceeds(const QSize &size, double maxDimension)
{
    return !size.isEmpty() && std::max(size.width(), size.height()) > maxDimension;
}

// JPEG knows no transparency: what shows through is white.
QImage opaque(const QImage &image)
{
    if (!image.hasAlphaChannel())
        return image;
    QImage flat(image.size(), QImage::Format_RGB32);
    flat.fill(Qt::white);
    QPainter(&flat).drawImage(flat.rect(), image);
    return flat;
}

// Gives nothing both when writing fails and when the result is too large, so the caller just tries
// its next setting. Exactly maxBytes still fits.
std::optional<QByteArray> jpeg(const QImage &image, int quality, qint64 maxBytes)
{
    QByteArray bytes;
    QBuffer buffer(&bytes);
    QImageWriter writer(&buffer, "jpeg");
    writer.setQuality(quality);
    if (!writer.write(image) || bytes.size() > maxBytes)
        return std::nullopt;
    return bytes;
}

} // namespace

tl::expected<QImage, ImageEncodingError> Photos::read(const QString &path, int maxDimension)
{
    QImageReader reader(path);
    reader.setDecideFormatFromContent(true);
    reader.setAutoTransform(true); // photos lie on their side until they are turned as the camera was held
    // The size is unknown for some formats; it then counts as empty and the picture is decoded in
    // full. The sides are those before turning, which does not matter as the limit holds for the
    // longer one.
    if (exceeds(reader.size(), maxDimension))
        reader.setScaledSize(scaledSize(reader.size(), maxDimension));
    const QImage image = reader.read();
    if (image.isNull())
        return tl::unexpected(
            ImageEncodingError{ImageEncodingError::Kind::Unreadable, 0, reader.errorString()});
    return image;
}

QImage Photos::resized(const QImage &image, double maxDimension)
{
    if (!exceeds(image.size(), maxDimension))
        return image;
    return image.scaled(scaledSize(image.size(), maxDimension), Qt::IgnoreAspectRatio,
                        Qt::SmoothTransformation);
}

Photos::Encoded Photos::compressedJpeg(const QImage &image, qint64 maxBytes, int maxDimension)
{
    if (image.isNull())
        return tl::unexpected(
            ImageEncodingError{ImageEncodingError::Kind::Unreadable, 0, QStringLiteral("No picture")});

    QImage current = opaque(resized(image, maxDimension));
    for (const int quality : {85, 75, 65, 55, 45, 35, 25}) {
        if (const auto bytes = jpeg(current, quality, maxBytes))
            return *bytes;
    }
    // From 1024 the steps are 870, 739, 628, 533 and 453, so the last try may lie below
    // smallestDimension. With a limit of 512 or less there are none.
    for (double dimension = maxDimension; dimension > smallestDimension;) {
        dimension = std::floor(dimension * 0.85);
        current = resized(current, dimension);
        for (const int quality : {45, 30}) {
            if (const auto bytes = jpeg(current, quality, maxBytes))
                return *bytes;
        }
    }
    return tl::unexpected(
        ImageEncodingError{ImageEncodingError::Kind::UnableToMeetSizeLimit, maxBytes,
                           QStringLiteral("The picture does not fit into %1 bytes").arg(maxBytes)});
}

QFuture<Photos::Encoded> Photos::encode(const QImage &image, qint64 maxBytes, int maxDimension)
{
    return QtConcurrent::run([=] { return compressedJpeg(image, maxBytes, maxDimension); });
}

QFuture<Photos::Encoded> Photos::encode(const QString &path, qint64 maxBytes, int maxDimension)
{
    // The path is captured by value because the task may outlive the caller's string. An error
    // from read() skips the compression and becomes the result.
    return QtConcurrent::run([=] {
        return read(path, maxDimension).and_then([=](const QImage &image) {
            return compressedJpeg(image, maxBytes, maxDimension);
        });
    });
}

#pragma once

#include <QFuture>
#include <QImage>
#include <QString>
#include <tl/expected.hpp>

struct ImageEncodingError
{
    enum class Kind { Unreadable, UnableToMeetSizeLimit };
    Kind kind = Kind::Unreadable;
    qint64 maxBytes = 0;
    QString message;
};

// Photos on their way out: upright, no larger than needed, as JPEG. Sides are in pixels.
namespace Photos {

using Encoded = tl::expected<QByteArray, ImageEncodingError>;

// Reads a picture file; one whose longer side exceeds the limit is scaled down while it is decoded.
tl::expected<QImage, ImageEncodingError> read(const QString &path, int maxDimension);
// The same picture when it fits already.
QImage resized(const QImage &image, double maxDimension);

// Lowers first the quality, then the size, until the bytes fit.
Encoded compressedJpeg(const QImage &image, qint64 maxBytes, int maxDimension);

// Both steps on a thread of their own.
QFuture<Encoded> encode(const QImage &image, qint64 maxBytes, int maxDimension);
QFuture<Encoded> encode(const QString &path, qint64 maxBytes, int maxDimension);

} // namespace Photos

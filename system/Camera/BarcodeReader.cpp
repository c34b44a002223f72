/*
 * Finds product codes in video frames. read() hands a frame to begin(), which cuts and decodes it
 * on the pool's one thread and posts a report back to the object's own thread; there the report
 * starts the waiting frame, if there is one, and emits found(). The members are shared without a
 * lock, so read() and forget() belong on the object's thread, while the worker gets its frame and
 * round as copies.
 */
#include "BarcodeReader.h"

#define ZX_USE_UTF8 1 // texts as std::string
#include <ZXing/ReadBarcode.h>

namespace {

#if __has_include(<ZXing/ReaderOptions.h>)
using ReaderOptions = ZXing::ReaderOptions;
#else // ZXing 1
using ReaderOptions = ZXing::DecodeHints;
#endif

// The brightness of this part of a frame, which is all that a code needs.
QImage brightness(QVideoFrame frame, const QRectF &region)
{
    // A frame that can't be mapped gives a null image, for which codeIn() returns an empty text.
    if (!frame.map(QVideoFrame::ReadOnly))
        return {};
    const int width = frame.width();
    const int height = frame.height();
    QImage whole;
    switch (frame.pixelFormat()) {
    case QVideoFrameFormat::Format_YUV420P:
    case QVideoFrameFormat::Format_YUV422P:
    case QVideoFrameFormat::Format_YV12:
    case QVideoFrameFormat::Format_NV12:
    case QVideoFrameFormat::Format_NV21:
    case QVideoFrameFormat::Format_Y8:
        // In these formats the first plane is brightness alone, a byte for each pixel, so it
        // serves as a gray image as it is. The image only borrows the mapped memory.
        whole = QImage(frame.bits(0), width, height, frame.bytesPerLine(0), QImage::Format_Grayscale8);
        break;
    default: {
        const auto format = QVideoFrameFormat::imageFormatFromPixelFormat(frame.pixelFormat());
        if (format != QImage::Format_Invalid)
            whole = QImage(frame.bits(0), width, height, frame.bytesPerLine(0), format);
    }
    }
    // Rounding goes outwards and can pass the edge, hence the intersection. A region of 0.25,
    // 0.25, 0.5, 0.5 in a frame of 1280x720 gives 640x360 pixels at 320, 180.
    const QRect part =
        QRectF(region.x() * width, region.y() * height, region.width() * width, region.height() * height)
            .toAlignedRect()
            .intersected(QRect(0, 0, width, height));
    // Everything else is rare, and slower.
    const QImage cut = whole.isNull() ? frame.toImage().copy(part) : whole.copy(part);
    // The cut has pixels of its own by now, so it outlives the mapping.
    frame.unmap();
    return cut;
}

} // namespace

BarcodeReader::BarcodeReader(QObject *parent) : QObject(parent)
{
    m_thread.setMaxThreadCount(1);
}

BarcodeReader::~BarcodeReader()
{
    // The task uses this object to post its report, so it has to end first. Qt drops a report that
    // is still queued when its receiver goes.
    m_thread.waitForDone();
}

void BarcodeReader::read(const QVideoFrame &frame, const QRectF &region)
{
    if (region.isEmpty() || !frame.isValid())
        return;
    if (m_isReading)
        m_next = Look{frame, region};
    else
        begin({frame, region});
}

void BarcodeReader::begin(const Look &look)
{
    m_isReading = true;
    m_thread.start([this, look, round = m_round] {
        const QString code = codeIn(brightness(look.frame, look.region), false);
        const auto report = [this, code, round] {
            // The waiting frame begins before found() goes out. A slot that then calls forget()
            // voids that frame's result too, as it carries the former round.
            m_isReading = false;
            if (const auto next = std::exchange(m_next, std::nullopt))
                begin(*next);
            if (!code.isEmpty() && round == m_round)
                Q_EMIT found(code);
        };
        QMetaObject::invokeMethod(this, report, Qt::QueuedConnection);
    });
}

void BarcodeReader::forget()
{
    // The frame being read runs to its end, but its report no longer matches the round. Until then
    // m_isReading stays set, and a new frame waits in m_next.
    ++m_round;
    m_next.reset();
}

QString BarcodeReader::codeIn(const QImage &picture, bool thorough)
{
    // The library finds the brightness faster than a conversion would.
    const bool isGray = picture.format() == QImage::Format_Grayscale8;
    const QImage image = isGray ? picture : picture.convertToFormat(QImage::Format_RGB888);
    if (image.isNull())
        return {};
    // The view borrows the pixels, so the image must live through both searches.
    const ZXing::ImageView view(image.constBits(), image.width(), image.height(),
                                isGray ? ZXing::ImageFormat::Lum : ZXing::ImageFormat::RGB,
                                int(image.bytesPerLine()));
    ReaderOptions options;
    options.setFormats(ZXing::BarcodeFormat::EAN8 | ZXing::BarcodeFormat::EAN13);
    options.setTryDownscale(thorough);
    ZXing::Result result = ZXing::ReadBarcode(view, options);
    if (!result.isValid()) {
        // Rare, and a hundred times slower to look for.
        options.setFormats(ZXing::BarcodeFormat::PDF417);
        options.setTryHarder(thorough).setTryRotate(thorough);
        if (!thorough)
            options.setBinarizer(ZXing::Binarizer::GlobalHistogram);
        result = ZXing::ReadBarcode(view, options);
    }
    return result.isValid() ? QString::fromStdString(result.text()) : QString();
}

/*
 * Joins a camera source, a barcode reader and the sink that shows the picture. Frames reaching the
 * sink go through look() to the reader, whose finds come back to report(); both let codes pass
 * only in barcode mode while scanning is on. A reported code turns scanning off until
 * resumeScanning(). The scan region and the cropped photo both use regionInFrame() to get from the
 * view to the frame.
 */
#include "FoodCamera.h"

#include "Analytics/Event.h"
#include "TovuUtils/Photos.h"
#include "system/Device/Haptics.h"
#include "system/Storage/Settings.h"

#include <QtConcurrentRun>
#include <cmath>

namespace {

QString reportedName(FoodCameraMode::Mode mode)
{
    return mode == FoodCameraMode::Photo ? QStringLiteral("take photo") : QStringLiteral("scan barcode");
}

// With a code, if one is wanted and there.
struct PictureFile
{
    QImage picture;
    QString code;
};

PictureFile readPicture(const QString &path, bool wantsCode)
{
    constexpr int longestSide = 2400; // enough for the lines of a small code
    const auto picture = Photos::read(path, longestSide);
    if (!picture)
        return {};
    return {*picture, wantsCode ? BarcodeReader::codeIn(*picture, true) : QString()};
}

} // namespace

FoodCamera::FoodCamera(QObject *parent) : QObject(parent)
{
    connect(&m_reader, &BarcodeReader::found, this, &FoodCamera::report);
    // Another camera was chosen.
    connect(&Settings::shared(), &Settings::changed, this, [this](const QString &key) {
        // While the screen is away nothing needs doing, as start() makes a new source each time.
        if (m_isShown && key == CameraSource::choiceKey)
            start();
    });
}

FoodCamera::Status FoodCamera::status() const
{
    return m_source ? Status(m_source->status()) : NotDetermined;
}

void FoodCamera::setSink(QVideoSink *sink)
{
    if (sink == m_sink)
        return;
    // Otherwise frames of the old sink would still reach look().
    if (m_sink)
        m_sink->disconnect(this);
    m_sink = sink;
    if (m_sink)
        connect(m_sink, &QVideoSink::videoFrameChanged, this, &FoodCamera::look);
    if (m_source)
        m_source->setSink(m_sink);
    Q_EMIT sinkChanged();
}

void FoodCamera::start()
{
    m_isShown = true;
    // A new source knows nothing of the former one's sink, focus or light, so all are set again
    // below.
    m_source = CameraSource::make();
    connect(m_source.get(), &CameraSource::statusChanged, this, &FoodCamera::statusChanged);
    m_source->setSink(m_sink);
    m_source->start();
    applyMode();
    resumeScanning();
    Q_EMIT statusChanged();
}

void FoodCamera::stop()
{
    // This also makes openPicture() drop a file that is still being read.
    m_isShown = m_isScanning = false;
    m_reader.forget();
    if (m_source)
        m_source->stop();
}

void FoodCamera::selectMode(FoodCameraMode::Mode mode)
{
    if (mode == m_mode)
        return;
    track(Event::SwitchCameraMode{.from = reportedName(m_mode), .to = reportedName(mode)});
    m_mode = mode;
    m_reader.forget();
    applyMode();
    Haptics::play(Haptics::Feedback::Selection);
    Q_EMIT modeChanged();
}

void FoodCamera::setLightOn(bool on)
{
    m_isLightOn = on;
    applyMode();
    Q_EMIT lightChanged();
}

void FoodCamera::applyMode()
{
    if (!m_source)
        return;
    m_source->setFocusNear(m_mode == FoodCameraMode::Barcode);
    m_source->setLight(m_isLightOn);
}

void FoodCamera::takePhoto()
{
    const QImage photo = m_source ? m_source->picture() : QImage();
    if (photo.isNull())
        return;
    const QRectF seen = regionInFrame(QRectF(QPointF(), m_viewSize), m_viewSize, photo.size(), isMirror());
    const QRect part(int(std::lround(seen.x() * photo.width())), int(std::lround(seen.y() * photo.height())),
                     int(std::lround(seen.width() * photo.width())),
                     int(std::lround(seen.height() * photo.height())));
    // Without a view size the part is empty and the whole photo is taken. Rounding may reach a
    // pixel too far, hence the cut with the photo's own bounds.
    Q_EMIT photoTaken(m_cropsToView && !part.isEmpty() ? photo.copy(part & photo.rect()) : photo);
}

void FoodCamera::openPicture(const QUrl &file)
{
    const auto mode = m_mode;
    QtConcurrent::run([path = file.toLocalFile(), mode] {
        return readPicture(path, mode == FoodCameraMode::Barcode);
    }).then(this, [this, mode](const PictureFile &read) {
        // Whoever has gone on to something else doesn't want it any more.
        if (!m_isShown || mode != m_mode)
            return;
        if (read.picture.isNull())
            Q_EMIT unreadablePicture();
        else if (mode == FoodCameraMode::Photo)
            Q_EMIT photoTaken(read.picture);
        else if (read.code.isEmpty())
            Q_EMIT noCodeInPicture();
        else
            report(read.code);
    });
}

void FoodCamera::resumeScanning()
{
    // Scanning can't be turned on while the screen is away.
    m_isScanning = m_isShown;
    m_reader.forget();
}

void FoodCamera::look(const QVideoFrame &frame)
{
    if (m_isScanning && m_mode == FoodCameraMode::Barcode)
        m_reader.read(frame, regionInFrame(m_scanRegion, m_viewSize, frame.size(), isMirror()));
}

void FoodCamera::report(const QString &code)
{
    // A code may still arrive after a change of mode or after another was reported. Codes from a
    // picture on disk pass here too.
    if (!m_isScanning || m_mode != FoodCameraMode::Barcode)
        return;
    // Before the signal, so that a receiver may call resumeScanning() at once without it being
    // undone here.
    m_isScanning = false;
    Haptics::play(Haptics::Feedback::Success);
    Q_EMIT barcodeFound(code);
}

// The frame is enlarged until it covers the view, and the region is moved by what is cut off at
// the left and top. A frame of 1600 by 800 covers a view of 400 by 400 as 800 by 400; a region at
// 0, 100 of 200 by 200 moves to 200, 100, which gives the shares 0.25, 0.25, 0.25 and 0.5. In a
// mirrored picture its left becomes 800 - 400 = 400, a share of 0.5.
QRectF FoodCamera::regionInFrame(const QRectF &region, const QSizeF &view, const QSizeF &frame, bool isMirror)
{
    if (view.isEmpty() || frame.isEmpty())
        return {};
    const QSizeF shown = frame.scaled(view, Qt::KeepAspectRatioByExpanding);
    QRectF part = region.translated((shown.width() - view.width()) / 2, (shown.height() - view.height()) / 2);
    if (isMirror)
        part.moveLeft(shown.width() - part.right());
    return QRectF(part.x() / shown.width(), part.y() / shown.height(), part.width() / shown.width(),
                  part.height() / shown.height()) &
           QRectF(0, 0, 1, 1);
}

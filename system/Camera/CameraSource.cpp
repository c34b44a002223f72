/*
 * Decides what stands behind an id or a path, and holds what all sources share: the sink, the
 * status and the newest picture, which is taken back out of the sink. Derived classes report
 * through setStatus() and learn of another sink through connectSink().
 */
#include "CameraSource.h"

#include "FilmSource.h"
#include "PictureSource.h"
#include "Webcam.h"
#include "system/Storage/Settings.h"

#include <QCameraDevice>
#include <QFileInfo>
#include <QImageReader>
#include <QMediaDevices>
#include <QVideoFrame>

QList<CameraSource::Camera> CameraSource::cameras()
{
    QList<Camera> cameras;
    for (const QCameraDevice &device : QMediaDevices::videoInputs())
        cameras.append({QString::fromUtf8(device.id()), device.description()});
    return cameras;
}

QString CameraSource::chosen()
{
    return Settings::shared().configured(QStringLiteral("NOMIVO_CAMERA"),
                                         Settings::shared().value(choiceKey).toString());
}

void CameraSource::choose(const QString &camera)
{
    Settings::shared().set(choiceKey, camera);
}

std::unique_ptr<CameraSource> CameraSource::make(const QString &camera)
{
    // What is neither a folder nor a file goes to Webcam as an id.
    const QFileInfo file(camera);
    // A webcam's id can look like a file, too.
    if (file.isDir() || (file.isFile() && !QImageReader::imageFormat(camera).isEmpty()))
        return std::make_unique<PictureSource>(camera);
    if (file.isFile())
        return std::make_unique<FilmSource>(camera);
    return std::make_unique<Webcam>(camera);
}

void CameraSource::setSink(QVideoSink *sink)
{
    if (sink == m_sink)
        return;
    m_sink = sink;
    // Only after m_sink is set, as the sources take the sink from there.
    connectSink();
}

QImage CameraSource::picture() const
{
    return m_sink ? m_sink->videoFrame().toImage() : QImage();
}

void CameraSource::setStatus(Status status)
{
    // A status reported twice is announced once.
    if (status == m_status)
        return;
    m_status = status;
    Q_EMIT statusChanged();
}

/*
 * Runs one camera in a capture session and follows the devices that come and go. open() takes the
 * one with the wanted id, or else the default one, at the beginning and at each change of the
 * inputs. m_isStarted keeps what start() and stop() asked for, so that a camera that comes later
 * starts by itself.
 */
#include "Webcam.h"

#include <QCamera>

Webcam::Webcam(const QString &id) : m_id(id)
{
    connect(&m_devices, &QMediaDevices::videoInputsChanged, this, &Webcam::open);
    open();
}

Webcam::~Webcam()
{
    m_session.setCamera(nullptr);
}

void Webcam::open()
{
    QCameraDevice device = QMediaDevices::defaultVideoInput();
    for (const QCameraDevice &one : QMediaDevices::videoInputs()) {
        if (one.id() == m_id.toUtf8())
            device = one;
    }
    // A change among other devices leaves the running camera alone.
    if (m_camera && m_camera->cameraDevice() == device)
        return;
    // The session lets go of the camera before it is destroyed.
    m_session.setCamera(nullptr);
    m_camera.reset();
    if (device.isNull())
        return setStatus(Status::restricted);
    m_camera = std::make_unique<QCamera>(device);
    connect(m_camera.get(), &QCamera::errorOccurred, this, [this] { setStatus(Status::denied); });
    m_session.setCamera(m_camera.get());
    // An error may have come while the session took the camera, so the status must not simply
    // become authorized.
    setStatus(m_camera->error() == QCamera::NoError ? Status::authorized : Status::denied);
    if (m_isStarted)
        m_camera->start();
}

void Webcam::connectSink()
{
    m_session.setVideoSink(m_sink);
}

void Webcam::start()
{
    m_isStarted = true;
    if (m_camera)
        m_camera->start();
}

void Webcam::stop()
{
    m_isStarted = false;
    if (!m_camera)
        return;
    setLight(false);
    m_camera->stop();
}

bool Webcam::isMirror() const
{
    // A camera that doesn't tell its position counts as facing the user.
    return m_camera && m_camera->cameraDevice().position() != QCameraDevice::BackFace;
}

bool Webcam::hasLight() const
{
    return m_camera && m_camera->isTorchModeSupported(QCamera::TorchOn);
}

void Webcam::setLight(bool on)
{
    if (hasLight())
        m_camera->setTorchMode(on ? QCamera::TorchOn : QCamera::TorchOff);
}

void Webcam::setFocusNear(bool near)
{
    const auto mode = near ? QCamera::FocusModeAutoNear : QCamera::FocusModeAuto;
    if (m_camera && m_camera->isFocusModeSupported(mode))
        m_camera->setFocusMode(mode);
}

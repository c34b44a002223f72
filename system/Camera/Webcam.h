#pragma once

#include "CameraSource.h"

#include <QMediaCaptureSession>
#include <QMediaDevices>

class QCamera;

// A camera of this computer. When it is unplugged or another one comes, it looks again.
class Webcam : public CameraSource
{
    Q_OBJECT
public:
    // Without an id, or when that one is gone, the one that the system prefers.
    explicit Webcam(const QString &id);
    ~Webcam() override;

    void start() override;
    void stop() override;
    bool isMirror() const override;
    bool hasLight() const override;
    void setLight(bool on) override;
    void setFocusNear(bool near) override;

private:
    void connectSink() override;
    void open();

    QString m_id;
    QMediaDevices m_devices;
    std::unique_ptr<QCamera> m_camera;
    QMediaCaptureSession m_session;
    bool m_isStarted = false;
};

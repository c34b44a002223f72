/*
 * Lists the cameras by name and keeps the user's choice in CameraSource. Indexes refer to the list
 * as it is at the moment of the call.
 */
#include "CameraChoice.h"

#include <QCameraDevice>

CameraChoice::CameraChoice(QObject *parent) : QObject(parent)
{
    connect(&m_devices, &QMediaDevices::videoInputsChanged, this, &CameraChoice::changed);
}

QStringList CameraChoice::names() const
{
    QStringList names;
    for (const CameraSource::Camera &camera : CameraSource::cameras())
        names.append(camera.name);
    return names;
}

int CameraChoice::current() const
{
    const QList<CameraSource::Camera> cameras = CameraSource::cameras();
    const auto indexOf = [&cameras](const QString &id) {
        const auto found =
            std::find_if(cameras.begin(), cameras.end(),
                         [&id](const CameraSource::Camera &camera) { return camera.id == id; });
        return found == cameras.end() ? -1 : int(found - cameras.begin());
    };
    const int chosen = indexOf(CameraSource::chosen());
    // A chosen camera that is gone gives way to the system's default; if that isn't listed either,
    // the result is -1.
    return chosen >= 0 ? chosen : indexOf(QString::fromUtf8(QMediaDevices::defaultVideoInput().id()));
}

void CameraChoice::choose(int index)
{
    CameraSource::choose(CameraSource::cameras().value(index).id);
    // The connection above reports only cameras that come or go, so a choice has to be announced
    // here.
    Q_EMIT changed();
}

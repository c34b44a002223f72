#pragma once

#include "system/Camera/BarcodeReader.h"
#include "system/Camera/CameraSource.h"

#include <QSizeF>
#include <QUrl>
#include <QtQml/qqmlregistration.h>

// What the meal camera is for.
namespace FoodCameraMode {
Q_NAMESPACE
QML_ELEMENT
enum Mode { Photo, Barcode };
Q_ENUM_NS(Mode)
} // namespace FoodCameraMode

// The camera of the add-food flow: it takes a photo of a meal, or reads the code on a pack. Each code is told
// once; then it waits until it may read again. A picture from disk does the same as the camera.
class FoodCamera : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(FoodCameraMode::Mode mode MEMBER m_mode NOTIFY modeChanged)
    Q_PROPERTY(Status status READ status NOTIFY statusChanged)
    Q_PROPERTY(bool isMirror READ isMirror NOTIFY statusChanged)
    Q_PROPERTY(bool hasLight READ hasLight NOTIFY statusChanged)
    Q_PROPERTY(bool isLightOn MEMBER m_isLightOn WRITE setLightOn NOTIFY lightChanged)
    // Where the camera's picture is shown: it fills the view, and what doesn't fit is cut off.
    Q_PROPERTY(QVideoSink *sink READ sink WRITE setSink NOTIFY sinkChanged)
    Q_PROPERTY(bool cropsToView MEMBER m_cropsToView) // a photo holds only what was to be seen
    Q_PROPERTY(QSizeF viewSize MEMBER m_viewSize NOTIFY regionChanged)
    // Of the view; codes are read only there.
    Q_PROPERTY(QRectF scanRegion MEMBER m_scanRegion NOTIFY regionChanged)

public:
    enum Status { NotDetermined, Restricted, Denied, Authorized };
    Q_ENUM(Status)

    explicit FoodCamera(QObject *parent = nullptr);

    Status status() const;
    bool isMirror() const { return m_source && m_source->isMirror(); }
    bool hasLight() const { return m_source && m_source->hasLight(); }
    void setLightOn(bool on);
    QVideoSink *sink() const { return m_sink; }
    void setSink(QVideoSink *sink);

    // Of the user; the same one again does nothing.
    Q_INVOKABLE void selectMode(FoodCameraMode::Mode mode);
    // Its screen comes and goes.
    Q_INVOKABLE void start();
    Q_INVOKABLE void stop();
    Q_INVOKABLE void takePhoto();
    // From disk: searched for a code, or taken as the photo.
    Q_INVOKABLE void openPicture(const QUrl &file);
    Q_INVOKABLE void resumeScanning();

    // The part of a frame that shows behind this part of a view, in shares.
    static QRectF regionInFrame(const QRectF &region, const QSizeF &view, const QSizeF &frame, bool isMirror);

Q_SIGNALS:
    void modeChanged();
    void statusChanged();
    void lightChanged();
    void sinkChanged();
    void regionChanged();
    void photoTaken(const QImage &photo);
    void barcodeFound(const QString &code);
    void noCodeInPicture();
    void unreadablePicture();

private:
    void look(const QVideoFrame &frame);
    void report(const QString &code);
    void applyMode();

    std::unique_ptr<CameraSource> m_source;
    BarcodeReader m_reader;
    QPointer<QVideoSink> m_sink;
    FoodCameraMode::Mode m_mode = FoodCameraMode::Photo;
    QSizeF m_viewSize;
    QRectF m_scanRegion;
    bool m_cropsToView = false;
    bool m_isLightOn = false;
    bool m_isScanning = false;
    bool m_isShown = false;
};

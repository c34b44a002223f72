#pragma once

#include <QImage>
#include <QPointer>
#include <QVideoSink>
#include <memory>

// What a camera sees, on its way into the sink that shows it. A picture, a folder of pictures or a film can
// stand in for a webcam.
class CameraSource : public QObject
{
    Q_OBJECT
public:
    enum class Status {
        notDetermined,
        restricted, // there is none
        denied,     // it can't be opened
        authorized
    };
    struct Camera
    {
        QString id;
        QString name;
    };

    // The webcams of this computer.
    static QList<Camera> cameras();
    static inline const QString choiceKey = QStringLiteral("camera"); // in the settings
    // The user's choice: the id of a webcam, or the path of what stands in for one; empty for the computer's
    // own.
    static QString chosen();
    static void choose(const QString &camera);
    static std::unique_ptr<CameraSource> make(const QString &camera = chosen());

    Status status() const { return m_status; }
    void setSink(QVideoSink *sink);

    virtual void start() = 0;
    // Also turns the light off.
    virtual void stop() = 0;

    // Whether people see themselves in it and expect a mirror. Its pictures are never mirrored.
    virtual bool isMirror() const { return false; }
    virtual bool hasLight() const { return false; }
    virtual void setLight(bool) {}
    // For a code that is held close.
    virtual void setFocusNear(bool) {}

    // The newest one, upright and in full size; none before the first.
    QImage picture() const;

Q_SIGNALS:
    void statusChanged();

protected:
    CameraSource() = default;
    virtual void connectSink() = 0; // or disconnects the former one, when there is none now
    void setStatus(Status status);

    QPointer<QVideoSink> m_sink;

private:
    Status m_status = Status::notDetermined;
};

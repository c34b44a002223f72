#pragma once

#include "CameraSource.h"

#include <QTimer>

// A picture, or those of a folder one after the other, as if a camera saw them.
class PictureSource : public CameraSource
{
    Q_OBJECT
public:
    explicit PictureSource(const QString &path);

    void start() override;
    void stop() override { m_frames.stop(); }

    static QVideoFrame frame(const QImage &picture);

private:
    void connectSink() override {}
    void show();

    QStringList m_files;
    QTimer m_frames;
    int m_shown = 0; // frames
    QImage m_picture;
};

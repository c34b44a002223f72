#pragma once

#include "CameraSource.h"

#include <QMediaPlayer>

// A film that runs again and again, as if a camera saw it.
class FilmSource : public CameraSource
{
    Q_OBJECT
public:
    explicit FilmSource(const QString &path);

    void start() override { m_player.play(); }
    void stop() override { m_player.pause(); }

private:
    void connectSink() override { m_player.setVideoSink(m_sink); }

    QMediaPlayer m_player;
};

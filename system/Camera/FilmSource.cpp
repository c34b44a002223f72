/*
 * Plays a film file into the sink in a loop; an error of the player, at once or later, sets the
 * status to denied.
 */
#include "FilmSource.h"

#include <QUrl>

FilmSource::FilmSource(const QString &path)
{
    m_player.setLoops(QMediaPlayer::Infinite);
    connect(&m_player, &QMediaPlayer::errorOccurred, this, [this] { setStatus(Status::denied); });
    m_player.setSource(QUrl::fromLocalFile(path));
    setStatus(m_player.error() == QMediaPlayer::NoError ? Status::authorized : Status::denied);
}

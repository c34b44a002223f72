#pragma once

#include "DesignSystem/Capture/StillPicture.h"

// Draws a window into a file once its picture stands still, then ends the program:
// with 0, or with 1 when QML warned on the way or the file could not be written.
class ScreenShot : public QObject
{
    Q_OBJECT
public:
    // Counts warnings from here on, so it is made before the engine loads anything.
    explicit ScreenShot(const QString &path);

    void take(QQuickWindow *window);

private:
    QString m_path;
    StillPicture m_picture;
};

#pragma once

#include <QImage>
#include <QObject>
#include <QTimer>

class QQuickWindow;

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
    void look();

    QString m_path;
    QQuickWindow *m_window = nullptr;
    QTimer m_timer;
    QImage m_last;
    int m_looks = 0;
};

#pragma once

#include "DesignSystem/Capture/StillPicture.h"

#include <QDir>
#include <QStringList>

// Draws pages into files: each narrow and wide, light and dark. Ends the program with 0 when all went well.
class Camera : public QObject
{
    Q_OBJECT
public:
    Camera(const QDir &folder, const QStringList &pages);

    void start(QQuickWindow *window);

private:
    struct Shot
    {
        QString page;
        bool wide;
        bool dark;
    };

    void next();

    QDir m_folder;
    QList<Shot> m_shots;
    QQuickWindow *m_window = nullptr;
    StillPicture m_picture{nullptr, std::chrono::milliseconds(15)}; // nothing here comes from outside
    bool m_failed = false;
};

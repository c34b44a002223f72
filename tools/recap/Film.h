#pragma once

#include "DesignSystem/Capture/StillPicture.h"
#include "WeeklyRecap/Store/RecapStore.h"

#include <QDir>
#include <QQuickWindow>

// Draws the pages of a recap into files: each as it is in the end or, as a film strip, five moments of how it
// comes in.
class Film : public QObject
{
    Q_OBJECT
public:
    struct Wishes
    {
        QDir folder;
        QString name; // at the start of each file
        QString page; // empty: all of them
        QSize size{393, 852};
        bool isStrip = false;
        std::optional<WeeklyRecap::IntakeAnswer> answer = {};
    };

    Film(const WeeklyRecap::Input &week, WeeklyRecap::Region region, const Wishes &wishes);

    // Ends the program when all pages are drawn.
    void start(QQuickWindow *window);

private:
    void next();
    void expose();
    void keep(const QImage &picture);

    WeeklyRecap::Input m_week;
    WeeklyRecap::Region m_region;
    Wishes m_wishes;
    std::unique_ptr<RecapStore> m_store;
    QQuickWindow *m_window = nullptr;
    StillPicture m_still;
    QList<WeeklyRecap::ScreenKind> m_pages;
    int m_place = -1;
    QList<QImage> m_frames;
};

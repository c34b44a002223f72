#pragma once

#include "FirstFrame.h"

#include <QDateTime>
#include <QSize>
#include <QString>
#include <optional>

class QCoreApplication;

// What the command line asks for.
struct StartOptions
{
    QString link;                 // a nomivo: address to open
    QString shot;                 // draw the first quiet picture into this file and quit
    std::optional<QSize> size;    // of the window
    QString profile;              // of a made-up person; nothing is stored
    std::optional<QDateTime> now; // what the clock shows at the start
    std::optional<FirstFrame::Of> firstFrame;
    bool tray = false;              // without a window, until somebody opens it
    bool backgroundRefresh = false; // look for something to tell, and end

    // Prints help or a mistake and ends the program where the arguments ask for it.
    static StartOptions parse(const QCoreApplication &application);
};

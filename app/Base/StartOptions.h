#pragma once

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
    bool firstFrame = false;      // quit as soon as something is on screen, to measure the start
    std::optional<QSize> size;    // of the window
    QString profile;              // of a made-up person; nothing is stored
    std::optional<QDateTime> now; // what the clock shows at the start

    // Prints help or a mistake and ends the program where the arguments ask for it.
    static StartOptions parse(const QCoreApplication &application);
};

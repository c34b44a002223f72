#pragma once

#include <QString>

// A file by which the desktop knows how to start this program.
struct DesktopEntry
{
    QString program;
    QString arguments;
    QString more = {}; // further lines

    // False when it already stood there.
    bool write(const QString &path) const;
    // Where a file that is there starts another program, it starts this one. What else it says stays.
    void correct(const QString &path) const;
};

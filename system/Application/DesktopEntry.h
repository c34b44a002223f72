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
};

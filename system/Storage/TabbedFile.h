#pragma once

#include <QStringList>

// The fields of each line of a table whose columns tabs part. Lines that begin with "#" explain it. What
// can't be read is logged and has no lines.
QList<QStringList> readTabbedFile(const QString &path);

#pragma once

#include <QString>

// Puts the content in the file's place: all of it, or on a full disk none, and the file is as before.
bool writeWhole(const QString &path, const QByteArray &content);

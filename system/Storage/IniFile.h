#pragma once

#include <QVariant>
#include <map>

// A file of settings that people may edit: a change touches the lines of its own keys, and everything else in
// it stays as it was written. What stands in it is what QSettings understands.
namespace IniFile {

QVariantMap read(const QString &path);
// Gives the keys these values; an invalid one removes its key. False when the file is as before.
bool change(const QString &path, const std::map<QString, QVariant> &values);

} // namespace IniFile

/*
 * Holds the values in a map that is filled from the file once, when the object is made, and
 * answers every question from there. A change goes into the map first and then to the disk, so a
 * failed write loses nothing during this run.
 */
#include "Settings.h"

#include "AppPaths.h"
#include "IniFile.h"

namespace {

// Whether the user's own file is left alone, and which one takes its place; none: memory.
bool isApart = false;
QString otherFile;

} // namespace

Settings::Settings(const QString &path) : m_path(path)
{
    if (path.isEmpty())
        return;
    AppPaths::makePrivate(path);
    m_values = IniFile::read(path);
}

Settings &Settings::file()
{
    static Settings settings(AppPaths::applicationSupport() + QStringLiteral("/settings.ini"));
    return settings;
}

Settings &Settings::shared()
{
    if (!isApart)
        return file();
    // Made on the first call that gets here; a file name set after that has no effect.
    static Settings settings(otherFile);
    return settings;
}

void Settings::useMemory()
{
    isApart = true;
}

void Settings::useFileOf(const QString &name)
{
    isApart = true;
    otherFile = AppPaths::applicationSupport() + QStringLiteral("/settings-%1.ini").arg(name);
}

QVariant Settings::value(const QString &key, const QVariant &otherwise) const
{
    return m_values.value(key, otherwise);
}

bool Settings::contains(const QString &key) const
{
    return m_values.contains(key);
}

QStringList Settings::keys() const
{
    return m_values.keys();
}

bool Settings::set(const QString &key, const QVariant &value)
{
    // The value keeps its type until the program ends; read back from the file, a number is a
    // text.
    m_values.insert(key, value);
    return store(key, value);
}

bool Settings::remove(const QString &key)
{
    m_values.remove(key);
    return store(key, {});
}

// At once: a killed program keeps what was chosen.
bool Settings::store(const QString &key, const QVariant &value)
{
    // If writing one key fails and another is set later, both go out together. A newer value for a
    // waiting key replaces the older.
    m_unwritten[key] = value;
    const bool written = m_path.isEmpty() || IniFile::change(m_path, m_unwritten);
    if (written)
        m_unwritten.clear();
    Q_EMIT changed(key);
    return written;
}

QString Settings::configured(const QString &name, const QString &otherwise) const
{
    const QByteArray variable = name.toUtf8();
    // A variable that is set but empty wins too.
    if (qEnvironmentVariableIsSet(variable.constData()))
        return qEnvironmentVariable(variable.constData());
    return value(name, otherwise).toString();
}

#include "Settings.h"

#include "AppPaths.h"

#include <QSettings>

namespace {

// Whether the user's own file is left alone, and which one takes its place; none: memory.
bool isApart = false;
QString otherFile;

std::unique_ptr<QSettings> openFile(const QString &path)
{
    AppPaths::makePrivate(path);
    return std::make_unique<QSettings>(path, QSettings::IniFormat);
}

} // namespace

Settings::Settings(std::unique_ptr<QSettings> store) : m_store(std::move(store)) {}

Settings::~Settings() = default;

Settings &Settings::file()
{
    static Settings settings(openFile(AppPaths::applicationSupport() + QStringLiteral("/settings.ini")));
    return settings;
}

Settings &Settings::shared()
{
    if (!isApart)
        return file();
    static Settings settings(otherFile.isEmpty() ? nullptr : openFile(otherFile));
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
    return m_store ? m_store->value(key, otherwise) : m_memory.value(key, otherwise);
}

bool Settings::contains(const QString &key) const
{
    return m_store ? m_store->contains(key) : m_memory.contains(key);
}

QStringList Settings::keys() const
{
    return m_store ? m_store->allKeys() : m_memory.keys();
}

bool Settings::set(const QString &key, const QVariant &value)
{
    if (m_store)
        m_store->setValue(key, value);
    else
        m_memory.insert(key, value);
    const bool written = stored();
    Q_EMIT changed(key);
    return written;
}

bool Settings::remove(const QString &key)
{
    if (m_store)
        m_store->remove(key);
    else
        m_memory.remove(key);
    const bool written = stored();
    Q_EMIT changed(key);
    return written;
}

bool Settings::stored()
{
    if (!m_store)
        return true;
    m_store->sync(); // at once: a killed program keeps what was chosen
    return m_store->status() == QSettings::NoError;
}

QString Settings::configured(const QString &name, const QString &otherwise) const
{
    const QByteArray variable = name.toUtf8();
    if (qEnvironmentVariableIsSet(variable.constData()))
        return qEnvironmentVariable(variable.constData());
    return value(name, otherwise).toString();
}

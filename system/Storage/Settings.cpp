#include "Settings.h"

#include "AppPaths.h"

#include <QSettings>

namespace {

bool inMemory = false;

} // namespace

Settings::Settings(std::unique_ptr<QSettings> store) : m_store(std::move(store)) {}

Settings::~Settings() = default;

Settings &Settings::file()
{
    static Settings settings([] {
        const QString path = AppPaths::applicationSupport() + QStringLiteral("/settings.ini");
        AppPaths::makePrivate(path);
        return std::make_unique<QSettings>(path, QSettings::IniFormat);
    }());
    return settings;
}

Settings &Settings::shared()
{
    if (!inMemory)
        return file();
    static Settings settings(nullptr);
    return settings;
}

void Settings::useMemory()
{
    inMemory = true;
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

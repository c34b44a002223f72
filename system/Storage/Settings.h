#pragma once

#include <QObject>
#include <QVariant>
#include <memory>

class QSettings;

// Small choices that outlive a run, by their keys as they are (dots are part of a key).
class Settings : public QObject
{
    Q_OBJECT
public:
    ~Settings() override;

    // What the application works with: the user's file, unless one of the next two took its place.
    static Settings &shared();
    // Always the user's file.
    static Settings &file();
    // Until the end of the run shared() starts empty and leaves no trace. To be called before anything reads.
    static void useMemory();
    // The same, with a file of this name beside the user's, for somebody else on this computer.
    static void useFileOf(const QString &name);

    QVariant value(const QString &key, const QVariant &otherwise = {}) const;
    bool contains(const QString &key) const;
    QStringList keys() const;
    // False when the file could not be written; the value then holds for this run only.
    bool set(const QString &key, const QVariant &value);
    bool remove(const QString &key);

    // A setting of the installation (an address, a key): the environment variable of that name wins.
    QString configured(const QString &name, const QString &otherwise = {}) const;

Q_SIGNALS:
    void changed(const QString &key);

private:
    explicit Settings(std::unique_ptr<QSettings> store);
    bool stored();

    std::unique_ptr<QSettings> m_store; // none: in memory
    QVariantMap m_memory;
};

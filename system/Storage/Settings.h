#pragma once

#include <QObject>
#include <QVariant>
#include <map>

// Small choices that outlive a run, by their keys as they are (dots are part of a key).
class Settings : public QObject
{
    Q_OBJECT
public:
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
    // False when the file could not be written; the value then holds for this run, and follows with the next
    // one that can.
    bool set(const QString &key, const QVariant &value);
    bool remove(const QString &key);

    // A setting of the installation (an address, a key): the environment variable of that name wins.
    QString configured(const QString &name, const QString &otherwise = {}) const;

Q_SIGNALS:
    void changed(const QString &key);

private:
    explicit Settings(const QString &path = {});
    bool store(const QString &key, const QVariant &value);

    const QString m_path; // none: in memory
    QVariantMap m_values;
    std::map<QString, QVariant> m_unwritten; // since the disk took none; an invalid value removes its key
};

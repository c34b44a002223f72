#pragma once

#include <QLocalServer>
#include <QLockFile>
#include <memory>

// Two programs must not work on the same files: the second one hands its link to the first and ends.
class SingleInstance : public QObject
{
    Q_OBJECT
public:
    // `folder` is what only one program may use at a time.
    explicit SingleInstance(const QString &folder, QObject *parent = nullptr);

    // True when this program is the one. Otherwise the running one got `link` (may be empty) and shows its
    // window.
    bool claim(const QString &link);

Q_SIGNALS:
    // A second start: show the window, and open the link when there is one.
    void called(const QString &link);

private:
    void receive();

    QString m_name;
    QLockFile m_lock;
    QLocalServer m_server;
};

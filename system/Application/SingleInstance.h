#pragma once

#include <QLocalServer>
#include <chrono>

// Two programs must not work on the same files: the second one hands its link to the first and ends.
class SingleInstance : public QObject
{
    Q_OBJECT
public:
    // `folder` is what only one program may use at a time. The system itself keeps the lock on it, and only
    // as long as the program lives: nothing that lies in the folder can look like a running program.
    explicit SingleInstance(const QString &folder, QObject *parent = nullptr);
    ~SingleInstance() override;

    enum class Place {
        Ours,       // go on
        Handed,     // the running program has the link (which may be empty) and shows its window
        NotAnswered // there is one, but it doesn't react
    };
    Place claim(const QString &link, std::chrono::milliseconds patience = std::chrono::seconds(5));
    // From now on the next start is only told of, and gets this place as soon as the program has ended.
    void giveWay() { m_givesWay = true; }

Q_SIGNALS:
    // A second start: show the window, and open the link when there is one.
    void called(const QString &link);

private:
    bool lock();
    bool hand(const QString &link, int patience) const;
    void receive();

    QString m_name;
    int m_folder = -1; // its descriptor carries the lock
    bool m_givesWay = false;
    QLocalServer m_server;
};

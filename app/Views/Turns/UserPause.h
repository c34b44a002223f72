#pragma once

#include <QObject>
#include <QQmlEngine>
#include <QTimer>

// Whether the user, who came to the window to do something, has done it and rests: pressed something in a
// sheet or a menu, and has since then touched neither keys nor mouse for a while. Whoever comes back from
// another window has something new to do.
class UserPause : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isThere READ isThere NOTIFY isThereChanged)
public:
    explicit UserPause(QObject *parent = nullptr);

    bool isThere() const { return m_isThere; }

    // Tests don't wait.
    static inline std::chrono::milliseconds length{3000};

Q_SIGNALS:
    void isThereChanged();

protected:
    // Of the application: what a pop-up takes counts, too.
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    void set(bool isThere);

    QTimer m_rest;
    bool m_hasActed = false;
    bool m_isThere = false;
};

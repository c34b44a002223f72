#pragma once

#include <QObject>
#include <QTimer>

// Tells a screen about many days when to read them again: once a burst of changes to food, health data,
// the plan, goals, units or the present day has been over for 300 ms. A screen that nobody sees hears of it
// when it is shown.
class TrendReloader : public QObject
{
    Q_OBJECT
public:
    explicit TrendReloader(QObject *parent = nullptr);

    bool isActive() const { return m_isActive; }
    void setActive(bool active);

Q_SIGNALS:
    void reload();

private:
    void noteChange();
    void fire();

    QTimer m_quiet;
    bool m_isActive = true;
    bool m_isStale = false;
};

#pragma once

#include <QObject>
#include <QTimer>

class AppLifecycle;

// Looks from time to time, while nobody sees the application, whether there are goals to tell of.
class GoalsBackgroundRefresh : public QObject
{
    Q_OBJECT
public:
    explicit GoalsBackgroundRefresh(AppLifecycle &lifecycle);

    static void run();

private:
    QTimer m_timer;
};

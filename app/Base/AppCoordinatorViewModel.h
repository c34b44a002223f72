#pragma once

#include "FirstStart.h"

#include "TovuKoviKit/Records/Values.h"

#include <QObject>
#include <QQmlEngine>
#include <QWindow>

// What the window does by itself: the splash screen at the start, and a celebration for each goal the moment
// it is reached.
class AppCoordinatorViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The program makes it.")
    Q_PROPERTY(FirstStart *firstStart READ firstStart CONSTANT)
    Q_PROPERTY(bool showsSplash READ showsSplash NOTIFY showsSplashChanged)
    Q_PROPERTY(bool hasUnreadableRecords READ hasUnreadableRecords NOTIFY hasUnreadableRecordsChanged)
    Q_PROPERTY(QString recordsFolder READ recordsFolder CONSTANT)
public:
    // Pictures and tests begin without the splash.
    explicit AppCoordinatorViewModel(bool showsSplash);

    FirstStart *firstStart() { return &m_firstStart; }
    bool showsSplash() const { return m_showsSplash; }
    Q_INVOKABLE void dismissSplashScreen();

    bool hasUnreadableRecords() const;
    static QString recordsFolder();

    Q_INVOKABLE static void bringToFront(QWindow *window);
    // Leads where a "nomivo:" link says.
    Q_INVOKABLE static void follow(const QString &link);
    Q_INVOKABLE static void showToday();
    // Somebody misses health data.
    Q_INVOKABLE static void connectHealth();

    // A goal was celebrated, or all of the day's goals were.
    Q_INVOKABLE static void reportGoal(int goal);
    Q_INVOKABLE static void reportAllGoals();

Q_SIGNALS:
    void showsSplashChanged();
    void hasUnreadableRecordsChanged();
    // Something could not be stored; sent to testers only.
    void persistenceFailed(const QString &title, const QString &message);

private:
    void openDay();
    void celebrateGoals();

    FirstStart m_firstStart;
    bool m_showsSplash;
    bool m_isArriving; // from the questionnaire, until home is there
    QDate m_openDay;   // whose goals are watched
};

#pragma once

#include <QObject>
#include <QUrl>
#include <QtQml/qqmlregistration.h>

// A day of the calendar as its tiles and cards show it. One that is neither unlocked nor today nor missed is
// yet to come.
struct AdventDay
{
    Q_GADGET
    QML_VALUE_TYPE(adventDay)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(bool isUnlocked MEMBER isUnlocked)
    Q_PROPERTY(bool isToday MEMBER isToday)
    Q_PROPERTY(bool isMissed MEMBER isMissed)
    Q_PROPERTY(QString number MEMBER number)
    Q_PROPERTY(QString suffix MEMBER suffix)
    Q_PROPERTY(QString date MEMBER date)
    Q_PROPERTY(QString caption MEMBER caption)
    Q_PROPERTY(QString spoken MEMBER spoken)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString energy MEMBER energy)
    Q_PROPERTY(QString duration MEMBER duration)
    Q_PROPERTY(QUrl picture MEMBER picture)
    Q_PROPERTY(QUrl plate MEMBER plate)
public:
    int id = 0;
    bool isUnlocked = false;
    bool isToday = false;
    bool isMissed = false;
    QString number; // "10" and "th"
    QString suffix;
    QString date;    // "December 10"
    QString caption; // when it opens, or how; empty once it is unlocked
    QString spoken;
    QString name; // of the recipe, as all that follows
    QString energy;
    QString duration;
    QUrl picture;
    QUrl plate; // the dish alone where there is such a picture

    bool operator==(const AdventDay &) const = default;
};

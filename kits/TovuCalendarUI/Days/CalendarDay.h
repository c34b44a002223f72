#pragma once

#include <QDate>
#include <QtQml/qqmlregistration.h>

// One day as a calendar shows it.
class CalendarDay
{
    Q_GADGET
    QML_VALUE_TYPE(calendarDay)
    Q_PROPERTY(QDate date MEMBER date)
    Q_PROPERTY(QString number READ number)
    Q_PROPERTY(QString weekday READ weekday)
    Q_PROPERTY(QString letter READ letter)
    Q_PROPERTY(QString name READ name)
    Q_PROPERTY(bool isToday MEMBER isToday)
    Q_PROPERTY(bool hasStarted MEMBER hasStarted)
    Q_PROPERTY(bool isInMonth MEMBER isInMonth)
public:
    CalendarDay() = default;
    explicit CalendarDay(const QDate &day, bool inMonth = true);

    QDate date;
    bool isToday = false;
    bool hasStarted = false; // today or earlier
    bool isInMonth = true;   // false for days of the neighbours in a month's first and last week

    QString number() const { return QString::number(date.day()); }
    QString weekday() const; // "Wed"
    QString letter() const;  // "W"
    QString name() const;    // "Wednesday, June 10, 2026", for those who hear it

    Q_INVOKABLE bool isSame(const QDate &day) const { return day == date; }
    bool operator==(const CalendarDay &) const = default;
};

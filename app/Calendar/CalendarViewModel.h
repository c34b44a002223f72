#pragma once

#include "DayCalendar.h"

// The month calendar: a day chosen there is the selected day of the whole application.
class CalendarViewModel : public DayCalendar
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString monthTitle READ monthTitle NOTIFY monthTitleChanged)
    Q_PROPERTY(QString dayTitle READ dayTitle NOTIFY selectedDateChanged)

public:
    explicit CalendarViewModel(QObject *parent = nullptr);

    QString monthTitle() const;
    QString dayTitle() const;
    Q_INVOKABLE void select(const QDate &day);

Q_SIGNALS:
    void monthTitleChanged();
};

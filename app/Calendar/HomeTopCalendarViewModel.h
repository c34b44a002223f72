#pragma once

#include "DayCalendar.h"

// The week strip of home. Turning its pages moves the selected day by as many weeks; the arrow
// keys take it along to the day that they reach on another page.
class HomeTopCalendarViewModel : public DayCalendar
{
    Q_OBJECT
    QML_ELEMENT

public:
    // A burst of selected days costs one update.
    static constexpr std::chrono::milliseconds followingDelay{100};

    explicit HomeTopCalendarViewModel(QObject *parent = nullptr);

    Q_INVOKABLE void select(const QDate &day) const;

private:
    void moveSelection(const QDate &visibleWeek, const QDate &reached);

    QTimer m_following;
    QDate m_turnedTo; // by turning pages
};

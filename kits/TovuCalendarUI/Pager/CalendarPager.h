#pragma once

#include "TovuCalendarUI/Days/CalendarDay.h"

#include <QObject>
#include <QTimer>
#include <QtQml/qqmlregistration.h>
#include <optional>

// Which page of an endless calendar is on screen. It moves for two reasons that never mix: somebody asks for
// a day, which nobody is told, or the user turns pages, which settled() tells once they rest.
class CalendarPager : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("There is one for weeks and one for months.")
    Q_PROPERTY(int page READ page NOTIFY pageChanged)
    // The first day of the page's week or month
    Q_PROPERTY(QDate visibleDate READ visibleDate NOTIFY pageChanged)
    // The day of the page that the keyboard is on, as its place in days()
    Q_PROPERTY(int cursor READ cursor WRITE setCursor NOTIFY cursorChanged)

    // Their short names as the week runs
    Q_PROPERTY(QStringList weekdays READ weekdays CONSTANT)

public:
    // How long pages must rest until they are reported.
    static constexpr std::chrono::milliseconds restingTime{200};

    int page() const { return m_page; }
    QDate visibleDate() const { return firstDay(m_page); }
    int cursor() const;
    void setCursor(int place);
    QStringList weekdays() const;
    // All days that stand on a page, week by week.
    QList<CalendarDay> days(int page) const;

    // Shows the day's page at once. Waits while the user is turning pages: if they end up elsewhere, theirs
    // holds.
    Q_INVOKABLE void show(const QDate &day);

    // The user's side, for the view: pages move from hold() to release(), and turn() in between.
    Q_INVOKABLE void hold();
    Q_INVOKABLE void turn(int pages);
    Q_INVOKABLE void release();
    // Takes the keyboard so many days further, over the page's edge as well.
    Q_INVOKABLE void moveCursor(int days);

Q_SIGNALS:
    void pageChanged();
    void cursorChanged();
    void turned(int pages);
    // `reached` is the day that the arrow keys led to; none where whole pages were turned.
    void settled(const QDate &visibleDate, const QDate &reached);

protected:
    explicit CalendarPager(QObject *parent);
    // To be called by the constructors of subclasses, which know the pages.
    void start();
    virtual int pageOf(const QDate &day) const = 0;
    virtual QDate firstDay(int page) const = 0;
    virtual int weekCount(int page) const = 0;

private:
    void setPage(int page, const QDate &cursor);
    void report();

    int m_page = 0;
    int m_knownPage = 0; // that others asked for, or were told
    QDate m_cursor;
    bool m_isLed = false; // by the arrow keys, to this page
    bool m_held = false;
    std::optional<QDate> m_awaited;
    QTimer m_rest;
};

class CalendarWeekViewModel : public CalendarPager
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit CalendarWeekViewModel(QObject *parent = nullptr);

protected:
    int pageOf(const QDate &day) const override;
    QDate firstDay(int page) const override;
    int weekCount(int) const override { return 1; }
};

class CalendarMonthViewModel : public CalendarPager
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int selectedMonthWeekCount READ selectedMonthWeekCount NOTIFY pageChanged)
    Q_PROPERTY(QString title READ title NOTIFY pageChanged)
public:
    explicit CalendarMonthViewModel(QObject *parent = nullptr);

    int selectedMonthWeekCount() const { return weekCount(page()); }
    QString title() const; // "June 2026"

protected:
    int pageOf(const QDate &day) const override;
    QDate firstDay(int page) const override;
    int weekCount(int page) const override;
};

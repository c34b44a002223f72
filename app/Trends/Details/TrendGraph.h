#pragma once

#include "TrendJournal.h"

#include "Trends/Charts/ChartPieces.h"
#include "Trends/Rules/TrendStatus.h"

// The figure of a day or of a whole week, with all that is written around it.
struct TrendSummary
{
    Q_GADGET
    QML_VALUE_TYPE(trendSummary)
    Q_PROPERTY(QString period MEMBER period)
    Q_PROPERTY(QString number MEMBER number)
    Q_PROPERTY(QString unit MEMBER unit)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(TrendStatus status MEMBER status)
public:
    QString period;
    QString number; // none where nothing was recorded
    QString unit;
    QString goal;
    TrendStatus status;

    TrendSummary() = default;
    TrendSummary(TrendMetric metric, const QString &shownPeriod, std::optional<double> value,
                 std::optional<double> aim, const TrendStatus &reached);

    bool operator==(const TrendSummary &) const = default;
};

// A chart over some days in which one can point at a day, pick it, and turn to the days before. What is
// picked stays until it is picked again, and new entries belong to it; where the pointer rests is shown
// meanwhile.
class TrendGraph : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Each metric has one of its own.")
    Q_PROPERTY(Chart chart READ chart NOTIFY changed)
    Q_PROPERTY(TrendSummary summary READ summary NOTIFY changed)
    Q_PROPERTY(int pickedPlace READ pickedPlace NOTIFY changed)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY changed) // nothing was ever recorded
    Q_PROPERTY(bool canGoBack READ canGoBack NOTIFY changed)
    Q_PROPERTY(bool canGoForward READ canGoForward NOTIFY changed)
    Q_PROPERTY(QString title READ title CONSTANT)
    Q_PROPERTY(QString daysText READ daysText NOTIFY changed) // which are on screen
    Q_PROPERTY(RowsModel *journal READ journal CONSTANT)
    // The day that a new entry belongs to
    Q_PROPERTY(QDate displayedDay READ displayedDay NOTIFY changed)

public:
    TrendGraph(TrendMetric metric, QObject *parent) : QObject(parent), m_metric(metric) {}

    const Chart &chart() const { return m_chart; }
    const TrendSummary &summary() const { return m_summary; }
    TrendMetric metric() const { return m_metric; }
    QString title() const { return ::title(m_metric); }
    QString daysText() const;
    int pickedPlace() const;
    RowsModel *journal() { return &m_journal; }

    virtual bool isEmpty() const = 0;
    virtual QDate displayedDay() const = 0;
    virtual bool canGoBack() const = 0;
    virtual bool canGoForward() const = 0;
    // To the days before or after; false when there are none.
    Q_INVOKABLE virtual bool turn(bool forward) = 0;
    Q_INVOKABLE virtual void reload() = 0;

    // Days are counted from the first one on screen.
    Q_INVOKABLE void tap(int place);   // picks a day, or takes the pick back
    Q_INVOKABLE void drag(int place);  // picks a day; -1 none
    Q_INVOKABLE void point(int place); // until the pointer has gone: -1
    Q_INVOKABLE void step(int by);     // from the picked day to a neighbour, also on another page

Q_SIGNALS:
    void changed();

protected:
    virtual QDate firstDay() const = 0;
    virtual QDate lastDay() const = 0;
    virtual std::optional<QDate> selectedDay() const = 0;
    virtual void select(const std::optional<QDate> &day) = 0;
    // The day that is meant by one.
    virtual QDate nearest(const QDate &day) const { return day; }
    // The next one with a figure, for who goes by key; none behind the last.
    virtual std::optional<QDate> dayBeside(const QDate &day, int by) const { return day.addDays(by); }
    // Makes chart and summary anew.
    virtual void show() = 0;

    void refresh();
    // Nobody minds the pointer while a day is picked, nor where it was on another page.
    std::optional<QDate> pointedDay() const;
    // Whose figure is to be seen; none is all of them.
    std::optional<QDate> shownDay() const { return selectedDay() ? selectedDay() : pointedDay(); }

    Chart m_chart;
    TrendSummary m_summary;
    TrendJournal m_journal{"row"};

private:
    std::optional<QDate> dayAt(int place) const;

    const TrendMetric m_metric;
    std::optional<QDate> m_pointed;
};

// A graph whose days are kept by a pager.
template<class Pager>
class PagedTrendGraph : public TrendGraph
{
public:
    using TrendGraph::TrendGraph;

    QDate displayedDay() const override { return m_pager.displayedDay(); }
    bool canGoBack() const override { return m_pager.canGoBack(); }
    bool canGoForward() const override { return m_pager.canGoForward(); }

protected:
    QDate firstDay() const override { return m_pager.first(); }
    QDate lastDay() const override { return m_pager.last(); }
    std::optional<QDate> selectedDay() const override { return m_pager.selectedDay(); }
    void select(const std::optional<QDate> &day) override { m_pager.selection = day; }

    Pager m_pager;
};

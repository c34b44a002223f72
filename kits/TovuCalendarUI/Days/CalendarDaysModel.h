/*
 * Declares a list model that QML feeds with a pager and a page number, in either order; it has no
 * rows until both are set.
 */
#pragma once

#include "TovuCalendarUI/Pager/CalendarPager.h"

#include <QAbstractListModel>
#include <QPointer>

// The days of one page as a list, each as `day`. Follows midnight.
class CalendarDaysModel : public QAbstractListModel
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CalendarPager *pager READ pager WRITE setPager NOTIFY changed)
    Q_PROPERTY(int page READ page WRITE setPage NOTIFY changed)

public:
    explicit CalendarDaysModel(QObject *parent = nullptr);

    CalendarPager *pager() const { return m_pager; }
    void setPager(CalendarPager *pager);
    int page() const { return m_page; }
    void setPage(int page);

    int rowCount(const QModelIndex &parent = {}) const override;
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

Q_SIGNALS:
    void changed();

private:
    void update();

    // Not owned; it turns null when the pager is destroyed.
    QPointer<CalendarPager> m_pager;
    // No page chosen yet, as page numbers in use start at 0.
    int m_page = -1;
    // What the rows show, replaced in update() alone so that row signals and contents agree.
    QList<CalendarDay> m_days;
};

/*
 * Holds the days of the pager's chosen page as rows for a view. A new pager, a new page and a new
 * day all lead to update(), which fetches the list again and reports the least change of rows.
 */
#include "CalendarDaysModel.h"

#include "system/Time/Clock.h"

CalendarDaysModel::CalendarDaysModel(QObject *parent) : QAbstractListModel(parent)
{
    // At midnight the dates stay but isToday and hasStarted move on, so the days are built again.
    connect(&Clock::shared(), &Clock::dayChanged, this, &CalendarDaysModel::update);
}

void CalendarDaysModel::setPager(CalendarPager *pager)
{
    if (pager == m_pager)
        return;
    m_pager = pager;
    update();
    Q_EMIT changed();
}

void CalendarDaysModel::setPage(int page)
{
    if (page == m_page)
        return;
    m_page = page;
    update();
    Q_EMIT changed();
}

int CalendarDaysModel::rowCount(const QModelIndex &parent) const
{
    return parent.isValid() ? 0 : int(m_days.size());
}

QVariant CalendarDaysModel::data(const QModelIndex &index, int role) const
{
    if (role != Qt::UserRole || !checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    return QVariant::fromValue(m_days.at(index.row()));
}

QHash<int, QByteArray> CalendarDaysModel::roleNames() const
{
    return {{Qt::UserRole, "day"}};
}

// The cells of the days stay and take over the new ones: making them anew at each page would be felt.
void CalendarDaysModel::update()
{
    // Without a pager or with a negative page the list is empty.
    const QList<CalendarDay> days = m_pager && m_page >= 0 ? m_pager->days(m_page) : QList<CalendarDay>();
    const int before = int(m_days.size());
    const int after = int(days.size());
    if (after > before) {
        // Going from five weeks to six, 35 to 42 days, adds rows 35 to 41; the 35 before them are
        // reported as changed below.
        beginInsertRows({}, before, after - 1);
        m_days = days;
        endInsertRows();
    } else if (after < before) {
        beginRemoveRows({}, after, before - 1);
        m_days = days;
        endRemoveRows();
    } else {
        m_days = days;
    }
    const int common = qMin(before, after);
    // With no common row, the last index would be invalid.
    if (common > 0)
        Q_EMIT dataChanged(index(0), index(common - 1));
}

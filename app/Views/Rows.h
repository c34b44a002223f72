#pragma once

#include <QAbstractListModel>
#include <QSet>
#include <QtQml/qqmlregistration.h>

// What all lists of rows have in common for QML.
class RowsModel : public QAbstractListModel
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(int count READ count NOTIFY countChanged)

public:
    using QAbstractListModel::QAbstractListModel;

    virtual int count() const = 0;

Q_SIGNALS:
    void countChanged();
};

// Rows that are values with an `id` of their own, for a list or a Repeater; a delegate takes its row as a
// required property of the given name. Whatever changes, what is drawn already is used again: a row that
// stays keeps its place, and a new one takes the place of one that is gone.
template<class Row>
class Rows : public RowsModel
{
public:
    // With `keepsSpare` a list that gets shorter keeps its last places for the next rows. The delegates
    // beyond `count` are not to be shown.
    explicit Rows(const char *name, QObject *parent = nullptr, bool keepsSpare = false)
        : RowsModel(parent), m_name(name), m_keepsSpare(keepsSpare)
    {
    }

    int count() const override { return m_count; }
    QList<Row> rows() const { return m_rows.first(m_count); }
    void setRows(const QList<Row> &rows);

    int rowCount(const QModelIndex &parent = {}) const override
    {
        return parent.isValid() ? 0 : int(m_rows.size());
    }
    QVariant data(const QModelIndex &index, int role) const override
    {
        return role == Qt::UserRole ? QVariant::fromValue(m_rows.value(index.row())) : QVariant();
    }
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, m_name}}; }

private:
    using Id = decltype(Row::id);

    static QSet<Id> ids(const QList<Row> &rows)
    {
        QSet<Id> ids;
        for (const Row &row : rows)
            ids.insert(row.id);
        return ids;
    }
    void insert(int place, const Row &row)
    {
        beginInsertRows({}, place, place);
        m_rows.insert(place, row);
        endInsertRows();
    }
    void remove(int first, int last)
    {
        if (last < first)
            return;
        beginRemoveRows({}, first, last);
        m_rows.remove(first, last - first + 1);
        endRemoveRows();
    }

    QByteArray m_name;
    bool m_keepsSpare;
    QList<Row> m_rows;
    int m_count = 0;
};

template<class Row>
void Rows<Row>::setRows(const QList<Row> &rows)
{
    const int before = m_count;
    if (m_rows.isEmpty() && !rows.isEmpty()) {
        beginInsertRows({}, 0, int(rows.size()) - 1);
        m_rows = rows;
        m_count = int(rows.size());
        endInsertRows();
        Q_EMIT countChanged();
        return;
    }
    const QSet<Id> old = ids(this->rows());
    const QSet<Id> now = ids(rows);
    int used = m_count; // places that hold rows of before
    for (int i = 0; i < rows.size(); ++i) {
        const Row &row = rows.at(i);
        // What is gone makes room for what comes up to it.
        while (i < used && old.contains(row.id) && !now.contains(m_rows.at(i).id)) {
            remove(i, i);
            --used;
        }
        const bool isThere = i < used && m_rows.at(i).id == row.id;
        const bool isFree = i < m_rows.size() && (i >= used || !now.contains(m_rows.at(i).id));
        if (!isThere && !isFree) {
            // New between others, or from another place, where it is taken away in the end.
            insert(i, row);
            ++used;
        } else if (m_rows.at(i) != row) {
            m_rows[i] = row;
            Q_EMIT dataChanged(index(i), index(i));
        }
    }
    m_count = int(rows.size());
    remove(m_count, m_keepsSpare ? used - 1 : int(m_rows.size()) - 1);
    if (m_count != before)
        Q_EMIT countChanged();
}

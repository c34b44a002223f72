#pragma once

#include "TovuKoviKit/Records/Values.h"

#include <QAbstractListModel>
#include <QDate>
#include <QtQml/qqmlregistration.h>

// The kinds of workout to choose from: the popular ones first, then all by their initial letters. A search
// lists what it finds without sections.
class AddActivityViewModel : public QAbstractListModel
{
    Q_OBJECT
    QML_ELEMENT
    // The day that the workout belongs to; the selected one unless another is set.
    Q_PROPERTY(QDate day MEMBER m_day NOTIFY dayChanged)
    Q_PROPERTY(QString title READ title NOTIFY dayChanged)
    Q_PROPERTY(QString query READ query WRITE filterActivities NOTIFY queryChanged)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY queryChanged)

public:
    enum Role { TypeRole = Qt::UserRole, NameRole, SymbolRole, SectionRole, EndsSectionRole };

    explicit AddActivityViewModel(QObject *parent = nullptr);

    QString title() const;
    QString query() const { return m_query; }
    void filterActivities(const QString &query);
    bool isEmpty() const { return m_rows.isEmpty(); }

    int rowCount(const QModelIndex &parent = {}) const override;
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

Q_SIGNALS:
    void dayChanged();
    void queryChanged();

private:
    struct Row
    {
        WorkoutActivityType type;
        QString name;
        QString section;
        QStringList words = {}; // by which it is found: its name, then what people call it, too
    };

    QList<Row> m_all; // by name, in sections of their letters
    QList<Row> m_popular;
    QList<Row> m_rows;
    QString m_query;
    QDate m_day;
};

#pragma once

#include "Models/Diary/FoodDescriptor.h"

#include <QAbstractListModel>
#include <QColor>
#include <QQmlEngine>

// A food of a meal or a draft, as a row shows it. It carries the record's id: the record itself may be gone.
struct FoodRow
{
    Q_GADGET
    QML_VALUE_TYPE(foodRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString quantityText MEMBER quantityText)
    Q_PROPERTY(QString portionText MEMBER portionText)
    Q_PROPERTY(QString energyText MEMBER energyText)
    Q_PROPERTY(int mealType MEMBER mealType)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QColor categoryColor MEMBER categoryColor)

public:
    QString id;
    QString name;
    QString quantityText;
    QString portionText; // the same in short, where there is a shorter text
    QString energyText;
    int mealType = 0;
    QUrl imageUrl;
    QString emoji;
    QColor categoryColor;

    FoodRow() = default;
    FoodRow(const QString &recordId, const FoodDescriptor &food);

    bool operator==(const FoodRow &) const = default;
};

// Such rows for a list. What stays keeps its place on screen.
class FoodRows : public QAbstractListModel
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(int count READ count NOTIFY countChanged)
public:
    using QAbstractListModel::QAbstractListModel;

    int count() const { return int(m_rows.size()); }
    void setRows(const QList<FoodRow> &rows);

    int rowCount(const QModelIndex &parent = {}) const override { return parent.isValid() ? 0 : count(); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "food"}}; }

Q_SIGNALS:
    void countChanged();

private:
    QList<FoodRow> m_rows;
};

#pragma once

#include "AnySearchFoodListItem.h"

#include <QAbstractListModel>
#include <QColor>
#include <QQmlEngine>

// A row of a list of foods as it is drawn.
struct SearchFoodRow
{
    Q_GADGET
    QML_VALUE_TYPE(searchFoodRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString shortName MEMBER shortName)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QColor categoryColor MEMBER categoryColor)
    Q_PROPERTY(bool isSelected MEMBER isSelected)

public:
    QString name;
    QString shortName; // for a chip
    QString subtitle;
    QUrl imageUrl;
    QString emoji;
    QColor categoryColor;
    bool isSelected = false;
};

// What a row says while its amount is being chosen.
struct SearchFoodRowPreview
{
    QString rowId;
    QString subtitle;
};

// Foods and favourite meals in a list, no two of them the same.
class FoodListModel : public QAbstractListModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Lists of foods come from the search.")
    Q_PROPERTY(int count READ count NOTIFY countChanged)

public:
    // A row that is in the selection, too, shows the amount chosen there.
    explicit FoodListModel(QObject *parent, const FoodListModel *selection = nullptr);

    int count() const { return int(m_items.size()); }
    const QList<AnySearchFoodListItem> &items() const { return m_items; }
    // None for a row that isn't there.
    const AnySearchFoodListItem *item(int row) const;
    const AnySearchFoodListItem *find(const QString &rowId) const { return item(indexOf(rowId)); }

    void setItems(QList<AnySearchFoodListItem> items);
    // Puts the item in the place of the one with its id, else at the end.
    void addOrReplace(const AnySearchFoodListItem &item);
    // Takes the one with its id away, else adds it.
    void toggle(const AnySearchFoodListItem &item);
    void setPreview(const std::optional<SearchFoodRowPreview> &preview);

    int rowCount(const QModelIndex &parent = {}) const override { return parent.isValid() ? 0 : count(); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "row"}}; }

Q_SIGNALS:
    void countChanged();

private:
    int indexOf(const QString &rowId) const;
    void append(const AnySearchFoodListItem &item);
    void redraw();

    QList<AnySearchFoodListItem> m_items;
    const FoodListModel *m_selection;
    std::optional<SearchFoodRowPreview> m_preview;
};

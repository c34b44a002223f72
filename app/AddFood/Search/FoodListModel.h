#pragma once

#include "AnySearchFoodListItem.h"

#include "Views/Rows.h"

#include <QColor>
#include <QQmlEngine>

// A row of a list of foods as it is drawn.
struct SearchFoodRow
{
    Q_GADGET
    QML_VALUE_TYPE(searchFoodRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString shortName MEMBER shortName)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QColor categoryColor MEMBER categoryColor)
    Q_PROPERTY(bool isSelected MEMBER isSelected)

public:
    QString id;
    QString name;
    QString shortName; // for a chip
    QString subtitle;
    QUrl imageUrl;
    QString emoji;
    QColor categoryColor;
    bool isSelected = false;

    bool operator==(const SearchFoodRow &) const = default;
};

// What a row says while its amount is being chosen.
struct SearchFoodRowPreview
{
    QString rowId;
    QString subtitle;
};

// Foods and favourite meals in a list, no two of them the same.
class FoodListModel : public Rows<SearchFoodRow>
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Lists of foods come from the search.")

public:
    // A row that is in the selection, too, shows the amount chosen there.
    explicit FoodListModel(QObject *parent, const FoodListModel *selection = nullptr);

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

Q_SIGNALS:
    // Other foods than before.
    void renewed();

private:
    int indexOf(const QString &rowId) const;
    SearchFoodRow row(const AnySearchFoodListItem &item) const;
    void show();

    QList<AnySearchFoodListItem> m_items;
    const FoodListModel *m_selection;
    std::optional<SearchFoodRowPreview> m_preview;
};

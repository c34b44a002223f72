/*
 * Keeps the items of a list and builds all of its rows anew whenever the items, the preview or the
 * selection change. The selection is itself such a list: a row whose id is found there is marked
 * and takes its subtitle from there. Items are told apart by rowId() alone.
 */
#include "FoodListModel.h"

#include "Characters.h"

#include <algorithm>

FoodListModel::FoodListModel(QObject *parent, const FoodListModel *selection)
    : Rows("row", parent), m_selection(selection)
{
    if (!selection)
        return;
    // Replacing a picked item leaves the count as it was, so a new amount is noticed only through
    // dataChanged.
    connect(selection, &FoodListModel::countChanged, this, &FoodListModel::show);
    connect(selection, &FoodListModel::dataChanged, this, &FoodListModel::show);
}

// The pointer leads into m_items and is good only until the list changes.
const AnySearchFoodListItem *FoodListModel::item(int row) const
{
    return row >= 0 && row < m_items.size() ? &m_items.at(row) : nullptr;
}

int FoodListModel::indexOf(const QString &rowId) const
{
    const auto found = std::find_if(m_items.cbegin(), m_items.cend(),
                                    [&rowId](const auto &item) { return item.rowId() == rowId; });
    return found == m_items.cend() ? -1 : int(found - m_items.cbegin());
}

void FoodListModel::setItems(QList<AnySearchFoodListItem> items)
{
    m_items = std::move(items);
    show();
    // Comes after the rows are in place. Adding, replacing or removing a single item doesn't emit
    // it.
    Q_EMIT renewed();
}

void FoodListModel::addOrReplace(const AnySearchFoodListItem &item)
{
    const int row = indexOf(item.rowId());
    if (row < 0)
        m_items.append(item);
    else
        m_items[row] = item;
    show();
}

void FoodListModel::toggle(const AnySearchFoodListItem &item)
{
    const int row = indexOf(item.rowId());
    if (row < 0)
        m_items.append(item);
    else
        m_items.removeAt(row);
    show();
}

void FoodListModel::setPreview(const std::optional<SearchFoodRowPreview> &preview)
{
    m_preview = preview;
    show();
}

void FoodListModel::show()
{
    QList<SearchFoodRow> rows;
    for (const AnySearchFoodListItem &item : std::as_const(m_items))
        rows.append(row(item));
    setRows(rows);
}

SearchFoodRow FoodListModel::row(const AnySearchFoodListItem &item) const
{
    SearchFoodRow row;
    row.id = item.rowId();
    const AnySearchFoodListItem *selected = m_selection ? m_selection->find(row.id) : nullptr;
    row.name = item.name();
    row.shortName = Characters::shortened(row.name, 20);
    row.isSelected = selected;
    row.subtitle = (selected ? *selected : item).subtitle();
    // A picked row keeps the amount it was picked in; the preview is for rows that aren't picked
    // yet.
    if (!selected && m_preview && m_preview->rowId == row.id)
        row.subtitle = m_preview->subtitle;
    row.imageUrl = item.imageURL();
    if (const auto visual = item.visual()) {
        row.emoji = visual->emoji;
        row.categoryColor = QColor(visual->colorHex());
    }
    return row;
}

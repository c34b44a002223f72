#include "FoodListModel.h"

#include "Characters.h"

#include <algorithm>

FoodListModel::FoodListModel(QObject *parent, const FoodListModel *selection)
    : QAbstractListModel(parent), m_selection(selection)
{
    if (!selection)
        return;
    connect(selection, &FoodListModel::countChanged, this, &FoodListModel::redraw);
    connect(selection, &FoodListModel::dataChanged, this, &FoodListModel::redraw);
}

const AnySearchFoodListItem *FoodListModel::item(int row) const
{
    return row >= 0 && row < count() ? &m_items.at(row) : nullptr;
}

int FoodListModel::indexOf(const QString &rowId) const
{
    const auto found = std::find_if(m_items.cbegin(), m_items.cend(),
                                    [&rowId](const auto &item) { return item.rowId() == rowId; });
    return found == m_items.cend() ? -1 : int(found - m_items.cbegin());
}

void FoodListModel::setItems(QList<AnySearchFoodListItem> items)
{
    beginResetModel();
    m_items = std::move(items);
    endResetModel();
    Q_EMIT countChanged();
}

void FoodListModel::append(const AnySearchFoodListItem &item)
{
    beginInsertRows({}, count(), count());
    m_items.append(item);
    endInsertRows();
    Q_EMIT countChanged();
}

void FoodListModel::addOrReplace(const AnySearchFoodListItem &item)
{
    const int row = indexOf(item.rowId());
    if (row < 0)
        return append(item);
    m_items[row] = item;
    Q_EMIT dataChanged(index(row), index(row));
}

void FoodListModel::toggle(const AnySearchFoodListItem &item)
{
    const int row = indexOf(item.rowId());
    if (row < 0)
        return append(item);
    beginRemoveRows({}, row, row);
    m_items.removeAt(row);
    endRemoveRows();
    Q_EMIT countChanged();
}

void FoodListModel::setPreview(const std::optional<SearchFoodRowPreview> &preview)
{
    m_preview = preview;
    redraw();
}

void FoodListModel::redraw()
{
    if (count() > 0)
        Q_EMIT dataChanged(index(0), index(count() - 1));
}

QVariant FoodListModel::data(const QModelIndex &index, int role) const
{
    const AnySearchFoodListItem *shown = item(index.row());
    if (!shown || role != Qt::UserRole)
        return {};
    const QString id = shown->rowId();
    const AnySearchFoodListItem *selected = m_selection ? m_selection->find(id) : nullptr;

    SearchFoodRow row;
    row.name = shown->name();
    row.shortName = Characters::shortened(row.name, 20);
    row.isSelected = selected;
    row.subtitle = (selected ? selected : shown)->subtitle();
    if (!selected && m_preview && m_preview->rowId == id)
        row.subtitle = m_preview->subtitle;
    row.imageUrl = shown->imageURL();
    if (const auto visual = shown->visual()) {
        row.emoji = visual->emoji;
        row.categoryColor = QColor(visual->colorHex());
    }
    return QVariant::fromValue(row);
}

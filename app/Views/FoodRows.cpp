#include "FoodRows.h"

#include "TovuKoviKit/Units/Units.h"

#include <algorithm>

FoodRow::FoodRow(const QString &recordId, const FoodDescriptor &food)
    : id(recordId), name(food.name), quantityText(food.amount().text()),
      portionText(food.amount().portionText()), energyText(Units::energyText(food.totalCalories())),
      mealType(int(food.mealType)), imageUrl(food.imageURL)
{
    if (const auto visual = food.visual()) {
        emoji = visual->emoji;
        categoryColor = QColor(visual->colorHex());
    }
}

void FoodRows::setRows(const QList<FoodRow> &rows)
{
    const int before = count();
    const auto hasId = [](const QString &id) { return [id](const FoodRow &row) { return row.id == id; }; };
    for (int i = count() - 1; i >= 0; --i) {
        if (std::any_of(rows.begin(), rows.end(), hasId(m_rows.at(i).id)))
            continue;
        beginRemoveRows({}, i, i);
        m_rows.removeAt(i);
        endRemoveRows();
    }
    for (int i = 0; i < rows.size(); ++i) {
        if (m_rows.value(i).id != rows.at(i).id) {
            beginInsertRows({}, i, i);
            m_rows.insert(i, rows.at(i));
            endInsertRows();
        } else if (m_rows.at(i) != rows.at(i)) {
            m_rows[i] = rows.at(i);
            Q_EMIT dataChanged(index(i), index(i));
        }
    }
    // Rows that changed places were inserted anew above.
    if (count() > rows.size()) {
        beginRemoveRows({}, int(rows.size()), count() - 1);
        m_rows.resize(rows.size());
        endRemoveRows();
    }
    if (count() != before)
        Q_EMIT countChanged();
}

QVariant FoodRows::data(const QModelIndex &index, int role) const
{
    return role == Qt::UserRole ? QVariant::fromValue(m_rows.value(index.row())) : QVariant();
}

#include "HomeTrackMealItem.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

#include <algorithm>

namespace {

QString descriptionOf(const RMTrackedFood &food)
{
    QStringList parts;
    if (const QString portion = food.portionText(); !portion.isEmpty())
        parts = {portion, Units::weightText(food.servingAmount * food.servingMultiplier / 1000)};
    else
        parts = {food.quantityText()};
    parts.append(Units::energyText(food.totalCalories()));
    return parts.join(QStringLiteral(" • "));
}

} // namespace

HomeTrackedFoodItem::HomeTrackedFoodItem(const RMTrackedFood &food)
    : id(food.rowId), title(food.name), description(descriptionOf(food)), imageUrl(food.imageURL)
{
    if (const auto visual = food.visual()) {
        emoji = visual->emoji;
        categoryColor = QColor(visual->colorHex());
    }
}

HomeTrackMealItem::HomeTrackMealItem(MealType type, QObject *parent)
    : QAbstractListModel(parent), m_type(type)
{
}

QString HomeTrackMealItem::name() const
{
    return KoviKit::localizedName(m_type);
}

QVariant HomeTrackMealItem::data(const QModelIndex &index, int role) const
{
    return role == Qt::UserRole ? QVariant::fromValue(m_foods.value(index.row())) : QVariant();
}

void HomeTrackMealItem::setFoods(const std::vector<RMTrackedFood> &foods)
{
    const QList<HomeTrackedFoodItem> now(foods.begin(), foods.end());
    const auto sameRow = [](const auto &one, const auto &other) { return one.id == other.id; };
    // Between the rows that stay at both ends, rows are given new foods, and the difference is added or
    // removed.
    const auto first = std::mismatch(m_foods.cbegin(), m_foods.cend(), now.cbegin(), now.cend(), sameRow);
    const auto last = std::mismatch(m_foods.crbegin(), std::make_reverse_iterator(first.first), now.crbegin(),
                                    std::make_reverse_iterator(first.second), sameRow);
    const int same = int(last.second - now.crbegin());
    const int before = count() - same;
    const int after = int(now.size()) - same;

    if (after < before) {
        beginRemoveRows({}, after, before - 1);
        m_foods.remove(after, before - after);
        endRemoveRows();
    } else if (after > before) {
        beginInsertRows({}, before, after - 1);
        for (int row = before; row < after; ++row)
            m_foods.insert(row, now[row]);
        endInsertRows();
    }
    for (int row = 0; row < now.size(); ++row) {
        if (m_foods[row] == now[row])
            continue;
        m_foods[row] = now[row];
        Q_EMIT dataChanged(index(row), index(row));
    }
    if (before != after)
        Q_EMIT countChanged();
    if (const auto totals = FoodNutritionSummary::of(foods); totals != m_totals) {
        m_totals = totals;
        Q_EMIT totalsChanged();
    }
}

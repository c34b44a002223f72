#include "HomeTrackMealItem.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

namespace {

QString descriptionOf(const RMTrackedFood &food)
{
    const FoodAmount amount = food.amount();
    QStringList parts{amount.portionText(), amount.measuredText(), Units::energyText(food.totalCalories())};
    parts.removeAll(QString());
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
    return role == Qt::UserRole ? QVariant::fromValue(m_rows.value(index.row())) : QVariant();
}

void HomeTrackMealItem::setFoods(const std::vector<RMTrackedFood> &foods)
{
    const int before = m_count;
    m_count = int(foods.size());
    if (m_count > m_rows.size()) {
        beginInsertRows({}, int(m_rows.size()), m_count - 1);
        m_rows.resize(m_count);
        endInsertRows();
    }
    for (int row = 0; row < m_count; ++row) {
        const HomeTrackedFoodItem food(foods[size_t(row)]);
        if (m_rows[row] == food)
            continue;
        m_rows[row] = food;
        Q_EMIT dataChanged(index(row), index(row));
    }
    if (m_count != before)
        Q_EMIT countChanged();
    if (const auto totals = FoodNutritionSummary::of(foods); totals != m_totals) {
        m_totals = totals;
        Q_EMIT totalsChanged();
    }
}

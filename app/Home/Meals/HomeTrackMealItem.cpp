/*
 * Turns diary entries into the display rows of one meal and keeps their nutrition sum, announcing
 * changes of the sum and of the empty text only when they differ.
 */
#include "HomeTrackMealItem.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

namespace {

QString descriptionOf(const RMTrackedFood &food)
{
    const FoodAmount amount = food.amount();
    QStringList parts{amount.portionText(), amount.measuredText(), Units::energyText(food.totalCalories())};
    // Without this an empty part would leave two bullets in a row; portion, nothing, energy
    // becomes "portion • energy".
    parts.removeAll(QString());
    return parts.join(QStringLiteral(" • "));
}

} // namespace

HomeTrackedFoodItem::HomeTrackedFoodItem(const RMTrackedFood &food)
    : id(food.rowId), title(food.name), description(descriptionOf(food)), imageUrl(food.imageURL)
{
    // Without a visual the emoji stays empty and the colour invalid.
    if (const auto visual = food.visual()) {
        emoji = visual->emoji;
        categoryColor = QColor(visual->colorHex());
    }
}

HomeTrackMealItem::HomeTrackMealItem(MealType type, QObject *parent)
    : Rows("food", parent, true), m_type(type)
{
}

QString HomeTrackMealItem::name() const
{
    return KoviKit::localizedName(m_type);
}

QString HomeTrackMealItem::emptyText() const
{
    return m_isReadable ? qtTrId("Home.meals.empty") : qtTrId("Home.meals.unreadable");
}

void HomeTrackMealItem::setReadable(bool isReadable)
{
    if (isReadable == m_isReadable)
        return;
    m_isReadable = isReadable;
    Q_EMIT emptyTextChanged();
}

void HomeTrackMealItem::setFoods(const std::vector<RMTrackedFood> &foods)
{
    setRows({foods.begin(), foods.end()});
    // The leading :: is needed because the member totals() hides the free function of that name.
    if (const FoodNutritionSummary sum(::totals(foods)); sum != m_totals) {
        m_totals = sum;
        Q_EMIT totalsChanged();
    }
}

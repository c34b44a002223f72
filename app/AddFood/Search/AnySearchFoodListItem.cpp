/*
 * Presents either a food in an amount or a favourite meal as one list row: its id, its texts, its
 * picture and the entries it becomes. The methods branch on which of the two the variant holds;
 * food() and favoriteMeal() are null for the other kind, so one null check decides which may be
 * dereferenced. portion() fills in a missing serving with the food's default for display, while
 * trackedFoods() and draftedFoods() pass the serving on as it was given, even when there is none.
 */
#include "AnySearchFoodListItem.h"

#include "TovuKoviKit/Units/Units.h"
#include "system/Time/LocalTime.h"

namespace {

const QString bullet = QStringLiteral(" • ");

// A line never ends between the figure and its unit.
QString energyText(double calories)
{
    return Units::energyText(calories).replace(u' ', QChar::Nbsp);
}

// The prefix keeps a recipe's id apart from a food's own id. Foods with neither share a row when
// their names are equal.
QString rowIdOf(const Food &food)
{
    if (food.id)
        return *food.id;
    return food.recipeId ? QStringLiteral("recipe-%1").arg(*food.recipeId) : food.name;
}

// With three foods all names are listed; with five, two are named and 3 are counted. The counted
// rest is therefore at least 2.
QString namesOf(const QList<RMFavoriteFood> &foods)
{
    constexpr int mostNames = 3;
    constexpr int namesOfMany = 2;
    const bool areMany = foods.size() > mostNames;
    QStringList names;
    for (const RMFavoriteFood &food : foods.first(areMany ? namesOfMany : foods.size()))
        names.append(food.name);
    const QString text = names.join(QStringLiteral(", "));
    return areMany ? qtTrId("%@, and %lld items", int(foods.size() - namesOfMany)).arg(text) : text;
}

} // namespace

AnySearchFoodListItem::AnySearchFoodListItem(const Food &food, const std::optional<FoodServing> &serving,
                                             double multiplier)
    : m_item(Portion{food, serving, multiplier})
{
}

const Food *AnySearchFoodListItem::food() const
{
    const auto *portion = std::get_if<Portion>(&m_item);
    return portion ? &portion->food : nullptr;
}

std::optional<ProductDetailsResult> AnySearchFoodListItem::portion() const
{
    const auto *portion = std::get_if<Portion>(&m_item);
    const auto serving =
        portion ? (portion->serving ? portion->serving : portion->food.defaultServing()) : std::nullopt;
    return serving ? std::optional(ProductDetailsResult{portion->food, *serving, portion->multiplier})
                   : std::nullopt;
}

// Only the id differs in the copy. Lists look items up by rowId(), so the copy takes the place of
// the item in that row instead of standing beside it.
AnySearchFoodListItem AnySearchFoodListItem::inRow(const QString &rowId) const
{
    AnySearchFoodListItem item = *this;
    item.m_row = rowId;
    return item;
}

QString AnySearchFoodListItem::rowId() const
{
    if (!m_row.isEmpty())
        return m_row;
    return food() ? rowIdOf(*food()) : favoriteMeal()->id;
}

QString AnySearchFoodListItem::name() const
{
    return food() ? food()->name : favoriteMeal()->displayName();
}

QString AnySearchFoodListItem::subtitle() const
{
    if (const RMFavoriteMeal *meal = favoriteMeal()) {
        // A meal without foods has no content, so the bullet is left out and the energy stands
        // alone.
        const QString content = meal->isSingleUnnamedFood() ? meal->favoriteFoods.constFirst().amount().text()
                                                            : namesOf(meal->favoriteFoods);
        return (content.isEmpty() ? content : content + bullet) +
               energyText(totals(meal->favoriteFoods).calories);
    }
    const auto eaten = portion();
    // No serving is known, so there is neither an amount nor an energy to show and the brand steps
    // in.
    if (!eaten)
        return food()->brandName.value_or(QString());
    // The calories are those of one serving: 200 with a multiplier of 1.5 are shown as 300.
    return eaten->serving.amount(eaten->multiplier).text() + bullet +
           energyText(eaten->multiplier * eaten->serving.calories);
}

QUrl AnySearchFoodListItem::imageURL() const
{
    if (food())
        return food()->imageURL();
    const QList<RMFavoriteFood> &foods = favoriteMeal()->favoriteFoods;
    return foods.isEmpty() ? QUrl() : foods.constFirst().imageURL;
}

std::optional<FoodVisual> AnySearchFoodListItem::visual() const
{
    if (food())
        return food()->visual();
    const QList<RMFavoriteFood> &foods = favoriteMeal()->favoriteFoods;
    return foods.isEmpty() ? std::nullopt : foods.constFirst().visual();
}

QList<RMTrackedFood> AnySearchFoodListItem::trackedFoods(MealType mealType, const QDate &day) const
{
    if (const RMFavoriteMeal *meal = favoriteMeal()) {
        QList<RMTrackedFood> foods;
        for (const RMFavoriteFood &food : meal->favoriteFoods)
            foods.append(food.makeTrackedFood(LocalTime::startOf(day), mealType));
        return foods;
    }
    // The favourite meals have returned above, so std::get can't throw here.
    const Portion &portion = std::get<Portion>(m_item);
    RMTrackedFood food(portion.food, mealType, LocalTime::startOf(day), portion.serving);
    // The constructor isn't given the multiplier, so it has to be set before the entry is handed
    // on.
    food.servingMultiplier = portion.multiplier;
    return {food};
}

QList<RMDraftedFood> AnySearchFoodListItem::draftedFoods() const
{
    if (const RMFavoriteMeal *meal = favoriteMeal()) {
        QList<RMDraftedFood> foods;
        for (const RMFavoriteFood &food : meal->favoriteFoods)
            foods.append(food.makeDraftedFood());
        return foods;
    }
    const Portion &portion = std::get<Portion>(m_item);
    return {RMDraftedFood(portion.food, portion.serving, portion.multiplier)};
}

/*
 * Holds the stored foods of a meal in m_foods and builds what is shown from them. load() reads the
 * diary, and show() rebuilds the rows and announces them. A quantity being edited is laid over the
 * stored foods by displayedFoods(), so rows, graphs and nutrition agree on the preview while
 * m_foods stays as stored. Changes look their food up by id and go to the diary, whose signal
 * leads back to load().
 */
#include "MealRecapViewModel.h"

#include "Analytics/Event.h"
#include "Analytics/UserProperty.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"

#include <algorithm>

MealRecapViewModel::MealRecapViewModel(QObject *parent)
    : QObject(parent), m_diary(TrackedFoodManager::shared())
{
    // Compared by day alone, so a change to another meal of the same day reloads this one, too.
    connect(&m_diary, &TrackedFoodManager::diaryChanged, this, [this](const TrackedFoodChange &change) {
        if (change.date == m_day)
            load();
    });
    // Other units alter only how the foods are written, so they are shown again without reading
    // the diary.
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &MealRecapViewModel::show);
}

void MealRecapViewModel::componentComplete()
{
    // The meal type and the day are set from QML after construction, so the first read has to wait
    // until here.
    track(Event::ShowRecapMeal{.origin = AnalyticsOrigin::home});
    load();
}

void MealRecapViewModel::load()
{
    // What can't be read now stays as it was.
    auto foods = m_diary.foods(m_day, ::mealType(m_mealType));
    // Kept apart from the foods, because an empty list alone doesn't tell an empty meal from one
    // that couldn't be read.
    m_isReadable = foods.has_value();
    if (foods)
        m_foods = std::move(*foods);
    show();
}

void MealRecapViewModel::show()
{
    QList<FoodRow> rows;
    for (const RMTrackedFood &food : displayedFoods())
        rows.append({QString::number(food.rowId), food});
    m_rows.setRows(rows);
    Q_EMIT changed();
}

// Ids are row ids written as text, as show() gives them to the rows: 12 is "12". It searches the
// stored foods, not the displayed ones, so a preview is never mistaken for what is in the diary.
std::optional<RMTrackedFood> MealRecapViewModel::find(const QString &id) const
{
    const auto found = std::find_if(m_foods.begin(), m_foods.end(), [&id](const RMTrackedFood &food) {
        return QString::number(food.rowId) == id;
    });
    return found == m_foods.end() ? std::nullopt : std::optional(*found);
}

std::vector<RMTrackedFood> MealRecapViewModel::displayedFoods() const
{
    std::vector<RMTrackedFood> foods = m_foods;
    for (RMTrackedFood &food : foods) {
        // Only a food that is still in the meal is replaced. A preview whose food has meanwhile
        // gone adds nothing.
        if (m_preview && food.rowId == m_preview->rowId)
            food = *m_preview;
    }
    return foods;
}

// --- What is shown

QString MealRecapViewModel::title() const
{
    return KoviKit::localizedName(::mealType(m_mealType));
}

QString MealRecapViewModel::dateTitle() const
{
    return Dates::text(m_day, QStringLiteral("EEEdMMM"));
}

QString MealRecapViewModel::emptyText() const
{
    return m_isReadable ? qtTrId("meal_recap_empty") : qtTrId("Home.meals.unreadable");
}

ProductDetailsMacroBreakdown MealRecapViewModel::graphs() const
{
    return totals(displayedFoods());
}

QList<NutritionRow> MealRecapViewModel::nutrition() const
{
    return NutritionRow::of(NutritionalInformations(displayedFoods()));
}

// --- The quantity of a food

void MealRecapViewModel::editQuantity(const QString &id)
{
    const auto entry = find(id);
    if (!entry)
        return;
    // The servings to choose from come with the food behind the entry, which is looked up with the
    // user's recipes.
    const Food food = entry->food(DataManager::shared().recipes());
    m_quantityEdit = QVariant::fromValue(QuantityEditContext(id, *entry, food.servings));
    Q_EMIT quantityEditChanged();
}

RMTrackedFood MealRecapViewModel::edited(const RMTrackedFood &food, const QVariant &serving,
                                         double quantity) const
{
    RMTrackedFood result = food;
    result.setQuantity(serving.value<FoodServing>(), quantity);
    return result;
}

void MealRecapViewModel::previewQuantity(const QVariant &serving, double quantity)
{
    const auto food = find(m_quantityEdit.value<QuantityEditContext>().id);
    // Each preview starts from the stored food, so going from 100 to 150 to 200 never builds on
    // the 150.
    m_preview = food ? std::optional(edited(*food, serving, quantity)) : std::nullopt;
    show();
}

bool MealRecapViewModel::applyQuantity(const QVariant &serving, double quantity)
{
    if (const auto food = find(m_quantityEdit.value<QuantityEditContext>().id)) {
        // The diary gets the new and the stored version. If it fails, the context and the preview
        // stay, so the user can try again or cancel.
        if (!m_diary.save(edited(*food, serving, quantity), *food))
            return false;
    }
    cancelQuantity();
    return true;
}

void MealRecapViewModel::cancelQuantity()
{
    // The preview must go before show(), or the rows would keep the quantity that was given up.
    m_preview.reset();
    m_quantityEdit = {};
    show();
    Q_EMIT quantityEditChanged();
}

// --- Other changes

bool MealRecapViewModel::changeMealType(const QString &id, int mealType)
{
    const auto food = find(id);
    return !food || m_diary.move(*food, ::mealType(mealType)).has_value();
}

bool MealRecapViewModel::remove(const QString &id)
{
    const auto food = find(id);
    // A food that is already gone counts as removed, but without an event, which is tracked only
    // after the diary has removed it.
    if (!food)
        return true;
    if (!m_diary.remove(*food))
        return false;
    track(Event::DeleteIngredient{.origin = AnalyticsOrigin::mealRecap});
    return true;
}

bool MealRecapViewModel::addToFavorites(const QString &id)
{
    const auto food = find(id);
    return !food || m_diary.saveAsFavoriteMeal(*food, AnalyticsOrigin::ellipsisMenu).has_value();
}

void MealRecapViewModel::beginNaming()
{
    track(Event::StartAddToSavedMeals{.origin = AnalyticsOrigin::ellipsisMenu});
}

bool MealRecapViewModel::saveAsFavorite(const QString &name)
{
    const QList<RMFavoriteMeal> known = m_diary.favoriteMeals(::mealType(m_mealType));
    // The same name with foods that isLogged() recognises is already kept. That counts as done, so
    // saving twice makes neither a duplicate nor a second set of events.
    const bool isKept = std::any_of(known.begin(), known.end(), [&](const RMFavoriteMeal &meal) {
        return meal.name == name && meal.isLogged(m_foods);
    });
    if (name.isEmpty() || isKept)
        return true;
    RMFavoriteMeal meal;
    meal.name = name;
    meal.mealType = ::mealType(m_mealType);
    // Made from the stored foods, so a quantity that is only previewed doesn't get into the
    // favourite.
    for (const RMTrackedFood &food : m_foods)
        meal.favoriteFoods.append(RMFavoriteFood(food));
    if (!m_diary.upsert(meal))
        return false;
    const int count = int(meal.favoriteFoods.size());
    // Asked after the meal is stored, so that the count takes it in. This property is set to the
    // total, while savedMealsCount below goes up by one.
    setUserProperty(UserProperty::favoriteMealsCount, m_diary.favoriteMealsCount());
    track(Event::SaveToSavedMeals{.origin = AnalyticsOrigin::ellipsisMenu, .nbIngredientsAdded = count});
    incrementUserProperty(UserProperty::savedMealsCount, 1);
    track(Event::SaveMeal{.origin = AnalyticsOrigin::mealRecap, .nbItemsInMeal = count});
    return true;
}

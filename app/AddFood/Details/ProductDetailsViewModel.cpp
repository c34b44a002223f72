/*
 * Keeps one chosen portion and derives from it what the food details show, store and hand back.
 * Once QML has set the properties, componentComplete() takes the food from the diary entry, if
 * there is one, and load() fetches a food that lacks servings. selectServings() then picks the
 * first portion. Later changes of the portion go through setPortion(), where show() rebuilds the
 * figures and emits changed(). Further foods share the multiplier and look up the chosen serving
 * by its description.
 */
#include "ProductDetailsViewModel.h"

#include "AddFood/LoggedText.h"
#include "Analytics/Event.h"
#include "Managers/TrackedFoodManager.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Format.h"
#include "system/Time/LocalTime.h"

#include <QCoreApplication>
#include <algorithm>

ProductDetailsViewModel::ProductDetailsViewModel(QObject *parent) : QObject(parent)
{
    // The figures hold finished texts with units in them, so a change of the preferences has to
    // build them anew.
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &ProductDetailsViewModel::show);
}

void ProductDetailsViewModel::componentComplete()
{
    // The id is read here and not in a setter, because QML may set the properties in any order. 0
    // stands for no entry.
    if (m_trackedFoodId != 0) {
        // A failed read and an entry that isn't found both leave m_entry empty; the view model
        // then goes on as for a new food.
        m_entry = TrackedFoodManager::shared().entry(m_trackedFoodId).value_or(std::nullopt);
        if (m_entry) {
            m_mealType = int(m_entry->mealType);
            m_foods = {m_entry->food(DataManager::shared().recipes())};
        }
    }
    load();
}

// Loads at once, unlike the overload for QML, which leaves that to componentComplete().
void ProductDetailsViewModel::setFoods(const QList<Food> &foods)
{
    m_foods = foods;
    load();
}

void ProductDetailsViewModel::setFood(const QVariant &food)
{
    // A portion brings its serving and multiplier along; m_offered keeps them for
    // selectServings(), which prefers them to the usual serving.
    if (food.canConvert<ProductDetailsResult>())
        m_offered = food.value<ProductDetailsResult>();
    m_foods = {m_offered ? m_offered->food : food.value<Food>()};
}

QVariantList ProductDetailsViewModel::foods() const
{
    QVariantList foods;
    for (const Food &food : m_foods)
        foods.append(QVariant::fromValue(food));
    return foods;
}

void ProductDetailsViewModel::setFoods(const QVariantList &foods)
{
    m_foods.clear();
    for (const QVariant &food : foods)
        m_foods.append(food.value<Food>());
}

void ProductDetailsViewModel::load()
{
    const Food food = first();
    m_isFavorite = food.id && TrackedFoodManager::shared().favoriteMeal(*food.id);
    // Nothing is fetched when the servings are there already, or when there is no id to ask with.
    if (!food.servings.isEmpty() || !food.id)
        return selectServings();

    m_state = Loading;
    show();
    // With this as the context, the answer is dropped if the view model is gone by then.
    NutritionInfosManager::shared().food(*food.id).then(this, [this](const NetworkResult<Food> &answer) {
        if (answer) {
            m_foods = {*answer};
            return selectServings();
        }
        m_state = Failed;
        show();
    });
}

void ProductDetailsViewModel::selectServings()
{
    m_state = Ready;
    // A portion that was handed in goes first, then the serving of the edited entry, then the
    // default one.
    if (m_offered) {
        const FoodServing serving = m_offered->serving;
        return setPortion({serving, m_offered->multiplier, serving.quantity(m_offered->multiplier)});
    }
    const QList<FoodServing> servings = first().servings;
    // The entry is matched by its serving's description. If that is no longer offered, the default
    // serving takes its place and multiplierIn() gives the entry's multiplier for it.
    auto serving = m_entry ? servingNamed(servings, m_entry->measurementDescription) : std::nullopt;
    if (!serving)
        serving = defaultServing(servings);
    const double multiplier = m_entry && serving ? m_entry->multiplierIn(*serving) : 1;
    // isChanged() compares with this, so it is set when the portion is loaded and not by later
    // edits.
    m_stored = {serving, multiplier, serving ? serving->quantity(multiplier) : 1};
    setPortion(m_stored);
}

// Takes the three values together because they depend on each other: 150 g of a weighed serving of
// 100 g is a quantity of 150 but a multiplier of 1.5.
void ProductDetailsViewModel::setPortion(const Portion &portion)
{
    m_serving = portion.serving;
    m_multiplier = portion.multiplier;
    m_quantity = portion.quantity;
    show();
}

// --- What is shown

void ProductDetailsViewModel::show()
{
    const Food food = first();
    // Starting from empty figures keeps nothing of an earlier serving; without a serving,
    // hasNutrition stays false.
    m_figures = {};
    m_figures.name = food.name;
    m_figures.imageUrl = food.imageURL();
    if (const auto face = m_entry ? m_entry->visual() : food.visual()) {
        m_figures.emoji = face->emoji;
        m_figures.categoryColor = QColor(face->colorHex());
    }
    m_figures.quantityText = Format::decimalText(m_quantity, 2) + QLatin1Char(' ') +
                             (m_serving ? m_serving->amount(m_quantity).servingName() : QString());
    // At a multiplier of 1, a step down would end at 0, which stepQuantity() refuses. At 1.5 it
    // still leads to 0.5.
    m_figures.canDecrement = m_multiplier > 1;
    m_figures.spokenAmount = m_figures.quantityText;
    if (m_serving) {
        m_figures.spokenAmount +=
            QStringLiteral(", ") + Units::energyMeasurementText(m_serving->calories * m_multiplier);
        m_figures.hasNutrition = true;
        m_figures.graphs = *m_serving * m_multiplier;
        m_figures.nutrition = NutritionRow::of(NutritionalInformations(*m_serving, m_multiplier));
    }
    Q_EMIT changed();
}

QString ProductDetailsViewModel::addText() const
{
    // The id is built at run time from the meal type. The temporary bytes behind constData() live
    // until the whole expression is done, so the call has to stay within it.
    return qtTrId(("meal.add.action." + rawText(::mealType(m_mealType)).toLatin1()).constData());
}

QList<FoodSection> ProductDetailsViewModel::sections() const
{
    QList<FoodSection> sections;
    for (const Food &food : m_foods) {
        FoodSection section{food.name, {}, {}, {}, {}};
        // The section isn't in the list yet, hence the 1 that is added: the second of three foods
        // reads "2/3".
        if (m_foods.size() > 1)
            section.countText = QStringLiteral("%1/%2").arg(sections.size() + 1).arg(m_foods.size());
        // A food without the chosen serving still gets a section, so that the count stays right;
        // its nutrition is empty.
        const auto serving = servingIn(food);
        if (serving) {
            section.quantityText = serving->amount(m_multiplier).text();
            section.graphs = *serving * m_multiplier;
            section.nutrition = NutritionRow::of(NutritionalInformations(*serving, m_multiplier));
        }
        sections.append(section);
    }
    return sections;
}

QString ProductDetailsViewModel::totalText() const
{
    if (m_foods.size() < 2)
        return {};
    double total = 0;
    for (const Food &food : m_foods) {
        // A food without the chosen serving adds nothing, just as addToMeal() skips it.
        if (const auto serving = servingIn(food))
            total += serving->calories * m_multiplier;
    }
    return Units::energyMeasurementText(total);
}

QString ProductDetailsViewModel::loggedText() const
{
    return ::loggedText(::mealType(m_mealType), day());
}

// --- The quantity

void ProductDetailsViewModel::stepQuantity(int steps)
{
    if (!m_serving)
        return;
    // A step is the whole amount of a weighed serving: with 30 g, one step from 30 leads to 60. A
    // step down from there to 0 is ignored, not cut short.
    const double quantity = m_quantity + steps * (m_serving->isWeighed() ? m_serving->servingAmount : 1);
    if (quantity > 0)
        setPortion({m_serving, m_serving->multiplier(quantity), quantity});
}

void ProductDetailsViewModel::editQuantity()
{
    // Must be kept before the editor begins, since applyQuantityEdit() changes the portion itself.
    m_before = Portion{m_serving, m_multiplier, m_quantity};
    setQuantityEdit(QVariant::fromValue(
        QuantityEditContext(QStringLiteral("details"), first().servings, m_serving, m_quantity)));
}

void ProductDetailsViewModel::applyQuantityEdit(const QVariant &serving, double quantity)
{
    const FoodServing chosen = serving.value<FoodServing>();
    setPortion({chosen, chosen.multiplier(quantity), quantity});
}

void ProductDetailsViewModel::confirmQuantityEdit()
{
    // Without the portion from before, a later cancelQuantityEdit() has nothing to put back.
    m_before.reset();
    setQuantityEdit({});
}

void ProductDetailsViewModel::cancelQuantityEdit()
{
    // The exchange empties m_before as it reads it, so a second cancel leaves the portion alone.
    if (const auto before = std::exchange(m_before, std::nullopt))
        setPortion(*before);
    setQuantityEdit({});
}

void ProductDetailsViewModel::setQuantityEdit(const QVariant &context)
{
    m_quantityEdit = context;
    Q_EMIT quantityEditChanged();
}

// --- What is stored

AnalyticsOrigin ProductDetailsViewModel::origin() const
{
    // A text that names no known origin counts as none.
    return analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none);
}

ProductDetailsResult ProductDetailsViewModel::result() const
{
    return {first(), m_serving.value_or(FoodServing()), m_multiplier};
}

// Another food may not have the serving that was chosen.
std::optional<FoodServing> ProductDetailsViewModel::servingIn(const Food &food) const
{
    return m_serving ? servingNamed(food.servings, m_serving->measurementDescription.value_or(QString()))
                     : std::nullopt;
}

std::optional<RMTrackedFood> ProductDetailsViewModel::record(const Food &food) const
{
    const auto serving = servingIn(food);
    if (!serving)
        return std::nullopt;
    // An entry that is edited keeps its face and all else that its serving doesn't decide.
    RMTrackedFood record =
        m_entry ? *m_entry
                : RMTrackedFood(food, ::mealType(m_mealType), LocalTime::at(day(), Clock::now().time()));
    // Comes last, so that the chosen serving and multiplier replace those the record began with.
    record.apply(*serving, m_multiplier);
    return record;
}

bool ProductDetailsViewModel::addToMeal()
{
    if (!m_serving)
        return false;
    TrackedFoodManager &diary = TrackedFoodManager::shared();
    bool isReplaced = false;
    // The foods are saved within one write(). The first error ends the loop and is passed out
    // through it, so that no event is tracked for a failed write.
    const auto written = diary.write([&]() -> DatabaseResult<> {
        for (const Food &food : std::as_const(m_foods)) {
            const auto entry = record(food);
            if (!entry)
                continue;
            const auto saved = diary.save(*entry, m_entry);
            if (!saved)
                return tl::unexpected(saved.error());
            isReplaced = *saved;
        }
        return {};
    });
    if (!written)
        return false;
    if (isReplaced)
        track(Event::EditIngredientQuantity{.origin = AnalyticsOrigin::ingredientsDetails});
    else if (origin() == AnalyticsOrigin::scan || origin() == AnalyticsOrigin::photo)
        track(Event::AddToMeal{.origin = origin()});
    else
        track(Event::SaveMeal{.origin = origin()});
    return true;
}

bool ProductDetailsViewModel::toggleFavorite()
{
    if (!canBeFavorite())
        return true;
    TrackedFoodManager &diary = TrackedFoodManager::shared();
    // Asks the store itself rather than m_isFavorite. canBeFavorite() has made sure that there is
    // an id to read.
    if (const auto favorite = diary.favoriteMeal(*first().id)) {
        if (!diary.deleteFavoriteMeal(*favorite))
            return false;
        // The flag follows only after the store has succeeded, so a failure leaves the shown state
        // as it was.
        m_isFavorite = false;
    } else if (m_serving) {
        RMTrackedFood food(first(), ::mealType(m_mealType), Clock::now());
        food.apply(*m_serving, m_multiplier);
        if (!diary.saveAsFavoriteMeal(food, origin()))
            return false;
        m_isFavorite = true;
    }
    Q_EMIT changed();
    return true;
}

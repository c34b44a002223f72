/*
 * Holds the typed text and the chosen filters, and keeps the results in step with them. Changes of
 * either end in search(), typing by way of a timer and filters directly. A search asks the
 * service, drops recipes with disliked food from the answer, and hands the rest to show(), which
 * fills the rows and tells the view. Selections are measured against a default that comes from the
 * user's diet: as long as nothing differs from it and no text is set, there is nothing to search
 * for. Each search has a number, so that an answer that comes too late is ignored.
 */
#include "RecipesFilterViewModel.h"

#include "Analytics/Event.h"
#include "Managers/MealsService.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

#include <QCoreApplication>
#include <algorithm>

namespace {

constexpr int typingPause = 300; // milliseconds

// The order is tied to the parameter names in searchQueryItems(), which are matched by position.
constexpr MealFilterType filterTypes[] = {MealFilterType::Category, MealFilterType::Diet,
                                          MealFilterType::PreparationTime, MealFilterType::Energy};

// What an event or a request says of the values; none when none is set.
std::optional<QStringList> texts(const RecipesFilterViewModel::Selection &selection, MealFilterType type,
                                 QString MealFilter::*text)
{
    const QSet<int> chosen = selection.value(type);
    if (chosen.isEmpty())
        return std::nullopt;
    QStringList texts;
    for (const int value : chosen)
        texts.append(MealFilter::of(type, value).*text);
    // A set has no fixed order. Sorted, the same choice gives the same request and the same event.
    texts.sort();
    return texts;
}

} // namespace

RecipesFilterViewModel::RecipesFilterViewModel(QObject *parent) : QObject(parent)
{
    m_typing.setSingleShot(true);
    m_typing.setInterval(typingPause);
    connect(&m_typing, &QTimer::timeout, this, [this] {
        // Blanks around the text don't count: "soup" followed by a space searches nothing new. The
        // view must still be told, since isSearching was true while the timer ran.
        const QString text = m_searchText.trimmed();
        if (text != std::exchange(m_text, text))
            search();
        else
            Q_EMIT resultsChanged();
    });
    // Energy limits in the filter titles depend on the unit. The cards are made anew from what was
    // found, without another request.
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, [this] {
        Q_EMIT selectionChanged();
        m_results.setRows(RecipeCard::cards(m_found.items));
    });
    // What was found for another taste must not stay.
    connect(&MealsService::shared(), &MealsService::changed, this, [this] {
        show({});
        syncDefaultSelection();
        // Needed even if the diet stayed the same, as syncDefaultSelection() then returns without
        // a search. If it did start one, this one takes its place.
        search();
    });
    syncDefaultSelection();
}

RecipesFilterViewModel::~RecipesFilterViewModel()
{
    cancelRunning(m_search);
}

bool RecipesFilterViewModel::isFiltering() const
{
    // Compared with the default and not with an empty selection: for a vegetarian, the vegetarian
    // filter alone is no filtering, but removing it is.
    return m_selection != m_defaultSelection || !m_searchText.trimmed().isEmpty();
}

// --- What is looked for

void RecipesFilterViewModel::setSearchText(const QString &text)
{
    if (text == std::exchange(m_searchText, text))
        return;
    Q_EMIT searchTextChanged();
    Q_EMIT isFilteringChanged();
    // Starting again while it runs puts the search off further. It has to run before
    // resultsChanged is emitted, because isSearching looks at it.
    m_typing.start();
    Q_EMIT resultsChanged();
}

QList<RecipeFilterGroup> RecipesFilterViewModel::groups() const
{
    QList<RecipeFilterGroup> groups;
    for (const MealFilterType type : filterTypes)
        groups.append({int(type), title(type), MealFilter::offered(type), m_selection.value(type).values()});
    return groups;
}

void RecipesFilterViewModel::setSelection(const Selection &selection)
{
    if (selection == std::exchange(m_selection, selection))
        return;
    Q_EMIT selectionChanged();
    Q_EMIT isFilteringChanged();
    search();
}

void RecipesFilterViewModel::toggle(MealFilterType type, int value)
{
    Selection selection = m_selection;
    QSet<int> &chosen = selection[type];
    if (!chosen.remove(value))
        chosen.insert(value);
    // A filter without values must leave the map, or the selection would differ from one that
    // never had it. Switching vegan on and off again thus leads back to where it began.
    if (chosen.isEmpty())
        selection.remove(type);
    setSelection(selection);
}

void RecipesFilterViewModel::clear()
{
    // This removes the diet that was set by default as well, which then counts as filtering.
    setSelection({});
}

void RecipesFilterViewModel::syncDefaultSelection()
{
    Selection now;
    const int diet = UserManager::shared().recipeFilters().diet;
    if (diet == catalogueDiet(UserFoodDiet::vegetarian))
        now[MealFilterType::Diet] = {int(UserFoodDiet::vegetarian)};
    else if (diet == catalogueDiet(UserFoodDiet::vegan))
        now[MealFilterType::Diet] = {int(UserFoodDiet::vegan)};
    const Selection before = std::exchange(m_defaultSelection, now);
    if (before == now)
        return;
    Selection selection = m_selection;
    // The diet follows the settings only while it equals the old default. If the settings go from
    // vegetarian to vegan, a vegetarian filter becomes vegan, but a regular one picked here stays.
    // Other filters are left alone.
    if (selection.value(MealFilterType::Diet) == before.value(MealFilterType::Diet)) {
        selection.remove(MealFilterType::Diet);
        if (!now.isEmpty())
            selection.insert(MealFilterType::Diet, now.value(MealFilterType::Diet));
    }
    // setSelection() would return early here, yet the new default can change whether this
    // selection counts as filtering.
    if (selection == m_selection) {
        Q_EMIT isFilteringChanged();
        return search();
    }
    setSelection(selection);
}

// Vegan with the two shortest times becomes diet=3 and prepAndCookTime=0-15,15-30. Filters without
// values and an empty text are left out.
PublicAPIClient::QueryItems RecipesFilterViewModel::searchQueryItems(const Selection &selection,
                                                                     const QString &market,
                                                                     const QString &text)
{
    PublicAPIClient::QueryItems items{{QStringLiteral("market"), market},
                                      {QStringLiteral("limit"), QStringLiteral("100")}};
    if (!text.isEmpty())
        items.append({QStringLiteral("q"), text});
    static constexpr const char *names[] = {"family", "diet", "prepAndCookTime", "calories"};
    for (size_t i = 0; i < std::size(filterTypes); ++i) {
        if (const auto codes = texts(selection, filterTypes[i], &MealFilter::code))
            items.append({QLatin1String(names[i]), codes->join(u',')});
    }
    return items;
}

// --- What is found

void RecipesFilterViewModel::refresh()
{
    // Otherwise the timer would fire after this search had already taken up the text.
    m_typing.stop();
    m_text = m_searchText.trimmed();
    search();
}

void RecipesFilterViewModel::search()
{
    const int number = ++m_searchNumber; // the answer to an older one is of no use
    cancelRunning(m_search);
    // The number has gone up already, so an answer still on its way can't fill the emptied
    // results. Both flags are reset before show() tells the view.
    if (m_selection == m_defaultSelection && m_text.isEmpty()) {
        m_isSearching = false;
        m_hasFailed = false;
        return show({});
    }
    constexpr bool withProgram = false;
    const PublicAPIRecipeFilters filters = UserManager::shared().recipeFilters(withProgram);
    const auto items = searchQueryItems(m_selection, filters.market, m_text) + filters.exclusionItems();
    m_isSearching = true;
    Q_EMIT resultsChanged();
    m_search = RecipeCollectionsService::shared().search(items);
    // Remembers whether the request named all ingredients to exclude; the answer is judged by
    // this.
    const bool isComplete = !filters.droppedExcludedIngredients;
    m_search.then(this, [this, number, isComplete](NetworkResult<PublicAPIRecipeSummaryList> answer) {
        if (number != m_searchNumber)
            return;
        m_isSearching = false;
        m_hasFailed = !answer;
        if (!answer)
            return fail(answer.error());
        // If it isn't known whether a recipe holds something disliked, it stays only if the
        // request was complete.
        const qsizetype leftOut = answer->items.removeIf([&](const PublicAPIRecipeSummary &recipe) {
            return MealsService::shared().holdsDisliked(recipe.id).value_or(!isComplete);
        });
        // The total counts matches beyond the 100 requested, but only those that arrived can be
        // checked: 120 matches with 4 left out make 116.
        answer->total -= int(leftOut);
        show(*answer);
        report(answer->total);
    });
}

// Keeps the answer so that the cards can be rebuilt when the energy unit changes. The signal comes
// last, when rows and count agree.
void RecipesFilterViewModel::show(const PublicAPIRecipeSummaryList &found)
{
    m_found = found;
    m_results.setRows(RecipeCard::cards(found.items));
    m_resultCount = found.total;
    Q_EMIT resultsChanged();
}

void RecipesFilterViewModel::fail(const NetworkError &error)
{
    // Its text could hold what was searched for.
    qWarning("Recipe search failed: %d", error.code());
    track(Event::RecipesLoadFailed{.sourceScreen = QStringLiteral("search"), .errorCode = error.code()});
    // The failure flag is already set, so the emptied list comes with the text for a failure.
    show({});
}

void RecipesFilterViewModel::report(int total) const
{
    // Of the typed text, the event tells only whether there was one.
    track(Event::SearchRecipes{
        .freeText = !m_text.isEmpty(),
        .category = texts(m_selection, MealFilterType::Category, &MealFilter::reported),
        .diet = texts(m_selection, MealFilterType::Diet, &MealFilter::reported),
        .preparationTime = texts(m_selection, MealFilterType::PreparationTime, &MealFilter::reported),
        .calorieIntake = texts(m_selection, MealFilterType::Energy, &MealFilter::reported),
        .nbResults = total});
}

QString RecipesFilterViewModel::emptyText() const
{
    if (m_hasFailed)
        return qtTrId("recipes_failed_text");
    const QString text = qtTrId("recipes_nothing_found_text");
    return MealsService::shared().isAnyDisliked()
               ? text + QLatin1Char('\n') + qtTrId("recipes_nothing_found_avoided")
               : text;
}

QString RecipesFilterViewModel::buttonTitle() const
{
    if (m_hasFailed)
        return qtTrId("Try again");
    return isFiltering() ? qtTrId("filters.showRecipes", m_resultCount) : qtTrId("filters.showAllRecipes");
}

/*
 * Takes the typed text through a debounce to the food database, and the found foods through an
 * amount editor or a details view into the selection. setQuery() and search() change the state of
 * the search, answer() derives the page from it, and renew() decides when that page is shown.
 * Picking goes through pick(), which all lists share; each list marks its rows by
 * m_selectedResults. m_presentedRow and m_editedFood carry what was opened over to the later call
 * that confirms it.
 */
#include "SearchFoodViewModel.h"

#include "Characters.h"

#include "AddFood/Details/QuantityEditContext.h"
#include "Analytics/Event.h"
#include "Managers/TrackedFoodManager.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"

using namespace std::chrono_literals;

namespace {

constexpr int shortestQuery = 3;
constexpr int mostRecentFoods = 5;

// Each food is converted by the item's constructor, without a serving and with a multiplier of 1.
QList<AnySearchFoodListItem> rows(const QList<Food> &foods)
{
    return QList<AnySearchFoodListItem>(foods.begin(), foods.end());
}

// In the serving and the amount of the last time.
QList<AnySearchFoodListItem> recentlyAdded()
{
    QList<AnySearchFoodListItem> items;
    for (const RMTrackedFood &entry : TrackedFoodManager::shared().recentFoods(mostRecentFoods))
        items.append(
            {entry.food(DataManager::shared().recipes()), entry.ownServing(), entry.servingMultiplier});
    return items;
}

} // namespace

SearchFoodViewModel::SearchFoodViewModel(QObject *parent) : QObject(parent)
{
    NutritionInfosManager::shared().prepare();
    m_recentFoods.setItems(recentlyAdded());
    m_debounce.setSingleShot(true);
    m_debounce.setInterval(300ms);
    // The text is read when the timer fires, so it is the latest one that is searched for.
    connect(&m_debounce, &QTimer::timeout, this, [this] { search(m_query); });
    m_patience.setSingleShot(true);
    m_patience.setInterval(100ms);
    // Waiting is shown only after 100 ms. A faster answer stops this timer in renew(), and the
    // former page is replaced without a flicker.
    connect(&m_patience, &QTimer::timeout, this, [this] {
        m_page = Searching;
        Q_EMIT changed();
    });
    m_page = answer();
}

void SearchFoodViewModel::setSearchTab(SearchFoodTab::Tab tab)
{
    if (tab == m_searchTab)
        return;
    m_searchTab = tab;
    Q_EMIT searchTabChanged();
}

void SearchFoodViewModel::setQuery(const QString &query)
{
    if (query == m_query)
        return;
    m_query = query;
    // A submission was meant for the former text and must not send the user on with the results of
    // this one.
    m_isSubmitted = false;
    // A service elsewhere is asked once the typing pauses; the program's own one after each letter.
    if (isRecentMode() || NutritionInfosManager::shared().isOwnService())
        return search(query);
    // Starting again resets the timer: letters typed at 0 and 200 ms lead to one search, at 500
    // ms.
    m_debounce.start();
    renew();
}

bool SearchFoodViewModel::isRecentMode() const
{
    return Characters::count(m_query) < shortestQuery;
}

// The order matters. Results come before the check for a running search, so those for "app" stay
// while "appl" is being looked up. Only when there are none does the page tell waiting, failure
// and an empty answer apart.
SearchFoodViewModel::Page SearchFoodViewModel::answer() const
{
    if (isRecentMode())
        return m_recentFoods.count() > 0 ? RecentFoods : NoRecentFoods;
    if (m_searchResults.count() > 0)
        return Results;
    if (m_isSearching || m_query != m_debouncedQuery)
        return Searching;
    return m_searchFailed ? SearchFailed : NothingFound;
}

void SearchFoodViewModel::renew()
{
    const Page page = answer();
    if (page != Searching) {
        m_patience.stop();
        m_page = page;
    } else if (m_page != Searching && !m_patience.isActive()) {
        m_patience.start();
    }
    Q_EMIT changed();
}

void SearchFoodViewModel::search(const QString &query)
{
    m_debounce.stop();
    cancelRunning(m_request);
    // Cancelling may come too late for an answer that is already on its way. Such an answer
    // carries a lower number than m_searches and is dropped.
    const int number = ++m_searches;
    m_debouncedQuery = query;
    m_searchFailed = false;
    m_isSearching = Characters::count(query) >= shortestQuery;
    if (m_isSearching) {
        m_request = NutritionInfosManager::shared().search(query);
        m_request.then(this, [this, number](const NetworkResult<QList<Food>> &found) {
            if (number == m_searches)
                finishSearch(found);
        });
    } else {
        // Too short a text sends no request, but the results of the longer one have to go.
        m_searchResults.setItems({});
    }
    renew();
}

void SearchFoodViewModel::finishSearch(const NetworkResult<QList<Food>> &found)
{
    m_isSearching = false;
    m_searchFailed = !found;
    // A failure empties the list as well; otherwise answer() would go on saying Results and never
    // reach SearchFailed.
    m_searchResults.setItems(rows(found.value_or(QList<Food>())));
    renew();
    // The flag is cleared whatever was found, so resultsReady() comes at most once for a
    // submission and not at all for an empty answer.
    if (std::exchange(m_isSubmitted, false) && m_searchResults.count() > 0)
        Q_EMIT resultsReady();
}

void SearchFoodViewModel::submit()
{
    if (isRecentMode())
        return;
    // Whoever submits doesn't wait for the pause: text that hasn't been searched for yet is
    // searched for at once.
    m_debounce.stop();
    if (m_query != m_debouncedQuery)
        search(m_query);
    if (m_isSearching)
        m_isSubmitted = true;
    else if (m_searchResults.count() > 0)
        Q_EMIT resultsReady();
}

void SearchFoodViewModel::pickFirst()
{
    // Null when nothing was found; toggle() then does nothing. A first result that is picked
    // already is opened, because toggle() would take it away.
    const AnySearchFoodListItem *first = m_searchResults.item(0);
    if (first && m_selectedResults.find(first->rowId()))
        open(&m_searchResults, 0);
    else
        toggle(&m_searchResults, 0);
}

// --- Picking

void SearchFoodViewModel::report(const FoodListModel *list) const
{
    // The lists are told apart by their address. Any list other than these two counts as the
    // search.
    track(Event::AddToMeal{.origin = list == &m_recentFoods ? AnalyticsOrigin::recentlyAdded
                                     : list == &m_favorites ? AnalyticsOrigin::savedMeal
                                                            : AnalyticsOrigin::search});
}

void SearchFoodViewModel::pick(const AnySearchFoodListItem &item)
{
    // An item with the same id is replaced, so picking a food again changes its amount instead of
    // adding it twice.
    m_selectedResults.addOrReplace(item);
    Q_EMIT selectionChanged();
    Q_EMIT picked(item.name() + QStringLiteral(", ") + item.subtitle());
}

void SearchFoodViewModel::toggle(FoodListModel *list, int row)
{
    const AnySearchFoodListItem *found = list->item(row);
    if (!found)
        return;
    // A copy, because the pointer leads into the list: if that is the selection itself, the
    // removal below would leave it dangling.
    const AnySearchFoodListItem item = *found;
    if (!m_selectedResults.find(item.rowId())) {
        report(list);
        // An earlier choose() may have left this set, and confirmQuantity() would then add
        // everything at once.
        m_addsAfterEdit = false;
        if (!editQuantity(list, item))
            pick(item);
        return;
    }
    m_selectedResults.toggle(item);
    Q_EMIT selectionChanged();
}

void SearchFoodViewModel::choose(FoodListModel *list, int row)
{
    const AnySearchFoodListItem *item = list->item(row);
    if (!item)
        return;
    if (!m_selectedResults.find(item->rowId())) {
        report(list);
        m_addsAfterEdit = true;
        // The amount is still open, so add() must wait; confirmQuantity() emits it, told by
        // m_addsAfterEdit.
        if (editQuantity(list, *item))
            return;
        pick(*item);
    }
    Q_EMIT add();
}

// --- Details of a food

void SearchFoodViewModel::open(FoodListModel *list, int row)
{
    const AnySearchFoodListItem *item = list->item(row);
    if (!item)
        return;
    // Kept for pickFood(), which puts the result back under this id.
    m_presentedRow = item->rowId();
    if (const AnySearchFoodListItem *picked = m_selectedResults.find(m_presentedRow))
        item = picked; // in the amount chosen for it
    if (const auto portion = item->portion())
        return present(QVariant::fromValue(*portion));
    // A food without any known serving is handed over bare, with no amount.
    if (item->food())
        return present(QVariant::fromValue(*item->food()));
    // A favourite that comes down to a single food opens as that food, in the serving and
    // multiplier of the favourite. Only the others open as a meal.
    if (const auto food = item->favoriteMeal()->singleFood(DataManager::shared().recipes())) {
        const RMFavoriteFood &favorite = item->favoriteMeal()->favoriteFoods.constFirst();
        return present(QVariant::fromValue(
            ProductDetailsResult{*food, favorite.ownServing(), favorite.servingMultiplier}));
    }
    m_presentedFavoriteMeal = QVariant::fromValue(*item->favoriteMeal());
    Q_EMIT presentedChanged();
}

void SearchFoodViewModel::present(const QVariant &food)
{
    m_presentedFood = food;
    Q_EMIT presentedChanged();
}

void SearchFoodViewModel::pickFood(const ProductDetailsResult &result)
{
    // A favourite's food has an id of its own. Without inRow() it would be picked beside the
    // favourite instead of replacing it.
    pick(AnySearchFoodListItem(result.food, result.serving, result.multiplier).inRow(m_presentedRow));
}

void SearchFoodViewModel::pickFavoriteMeal(const QVariant &meal)
{
    pick(meal.value<RMFavoriteMeal>());
}

void SearchFoodViewModel::closePresented()
{
    m_presentedFood.clear();
    m_presentedFavoriteMeal.clear();
    Q_EMIT presentedChanged();
    // There it may have become a favourite, have changed, or have ceased to be one.
    m_favorites.reload();
    renewPickedFavorites();
}

// Picked favourites are exchanged for their present version, and those no longer in m_favorites
// drop out of the selection. Foods stay as they are, even one that was put in a favourite's row.
// The new list is gathered first because the old one is being read.
void SearchFoodViewModel::renewPickedFavorites()
{
    QList<AnySearchFoodListItem> picked;
    for (const AnySearchFoodListItem &item : m_selectedResults.items()) {
        const AnySearchFoodListItem *now = item.favoriteMeal() ? m_favorites.find(item.rowId()) : &item;
        if (now)
            picked.append(*now);
    }
    m_selectedResults.setItems(picked);
    Q_EMIT selectionChanged();
}

// --- Choosing an amount

bool SearchFoodViewModel::editQuantity(const FoodListModel *list, const AnySearchFoodListItem &item)
{
    // What was eaten before is eaten again in the same serving.
    if (list != &m_searchResults)
        return false;
    // Only foods are ever put into m_searchResults, so food() isn't null here.
    m_editedFood = *item.food();
    const auto serving = m_editedFood.defaultServing();
    if (!serving) {
        m_presentedRow = item.rowId();
        present(QVariant::fromValue(m_editedFood)); // which asks for the servings
        return true;
    }
    m_quantityEdit = QVariant::fromValue(
        QuantityEditContext(item.rowId(), m_editedFood.servings, serving, serving->quantity(1)));
    preview(item);
    Q_EMIT quantityEditChanged();
    return true;
}

AnySearchFoodListItem SearchFoodViewModel::edited(const QVariant &serving, double quantity) const
{
    const auto chosen = serving.value<FoodServing>();
    // The quantity counts in the chosen serving's own measure; that serving turns it into the
    // multiplier which the item stores.
    return {m_editedFood, chosen, chosen.multiplier(quantity)};
}

void SearchFoodViewModel::previewQuantity(const QVariant &serving, double quantity)
{
    preview(edited(serving, quantity));
}

void SearchFoodViewModel::preview(const AnySearchFoodListItem &item)
{
    m_editedText = item.subtitle();
    m_searchResults.setPreview(SearchFoodRowPreview{item.rowId(), m_editedText});
    Q_EMIT editedTextChanged();
}

void SearchFoodViewModel::confirmQuantity(const QVariant &serving, double quantity)
{
    // Without an open editor there is nothing to confirm, so a second confirmation neither picks
    // nor adds again.
    if (!m_quantityEdit.isValid())
        return;
    // Picked before the preview is taken away: the row passes straight to the chosen amount and
    // doesn't fall back to the default one in between. add() comes last, when the selection holds
    // the food.
    pick(edited(serving, quantity));
    closeQuantityEdit();
    if (m_addsAfterEdit)
        Q_EMIT add();
}

void SearchFoodViewModel::closeQuantityEdit()
{
    if (!m_quantityEdit.isValid())
        return;
    m_searchResults.setPreview({});
    m_quantityEdit.clear();
    Q_EMIT quantityEditChanged();
}

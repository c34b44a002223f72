#include "SearchFoodViewModel.h"

#include "Characters.h"

#include "Analytics/Event.h"
#include "Managers/TrackedFoodManager.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"

using namespace std::chrono_literals;

namespace {

constexpr int shortestQuery = 3;
constexpr int mostRecentFoods = 5;

QList<AnySearchFoodListItem> rows(const QList<Food> &foods)
{
    return QList<AnySearchFoodListItem>(foods.begin(), foods.end());
}

} // namespace

SearchFoodViewModel::SearchFoodViewModel(QObject *parent) : QObject(parent)
{
    m_recentFoods.setItems(rows(TrackedFoodManager::shared().recentFoods(mostRecentFoods)));
    m_debounce.setSingleShot(true);
    m_debounce.setInterval(300ms);
    connect(&m_debounce, &QTimer::timeout, this, [this] { search(m_query); });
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
    m_isSubmitted = false;
    m_debounce.start();
    Q_EMIT changed();
}

bool SearchFoodViewModel::isRecentMode() const
{
    return Characters::count(m_query) < shortestQuery;
}

SearchFoodViewModel::Page SearchFoodViewModel::page() const
{
    if (isRecentMode())
        return m_recentFoods.count() > 0 ? RecentFoods : NoRecentFoods;
    if (m_searchResults.count() > 0)
        return Results;
    if (m_isSearching || m_query != m_debouncedQuery)
        return Searching;
    return m_searchFailed ? SearchFailed : NothingFound;
}

void SearchFoodViewModel::search(const QString &query)
{
    m_debounce.stop();
    cancelRunning(m_request);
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
        m_searchResults.setItems({});
    }
    Q_EMIT changed();
}

void SearchFoodViewModel::finishSearch(const NetworkResult<QList<Food>> &found)
{
    m_isSearching = false;
    m_searchFailed = !found;
    m_searchResults.setItems(rows(found.value_or(QList<Food>())));
    Q_EMIT changed();
    if (std::exchange(m_isSubmitted, false) && m_searchResults.count() > 0)
        Q_EMIT resultsReady();
}

void SearchFoodViewModel::submit()
{
    if (isRecentMode())
        return;
    m_debounce.stop();
    if (m_query != m_debouncedQuery)
        search(m_query);
    if (m_isSearching)
        m_isSubmitted = true;
    else if (m_searchResults.count() > 0)
        Q_EMIT resultsReady();
}

void SearchFoodViewModel::toggle(FoodListModel *list, int row)
{
    const AnySearchFoodListItem *item = list->item(row);
    if (!item)
        return;
    if (list != &m_selectedResults && !m_selectedResults.find(item->rowId())) {
        track(Event::AddToMeal{.origin = list == &m_recentFoods ? AnalyticsOrigin::recentlyAdded
                                         : list == &m_favorites ? AnalyticsOrigin::savedMeal
                                                                : AnalyticsOrigin::search});
    }
    m_selectedResults.toggle(AnySearchFoodListItem(*item));
}

void SearchFoodViewModel::choose(FoodListModel *list, int row)
{
    const AnySearchFoodListItem *item = list->item(row);
    if (!item)
        return;
    if (!m_selectedResults.find(item->rowId()))
        toggle(list, row);
    Q_EMIT add();
}

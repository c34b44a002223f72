/*
 * Fills the recipes' start page from a snapshot of collections, cached or fetched. refresh
 * compares the user's filters with those last used, shows what is at hand and fetches if that is
 * stale. An answer passes through take and apply to show, which puts the advent section first,
 * sifts the collections and picks the recipe of the day. m_filters has to be set before fetch, and
 * m_fetchNumber tells a current answer from an outdated one.
 */
#include "RecipesHomeViewModel.h"

#include "DailyPick.h"

#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "Analytics/Event.h"
#include "Managers/MealsService.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "system/Application/AppLifecycle.h"

#include <QMap>

namespace {

// Seconds, that is fifteen minutes.
constexpr qint64 freshSeconds = 900;
// A collection of which less is left isn't shown.
constexpr qsizetype fewestRecipes = 3;

// While it runs, the advent calendar; afterwards what was unlocked in it.
std::optional<CuratedRecipeSection> adventSection()
{
    const auto &advent = AdventCalendarStore::shared();
    const auto recipes = RecipeCard::cards(advent.unlockedRecipes());
    // Past this line the calendar is running or has unlocked recipes; its collection is read below
    // on that condition.
    if (!advent.isAvailable() && recipes.isEmpty())
        return std::nullopt;
    const PublicAPICollection &collection = advent.calendar()->collection;
    return CuratedRecipeSection{collection.id, RMLocalizedString::preferredName(collection.names),
                                advent.isAvailable() ? QList<RecipeCard>() : recipes, advent.isAvailable()};
}

// Its recipes are presents that are still wrapped.
bool isAdventCalendar(const PublicAPICollection &collection)
{
    return collection.event == QStringLiteral("advent-calendar");
}

} // namespace

RecipesHomeViewModel::RecipesHomeViewModel(QObject *parent) : QObject(parent)
{
    const auto look = [this] { refresh(); };
    connect(&AppLifecycle::shared(), &AppLifecycle::didBecomeActive, this, look);
    connect(&MealsService::shared(), &MealsService::changed, this, look); // another taste, or another day
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &RecipesHomeViewModel::show);
    connect(&AdventCalendarStore::shared(), &AdventCalendarStore::changed, this, &RecipesHomeViewModel::show);

    // Once a run is enough.
    static bool isPruned = false;
    // exchange yields the old value and sets the new one, so only the first object of this class
    // gets in. The queued call runs later from the event loop and doesn't hold up the constructor.
    if (!std::exchange(isPruned, true))
        QMetaObject::invokeMethod(
            &RecipeCollectionsService::shared(), [] { RecipeCollectionsService::shared().pruneCache(); },
            Qt::QueuedConnection);
}

RecipesHomeViewModel::~RecipesHomeViewModel()
{
    cancelRunning(m_fetch);
}

bool RecipesHomeViewModel::isFresh() const
{
    if (!m_snapshot)
        return false;
    // At 899 seconds the snapshot is still fresh, at 900 no longer. A negative age, from a clock
    // since set back, counts as stale.
    const qint64 age = m_snapshot->fetchedAt.secsTo(Clock::now());
    return age >= 0 && age < freshSeconds; // a clock that was wrong is no reason to wait
}

void RecipesHomeViewModel::refresh(bool force)
{
    AdventCalendarStore::shared().refresh();
    const PublicAPIRecipeFilters filters = UserManager::shared().recipeFilters();
    if (filters != m_filters) {
        m_filters = filters;
        // Cancelling alone might come too late for an answer already on its way; the new number
        // makes fetch's handler ignore it.
        ++m_fetchNumber; // an answer for the old ones is of no use
        cancelRunning(m_fetch);
        // Without this the check at the end would take the cancelled request for a running one and
        // not fetch for the new filters.
        setRefreshing(false);
        if (filters.droppedExcludedIngredients && filters.excludedIngredients.isEmpty())
            qWarning("Recipes home: the food program's and aversions' ingredients exceed the API's "
                     "excludeIngredients cap and were not sent");
        // Replaces the snapshot even when nothing is cached, so that recipes chosen for the former
        // filters don't stay. A cached one that is fresh enough spares the request.
        apply(RecipeCollectionsService::shared().cachedCollections(filters));
    } else {
        // Shown again even with the same filters, as the day may have changed and with it the
        // daily recipe.
        show();
    }
    if (!m_isRefreshing && (force || !isFresh()))
        fetch();
}

void RecipesHomeViewModel::fetch()
{
    setRefreshing(true);
    m_fetch = RecipeCollectionsService::shared().fetchCollections(*m_filters);
    // The handler keeps the number of its own request: if that was 4 and the count has since gone
    // to 5, the answer is dropped.
    m_fetch.then(this, [this, number = ++m_fetchNumber](const NetworkResult<Snapshot> &answer) {
        if (number == m_fetchNumber)
            take(answer);
    });
}

void RecipesHomeViewModel::take(const NetworkResult<Snapshot> &answer)
{
    if (answer) {
        apply(*answer);
    } else {
        qWarning("Recipe collections failed to load: %ls", qUtf16Printable(answer.error().message));
        track(Event::RecipesLoadFailed{.sourceScreen = QStringLiteral("recipes tab"),
                                       .errorCode = answer.error().code()});
        // What is there stays.
        if (!m_snapshot) {
            m_state = Failed;
            Q_EMIT changed();
        }
    }
    // Comes last, so that the new content or the failure is in place when the end of refreshing is
    // announced.
    setRefreshing(false);
}

void RecipesHomeViewModel::setRefreshing(bool refreshing)
{
    if (refreshing == std::exchange(m_isRefreshing, refreshing))
        return;
    // A new try after a failure goes back to loading, so the error doesn't stay up meanwhile.
    if (refreshing && m_state == Failed) {
        m_state = Loading;
        Q_EMIT changed();
    }
    Q_EMIT isRefreshingChanged();
}

void RecipesHomeViewModel::apply(const std::optional<Snapshot> &snapshot)
{
    m_snapshot = snapshot;
    // No snapshot means loading, not failure: refresh goes on to fetch in that case.
    m_state = snapshot ? Ready : Loading;
    show();
}

void RecipesHomeViewModel::show()
{
    QList<CuratedRecipeSection> sections;
    if (const auto advent = adventSection())
        sections.append(*advent);
    // Sifted once and used for both the sections and the daily recipe, so a recipe left out of the
    // one can't turn up in the other.
    const QList<PublicAPICollection> collections = suitableCollections();
    for (const PublicAPICollection &collection : collections)
        sections.append({collection.id, RMLocalizedString::preferredName(collection.names),
                         RecipeCard::cards(collection.recipes), false});
    m_sections.setRows(sections);
    const auto daily = pickDailyRecipe(collections);
    m_dailyRecipe = daily ? std::optional(RecipeCard(*daily)) : std::nullopt;
    Q_EMIT changed();
}

// The service was told what to leave out, unless that was too much.
QList<PublicAPICollection> RecipesHomeViewModel::suitableCollections() const
{
    QList<PublicAPICollection> collections;
    // A copy, since recipes are removed from it while the snapshot has to stay whole for the next
    // time.
    for (PublicAPICollection collection :
         m_snapshot ? m_snapshot->collections : QList<PublicAPICollection>()) {
        // It has its own section, made by adventSection.
        if (isAdventCalendar(collection))
            continue;
        // Where it isn't known whether a recipe holds something avoided, it goes only if the
        // service wasn't told of all exclusions.
        const qsizetype leftOut = collection.recipes.removeIf([this](const PublicAPIRecipeSummary &recipe) {
            return MealsService::shared().holdsAvoided(recipe.id).value_or(
                m_filters->droppedExcludedIngredients);
        });
        // Only a collection that lost recipes has to reach the minimum: one of five that loses
        // three is dropped, while one that had two from the start stays.
        if (leftOut == 0 || collection.recipes.size() >= fewestRecipes)
            collections.append(collection);
    }
    return collections;
}

// From the collections of these days, if there are any; else from all.
std::optional<PublicAPIRecipeSummary>
RecipesHomeViewModel::pickDailyRecipe(const QList<PublicAPICollection> &collections) const
{
    const QDate today = Clock::today();
    // Sorted by id, so the same recipes give the same pick in whatever order the collections
    // arrive.
    QMap<int, PublicAPIRecipeSummary> all; // by their ids, each once
    QMap<int, PublicAPIRecipeSummary> featured;
    for (const PublicAPICollection &collection : collections) {
        for (const PublicAPIRecipeSummary &recipe : collection.recipes) {
            if (!all.contains(recipe.id))
                all.insert(recipe.id, recipe);
            if (collection.isFeatured(today) && !featured.contains(recipe.id))
                featured.insert(recipe.id, recipe);
        }
    }
    const QList<PublicAPIRecipeSummary> candidates = (featured.isEmpty() ? all : featured).values();
    // The place depends on the number of candidates as well as on the day, so a changed selection
    // can change the pick within a day. Without candidates there is no place and no daily recipe.
    const auto place = dailyTurn(size_t(candidates.size()), today);
    return place ? std::optional(candidates.at(qsizetype(*place))) : std::nullopt;
}

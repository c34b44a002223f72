/*
 * Turns deep links and calls from QML into a selected tab or a request for the add-food sheet.
 * followDeepLink() runs at construction, for each opened link and when the splash screen is
 * dismissed; it reads the latest link afresh, so one that came too early is picked up by a later
 * run.
 */
#include "TabCoordinatorViewModel.h"

#include "Views/SplashState.h"

#include "Analytics/Event.h"
#include "Managers/DraftedFoodManager.h"
#include "Views/AddFoodBehavior.h"

TabCoordinatorViewModel::TabCoordinatorViewModel(QObject *parent)
    : SheetCoordinator(parent), m_hasUnloggedFood(DraftedFoodManager::shared().hasDrafts())
{
    connect(&DeepLinkManager::shared(), &DeepLinkManager::deepLinkOpened, this,
            &TabCoordinatorViewModel::followDeepLink);
    connect(&SplashState::shared(), &SplashState::dismissed, this, &TabCoordinatorViewModel::followDeepLink);
    followDeepLink();
}

void TabCoordinatorViewModel::followDeepLink()
{
    const auto &path = DeepLinkManager::shared().latest();
    if (!path || !SplashState::shared().isDismissed())
        return;
    using Tab = DeepLinkManager::DeepLinkPath::Tab;
    switch (path->tab) {
    case Tab::home:
        return select(Home);
    case Tab::program:
        select(Recipes);
        // Counted even when the recipes are already shown and select() returned early, so a
        // repeated link still sends a signal.
        ++m_mealPlanLinks;
        Q_EMIT mealPlanLinksChanged();
        return;
    case Tab::recipes:
        return select(Recipes);
    case Tab::profile:
        return select(Profile);
    }
}

void TabCoordinatorViewModel::select(TabValue tab)
{
    // Choosing the shown tab again neither signals nor tracks; as Home is the initial value, a
    // first link to it isn't tracked.
    if (tab == m_selectedTab)
        return;
    m_selectedTab = tab;
    Q_EMIT selectedTabChanged();
    switch (tab) {
    case Home:
        return track(Event::OpenJournalTab{});
    case Recipes:
        return track(Event::OpenRecipesTab{});
    case Profile:
        return track(Event::OpenProfileTab{});
    }
}

void TabCoordinatorViewModel::addFood(AddFoodMethod::Method method)
{
    show(QStringLiteral("addFood"), {{QStringLiteral("behavior"), int(AddFoodBehavior::ResultConfirmation)},
                                     {QStringLiteral("method"), int(method)},
                                     {QStringLiteral("origin"), QStringLiteral("main button")}});
}

void TabCoordinatorViewModel::reviewFood()
{
    // Read from the drafts at construction only; nothing in this class sets it again.
    m_hasUnloggedFood = false;
    Q_EMIT hasUnloggedFoodChanged();
    show(QStringLiteral("addFood"), {{QStringLiteral("behavior"), int(AddFoodBehavior::DraftReview)},
                                     {QStringLiteral("origin"), QStringLiteral("main button")}});
}

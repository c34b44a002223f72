#pragma once

#include "DeepLinkManager.h"

#include "Views/AddFoodMethod.h"
#include "Views/Routes/SheetCoordinator.h"

// Which tab is shown, and the sheet over all of them. Deep links choose tabs once the splash screen is gone;
// of several that came before, the last one counts.
class TabCoordinatorViewModel : public SheetCoordinator
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(TabValue selectedTab READ selectedTab NOTIFY selectedTabChanged)
    // Foods wait for their review since the last time.
    Q_PROPERTY(bool hasUnloggedFood MEMBER m_hasUnloggedFood NOTIFY hasUnloggedFoodChanged)
    // How often a link to the meal plan was opened; it lies in the recipes.
    Q_PROPERTY(int mealPlanLinks MEMBER m_mealPlanLinks NOTIFY mealPlanLinksChanged)
public:
    enum TabValue { Home, Recipes, Profile };
    Q_ENUM(TabValue)

    explicit TabCoordinatorViewModel(QObject *parent = nullptr);

    TabValue selectedTab() const { return m_selectedTab; }
    Q_INVOKABLE void select(TabCoordinatorViewModel::TabValue tab);

    Q_INVOKABLE void addFood(AddFoodMethod::Method method);
    Q_INVOKABLE void reviewFood();

Q_SIGNALS:
    void selectedTabChanged();
    void mealPlanLinksChanged();
    void hasUnloggedFoodChanged();

private:
    void followDeepLink();

    TabValue m_selectedTab = Home;
    int m_mealPlanLinks = 0;
    bool m_hasUnloggedFood;
};

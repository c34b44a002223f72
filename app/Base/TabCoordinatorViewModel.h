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
public:
    enum TabValue { Home, Recipes, Profile };
    Q_ENUM(TabValue)

    explicit TabCoordinatorViewModel(QObject *parent = nullptr);

    TabValue selectedTab() const { return m_selectedTab; }
    Q_INVOKABLE void select(TabCoordinatorViewModel::TabValue tab);

    Q_INVOKABLE void addFood(AddFoodMethod::Method method);

Q_SIGNALS:
    void selectedTabChanged();

private:
    void followDeepLink();

    TabValue m_selectedTab = Home;
};

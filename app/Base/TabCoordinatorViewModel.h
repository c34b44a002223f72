#pragma once

#include "DeepLinkManager.h"

#include "AddFood/AddFoodMethod.h"

#include <QQmlEngine>
#include <QVariant>

// Which tab is shown, and the way to add food that the plus button was asked for. Deep links choose tabs
// once the splash screen is gone; of several that came before, the last one counts.
class TabCoordinatorViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(TabValue selectedTab READ selectedTab NOTIFY selectedTabChanged)
    // The add-food flow is open while there is one.
    Q_PROPERTY(QVariant addFoodMethod READ addFoodMethod NOTIFY addFoodMethodChanged)
public:
    enum TabValue { Home, Recipes, Profile };
    Q_ENUM(TabValue)

    explicit TabCoordinatorViewModel(QObject *parent = nullptr);

    TabValue selectedTab() const { return m_selectedTab; }
    Q_INVOKABLE void select(TabCoordinatorViewModel::TabValue tab);

    QVariant addFoodMethod() const { return m_addFoodMethod; }
    Q_INVOKABLE void addFood(AddFoodMethod::Method method);
    Q_INVOKABLE void finishAddingFood();

Q_SIGNALS:
    void selectedTabChanged();
    void addFoodMethodChanged();

private:
    void followDeepLink();

    TabValue m_selectedTab = Home;
    QVariant m_addFoodMethod;
};

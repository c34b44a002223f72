#pragma once

#include "AddFood/AddFoodMethod.h"

#include <QDate>
#include <QObject>
#include <QQmlEngine>

// What a sheet over home shows. Another identity replaces the sheet that is open.
struct HomeSheetDestination
{
    Q_GADGET
    QML_VALUE_TYPE(homeSheetDestination)
    Q_PROPERTY(QString id READ id)
    Q_PROPERTY(int kind MEMBER kind)
    Q_PROPERTY(QDate day MEMBER day)
    Q_PROPERTY(int mealType MEMBER mealType)
    Q_PROPERTY(AddFoodMethod::Method method MEMBER method)
    Q_PROPERTY(qint64 trackedFoodId MEMBER trackedFoodId)

public:
    int kind = 0; // HomeCoordinator::Kind
    QDate day = {};
    int mealType = 0;
    AddFoodMethod::Method method = AddFoodMethod::SearchFood;
    qint64 trackedFoodId = 0; // the row of the diary

    QString id() const;
};

// The one sheet over home. The day of a sheet is the one that home shows when it opens.
class HomeCoordinator : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariant sheet READ sheet NOTIFY sheetChanged)

public:
    enum Kind { AddActivity, AddFood, AddFoodToJournal, AddWater, ActivityList, ProductDetails, MealRecap };
    Q_ENUM(Kind)

    using QObject::QObject;

    QVariant sheet() const { return m_sheet; }

    Q_INVOKABLE void showAddActivity() { show({.kind = AddActivity}); }
    Q_INVOKABLE void showActivityList() { show({.kind = ActivityList}); }
    Q_INVOKABLE void showAddWater() { show({.kind = AddWater}); }
    Q_INVOKABLE void showAddFood(int mealType, AddFoodMethod::Method method);
    Q_INVOKABLE void showAddFoodToJournal(AddFoodMethod::Method method);
    Q_INVOKABLE void showProductDetails(qint64 trackedFoodId);
    Q_INVOKABLE void showMealRecap(int mealType);
    Q_INVOKABLE void closeSheet();

Q_SIGNALS:
    void sheetChanged();

private:
    void show(HomeSheetDestination destination);

    QVariant m_sheet;
};

#pragma once

#include "Search/SearchFoodViewModel.h"

#include "Views/AddFoodBehavior.h"
#include "Views/AddFoodMethod.h"

#include <QDate>

// One run of the add-food flow, from the method that was chosen to foods in the diary.
class AddFoodCoordinator : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(AddFoodBehavior::Behavior behavior MEMBER m_behavior)
    Q_PROPERTY(AddFoodMethod::Method method MEMBER m_method)
    Q_PROPERTY(int mealType MEMBER m_mealType) // of StraightToMeal, like the day
    Q_PROPERTY(QDate day MEMBER m_day)
    Q_PROPERTY(QString origin MEMBER m_origin) // the text of an AnalyticsOrigin

public:
    using QObject::QObject;

    // What the user picked is logged, or waits for its review.
    Q_INVOKABLE void handle(SearchFoodViewModel *search) { handle(search->selectedResults()->items()); }
    void handle(const QList<AnySearchFoodListItem> &items);

Q_SIGNALS:
    // The picked foods are drafts now.
    void drafted();
    // Nothing was stored.
    void writeFailed();
    // The run is over; sent once.
    void dismiss();

private:
    void draft(const QList<AnySearchFoodListItem> &items);
    void log(const QList<AnySearchFoodListItem> &items, MealType meal, const QDate &day);

    AddFoodBehavior::Behavior m_behavior = AddFoodBehavior::ResultConfirmation;
    AddFoodMethod::Method m_method = AddFoodMethod::SearchFood;
    int m_mealType = 0;
    QDate m_day;
    QString m_origin;
    bool m_isOver = false;
};

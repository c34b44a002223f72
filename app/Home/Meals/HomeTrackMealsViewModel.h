#pragma once

#include "HomeTrackMealItem.h"
#include "TovuUtils/Soon.h"

class HealthKitManager;
class TrackedFoodManager;

// The diary of the selected day, one item for each meal, and what can be done with its foods. Each change is
// looked up and answers whether it was stored; a food that is gone meanwhile is left alone.
class HomeTrackMealsViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<HomeTrackMealItem *> meals READ meals CONSTANT)

public:
    explicit HomeTrackMealsViewModel(QObject *parent = nullptr);

    const QList<HomeTrackMealItem *> &meals() const { return m_meals; }

    Q_INVOKABLE bool saveAsFavorite(qint64 foodId);
    Q_INVOKABLE bool changeMealType(qint64 foodId, int mealType);
    Q_INVOKABLE bool remove(qint64 foodId);

private:
    void reload();
    const RMTrackedFood *find(qint64 foodId) const;

    HealthKitManager &m_health;
    TrackedFoodManager &m_diary;
    QList<HomeTrackMealItem *> m_meals;
    std::vector<RMTrackedFood> m_foods;
    // Several changes at once load the day once.
    Soon m_reload{[this] { reload(); }};
};

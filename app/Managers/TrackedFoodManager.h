#pragma once

#include "DataManager.h"

#include "Analytics/AnalyticsOrigin.h"
#include "Models/Diary/RMFavoriteMeal.h"

#include <QTimer>
#include <map>

// A meal of a day in which foods were added, changed or removed.
struct TrackedFoodChange
{
    QDate date;
    MealType mealType = MealType::breakfast;

    std::strong_ordering operator<=>(const TrackedFoodChange &) const = default;
};

// The only writer of the food diary. With every change it brings the meal's total in the daily records up to
// date: both are stored, or neither is. Foods are looked up again by their row id; one that is gone is left
// alone.
class TrackedFoodManager : public QObject, public Shared<TrackedFoodManager>
{
    Q_OBJECT
public:
    explicit TrackedFoodManager(DataManager &data, QObject *parent = nullptr);

    // In the order in which they were logged.
    DatabaseResult<std::vector<RMTrackedFood>> foods(const QDate &day,
                                                     std::optional<MealType> meal = {}) const;

    // Logs the food on its day at the present time. The same food in the same serving grows instead; answers
    // what the diary holds then.
    DatabaseResult<RMTrackedFood> add(RMTrackedFood food);
    // Gives the food's values to the entry that is edited; without one, to the same food of that meal and
    // day, whatever its serving. True when an entry took them, false when the food is new in the meal.
    DatabaseResult<bool> save(RMTrackedFood food, const std::optional<RMTrackedFood> &replacing = {});
    DatabaseResult<> move(const RMTrackedFood &food, MealType meal);
    DatabaseResult<> update(const RMTrackedFood &food, double servingMultiplier);
    DatabaseResult<> remove(const RMTrackedFood &food);

    // All that `change` does to the diary happens together or not at all; signals follow at the end.
    DatabaseResult<> write(const std::function<DatabaseResult<>()> &change);

    // Favourites, newest first.
    QList<RMFavoriteMeal> allFavoriteMeals() const;
    QList<RMFavoriteMeal> favoriteMeals(MealType meal) const; // lunch and dinner share theirs
    std::optional<RMFavoriteMeal>
    favoriteMeal(const QString &foodId) const; // the one that is this food alone
    qint64 favoriteMealsCount() const;
    DatabaseResult<> saveAsFavoriteMeal(const RMTrackedFood &food, AnalyticsOrigin origin);
    DatabaseResult<> upsert(RMFavoriteMeal meal); // replaces the one with its id
    DatabaseResult<> deleteFavoriteMeal(const RMFavoriteMeal &meal);

    // What was eaten last, each food once.
    QList<Food> recentFoods(int limit) const;

Q_SIGNALS:
    // At once, for each meal that changed.
    void diaryChanged(const TrackedFoodChange &change);
    // For screens that load the whole day anew: the last of a burst of changes.
    void trackedFoodDidChange(const TrackedFoodChange &change);
    // A food was logged; editing one is silent.
    void trackedFoodAdded(const QDateTime &loggedDate);

private:
    DatabaseResult<std::optional<RMTrackedFood>> stored(const RMTrackedFood &food) const;
    DatabaseResult<> store(RMTrackedFood &food);
    DatabaseResult<> erase(const RMTrackedFood &food);
    DatabaseResult<> edit(const RMTrackedFood &food, const std::function<void(RMTrackedFood &)> &change);

    void noteChange(const RMTrackedFood &food);
    DatabaseResult<> settleChanges();
    DatabaseResult<> settleEarlierMeals();
    // Stores what the foods of the meal add up to.
    DatabaseResult<> settle(const TrackedFoodChange &meal, const QDateTime &moment);

    QList<RMFavoriteMeal> favoriteMeals(const Where &condition) const;

    DataManager &m_data;
    Database &m_diary;

    // Of the write that is open: the meals it changed, each with the moment of a food, and what it logged.
    bool m_isWriting = false;
    std::map<TrackedFoodChange, QDateTime> m_changes;
    std::vector<QDateTime> m_logged;
    // Whether the totals of all earlier writes are stored.
    bool m_isSettled = true;

    TrackedFoodChange m_lastChange;
    QTimer m_debounce;
};

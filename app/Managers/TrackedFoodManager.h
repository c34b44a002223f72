#pragma once

#include "MealTotals.h"
#include "UserManager.h"

#include "Analytics/AnalyticsOrigin.h"
#include "Models/Diary/RMFavoriteMeal.h"

#include <QTimer>

struct HomeDashboardPreviewValues;

// The only writer of the food diary. With every change it brings the meal's total in the daily records up to
// date: both are stored, or neither is. Foods are looked up again by their row id; one that is gone is left
// alone.
class TrackedFoodManager : public QObject, public Shared<TrackedFoodManager>
{
    Q_OBJECT

public:
    TrackedFoodManager(DataManager &data, HealthKitManager &health, UserManager &user,
                       QObject *parent = nullptr);

    // What was eaten on the selected day, in kilocalories and grams.
    int dailyCaloriesEaten() const { return whole(m_eaten.calories); }
    int dailyCarbsEaten() const { return whole(m_eaten.carbs); }
    int dailyProteinEaten() const { return whole(m_eaten.protein); }
    int dailyFatEaten() const { return whole(m_eaten.fat); }
    // Not rounded yet, for other units.
    double dailyEnergyEaten() const { return m_eaten.calories; }
    // What the day's calorie target leaves to each macronutrient, in grams.
    int dailyCarbsNeeds() const { return whole(m_needs.carbs); }
    int dailyProteinNeeds() const { return whole(m_needs.protein); }
    int dailyFatNeeds() const { return whole(m_needs.fat); }
    // Shows a made-up day until the diary or the selected day changes.
    void publishPreviewTotals(const HomeDashboardPreviewValues &values);

    // In the order in which they were logged.
    DatabaseResult<std::vector<RMTrackedFood>> foods(const QDate &day,
                                                     std::optional<MealType> meal = {}) const;
    // An entry as it is now; none when it is gone.
    DatabaseResult<std::optional<RMTrackedFood>> entry(qint64 rowId) const;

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
    // A food that is a favourite already stays as it is kept.
    DatabaseResult<> saveAsFavoriteMeal(const RMTrackedFood &food, AnalyticsOrigin origin);
    DatabaseResult<> upsert(RMFavoriteMeal meal); // replaces the one with its id
    DatabaseResult<> deleteFavoriteMeal(const RMFavoriteMeal &meal);

    // What was eaten last, each food once: its last entry, in the amount that was logged last.
    QList<RMTrackedFood> recentFoods(int limit) const;

Q_SIGNALS:
    void dailyTotalsChanged();
    void dailyNeedsChanged();
    // At once, for each meal that changed.
    void diaryChanged(const TrackedFoodChange &change);
    // For screens that load the whole day anew: the last of a burst of changes.
    void trackedFoodDidChange(const TrackedFoodChange &change);
    // A food was logged; editing one is silent.
    void trackedFoodAdded(const QDateTime &loggedDate);

private:
    // As a meal's figures are rounded, so that a day of one meal says the same.
    static int whole(double value);
    void refreshDailyTotals();
    void refreshDailyNeeds();

    DatabaseResult<> store(RMTrackedFood &food);
    DatabaseResult<> erase(const RMTrackedFood &food);
    DatabaseResult<> edit(const RMTrackedFood &food, const std::function<void(RMTrackedFood &)> &change);

    void noteChange(const RMTrackedFood &food);
    QList<RMFavoriteMeal> favoriteMeals(const Where &condition) const;

    DataManager &m_data;
    Database &m_diary;
    MealTotals m_totals;
    HealthKitManager &m_health;
    UserManager &m_user;
    Nutrients m_eaten;
    Nutrients m_needs;

    // Of the write that is open: the meals it changed, each with the moment of a food, which of them it
    // changed last, and what it logged.
    bool m_isWriting = false;
    std::map<TrackedFoodChange, QDateTime> m_changes;
    TrackedFoodChange m_latest;
    std::vector<QDateTime> m_logged;

    TrackedFoodChange m_lastChange;
    QTimer m_debounce;
};

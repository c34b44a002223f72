#pragma once

#include "TrackedFoodManager.h"

// Foods that were found or chosen and wait for their review. They outlive the review and the run, until they
// are logged or discarded. An id that no draft has is no error.
class DraftedFoodManager : public QObject, public Shared<DraftedFoodManager>
{
    Q_OBJECT
public:
    DraftedFoodManager(DataManager &data, TrackedFoodManager &diary, QObject *parent = nullptr);

    DatabaseResult<std::vector<RMDraftedFood>> drafts() const; // oldest first
    bool hasDrafts() const;

    DatabaseResult<> add(RMDraftedFood draft);
    // One draft for each food of the meal.
    DatabaseResult<std::vector<RMDraftedFood>> addFoods(const RMFavoriteMeal &meal);
    DatabaseResult<> setMealType(MealType meal, const QString &id);
    // Takes over nutrients and serving; what the draft offers to choose from only when there is something.
    DatabaseResult<> update(const QString &id, const DraftedFood &edited);
    DatabaseResult<> remove(const QString &id);
    DatabaseResult<> deleteAll();

    // Moves all drafts into the diary, each to its day, or leaves everything as it is.
    DatabaseResult<> trackAll();

private:
    DatabaseResult<> edit(const QString &id, const std::function<void(RMDraftedFood &)> &change);

    DataManager &m_data;
    TrackedFoodManager &m_diary;
};

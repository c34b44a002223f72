/*
 * Keeps drafts as rows of the personal database and hands them over to the diary. Changes to a
 * stored draft go through edit(), which reads the row, lets a callback change it, checks the
 * outcome and writes it back, all in one transaction. A new draft passes the same check before it
 * is inserted. trackAll() works within a write of the diary, so that the new entries and the
 * removal of the drafts stand or fall together.
 */
#include "DraftedFoodManager.h"

#include "Models/Diary/FoodTables.h"

#include "system/Time/LocalTime.h"

DraftedFoodManager::DraftedFoodManager(DataManager &data, TrackedFoodManager &diary, QObject *parent)
    : QObject(parent), m_data(data), m_diary(diary)
{
}

DatabaseResult<std::vector<RMDraftedFood>> DraftedFoodManager::drafts() const
{
    // TRUE only fills the place of a condition, so that the order can follow. rowid decides
    // between drafts with the same createdDate.
    return Records::select<RMDraftedFood>(m_data.personal(), where("TRUE ORDER BY createdDate, rowid"));
}

bool DraftedFoodManager::hasDrafts() const
{
    // A count that fails reads as no drafts.
    return Records::count<RMDraftedFood>(m_data.personal()).value_or(0) > 0;
}

DatabaseResult<> DraftedFoodManager::add(RMDraftedFood draft)
{
    if (!draft.makeSound())
        return tl::unexpected(FoodDescriptor::unsoundError());
    return m_data.write([&] { return Records::insert(m_data.personal(), draft).map([](qint64) {}); });
}

DatabaseResult<std::vector<RMDraftedFood>> DraftedFoodManager::addFoods(const RMFavoriteMeal &meal)
{
    std::vector<RMDraftedFood> added;
    return m_data
        .write([&] {
            DatabaseResult<> result;
            for (const RMFavoriteFood &food : meal.favoriteFoods) {
                added.push_back(food.makeDraftedFood());
                // After a failure the loop stores nothing more. The caller gets the list only from
                // a write that succeeded.
                if (result)
                    result = add(added.back());
            }
            return result;
        })
        .map([&added] { return added; });
}

DatabaseResult<> DraftedFoodManager::edit(const QString &id,
                                          const std::function<void(RMDraftedFood &)> &change)
{
    return m_data.write([&]() -> DatabaseResult<> {
        auto draft = Records::first<RMDraftedFood>(m_data.personal(), where("id = ?", id));
        if (!draft)
            return tl::unexpected(draft.error());
        // `change` isn't called without a row, and the write succeeds with nothing stored.
        if (!*draft)
            return {};
        change(**draft);
        // Checked after the change, since the callback may bring in unsound values. The error
        // returns before the upsert, and the stored draft keeps its old ones.
        if (!(*draft)->makeSound())
            return tl::unexpected(FoodDescriptor::unsoundError());
        return Records::upsert(m_data.personal(), **draft);
    });
}

DatabaseResult<> DraftedFoodManager::setMealType(MealType meal, const QString &id)
{
    return edit(id, [meal](RMDraftedFood &draft) { draft.mealType = meal; });
}

DatabaseResult<> DraftedFoodManager::update(const QString &id, const DraftedFood &edited)
{
    return edit(id, [&edited](RMDraftedFood &draft) {
        draft.apply(edited.ownServing(), edited.servingMultiplier);
        draft.servingAmount = edited.servingAmount;
        if (!edited.servings.isEmpty())
            draft.servings = edited.servings;
    });
}

DatabaseResult<> DraftedFoodManager::remove(const QString &id)
{
    return m_data.write(
        [&] { return Records::remove<RMDraftedFood>(m_data.personal(), where("id = ?", id)); });
}

DatabaseResult<> DraftedFoodManager::deleteAll()
{
    return m_data.write([&] { return Records::remove<RMDraftedFood>(m_data.personal(), where("TRUE")); });
}

DatabaseResult<> DraftedFoodManager::trackAll()
{
    return m_diary.write([&]() -> DatabaseResult<> {
        const auto all = drafts();
        if (!all)
            return tl::unexpected(all.error());
        for (const RMDraftedFood &draft : *all) {
            // The local day of creation counts, not that of the review: a draft made at 23:50 and
            // logged at 00:10 goes to the day before.
            const QDateTime day = LocalTime::startOf(LocalTime::of(draft.createdDate).date());
            if (const auto logged = m_diary.add(RMTrackedFood(draft, day)); !logged)
                return tl::unexpected(logged.error());
        }
        return deleteAll();
    });
}

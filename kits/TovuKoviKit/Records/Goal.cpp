/*
 * Stores goals by type and day and answers questions about lists of them. Marking goals as told
 * has no statement of its own: it goes through the same update as other changes, so it also writes
 * the target, value and achievement of the copy in hand.
 */
#include "DataPersistenceManager.h"

#include "system/Time/LocalTime.h"

#include <algorithm>

DatabaseResult<> Goal::update() const
{
    return DataPersistenceManager::shared().updateOrInsert(
        *this,
        where("goal = ?, value = ?, achievement = ?, push = ?, inApp = coalesce(?, inApp)", goal, value,
              achievement, push, inApp),
        whereDay(LocalTime::of(date).date()) && where("type = ?", type));
}

DatabaseResult<> Goal::markPushed() const
{
    // The flag is set on a copy, so the caller's goal still reads as not pushed afterwards.
    Goal pushed = *this;
    pushed.push = true;
    return pushed.update();
}

DatabaseResult<std::optional<Goal>> Goal::fetch(GoalType type, const QDate &day)
{
    return DataPersistenceManager::shared().firstRow<Goal>(whereDay(day) && where("type = ?", rawText(type)));
}

DatabaseResult<std::optional<Goal>> Goal::fetch(GoalType type)
{
    return DataPersistenceManager::shared().firstRow<Goal>(where("type = ?", rawText(type)));
}

DatabaseResult<std::vector<Goal>> Goal::goals(const QDate &day)
{
    return goals(day, day);
}

DatabaseResult<std::vector<Goal>> Goal::goals(const QDate &from, const QDate &to)
{
    return DataPersistenceManager::shared().rows<Goal>(from, to);
}

std::vector<Goal> achieved(const std::vector<Goal> &goals)
{
    std::vector<Goal> reached;
    std::copy_if(goals.begin(), goals.end(), std::back_inserter(reached), std::mem_fn(&Goal::isAchieved));
    return reached;
}

bool allAchieved(const std::vector<Goal> &goals)
{
    // An empty list counts as achieved, too.
    return std::all_of(goals.begin(), goals.end(), std::mem_fn(&Goal::isAchieved));
}

bool allPushed(const std::vector<Goal> &goals)
{
    return std::all_of(goals.begin(), goals.end(), std::mem_fn(&Goal::isPushed));
}

DatabaseResult<> markAllPushed(const std::vector<Goal> &goals)
{
    return DataPersistenceManager::shared().write([&]() -> DatabaseResult<> {
        DatabaseResult<> result;
        // The first failure ends the loop and is what the write receives; an empty list succeeds.
        for (size_t i = 0; result && i < goals.size(); ++i)
            result = goals[i].markPushed();
        return result;
    });
}

/*
 * Maps dates, day numbers and recipes onto each other. Days count from 1 at firstDay, while
 * recipes are stored from 0, hence the shifts by one throughout.
 */
#include "AdventCalendar.h"

#include "system/Time/Clock.h"

#include <algorithm>

std::optional<AdventCalendar> AdventCalendar::from(const PublicAPICollection &collection)
{
    if (!collection.featured || !collection.featured->from)
        return std::nullopt;
    const auto first = PublicAPICollectionFeaturing::date(*collection.featured->from);
    return first ? std::optional(AdventCalendar{collection, *first}) : std::nullopt;
}

int AdventCalendar::numberOfDays() const
{
    const int recipes = int(collection.recipes.size());
    if (!collection.featured || !collection.featured->until)
        return recipes;
    const auto last = PublicAPICollectionFeaturing::date(*collection.featured->until);
    // Both ends count: the 1st to the 24th makes 24 days. The result never exceeds the number of
    // recipes, on which the indexing in dayOfRecipe() relies, and an end before the start gives 0.
    return last ? int(std::clamp<qint64>(firstDay.daysTo(*last) + 1, 0, recipes)) : recipes;
}

std::optional<int> AdventCalendar::day(QDate date) const
{
    const qint64 day = firstDay.daysTo(date) + 1;
    return day >= 1 && day <= numberOfDays() ? std::optional(int(day)) : std::nullopt;
}

const PublicAPIRecipeSummary *AdventCalendar::recipe(int day) const
{
    const auto &recipes = collection.recipes;
    // Day 1 has its recipe even when the calendar counts 0 days, as long as the collection has
    // one.
    const bool isThere = day >= 1 && day <= std::max(numberOfDays(), 1) && day <= recipes.size();
    // Points into this calendar's collection, so it must not be kept once the calendar is
    // replaced.
    return isThere ? &recipes.at(day - 1) : nullptr;
}

std::optional<int> AdventCalendar::dayOfRecipe(int id) const
{
    for (int day = 1; day <= numberOfDays(); ++day) {
        if (collection.recipes.at(day - 1).id == id)
            return day;
    }
    return std::nullopt;
}

AdventDayState AdventCalendar::state(int day, std::optional<int> currentDay,
                                     const std::set<int> &unlockedDays) const
{
    // Comes first, so an unlocked day stays unlocked after its date has passed.
    if (unlockedDays.contains(day))
        return AdventDayState::unlocked;
    if (!currentDay)
        return Clock::today() < firstDay ? AdventDayState::upcoming : AdventDayState::missed;
    if (day == *currentDay)
        return AdventDayState::today;
    return day > *currentDay ? AdventDayState::upcoming : AdventDayState::missed;
}

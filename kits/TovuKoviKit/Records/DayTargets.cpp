/*
 * Keeps targets as a list of changes: a lookup takes the newest record up to the end of the day,
 * else the oldest of all, and a note is written only if its figures differ from what that lookup
 * finds.
 */
#include "DayTargets.h"

#include "DataPersistenceManager.h"

#include "system/Time/LocalTime.h"

DatabaseResult<> DayTargets::note() const
{
    const QDate day = LocalTime::of(date).date();
    if (auto known = on(day)) {
        // With the dates made equal, the comparison tells only whether the figures differ.
        known->date = date;
        if (*known == *this)
            return {};
    }
    auto &records = DataPersistenceManager::shared();
    return records.write([&] {
        // The insert runs only once the day's former record is removed; an error there ends the
        // write.
        return records.removeDay<DayTargets>(day).and_then(
            [&] { return records.insertOrReplace(*this).map([](qint64) {}); });
    });
}

std::optional<DayTargets> DayTargets::on(const QDate &day)
{
    const auto first = [](const Where &condition) {
        return DataPersistenceManager::shared().firstRow<DayTargets>(condition).value_or(std::nullopt);
    };
    // The bound is the start of the next day, so a record from late on the day itself still
    // counts.
    const auto latest = first(where("date = (SELECT max(date) FROM dayTargets WHERE date < ?)",
                                    LocalTime::startOf(day.addDays(1))));
    return latest ? latest : first(where("date = (SELECT min(date) FROM dayTargets)"));
}

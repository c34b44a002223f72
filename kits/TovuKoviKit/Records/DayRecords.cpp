/*
 * Stores and reads the small records of a day through the shared persistence manager. Water,
 * weighings and mindfulness rows have their date as primary key and go in by insert-or-replace.
 * Meals and app uses have no such key, so their update hands over the columns to set and, apart
 * from that, a condition telling which rows are the same record: those of the same day with the
 * same text. The fetches differ only in the conditions they build.
 */
#include "DataPersistenceManager.h"

#include "system/Time/LocalTime.h"

namespace {

DataPersistenceManager &manager()
{
    return DataPersistenceManager::shared();
}

// The rows of the day of this moment that hold `text` in the column.
Where onDayOf(const QDateTime &moment, const char *condition, const QString &text)
{
    // The day is the one LocalTime gives for the moment, not the date that the QDateTime itself
    // carries.
    return whereDay(LocalTime::of(moment).date()) && where(condition, text);
}

} // namespace

DatabaseResult<> Water::save() const
{
    // The number that a successful insert answers is dropped, while an error passes through map
    // untouched.
    return manager().insertOrReplace(*this).map([](qint64) {});
}

DatabaseResult<> Weight::save() const
{
    return manager().insertOrReplace(*this).map([](qint64) {});
}

DatabaseResult<> Mindfulness::save() const
{
    return manager().insertOrReplace(*this).map([](qint64) {});
}

DatabaseResult<std::optional<Mindfulness>> Mindfulness::fetch(const QDate &day)
{
    return manager().firstRow<Mindfulness>(whereDay(day));
}

DatabaseResult<std::vector<Mindfulness>> Mindfulness::fetch(const QDate &from, const QDate &to)
{
    return manager().rows<Mindfulness>(from, to);
}

Where Meal::sameMeal() const
{
    return onDayOf(date, "type = ?", type);
}

DatabaseResult<> Meal::update() const
{
    // Only calories and items are named for a row that is there already, so it keeps its own date.
    return manager().updateOrInsert(*this, where("calories = ?, items = ?", calories, items), sameMeal());
}

DatabaseResult<std::optional<Meal>> Meal::fetch(MealType type, const QDate &day)
{
    return manager().firstRow<Meal>(whereDay(day) && where("type = ?", rawText(type)));
}

DatabaseResult<std::vector<Meal>> Meal::fetch(const QDate &from, const QDate &to)
{
    return manager().rows<Meal>(from, to);
}

DatabaseResult<> AppUsage::record(KoviApp app, const QDateTime &date, bool notificationsEnabled)
{
    return AppUsage{date, rawText(app), notificationsEnabled}.update();
}

DatabaseResult<std::optional<AppUsage>> AppUsage::fetch(KoviApp app, const QDate &day)
{
    return manager().firstRow<AppUsage>(whereDay(day) && where("app = ?", rawText(app)));
}

DatabaseResult<std::vector<AppUsage>> AppUsage::records(KoviApp app)
{
    return manager().rows<AppUsage>(where("app = ?", rawText(app)), true);
}

DatabaseResult<std::optional<QDateTime>> AppUsage::firstUseDate()
{
    // One row at most is asked for, whichever app it belongs to. An empty table is no error: it
    // gives a success that holds no date.
    return manager().rows<AppUsage>({}, true, 1).map([](const std::vector<AppUsage> &first) {
        return first.empty() ? std::nullopt : std::optional(first.front().date);
    });
}

DatabaseResult<> AppUsage::update() const
{
    return manager().updateOrInsert(*this, where("notifsEnabled = ?", notifsEnabled),
                                    onDayOf(date, "app = ?", app));
}

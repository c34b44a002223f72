/*
 * Adds up the energy and the number of foods for each meal of the diary and stores them as Meal
 * rows in the daily records. After a change the meals concerned are summed anew from the diary,
 * not corrected by a difference, so settling one twice does no harm. The list of these meals is
 * stored beside the diary, and repair() settles them again at the next start in case the other
 * file missed them. Before that, repair() compares both sides as a whole and adds up everything if
 * they disagree.
 */
#include "MealTotals.h"

#include "UnsettledMeals.h"

#include "Models/Diary/FoodTables.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <cmath>

namespace {

// The ISO form of the moment has no space, so momentAndMeal() can split the text at the one
// between the two parts. UTC keeps the moment right if the time zone changes before it is read.
QString textOf(const QDateTime &moment, MealType meal)
{
    return moment.toUTC().toString(Qt::ISODateWithMs) + QLatin1Char(' ') + rawText(meal);
}

// The day follows from the time zone at reading: after a flight the same moment can belong to a
// neighbouring day, and that is the day whose total is settled.
std::pair<QDateTime, MealType> momentAndMeal(const QString &text)
{
    const QStringList parts = text.split(QLatin1Char(' '));
    return {LocalTime::of(QDateTime::fromString(parts.constFirst(), Qt::ISODateWithMs)),
            mealType(parts.constLast())};
}

} // namespace

void MealTotals::repair()
{
    m_isSettled =
        DataPersistenceManager::shared()
            .write([this] {
                // Each step runs only if the one before succeeded. A full rebuild comes first
                // where it is needed, then the meals left in the list, then today's in any case.
                // Only when all of it is written does m_isSettled become true.
                return areComplete()
                    .and_then([this](bool complete) { return complete ? DatabaseResult<>() : addUpAll(); })
                    .and_then([this] { return unsettled(); })
                    .and_then([this](const QStringList &meals) { return settle(meals); })
                    .and_then([this] { return settle(Clock::today()); });
            })
            .has_value();
}

DatabaseResult<> MealTotals::settle(const std::map<TrackedFoodChange, QDateTime> &changes)
{
    if (changes.empty())
        return {};
    // While earlier meals are still unsettled, their list is carried on; the upsert below would
    // otherwise overwrite it and they would be forgotten.
    auto meals = m_isSettled ? QStringList() : unsettled();
    if (!meals)
        return tl::unexpected(meals.error());
    for (const auto &[meal, moment] : changes)
        meals->append(textOf(moment, meal.mealType));
    // Stored although the totals have just been settled, because the commit of the daily records
    // can still fail.
    return settle(*meals).and_then([&] { return Records::upsert(m_diary, UnsettledMeals{0, *meals}); });
}

DatabaseResult<> MealTotals::settle(const QDate &day)
{
    DatabaseResult<> result;
    for (const MealType meal : allCases<MealType>())
        result = result.and_then([&] { return settle(LocalTime::startOf(day), meal); });
    return result;
}

DatabaseResult<QStringList> MealTotals::unsettled() const
{
    return Records::first<UnsettledMeals>(m_diary).map(
        [](const std::optional<UnsettledMeals> &stored) { return stored.value_or(UnsettledMeals()).meals; });
}

DatabaseResult<> MealTotals::settle(const QStringList &meals)
{
    DatabaseResult<> result;
    for (const QString &text : meals) {
        const auto [moment, meal] = momentAndMeal(text);
        if (result)
            result = settle(moment, meal);
    }
    return result;
}

DatabaseResult<> MealTotals::settle(const QDateTime &moment, MealType meal)
{
    Meal total(moment, meal);
    const Where foodsOfMeal = RMTrackedFood::dayQuery(moment.date(), meal);
    // Unlike sum(), SQLite's total() gives 0 and not NULL when there are no rows, so a meal whose
    // last food was removed gets 0 kilocalories and 0 items. 200 kilocalories with a multiplier of
    // 1.5 count as 300.
    const auto added = m_diary.query(
        "SELECT total(calories * servingMultiplier), count(*) FROM RMTrackedFood WHERE " + foodsOfMeal.sql,
        foodsOfMeal.values, [&total](SQLite::Statement &row) {
            total.calories = row.getColumn(0).getDouble();
            total.items = row.getColumn(1).getInt64();
        });
    if (!added)
        return added;
    auto &records = DataPersistenceManager::shared();
    const auto stored = records.rows<Meal>(total.sameMeal());
    if (!stored)
        return tl::unexpected(stored.error());
    // Several rows for one meal become one, or areComplete() would count its foods more than once.
    if (stored->size() > 1)
        return records.replace(total, total.sameMeal());
    // A meal that never had a total needs none for no foods.
    const Meal known = stored->empty() ? Meal() : stored->front();
    // An equal total costs no write. Exact comparison of the energy is enough here: a rounding
    // difference only leads to one more update.
    return known.items == total.items && known.calories == total.calories ? DatabaseResult<>()
                                                                          : total.update();
}

// One of the two files may have been lost, emptied or restored from an older copy. Totals from before the
// diary's first day are all that is left of a lost one: they stay.
DatabaseResult<bool> MealTotals::areComplete() const
{
    qint64 foods = 0;
    QDateTime first;
    double energy = 0;
    const auto read =
        m_diary.query("SELECT count(*), min(date), total(calories * servingMultiplier) FROM RMTrackedFood",
                      {}, [&](SQLite::Statement &row) {
                          foods = row.getColumn(0).getInt64();
                          Stored<QDateTime>::read(row.getColumn(1), first);
                          energy = row.getColumn(2).getDouble();
                      });
    if (!read)
        return tl::unexpected(read.error());
    auto &records = DataPersistenceManager::shared();
    const auto known = records.sum<Meal>("items");
    const auto knownEnergy = records.sum<Meal>("calories");
    if (!known || !knownEnergy)
        return tl::unexpected(known ? knownEnergy.error() : known.error());
    qint64 added = known->value_or(0);
    if (foods == 0) {
        // Returning true keeps repair() from adding up an empty diary in place of the totals that
        // are left.
        if (added > 0)
            m_diary.tellUnreadable({DatabaseError::Kind::Damaged, QStringLiteral("the diary is empty")});
        return true;
    }
    // Totals from before the first day are taken off. With 55 items stored, 15 of them earlier, 40
    // remain and must match 40 foods in the diary.
    const QDateTime start = LocalTime::startOf(LocalTime::of(first).date());
    return records.rows<Meal>(where("date < ?", start)).map([&](const std::vector<Meal> &left) {
        double rest = knownEnergy->value_or(0) - energy;
        for (const Meal &meal : left) {
            added -= meal.items;
            rest -= meal.calories;
        }
        // The counts must agree exactly. The energies are sums of doubles added in a different
        // order and may differ by rounding.
        return added == foods && std::abs(rest) < 1; // kilocalories
    });
}

DatabaseResult<> MealTotals::addUpAll()
{
    std::map<TrackedFoodChange, Meal> totals;
    const auto read =
        m_diary.query("SELECT date, mealType, calories * servingMultiplier FROM RMTrackedFood ORDER BY date",
                      {}, [&totals](SQLite::Statement &row) {
                          const SQLite::Column date = row.getColumn(0);
                          const QDateTime moment = SqlDate::fromText(date.getText(), date.getBytes());
                          if (!moment.isValid())
                              return; // it stands on no day
                          const MealType meal = mealType(row.getColumn(1).getInt());
                          // The first food of a meal creates its total, later ones only add to it.
                          // As the rows are sorted by date, the total carries the moment of the
                          // earliest.
                          Meal &total =
                              totals.try_emplace({moment.date(), meal}, Meal(moment, meal)).first->second;
                          total.calories += row.getColumn(2).getDouble();
                          ++total.items;
                      });
    if (!read)
        return read;
    std::vector<Meal> meals;
    for (const auto &[key, meal] : totals)
        meals.push_back(meal);
    return DataPersistenceManager::shared().restore(meals);
}

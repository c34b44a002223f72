/*
 * Keeps the diary of eaten foods, the totals of its meals and the figures of the selected day.
 * Each change runs inside write(), where store() and erase() note the meals they touch; the totals
 * of those meals are settled before the diary is committed, and signals go out only afterwards.
 * diaryChanged comes at once for each meal and refreshes the selected day's totals, while
 * trackedFoodDidChange waits for a pause. Whatever alters an entry has to note its old meal first,
 * or the totals of that meal would keep counting it.
 */
#include "TrackedFoodManager.h"

#include "Models/Diary/FoodTables.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/HealthMocks.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Time/LocalTime.h"

#include <algorithm>
#include <limits>

namespace {

// In the order in which they were logged. The plus keeps SQLite from walking the whole diary to find it.
Where asLogged(Where condition)
{
    // The order is appended to the condition's text, so this must be applied last, after all
    // conditions are joined.
    condition.sql += " ORDER BY +rowid";
    return condition;
}

// The entries of this food in its meal, in whatever serving. A food without an id has none.
Where entriesOf(const RMTrackedFood &food)
{
    const Where meal = RMTrackedFood::dayQuery(LocalTime::of(food.date).date(), food.mealType);
    return meal && (food.foodId ? where("foodId = ?", food.foodId) : where("recipeId = ?", food.recipeId));
}

} // namespace

TrackedFoodManager::TrackedFoodManager(DataManager &data, HealthKitManager &health, UserManager &user,
                                       QObject *parent)
    : QObject(parent), m_data(data), m_diary(data.personal()), m_totals(m_diary), m_health(health),
      m_user(user)
{
    m_debounce.setSingleShot(true);
    // Each write starts the interval again, so a burst of writes ends in one signal that carries
    // the latest change.
    m_debounce.setInterval(100);
    connect(&m_debounce, &QTimer::timeout, this, [this] { Q_EMIT trackedFoodDidChange(m_lastChange); });
    // Catches up with totals that an earlier run left behind.
    m_totals.repair();
    connect(&Clock::shared(), &Clock::dayChanged, this, [this](const QDate &today) {
        (void)DataPersistenceManager::shared().write([&] { return m_totals.settle(today); });
    });

    connect(this, &TrackedFoodManager::diaryChanged, this, [this](const TrackedFoodChange &change) {
        if (change.date == m_health.selectedDate())
            refreshDailyTotals();
    });
    connect(&health, &HealthKitManager::selectedDateChanged, this, &TrackedFoodManager::refreshDailyTotals);
    connect(&health, &HealthKitManager::calorieFiguresChanged, this, &TrackedFoodManager::refreshDailyNeeds);
    connect(&user, &UserManager::settingsChanged, this, &TrackedFoodManager::refreshDailyNeeds);
    // Another target can share the same energy in another way.
    connect(&HealthKitPerson::shared(), &HealthKitPerson::userAttributesChanged, this,
            &TrackedFoodManager::refreshDailyNeeds);
    // The signals above tell only of later changes, so the first figures are worked out here.
    refreshDailyTotals();
    refreshDailyNeeds();
}

// --- Reading

DatabaseResult<std::vector<RMTrackedFood>> TrackedFoodManager::foods(const QDate &day,
                                                                     std::optional<MealType> meal) const
{
    return Records::select<RMTrackedFood>(m_diary, asLogged(RMTrackedFood::dayQuery(day, meal)));
}

DatabaseResult<std::optional<RMTrackedFood>> TrackedFoodManager::entry(qint64 rowId) const
{
    // A failed read is an error, while an entry that is gone is a success holding nothing. Callers
    // test for both in turn.
    return Records::first<RMTrackedFood>(m_diary, where("rowid = ?", rowId));
}

// --- What the user does

DatabaseResult<RMTrackedFood> TrackedFoodManager::add(RMTrackedFood food)
{
    const QDateTime now = Clock::now();
    // The chosen day is kept but gets the present time: a food added for yesterday at 18:30 is
    // logged yesterday at 18:30.
    food.date = LocalTime::at(food.date.isValid() ? food.date.date() : now.date(), now.time());
    const auto written = write([&]() -> DatabaseResult<> {
        // Only an entry with the same serving is added to; another serving of the same food gets
        // an entry of its own.
        const Where sameServing = where("measurementDescription = ?", food.measurementDescription);
        auto same = Records::first<RMTrackedFood>(m_diary, asLogged(entriesOf(food) && sameServing));
        if (!same)
            return tl::unexpected(same.error());
        m_logged.push_back(food.date);
        food.rowId = 0; // it may be a copy of an earlier entry, which stays
        food.lastAddition.reset();
        // An entry of 1.5 servings to which 2 are added becomes 3.5, with 2 as its last addition.
        // The stored entry then takes the place of food, with its row id, so store() updates it
        // and the caller gets the merged entry.
        if (*same) {
            (*same)->servingMultiplier += food.servingMultiplier;
            (*same)->lastAddition = food.servingMultiplier;
            food = std::move(**same);
        }
        return store(food);
    });
    return written.map([&food] { return food; });
}

DatabaseResult<bool> TrackedFoodManager::save(RMTrackedFood food,
                                              const std::optional<RMTrackedFood> &replacing)
{
    if (!food.date.isValid())
        food.date = Clock::now();
    bool isReplaced = false;
    const auto written = write([&]() -> DatabaseResult<> {
        auto edited = Records::select<RMTrackedFood>(
            m_diary, where("rowid = ?", replacing.value_or(RMTrackedFood()).rowId));
        // When nothing was to be replaced, or that entry is gone, the entries of the same food in
        // its meal are replaced instead. A failed read is passed on to the test below.
        auto replaced = edited && edited->empty()
                            ? Records::select<RMTrackedFood>(m_diary, asLogged(entriesOf(food)))
                            : std::move(edited);
        if (!replaced)
            return tl::unexpected(replaced.error());
        isReplaced = !replaced->empty();
        food.rowId = 0;
        food.lastAddition.reset();
        if (!isReplaced) {
            // Only a new entry counts as logged; replacing one doesn't.
            m_logged.push_back(food.date);
            return store(food);
        }
        // One entry remains, on its own day and time.
        DatabaseResult<> result;
        // The first entry stays and takes the new contents, so erasing starts with the second and
        // stops at the first failure.
        for (size_t i = 1; result && i < replaced->size(); ++i)
            result = erase(replaced->at(i));
        // Noted before the update, which may change what the note is made from; store() notes the
        // entry again as it is afterwards.
        noteChange(replaced->front());
        replaced->front().update(food);
        return result ? store(replaced->front()) : result;
    });
    return written.map([&isReplaced] { return isReplaced; });
}

DatabaseResult<> TrackedFoodManager::move(const RMTrackedFood &food, MealType meal)
{
    return edit(food, [meal](RMTrackedFood &entry) { entry.mealType = meal; });
}

DatabaseResult<> TrackedFoodManager::update(const RMTrackedFood &food, double servingMultiplier)
{
    return edit(food, [servingMultiplier](RMTrackedFood &entry) {
        entry.servingMultiplier = servingMultiplier;
        // The last addition no longer describes an amount that was set outright.
        entry.lastAddition.reset();
    });
}

DatabaseResult<> TrackedFoodManager::remove(const RMTrackedFood &food)
{
    return write([&]() -> DatabaseResult<> {
        // The stored entry is read again, as the caller's copy may name a meal that the entry has
        // left. An entry that is already gone counts as removed.
        const auto found = entry(food.rowId);
        if (!found)
            return tl::unexpected(found.error());
        return *found ? erase(**found) : DatabaseResult<>();
    });
}

// --- Entries, inside a write

DatabaseResult<> TrackedFoodManager::store(RMTrackedFood &food)
{
    // An unsound food is refused before anything is noted or written.
    if (!food.makeSound())
        return tl::unexpected(FoodDescriptor::unsoundError());
    noteChange(food);
    // A row id of 0 marks an entry that isn't stored yet; inserting it gives the caller's food its
    // row id.
    if (food.rowId != 0)
        return Records::update(m_diary, food, food.rowId).map([](bool) {});
    return Records::insert(m_diary, food).map([&food](qint64 rowId) { food.rowId = rowId; });
}

DatabaseResult<> TrackedFoodManager::erase(const RMTrackedFood &food)
{
    noteChange(food);
    return Records::remove<RMTrackedFood>(m_diary, where("rowid = ?", food.rowId));
}

DatabaseResult<> TrackedFoodManager::edit(const RMTrackedFood &food,
                                          const std::function<void(RMTrackedFood &)> &change)
{
    return write([&]() -> DatabaseResult<> {
        const auto found = entry(food.rowId);
        if (!found)
            return tl::unexpected(found.error());
        if (!*found)
            return {};
        RMTrackedFood edited = **found;
        change(edited);
        // Without a real change nothing is written, settled or signalled.
        if (edited == **found)
            return {};
        // Both states are noted: moving a food from lunch to dinner changes the totals of both
        // meals.
        noteChange(**found);
        return store(edited);
    });
}

// --- The diary and the totals of its meals, which lie in two files

DatabaseResult<> TrackedFoodManager::write(const std::function<DatabaseResult<>()> &change)
{
    // A write within another only runs its change. What it notes is settled and signalled by the
    // outer one.
    if (m_isWriting)
        return m_diary.write(change);

    Q_ASSERT_X(!m_diary.isWriting(), Q_FUNC_INFO, "the diary is written first, other records within");
    m_isWriting = true;
    bool isKept = false;
    // The diary's write lies inside that of the records, which is why the diary is committed
    // first. isKept is held apart from the overall result because the records can still fail after
    // that.
    const auto written = DataPersistenceManager::shared().write([&] {
        const auto diary =
            m_diary.write([&] { return change().and_then([this] { return m_totals.settle(m_changes); }); });
        isKept = diary.has_value();
        return diary;
    });
    // Reset before any signal, so that a listener who writes again starts a full write of its own.
    m_isWriting = false;

    // Both lists are emptied even after a failure, or the next write would announce changes that
    // were never kept.
    const auto changes = std::exchange(m_changes, {});
    const auto logged = std::exchange(m_logged, {});
    if (!isKept)
        return written;
    // The diary's file was committed first. Had the other one failed after that, the foods are kept, and the
    // totals follow with the next write or start.
    if (!changes.empty()) {
        m_totals.setSettled(written.has_value());
        // Taken over only here, since m_latest is also set by writes that fail.
        m_lastChange = m_latest;
        m_debounce.start();
    }
    for (const auto &[meal, moment] : changes)
        Q_EMIT diaryChanged(meal);
    for (const QDateTime &moment : logged)
        Q_EMIT trackedFoodAdded(moment);
    // A success even if the records failed: the foods are kept, and a caller trying again would
    // add them twice.
    return {};
}

void TrackedFoodManager::noteChange(const RMTrackedFood &food)
{
    m_latest = {LocalTime::of(food.date).date(), food.mealType};
    // Each meal is noted once, with the date of the first entry touched, however many entries
    // change.
    m_changes.try_emplace(m_latest, food.date);
}

// --- The selected day

int TrackedFoodManager::whole(double value)
{
    constexpr double largest = std::numeric_limits<int>::max();
    // The cap comes before the cast, which is undefined for a double beyond the range of int. By
    // default nearbyint() rounds halves to the even number: 2.5 becomes 2 and 3.5 becomes 4.
    return int(std::min(std::nearbyint(value), largest));
}

void TrackedFoodManager::refreshDailyTotals()
{
    const Where day = RMTrackedFood::dayQuery(m_health.selectedDate());
    Nutrients eaten;
    // SQLite's total() gives 0.0 where sum() would give NULL, so a day without entries needs no
    // case of its own. The columns stand in the order of the fields of Nutrients. Entries of 200
    // calories times 1.5 and 100 times 1 make 400.
    const auto added =
        m_diary.query("SELECT total(calories * servingMultiplier), total(carbs * servingMultiplier), "
                      "total(protein * servingMultiplier), total(fat * servingMultiplier) "
                      "FROM RMTrackedFood WHERE " +
                          day.sql,
                      day.values, [&eaten](SQLite::Statement &row) {
                          const auto sum = [&row](int column) { return row.getColumn(column).getDouble(); };
                          eaten = {sum(0), sum(1), sum(2), sum(3)};
                      });
    // What can't be read counts as nothing, never as what another day had.
    if (!added)
        eaten = {};
    if (eaten != m_eaten) {
        m_eaten = eaten;
        Q_EMIT dailyTotalsChanged();
    }
}

void TrackedFoodManager::refreshDailyNeeds()
{
    const MacroSplit split = m_user.macroSplit();
    const int target = m_health.dailyCalorieTarget();
    // The calories stay 0, as only the grams of the three macros are wanted here; the energy they
    // share is the target read above.
    const Nutrients needs{0, double(split.grams(MacroSplit::Macro::carbs, target)),
                          double(split.grams(MacroSplit::Macro::protein, target)),
                          double(split.grams(MacroSplit::Macro::fat, target))};
    if (needs != m_needs) {
        m_needs = needs;
        Q_EMIT dailyNeedsChanged();
    }
}

void TrackedFoodManager::publishPreviewTotals(const HomeDashboardPreviewValues &values)
{
    // These values stand only until the next refreshDailyTotals() that finds other ones in the
    // diary.
    m_eaten = {double(values.caloriesEaten), double(values.carbsEatenGrams), double(values.proteinEatenGrams),
               double(values.fatEatenGrams)};
    Q_EMIT dailyTotalsChanged();
}

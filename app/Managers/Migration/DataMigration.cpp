/*
 * Turns the loosely typed field maps of an old personal database into user attributes, water,
 * weights, workouts and meals. migrate() writes the one value that belongs to the user's settings
 * first, and only when that worked hands the rest to moveToRecords() inside writeOnce(). There a
 * single result is carried through all steps: the first failure stops every later write and is
 * what the caller gets. The small readers at the top drop what is missing or unusable, so a
 * damaged field or object is left out and doesn't fail the move.
 */
#include "DataMigration.h"

#include "Managers/UserManager.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Time/LocalTime.h"

#include <cmath>

namespace {

// A field of another type counts as absent.
template<class T>
std::optional<T> field(const QVariantMap &object, const char *name)
{
    // A missing name gives an invalid QVariant, whose type matches no T. The types have to be
    // equal, as nothing is converted: a height stored as the whole number 180 is absent when asked
    // for as a double.
    const QVariant value = object.value(QLatin1String(name));
    return value.typeId() == qMetaTypeId<T>() ? std::optional(value.value<T>()) : std::nullopt;
}

std::optional<double> positive(std::optional<double> number)
{
    // Zero and negative numbers become absent, and so does NaN, for which the comparison is false.
    return number && *number > 0 ? number : std::nullopt;
}

void takeBody(UserAttributes &user, const QVariantMap &old)
{
    user.birthDate = field<QDateTime>(old, "birthDate");
    // A measure that is absent or not above zero leaves what the user already has.
    if (const auto height = positive(field<double>(old, "height")))
        user.height = height;
    if (const auto weight = positive(field<double>(old, "weight")))
        user.weight = weight;
    if (const auto target = positive(field<double>(old, "targetWeight")))
        user.targetWeight = target;
    // The numbers 0 and 1 are taken over as they are, and any other, such as 2 or -1, becomes
    // nonBinary. Without a number the stored gender stays.
    if (const auto gender = field<int>(old, "gender"))
        user.gender = rawText(*gender == 0 || *gender == 1 ? UserGender(*gender) : UserGender::nonBinary);
}

void takeHabits(UserAttributes &user, const QVariantMap &old)
{
    if (const auto activity = field<int>(old, "activity")) {
        // Only 1 to 3 are taken over; 0 or 4 becomes sedentary.
        user.activity =
            rawText(*activity >= 1 && *activity <= 3 ? UserActivity(*activity) : UserActivity::sedentary);
    }
    // An absent diet counts as -1 and is skipped like any negative number, while a number from 0
    // up that has no counterpart becomes regular.
    if (const int diet = field<int>(old, "diet").value_or(-1); diet >= 0)
        user.foodDiet = rawText(userFoodDietFromFormerNumber(diet).value_or(UserFoodDiet::regular));
}

std::optional<Workout> workout(const QVariantMap &old)
{
    const auto date = field<QDateTime>(old, "date");
    const auto type = field<QString>(old, "type");
    const auto duration = field<double>(old, "duration");
    const auto calories = field<double>(old, "calories");
    const auto distance = field<double>(old, "distance");
    const auto activity = type ? fromRawText<WorkoutActivityType>(*type) : std::nullopt;
    // The calories are cast to qint64, which ends near 9.22e18, and casting a larger double is
    // undefined. The negated comparison below refuses NaN as well, since NaN is never less than
    // anything.
    constexpr double tooMany = 9.2e18;
    if (!date || !activity || !duration || !calories || !distance || !(std::abs(*calories) < tooMany))
        return {};
    Workout result(*activity, WorkoutOrigin::koviApp(KoviApp::nutrition), *date, {}, false);
    result.duration = *duration;
    // The cast cuts the fraction off: 250.9 becomes 250.
    result.calories = qint64(*calories);
    result.setDistance(distance);
    return result;
}

// Adds the food to its meal.
DatabaseResult<> addToMeal(const QDateTime &date, MealType type, double calories)
{
    // The meal is fetched anew for each food, so foods of the same type and local day gather in
    // one record: two foods of 200 and 350 calories add 550 calories and 2 items to it.
    return Meal::fetch(type, LocalTime::of(date).date()).and_then([&](const std::optional<Meal> &stored) {
        Meal meal = stored.value_or(Meal(date, type));
        meal.calories += calories;
        ++meal.items;
        return meal.update();
    });
}

DatabaseResult<> moveToRecords(const OldObjects &objects, DataPersistenceManager &records)
{
    return records.fetchUserAttributes().and_then(
        [&](const std::optional<UserAttributes> &stored) -> DatabaseResult<> {
            // Starting from what is stored keeps the attributes that the old objects don't
            // mention.
            UserAttributes user = stored.value_or(UserAttributes());
            // The old dates are compared with this one below, so it has to be a real date by then.
            if (!user.creationDate.isValid())
                user.creationDate = Clock::now();
            for (const QVariantMap &old : objects.value(QStringLiteral("RMUserAttributes")))
                takeBody(user, old);
            for (const QVariantMap &old : objects.value(QStringLiteral("RMUser"))) {
                // A missing date counts as now, so it can't replace an earlier one.
                const QDateTime created = field<QDateTime>(old, "createdDate").value_or(Clock::now());
                user.creationDate = std::min(user.creationDate, created);
            }
            for (const QVariantMap &old : objects.value(QStringLiteral("RMUserSettings")))
                takeHabits(user, old);
            DatabaseResult<> result = records.save(user);

            // Runs a write only while all before it succeeded, and drops its value so that writes
            // with different results fit the one result. After a failure the loops go on but write
            // nothing.
            const auto store = [&result](auto &&write) {
                if (result)
                    result = write().map([](auto &&...) {});
            };
            for (const QVariantMap &old : objects.value(QStringLiteral("RMWater"))) {
                const auto date = field<QDateTime>(old, "date");
                const auto volume = field<double>(old, "volume");
                if (date && volume)
                    store([&] { return Water{*date, *volume}.save(); });
            }
            for (const QVariantMap &old : objects.value(QStringLiteral("RMWeight"))) {
                const auto date = field<QDateTime>(old, "date");
                const auto weight = field<double>(old, "weight");
                if (date && weight)
                    store([&] { return Weight{*date, *weight}.save(); });
            }
            for (const QVariantMap &old : objects.value(QStringLiteral("RMWorkout"))) {
                if (const auto session = workout(old))
                    store([&] { return session->save(); });
            }
            // Stays at now when there are no foods to take over, and a food dated in the future
            // doesn't move it.
            QDateTime earliest = Clock::now();
            for (const QVariantMap &old : objects.value(QStringLiteral("RMTrackedFood"))) {
                const auto date = field<QDateTime>(old, "date");
                const auto meal = field<int>(old, "mealType");
                const auto calories = field<double>(old, "calories");
                if (date && meal && calories) {
                    earliest = std::min(earliest, *date);
                    store([&] { return addToMeal(*date, mealType(*meal), *calories); });
                }
            }
            // Comes after the loop over the foods, which has to find the earliest date first.
            store([&] { return AppUsage::record(KoviApp::nutrition, earliest, false); });
            return result;
        });
}

} // namespace

DatabaseResult<> DataMigration::migrate(const OldObjects &objects, DataPersistenceManager &records,
                                        UserManager &user)
{
    // Remains -1 when no object holds a whole number here. Of several objects the last one that
    // holds it decides: 3 followed by an absent value stays 3.
    int timeToGoal = -1;
    for (const QVariantMap &old : objects.value(QStringLiteral("RMUserAttributes")))
        timeToGoal = field<int>(old, "timeToGoal").value_or(timeToGoal);
    // The settings lie in the other file. Writing the same value again does no harm, so they may come first.
    return user.updateSettings([timeToGoal](RMUserSettings &settings) { settings.timeToGoal = timeToGoal; })
        .and_then([&] {
            // addToMeal() adds to what is stored, so a second run would count each food twice.
            // That a repeated migration adds nothing rests on writeOnce() and on this key staying
            // the same.
            return records.writeOnce(QStringLiteral("personal database 13"),
                                     [&] { return moveToRecords(objects, records); });
        });
}

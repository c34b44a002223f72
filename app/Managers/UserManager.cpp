/*
 * Keeps the user's record and settings, each under a fixed id in the personal database, and passes
 * the body's values on to the health layer. Changes to the two records go through updateStored(),
 * which reads, changes, compares and stores inside one write; signals and what else must follow
 * wait for the commit. For the settings, settingsChanged() comes first and then the caller's own
 * step. Setters of a single body attribute share store(), which reports the value after the
 * commit. Reads fall back to defaults.
 */
#include "UserManager.h"

#include "Analytics/Event.h"
#include "Analytics/UserProperty.h"
#include "Models/User/TargetWeight.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"
#include "system/Time/LocalTime.h"

#include <cmath>
#include <limits>

namespace {

// Both records are looked up under this id alone. A record made from defaults has to carry it too,
// or the next read would miss what updateStored() has stored.
constexpr int onlyUser = 0;
const QString mealRemindersKey = QStringLiteral("reminders.meals");

template<class Type>
QStringList rawTexts(const QList<Type> &values)
{
    QStringList texts;
    for (const Type value : values)
        texts.append(rawText(value));
    return texts;
}

// nonBinary leaves the switch instead of returning there, so a number that matches no enumerator
// gets a text as well. Without a default label, an enumerator added later can still be warned
// about.
const char *analyticsText(UserGender gender)
{
    switch (gender) {
    case UserGender::male:
        return "male";
    case UserGender::female:
        return "female";
    case UserGender::nonBinary:
        break;
    }
    return "non binary";
}

const char *analyticsText(SettingsGoalType goal)
{
    switch (goal) {
    case SettingsGoalType::loseWeight:
        return "lose weight";
    case SettingsGoalType::stayInShape:
        return "maintain weight";
    case SettingsGoalType::gainWeight:
        return "gain weight";
    case SettingsGoalType::gainMuscle:
        break;
    }
    return "gain muscle";
}

} // namespace

UserManager::UserManager(DataManager &data, HealthKitManager &health, QObject *parent)
    : QObject(parent), m_data(data), m_health(health)
{
    // A change that does nothing is enough: where the record is missing, updateStored() writes the
    // defaults, and one that is there stays untouched. A failure is only logged, and user() then
    // answers with defaults.
    const auto created = updateUser([](RMUser &) {});
    if (!created)
        qWarning("The user's record can't be created: %ls", qUtf16Printable(created.error().message));
}

// --- The records

namespace {

template<class Record>
DatabaseResult<std::optional<Record>> stored(DataManager &data)
{
    return Records::first<Record>(data.personal(), where("id = ?", onlyUser));
}

// Reads, changes and stores the record in one go; one that is missing begins with its defaults. Once that is
// committed, `done` learns whether it is another one than before.
template<class Record>
DatabaseResult<> updateStored(DataManager &data, const std::function<void(Record &)> &change,
                              const std::function<void(bool)> &done)
{
    return data.write([&]() -> DatabaseResult<> {
        const auto present = stored<Record>(data);
        if (!present)
            return tl::unexpected(present.error());
        Record record = present->value_or(Record());
        change(record);
        // An empty optional is unequal to any record, so a first record counts as changed even
        // when it holds nothing but defaults.
        const bool isChanged = record != *present;
        // The callback is copied, because the commit may come after this function has returned,
        // when the caller has a write of its own around it. It is registered for an unchanged
        // record as well, with false.
        data.personal().afterCommit([done, isChanged] { done(isChanged); });
        return isChanged ? Records::upsert(data.personal(), record) : DatabaseResult<>();
    });
}

} // namespace

RMUser UserManager::user() const
{
    // The first value_or() covers a failed read, the second a missing row. Callers can't tell
    // either from a user who has changed nothing yet.
    return stored<RMUser>(m_data).value_or(std::nullopt).value_or(RMUser());
}

RMUserSettings UserManager::userSettings() const
{
    return stored<RMUserSettings>(m_data).value_or(std::nullopt).value_or(RMUserSettings());
}

DatabaseResult<> UserManager::updateUser(const std::function<void(RMUser &)> &change)
{
    return updateStored(m_data, change, [this](bool isChanged) {
        if (isChanged)
            Q_EMIT userChanged();
    });
}

DatabaseResult<> UserManager::updateSettings(const std::function<void(RMUserSettings &)> &change,
                                             const std::function<void()> &afterwards)
{
    // The signal needs a real difference, afterwards does not. So choosing the same goal again
    // still reports it and refreshes the targets.
    return updateStored(m_data, change, [this, afterwards](bool isChanged) {
        if (isChanged)
            Q_EMIT settingsChanged();
        if (afterwards)
            afterwards();
    });
}

PublicAPIRecipeFilters UserManager::recipeFilters(bool withProgram) const
{
    const RMUserSettings settings = userSettings();
    const FoodProgram program = foodProgram(settings.foodProgram).value_or(FoodProgram::standard);
    QList<int> excluded =
        withProgram ? m_data.recipes().excludedIngredientIds(rawText(program)) : QList<int>();
    for (const SettingsAversionType aversion : settings.aversionCodes())
        excluded += excludedIngredientIds(aversion);
    const QString market =
        UserLocale::region() == QLatin1String("FR") ? QStringLiteral("fr") : QStringLiteral("us");
    const UserFoodDiet diet = HealthKitPerson::shared().userAttributes().foodDietOrDefault();
    PublicAPIRecipeFilters filters(market, catalogueDiet(diet), settings.allergyCodes(), excluded);
    if (!filters.droppedExcludedIngredients)
        return filters;
    // Too many to be sent: then those that the known recipes are made of.
    const auto &known = m_data.recipes().ingredients();
    excluded.removeIf([&known](int id) { return !known.contains(id); });
    filters = {market, catalogueDiet(diet), settings.allergyCodes(), excluded};
    // The shorter list may fit and leave the new filters unmarked. The mark is set by hand because
    // ids were dropped all the same, and whoever uses the filters can then tell.
    filters.droppedExcludedIngredients = true;
    return filters;
}

// --- The body

namespace {

// The pointer to member picks the attribute, so one function serves several setters. What is
// stored and what is reported are separate: the birth date, for one, is reported as its year.
template<class Member, class Reported>
DatabaseResult<> store(std::optional<Member> UserAttributes::*field, const Member &value,
                       TovuUserProperty property, const Reported &reported)
{
    return HealthKitPerson::shared()
        .updateUserAttributes([&](UserAttributes &user) { user.*field = value; })
        .map([&] {
            // Captures copies, since what the references of store() point to may be gone by the
            // time of the commit. A failed update never gets here, as map() runs on success only.
            DataPersistenceManager::shared().afterCommit([=] { setUserProperty(property, reported); });
        });
}

} // namespace

DatabaseResult<> UserManager::setBirthDate(int age)
{
    // Takes today as the birthday: an age of 30 given on 29 March 2026 becomes 29 March 1996.
    // Counted from 29 February, a year without that day gives 28 February.
    const QDate birthday = Clock::today().addYears(-age);
    // Noon belongs to the same day wherever the user travels.
    return setBirthDate(LocalTime::at(birthday, QTime(12, 0)));
}

DatabaseResult<> UserManager::setBirthDate(const QDateTime &birthday)
{
    return store(&UserAttributes::birthDate, birthday, UserProperty::birthdate, birthday.date().year());
}

DatabaseResult<> UserManager::setGender(UserGender gender)
{
    return store(&UserAttributes::gender, rawText(gender), UserProperty::gender, analyticsText(gender));
}

DatabaseResult<> UserManager::setHeight(double centimeters)
{
    // Reported as the user reads it.
    const double shown =
        MeasurementPreferences::usesMetricHeight() ? centimeters : centimeters / Units::feetToCentimeters(1);
    // Stored in centimeters whatever the user reads. Without metric heights, 183 cm is reported as
    // about 6.0, in feet.
    return store(&UserAttributes::height, centimeters, UserProperty::height, shown);
}

DatabaseResult<> UserManager::setWeight(double kilograms, const QDateTime &moment)
{
    return HealthKitWriter::shared().saveWeight(kilograms, moment).map([&] {
        setUserProperty(UserProperty::weight, kilograms);
    });
}

DatabaseResult<> UserManager::setTargetWeight(double kilograms)
{
    return HealthKitPerson::shared()
        .updateUserAttributes([kilograms](UserAttributes &user) {
            // Target and beginning change in one update, so the new target is never stored with
            // the old beginning. store() sets a single field and can't do that.
            user.targetWeight = kilograms;
            user.beginWay(Clock::now());
        })
        .map([kilograms] {
            DataPersistenceManager::shared().afterCommit(
                [kilograms] { setUserProperty(UserProperty::targetWeight, kilograms); });
        });
}

DatabaseResult<> UserManager::setActivityLevel(UserActivity activity)
{
    return store(&UserAttributes::activity, rawText(activity), UserProperty::activityLevel,
                 rawText(activity));
}

DatabaseResult<> UserManager::setFoodDiet(UserFoodDiet diet)
{
    return store(&UserAttributes::foodDiet, rawText(diet), UserProperty::foodDiet, rawText(diet));
}

// --- The plan

DatabaseResult<> UserManager::setGoal(SettingsGoalType goal)
{
    return updateSettings([goal](RMUserSettings &settings) { settings.goal = int(goal); },
                          [this, goal] {
                              setUserProperty(UserProperty::mainGoal, analyticsText(goal));
                              m_health.refreshTargets();
                          });
}

DatabaseResult<> UserManager::setTimeToGoal(int weeks)
{
    // The outer write ties both steps together: the callback of updateSettings() waits for its
    // commit, so the targets are refreshed after the way has begun anew, and an error in either
    // step becomes the result of the whole.
    return m_data.write([&] {
        return updateSettings([weeks](RMUserSettings &settings) { settings.timeToGoal = weeks; },
                              [this, weeks] {
                                  setUserProperty(UserProperty::timeToGoal, weeks);
                                  m_health.refreshTargets();
                              })
            .and_then([] {
                return HealthKitPerson::shared().updateUserAttributes(
                    [](UserAttributes &body) { body.beginWay(Clock::now()); });
            });
    });
}

DatabaseResult<> UserManager::setExerciseFrequency(ExerciseFrequency frequency)
{
    return updateSettings([&](RMUserSettings &settings) { settings.exerciseFrequency = text(frequency); });
}

DatabaseResult<> UserManager::setAllergies(const QList<SettingsAllergyType> &allergies,
                                           const QList<SettingsAversionType> &aversions)
{
    // The lists replace the stored ones, so an empty list clears them. Capturing by reference is
    // enough, because the change runs before updateSettings() returns.
    return updateSettings([&](RMUserSettings &settings) {
        settings.allergies = rawTexts(allergies);
        settings.aversions = rawTexts(aversions);
    });
}

DatabaseResult<> UserManager::setFoodProgram(FoodProgram program)
{
    // The callback below runs without a change too, so without this check choosing the current
    // program again would be tracked as another start.
    if (userSettings().foodProgram == int(program))
        return {};
    return updateSettings([&](RMUserSettings &settings) { settings.foodProgram = int(program); },
                          [program] { ::track(Event::StartProgram{.programName = rawText(program)}); });
}

DatabaseResult<> UserManager::setMealTimes(const MealTimes &meals)
{
    return updateSettings([&](RMUserSettings &settings) { settings.setMealTimes(meals); },
                          [this] { Q_EMIT reminderTimesChanged(); });
}

Reminders UserManager::reminders() const
{
    const RMUserSettings settings = userSettings();
    return {settings.morningReminderTime, Settings::shared().value(mealRemindersKey, true).toBool(),
            settings.afterDinnerReminderTime};
}

DatabaseResult<> UserManager::setReminders(const Reminders &reminders)
{
    // Written first, because it is not part of the database's write: when it fails, the record is
    // left as it was.
    if (!Settings::shared().set(mealRemindersKey, reminders.beforeMeals)) {
        return tl::unexpected(
            DatabaseError{DatabaseError::Kind::Failed, QStringLiteral("the settings can't be written")});
    }
    // Turning only the meal reminders on or off leaves the record equal, yet
    // reminderTimesChanged() goes out, as the callback doesn't depend on a change.
    return updateSettings(
        [&](RMUserSettings &settings) {
            settings.morningReminderTime = reminders.morning;
            settings.afterDinnerReminderTime = reminders.afterDinner;
        },
        [this] { Q_EMIT reminderTimesChanged(); });
}

// --- Targets of the user's own

DatabaseResult<> UserManager::setTargetOverride(DailyTarget target, std::optional<double> value)
{
    // Also refuses what is no number.
    if (value && !(*value >= 0 && *value <= std::numeric_limits<int>::max())) {
        return tl::unexpected(
            DatabaseError{DatabaseError::Kind::Failed, QStringLiteral("a target that is no amount")});
    }
    // Rounded, so 1999.5 becomes 2000; the check above keeps the number within what an int holds.
    // Water uses the unrounded value, as 2.5 liters would become 3. No value removes the override.
    const auto whole = value ? std::optional(int(std::round(*value))) : std::nullopt;
    return updateSettings(
        [&](RMUserSettings &settings) {
            switch (target) {
            case DailyTarget::calories:
                settings.calorieTarget = whole;
                break;
            case DailyTarget::burnedCalories:
                settings.caloriesBurnedGoal = whole;
                break;
            case DailyTarget::steps:
                settings.stepsGoal = whole;
                break;
            case DailyTarget::water:
                settings.waterGoalLiters = value;
                break;
            }
        },
        [this] { m_health.refreshTargets(); });
}

MacroSplit UserManager::macroSplit() const
{
    return userSettings().macroSplitOverride().value_or(MacroSplit::recommended(goalOfShares()));
}

SettingsGoalType UserManager::goalOfShares() const
{
    const SettingsGoalType goal = userSettings().goalType();
    // Only the shares give way, the stored goal stays: somebody who wants to lose weight but whose
    // target is discouraged gets the split of stayInShape.
    const bool stays = TargetWeight::of(goal, HealthKitPerson::shared().userAttributes()).isDiscouraged();
    return stays ? SettingsGoalType::stayInShape : goal;
}

DatabaseResult<> UserManager::setMacroOverrides(const std::optional<MacroSplit> &split)
{
    return updateSettings(
        [&](RMUserSettings &settings) {
            settings.proteinPercent = split ? std::optional(split->protein) : std::nullopt;
            settings.carbsPercent = split ? std::optional(split->carbs) : std::nullopt;
            settings.fatPercent = split ? std::optional(split->fat) : std::nullopt;
        },
        [this] { m_health.refreshTargets(); });
}

DatabaseResult<> UserManager::clearTargetOverrides()
{
    return updateSettings([](RMUserSettings &settings) { settings.targetOverrides() = {}; });
}

/*
 * Prepares the figures of the home dashboard: calories, macros, water, activity and whether to
 * offer the health connection. Signals from the health data, the diary, the access and the units
 * lead to refresh(), which reads every group anew and passes it to set(). That stores and
 * announces only the groups that differ. The actions write through the shared health objects and
 * leave the figures to the signals that follow.
 */
#include "HomeDashboardViewModel.h"

#include "Home/Activity/ActivityListViewModel.h"
#include "Managers/TrackedFoodManager.h"
#include "Managers/WeightPlan.h"
#include "Models/User/MacroSplit.h"
#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int mostGlasses = 10;

// A glass that was begun counts. Fluid ounces are rounded to tenths, so a full glass may be a bit more.
int glasses(double liters)
{
    // 1.01 glasses become 0.99 and count as 1, while 1.3 become 1.28 and count as 2. Nothing drunk
    // stays 0.
    return int(std::ceil(liters / DailyFacts::litersInAGlass - 0.02));
}

QString behindSlash(const QString &text)
{
    return QLatin1Char('/') + text;
}

QString gramsText(int grams)
{
    return Format::integerText(grams) + QStringLiteral(" g");
}

// Not capped: 120 of 100 gives 1.2, and callers that need a full bar at most limit it themselves.
// Without a need it is 0, which avoids a division by zero.
double share(int eaten, int needs)
{
    return needs < 1 ? 0 : double(eaten) / needs;
}

// Chooses as ActivityListItem does, so a workout has the same symbol here and on its card.
QString symbol(const Workout &workout)
{
    return workout.sessionName ? logo(WorkoutOrigin{workout.originApp()})
                               : KoviKit::icon(workout.workoutActivityType());
}

} // namespace

HomeDashboardViewModel::HomeDashboardViewModel(QObject *parent)
    : QObject(parent), m_health(HealthKitManager::shared()), m_diary(TrackedFoodManager::shared())
{
    // Signals only start m_refresh, while the constructor calls refresh() directly, so the figures
    // are there from the beginning.
    const auto refreshSoon = [this] { m_refresh.start(); };
    for (const auto changed :
         {&HealthKitManager::targetsChanged, &HealthKitManager::dailyWaterChanged,
          &HealthKitManager::dailyCaloriesChanged, &HealthKitManager::dailyStepsCountChanged,
          &HealthKitManager::dailyWorkoutsChanged})
        connect(&m_health, changed, this, refreshSoon);
    connect(&HealthKitAccess::shared(), &HealthKitAccess::permissionStatusChanged, this, refreshSoon);
    // Once the question is on its way out, which takes along what opens before.
    connect(
        &HealthStore::shared(), &HealthStore::accessDecided, this,
        [this] {
            const QDate today = Clock::today();
            // The exchange comes first and clears the flag whatever the answer was. So a decision
            // that connectHealthData didn't ask for emits nothing, and one request leads to
            // stepsWanted at most once.
            if (std::exchange(m_isConnecting, false) &&
                HealthKitHistory::shared().stepsPerDay(today, today).hasAccess())
                Q_EMIT stepsWanted();
        },
        Qt::QueuedConnection);
    connect(&m_diary, &TrackedFoodManager::dailyTotalsChanged, this, refreshSoon);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, refreshSoon);
    refresh();
}

template<class T>
void HomeDashboardViewModel::set(T &figures, const T &now, void (HomeDashboardViewModel::*changed)())
{
    if (figures == now)
        return;
    // Stored before the signal, so that whoever reads the property in response gets the new
    // figures.
    figures = now;
    Q_EMIT(this->*changed)();
}

// Each group is compared on its own: a glass of water announces the water and leaves the bindings
// of the calories alone.
void HomeDashboardViewModel::refresh()
{
    set(m_calories, readCalories(), &HomeDashboardViewModel::caloriesChanged);
    set(m_macros, readMacros(), &HomeDashboardViewModel::macrosChanged);
    set(m_water, readWater(), &HomeDashboardViewModel::waterChanged);
    set(m_activity, readActivity(), &HomeDashboardViewModel::activityChanged);
    set(m_showHealthConnectCard,
        HealthStore::shared().isAvailable() && !HealthKitAccess::shared().hasRequestedAuthorization(),
        &HomeDashboardViewModel::showHealthConnectCardChanged);
}

QString HomeDashboardViewModel::title(CaloriesMode mode)
{
    if (MeasurementPreferences::usesKilojoules())
        return mode == Eaten ? qtTrId("energy.eaten") : qtTrId("energy.left");
    return mode == Eaten ? qtTrId("pellixscore_kcal_eaten") : qtTrId("pellixscore_kcal_left");
}

void HomeDashboardViewModel::setCaloriesMode(CaloriesMode mode)
{
    if (mode == m_caloriesMode)
        return;
    m_caloriesMode = mode;
    // Only the calories depend on the mode, so they are read at once without a full refresh. The
    // signal is sent without a comparison, because the mode itself has changed.
    m_calories = readCalories();
    Q_EMIT caloriesChanged();
}

HomeCalories HomeDashboardViewModel::readCalories() const
{
    const int eaten = m_diary.dailyCaloriesEaten();
    const int target = m_health.targets().calories;
    // Eating above the target counts as too much only where the weight plan judges it. At 2300 of
    // 2000, a judging plan shows 300 extra in the Left mode. Any other plan shows 2300 eaten, even
    // if Left was chosen, since a remainder would be negative.
    const bool isTooMuch = eaten > target && WeightPlan::judgesExcess();
    // Nothing is left, and nothing was too much.
    const CaloriesMode mode = eaten > target && !isTooMuch ? Eaten : m_caloriesMode;
    const double energy = Units::shownEnergy(m_diary.dailyEnergyEaten());
    // Shows only what was eaten, without a target, progress or warning. A lost person whose target
    // is still known goes on as usual.
    if (HealthKitPerson::shared().isLost() && target == 0) // nothing is left of a plan that nobody knows
        return {title(Eaten), Units::energyMeasurementText(energy, false), {}, 0, false};
    const double value = mode == Eaten ? energy : std::abs(Units::shownEnergy(target) - energy);
    const auto extra = [] {
        return MeasurementPreferences::usesKilojoules() ? qtTrId("energy.over")
                                                        : qtTrId("pellixscore_kcal_extra");
    };
    // The bar stops at 1, however much was eaten. The warning needs more than an exceeded target:
    // the excess must be judged and reach the share nearTarget of the target, so a slight excess
    // is named but not marked.
    return {mode == Left && isTooMuch ? extra() : title(mode), Units::energyMeasurementText(value, false),
            behindSlash(Units::energyMeasurementText(target)), std::min(1.0, share(eaten, target)),
            isTooMuch && eaten >= target * (1 + DailyFacts::nearTarget)};
}

HomeMacros HomeDashboardViewModel::readMacros() const
{
    using enum MacroSplit::Macro;
    const DayTargets &targets = m_health.targets();
    const MacroSplit split{targets.proteinPercent, targets.carbsPercent, targets.fatPercent};
    // The grams needed follow from the day's calorie target and its split, so a new target moves
    // all three shares even if nothing was eaten.
    const auto needs = [&](MacroSplit::Macro macro) { return split.grams(macro, targets.calories); };
    return {gramsText(m_diary.dailyProteinEaten()),
            gramsText(m_diary.dailyCarbsEaten()),
            gramsText(m_diary.dailyFatEaten()),
            share(m_diary.dailyProteinEaten(), needs(protein)),
            share(m_diary.dailyCarbsEaten(), needs(carbs)),
            share(m_diary.dailyFatEaten(), needs(fat))};
}

HomeWater HomeDashboardViewModel::readWater() const
{
    const double amount = m_health.dailyWater();
    const double goal = m_health.targets().water;
    // At least one glass is drawn, even without a goal, and at most ten. The filled ones can't
    // exceed them: with a goal of 3 glasses, 5 drunk fill 3 of 3, while the text still gives the
    // whole amount.
    const int all = std::clamp(glasses(goal), 1, mostGlasses);
    return {Units::volumeText(amount, false), behindSlash(Units::volumeText(goal)),
            std::clamp(glasses(amount), 0, all), all};
}

HomeActivity HomeDashboardViewModel::readActivity() const
{
    const int steps = m_health.dailyStepsCount();
    HomeActivity activity;
    const int goal = m_health.targets().caloriesBurned;
    // A goal of 0 is left out only for a lost person; otherwise it is shown as 0.
    if (goal > 0 || !HealthKitPerson::shared().isLost())
        activity.goal = behindSlash(Units::energyMeasurementText(goal));
    activity.steps = ActivityListViewModel::missingStepsText();
    // Steps are written only if nothing stands in their place. The non-breaking space keeps the
    // energy and its unit on one line.
    if (activity.steps.isEmpty())
        activity.steps =
            Format::integerText(steps) + QStringLiteral(" • ") +
            ActivityListViewModel::stepsEnergyText(steps).replace(QLatin1Char(' '), QChar(QChar::Nbsp));
    // Measured against the general recommendation, not the user's own step goal as on the activity
    // card.
    activity.stepsProgress = std::min(1.0, double(steps) / DailyFacts::recommendedSteps);

    const std::vector<Workout> &workouts = m_health.dailyWorkouts();
    double calories = 0;
    for (const Workout &workout : workouts) {
        calories += Units::shownEnergy(double(workout.calories));
        // Only the badges are limited. The loop goes on, as the energy of every workout belongs in
        // the sum.
        if (activity.badges.size() < mostWorkoutBadges)
            activity.badges.append(symbol(workout));
    }
    activity.trainings = Units::energyMeasurementText(calories);
    // Workouts and steps together, while trainings holds the workouts alone: 300 from workouts and
    // 120 from steps give 420 here and 300 there.
    activity.value =
        Units::energyMeasurementText(calories + Units::shownEnergy(DailyFacts::energyOfSteps(steps)), false);
    return activity;
}

// Adds the glass to the selected day, which need not be today, and returns whether it could be
// written.
bool HomeDashboardViewModel::addGlass()
{
    return HealthKitWriter::shared()
        .changeWater(m_health.selectedDate(), true, DailyFacts::litersInAGlass)
        .has_value();
}

void HomeDashboardViewModel::connectHealthData()
{
    // Set before the request, so that the handler of accessDecided finds it however soon the
    // answer comes.
    m_isConnecting = true;
    HealthKitAccess::shared().requestAuthorization();
}

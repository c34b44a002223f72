/*
 * Turns the selected day's steps and workouts into the texts and progress that the activity cards
 * show. The view model keeps no figures of its own: steps() and items() read the shared
 * HealthKitManager at each call, and its signals are passed on so that the bindings read again.
 * The static step texts can be used without an instance.
 */
#include "ActivityListViewModel.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Format.h"

#include <algorithm>

ActivityListItem::ActivityListItem(const Workout &workout)
{
    // A session name, even an empty one, marks a workout that goes by the name and logo of its
    // origin app. An empty one only leaves out the session line. All others are shown by their
    // activity type.
    if (workout.sessionName) {
        const WorkoutOrigin origin{workout.originApp()};
        activityName = name(origin);
        activityIcon = logo(origin);
        if (!workout.sessionName->isEmpty())
            metrics.append({qtTrId("Common.session"), *workout.sessionName});
    } else {
        const WorkoutActivityType type = workout.workoutActivityType();
        activityName = KoviKit::localizedName(type);
        activityIcon = KoviKit::icon(type);
    }
    if (workout.calories > 0)
        caloriesText = Units::energyMeasurementText(double(workout.calories), false);
    if (workout.distance)
        metrics.append({qtTrId("Common.distance"), Units::distanceText(*workout.distance)});
    metrics.append({qtTrId("Common.length"), Units::durationText(workout.duration)});
    // An editable workout without an id gets 0 as well, which counts as not editable.
    if (workout.isEditable)
        editableId = workout.id.value_or(0);
}

ActivityListViewModel::ActivityListViewModel(QObject *parent)
    : QObject(parent), m_health(HealthKitManager::shared())
{
    connect(&m_health, &HealthKitManager::dailyStepsCountChanged, this, &ActivityListViewModel::stepsChanged);
    connect(&m_health, &HealthKitManager::dailyStepsGoalChanged, this, &ActivityListViewModel::stepsChanged);
    connect(&HealthKitAccess::shared(), &HealthKitAccess::permissionStatusChanged, this,
            &ActivityListViewModel::stepsChanged);
    connect(&m_health, &HealthKitManager::dailyWorkoutsChanged, this, &ActivityListViewModel::itemsChanged);
    // The texts contain units, so another choice of units makes both the steps and the workouts
    // out of date though no figure has changed.
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, [this] {
        Q_EMIT stepsChanged();
        Q_EMIT itemsChanged();
    });
}

QString ActivityListViewModel::stepsEnergyText(int steps)
{
    return Units::energyMeasurementText(DailyFacts::energyOfSteps(steps));
}

QString ActivityListViewModel::missingStepsText()
{
    const HealthKitManager &health = HealthKitManager::shared();
    const QDate &day = health.selectedDate();
    // Steps above 0 prove that they could be read, so the history is asked only at 0. There,
    // access means that nobody walked, and the result is empty; without access the text says that
    // the steps aren't shared.
    const bool isKnown =
        health.dailyStepsCount() > 0 || HealthKitHistory::shared().stepsPerDay(day, day).hasAccess();
    return isKnown ? QString() : qtTrId("Home.steps.notShared");
}

ActivitySteps ActivityListViewModel::steps() const
{
    // The explanation takes the place of the count, with no goal, progress or energy beside it.
    if (const QString missing = missingStepsText(); !missing.isEmpty())
        return {missing, {}, 0, {}};
    const int count = m_health.dailyStepsCount();
    const int goal = m_health.targets().steps;
    return {
        Format::integerText(count),
        QStringLiteral("/ ") + Format::integerText(goal),
        goal < 1 ? 0 : std::min(1.0, double(count) / goal),
        {{MeasurementPreferences::usesKilojoules() ? qtTrId("energy.title") : qtTrId("pellixScore_calories"),
          stepsEnergyText(count)}}};
}

QList<ActivityListItem> ActivityListViewModel::items() const
{
    const std::vector<Workout> &workouts = m_health.dailyWorkouts();
    // Builds one item from each workout, in the order of the manager's list.
    return {workouts.begin(), workouts.end()};
}

QString ActivityListViewModel::energyUnit()
{
    return MeasurementPreferences::energyUnitSymbol();
}

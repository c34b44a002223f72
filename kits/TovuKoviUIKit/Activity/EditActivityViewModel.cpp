/*
 * Holds one workout together with the texts typed for it, and writes it to the database only on
 * saving. Setters keep the text as typed and pass a value on to the workout only if it is valid;
 * canSave() then looks at the validity flags. A stored workout is read when its id is set and
 * again whenever the history reports changed days, without overwriting fields in the middle of
 * editing. Saving and deleting share one flag, so after either has worked both are refused.
 */
#include "EditActivityViewModel.h"

#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Controls/NumberInput.h"
#include "TovuKoviUIKit/Kit/TrackingManager.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

namespace {

constexpr int secondsPerMinute = 60;

double metersPerUnit()
{
    // read() divides by this and setDistance() multiplies, so that the workout itself stays in
    // metres.
    return MeasurementPreferences::usesKilometers() ? 1000 : Units::milesToMeters(1);
}

QString text(double number)
{
    // Without grouping, since the text goes into a field where it is edited as a number.
    return Format::number(number, {.maximumFractionDigits = 2, .grouping = false});
}

// Only decides whether figures() reports a distance; setDistance() doesn't ask for the kind.
bool coversDistance(WorkoutActivityType type)
{
    using enum WorkoutActivityType;
    static constexpr std::array kinds{running,
                                      cycling,
                                      walking,
                                      swimming,
                                      hiking,
                                      paddleSports,
                                      rowing,
                                      skatingSports,
                                      stairClimbing,
                                      stairs,
                                      wheelchairWalkPace,
                                      wheelchairRunPace,
                                      handCycling};
    return std::find(kinds.begin(), kinds.end(), type) != kinds.end();
}

} // namespace

EditActivityViewModel::EditActivityViewModel(QObject *parent)
    : QObject(parent),
      m_workout(WorkoutActivityType::other, WorkoutOrigin::koviApp(KoviApp::fitness), Clock::now())
{
    // Somebody else may change the workout, or delete it.
    connect(&HealthKitHistory::shared(), &HealthKitHistory::daysChanged, this, [this] {
        if (!m_isNew)
            read();
    });
}

void EditActivityViewModel::setWorkoutId(int id)
{
    m_workout.id = id;
    m_isNew = false;
    // Lets the first read fill the fields even if editing mode was switched on before the id was
    // set.
    m_isRead = false;
    read();
}

void EditActivityViewModel::read()
{
    const auto stored =
        DataPersistenceManager::shared().firstRow<Workout>(where("id = ?", m_workout.id.value_or(0)));
    // A failed query says nothing about the workout, so everything stays as it is. A query that
    // works but finds no row means that the workout is gone.
    if (!stored)
        return;
    const bool existed = std::exchange(m_exists, stored->has_value());
    // What is being edited stays as it was typed.
    if (m_exists && !(m_isRead && m_isEditing)) {
        m_isRead = true;
        m_workout = **stored;
        // The texts are rounded, the workout is not: 5000 m shows as 3.11 miles, which typed anew
        // would be 5005 m. Hence the setters ignore a text that hasn't changed.
        m_duration = text(m_workout.duration / secondsPerMinute);
        m_distance = m_workout.distance ? text(*m_workout.distance / metersPerUnit()) : QString();
        m_isDurationValid = true;
    }
    Q_EMIT changed();
    if (m_exists != existed)
        Q_EMIT existsChanged();
}

void EditActivityViewModel::setEditingMode(bool editing)
{
    m_isEditing = editing;
    Q_EMIT changed();
}

void EditActivityViewModel::setActivityType(const QString &type)
{
    m_workout.activityType = type;
    Q_EMIT changed();
}

ActivityFigures EditActivityViewModel::figures() const
{
    const WorkoutActivityType type = m_workout.workoutActivityType();
    return {KoviKit::localizedName(type), KoviKit::icon(type), Dates::longDateText(day()),
            coversDistance(type), MeasurementPreferences::symbol(MeasurementPreferences::distanceUnit())};
}

void EditActivityViewModel::setDay(const QDate &day)
{
    if (!day.isValid() || day > Clock::today() || day == this->day())
        return;
    // Moving yesterday's workout of 18:00 to today at 10:00 would put it in the future, so it gets
    // the present time instead.
    m_workout.date = std::min(LocalTime::at(day, m_workout.date.time()), Clock::now());
    Q_EMIT changed();
}

void EditActivityViewModel::setDuration(const QString &minutes)
{
    if (minutes == m_duration)
        return;
    m_duration = minutes;
    const std::optional<double> number = NumberInput::value(minutes.trimmed());
    // Exactly 1440 minutes still pass. An invalid text leaves the last valid duration in the
    // workout, and only this flag keeps it from being saved.
    m_isDurationValid = number && *number > 0 && *number <= longestMinutes;
    if (m_isDurationValid)
        m_workout.duration = *number * secondsPerMinute;
    // Only a duration that is too long is explained; any other input clears the message, also one
    // left by a failed save.
    m_problem = number && *number > longestMinutes ? qtTrId("activity.duration.tooLong") : QString();
    Q_EMIT changed();
}

void EditActivityViewModel::setDistance(const QString &distance)
{
    if (distance == m_distance)
        return;
    m_distance = distance;
    const std::optional<double> number = NumberInput::value(distance.trimmed());
    // An empty field is valid and removes the distance, whereas text that isn't a number blocks
    // saving.
    m_isDistanceValid = number || distance.trimmed().isEmpty();
    if (m_isDistanceValid)
        m_workout.setDistance(number ? std::optional(*number * metersPerUnit()) : std::nullopt);
    Q_EMIT changed();
}

bool EditActivityViewModel::canSave() const
{
    // The duration is checked by itself, too, because read() marks a stored one as valid without
    // looking at it.
    return editingMode() && m_isDurationValid && m_isDistanceValid && m_workout.duration > 0;
}

bool EditActivityViewModel::saveWorkout()
{
    if (m_isDone || !canSave())
        return false;
    // With the weight of today: it counts anew each time.
    m_workout.calories = qint64(
        HealthKitPerson::shared().workoutCalories(m_workout.workoutActivityType(), m_workout.duration));
    // On failure m_isDone stays false, so that another attempt is possible.
    if (!m_workout.save()) {
        fail(qtTrId("activity.save.failed"));
        return false;
    }
    m_isDone = true;
    TrackingManager::shared().track(TovuKoviUIKitEvent::addActivity,
                                    {{QStringLiteral("activity type"), m_workout.activityType}});
    return true;
}

bool EditActivityViewModel::deleteWorkout()
{
    // A new workout has no stored row to remove.
    if (m_isDone || m_isNew)
        return false;
    if (!m_workout.remove()) {
        fail(qtTrId("activity.delete.failed"));
        return false;
    }
    m_isDone = true;
    return true;
}

void EditActivityViewModel::fail(const QString &problem)
{
    m_problem = problem;
    Q_EMIT changed();
}

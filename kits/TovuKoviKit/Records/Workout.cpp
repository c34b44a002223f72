/*
 * Builds, classifies and stores workouts. Activity and origin are kept as texts, so a stored
 * activity may match no case; it then reads as other, and the grouping into bundles works on that
 * reading. Whether a workout has an id decides what removing it does.
 */
#include "DataPersistenceManager.h"

Workout::Workout(WorkoutActivityType activity, WorkoutOrigin recordedBy, const QDateTime &start,
                 const std::optional<QString> &session, bool editable)
    : date(start), activityType(rawText(activity)), origin(recordedBy.text()), sessionName(session),
      isEditable(editable)
{
}

WorkoutActivityType Workout::workoutActivityType() const
{
    return fromRawText<WorkoutActivityType>(activityType).value_or(WorkoutActivityType::other);
}

Workout::BundleActivityType Workout::bundleActivityType() const
{
    using Type = WorkoutActivityType;
    switch (workoutActivityType()) {
    case Type::running:
    case Type::walking:
        return BundleActivityType::running;
    case Type::crossTraining:
    case Type::functionalStrengthTraining:
    case Type::preparationAndRecovery:
    case Type::traditionalStrengthTraining:
    case Type::barre:
    case Type::coreTraining:
    case Type::flexibility:
    case Type::highIntensityIntervalTraining:
    case Type::jumpRope:
    case Type::kickboxing:
    case Type::pilates:
    case Type::stepTraining:
    case Type::mixedCardio:
    case Type::fitnessGaming:
        return BundleActivityType::fitness;
    case Type::mindAndBody:
        return BundleActivityType::mental;
    case Type::yoga:
        return BundleActivityType::yoga;
    // Cycling or swimming end here, as does an activity text that couldn't be read. No activity
    // leads to steps.
    default:
        return BundleActivityType::other;
    }
}

void Workout::setDistance(std::optional<double> metres)
{
    // Absent, zero and negative distances all become absent, so a distance set here is above 0
    // whenever it is present.
    distance = metres && *metres > 0 ? metres : std::nullopt;
}

DatabaseResult<qint64> Workout::save() const
{
    // The method is const, so a new id is found only in the answer. The caller must put it into
    // the object before saving that again as the same row.
    return DataPersistenceManager::shared().insertOrReplace(*this);
}

DatabaseResult<> Workout::remove() const
{
    // A workout without an id has no row to delete, which counts as success.
    return id ? DataPersistenceManager::shared().deleteWorkout(*id) : DatabaseResult<>();
}

DatabaseResult<std::vector<Workout>> Workout::sessionWorkouts()
{
    return DataPersistenceManager::shared().rows<Workout>(where("associatedUserSessionId IS NOT NULL"));
}

DatabaseResult<std::optional<qint64>> Workout::totalCalories()
{
    return DataPersistenceManager::shared().sum<Workout>("calories");
}

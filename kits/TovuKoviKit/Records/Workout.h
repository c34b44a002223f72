#pragma once

#include "Values.h"

#include "system/Storage/Record.h"

// One session of an activity, from the user's own entries or from the health store.
struct Workout
{
    enum class BundleActivityType { fitness, running, yoga, mental, steps, other };

    std::optional<qint64> id; // none until stored, and for a workout of the health store
    QDateTime date;
    double duration = 0;            // seconds
    QString activityType;           // of a WorkoutActivityType
    QString origin;                 // of a WorkoutOrigin
    qint64 calories = 0;            // kilocalories
    std::optional<double> distance; // metres
    std::optional<qint64> associatedUserSessionId;
    std::optional<QString> sessionName;
    bool isEditable = true;

    Workout() = default;
    Workout(WorkoutActivityType activity, WorkoutOrigin recordedBy, const QDateTime &start,
            const std::optional<QString> &session = {}, bool editable = true);

    WorkoutActivityType workoutActivityType() const;
    BundleActivityType bundleActivityType() const;
    std::optional<KoviApp> originApp() const { return fromRawText<KoviApp>(origin); }
    // Only a distance above 0 is one.
    void setDistance(std::optional<double> metres);

    // Adds the workout, or replaces the row that has its id. Answers the id.
    DatabaseResult<qint64> save() const;
    DatabaseResult<> remove() const;
    static DatabaseResult<std::vector<Workout>> sessionWorkouts();
    static DatabaseResult<std::optional<qint64>> totalCalories();
    bool operator==(const Workout &) const = default;
};

template<>
struct Table<Workout>
{
    static constexpr const char *name = "workouts";
    static constexpr auto columns =
        together(Column("id", &Workout::id, ColumnKind::PrimaryKey),
                 Column("date", &Workout::date, ColumnKind::Indexed), Column("duration", &Workout::duration),
                 Column("activityType", &Workout::activityType), Column("origin", &Workout::origin),
                 Column("calories", &Workout::calories), Column("distance", &Workout::distance),
                 Column("associatedUserSessionId", &Workout::associatedUserSessionId),
                 Column("sessionName", &Workout::sessionName), Column("isEditable", &Workout::isEditable));
};

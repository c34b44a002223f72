#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QtQml/qqmlregistration.h>

// What the editor says about its workout.
struct ActivityFigures
{
    Q_GADGET
    QML_VALUE_TYPE(activityFigures)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString displayDate MEMBER displayDate)
    Q_PROPERTY(bool hasDistance MEMBER hasDistance)
    Q_PROPERTY(QString distanceUnit MEMBER distanceUnit)

public:
    QString name;
    QString icon;
    QString displayDate;
    bool hasDistance = false;
    QString distanceUnit;
};

// One workout in the editor: a new one, or the stored one of `workoutId`, to look at or to edit. Nothing is
// stored before saveWorkout(), and only a field that was edited changes the workout.
class EditActivityViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int workoutId READ workoutId WRITE setWorkoutId NOTIFY changed)
    Q_PROPERTY(bool editingMode READ editingMode WRITE setEditingMode NOTIFY changed)
    Q_PROPERTY(bool isNew READ isNew NOTIFY changed)
    // False once the stored workout is gone
    Q_PROPERTY(bool exists READ exists NOTIFY existsChanged)
    Q_PROPERTY(bool isEditable READ isEditable NOTIFY changed)

    Q_PROPERTY(QString activityType READ activityType WRITE setActivityType NOTIFY changed)
    Q_PROPERTY(ActivityFigures figures READ figures NOTIFY changed)
    Q_PROPERTY(QDate day READ day WRITE setDay NOTIFY changed)
    // As typed: minutes with a full stop, the distance with the region's decimal sign
    Q_PROPERTY(QString duration READ duration WRITE setDuration NOTIFY changed)
    Q_PROPERTY(QString distance READ distance WRITE setDistance NOTIFY changed)

    Q_PROPERTY(bool canSave READ canSave NOTIFY changed)
    // Why it can't be saved, or what went wrong with the last attempt to save or delete
    Q_PROPERTY(QString problem READ problem NOTIFY changed)

public:
    static constexpr double longestMinutes = 24 * 60;

    explicit EditActivityViewModel(QObject *parent = nullptr);

    int workoutId() const { return int(m_workout.id.value_or(0)); }
    void setWorkoutId(int id);
    bool editingMode() const { return m_isNew || m_isEditing; }
    void setEditingMode(bool editing);
    bool isNew() const { return m_isNew; }
    bool exists() const { return m_exists; }
    bool isEditable() const { return m_workout.isEditable; }

    QString activityType() const { return m_workout.activityType; }
    void setActivityType(const QString &type);
    ActivityFigures figures() const;
    QDate day() const { return m_workout.date.date(); }
    // Keeps the time of day. Nothing has been done on a day to come.
    void setDay(const QDate &day);
    QString duration() const { return m_duration; }
    void setDuration(const QString &minutes);
    QString distance() const { return m_distance; }
    void setDistance(const QString &distance);

    bool canSave() const;
    QString problem() const { return m_problem; }

    // Both answer whether it worked; what has worked is not done a second time.
    Q_INVOKABLE bool saveWorkout();
    Q_INVOKABLE bool deleteWorkout();

Q_SIGNALS:
    void changed();
    void existsChanged();

private:
    void read();
    void fail(const QString &problem);

    Workout m_workout;
    QString m_duration;
    QString m_distance;
    QString m_problem;
    bool m_isNew = true;
    bool m_isEditing = false;
    bool m_exists = true;
    bool m_isRead = false;
    bool m_isDurationValid = false;
    bool m_isDistanceValid = true;
    bool m_isDone = false;
};

#pragma once

#include "TovuKoviKit/Records/Workout.h"
#include "TovuUtils/Soon.h"

#include <QObject>
#include <QQmlEngine>

class HealthKitManager;
class TrackedFoodManager;

// The macronutrients eaten on a day, as texts and as shares of their targets. A share may exceed 1.
struct HomeMacros
{
    Q_GADGET
    QML_VALUE_TYPE(homeMacros)
    Q_PROPERTY(QString proteinGrams MEMBER proteinGrams)
    Q_PROPERTY(QString carbsGrams MEMBER carbsGrams)
    Q_PROPERTY(QString fatGrams MEMBER fatGrams)
    Q_PROPERTY(double proteinProgress MEMBER proteinProgress)
    Q_PROPERTY(double carbsProgress MEMBER carbsProgress)
    Q_PROPERTY(double fatProgress MEMBER fatProgress)

public:
    QString proteinGrams;
    QString carbsGrams;
    QString fatGrams;
    double proteinProgress = 0;
    double carbsProgress = 0;
    double fatProgress = 0;

    bool operator==(const HomeMacros &) const = default;
};

struct ActivityWorkoutBadge
{
    Q_GADGET
    QML_VALUE_TYPE(activityWorkoutBadge)
    Q_PROPERTY(QString icon MEMBER icon)
    // A name for Theme.kit, or a colour.
    Q_PROPERTY(QString tint MEMBER tint)

public:
    QString icon;
    QString tint;

    bool operator==(const ActivityWorkoutBadge &) const = default;
};

// The figures of the selected day as the dashboard's cards show them.
class HomeDashboardViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CaloriesMode caloriesMode READ caloriesMode WRITE setCaloriesMode NOTIFY caloriesChanged)
    Q_PROPERTY(QString caloriesTitle READ caloriesTitle NOTIFY caloriesChanged)
    Q_PROPERTY(QString caloriesValueText READ caloriesValueText NOTIFY caloriesChanged)
    Q_PROPERTY(QString caloriesGoalText READ caloriesGoalText NOTIFY caloriesChanged)
    // The share of the target that was eaten, in both modes.
    Q_PROPERTY(double caloriesProgress READ caloriesProgress NOTIFY caloriesChanged)
    Q_PROPERTY(bool isOverTarget READ isOverTarget NOTIFY caloriesChanged)
    Q_PROPERTY(HomeMacros macros READ macros NOTIFY macrosChanged)
    Q_PROPERTY(QString waterValue READ waterValue NOTIFY waterChanged)
    Q_PROPERTY(QString waterGoalText READ waterGoalText NOTIFY waterChanged)
    Q_PROPERTY(int filledWaterGlasses READ filledWaterGlasses NOTIFY waterChanged)
    Q_PROPERTY(int waterGlassCount READ waterGlassCount NOTIFY waterChanged)
    Q_PROPERTY(QString activityValue READ activityValue NOTIFY activityChanged)
    Q_PROPERTY(QString activityGoalText READ activityGoalText NOTIFY activityChanged)
    Q_PROPERTY(QString stepsSubtitle READ stepsSubtitle NOTIFY activityChanged)
    Q_PROPERTY(double stepsProgress READ stepsProgress NOTIFY activityChanged)
    Q_PROPERTY(QString trainingsSubtitle READ trainingsSubtitle NOTIFY activityChanged)
    Q_PROPERTY(QList<ActivityWorkoutBadge> workoutBadges READ workoutBadges NOTIFY activityChanged)
    Q_PROPERTY(int mostWorkoutBadges MEMBER mostWorkoutBadges CONSTANT)
    Q_PROPERTY(bool showHealthConnectCard READ showHealthConnectCard NOTIFY showHealthConnectCardChanged)

public:
    enum CaloriesMode { Left, Eaten };
    Q_ENUM(CaloriesMode)

    static constexpr int mostWorkoutBadges = 2;

    explicit HomeDashboardViewModel(QObject *parent = nullptr);

    Q_INVOKABLE static QString title(HomeDashboardViewModel::CaloriesMode mode);

    CaloriesMode caloriesMode() const { return m_caloriesMode; }
    void setCaloriesMode(CaloriesMode mode);
    QString caloriesTitle() const;
    QString caloriesValueText() const;
    QString caloriesGoalText() const;
    double caloriesProgress() const;
    bool isOverTarget() const { return m_calories.eaten > m_calories.target; }

    const HomeMacros &macros() const { return m_macros; }

    QString waterValue() const { return m_water.value; }
    QString waterGoalText() const { return m_water.goal; }
    int filledWaterGlasses() const { return m_water.filledGlasses; }
    int waterGlassCount() const { return m_water.glasses; }

    QString activityValue() const { return m_activity.value; }
    QString activityGoalText() const { return m_activity.goal; }
    QString stepsSubtitle() const { return m_activity.steps; }
    double stepsProgress() const { return m_activity.stepsProgress; }
    QString trainingsSubtitle() const { return m_activity.trainings; }
    const QList<ActivityWorkoutBadge> &workoutBadges() const { return m_activity.badges; }

    bool showHealthConnectCard() const { return m_showHealthConnectCard; }
    Q_INVOKABLE void connectHealthData();

Q_SIGNALS:
    void caloriesChanged();
    void macrosChanged();
    void waterChanged();
    void activityChanged();
    void showHealthConnectCardChanged();

private:
    struct Calories
    {
        int eaten = 0;
        int target = 0;
        bool inKilojoules = false;

        bool operator==(const Calories &) const = default;
    };
    struct Water
    {
        QString value;
        QString goal;
        int filledGlasses = 0;
        int glasses = 10;

        bool operator==(const Water &) const = default;
    };
    struct Activity
    {
        QString value;
        QString goal;
        QString steps;
        double stepsProgress = 0;
        QString trainings;
        QList<ActivityWorkoutBadge> badges;

        bool operator==(const Activity &) const = default;
    };

    void refresh();
    Water water() const;
    Activity activity() const;
    template<class T>
    void set(T &figures, const T &now, void (HomeDashboardViewModel::*changed)());

    HealthKitManager &m_health;
    TrackedFoodManager &m_diary;

    CaloriesMode m_caloriesMode = Left;
    Calories m_calories;
    HomeMacros m_macros;
    Water m_water;
    Activity m_activity;
    bool m_showHealthConnectCard = false;
    // Figures that change together are shown together.
    Soon m_refresh{[this] { refresh(); }};
};

/*
 * Keeps the day's calories, macros, water and activity as ready display values for QML, with a
 * change signal for each group. The public getters return cached members, so a binding that reads
 * them starts no lookup. The m_refresh member runs refresh(); the read functions deliver one group
 * each, and set() takes a stored group, its new value and the signal that belongs to it.
 */
#pragma once

#include "HomeFigures.h"

#include "TovuUtils/Soon.h"

#include <QQmlEngine>

class HealthKitManager;
class TrackedFoodManager;

// The figures of the selected day.
class HomeDashboardViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CaloriesMode caloriesMode READ caloriesMode WRITE setCaloriesMode NOTIFY caloriesChanged)
    Q_PROPERTY(HomeCalories calories READ calories NOTIFY caloriesChanged)
    Q_PROPERTY(HomeMacros macros READ macros NOTIFY macrosChanged)
    Q_PROPERTY(HomeWater water READ water NOTIFY waterChanged)
    Q_PROPERTY(HomeActivity activity READ activity NOTIFY activityChanged)
    Q_PROPERTY(int mostWorkoutBadges MEMBER mostWorkoutBadges CONSTANT)
    Q_PROPERTY(bool showHealthConnectCard READ showHealthConnectCard NOTIFY showHealthConnectCardChanged)

public:
    enum CaloriesMode { Left, Eaten };
    Q_ENUM(CaloriesMode)

    static constexpr int mostWorkoutBadges = 2;

    explicit HomeDashboardViewModel(QObject *parent = nullptr);

    // Static, so the title follows from the argument alone and not from the mode that is currently
    // set.
    Q_INVOKABLE static QString title(HomeDashboardViewModel::CaloriesMode mode);

    CaloriesMode caloriesMode() const { return m_caloriesMode; }
    void setCaloriesMode(CaloriesMode mode);
    const HomeCalories &calories() const { return m_calories; }
    const HomeMacros &macros() const { return m_macros; }
    const HomeWater &water() const { return m_water; }
    const HomeActivity &activity() const { return m_activity; }

    // One more glass of water on the selected day. False when it could not be stored.
    Q_INVOKABLE bool addGlass();

    bool showHealthConnectCard() const { return m_showHealthConnectCard; }
    Q_INVOKABLE void connectHealthData();

Q_SIGNALS:
    // Serves both the mode and the calorie figures, so bindings to either are read again when it
    // is emitted.
    void caloriesChanged();
    void macrosChanged();
    void waterChanged();
    void activityChanged();
    void showHealthConnectCardChanged();
    // The card's question was answered with yes, and steps come from a file alone.
    void stepsWanted();

private:
    void refresh();
    // The read functions are const and return by value: they can't change the cached members, so
    // storing a result is a separate step.
    HomeCalories readCalories() const;
    HomeMacros readMacros() const;
    HomeWater readWater() const;
    HomeActivity readActivity() const;
    template<class T>
    void set(T &figures, const T &now, void (HomeDashboardViewModel::*changed)());

    // Both managers are held by reference, not owned, and have to outlive this object.
    HealthKitManager &m_health;
    TrackedFoodManager &m_diary;

    CaloriesMode m_caloriesMode = Left;
    HomeCalories m_calories;
    HomeMacros m_macros;
    HomeWater m_water;
    HomeActivity m_activity;
    bool m_showHealthConnectCard = false;
    bool m_isConnecting = false;
    // Figures that change together are shown together.
    Soon m_refresh{[this] { refresh(); }};
};

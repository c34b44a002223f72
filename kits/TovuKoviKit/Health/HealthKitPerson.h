#pragma once

#include "DailyCalorieCalculation.h"

#include "TovuKoviKit/Records/DayTargets.h"
#include "TovuKoviKit/Records/UserAttributes.h"
#include "system/Application/Shared.h"

#include <QObject>
#include <functional>

class DataPersistenceManager;

// Whose days these are: what the person answered about themselves, and the energy and the goals that follow
// from it.
class HealthKitPerson : public QObject, public Shared<HealthKitPerson>
{
    Q_OBJECT
public:
    explicit HealthKitPerson(DataPersistenceManager &records);

    // What the plan adds to a day's energy, whether less than that would do harm, and what the user set in
    // place of the recommended targets. `completeTargets` adds what the application alone knows:
    // how the energy is shared, and the weight goal. Whoever installs them or changes their answer calls
    // HealthKitManager::refreshAll().
    std::function<int()> calorieGoalDelta = [] { return 0; };
    std::function<bool()> wouldLessHarm = [] { return false; };
    std::function<DailyTargetOverrides()> dailyTargetOverrides = [] { return DailyTargetOverrides(); };
    std::function<void(DayTargets &)> completeTargets;

    // The stored attributes, or those of somebody who answered nothing yet.
    const UserAttributes &userAttributes() const { return m_userAttributes; }
    DatabaseResult<> updateUserAttributes(const std::function<void(UserAttributes &)> &change);
    void publishUserAttributes(); // reads them again

    // What the person answered is gone. Until the body is known again there is no plan: it would be somebody
    // else's.
    void setLost() { m_isLost = true; }
    bool isLost() const { return m_isLost && !m_userAttributes.hasBody(); }

    // Energy in kilocalories. None where a body that nobody has gives no number.
    DailyCalorieCalculation dailyCalorieCalculation() const;
    double dailyCalorieTarget() const; // the user's own, else the recommended one
    DailyCalorieFigures dailyCalorieFigures() const;
    DayTargets dayTargets() const; // of today
    int basalMetabolicRate() const;
    std::optional<int> recommendedCaloriesBurnedGoal() const;
    double recommendedWaterGoalLiters() const;
    double workoutCalories(WorkoutActivityType activity, double duration) const; // seconds
    std::optional<int> daysToTargetWeight(bool fasterPace) const;

Q_SIGNALS:
    void userAttributesChanged();

private:
    DataPersistenceManager &m_records;
    UserAttributes m_userAttributes;
    bool m_isLost = false;
};

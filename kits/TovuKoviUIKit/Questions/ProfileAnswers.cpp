/*
 * Supplies the profile questions with gender choices and formatted daily goals, and stores the
 * gender that was picked. Everything is read from or written to the shared managers at the time of
 * the call. The "value" of a choice is the raw text of the gender, the form in which saveGender()
 * puts it into the user's attributes.
 */
#include "ProfileAnswers.h"

#include "TovuKoviUIKit/Kit/TrackingManager.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/Units.h"
#include "system/Time/Clock.h"

#include <QLocale>
#include <algorithm>

QVariantList ProfileAnswers::genders()
{
    QVariantList options;
    for (const UserGender gender : {UserGender::male, UserGender::female, UserGender::nonBinary}) {
        options.append(QVariantMap{{QStringLiteral("value"), rawText(gender)},
                                   {QStringLiteral("title"), KoviKit::localizedName(gender)},
                                   {QStringLiteral("picto"), KoviKit::icon(gender)},
                                   {QStringLiteral("isPreselected"), KoviKit::isSelected(gender)}});
    }
    return options;
}

// An empty string clears the gender. Tracking hears of the change only after the attributes are
// saved, so a failed save leaves its user property as it was.
bool ProfileAnswers::saveGender(const QString &gender)
{
    const auto saved = HealthKitPerson::shared().updateUserAttributes([&](UserAttributes &person) {
        person.gender = gender.isEmpty() ? std::nullopt : std::optional(gender);
    });
    if (!saved)
        return false;
    if (gender.isEmpty())
        TrackingManager::shared().unsetUserProperty(TovuKoviUIKitUserProperty::gender);
    else
        TrackingManager::shared().setUserProperty(gender, TovuKoviUIKitUserProperty::gender);
    return true;
}

QStringList ProfileAnswers::dailyTargets()
{
    const HealthKitManager &health = HealthKitManager::shared();
    const std::vector<GoalType> goals = GoalsManager::shared().goalTypes(Clock::today());
    const bool countsSteps = std::count(goals.begin(), goals.end(), GoalType::steps) > 0;
    // Water, steps, energy: without a steps goal today the middle text is empty, not left out, so
    // energy stays at index 2.
    return {Units::volumeText(health.dailyWaterGoal()),
            countsSteps ? QLocale().toString(health.dailyStepsGoal()) : QString(),
            Units::energyText(health.dailyCaloriesGoal())};
}

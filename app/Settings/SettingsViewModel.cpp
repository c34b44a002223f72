/*
 * Collects the values that the settings show and turns stored records, health targets and units
 * into one struct of display texts. The constructor reads that struct once and connects the change
 * signals of the shared managers to reload, which reads everything anew and tells the view when
 * some text differs. Texts are not updated one by one: a new one needs a member in the struct, a
 * line in readTexts and, if it comes from another source, one more connection. Texts for which
 * there is nothing to show stay empty.
 */
#include "SettingsViewModel.h"

#include "Editors/SettingsEditors.h"

#include "Managers/TrackedFoodManager.h"
#include "Managers/WeightPlan.h"
#include "Models/User/OnboardingItems.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

namespace {

template<class Item>
QString answerText(const std::optional<Item> &answer)
{
    return answer ? choiceItem(*answer).title : QString();
}

// The order of the checks decides the text: a target that is harmful, or a user who is too light,
// gets no deadline even if the plan could name a day.
QString dueDateText(const WeightPlan &plan)
{
    if (plan.progress.isTooLight || plan.target.isHarmful())
        return qtTrId("no_deadline");
    // A day that is known is written with day, month and year; otherwise month and year are
    // enough, so that the text doesn't promise more than the plan knows.
    if (const std::optional<QDate> day = plan.day())
        return Dates::text(*day, plan.isDayKnown() ? QStringLiteral("yMMMd") : QStringLiteral("yMMMM"));
    // A plan that differs from the user's need but still has no day gets the text with its energy
    // target, which shows which amount leads nowhere.
    if (plan.energy.calorieDelta != 0) {
        return qtTrId("settings_due_date_never")
            .arg(Units::energyMeasurementText(int(plan.energy.target(plan.ownTarget))));
    }
    // With no calorie difference left, good progress means that the target is reached, except for
    // maintaining, which has nothing to reach.
    return plan.progress.isGood && plan.target.goal != WeightGoalType::maintain
               ? qtTrId("settings_due_date_reached")
               : qtTrId("no_deadline");
}

QString chosenText(SettingsEditors::Choice choice)
{
    const SettingsChoice settings = SettingsEditors::choice(choice);
    // value() falls back to a default item where there is none for the current choice, so the
    // lookup itself needs no check.
    return settings.items.value(settings.current).title;
}

SettingsTexts readTexts()
{
    const UserAttributes &person = HealthKitPerson::shared().userAttributes();
    const RMUserSettings settings = UserManager::shared().userSettings();
    const HealthKitManager &health = HealthKitManager::shared();
    const TrackedFoodManager &diary = TrackedFoodManager::shared();

    SettingsTexts texts;
    texts.gender = answerText(person.userGender());
    if (person.birthDate)
        texts.age = QString::number(Dates::age(person.birthDate->date()));
    if (person.height)
        texts.height = Units::heightText(*person.height);
    texts.activity = choiceItem(person.userActivity()).title;
    texts.trainings = answerText(exerciseFrequency(settings.exerciseFrequency.value_or(QString())));

    texts.goal = title(settings.goalType());
    if (person.targetWeight)
        texts.targetWeight = Units::bodyWeightText(*person.targetWeight);
    const WeightPlan plan = WeightPlan::stored();
    texts.targetCaution = plan.caution();
    texts.dueDate = dueDateText(plan);

    texts.caloriesTitle =
        MeasurementPreferences::usesKilojoules() ? qtTrId("energy.title") : qtTrId("settings_goal_calories");
    // Calories and macros appear together: without a target above 0 both texts stay empty.
    if (const int target = health.dailyCalorieTarget(); target > 0) {
        texts.calories = Units::energyMeasurementText(target);
        texts.macros = qtTrId("settings_macros_value")
                           .arg(diary.dailyProteinNeeds())
                           .arg(diary.dailyCarbsNeeds())
                           .arg(diary.dailyFatNeeds());
    }
    texts.burnedCaloriesTitle = title(DailyTarget::burnedCalories);
    // A goal of 0 is left out just while isLost() holds; otherwise it is shown as 0.
    if (const int goal = health.dailyCaloriesGoal(); goal > 0 || !HealthKitPerson::shared().isLost())
        texts.burnedCalories = Units::energyMeasurementText(goal);
    texts.steps = Format::integerText(health.dailyStepsGoal());
    texts.water = Units::volumeText(health.dailyWaterGoal());

    texts.diet = answerText(person.userFoodDiet());
    texts.meals = QString::number(settings.mealsAndSnacks().times.size());
    // Both lists are counted in full: 2 allergies and 3 aversions read 5, and a code that stands
    // in both counts twice.
    texts.exclusions = QString::number(settings.allergyCodes().size() + settings.aversionCodes().size());

    texts.energyUnit = chosenText(SettingsEditors::EnergyUnit);
    texts.weightUnit = chosenText(SettingsEditors::WeightUnit);
    texts.volumeUnit = chosenText(SettingsEditors::VolumeUnit);
    texts.distanceUnit = chosenText(SettingsEditors::DistanceUnit);
    texts.heightUnit = chosenText(SettingsEditors::HeightUnit);
    return texts;
}

} // namespace

// The first texts are read before anything is connected, so the view has values at once and needs
// no signal for them.
SettingsViewModel::SettingsViewModel(QObject *parent) : QObject(parent), m_texts(readTexts())
{
    const HealthKitManager &health = HealthKitManager::shared();
    // The loop works because these signals have the same signature; one with other parameters
    // needs its own connect call.
    for (const auto changed :
         {&HealthKitManager::calorieFiguresChanged, &HealthKitManager::dailyCaloriesGoalChanged,
          &HealthKitManager::dailyStepsGoalChanged, &HealthKitManager::dailyWaterGoalChanged,
          &HealthKitManager::currentDateChanged})
        connect(&health, changed, this, &SettingsViewModel::reload);
    connect(&HealthKitPerson::shared(), &HealthKitPerson::userAttributesChanged, this,
            &SettingsViewModel::reload);
    connect(&UserManager::shared(), &UserManager::settingsChanged, this, &SettingsViewModel::reload);
    connect(&TrackedFoodManager::shared(), &TrackedFoodManager::dailyNeedsChanged, this,
            &SettingsViewModel::reload);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &SettingsViewModel::reload);
}

void SettingsViewModel::reload()
{
    // One change may raise several of the connected signals. The comparison lets the view hear of
    // it once, and not at all if no text changed.
    const SettingsTexts texts = readTexts();
    if (texts == m_texts)
        return;
    // Stored before the signal, because whoever hears it reads texts() again.
    m_texts = texts;
    Q_EMIT textsChanged();
}

QString SettingsViewModel::appVersion()
{
    // Cuts off what follows the first plus sign: 2.3.1+45 becomes 2.3.1, and a version without one
    // stays whole.
    return QCoreApplication::applicationVersion().section(QLatin1Char('+'), 0, 0);
}

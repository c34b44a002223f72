#include "PersonalPlan.h"

#include "Managers/UserManager.h"
#include "Models/User/Pace.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <cmath>

namespace {

QString text(const QByteArray &name)
{
    return qtTrId(name.constData());
}

QString goalTitle(std::optional<OnboardingGoalItem> goal)
{
    switch (goal.value_or(OnboardingGoalItem::undecided)) {
    case OnboardingGoalItem::loseWeight:
        return qtTrId("onboarding.plan.helpLoseWeight");
    case OnboardingGoalItem::maintainWeight:
        return qtTrId("onboarding.plan.helpMaintain");
    case OnboardingGoalItem::gainWeight:
        return qtTrId("onboarding.plan.helpGainWeight");
    case OnboardingGoalItem::gainMuscle:
        return qtTrId("onboarding.plan.helpBuildMuscle");
    case OnboardingGoalItem::undecided:
        break;
    }
    return qtTrId("onboarding.plan.tailoredGoal");
}

double weeklyChange(std::optional<OnboardingGoalItem> goal)
{
    switch (goal.value_or(OnboardingGoalItem::undecided)) {
    case OnboardingGoalItem::maintainWeight:
        return 0;
    case OnboardingGoalItem::gainWeight:
        return 0.5;
    case OnboardingGoalItem::gainMuscle:
        return 0.3;
    default:
        return -0.5;
    }
}

QString weeklyChangeText(std::optional<OnboardingGoalItem> goal)
{
    const double change = weeklyChange(goal);
    const double shown =
        MeasurementPreferences::usesMetricWeight() ? change : Units::kilogramsToPounds(change);
    return qtTrId("onboarding.plan.weeklyChange")
        .arg(Format::number(
                 shown,
                 {.minimumFractionDigits = 1, .maximumFractionDigits = 1, .sign = NumberStyle::Sign::Always}),
             MeasurementPreferences::symbol(MeasurementPreferences::weightUnit()));
}

PlanDetail person(const UserAttributes &body)
{
    const QString measures = Units::heightText(body.effectiveHeight()) + QStringLiteral(" · ") +
                             Units::weightText(body.effectiveWeight());
    const std::optional<UserGender> gender = body.userGender();
    if (!gender)
        return {QStringLiteral("🧑"), measures};
    switch (*gender) {
    case UserGender::male:
        return {QStringLiteral("👨"), qtTrId("settings_gender_male"), measures};
    case UserGender::female:
        return {QStringLiteral("👩"), qtTrId("settings_gender_female"), measures};
    case UserGender::nonBinary:
        break;
    }
    return {QStringLiteral("🧑"), qtTrId("settings_gender_non_binary"), measures};
}

PlanDetail activity(const OnboardingDraft &draft)
{
    const UserActivity level = draft.activityLevel.value_or(UserActivity::moderate);
    static const QMap<UserActivity, QString> emojis{{UserActivity::sedentary, QStringLiteral("🪑")},
                                                    {UserActivity::moderate, QStringLiteral("🚶")},
                                                    {UserActivity::active, QStringLiteral("🏃")},
                                                    {UserActivity::veryActive, QStringLiteral("🏋️")}};
    const QString daily = text("onboarding.plan.activityLevel." + rawText(level).toLatin1());
    if (!draft.exerciseFrequency)
        return {emojis.value(level), choiceItem(level).title, daily};
    return {emojis.value(level), choiceItem(level).title,
            qtTrId("onboarding.plan.activitySummary").arg(daily, choiceItem(*draft.exerciseFrequency).title)};
}

} // namespace

QDate PersonalPlan::goalDay(int weeks)
{
    return Clock::today().addDays(7 * (weeks < 2 ? 8 : weeks));
}

double PersonalPlan::waterLiters(double kilograms)
{
    return DailyFacts::recommendedWaterLiters(kilograms);
}

QString PersonalPlan::exclusionsText(const FoodExclusions &exclusions)
{
    QStringList names;
    for (const SettingsAllergyType allergy : allCases<SettingsAllergyType>()) {
        if (exclusions.allergies.contains(allergy))
            names.append(title(allergy).toLower());
    }
    for (const SettingsAversionType aversion : allCases<SettingsAversionType>()) {
        if (exclusions.aversions.contains(aversion))
            names.append(title(aversion).toLower());
    }
    switch (names.size()) {
    case 0:
        return qtTrId("onboarding.plan.mealsPlanning.eatEverything");
    case 1:
        return qtTrId("Doesn't eat %@").arg(names[0]);
    case 2:
        return qtTrId("Doesn't eat %@ & %@").arg(names[0], names[1]);
    default:
        return qtTrId("Doesn't eat %@, %@ & %lld more", int(names.size()) - 2).arg(names[0], names[1]);
    }
}

PersonalPlan PersonalPlan::of(const OnboardingDraft &draft)
{
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    const QDate day = goalDay(UserManager::shared().userSettings().timeToGoal);
    const QString date = Dates::text(day, QStringLiteral("MMMMd"));
    const QByteArray goal = rawText(draft.goal.value_or(OnboardingGoalItem::undecided)).toLatin1();

    PersonalPlan plan;
    plan.greeting = draft.name ? qtTrId("onboarding.plan.header.ready").arg(*draft.name)
                               : qtTrId("onboarding.plan.header.readyForYou");
    plan.startWeight = Units::weightText(body.effectiveWeight());
    plan.targetWeight = Units::weightText(body.effectiveTargetWeight());
    const double change = Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight());
    // Whoever stays where they are has nothing to reach, and no day for it.
    const bool keeps = std::abs(change) < 0.1;
    plan.promise = (keeps ? qtTrId("onboarding.plan.header.keep") : qtTrId("onboarding.plan.header.reach"))
                       .arg(plan.targetWeight);
    if (!keeps)
        plan.goalDate = qtTrId("onboarding.plan.header.byDate").arg(date);
    plan.startDay = qtTrId("onboarding.plan.today");
    plan.targetDay = date;

    plan.curve = draft.goal == OnboardingGoalItem::gainMuscle ? QStringLiteral("Onboarding/plan-gain-muscle")
                 : change > 0                                 ? QStringLiteral("Onboarding/plan-gain-weight")
                 : change < 0                                 ? QStringLiteral("Onboarding/plan-lose-weight")
                              : QStringLiteral("Onboarding/plan-maintain-weight");
    plan.progress = {text("onboarding.plan.progress." + goal + ".healthy"),
                     text("onboarding.plan.progress." + goal + ".paced")};

    for (const MealType meal : mealsByTime()) {
        if (draft.meals.contains(meal))
            plan.meals.append({choiceItem(meal).title, QStringLiteral("Onboarding/meal-") + rawText(meal)});
    }
    plan.exclusions = exclusionsText(draft.allergies);
    plan.details = {{QStringLiteral("🎯"), goalTitle(draft.goal)},
                    person(body),
                    {QStringLiteral("📉"), weeklyChangeText(draft.goal)},
                    activity(draft)};

    const double liters = waterLiters(body.effectiveWeight());
    const bool isMetric = MeasurementPreferences::usesMetricVolume();
    plan.water = isMetric ? Format::integerText(std::round(liters * 1000))
                          : Format::decimalText(Units::litersToFluidOunces(liters), 1);
    plan.waterUnit = isMetric ? qtTrId("onboarding.plan.ml") : qtTrId("onboarding.plan.flOz");
    return plan;
}

PersonalPlan PersonalPlans::of(const OnboardingCoordinatorViewModel *run)
{
    return PersonalPlan::of(run->draft());
}

/*
 * Turns the answers of the questionnaire and the stored body data into finished, translated texts
 * for the plan page. PersonalPlan::of fills a single value from top to bottom, and tellTheWay,
 * called in its middle, chooses between a promise with a curve and a caution with a page to go
 * back to. tellTheWay reads the target weight that the plan already carries, so it has to be set
 * first. The weight plan, the ideal weight and the body come from shared stores and not from the
 * draft, so the texts show what those hold at the time of the call.
 */
#include "PersonalPlan.h"

#include "IdealWeightModel.h"

#include "Models/User/Pace.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Onboarding/Pages/TimeToGoal.h"
#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Format.h"

#include <cmath>

namespace {

QString text(const QByteArray &name)
{
    // For ids put together at run time. The pointer is good only while the byte array lives, which
    // a temporary does until the call is over.
    return qtTrId(name.constData());
}

QString goalTitle(std::optional<OnboardingGoalItem> goal)
{
    // No answer counts as undecided, and undecided leaves the switch for the general text below.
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

QString weeklyChangeText(double kilograms)
{
    const double exact =
        MeasurementPreferences::usesMetricWeight() ? kilograms : Units::kilogramsToPounds(kilograms);
    // Half of the one decimal that is shown, in the unit that is shown: -0.04 becomes 0, while
    // -0.06 stays and reads as -0.1.
    const double shown = std::abs(exact) < 0.05 ? 0 : exact; // never "−0.0"
    return qtTrId("onboarding.plan.weeklyChange")
        .arg(Format::number(
                 shown,
                 {.minimumFractionDigits = 1, .maximumFractionDigits = 1, .sign = NumberStyle::Sign::Always}),
             MeasurementPreferences::symbol(MeasurementPreferences::weightUnit()));
}

// Where the plan leads, in words that keep to what was said on the pages before.
void tellTheWay(PersonalPlan &plan, std::optional<OnboardingGoalItem> goal)
{
    using Page = OnboardingCoordinatorViewModel::Page;
    const WeightPlan way = WeightPlan::stored();
    const IdealWeightModel ideal;
    const double weight = way.energy.weightKg;
    // So small a change counts as staying, which turns off both the check of the pace and the one
    // for a target out of reach.
    const bool keeps = std::abs(way.change) < 0.1;
    const PaceFlow flow = Pace::flow(goal);
    const bool isTooFast = !keeps && way.bucket(flow) == PaceBucket::aggressive;
    const std::optional<QDate> day = way.day();
    // Without a day a change has no end in sight. In the maintain flow that is no reason to warn.
    const bool leadsNowhere = !keeps && !day && flow != PaceFlow::maintain;

    // An empty title leaves the promise as it is. Only the page of the target pace offers to
    // change the pace; from elsewhere the weight is to be changed.
    const auto warn = [&plan](const QString &title, const QString &text, Page page) {
        if (!title.isEmpty())
            plan.promise = title;
        plan.caution = text;
        plan.reconsideredPage = page;
        plan.reconsiderText = page == Page::WeightTarget ? qtTrId("onboarding.plan.changePace")
                                                         : qtTrId("onboarding.plan.changeWeight");
    };
    // Set before the checks, so that a caution without a title of its own still has a promise
    // above it.
    plan.promise =
        (keeps || !day ? qtTrId("onboarding.plan.header.keep") : qtTrId("onboarding.plan.header.reach"))
            .arg(plan.targetWeight);
    // The first check that applies wins: the target itself, then a target never reached, then the
    // pace. These three return before the dates, the curve and the progress are filled, so those
    // stay empty beside the warning.
    if (ideal.needsWarning())
        return warn(ideal.warning(), ideal.advice(), Page::IdealWeight);
    if (leadsNowhere)
        return warn(qtTrId("onboarding.weightTarget.reach.never"),
                    ideal.needsCare() ? ideal.advice() : qtTrId("onboarding.weightTarget.reachBody.never"),
                    Page::IdealWeight);
    if (isTooFast)
        return warn(qtTrId("onboarding.weightTarget.reach.aggressive"),
                    TimeToGoal::advice(flow, PaceBucket::aggressive), Page::WeightTarget);

    // Whoever stays where they are has nothing to reach, and no day for it.
    if (day) {
        plan.targetDay = TimeToGoal::dayText(way);
        plan.goalDate = TimeToGoal::byDayText(way);
    }
    const bool isMuscle = goal == OnboardingGoalItem::gainMuscle;
    // The weights decide before the goal does: with a day and a target below the start, even
    // someone who wants muscle gets the curve for losing.
    plan.curve = !day             ? QStringLiteral("Onboarding/plan-maintain-weight")
                 : way.change < 0 ? QStringLiteral("Onboarding/plan-lose-weight")
                 : isMuscle       ? QStringLiteral("Onboarding/plan-gain-muscle")
                                  : QStringLiteral("Onboarding/plan-gain-weight");
    // The milder case comes after the dates and the curve, which therefore stay; only the progress
    // lines are left out.
    if (ideal.needsCare())
        return warn({}, ideal.advice(), Page::IdealWeight);

    // The lines follow the way the weight really goes, so with a day and a rising weight, the goal
    // of maintaining is told as gaining. Without a day the goal itself counts.
    const OnboardingGoalItem told = !day             ? goal.value_or(OnboardingGoalItem::undecided)
                                    : way.change < 0 ? OnboardingGoalItem::loseWeight
                                    : isMuscle       ? OnboardingGoalItem::gainMuscle
                                                     : OnboardingGoalItem::gainWeight;
    const QByteArray progress = "onboarding.plan.progress." + rawText(told).toLatin1();
    plan.progress.append(text(progress + ".healthy"));
    // Relies on the order of PaceBucket, where slower paces must come before recommended. The flow
    // is that of the told goal, and the sign is dropped because the direction is already in it.
    if (Pace::bucket(Pace::flow(told), std::abs(way.weeklyChange()), weight) <= PaceBucket::recommended)
        plan.progress.append(text(progress + ".paced"));
}

PlanDetail person(const UserAttributes &body)
{
    const QString measures = Units::heightText(body.effectiveHeight()) + QStringLiteral(" · ") +
                             Units::weightText(body.effectiveWeight());
    const std::optional<UserGender> gender = body.userGender();
    // Without a gender the measures move up into the title, and the detail stays empty.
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
    // An unanswered activity is shown as moderate.
    const UserActivity level = draft.answer<UserActivity>().value_or(UserActivity::moderate);
    static const QMap<UserActivity, QString> emojis{{UserActivity::sedentary, QStringLiteral("🪑")},
                                                    {UserActivity::moderate, QStringLiteral("🚶")},
                                                    {UserActivity::active, QStringLiteral("🏃")},
                                                    {UserActivity::veryActive, QStringLiteral("🏋️")}};
    const QString daily = text("onboarding.plan.activityLevel." + rawText(level).toLatin1());
    const auto frequency = draft.answer<ExerciseFrequency>();
    // Exercise that was not asked for or not answered is left out, which differs from the answer
    // zero: that one is told as no workouts.
    if (!frequency)
        return {emojis.value(level), choiceItem(level).title, daily};
    const QString workouts = frequency == ExerciseFrequency::zero ? qtTrId("onboarding.plan.noWorkouts")
                                                                  : choiceItem(*frequency).title;
    return {emojis.value(level), choiceItem(level).title,
            qtTrId("onboarding.plan.activitySummary").arg(daily, workouts)};
}

} // namespace

double PersonalPlan::waterLiters(double kilograms)
{
    return DailyFacts::recommendedWaterLiters(kilograms);
}

QString PersonalPlan::exclusionsText(const FoodExclusions &exclusions)
{
    // The order is that of the cases, allergies before aversions, so the same answers give the
    // same line however they were picked.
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
    // Five names give the first two and a count of 5 - 2 = 3, which also picks the plural form.
    // The strings with %@ are ids; arg needs %1 and %2 in the translated text.
    default:
        return qtTrId("Doesn't eat %@, %@ & %lld more", int(names.size()) - 2).arg(names[0], names[1]);
    }
}

PersonalPlan PersonalPlan::of(const OnboardingDraft &draft)
{
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    PersonalPlan plan;
    plan.greeting = draft.name ? qtTrId("onboarding.plan.header.ready").arg(*draft.name)
                               : qtTrId("onboarding.plan.header.readyForYou");
    plan.startWeight = Units::weightText(body.effectiveWeight());
    // Has to stand before tellTheWay, which puts this text into the promise.
    plan.targetWeight = Units::weightText(IdealWeightModel().end());
    plan.startDay = qtTrId("onboarding.plan.today");
    tellTheWay(plan, draft.answer<OnboardingGoalItem>());

    // The list by time gives the order; the draft only decides which meals are in it.
    for (const MealType meal : mealsByTime()) {
        if (draft.meals.contains(meal))
            plan.meals.append({choiceItem(meal).title, KoviKit::icon(meal)});
    }
    plan.exclusions = exclusionsText(draft.allergies);
    plan.details = {{QStringLiteral("🎯"), goalTitle(draft.answer<OnboardingGoalItem>())},
                    person(body),
                    {QStringLiteral("📉"), weeklyChangeText(WeightPlan::stored().weeklyChange())},
                    activity(draft)};

    const double liters = waterLiters(body.effectiveWeight());
    // Millilitres are rounded to whole ones, so 2.45 litres read as 2450; fluid ounces keep one
    // decimal.
    const bool isMetric = MeasurementPreferences::usesMetricVolume();
    plan.water = isMetric ? Format::integerText(std::round(liters * 1000))
                          : Format::decimalText(Units::litersToFluidOunces(liters), 1);
    plan.waterUnit = isMetric ? qtTrId("onboarding.plan.ml") : qtTrId("onboarding.plan.flOz");
    return plan;
}

PersonalPlan PersonalPlans::of(const OnboardingCoordinatorViewModel *run)
{
    // The run must not be null, as its draft is read at once.
    return PersonalPlan::of(run->draft());
}

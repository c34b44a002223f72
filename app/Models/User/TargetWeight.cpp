/*
 * Judges a wanted weight by body mass index, age and starting point, and derives the plan from
 * that judgement. The factory functions take goal, target and body from the user's attributes;
 * verdict rates them, and end, the texts and pace follow from the verdict. Weigh-ins then go
 * through next one at a time, each result being the input of the following one, and
 * dailyAdjustment turns the latest progress into energy. TargetWeight itself stays unchanged
 * throughout; what has happened so far lives only in WeightProgress.
 */
#include "TargetWeight.h"

#include "Pace.h"

#include "TovuKoviKit/Health/DailyCalorieCalculation.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int adultAge = 18;
constexpr int olderAge = 65; // from here on muscle and bone that go with the fat don't come back
constexpr double leastHealthyIndex = 18.5;
constexpr double heavyIndex = 25;
constexpr double sameText = 0.05;      // 70.05 kg reads as 70
constexpr double weeklyWayBack = 0.25; // kilograms, for who became too light
constexpr double clearlyAbove = 2;     // kilograms: no longer slim

// Within a sentence, which must not part a figure from its unit.
QString whole(double kilograms)
{
    return Units::weightText(kilograms).replace(u' ', QChar::Nbsp);
}

} // namespace

WeightGoalType weightGoalType(SettingsGoalType goal, const UserAttributes &body)
{
    switch (goal) {
    case SettingsGoalType::loseWeight:
        break;
    case SettingsGoalType::stayInShape:
        return WeightGoalType::maintain;
    case SettingsGoalType::gainMuscle:
        // Somebody who builds muscle while aiming for a lower weight is handled as losing;
        // otherwise the goal counts as gaining.
        if (body.aimsLower())
            break;
        [[fallthrough]];
    case SettingsGoalType::gainWeight:
        return WeightGoalType::gain;
    }
    return WeightGoalType::lose;
}

BodyMeasures BodyMeasures::of(const UserAttributes &body)
{
    // Without a birth date both ages keep their default of 30, so the person counts as an adult
    // below 65.
    BodyMeasures measures{.height = body.height.value_or(0),
                          .startWeight = body.startWeight.value_or(body.effectiveWeight())};
    if (body.birthDate) {
        const QDate birthday = body.birthDate->date();
        measures.age = Dates::age(birthday);
        // Without a start date the age at the start is today's age.
        measures.startAge = Dates::age(birthday, body.startDate.value_or(Clock::now()).date());
    }
    return measures;
}

bool BodyMeasures::isMinor() const
{
    return age < adultAge;
}

double BodyMeasures::weightAt(double index) const
{
    // Height goes from centimetres to metres: at 180 cm an index of 25 is 25 * 3.24 = 81 kg.
    return height > 0 ? index * std::pow(height / 100, 2) : 0;
}

bool BodyMeasures::isHeavy(double kilograms) const
{
    return height > 0 && kilograms >= weightAt(heavyIndex);
}

TargetWeight TargetWeight::of(SettingsGoalType goal, const UserAttributes &body)
{
    return {weightGoalType(goal, body), body.effectiveTargetWeight(), BodyMeasures::of(body)};
}

TargetWeight::Safety TargetWeight::safety(double kilograms, double centimeters)
{
    if (!(centimeters > 0))
        return Healthy;
    const double index = kilograms / std::pow(centimeters / 100, 2);
    // The negated range makes a NaN weight Unsafe instead of letting it pass.
    if (!(index >= 16 && index < 40))
        return Unsafe;
    return index >= leastHealthyIndex && index < heavyIndex ? Healthy : Average;
}

TargetWeight::Direction TargetWeight::direction() const
{
    const double difference = Pace::difference(kilograms, body.startWeight);
    // The rounding in Pace::difference matters here: 70.1 against 70 counts as exactly 0.1 and is
    // a Gain.
    if (std::abs(difference) < 0.1)
        return Maintain;
    return difference < 0 ? Loss : Gain;
}

TargetWeight::Verdict TargetWeight::verdict() const
{
    if (body.startAge < adultAge)
        return ForAdults;
    const Verdict verdict = verdictOnWeight();
    // Relies on the order of Verdict: only Good, FirstStep and WithCare give way to WithDoctor, so
    // a graver verdict is never softened by age.
    return verdict <= WithCare && body.startAge >= olderAge && direction() == Loss ? WithDoctor : verdict;
}

TargetWeight::Verdict TargetWeight::verdictOnWeight() const
{
    const Safety rating = safety(kilograms, body.height);
    if (rating == Healthy)
        return Good;
    // Old records don't tell where the way began: who wanted to lose came from above.
    const bool isLoss = direction() == Loss || goal == WeightGoalType::lose;
    // At 180 cm, going from 160 to 140 kg ends at an index of 43, still Unsafe, and is a
    // FirstStep; going from 110 to 90 kg ends near 28 and is WithCare.
    if (isHeavy() ? isLoss : direction() == Gain && !isLoss) // towards the healthy range
        return isHeavy() && rating == Unsafe ? FirstStep : WithCare;
    // Nobody who is underweight is led further down.
    const bool isWorse = direction() == Loss && body.startWeight < body.weightAt(leastHealthyIndex);
    // At 180 cm the healthy range begins at 59.94 kg. A target of 55 kg is TooLight from 70 kg,
    // but NotSafe from 58 kg, where the person is underweight already.
    return rating == Unsafe || isWorse ? NotSafe : isHeavy() ? WithCare : TooLight;
}

bool TargetWeight::isDiscouraged() const
{
    return verdict() == NotSafe || verdict() == ForAdults;
}

double TargetWeight::end() const
{
    if (isDiscouraged())
        return body.startWeight;
    // Unless the goal is to gain, the plan stops at the lowest healthy weight, or at the start if
    // that was lower still: from 70 to 55 kg at 180 cm it ends at 59.94. Without a height that
    // bound is 0 and the target stands.
    return goal == WeightGoalType::gain
               ? kilograms
               : std::max(kilograms, std::min(body.weightAt(leastHealthyIndex), body.startWeight));
}

bool TargetWeight::endsEarly() const
{
    return goal == WeightGoalType::lose && !isDiscouraged() && end() > kilograms;
}

// The first match wins, so the order ranks the messages: being too light now comes before any
// remark on the target, except for a minor who was also a minor at the start.
QString TargetWeight::caution(const WeightProgress &progress) const
{
    if (verdict() == ForAdults && body.isMinor())
        return qtTrId("targetWeight.caution.growing");
    if (progress.isTooLight)
        return qtTrId("targetWeight.caution.belowHealthy");
    if (verdict() == ForAdults)
        return qtTrId("targetWeight.caution.grown");
    if (endsEarly())
        return qtTrId("targetWeight.caution.endsEarly").arg(whole(end()));
    if (verdict() == TooLight)
        return qtTrId("targetWeight.caution.tooLight");
    if (keepsHarm(progress))
        return qtTrId("targetWeight.caution.notSafeNow");
    return isHarmful() ? qtTrId("targetWeight.caution.notSafe") : QString();
}

QString TargetWeight::explanation(const WeightProgress &progress, bool isPlanFollowed) const
{
    if (progress.isTooLight)
        return body.isMinor() ? qtTrId("targetWeight.tooLight.growing") : qtTrId("targetWeight.tooLight");
    // Whatever is discouraged has a caution, so the full stop never stands alone.
    if (isDiscouraged() && !isPlanFollowed)
        return caution(progress) + u'.';
    if (verdict() == ForAdults && body.isMinor())
        return qtTrId("targetWeight.explanation.growing");
    if (verdict() == ForAdults)
        return qtTrId("targetWeight.explanation.grown");
    if (endsEarly())
        return qtTrId("targetWeight.explanation.endsEarly").arg(whole(end()));
    if (verdict() == TooLight)
        return qtTrId("targetWeight.explanation.tooLight");
    if (keepsHarm(progress))
        return qtTrId("onboarding.idealWeight.goalDescription.unsafeNow");
    return isHarmful() ? qtTrId("targetWeight.explanation.notSafe").arg(whole(kilograms)) : QString();
}

bool TargetWeight::keepsHarm(const WeightProgress &progress) const
{
    // A harmful target keeps harm only if it equals the start. One that is otherwise accepted does
    // so once reached: at 180 cm, gaining from 45 to 50 kg is WithCare, yet 50 kg is an index of
    // 15.4 and no place to stay.
    if (isHarmful())
        return direction() == Maintain;
    return progress.isReached && !isHeavy() && safety(kilograms, body.height) == Unsafe;
}

double TargetWeight::leastWeight() const
{
    // Who gains is measured from the start, so that an underweight person isn't called too light
    // on the first day of the plan.
    return std::min(body.weightAt(leastHealthyIndex),
                    goal == WeightGoalType::gain ? body.startWeight : end());
}

double TargetWeight::slimWeight() const
{
    // Minors, plans for adults only and discouraged targets that aren't heavy use the upper end of
    // the healthy range, which protects far more people from eating less.
    const bool isVulnerable = body.isMinor() || (isDiscouraged() && (verdict() == ForAdults || !isHeavy()));
    return body.weightAt(isVulnerable ? heavyIndex : leastHealthyIndex);
}

WeightProgress TargetWeight::next(const WeightProgress &before, double weight) const
{
    const double overLeast = Pace::difference(weight, leastWeight());
    const double below = Pace::difference(end(), weight);
    const bool isKept = std::abs(below) <= tolerance;
    WeightProgress now;
    // Set a whole kilogram below the least weight and cleared only within 0.05 of it. With 60 kg
    // it begins at 59, still holds at 59.9 and ends at 59.95; coming from above, 59.5 doesn't set
    // it.
    now.isTooLight = overLeast <= -tolerance || (before.isTooLight && overLeast < -sameText);
    now.wouldLessHarm = weight < slimWeight() + (before.wouldLessHarm ? clearlyAbove : 0);
    // Losing to 70 kg is reached at 70.05, stays so at 70.9 and is undone at 71.1. To maintain,
    // being within the tolerance is enough, whatever came before.
    now.isReached = ((goal == WeightGoalType::maintain || before.isReached) && isKept) ||
                    (goal == WeightGoalType::lose && below >= -sameText) ||
                    (goal == WeightGoalType::gain && below <= sameText);
    // Comes last, since it reads the flags set above, and keepsHarm reads isReached.
    now.isGood = now.isReached && !now.isTooLight && !isHarmful() && !keepsHarm(now);
    return now;
}

WeightProgress TargetWeight::after(const QList<double> &weighIns, WeightProgress progress) const
{
    // Oldest first matters: each step leans on the flags of the one before.
    for (const double weight : weighIns)
        progress = next(progress, weight);
    return progress;
}

bool TargetWeight::dependsOnTheWay(double weight) const
{
    static constexpr WeightProgress all{
        .isReached = true, .isGood = true, .isTooLight = true, .wouldLessHarm = true};
    // Each remembered flag affects only its own successor, and isGood follows from the new ones,
    // so the two extremes cover every history.
    return next({}, weight) != next(all, weight);
}

double TargetWeight::pace(int weeks) const
{
    // Also catches the -1 of an unset duration, and keeps zero out of the division.
    if (goal == WeightGoalType::maintain || weeks < 2)
        return 0;
    // From 80 to 74 kg in 12 weeks is 0.5 kg a week, returned as -0.5. A discouraged target ends
    // at its start and gives 0.
    const double pace = std::abs(end() - body.startWeight) / weeks;
    // Losing is limited by the least energy of a day, gaining by nothing else.
    return goal == WeightGoalType::lose ? -pace : std::min(pace, Pace::fastestGain(body.startWeight));
}

int TargetWeight::dailyAdjustment(const WeightProgress &progress, int weeks) const
{
    // Being too light comes before everything else, even a reached or discouraged target. The pace
    // of losing is negative, so the maximum turns it into the way back.
    if (progress.isTooLight)
        return dailyCalorieAdjustment(std::max(weeklyWayBack, pace(weeks)));
    return progress.isReached || isDiscouraged() ? 0 : dailyCalorieAdjustment(pace(weeks));
}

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
constexpr double sameText = 0.05;      // 70.05 kg reads as 70
constexpr double weeklyWayBack = 0.25; // kilograms, for who became too light

double squareMeters(double centimeters)
{
    return std::pow(centimeters / 100, 2);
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
    BodyMeasures measures{.height = body.height.value_or(0),
                          .startWeight = body.startWeight.value_or(body.effectiveWeight())};
    if (body.birthDate) {
        const QDate birthday = body.birthDate->date();
        measures.age = Dates::age(birthday);
        measures.startAge = Dates::age(birthday, body.startDate.value_or(Clock::now()).date());
    }
    return measures;
}

TargetWeight TargetWeight::of(SettingsGoalType goal, const UserAttributes &body)
{
    return {weightGoalType(goal, body), body.effectiveTargetWeight(), BodyMeasures::of(body)};
}

TargetWeight::Safety TargetWeight::safety(double kilograms, double centimeters)
{
    if (!(centimeters > 0))
        return Healthy;
    const double index = kilograms / squareMeters(centimeters);
    if (!(index >= 16 && index < 40))
        return Unsafe;
    return index >= leastHealthyIndex && index < 25 ? Healthy : Average;
}

TargetWeight::Direction TargetWeight::direction() const
{
    const double difference = Pace::difference(kilograms, body.startWeight);
    if (std::abs(difference) < 0.1)
        return Maintain;
    return difference < 0 ? Loss : Gain;
}

TargetWeight::Verdict TargetWeight::verdict() const
{
    if (body.startAge < adultAge)
        return ForAdults;
    const Verdict verdict = verdictOnWeight();
    return verdict <= WithCare && body.startAge >= olderAge && direction() == Loss ? WithDoctor : verdict;
}

TargetWeight::Verdict TargetWeight::verdictOnWeight() const
{
    const Safety rating = safety(kilograms, body.height);
    if (rating == Healthy)
        return Good;
    // Old records don't tell where the way began: who wanted to lose came from above.
    const bool isLoss = direction() == Loss || (direction() == Maintain && goal == WeightGoalType::lose);
    if (isHeavy() ? isLoss : direction() == Gain) // towards the healthy range
        return isHeavy() && rating == Unsafe ? FirstStep : WithCare;
    return rating == Unsafe ? NotSafe : isHeavy() ? WithCare : TooLight;
}

bool TargetWeight::isHeavy() const
{
    return kilograms >= 25 * squareMeters(body.height);
}

bool TargetWeight::isDiscouraged() const
{
    return verdict() == NotSafe || verdict() == ForAdults;
}

bool TargetWeight::wouldLessHarm(const WeightProgress &progress) const
{
    return progress.wasTooLight || (isDiscouraged() && (verdict() == ForAdults || !isHeavy()));
}

QString TargetWeight::caution(const WeightProgress &progress) const
{
    if (progress.isTooLight)
        return qtTrId("targetWeight.caution.belowHealthy");
    if (progress.wasTooLight && (progress.isReached || !isHarmful()))
        return qtTrId("targetWeight.caution.backToHealthy");
    if (!isHarmful())
        return {};
    if (verdict() == ForAdults)
        return body.age < adultAge ? qtTrId("targetWeight.caution.growing")
                                   : qtTrId("targetWeight.caution.grown");
    if (verdict() == TooLight)
        return qtTrId("targetWeight.caution.tooLight");
    return direction() == Maintain ? qtTrId("targetWeight.caution.notSafeNow")
                                   : qtTrId("targetWeight.caution.notSafe");
}

QString TargetWeight::explanation(const WeightProgress &progress, double weight) const
{
    if (progress.leadsBack)
        return qtTrId("targetWeight.tooLight.leadsBack");
    if (progress.isTooLight)
        return qtTrId("targetWeight.tooLight").arg(Units::weightText(weight));
    if (progress.wasTooLight && (progress.isReached || !isHarmful()))
        return qtTrId("targetWeight.tooLight.justBack");
    if (!isHarmful())
        return {};
    if (verdict() == ForAdults)
        return body.age < adultAge ? qtTrId("targetWeight.explanation.growing")
                                   : qtTrId("targetWeight.explanation.grown");
    if (verdict() == TooLight)
        return qtTrId("targetWeight.explanation.tooLight");
    return direction() == Maintain
               ? qtTrId("onboarding.idealWeight.goalDescription.unsafeNow")
               : qtTrId("targetWeight.explanation.notSafe").arg(Units::weightText(kilograms));
}

double TargetWeight::leastHealthy() const
{
    return body.age < adultAge ? 0 : leastHealthyIndex * squareMeters(body.height);
}

bool TargetWeight::isKept(double weight) const
{
    return std::abs(Pace::difference(weight, kilograms)) <= tolerance;
}

WeightProgress TargetWeight::next(const WeightProgress &before, double weight) const
{
    WeightProgress now;
    now.isTooLight = goal != WeightGoalType::gain && weight < leastHealthy();
    now.wasTooLight = now.isTooLight || (before.wasTooLight && weight < leastHealthy() + tolerance);
    // The plan keeps the weight of the day of the choice in place of a target that would do harm.
    const double below = Pace::difference(isDiscouraged() ? body.startWeight : kilograms, weight);
    now.leadsBack =
        now.wasTooLight && below > sameText && (before.leadsBack || (now.isTooLight && below > tolerance));
    if (isDiscouraged())
        return now;
    now.isReached = ((goal == WeightGoalType::maintain || before.isReached) && isKept(weight)) ||
                    (goal == WeightGoalType::lose && below >= -sameText) ||
                    (goal == WeightGoalType::gain && below <= sameText);
    return now;
}

WeightProgress TargetWeight::after(const QList<double> &weighIns, WeightProgress progress) const
{
    for (const double weight : weighIns)
        progress = next(progress, weight);
    return progress;
}

bool TargetWeight::dependsOnTheWay(double weight) const
{
    return isKept(weight) || weight < leastHealthy() + tolerance;
}

double TargetWeight::pace(int weeks) const
{
    if (goal == WeightGoalType::maintain || weeks < 2)
        return 0;
    const double pace = std::abs(kilograms - body.startWeight) / weeks;
    // Losing is limited by the least energy of a day, gaining by nothing else.
    return goal == WeightGoalType::lose ? -pace : std::min(pace, Pace::fastestGain(body.startWeight));
}

int TargetWeight::dailyAdjustment(const WeightProgress &progress, int weeks) const
{
    if (progress.leadsBack)
        return dailyCalorieAdjustment(weeklyWayBack);
    return progress.isReached || isDiscouraged() ? 0 : dailyCalorieAdjustment(pace(weeks));
}

std::optional<double> TargetWeight::keptWeight(const WeightProgress &progress, double today) const
{
    if (!isDiscouraged() || progress.leadsBack)
        return {};
    // Whatever leads back to health, or comes of growing, isn't undone.
    return wouldLessHarm(progress) ? std::max(body.startWeight, today) : std::min(body.startWeight, today);
}

/*
 * Judges a target weight and proposes a first one. The constructor fills m_target from the stored
 * person, begin() may replace the weight while nobody has chosen one, and setWeight() settles it.
 * Verdict and direction are asked of m_target each time, and tone and texts follow from them, so
 * changed() is all that a new weight needs. Weights stay in kilograms here, whatever unit the user
 * sees. needsWarning(), isBadChoice() and needsCare() widen in that order, and TimeToGoal relies
 * on the first and the last.
 */
#include "IdealWeightModel.h"

#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <cmath>

namespace {

constexpr double nearlyTooHeavy = 24.7; // a body mass index that is still healthy once the weight is rounded

// A round number in the user's unit.
double rounded(double kilograms)
{
    // Rounds in the unit that is shown but returns kilograms: for pounds, 74.4 kg is 164.02 lb,
    // becomes 164 lb and goes back as about 74.39 kg.
    if (MeasurementPreferences::usesMetricWeight())
        return std::round(kilograms);
    return Units::poundsToKilograms(std::round(Units::kilogramsToPounds(kilograms)));
}

} // namespace

IdealWeightModel::IdealWeightModel(QObject *parent)
    : QObject(parent), m_aimsLower(HealthKitPerson::shared().userAttributes().aimsLower())
{
    UserAttributes person = HealthKitPerson::shared().userAttributes();
    // person is a local copy, so the way begins now for this judgement only and is not written
    // back here.
    person.beginWay(Clock::now());
    // As for somebody who hasn't said where to go.
    m_target = {.goal = WeightGoalType::maintain,
                .kilograms = person.effectiveTargetWeight(),
                .body = BodyMeasures::of(person)};
}

void IdealWeightModel::setWeight(double kilograms)
{
    // From now on begin() leaves the target alone, even for another goal.
    m_isChosen = true;
    m_target.kilograms = kilograms;
    Q_EMIT changed();
}

bool IdealWeightModel::leadsTo(int goal) const
{
    using enum TargetWeight::Direction;
    switch (OnboardingGoalItem(goal)) {
    case OnboardingGoalItem::loseWeight:
        return direction() == Loss;
    case OnboardingGoalItem::gainWeight:
        return direction() == Gain;
    case OnboardingGoalItem::gainMuscle:
        // For somebody who aims lower, a loss fits this goal as well, so begin() keeps such a
        // target.
        return direction() == Gain || (direction() == Loss && m_aimsLower);
    default:
        // The remaining goals accept any direction, so begin() then acts only on a bad choice.
        return true;
    }
}

void IdealWeightModel::begin(int goal)
{
    // m_isChosen stays false below, so a later call with another goal can still replace what was
    // merely proposed.
    if (m_isChosen || (leadsTo(goal) && !isBadChoice()))
        return;
    const bool loses = goal == int(OnboardingGoalItem::loseWeight);
    const bool gains =
        goal == int(OnboardingGoalItem::gainWeight) || goal == int(OnboardingGoalItem::gainMuscle);
    // Asked of the present weight as well as of the step: whoever is outside the healthy range
    // already keeps the plain 5 percent.
    const auto isHealthy = [this](double kilograms) {
        return TargetWeight::safety(kilograms, m_target.body.height) == TargetWeight::Healthy;
    };
    // A step of 7 percent down or 5 percent up: 80 kg becomes 74 for a loss and 84 for a gain.
    // Goals that do neither pass through here too, but end at the present weight below.
    m_target.kilograms = rounded(currentWeight() * (loses ? 0.93 : 1.05));
    // Nobody is led out of the healthy range.
    if (gains && isHealthy(currentWeight()) && !isHealthy(m_target.kilograms))
        m_target.kilograms = rounded(m_target.body.weightAt(nearlyTooHeavy));
    // This has to come after the cap, which can undo a gain: at 1.80 m a body mass index of 24.7
    // allows 80 kg, and that is no way up for somebody who weighs 80.4.
    if (!(loses || gains) || !leadsTo(goal) || isBadChoice())
        m_target.kilograms = currentWeight();
    Q_EMIT changed();
}

IdealWeightModel::Tone IdealWeightModel::tone() const
{
    switch (verdict()) {
    case TargetWeight::Good:
    case TargetWeight::FirstStep:
        return Good;
    case TargetWeight::WithCare:
        return Careful;
    case TargetWeight::NotSafe:
        return Critical;
    default:
        return Warning;
    }
}

bool IdealWeightModel::needsWarning() const
{
    // Who is still growing and keeps their weight needs no warning.
    return m_target.isDiscouraged() &&
           !(verdict() == TargetWeight::ForAdults && direction() == TargetWeight::Maintain);
}

bool IdealWeightModel::needsCare() const
{
    return isBadChoice() || verdict() == TargetWeight::WithDoctor;
}

QString IdealWeightModel::pill() const
{
    using enum TargetWeight::Verdict;
    // Good means the verdict here: the using declaration in the function hides the Tone of the
    // same name.
    switch (verdict()) {
    case Good:
        return qtTrId("onboarding.idealWeight.pill.recommended");
    case FirstStep:
        return qtTrId("onboarding.idealWeight.pill.firstStep");
    case WithCare:
    case TooLight:
        return qtTrId("onboarding.idealWeight.pill.average");
    case WithDoctor:
    case ForAdults:
        return qtTrId("onboarding.idealWeight.pill.forAdults");
    case NotSafe:
        break;
    }
    return qtTrId("onboarding.idealWeight.pill.unsafe");
}

QString IdealWeightModel::title() const
{
    // Asked before the verdict, so a present weight that is not safe gets this title, too;
    // warning() has other words for it.
    if (direction() == TargetWeight::Maintain)
        return qtTrId("onboarding.idealWeight.goalTitle.maintain");
    if (verdict() == TargetWeight::NotSafe)
        return warning();
    // The text names the direction, so the figure goes without a sign. From 80 to 74 kg it is 6
    // kg, or 13.2 lb.
    const double change = std::abs(Pace::difference(weight(), currentWeight()));
    const QString amount = Format::decimalText(
        MeasurementPreferences::usesMetricWeight() ? change : Units::kilogramsToPounds(change), 1);
    const QString unit = MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
    return (direction() == TargetWeight::Loss ? qtTrId("onboarding.idealWeight.goalTitle.loss")
                                              : qtTrId("onboarding.idealWeight.goalTitle.gain"))
        .arg(amount, unit);
}

QString IdealWeightModel::warning() const
{
    // Nobody can choose another present weight.
    const bool canChoose = verdict() == TargetWeight::NotSafe && direction() != TargetWeight::Maintain;
    return canChoose ? qtTrId("onboarding.idealWeight.goalTitle.unsafe")
                     : qtTrId("onboarding.idealWeight.goalTitle.doctor");
}

QString IdealWeightModel::advice() const
{
    using enum TargetWeight::Verdict;
    switch (verdict()) {
    case Good:
        return qtTrId("onboarding.idealWeight.goalDescription.healthy");
    case FirstStep:
        return qtTrId("onboarding.idealWeight.goalDescription.firstStep");
    case WithCare: // a loss that ends above the healthy range is on its way there
        return direction() == TargetWeight::Loss ? qtTrId("onboarding.idealWeight.goalDescription.firstStep")
                                                 : qtTrId("onboarding.idealWeight.goalDescription.average");
    case WithDoctor:
        return qtTrId("onboarding.idealWeight.goalDescription.withDoctor");
    case TooLight:
        // m_target keeps the goal it was built with, which is to maintain. explanation() is
        // therefore asked of a copy that is set to lose, and the model stays as it was.
        if (TargetWeight loss = m_target; direction() == TargetWeight::Loss) {
            loss.goal = WeightGoalType::lose;
            return loss.explanation({});
        }
        return qtTrId("onboarding.idealWeight.goalDescription.tooLight");
    case ForAdults:
        return qtTrId("onboarding.idealWeight.goalDescription.forAdults");
    case NotSafe:
        break;
    }
    // NotSafe leaves the switch and ends here. With a kept weight the present one is the trouble,
    // which takes other words than a target that was chosen badly.
    return direction() == TargetWeight::Maintain ? qtTrId("onboarding.idealWeight.goalDescription.unsafeNow")
                                                 : qtTrId("onboarding.idealWeight.goalDescription.unsafe");
}

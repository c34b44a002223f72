#include "IdealWeightModel.h"

#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <cmath>

namespace {

constexpr int adultAge = 18;
constexpr int olderAge = 65;            // from here on muscle and bone that go with the fat don't come back
constexpr double nearlyTooHeavy = 24.7; // a body mass index that is still healthy once the weight is rounded

double bodyMassIndex(double kilograms, double centimeters)
{
    return kilograms / std::pow(centimeters / 100, 2);
}

// A round number in the user's unit.
double rounded(double kilograms)
{
    if (MeasurementPreferences::usesMetricWeight())
        return std::round(kilograms);
    return Units::poundsToKilograms(std::round(Units::kilogramsToPounds(kilograms)));
}

} // namespace

IdealWeightModel::IdealWeightModel(QObject *parent)
    : QObject(parent), m_target(HealthKitPerson::shared().userAttributes().effectiveTargetWeight()),
      m_current(HealthKitPerson::shared().userAttributes().effectiveWeight()),
      m_height(HealthKitPerson::shared().userAttributes().effectiveHeight()),
      m_age(HealthKitPerson::shared().dailyCalorieCalculation().age),
      m_aimsLower(HealthKitPerson::shared().userAttributes().aimsLower())
{
}

IdealWeightModel::IdealWeightSafety IdealWeightModel::safety(double kilograms, double centimeters)
{
    if (!(centimeters > 0))
        return Healthy;
    const double index = bodyMassIndex(kilograms, centimeters);
    if (!(index >= 16 && index < 40))
        return Unsafe;
    return index >= 18.5 && index < 25 ? Healthy : Average;
}

void IdealWeightModel::setWeight(double kilograms)
{
    m_isChosen = true;
    m_target = kilograms;
    Q_EMIT changed();
}

bool IdealWeightModel::leadsTo(int goal) const
{
    switch (OnboardingGoalItem(goal)) {
    case OnboardingGoalItem::loseWeight:
        return direction() == Loss;
    case OnboardingGoalItem::gainWeight:
        return direction() == Gain;
    case OnboardingGoalItem::gainMuscle:
        return direction() == Gain || (direction() == Loss && m_aimsLower);
    default:
        return true;
    }
}

void IdealWeightModel::begin(int goal)
{
    if (m_isChosen || (leadsTo(goal) && !isHarmful()))
        return;
    const bool loses = goal == int(OnboardingGoalItem::loseWeight);
    const bool gains =
        goal == int(OnboardingGoalItem::gainWeight) || goal == int(OnboardingGoalItem::gainMuscle);
    m_target = rounded(m_current * (loses ? 0.93 : 1.05));
    // Nobody is led out of the healthy range.
    if (gains && safety(m_current, m_height) == Healthy && safety(m_target, m_height) != Healthy)
        m_target = rounded(nearlyTooHeavy * std::pow(m_height / 100, 2));
    if (!(loses || gains) || !leadsTo(goal) || isHarmful())
        m_target = m_current;
    Q_EMIT changed();
}

IdealWeightModel::IdealWeightDirection IdealWeightModel::direction() const
{
    const double difference = Pace::difference(m_target, m_current);
    if (std::abs(difference) < 0.1)
        return Maintain;
    return difference < 0 ? Loss : Gain;
}

IdealWeightModel::Verdict IdealWeightModel::verdict() const
{
    if (m_age < adultAge)
        return ForAdults;
    const Verdict verdict = verdictOnWeight();
    return verdict <= WithCare && m_age >= olderAge && direction() == Loss ? WithDoctor : verdict;
}

IdealWeightModel::Verdict IdealWeightModel::verdictOnWeight() const
{
    const IdealWeightSafety rating = safety(m_target, m_height);
    if (rating == Healthy)
        return Good;
    const bool isHeavy = bodyMassIndex(m_target, m_height) >= 25;
    if (direction() == (isHeavy ? Loss : Gain)) // towards the healthy range
        return isHeavy && rating == Unsafe ? FirstStep : WithCare;
    return rating == Unsafe ? NotSafe : isHeavy ? WithCare : TooLight;
}

bool IdealWeightModel::isDiscouraged() const
{
    return verdict() == NotSafe || (verdict() == ForAdults && direction() != Maintain);
}

QString IdealWeightModel::pill() const
{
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
    if (direction() == Maintain)
        return qtTrId("onboarding.idealWeight.goalTitle.maintain");
    if (verdict() == NotSafe)
        return warning();
    const double change = std::abs(Pace::difference(m_target, m_current));
    const QString amount = Format::decimalText(
        MeasurementPreferences::usesMetricWeight() ? change : Units::kilogramsToPounds(change), 1);
    const QString unit = MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
    return (direction() == Loss ? qtTrId("onboarding.idealWeight.goalTitle.loss")
                                : qtTrId("onboarding.idealWeight.goalTitle.gain"))
        .arg(amount, unit);
}

QString IdealWeightModel::warning() const
{
    // Nobody can choose another present weight.
    const bool canChoose = verdict() == NotSafe && direction() != Maintain;
    return canChoose ? qtTrId("onboarding.idealWeight.goalTitle.unsafe")
                     : qtTrId("onboarding.idealWeight.goalTitle.doctor");
}

QString IdealWeightModel::advice() const
{
    switch (verdict()) {
    case Good:
        return qtTrId("onboarding.idealWeight.goalDescription.healthy");
    case FirstStep:
        return qtTrId("onboarding.idealWeight.goalDescription.firstStep");
    case WithCare:
        return qtTrId("onboarding.idealWeight.goalDescription.average");
    case WithDoctor:
        return qtTrId("onboarding.idealWeight.goalDescription.withDoctor");
    case TooLight:
        return qtTrId("onboarding.idealWeight.goalDescription.tooLight");
    case ForAdults:
        return qtTrId("onboarding.idealWeight.goalDescription.forAdults");
    case NotSafe:
        break;
    }
    return direction() == Maintain ? qtTrId("onboarding.idealWeight.goalDescription.unsafeNow")
                                   : qtTrId("onboarding.idealWeight.goalDescription.unsafe");
}

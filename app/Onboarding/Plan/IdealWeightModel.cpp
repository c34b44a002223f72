#include "IdealWeightModel.h"

#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <cmath>

IdealWeightModel::IdealWeightModel(QObject *parent)
    : QObject(parent), m_target(HealthKitPerson::shared().userAttributes().effectiveTargetWeight()),
      m_current(HealthKitPerson::shared().userAttributes().effectiveWeight()),
      m_height(HealthKitPerson::shared().userAttributes().effectiveHeight())
{
}

IdealWeightModel::IdealWeightSafety IdealWeightModel::safety(double kilograms, double centimeters)
{
    if (!(centimeters > 0))
        return Healthy;
    const double index = kilograms / std::pow(centimeters / 100, 2);
    if (!(index >= 16 && index < 40))
        return Unsafe;
    return index >= 18.5 && index < 25 ? Healthy : Average;
}

void IdealWeightModel::begin(int goal)
{
    if (HealthKitPerson::shared().userAttributes().targetWeight)
        return;
    const bool loses = goal == int(OnboardingGoalItem::loseWeight);
    const bool gains =
        goal == int(OnboardingGoalItem::gainWeight) || goal == int(OnboardingGoalItem::gainMuscle);
    if (!loses && !gains)
        return;
    const double step = std::round(m_current * (loses ? 0.93 : 1.05));
    if (loses && safety(step, m_height) != Healthy && step < m_current &&
        safety(m_current, m_height) == Healthy)
        return; // they are light enough
    m_target = step;
    Q_EMIT changed();
}

IdealWeightModel::IdealWeightDirection IdealWeightModel::direction() const
{
    const double difference = Pace::difference(m_target, m_current);
    if (std::abs(difference) < 0.1)
        return Maintain;
    return difference < 0 ? Loss : Gain;
}

QString IdealWeightModel::safetyTitle() const
{
    switch (safety()) {
    case Healthy:
        return qtTrId("onboarding.idealWeight.pill.recommended");
    case Average:
        return qtTrId("onboarding.idealWeight.pill.average");
    case Unsafe:
        break;
    }
    return qtTrId("onboarding.idealWeight.pill.unsafe");
}

QString IdealWeightModel::title() const
{
    if (direction() == Maintain)
        return qtTrId("onboarding.idealWeight.goalTitle.maintain");
    if (safety() == Unsafe)
        return qtTrId("onboarding.idealWeight.goalTitle.unsafe");
    const double change = std::abs(Pace::difference(m_target, m_current));
    const QString amount = Format::decimalText(
        MeasurementPreferences::usesMetricWeight() ? change : Units::kilogramsToPounds(change), 1);
    const QString unit = MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
    return (direction() == Loss ? qtTrId("onboarding.idealWeight.goalTitle.loss")
                                : qtTrId("onboarding.idealWeight.goalTitle.gain"))
        .arg(amount, unit);
}

QString IdealWeightModel::advice() const
{
    switch (safety()) {
    case Healthy:
        return qtTrId("onboarding.idealWeight.goalDescription.healthy");
    case Average:
        return qtTrId("onboarding.idealWeight.goalDescription.average");
    case Unsafe:
        break;
    }
    return qtTrId("onboarding.idealWeight.goalDescription.unsafe");
}

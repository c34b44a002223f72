#include "BodyInputs.h"

#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/WeighIn.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <QCoreApplication>

int BodyInputs::age()
{
    const std::optional<QDateTime> birthday = HealthKitPerson::shared().userAttributes().birthDate;
    return birthday ? Dates::age(birthday->date()) : 30;
}

double BodyInputs::heightCm()
{
    return HealthKitPerson::shared().userAttributes().effectiveHeight();
}

double BodyInputs::weightKg()
{
    return HealthKitPerson::shared().userAttributes().effectiveWeight();
}

bool BodyInputs::usesMetricHeight()
{
    return MeasurementPreferences::usesMetricHeight();
}

bool BodyInputs::usesMetricWeight()
{
    return MeasurementPreferences::usesMetricWeight();
}

double BodyInputs::centimeters(double value, bool isMetric)
{
    return isMetric ? value * 10 : Units::feetToCentimeters(value);
}

double BodyInputs::kilograms(double value, bool isMetric)
{
    return isMetric ? value : Units::poundsToKilograms(value);
}

QString BodyInputs::weightDoubt(double kilograms, bool isMetric, const QDate &day)
{
    using Preferences = MeasurementPreferences;
    const auto text = [isMetric](double weight) {
        const double shown = isMetric ? weight : Units::kilogramsToPounds(weight);
        return Format::decimalText(shown, 1) + QChar(QChar::Nbsp) +
               Preferences::symbol(isMetric ? Preferences::WeightUnit::Kilograms
                                            : Preferences::WeightUnit::Pounds);
    };
    const QDate today = Clock::today();
    const QDate last = day.isValid() ? day : today.addDays(-1);
    const DaySeries<> before = HealthKitHistory::shared().weightPerDay(last.addYears(-5), last);
    if (before.empty())
        return WeighIn::isUnusual(kilograms, heightCm()) ? qtTrId("weight_doubt").arg(text(kilograms))
                                                         : QString();
    const DayValue<> &weighed = before.back();
    const qint64 days = weighed.day.daysTo(day.isValid() ? day : today);
    return WeighIn::isDoubtful(kilograms, weighed.value, days)
               ? qtTrId("weight_doubt_since").arg(text(kilograms), text(weighed.value))
               : QString();
}

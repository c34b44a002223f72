/*
 * Gives the editors of the body their starting values, turns ruler values into centimetres and
 * kilograms, and questions an unlikely weight. Nothing is kept here between calls. weightDoubt
 * compares with earlier weighings where there are some, and otherwise judges the weight by the
 * height.
 */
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
#include <algorithm>

int BodyInputs::age()
{
    const std::optional<QDateTime> birthday = HealthKitPerson::shared().userAttributes().birthDate;
    // Without a known birthday the editor starts at 30.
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
    // The metric ruler counts tenths of a metre: 17.5 becomes 175 cm.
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
    const QDate on = day.isValid() ? day : Clock::today();
    // With a day, the series ends on that day, so a weighing that is being replaced is in it.
    // Without one it ends yesterday, which leaves out a value of today that the answer may
    // correct.
    const QDate last = day.isValid() ? day : on.addDays(-1);
    const DaySeries<> weighed = HealthKitHistory::shared().weightPerDay(last.addYears(-5), last);
    if (weighed.empty())
        return WeighIn::isUnusual(kilograms, heightCm()) ? qtTrId("weight_doubt").arg(text(kilograms))
                                                         : QString();
    // One of them may be the slip that this puts right: what it replaces, or the last one before.
    const auto isLikely = [&](const DayValue<> &other) {
        return !WeighIn::isDoubtful(kilograms, other.value, other.day.daysTo(on));
    };
    // If the series ends on the day itself, the last two are asked: the replaced value and the one
    // before. One likely match is enough to raise no doubt. The min below keeps the range inside a
    // series of one.
    const std::ptrdiff_t asked = weighed.back().day == on ? 2 : 1;
    if (std::any_of(weighed.end() - std::min(asked, std::ssize(weighed)), weighed.end(), isLikely))
        return {};
    return qtTrId("weight_doubt_since").arg(text(kilograms), text(weighed.back().value));
}

/*
 * Converts quantities by fixed factors and writes them as short texts in the unit that
 * MeasurementPreferences reports at the time of the call. Most texts go through measured(), which
 * joins a number and its unit. Energy and body weight also have a rounded form that stays in
 * kilocalories or kilograms, for calculating with what is shown. Nothing is kept between calls, so
 * texts made before a change of unit have to be asked for again.
 */
#include "Units.h"

#include "MeasurementPreferences.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr double centimetersPerFoot = 30.48;
constexpr double centimetersPerInch = 2.54;
constexpr double kilogramsPerPound = 0.453592;
constexpr double kilogramsPerOunce = 0.0283495;
constexpr double litersPerFluidOunce = 0.0295735;
constexpr double metersPerMile = 1609.34;

QString measured(double value, int maximumFractionDigits, const QString &unit)
{
    const QString number = Format::decimalText(value, maximumFractionDigits);
    // An empty unit also drops the space, which is how callers ask for the bare number.
    return unit.isEmpty() ? number : number + QLatin1Char(' ') + unit;
}

QString metricWeight(double kilograms)
{
    // Written as a negation so that NaN ends here, too, along with zero and negative amounts.
    if (!(kilograms > 0))
        return QStringLiteral("0 g");
    // The limits are in kilograms: 0.0000005 kg is below a millionth and becomes 500 µg, 0.25 kg
    // becomes 250 g.
    if (kilograms < 0.000001)
        return measured(kilograms * 1e9, 1, QStringLiteral("µg"));
    if (kilograms < 0.001)
        return measured(kilograms * 1e6, 1, QStringLiteral("mg"));
    if (kilograms < 1)
        return measured(kilograms * 1000, 1, QStringLiteral("g"));
    return measured(kilograms, 1, QStringLiteral("kg"));
}

qint64 rounded(double value)
{
    // llround() has no defined result for infinity or NaN, so these count as 0.
    return std::isfinite(value) ? std::llround(value) : 0;
}

QString twoDigits(qint64 value)
{
    return QStringLiteral("%1").arg(value, 2, 10, QLatin1Char('0'));
}

} // namespace

double Units::feetToCentimeters(double feet)
{
    return feet * centimetersPerFoot;
}

double Units::kilogramsToPounds(double kilograms)
{
    return kilograms / kilogramsPerPound;
}

double Units::kilogramsToOunces(double kilograms)
{
    return kilograms / kilogramsPerOunce;
}

double Units::poundsToKilograms(double pounds)
{
    return pounds * kilogramsPerPound;
}

double Units::litersToFluidOunces(double liters)
{
    return liters / litersPerFluidOunce;
}

double Units::metersToMiles(double meters)
{
    return meters / metersPerMile;
}

double Units::milesToMeters(double miles)
{
    return miles * metersPerMile;
}

QString Units::weightText(double kilograms, bool withUnit, bool forceMetric)
{
    // Without a unit the number stays in kilograms, since a reader couldn't tell that it had
    // switched to grams.
    if (forceMetric || MeasurementPreferences::usesMetricWeight())
        return withUnit ? metricWeight(kilograms) : Format::decimalText(kilograms, 1);
    // Ounces serve below one kilogram, not below one pound: 0.25 kg is 8.8 oz. A bare number stays
    // in pounds for the same reason as above.
    if (withUnit && kilograms < 1)
        return measured(kilogramsToOunces(kilograms), 1, QStringLiteral("oz"));
    return measured(kilogramsToPounds(kilograms), 1, withUnit ? QStringLiteral("lbs") : QString());
}

QString Units::bodyWeightText(double kilograms, bool withUnit)
{
    const bool isMetric = MeasurementPreferences::usesMetricWeight();
    const QString number = Format::number(isMetric ? kilograms : kilogramsToPounds(kilograms),
                                          {.minimumFractionDigits = 1, .maximumFractionDigits = 1});
    return withUnit ? number + u' ' + MeasurementPreferences::symbol(MeasurementPreferences::weightUnit())
                    : number;
}

QString Units::volumeText(double liters, bool withUnit, bool forceMetric)
{
    using Unit = MeasurementPreferences::VolumeUnit;
    const bool isMetric = forceMetric || MeasurementPreferences::usesMetricVolume();
    const QString unit =
        withUnit ? MeasurementPreferences::symbol(isMetric ? Unit::Milliliters : Unit::FluidOunces)
                 : QString();
    // Below a tenth of a litre the millilitres keep up to two decimals: 0.0125 l is 12.5 mL.
    return isMetric ? measured(liters * 1000, liters < 0.1 ? 2 : 0, unit)
                    : measured(litersToFluidOunces(liters), 1, unit);
}

QString Units::distanceText(double meters, bool withUnit)
{
    const auto unit = MeasurementPreferences::distanceUnit();
    const bool miles = unit == MeasurementPreferences::DistanceUnit::Miles;
    return measured(miles ? metersToMiles(meters) : meters / 1000, 2,
                    withUnit ? MeasurementPreferences::symbol(unit) : QString());
}

QString Units::heightText(double centimeters)
{
    if (MeasurementPreferences::usesMetricHeight())
        return measured(centimeters, 0, QStringLiteral("cm"));
    // Rounded to whole inches before the split, so that the inches stay below 12: 182.5 cm is
    // 71.85 inches, thus 72, thus 6'0" and not 5'12".
    const qint64 inches = rounded(centimeters / centimetersPerInch);
    return QStringLiteral("%1'%2\"").arg(inches / 12).arg(inches % 12);
}

QString Units::energyText(double kilocalories, bool withUnit)
{
    const double value = MeasurementPreferences::energyValue(kilocalories);
    // The limit applies to the user's unit: 3,000 kcal are written in full, but as 12,552 kJ they
    // are shortened. NaN fails the comparison and takes the long form.
    if (!(value >= 10'000))
        return energyMeasurementText(kilocalories, withUnit);
    // The space doesn't break, which keeps number and unit on one line.
    const QString unit = withUnit ? QChar::Nbsp + MeasurementPreferences::energyUnitSymbol() : QString();
    if (value > 1'000'000)
        return Format::integerText(value / 1'000'000) + QLatin1Char('M') + unit;
    return Format::integerText(value / 1000) + QLatin1Char('K') + unit;
}

QString Units::energyMeasurementText(double kilocalories, bool withUnit)
{
    const double value = MeasurementPreferences::energyValue(kilocalories);
    if (!withUnit)
        return Format::integerText(value);
    return MeasurementPreferences::usesKilojoules() ? Format::kilojoulesText(value)
                                                    : Format::kilocaloriesText(value);
}

double Units::shownEnergy(double kilocalories)
{
    // Rounds in the user's unit, then divides by what one kilocalorie is there (1 or 4.184) to
    // return to kilocalories. With kilojoules, 100.3 kcal are 419.66 kJ, shown as 420, and come
    // back as 100.38 kcal.
    return std::nearbyint(MeasurementPreferences::energyValue(kilocalories)) /
           MeasurementPreferences::energyValue(1);
}

double Units::shownBodyWeight(double kilograms)
{
    const double unit = MeasurementPreferences::usesMetricWeight() ? 1 : kilogramsPerPound;
    // Rounds to a tenth of the shown unit and goes back to kilograms: in pounds, 80 kg is 176.37,
    // thus 176.4, thus 80.014 kg.
    return std::nearbyint(kilograms / unit * 10) / 10 * unit;
}

QString Units::durationText(double seconds)
{
    // Rounded once before the split, so 59.6 seconds give 1:00. Negative and non-finite durations
    // give 0:00.
    const qint64 whole = std::max<qint64>(0, rounded(seconds));
    if (whole < 3600)
        return QStringLiteral("%1:%2").arg(whole / 60).arg(twoDigits(whole % 60));
    // Seconds are cut off from an hour on: both 3900 and 3959 give 1h05.
    return QStringLiteral("%1h%2").arg(whole / 3600).arg(twoDigits(whole % 3600 / 60));
}

/*
 * Builds the configurations for weight, height and whole numbers. Each sets its range in the
 * picker's own unit and, where that differs from the stored one, a conversion, then passes through
 * reachingTo() so that the starting value lies within the range. The functions for typed texts
 * also return the picker's unit: feet, or tenths of a metre. They try the readings of a text in a
 * fixed order, because the same characters can fit more than one unit.
 */
#include "Selectors.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Controls/NumberInput.h"
#include "TovuUtils/Format.h"

#include <QRegularExpression>
#include <cmath>

namespace {

constexpr double feetInCentimeter = 0.0328084;

QString feetAndInches(double feet)
{
    // Rounds the whole height before splitting it: 5.99 feet are 72 inches and read 6'0", not
    // 5'12".
    const int inches = int(std::lround(feet * 12));
    return QStringLiteral("%1'%2\"").arg(inches / 12).arg(inches % 12);
}

// Nobody is two feet tall: "1.65", "1,65", "1m65" and "2m" are metres. The input has "'" for any unit.
std::optional<double> typedMeters(const QString &typed)
{
    // The separator is required, so a bare "2" is no metres and stays open to the other readings.
    static const QRegularExpression pattern(QStringLiteral("^([12])[.,'](\\d{0,2})$"));
    const QRegularExpressionMatch match = pattern.match(typed);
    if (!match.hasMatch())
        return {};
    return QString(match.captured(1) + u'.' + match.captured(2)).toDouble();
}

// "5'9", "5.9" and "5,9" are five feet and nine inches. Who thinks in centimetres may type them here, too.
std::optional<double> typedFeet(const QString &typed)
{
    // Has to come before the feet: "1.8" also fits their pattern and would become one foot eight.
    // As metres it is 180 cm, about 5.91 feet.
    if (const std::optional<double> meters = typedMeters(typed))
        return *meters * 100 * feetInCentimeter;
    // An empty optional compares as less than 100, so a text that is no number goes on to the
    // pattern below, as do numbers under 100.
    if (const std::optional<double> centimeters = NumberInput::value(typed); centimeters >= 100)
        return *centimeters * feetInCentimeter;
    // The digits after the separator are whole inches, not a fraction: "5.9" gives 5 + 9 / 12 =
    // 5.75, "5.10" ten inches, a bare "5" none and "5.12" no value.
    static const QRegularExpression pattern(QStringLiteral("^(\\d)(?:[.,'](\\d{0,2}))?$"));
    const QRegularExpressionMatch match = pattern.match(typed);
    const int inches = match.captured(2).toInt();
    if (!match.hasMatch() || inches > 11)
        return {};
    return match.captured(1).toInt() + inches / 12.0;
}

// In tenths of a metre. Who thinks in feet may type them here, too.
std::optional<double> typedDecimeters(const QString &typed)
{
    if (const std::optional<double> meters = typedMeters(typed))
        return *meters * 10;
    // Only the "'" tells feet from centimetres here: "5'9" becomes about 17.5, while a plain "175"
    // is read as centimetres below and gives 17.5.
    if (typed.contains(u'\'')) {
        const std::optional<double> feet = typedFeet(typed);
        return feet ? std::optional(Units::feetToCentimeters(*feet) / 10) : std::nullopt;
    }
    const std::optional<double> centimeters = NumberInput::value(typed);
    return centimeters ? std::optional(*centimeters / 10) : std::nullopt;
}

// A value that is there already can be chosen, however odd it is.
SelectorConfig reachingTo(SelectorConfig config)
{
    // Needs the default value and the conversion to be set already. Rounding outwards keeps the
    // ends at whole numbers: a start at 27.4 moves a minimum of 30 to 27, so whole values still
    // fall on ticks.
    config.minimumValue = std::min(config.minimumValue, std::floor(config.startValue()));
    config.maximumValue = std::max(config.maximumValue, std::ceil(config.startValue()));
    return config;
}

} // namespace

SelectorConfig Selectors::weight(bool isMetric, double kilograms, double currentKilograms,
                                 const QString &currentTitle)
{
    SelectorConfig config;
    config.titleLabel = currentTitle;
    config.defaultValue = kilograms;
    // Zero stands for no current weight, so nothing is marked.
    if (currentKilograms > 0)
        config.currentValue = currentKilograms;
    config.minimumValue = isMetric ? 30 : 50;
    config.maximumValue = isMetric ? 300 : 500;
    config.stepValue = 0.1;
    config.unitText = isMetric ? QStringLiteral("kg") : QStringLiteral("lbs");
    if (!isMetric)
        config.convertedValue = Units::kilogramsToPounds;
    typeWeight(config, isMetric);
    return reachingTo(config);
}

void Selectors::typeWeight(SelectorConfig &config, bool isMetric)
{
    config.keyboardType = KeyInputField::WeightPad;
    config.typedValue = [isMetric](const QString &typed) {
        // The last argument is the weight of one picker unit in kilograms, for numbers typed
        // without a unit.
        return NumberInput::value(typed, NumberInput::Quantity::Weight,
                                  isMetric ? 1 : Units::poundsToKilograms(1));
    };
}

SelectorConfig Selectors::height(bool isMetric, double centimeters)
{
    // The whole values of this ruler are ten centimetres, or a foot.
    SelectorConfig config;
    config.defaultValue = centimeters;
    // In tenths of a metre or in feet: 100 to 250 cm, or 3 to 9 feet. One step is a centimetre or
    // an inch.
    config.minimumValue = isMetric ? 10 : 3;
    config.maximumValue = isMetric ? 25 : 9;
    config.stepValue = isMetric ? 0.1 : 1.0 / 12;
    config.valuesSpacing = 120;
    config.position = SelectorConfigPosition::vertical;
    config.unitText = isMetric ? QStringLiteral("cm") : QString();
    config.convertedValue = [isMetric](double stored) {
        return isMetric ? stored / 10 : stored * feetInCentimeter;
    };
    // The ruler counts in tenths of a metre but reads in centimetres: 17.5 is shown as 175.
    if (isMetric)
        config.formattedValue = [](double decimeters) { return Format::integerText(decimeters * 10); };
    else
        config.formattedValue = feetAndInches;
    config.keyboardType = KeyInputField::HeightPad;
    config.typedValue = isMetric ? typedDecimeters : typedFeet;
    return reachingTo(config);
}

// Keeps the default step of 1 and needs no conversion, as the stored and the shown number are the
// same.
SelectorConfig Selectors::wholeNumbers(const QString &title, double value, int minimum, int maximum)
{
    SelectorConfig config;
    config.titleLabel = title;
    config.defaultValue = value;
    config.minimumValue = minimum;
    config.maximumValue = maximum;
    config.formattedValue = [](double number) { return Format::integerText(number); };
    return reachingTo(config);
}

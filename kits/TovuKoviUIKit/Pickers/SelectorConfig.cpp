/*
 * Converts between the steps, values and texts of a number picker, with plain numbers where the
 * configuration brings no function of its own.
 */
#include "SelectorConfig.h"

#include "TovuKoviUIKit/Controls/NumberInput.h"
#include "TovuUtils/Format.h"

#include <cmath>

QString SelectorConfig::text(double value) const
{
    return formattedValue ? formattedValue(value) : Format::decimalText(value, 1);
}

QString SelectorConfig::wholeText(int step) const
{
    const double value = valueAt(step);
    return formattedWhole ? formattedWhole(value) : text(value);
}

std::optional<double> SelectorConfig::value(const QString &typed) const
{
    return typedValue ? typedValue(typed) : NumberInput::value(typed.trimmed());
}

int SelectorConfig::lastStep() const
{
    // Rounded, since a division by 0.1 may end just below a whole number and cutting it off would
    // lose the last step.
    return std::max(0, int(std::lround((maximumValue - minimumValue) / stepValue)));
}

double SelectorConfig::valueAt(int step) const
{
    // 1/10 and 1/12 have no exact number: adding them up would miss the whole values.
    const double perUnit = std::round(1 / stepValue);
    // From 30 in steps of 0.1, step 7 is (300 + 7) / 10 = 30.7. Steps like 0.3 or 5 don't divide 1
    // evenly and take the plain sum.
    if (std::abs(perUnit * stepValue - 1) < 1e-9)
        return (minimumValue * perUnit + step) / perUnit;
    return minimumValue + step * stepValue;
}

double SelectorConfig::stepOf(double value) const
{
    const double step = (value - minimumValue) / stepValue;
    const double nearest = std::round(step);
    // A value on a tick gives exactly its step despite rounding errors; one halfway between keeps
    // its half.
    return std::clamp(std::abs(step - nearest) < 1e-6 ? nearest : step, 0.0, double(lastStep()));
}

bool SelectorConfig::isWhole(int step) const
{
    const double value = valueAt(step);
    return std::abs(value - std::round(value)) < 1e-6;
}

int SelectorConfig::stepsPerUnit() const
{
    // A step of 5 would round to 0 here.
    return std::max(1, int(std::lround(1 / stepValue)));
}

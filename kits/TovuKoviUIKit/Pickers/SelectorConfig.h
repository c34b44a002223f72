#pragma once

#include "TovuKoviUIKit/Controls/KeyInputField.h"

#include <QMetaType>
#include <QObject>
#include <QString>
#include <functional>
#include <optional>

// Where a ruler's ticks lie in its item.
enum class SelectorConfigPosition { vertical, horizontalMiddle, horizontalBottom };

// Everything in which two number pickers differ: what can be chosen, how it reads and where it starts.
// A selection is held as the number of its step, so that it never drifts from the ticks.
struct SelectorConfig
{
    Q_GADGET
    Q_PROPERTY(QString titleLabel MEMBER titleLabel)
    Q_PROPERTY(QString unitText MEMBER unitText)
    Q_PROPERTY(int keyboardType MEMBER keyboardType)

public:
    QString titleLabel;                 // caption; on a ruler it names the current value
    double defaultValue = 0;            // where the picker starts, in the stored unit
    std::optional<double> currentValue; // marked on the ruler, in the stored unit
    double minimumValue = 0;            // from here on in the picker's own unit
    double maximumValue = 100;
    double stepValue = 1;
    double valuesSpacing = 80; // points between two whole values
    SelectorConfigPosition position = SelectorConfigPosition::horizontalMiddle;
    QString unitText;
    int keyboardType = KeyInputField::DecimalPad;

    // From the stored unit to the picker's; without one they are the same.
    std::function<double(double)> convertedValue;
    // The text of a value; without one, a number with at most one decimal.
    std::function<QString(double)> formattedValue;
    // The text below a ruler's whole values; without one, that of the value.
    std::function<QString(double)> formattedWhole;
    // What a typed text means; without one, a plain number.
    std::function<std::optional<double>(const QString &)> typedValue;

    double startValue() const { return converted(defaultValue); }
    double converted(double stored) const { return convertedValue ? convertedValue(stored) : stored; }
    QString text(double value) const;
    QString wholeText(int step) const;
    std::optional<double> value(const QString &typed) const;

    int lastStep() const;
    double valueAt(int step) const;
    double stepOf(double value) const; // between two steps for a value between them; never outside the range
    bool isWhole(int step) const;
    int stepsPerUnit() const;
};

#pragma once

#include <QString>
#include <optional>

// Numbers while they are being typed. An input is plain: digits and at most one "." or ",".
namespace NumberInput {

// What an input says; none for anything but digits with at most one separator.
std::optional<double> value(const QString &input);

// An amount as the input that would have typed it: 250 is "250", 0.25 is "0.25".
QString compactDescription(double value);

// An input as it is shown: the whole part grouped as the user's region does, the rest exactly as typed.
QString formattedNumberInput(const QString &input);

// What of a typed text may follow this input: letters and a second separator fall away.
QString accepted(const QString &input, const QString &typed, bool decimals);

// The same for a height, which may be in feet and inches: 5'9, 5 9 and 5ft9 all become 5'9. Behind
// centimetres a unit falls away, too.
QString acceptedHeight(const QString &input, const QString &typed);

// The same for a weight or a volume behind which a unit may follow, whatever that of the field is: "100 kg",
// "12 st 4". Its first letter writes it whole.
enum class Quantity { Weight, Volume };
QString accepted(const QString &input, const QString &typed, Quantity quantity);

// Such an input in the field's own unit, which is so many kilograms or litres.
std::optional<double> value(const QString &input, Quantity quantity, double unit);

// The number in a copied text, "1,234.5 kcal" or "1 250" for instance, as an input; empty when there is none.
QString pasted(const QString &text, bool decimals);
QString pasted(const QString &text, Quantity quantity);

// The same for a height, also for one that is said in two units: "5 ft 8 in (173 cm)".
QString pastedHeight(const QString &text);

} // namespace NumberInput

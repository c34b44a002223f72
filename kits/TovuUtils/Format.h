#pragma once

#include <QString>
#include <QStringList>

// How a number is written. The default is a whole number as the user's region writes it: "1,234".
struct NumberStyle
{
    // Always and ExceptZero are for changes and balances that people read: "+0.3", "−0.3" with a true minus.
    enum class Sign { OnNegative, Always, ExceptZero, Never };
    enum class Rounding { HalfToEven, HalfAwayFromZero, Down };

    int minimumFractionDigits = 0;
    int maximumFractionDigits = 0;
    bool grouping = true;
    Sign sign = Sign::OnNegative;
    Rounding rounding = Rounding::HalfToEven;
    QString locale = {}; // an ICU name such as "en_US"; empty is the user's
};

// Numbers, durations and lists as short texts. Quantities with units: TovuKoviKit/Units/Units.h.
namespace Format {

// Never "-0"; "0" for what is no finite number.
QString number(double value, const NumberStyle &style = {});
QString integerText(double value);                            // "1,235"
QString decimalText(double value, int maximumFractionDigits); // "1,234.57"
QString percentText(double fraction);                         // "45%"
QString ordinalText(int value);                               // "1st"
// For the plural form of a text beside a number with a fraction: 0.5 reads as 2 in English, as 1 in French.
int pluralNumber(double value);

// With the unit as the region names it: "250 Cal" in the United States, "250 kcal" in France.
QString kilocaloriesText(double kilocalories);
QString kilojoulesText(double kilojoules);

QString shortDurationText(double seconds); // "59 s", "1 min 5 s", "2 min"

QString capitalizingFirstLetter(const QString &text);
// joined({"a", "b", "c"}, ", ", " and ") is "a, b and c".
QString joined(const QStringList &texts, const QString &separator, const QString &lastSeparator);

} // namespace Format

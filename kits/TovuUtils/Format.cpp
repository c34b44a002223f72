/*
 * Turns numbers, percentages, food energy, ordinals, durations and lists into short texts, with
 * ICU doing the regional part. Number, percent and energy texts share one path: a locale and a
 * kind select a formatter from a per-thread cache, which builds it on first use, and that
 * formatter then writes the value. Ordinals and plural forms bypass the cache and build their ICU
 * rules at each call, from the date locale instead of the number locale. Durations and lists are
 * put together from fixed pieces without ICU.
 */
#include "Format.h"

#include "Icu.h"
#include "UserLocale.h"

#include <QHash>
#include <cmath>
#include <unicode/numberformatter.h>
#include <unicode/plurrule.h>
#include <unicode/rbnf.h>

using icu::number::LocalizedNumberFormatter;
using icu::number::NumberFormatter;
using icu::number::Precision;

namespace {

// ICU's HALFUP sends ties away from zero: 2.5 becomes 3 and -2.5 becomes -3. Down cuts towards
// zero, and half to even makes 2 of 2.5.
UNumberFormatRoundingMode roundingMode(NumberStyle::Rounding rounding)
{
    switch (rounding) {
    case NumberStyle::Rounding::HalfAwayFromZero:
        return UNUM_ROUND_HALFUP;
    case NumberStyle::Rounding::Down:
        return UNUM_ROUND_DOWN;
    case NumberStyle::Rounding::HalfToEven:
        break;
    }
    return UNUM_ROUND_HALFEVEN;
}

UNumberSignDisplay signDisplay(NumberStyle::Sign sign)
{
    switch (sign) {
    case NumberStyle::Sign::Always:
        return UNUM_SIGN_ALWAYS;
    case NumberStyle::Sign::ExceptZero:
        return UNUM_SIGN_EXCEPT_ZERO;
    case NumberStyle::Sign::Never:
        return UNUM_SIGN_NEVER;
    case NumberStyle::Sign::OnNegative:
        break;
    }
    return UNUM_SIGN_NEGATIVE; // no sign on what is rounded to zero
}

LocalizedNumberFormatter styled(const LocalizedNumberFormatter &plain, const NumberStyle &style)
{
    return plain
        .precision(Precision::minMaxFraction(style.minimumFractionDigits, style.maximumFractionDigits))
        .roundingMode(roundingMode(style.rounding))
        .grouping(style.grouping ? UNUM_GROUPING_AUTO : UNUM_GROUPING_OFF)
        .sign(signDisplay(style.sign));
}

// What a number is written as; the styles of plain ones follow the last.
enum Kind { percentage, energyOfFood, energyInKilojoules, plainNumber };

// Packs the style into the cache key, with separate bits for each field; the locale is the key's
// other half. The maximum of digits must stay below 64, or it runs into the bits of the minimum.
// The default style gives 3 + 16 = 19, and two fraction digits at most give 3 + 144 = 147. A new
// field that changes the output needs bits here too, or different styles would share one
// formatter.
int kindOf(const NumberStyle &style)
{
    return plainNumber + (style.minimumFractionDigits << 12 | style.maximumFractionDigits << 6 |
                          int(style.grouping) << 4 | int(style.sign) << 2 | int(style.rounding));
}

// Making a formatter takes far longer than using it, and lists show hundreds of numbers.
template<class Make>
const LocalizedNumberFormatter &formatter(const QString &locale, int kind, const Make &make)
{
    // Each thread has its own cache, so no lock is needed. The returned reference points into the
    // hash and a later insertion may move the entry, so callers use it at once.
    static thread_local QHash<std::pair<QString, int>, LocalizedNumberFormatter> made;
    const std::pair key(locale, kind);
    auto found = made.constFind(key);
    if (found == made.constEnd())
        found = made.insert(key, make(NumberFormatter::withLocale(Icu::locale(locale))));
    return *found;
}

QString formatted(const LocalizedNumberFormatter &formatter, double value)
{
    UErrorCode error = U_ZERO_ERROR;
    // NaN and infinity are formatted as 0 and so keep their unit or percent sign; the bare "0" is
    // for an ICU error.
    const icu::UnicodeString text =
        formatter.formatDouble(std::isfinite(value) ? value : 0, error).toString(error);
    return U_SUCCESS(error) ? Icu::text(text) : QStringLiteral("0");
}

LocalizedNumberFormatter energy(const LocalizedNumberFormatter &plain, const icu::MeasureUnit &unit)
{
    return plain.unit(unit)
        .unitWidth(UNUM_UNIT_WIDTH_SHORT)
        .precision(Precision::integer())
        .sign(UNUM_SIGN_NEGATIVE);
}

// With the unit that the region has for food.
LocalizedNumberFormatter foodEnergy(const LocalizedNumberFormatter &plain)
{
    const auto regional = energy(plain, icu::MeasureUnit::getKilocalorie()).usage("food");
    UErrorCode error = U_ZERO_ERROR;
    // Formatting a sample of 1 reveals the region's unit. Kilocalories and food calories are the
    // same size, so fixing the unit changes only the name; for another unit the usage must stay,
    // as it also converts each value.
    const icu::MeasureUnit unit = regional.formatDouble(1, error).getOutputUnit(error);
    // Where that is another name of the same, it need not be looked for each time.
    const bool same = U_SUCCESS(error) && (unit == icu::MeasureUnit::getKilocalorie() ||
                                           unit == icu::MeasureUnit::getFoodcalorie());
    return same ? energy(plain, unit) : regional;
}

} // namespace

QString Format::number(double value, const NumberStyle &style)
{
    const QString locale = style.locale.isEmpty() ? UserLocale::numberLocale() : style.locale;
    const auto &number = formatter(
        locale, kindOf(style), [&](const LocalizedNumberFormatter &plain) { return styled(plain, style); });
    const QString text = formatted(number, value);
    const bool isChange =
        style.sign == NumberStyle::Sign::Always || style.sign == NumberStyle::Sign::ExceptZero;
    return isChange ? QString(text).replace(u'-', QChar(0x2212)) : text;
}

QString Format::integerText(double value)
{
    return number(value);
}

QString Format::decimalText(double value, int maximumFractionDigits)
{
    return number(value, {.maximumFractionDigits = maximumFractionDigits});
}

QString Format::percentText(double fraction)
{
    return formatted(formatter(UserLocale::numberLocale(), percentage,
                               [](const LocalizedNumberFormatter &plain) {
                                   // The percent unit adds only the symbol; the scale makes 45.3
                                   // of 0.453 before it is rounded to 45.
                                   return plain.unit(icu::MeasureUnit::getPercent())
                                       .scale(icu::number::Scale::powerOfTen(2))
                                       .precision(Precision::integer())
                                       .sign(UNUM_SIGN_NEGATIVE);
                               }),
                     fraction);
}

QString Format::kilocaloriesText(double kilocalories)
{
    return formatted(formatter(UserLocale::numberLocale(), energyOfFood, foodEnergy), kilocalories);
}

QString Format::kilojoulesText(double kilojoules)
{
    const auto inKilojoules = [](const LocalizedNumberFormatter &plain) {
        return energy(plain, icu::MeasureUnit::getKilojoule());
    };
    return formatted(formatter(UserLocale::numberLocale(), energyInKilojoules, inKilojoules), kilojoules);
}

QString Format::ordinalText(int value)
{
    UErrorCode error = U_ZERO_ERROR;
    const icu::RuleBasedNumberFormat rules(icu::URBNF_ORDINAL, Icu::locale(UserLocale::dateLocale()), error);
    if (U_FAILURE(error))
        return QString::number(value);
    icu::UnicodeString text;
    return Icu::text(rules.format(value, text));
}

int Format::pluralNumber(double value)
{
    UErrorCode error = U_ZERO_ERROR;
    const std::unique_ptr<icu::PluralRules> rules(
        icu::PluralRules::forLocale(Icu::locale(UserLocale::dateLocale()), error));
    // The rules are touched only after success; on an error the answer is 2.
    return U_SUCCESS(error) && rules->select(value) == icu::UnicodeString(u"one") ? 1 : 2;
}

QString Format::shortDurationText(double seconds)
{
    // Rounding comes before the choice of form, so 59.6 reads "1 min 0 s" and not "60 s". From 120
    // on the seconds are cut off: 179 reads "2 min".
    const qint64 whole = std::isfinite(seconds) ? std::llround(seconds) : 0;
    if (whole < 60)
        return QStringLiteral("%1 s").arg(whole);
    if (whole < 120)
        return QStringLiteral("1 min %1 s").arg(whole - 60);
    return QStringLiteral("%1 min").arg(whole / 60);
}

QString Format::capitalizingFirstLetter(const QString &text)
{
    // A letter outside the basic plane takes two QChars, which must be upper-cased together. Empty
    // text stays empty.
    const qsizetype first = text.size() > 1 && text.at(0).isHighSurrogate() ? 2 : 1;
    return text.left(first).toUpper() + text.mid(first);
}

QString Format::joined(const QStringList &texts, const QString &separator, const QString &lastSeparator)
{
    if (texts.size() < 2)
        return texts.value(0);
    return texts.first(texts.size() - 1).join(separator) + lastSeparator + texts.last();
}

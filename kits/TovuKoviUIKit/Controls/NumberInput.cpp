/*
 * Filters typed and pasted text down to number inputs and reads those back as values. The filters
 * for typing append what fits to a copy of the input and hand back just the new tail, so the
 * result is meant to be added to what is already there. Pasted text is first cleared of its
 * grouping and then goes through the same filters. An input with a unit has the form that one
 * shared pattern describes, and both the filter and the reader rely on it.
 */
#include "NumberInput.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"
#include "TovuUtils/UserLocale.h"

#include <QRegularExpression>
#include <algorithm>
#include <cmath>
#include <vector>

namespace {

bool isSeparator(QChar character)
{
    return character == u'.' || character == u',';
}

qsizetype separatorIn(const QString &input)
{
    const auto found = std::find_if(input.cbegin(), input.cend(), isSeparator);
    return found == input.cend() ? -1 : found - input.cbegin();
}

// With all of Unicode's blanks: French groups with a narrow one that doesn't break.
constexpr auto unicode = QRegularExpression::UseUnicodePropertiesOption;

// The first number of a text, with what groups it
const QRegularExpression &figures()
{
    static const QRegularExpression pattern(QStringLiteral("\\d(?:[\\d.,'’\\s]*\\d)?"), unicode);
    return pattern;
}

struct TypedUnit
{
    QStringView letters; // with which its names begin, in any language
    QString symbol;
    double size; // kilograms or litres
};

const std::vector<TypedUnit> &units(NumberInput::Quantity quantity)
{
    static const double pound = Units::poundsToKilograms(1);
    static const std::vector<TypedUnit> weights{{u"k", QStringLiteral("kg"), 1},
                                                {u"lp", QStringLiteral("lb"), pound},
                                                {u"s", QStringLiteral("st"), 14 * pound}};
    static const std::vector<TypedUnit> volumes{
        {u"m", QStringLiteral("mL"), 0.001},
        {u"c", QStringLiteral("cL"), 0.01},
        {u"l", QStringLiteral("L"), 1},
        {u"fo", QStringLiteral("fl oz"), 1 / Units::litersToFluidOunces(1)}};
    return quantity == NumberInput::Quantity::Weight ? weights : volumes;
}

// "12 st 4" has 12, st and 4.
QRegularExpressionMatch parts(const QString &input)
{
    // The blank before the last number is optional, so "12 st" whose blank was deleted can still
    // take its pounds.
    static const QRegularExpression pattern(QStringLiteral("^([\\d.,]+) ([a-zA-Z]+(?: oz)?) ?([\\d.,]*)$"));
    return pattern.match(input);
}

} // namespace

std::optional<double> NumberInput::value(const QString &input)
{
    // The lookahead asks for one digit somewhere: "5." and ".5" pass, while an empty input and a
    // lone "." don't.
    static const QRegularExpression plain(QStringLiteral("^(?=.*[0-9])[0-9]*[.,]?[0-9]*$"));
    if (!plain.match(input).hasMatch())
        return std::nullopt;
    const double number = QString(input).replace(u',', u'.').toDouble();
    return std::isfinite(number) ? std::optional(number) : std::nullopt;
}

QString NumberInput::compactDescription(double value)
{
    // This is 2 to the power of 63, just past the end of qint64; converting a double from there on
    // would be undefined.
    constexpr double tooLarge = 9223372036854775808.0;
    if (value == std::round(value) && std::abs(value) < tooLarge)
        return QString::number(qint64(value));
    return QString::number(value, 'g', QLocale::FloatingPointShortest);
}

QString NumberInput::formattedNumberInput(const QString &input)
{
    const qsizetype separator = separatorIn(input);
    static const QRegularExpression wholeNumber(QStringLiteral("^[+-]?[0-9]+$"));
    const QString whole = separator < 0 ? input : input.left(separator);
    // An empty whole part becomes 0, so ".5" is shown with a zero before its decimal point.
    const qint64 number = wholeNumber.match(whole).hasMatch() ? whole.toLongLong() : 0;
    const QLocale locale = UserLocale::current();
    QString text = locale.toString(number);
    if (separator >= 0)
        text += locale.decimalPoint() + input.mid(separator + 1);
    return text;
}

QString NumberInput::accepted(const QString &input, const QString &typed, bool decimals)
{
    QString result;
    // To start as separated refuses every separator, which is how whole numbers stay whole.
    bool separated = !decimals || separatorIn(input) >= 0;
    for (const QChar character : typed) {
        if (character.isDigit()) {
            // Digits of other scripts become 0 to 9, the only ones that value() takes.
            result += QChar(u'0' + character.digitValue());
        } else if (isSeparator(character) && !separated) {
            result += character;
            separated = true;
        }
    }
    return result;
}

QString NumberInput::accepted(const QString &input, const QString &typed, Quantity quantity)
{
    QString all = input;
    for (const QChar character : typed) {
        // Matched anew for each character, since a single letter turns "12" into "12 st " and the
        // next digit then belongs to the pounds.
        const QRegularExpressionMatch match = parts(all);
        if (match.captured(2) == QLatin1StringView("st")) { // and pounds
            // Pounds take a separator only once they have a digit. Behind any other unit nothing
            // more is accepted.
            all += accepted(match.captured(3), character, !match.capturedView(3).isEmpty());
        } else if (!match.hasMatch()) {
            all += accepted(all, character, true);
            for (const TypedUnit &unit : units(quantity)) {
                // Once a unit is written, value() no longer finds a plain number, so no second
                // unit can follow.
                if (value(all) && unit.letters.contains(character, Qt::CaseInsensitive))
                    all += u' ' + unit.symbol + (unit.symbol == u"st" ? QStringLiteral(" ") : QString());
            }
        }
    }
    return all.mid(input.size());
}

std::optional<double> NumberInput::value(const QString &input, Quantity quantity, double unit)
{
    // Without a unit the number is already in the field's own and isn't divided.
    const QRegularExpressionMatch match = parts(input);
    if (!match.hasMatch())
        return value(input);
    const std::vector<TypedUnit> &all = units(quantity);
    const auto typed = std::find_if(all.begin(), all.end(), [&match](const TypedUnit &one) {
        return one.symbol == match.capturedView(2);
    });
    const std::optional<double> number = value(match.captured(1));
    // Missing pounds count as 0; 14 or more make the whole input invalid, since they would be
    // another stone.
    const double pounds = value(match.captured(3)).value_or(0);
    if (typed == all.end() || !number || pounds >= 14)
        return {};
    // "12 st 4" is 12 * 14 + 4 = 172 pounds, summed up in kilograms before the division, so a
    // field in pounds gets 172.
    return (*number * typed->size + Units::poundsToKilograms(pounds)) / unit;
}

QString NumberInput::acceptedHeight(const QString &input, const QString &typed)
{
    QString all = input;
    for (const QChar character : typed) {
        if (character.isDigit())
            all += QChar(u'0' + character.digitValue());
        else if (all.isEmpty() || all.contains(u'\'') || separatorIn(all) >= 0)
            continue;
        else if (isSeparator(character))
            all += character;
        else if (all.size() == 1) // feet or metres
            all += u'\'';
    }
    return all.mid(input.size());
}

QString NumberInput::pastedHeight(const QString &text)
{
    // "5 ft 8 in (173 cm)" is cut before the bracket and becomes 5'8; the digits of 173 would
    // otherwise follow as inches.
    static const QRegularExpression other(QStringLiteral("[(/=]"));
    return acceptedHeight({}, text.section(other, 0, 0, QString::SectionSkipEmpty));
}

QString NumberInput::pasted(const QString &text, Quantity quantity)
{
    const QString number = pasted(text, true);
    // The word behind it, and the pounds behind stones
    static const QRegularExpression unit(QStringLiteral("^\\s*(\\p{L})\\p{L}*\\.?(?:\\s*(\\d+))?"), unicode);
    // In "12 st 4 lb" the figures end behind 12, which leaves "s" and "4" to be captured.
    const QRegularExpressionMatch match = unit.match(text.mid(figures().match(text).capturedEnd()));
    const QString named = number + accepted(number, match.captured(1), quantity);
    return named + accepted(named, match.captured(2), quantity);
}

QString NumberInput::pasted(const QString &text, bool decimals)
{
    static const QRegularExpression groups(QStringLiteral("['’\\s]"), unicode);
    QString number = figures().match(text).captured();
    number.remove(groups);
    // The last separator parts the decimals, unless it groups thousands: it comes more than once, or it is
    // the region's own and three digits follow.
    qsizetype point = std::max(number.lastIndexOf(u'.'), number.lastIndexOf(u','));
    if (point >= 0) {
        const QChar separator = number[point];
        const QString group = UserLocale::current().groupSeparator();
        // Four is the separator with three digits: where the comma groups, "1,234" is 1234,
        // elsewhere it is 1.234. "1.234.567" is grouped in any region.
        if (number.count(separator) > 1 || (group == separator && number.size() - point == 4))
            point = -1;
    }
    const QString whole = point < 0 ? number : number.left(point);
    const QString fraction = point < 0 || !decimals ? QString() : u'.' + number.mid(point + 1);
    return accepted({}, QString(whole).remove(u'.').remove(u','), false) + accepted({}, fraction, true);
}

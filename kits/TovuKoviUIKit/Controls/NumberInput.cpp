#include "NumberInput.h"

#include "TovuUtils/Format.h"
#include "TovuUtils/UserLocale.h"

#include <QRegularExpression>
#include <cmath>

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

} // namespace

std::optional<double> NumberInput::value(const QString &input)
{
    static const QRegularExpression plain(QStringLiteral("^(?=.*[0-9])[0-9]*[.,]?[0-9]*$"));
    if (!plain.match(input).hasMatch())
        return std::nullopt;
    const double number = QString(input).replace(u',', u'.').toDouble();
    return std::isfinite(number) ? std::optional(number) : std::nullopt;
}

QString NumberInput::compactDescription(double value)
{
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
    bool separated = !decimals || separatorIn(input) >= 0;
    for (const QChar character : typed) {
        if (character.isDigit()) {
            result += QChar(u'0' + character.digitValue());
        } else if (isSeparator(character) && !separated) {
            result += character;
            separated = true;
        }
    }
    return result;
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
    static const QRegularExpression other(QStringLiteral("[(/=]"));
    return acceptedHeight({}, text.section(other, 0, 0, QString::SectionSkipEmpty));
}

QString NumberInput::pasted(const QString &text, bool decimals)
{
    // With all of Unicode's blanks: French groups with a narrow one that doesn't break.
    constexpr auto unicode = QRegularExpression::UseUnicodePropertiesOption;
    static const QRegularExpression pattern(QStringLiteral("\\d(?:[\\d.,'’\\s]*\\d)?"), unicode);
    static const QRegularExpression groups(QStringLiteral("['’\\s]"), unicode);
    QString number = pattern.match(text).captured();
    number.remove(groups);
    // The last separator parts the decimals, unless it groups thousands: it comes more than once, or it is
    // the region's own and three digits follow.
    qsizetype point = std::max(number.lastIndexOf(u'.'), number.lastIndexOf(u','));
    if (point >= 0) {
        const QChar separator = number[point];
        const QString group = UserLocale::current().groupSeparator();
        if (number.count(separator) > 1 || (group == separator && number.size() - point == 4))
            point = -1;
    }
    const QString whole = point < 0 ? number : number.left(point);
    const QString fraction = point < 0 || !decimals ? QString() : u'.' + number.mid(point + 1);
    return accepted({}, QString(whole).remove(u'.').remove(u','), false) + accepted({}, fraction, true);
}

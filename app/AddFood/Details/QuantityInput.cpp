/*
 * Keeps the typed text as the single source of truth and reads a number from it on demand. The
 * keys append to or shorten the text within a length limit, and keep it to one comma or slash at
 * most. begins() holds what the keys share: it tells whether the text is to be replaced, and ends
 * that state. parsedValue() accepts half-typed text and answers none until it makes a positive
 * number.
 */
#include "QuantityInput.h"

#include "TovuKoviUIKit/Controls/NumberInput.h"

#include <QRegularExpression>
#include <QStringList>
#include <algorithm>
#include <cmath>

namespace {

constexpr int longestText = 7;

// An empty optional is never above 0, so text that isn't a number and zero both come out as none.
std::optional<double> positiveNumber(const QString &text)
{
    const auto value = NumberInput::value(text);
    return value > 0 ? value : std::nullopt;
}

} // namespace

QuantityInput::QuantityInput(double quantity) : isPristine(true)
{
    if (quantity == std::round(quantity)) {
        text = QString::number(quantity, 'f', 0);
        return;
    }
    text = QString::number(quantity, 'f', 2);
    while (text.endsWith(QLatin1Char('0')))
        text.chop(1);
    // Zeros are chopped only up to the point, so 100.001 goes "100.00", "100.", "100" and keeps
    // its own zeros.
    if (text.endsWith(QLatin1Char('.')))
        text.chop(1);
    text.replace(QLatin1Char('.'), QLatin1Char(','));
}

std::optional<double> QuantityInput::parsedValue() const
{
    // A blank parts a number from its fraction, or thousands.
    static const QRegularExpression thousands(QStringLiteral("^(\\d+) (\\d{3}(?:,\\d*)?)$"));
    if (!text.contains(QLatin1Char('/')))
        return positiveNumber(text.trimmed().replace(thousands, QStringLiteral("\\1\\2")));
    const qsizetype blank = text.indexOf(QLatin1Char(' '));
    // Without a blank the whole part is 0 and the fraction starts at the first character: "3/4" is
    // 0.75. In "1 1/2" the whole part is 1 and "1/2" remains, which gives 1.5.
    const auto whole = blank < 0 ? 0 : NumberInput::value(text.left(blank));
    const QStringList parts = text.mid(blank + 1).split(QLatin1Char('/'), Qt::SkipEmptyParts);
    if (!whole || parts.size() != 2)
        return std::nullopt;
    const auto numerator = positiveNumber(parts.first());
    // A denominator of 0 counts as none, so "3/0" never reaches the division.
    const auto denominator = positiveNumber(parts.last());
    return numerator && denominator ? std::optional(*whole + *numerator / *denominator) : std::nullopt;
}

// Whether the next key begins anew.
bool QuantityInput::begins()
{
    // Taken before the return, because || would skip it when the text is selected and leave
    // isPristine set for the next key.
    const bool wasPristine = std::exchange(isPristine, false);
    return std::exchange(isSelected, false) || wasPristine;
}

void QuantityInput::appendDigit(int digit)
{
    if (digit < 0 || digit > 9)
        return;
    if (begins())
        text.clear();
    if (text.size() >= longestText)
        return;
    // A lone zero gives way, so 0 and 5 make "5", while "0," goes on to "0,5".
    if (text == QLatin1StringView("0"))
        text.clear();
    text += QString::number(digit);
}

void QuantityInput::appendSeparator(QChar separator)
{
    const bool isBlank = separator == QLatin1Char(' ');
    if (isBlank && (isPristine || isSelected || text.contains(separator)))
        return;
    if (begins())
        text = QStringLiteral("0");
    const bool hasSeparator = text.contains(QLatin1Char(',')) || text.contains(QLatin1Char('/'));
    if (!isBlank && text.endsWith(QLatin1Char(' '))) // "1 / 2"
        text.chop(1);
    if (text.size() < longestText && !hasSeparator && !text.isEmpty())
        text += separator;
}

bool QuantityInput::appendFraction(QChar fraction)
{
    // "½" decomposes into 1, the fraction slash U+2044 and 2. Other characters don't give two
    // parts.
    const QStringList parts = fraction.decomposition().split(QChar(0x2044));
    if (parts.size() != 2 || parts.last().isEmpty())
        return false;
    if (begins())
        text.clear();
    const QString written = parts.join(QLatin1Char('/'));
    const bool goesOn = !text.isEmpty() && !text.endsWith(QLatin1Char(' '));
    const QString added = goesOn ? QLatin1Char(' ') + written : written;
    // A fraction may follow whole digits or a blank: "1" becomes "1 1/2", but "1,5" stays as it
    // is. The answer is true even then, since it only tells that the character was a fraction.
    const bool isWhole = std::all_of(text.begin(), text.end(), [](QChar c) { return c.isDigit(); });
    if ((isWhole || !goesOn) && text.size() + added.size() <= longestText)
        text += added;
    return true;
}

void QuantityInput::deleteLast()
{
    isPristine = false;
    // A selection goes as a whole. A pristine quantity loses just its last character, and the next
    // digit is added to what is left.
    text.chop(std::exchange(isSelected, false) ? text.size() : 1);
}

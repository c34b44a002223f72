#include "QuantityInput.h"

#include "TovuKoviUIKit/Controls/NumberInput.h"

#include <QStringList>
#include <cmath>

namespace {

constexpr int longestText = 7;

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
    if (text.endsWith(QLatin1Char('.')))
        text.chop(1);
    text.replace(QLatin1Char('.'), QLatin1Char(','));
}

std::optional<double> QuantityInput::parsedValue() const
{
    if (!text.contains(QLatin1Char('/')))
        return positiveNumber(text);
    const QStringList parts = text.split(QLatin1Char('/'), Qt::SkipEmptyParts);
    if (parts.size() != 2)
        return std::nullopt;
    const auto numerator = positiveNumber(parts.first());
    const auto denominator = positiveNumber(parts.last());
    return numerator && denominator ? std::optional(*numerator / *denominator) : std::nullopt;
}

void QuantityInput::appendDigit(int digit)
{
    if (digit < 0 || digit > 9)
        return;
    if (std::exchange(isPristine, false))
        text.clear();
    if (text.size() >= longestText)
        return;
    if (text == QLatin1StringView("0"))
        text.clear();
    text += QString::number(digit);
}

void QuantityInput::appendSeparator(QChar separator)
{
    if (std::exchange(isPristine, false))
        text = QStringLiteral("0");
    const bool hasSeparator = text.contains(QLatin1Char(',')) || text.contains(QLatin1Char('/'));
    if (text.size() < longestText && !hasSeparator && !text.isEmpty())
        text += separator;
}

void QuantityInput::deleteLast()
{
    isPristine = false;
    text.chop(1);
}

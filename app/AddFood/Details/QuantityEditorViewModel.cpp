#include "QuantityEditorViewModel.h"

#include "TovuUtils/UserLocale.h"

#include <cmath>

void QuantityEditorViewModel::start(const QVariantList &servings, const QVariant &serving, double quantity)
{
    m_servings.clear();
    for (const QVariant &value : servings)
        m_servings.append(value.value<FoodServing>());
    m_serving =
        serving.canConvert<FoodServing>() ? std::optional(serving.value<FoodServing>()) : std::nullopt;
    m_input = QuantityInput(quantity);
    Q_EMIT started();
    Q_EMIT changed();
}

QString QuantityEditorViewModel::decimalPoint()
{
    return UserLocale::current().decimalPoint();
}

QString QuantityEditorViewModel::text() const
{
    return QString(m_input.text).replace(QLatin1Char(','), decimalPoint());
}

QString QuantityEditorViewModel::unitText() const
{
    if (!m_serving)
        return {};
    const FoodAmount amount = m_serving->amount(m_input.parsedValue().value_or(1));
    const bool saysMore = !amount.portionText().isEmpty() && !amount.measuredText().isEmpty();
    return saysMore ? amount.servingName() + QStringLiteral(" · ") + amount.measuredText()
                    : amount.servingName();
}

QStringList QuantityEditorViewModel::servingNames() const
{
    QStringList names;
    for (const FoodServing &serving : m_servings)
        names.append(serving.amount().servingName());
    return names;
}

QString QuantityEditorViewModel::chosenName() const
{
    return m_serving ? m_serving->amount().servingName() : QString();
}

void QuantityEditorViewModel::appendDigit(int digit)
{
    QuantityInput input = m_input;
    input.appendDigit(digit);
    set(input, m_serving);
}

void QuantityEditorViewModel::appendSeparator(const QString &separator)
{
    QuantityInput input = m_input;
    input.appendSeparator(separator.front());
    set(input, m_serving);
}

void QuantityEditorViewModel::deleteLast()
{
    QuantityInput input = m_input;
    input.deleteLast();
    set(input, m_serving);
}

void QuantityEditorViewModel::selectServing(int index)
{
    if (index < 0 || index >= m_servings.size())
        return;
    const FoodServing serving = m_servings.at(index);
    const double usual = serving.isWeighed() ? serving.servingAmount : 1;
    set(QuantityInput(converted(serving).value_or(usual)), serving);
}

void QuantityEditorViewModel::confirm()
{
    if (canConfirm())
        Q_EMIT confirmed(QVariant::fromValue(*m_serving), *m_input.parsedValue());
}

void QuantityEditorViewModel::set(const QuantityInput &input, const std::optional<FoodServing> &serving)
{
    const bool isNew = input.parsedValue() != m_input.parsedValue() || serving != m_serving;
    m_input = input;
    m_serving = serving;
    Q_EMIT changed();
    if (isNew && canConfirm())
        Q_EMIT quantityChanged(QVariant::fromValue(*m_serving), *m_input.parsedValue());
}

// The same grams or millilitres in the other serving.
std::optional<double> QuantityEditorViewModel::converted(const FoodServing &serving) const
{
    const auto quantity = m_input.parsedValue();
    if (!m_serving || !quantity || !serving.servingUnit || serving.servingUnit != m_serving->servingUnit ||
        m_serving->servingAmount <= 0 || serving.servingAmount <= 0)
        return std::nullopt;
    const double amount = m_serving->servingAmount * m_serving->multiplier(*quantity);
    const double result =
        serving.isWeighed() ? std::round(amount) : std::round(amount / serving.servingAmount * 100) / 100;
    return result > 0 ? std::optional(result) : std::nullopt;
}

/*
 * Turns typed keys into a quantity of a serving and asks back before it accepts an unlikely
 * amount. start() sets the servings and the first quantity. Digits, separators, fractions and
 * deletions change a copy of the input and pass it to set(), which stores it and tells listeners.
 * Letters pick a serving by its name. confirm() ends in confirmed() or in a question.
 */
#include "QuantityEditorViewModel.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/UserLocale.h"

#include <QCoreApplication>
#include <algorithm>
#include <cmath>

void QuantityEditorViewModel::start(const QVariantList &servings, const QVariant &serving, double quantity)
{
    m_servings.clear();
    for (const QVariant &value : servings)
        m_servings.append(value.value<FoodServing>());
    // An invalid QVariant or one of another type means that no serving is selected.
    m_serving =
        serving.canConvert<FoodServing>() ? std::optional(serving.value<FoodServing>()) : std::nullopt;
    m_input = QuantityInput(quantity);
    m_question.clear();
    Q_EMIT started();
    Q_EMIT changed();
}

QString QuantityEditorViewModel::decimalPoint()
{
    return UserLocale::current().decimalPoint();
}

QString QuantityEditorViewModel::text() const
{
    // The input keeps a comma whatever the locale; it is swapped just for display, so "1,5" reads
    // "1.5" where a point is usual.
    return QString(m_input.text).replace(QLatin1Char(','), decimalPoint());
}

QString QuantityEditorViewModel::unitText() const
{
    if (!m_serving)
        return {};
    // While the input has no value, the unit is worded as for 1.
    const FoodAmount amount = m_serving->amount(m_input.parsedValue().value_or(1));
    const bool saysMore = !amount.portionText().isEmpty() && !amount.measuredText().isEmpty();
    return saysMore ? amount.servingName() + QStringLiteral(" · ") + amount.measuredText()
                    : amount.servingName();
}

QString QuantityEditorViewModel::spokenText() const
{
    if (!m_serving)
        return text();
    const auto quantity = m_input.parsedValue();
    const QString amount = text() + u' ' + m_serving->amount(quantity.value_or(1)).servingName();
    // The energy is left out as long as the input can't be read as a number.
    return quantity ? amount + QStringLiteral(", ") +
                          Units::energyMeasurementText(m_serving->calories * m_serving->multiplier(*quantity))
                    : amount;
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
    // Works on a copy, because set() compares it with the old m_input to see whether the quantity
    // is new.
    QuantityInput input = m_input;
    input.appendDigit(digit);
    set(input, m_serving);
}

void QuantityEditorViewModel::appendSeparator(const QString &separator)
{
    QuantityInput input = m_input;
    // The text must not be empty, as its first character is read unchecked.
    input.appendSeparator(separator.front());
    set(input, m_serving);
}

bool QuantityEditorViewModel::appendFraction(const QString &fraction)
{
    QuantityInput input = m_input;
    // A longer text is turned down before it is tried; false tells the caller that the input is
    // unchanged.
    const bool isFraction = fraction.size() == 1 && input.appendFraction(fraction.front());
    if (isFraction)
        set(input, m_serving);
    return isFraction;
}

void QuantityEditorViewModel::selectAll()
{
    // Doesn't go through set(): the value is the same, so a pending question stays and
    // quantityChanged() isn't emitted.
    m_input.isSelected = true;
    Q_EMIT changed();
}

void QuantityEditorViewModel::deleteLast()
{
    QuantityInput input = m_input;
    input.deleteLast();
    set(input, m_serving);
}

bool QuantityEditorViewModel::appendLetter(const QString &letter)
{
    const auto begins = [](const FoodServing &serving, const QString &letters) {
        return serving.amount().servingName().startsWith(letters, Qt::CaseInsensitive) ||
               serving.measurementDescription.value_or(QString()).startsWith(letters, Qt::CaseInsensitive);
    };
    // What doesn't go on with the word before begins another.
    for (const QString &letters : {m_letters + letter, letter}) {
        // "g" is the gram, not the glass.
        auto found = std::find_if(m_servings.begin(), m_servings.end(), [&letters](const FoodServing &one) {
            return one.measurementDescription.value_or(QString()).compare(letters, Qt::CaseInsensitive) == 0;
        });
        // An exact description wins over a name that merely begins with the letters, so this
        // search runs second.
        if (found == m_servings.end())
            found = std::find_if(m_servings.begin(), m_servings.end(),
                                 [&](const FoodServing &one) { return begins(one, letters); });
        if (found == m_servings.end())
            continue;
        // A number that was typed is meant in this unit; the one from the beginning is the same amount in it.
        if (m_input.isPristine)
            selectServing(int(found - m_servings.begin()));
        else
            set(m_input, *found);
        // Has to follow the selection, since set() clears m_letters. After "g", an "l" is thus
        // looked up as "gl" first and alone only if that fails.
        m_letters = letters;
        return true;
    }
    return false;
}

void QuantityEditorViewModel::selectServing(int index)
{
    if (index < 0 || index >= m_servings.size())
        return;
    const FoodServing serving = m_servings.at(index);
    // Used when the amount can't be converted: the whole amount of a weighed serving, else one
    // serving.
    const double usual = serving.isWeighed() ? serving.servingAmount : 1;
    set(QuantityInput(converted(serving).value_or(usual)), serving);
}

void QuantityEditorViewModel::confirm()
{
    if (!canConfirm())
        return;
    const double multiplier = m_serving->multiplier(*m_input.parsedValue());
    const double calories = m_serving->calories * multiplier;
    const double grams = m_serving->servingAmount * multiplier; // or millilitres
    const bool isPossible = canBeEaten(calories) && canBeEaten(grams);
    const bool isUsual = calories <= 5000 && grams <= 3000;
    // An unusual amount passes on the second call, when the question has been put. For 3500 g the
    // first call asks and the next one confirms, if it is possible at all; an impossible amount is
    // never confirmed. set() clears the question, so changed input is asked about again.
    if (isPossible && (isUsual || !m_question.isEmpty()))
        return Q_EMIT confirmed(QVariant::fromValue(*m_serving), *m_input.parsedValue());
    const QString measured = m_serving->amount(multiplier).measuredText();
    const QString energy = Units::energyMeasurementText(calories);
    m_question = (isPossible ? qtTrId("quantity_doubt") : qtTrId("quantity_impossible"))
                     .arg(measured.isEmpty() ? energy : QStringLiteral("%1 (%2)").arg(measured, energy));
    Q_EMIT changed();
}

void QuantityEditorViewModel::set(const QuantityInput &input, const std::optional<FoodServing> &serving)
{
    // Has to be worked out before the members are overwritten. It keeps quantityChanged() from
    // repeating when only the way of writing the number differs.
    const bool isNew = input.parsedValue() != m_input.parsedValue() || serving != m_serving;
    m_input = input;
    m_serving = serving;
    m_letters.clear();
    m_question.clear();
    Q_EMIT changed();
    if (isNew && canConfirm())
        Q_EMIT quantityChanged(QVariant::fromValue(*m_serving), *m_input.parsedValue());
}

// The same grams or millilitres in the other serving.
std::optional<double> QuantityEditorViewModel::converted(const FoodServing &serving) const
{
    const auto quantity = m_input.parsedValue();
    // Needs the same unit on both sides, as grams don't convert to millilitres, and amounts above
    // 0, since one of them is divided by.
    if (!m_serving || !quantity || !serving.servingUnit || serving.servingUnit != m_serving->servingUnit ||
        m_serving->servingAmount <= 0 || serving.servingAmount <= 0)
        return std::nullopt;
    // Two servings of 30 g make 60 g: that is 60 in a weighed serving, and 60 / 70, rounded to
    // 0.86, in one of 70 g.
    const double amount = m_serving->servingAmount * m_serving->multiplier(*quantity);
    const double result =
        serving.isWeighed() ? std::round(amount) : std::round(amount / serving.servingAmount * 100) / 100;
    // A small amount may round to 0, such as 0.4 g; selectServing() then falls back to the usual
    // quantity.
    return result > 0 ? std::optional(result) : std::nullopt;
}

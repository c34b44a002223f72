/*
 * Keeps an amount of water in litres beside the text of the input field, and writes it to the
 * day's record. The buttons go through step(), which sets the amount and rewrites the text; typing
 * goes through updateInput(), which keeps the text and derives the amount. isMeant() raises a
 * doubt about large amounts, and log() does the writing.
 */
#include "AddWaterViewModel.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Controls/NumberInput.h"
#include "TovuUtils/DayTitle.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

namespace {

double litersPerUnit()
{
    // Metric input counts in millilitres: 250 typed is 0.25 litres.
    return MeasurementPreferences::usesMetricVolume() ? 0.001 : 1 / Units::litersToFluidOunces(1);
}

QString withMinusSign(QString number)
{
    return number.replace(u'-', QChar(0x2212));
}

} // namespace

AddWaterViewModel::AddWaterViewModel(QObject *parent) : QObject(parent)
{
    // The title is worded relative to a day, so it is read again when the day turns.
    connect(&Clock::shared(), &Clock::dayChanged, this, &AddWaterViewModel::dateChanged);
}

QString AddWaterViewModel::goalText() const
{
    return Units::volumeText(HealthKitManager::shared().targetsOn(day()).water);
}

QString AddWaterViewModel::amountText() const
{
    return withMinusSign(Units::volumeText(m_amount, false));
}

QString AddWaterViewModel::glassesText() const
{
    const double glasses = std::round(m_amount / DailyFacts::litersInAGlass * 10) / 10;
    // The plural form follows the size without its sign, so -1 is worded like 1.
    return qtTrId("water.glasses", Format::pluralNumber(std::abs(glasses)))
        .arg(withMinusSign(Format::decimalText(glasses, 1)));
}

QString AddWaterViewModel::unitText()
{
    return MeasurementPreferences::volumeUnitSymbol();
}

void AddWaterViewModel::setAmount(double liters)
{
    if (liters == m_amount)
        return;
    m_amount = liters;
    // A question holds for one amount only; a new amount has to be doubted afresh.
    m_question.clear();
    Q_EMIT amountChanged();
}

void AddWaterViewModel::setInput(const QString &input)
{
    if (input == m_input)
        return;
    m_input = input;
    Q_EMIT inputChanged();
}

void AddWaterViewModel::step(double liters)
{
    // Takes back no more than was logged: with 0.3 logged and -0.2 set, a step of -0.25 stops at
    // -0.3.
    setAmount(std::max(-loggedWater(), m_amount + liters));
    const double shown = m_amount / litersPerUnit();
    const double steps = MeasurementPreferences::usesMetricVolume() ? 1 : 10;
    // Whole units in metric, tenths otherwise: 8.46 becomes 84.6, then 85, then 8.5.
    const double rounded = std::round(shown * steps) / steps;
    setInput(m_amount != 0 ? NumberInput::compactDescription(rounded) : QString());
}

QDate AddWaterViewModel::day() const
{
    return m_date.isValid() ? m_date : HealthKitManager::shared().selectedDate();
}

QString AddWaterViewModel::title() const
{
    return titleWithDay(qtTrId("Log Water"), day());
}

double AddWaterViewModel::loggedWater() const
{
    // A day without a readable value counts as 0, so nothing can be taken back from it.
    return HealthKitHistory::shared().water(day()).value_or(0);
}

void AddWaterViewModel::increment()
{
    step(DailyFacts::litersInAGlass);
}

void AddWaterViewModel::decrement()
{
    step(-DailyFacts::litersInAGlass);
}

void AddWaterViewModel::beginInput()
{
    // Clears only the text; the amount stays until something is typed or stepped.
    setInput({});
}

void AddWaterViewModel::updateInput(const QString &text)
{
    setInput(text);
    const bool takesAway = text.startsWith(u'-');
    const double unit = litersPerUnit();
    // The bool serves as an offset of 0 or 1 and so skips the minus sign. Text without a number,
    // such as a lone "-", gives 0.
    const double liters =
        NumberInput::value(text.mid(takesAway), NumberInput::Quantity::Volume, unit).value_or(0) * unit;
    setAmount(takesAway ? std::max(-loggedWater(), -liters) : liters);
}

bool AddWaterViewModel::isMeant()
{
    constexpr double mostAtOnce = 3; // litres, as of any food
    // At 3.5 litres the first call sets the question and returns false, the second finds it and
    // returns true. Exactly 3 passes at once, as do negative amounts.
    if (m_amount <= mostAtOnce || !m_question.isEmpty())
        return true;
    m_question = qtTrId("quantity_doubt").arg(Units::volumeText(m_amount));
    Q_EMIT amountChanged();
    return false;
}

bool AddWaterViewModel::log()
{
    if (m_isLogged || m_amount == 0)
        return true;
    // The direction goes in as a flag and the amount without sign. After a failure m_isLogged
    // stays false, so log() can be tried again; after success it writes no second time.
    m_isLogged = HealthKitWriter::shared().changeWater(day(), m_amount > 0, std::abs(m_amount)).has_value();
    return m_isLogged;
}

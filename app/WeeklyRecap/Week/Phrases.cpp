/*
 * Turns the week's numbers, days and weights into short texts and a few averages. The RecapContext
 * methods follow the region and units of the context, so one value can read differently in two
 * contexts. Energies come in as kilocalories and weights as kilograms, and are converted just
 * before they are written.
 */
#include "Phrases.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

#include <cmath>

using namespace WeeklyRecap;

QString WeeklyRecap::percentText(double percent)
{
    // What follows the point is cut, not rounded: 28.9 becomes 0.28.
    return Format::percentText(std::trunc(percent) / 100);
}

QString WeeklyRecap::sentence(const QString &text)
{
    QString result = text;
    // Bold text has its first letter after the two asterisks. Empty text, or nothing but the
    // asterisks, stays as it is.
    const qsizetype first = text.startsWith(QLatin1String("**")) ? 2 : 0;
    if (first < text.size())
        result[first] = text[first].toUpper();
    return result;
}

QString WeeklyRecap::sentences(const QStringList &texts)
{
    QStringList result;
    for (const QString &text : texts) {
        if (!text.isEmpty())
            result.append(sentence(text));
    }
    return result.join(u' ');
}

QList<int> WeeklyRecap::indices(const QList<IndexedDay> &days)
{
    QList<int> result;
    for (const IndexedDay &day : days)
        result.append(day.i);
    return result;
}

double WeeklyRecap::meanKcal(const QList<IndexedDay> &days)
{
    double sum = 0;
    for (const IndexedDay &day : days)
        sum += day.d.kcal;
    return days.isEmpty() ? 0 : sum / double(days.size());
}

int WeeklyRecap::walkMinutes(double averageSteps)
{
    // Counts 100 steps a minute and rounds to five minutes: 7,400 steps lack 2,600, so 26 minutes
    // become 25. It is never under 5, even beyond 10,000 steps.
    return std::max(int(std::round((10000 - averageSteps) / 100 / 5)) * 5, 5);
}

QString RecapContext::dayName(int index) const
{
    return Dates::text(input.weekStart.addDays(index), QStringLiteral("EEEE"));
}

QString RecapContext::dayList(const QList<int> &days) const
{
    if (days.size() == 7)
        return qtTrId("recap.days.all");
    QStringList names;
    for (int day : days)
        names.append(dayName(day));
    return Format::joined(names, QStringLiteral(", "), qtTrId("recap.days.and"));
}

bool RecapContext::isWeekend(int index) const
{
    // Index 0 is the first day of the week, so the weekend is 0 and 6 in the US, 5 and 6
    // elsewhere.
    return index == 6 || index == (region == Region::us ? 0 : 5);
}

double RecapContext::energyValue(double kcal) const
{
    const bool inKilojoules = energyUnit == MeasurementPreferences::EnergyUnit::Kilojoules;
    return inKilojoules ? kcal * MeasurementPreferences::kilojoulesPerKilocalorie : kcal;
}

QString RecapContext::energyNumber(double kcal, int step) const
{
    // The step counts in the shown unit, since rounding comes after the conversion, and must not
    // be 0.
    return wholeNumberText(std::round(energyValue(kcal) / step) * step);
}

QString RecapContext::energyText(double kcal, int step) const
{
    return energyNumber(kcal, step) + u' ' + MeasurementPreferences::energyUnitSymbol(energyUnit);
}

QString RecapContext::goalWeightText(double kilograms) const
{
    const bool inPounds = weightUnit == MeasurementPreferences::WeightUnit::Pounds;
    return Format::decimalText(inPounds ? Units::kilogramsToPounds(kilograms) : kilograms, 1) + u' ' +
           MeasurementPreferences::symbol(weightUnit);
}

MacroTargets RecapContext::macroTargets() const
{
    if (input.macros)
        return *input.macros;
    return input.weight.goal == WeightGoal::loss ? MacroTargets{30, 40, 30} : MacroTargets{25, 50, 25};
}

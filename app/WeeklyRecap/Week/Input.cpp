#include "Input.h"

#include "TovuKoviKit/Units/Units.h"

#include <QLocale>
#include <algorithm>
#include <cmath>

namespace {

using WeightUnit = MeasurementPreferences::WeightUnit;

double converted(double kilograms, WeightUnit unit)
{
    return unit == WeightUnit::Pounds ? Units::kilogramsToPounds(kilograms) : kilograms;
}

} // namespace

QString WeeklyRecap::wholeNumberText(double value)
{
    static const QLocale locale(QLocale::English, QLocale::UnitedStates);
    return locale.toString(qint64(std::llround(value)));
}

QString WeeklyRecap::signedOneDecimalText(double value)
{
    const QString sign = value > 0.04 ? QStringLiteral("+") : value < -0.04 ? QStringLiteral("−") : QString();
    return sign + QString::number(std::abs(value), 'f', 1);
}

QString WeeklyRecap::weightText(double kilograms, WeightUnit unit)
{
    return QString::number(converted(kilograms, unit), 'f', 1) + u' ' + MeasurementPreferences::symbol(unit);
}

QString WeeklyRecap::signedWeightText(double kilograms, WeightUnit unit)
{
    return signedOneDecimalText(converted(kilograms, unit)) + u' ' + MeasurementPreferences::symbol(unit);
}

std::optional<double> WeeklyRecap::fourWeekChange(const QList<WeightPoint> &history,
                                                  const WeightPoint &current)
{
    const auto earlier = std::find_if(history.begin(), history.end(), [&](const WeightPoint &point) {
        return point.t >= current.t - 35 && point.t <= current.t - 21;
    });
    if (earlier == history.end())
        return {};
    return current.v - earlier->v;
}

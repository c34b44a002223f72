#include "FoodAmount.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <QCoreApplication>
#include <cmath>

QString FoodAmount::servingName() const
{
    if (serving == QLatin1StringView("ml"))
        return MeasurementPreferences::symbol(MeasurementPreferences::VolumeUnit::Milliliters);
    if (isVolume && serving == QLatin1StringView("oz"))
        return MeasurementPreferences::symbol(MeasurementPreferences::VolumeUnit::FluidOunces);
    const QByteArray key = "portion." + serving.toUtf8();
    const QString name = qtTrId(key.constData(), Format::pluralNumber(count));
    return name == QString::fromUtf8(key) ? serving : name;
}

bool FoodAmount::isBareUnit() const
{
    return servingAmount > 0 && (serving == QLatin1StringView("g") || serving == QLatin1StringView("ml") ||
                                 serving == QLatin1StringView("oz"));
}

QString FoodAmount::portionText() const
{
    if (isBareUnit())
        return {};
    const QString number = Format::decimalText(count, 2);
    return serving.isEmpty() ? number : number + QLatin1Char(' ') + servingName();
}

QString FoodAmount::measuredText() const
{
    // Foods whose portion was never weighed have an amount of 1.
    if (servingAmount <= 1 && !isBareUnit())
        return {};
    double amount = servingAmount * count; // in grams or millilitres
    // Nobody counts tenths of a gram in a sandwich, nor of an ounce in a glass. What somebody typed stays as
    // it was typed, and ounces come to whole grams.
    const bool isMetric =
        isVolume ? MeasurementPreferences::usesMetricVolume() : MeasurementPreferences::usesMetricWeight();
    const double ounces = Units::litersToFluidOunces(amount / 1000);
    if (isMetric && amount >= 10 && (!isBareUnit() || serving == QLatin1StringView("oz")))
        amount = std::round(amount);
    else if (!isMetric && isVolume && !isBareUnit() && ounces >= 3)
        amount *= std::round(ounces * 2) / 2 / ounces;
    return isVolume ? Units::volumeText(amount / 1000) : Units::weightText(amount / 1000);
}

QString FoodAmount::text() const
{
    const QString portion = portionText();
    const QString measured = measuredText();
    if (portion.isEmpty() || measured.isEmpty())
        return portion + measured;
    return portion + QStringLiteral(" (") + measured + QLatin1Char(')');
}

/*
 * Keeps one choice out of two for each kind of quantity and gives back the regional default where
 * nothing usable is stored. Getters look up the stored text through read(), and setters store it
 * through write(), which then tells listeners. Nothing is cached here, so a getter asks the
 * settings each time. The symbol functions touch no setting and depend on their argument alone.
 */
#include "MeasurementPreferences.h"

#include "TovuUtils/Format.h"
#include "TovuUtils/UserLocale.h"

#include "system/Storage/Settings.h"

#include <algorithm>

namespace {

// Position i in both arrays belongs to the enum value i, so their order must follow the enums in
// the header. The stored texts are what settings hold: rename one, and a choice made earlier is no
// longer recognised and falls back to the region.
struct Kind
{
    const char *key;
    std::array<const char *, 2> stored;
    std::array<const char *, 2> symbols;
};

constexpr Kind weight{"measurementPreferences.weight", {"kilograms", "pounds"}, {"kg", "lbs"}};
constexpr Kind height{"measurementPreferences.height", {"centimeters", "feetInches"}, {"cm", "ft in"}};
constexpr Kind volume{"measurementPreferences.volume", {"milliliters", "fluidOunces"}, {"mL", "fl oz"}};
constexpr Kind distance{"measurementPreferences.distance", {"kilometers", "miles"}, {"km", "mi"}};
constexpr Kind energy{"measurementPreferences.energy", {"kilocalories", "kilojoules"}, {"kcal", "kJ"}};

template<class Unit>
Unit read(const Kind &kind, Unit otherwise)
{
    const QString text = Settings::shared().value(QLatin1String(kind.key)).toString();
    // The position found becomes the enum value: "pounds" is at 1, thus WeightUnit::Pounds. A
    // missing or unknown text matches nothing and yields the default.
    const auto found = std::find(kind.stored.begin(), kind.stored.end(), text);
    return found == kind.stored.end() ? otherwise : Unit(found - kind.stored.begin());
}

template<class Unit>
bool write(const Kind &kind, Unit unit)
{
    const bool stored =
        Settings::shared().set(QLatin1String(kind.key), QString::fromLatin1(kind.stored.at(size_t(unit))));
    // Sent after the setting is written, since listeners call the getters again at once.
    Q_EMIT MeasurementPreferences::shared().changed();
    return stored;
}

// The British weigh and measure in metric units, but drive in miles.
template<class Unit>
Unit regionalUnit()
{
    // Unit(0) must be the metric one for this to work, and the British imperial system lands
    // there, too.
    return UserLocale::measurementSystem() == QLocale::ImperialUSSystem ? Unit(1) : Unit(0);
}

} // namespace

MeasurementPreferences &MeasurementPreferences::shared()
{
    static MeasurementPreferences preferences;
    return preferences;
}

MeasurementPreferences::WeightUnit MeasurementPreferences::weightUnit()
{
    return read(weight, regionalUnit<WeightUnit>());
}

MeasurementPreferences::HeightUnit MeasurementPreferences::heightUnit()
{
    return read(height, regionalUnit<HeightUnit>());
}

MeasurementPreferences::VolumeUnit MeasurementPreferences::volumeUnit()
{
    return read(volume, regionalUnit<VolumeUnit>());
}

MeasurementPreferences::DistanceUnit MeasurementPreferences::distanceUnit()
{
    // Asks for metric rather than for the American system, so that both imperial systems give
    // miles.
    const bool metric = UserLocale::measurementSystem() == QLocale::MetricSystem;
    return read(distance, metric ? DistanceUnit::Kilometers : DistanceUnit::Miles);
}

MeasurementPreferences::EnergyUnit MeasurementPreferences::energyUnit()
{
    // Both energy units are used in metric regions, so the region decides here, not the
    // measurement system.
    const QString region = UserLocale::region();
    const bool joules = region == QLatin1String("AU") || region == QLatin1String("NZ");
    return read(energy, joules ? EnergyUnit::Kilojoules : EnergyUnit::Kilocalories);
}

bool MeasurementPreferences::setWeightUnit(WeightUnit unit)
{
    return write(weight, unit);
}

bool MeasurementPreferences::setHeightUnit(HeightUnit unit)
{
    return write(height, unit);
}

bool MeasurementPreferences::setVolumeUnit(VolumeUnit unit)
{
    return write(volume, unit);
}

bool MeasurementPreferences::setDistanceUnit(DistanceUnit unit)
{
    return write(distance, unit);
}

bool MeasurementPreferences::setEnergyUnit(EnergyUnit unit)
{
    return write(energy, unit);
}

double MeasurementPreferences::energyValue(double kilocalories)
{
    return usesKilojoules() ? kilocalories * kilojoulesPerKilocalorie : kilocalories;
}

QString MeasurementPreferences::symbol(WeightUnit unit)
{
    // at() throws for a number cast from outside the enum, where [] would read past the array.
    return QString::fromLatin1(weight.symbols.at(size_t(unit)));
}

QString MeasurementPreferences::symbol(HeightUnit unit)
{
    return QString::fromLatin1(height.symbols.at(size_t(unit)));
}

QString MeasurementPreferences::symbol(VolumeUnit unit)
{
    return QString::fromLatin1(volume.symbols.at(size_t(unit)));
}

QString MeasurementPreferences::symbol(DistanceUnit unit)
{
    return QString::fromLatin1(distance.symbols.at(size_t(unit)));
}

QString MeasurementPreferences::symbol(EnergyUnit unit)
{
    return QString::fromLatin1(energy.symbols.at(size_t(unit)));
}

QString MeasurementPreferences::energyUnitSymbol(EnergyUnit unit)
{
    // Formats a zero and strips digits and spaces, so "0 Cal" leaves "Cal" and the name is the one
    // energy texts use.
    QString text = unit == EnergyUnit::Kilojoules ? Format::kilojoulesText(0) : Format::kilocaloriesText(0);
    text.removeIf([](QChar character) { return character.isNumber() || character.isSpace(); });
    return text;
}

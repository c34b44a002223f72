#pragma once

#include <QObject>
#include <QString>
#include <array>

// The units the user wants to see. What was never chosen follows the region. Quantities themselves are always
// kept in kilograms, centimetres, litres, metres and kilocalories.
class MeasurementPreferences : public QObject
{
    Q_OBJECT
    Q_PROPERTY(WeightUnit weightUnit READ weightUnit WRITE setWeightUnit NOTIFY changed)
    Q_PROPERTY(HeightUnit heightUnit READ heightUnit WRITE setHeightUnit NOTIFY changed)
    Q_PROPERTY(VolumeUnit volumeUnit READ volumeUnit WRITE setVolumeUnit NOTIFY changed)
    Q_PROPERTY(DistanceUnit distanceUnit READ distanceUnit WRITE setDistanceUnit NOTIFY changed)
    Q_PROPERTY(EnergyUnit energyUnit READ energyUnit WRITE setEnergyUnit NOTIFY changed)

public:
    enum class WeightUnit { Kilograms, Pounds };
    Q_ENUM(WeightUnit)
    enum class HeightUnit { Centimeters, FeetInches };
    Q_ENUM(HeightUnit)
    enum class VolumeUnit { Milliliters, FluidOunces };
    Q_ENUM(VolumeUnit)
    enum class DistanceUnit { Kilometers, Miles };
    Q_ENUM(DistanceUnit)
    enum class EnergyUnit { Kilocalories, Kilojoules };
    Q_ENUM(EnergyUnit)

    // Both units of a kind, for pickers: the metric one first.
    template<class Unit>
    static constexpr std::array<Unit, 2> cases = {Unit(0), Unit(1)};

    static constexpr double kilojoulesPerKilocalorie = 4.184;

    // Sends changed().
    static MeasurementPreferences &shared();

    static WeightUnit weightUnit();
    static HeightUnit heightUnit();
    static VolumeUnit volumeUnit();
    static DistanceUnit distanceUnit();
    static EnergyUnit energyUnit();

    // False when the choice could not be stored; it then holds for this run only.
    static bool setWeightUnit(WeightUnit unit);
    static bool setHeightUnit(HeightUnit unit);
    static bool setVolumeUnit(VolumeUnit unit);
    static bool setDistanceUnit(DistanceUnit unit);
    static bool setEnergyUnit(EnergyUnit unit);

    static bool usesMetricWeight() { return weightUnit() == WeightUnit::Kilograms; }
    static bool usesMetricHeight() { return heightUnit() == HeightUnit::Centimeters; }
    static bool usesMetricVolume() { return volumeUnit() == VolumeUnit::Milliliters; }
    static bool usesKilometers() { return distanceUnit() == DistanceUnit::Kilometers; }
    static bool usesKilojoules() { return energyUnit() == EnergyUnit::Kilojoules; }

    // The amount in the user's energy unit.
    static double energyValue(double kilocalories);

    static QString symbol(WeightUnit unit);   // "kg", "lbs"
    static QString symbol(HeightUnit unit);   // "cm", "ft in"
    static QString symbol(VolumeUnit unit);   // "mL", "fl oz"
    static QString symbol(DistanceUnit unit); // "km", "mi"
    static QString symbol(EnergyUnit unit);   // "kcal", "kJ"

    static QString volumeUnitSymbol() { return symbol(volumeUnit()); }
    // As energy texts name it, which differs from symbol(): "Cal" in the United States.
    static QString energyUnitSymbol(EnergyUnit unit = energyUnit());

Q_SIGNALS:
    // After every choice, also of the same unit.
    void changed();

private:
    MeasurementPreferences() = default;
};

#pragma once

#include <QString>

// Quantities between the kit's units and others, and as short texts in the units the user chose
// (MeasurementPreferences). Plain numbers: TovuUtils/Format.h.
namespace Units {

double feetToCentimeters(double feet);
double kilogramsToPounds(double kilograms);
double kilogramsToOunces(double kilograms);
double poundsToKilograms(double pounds);
double litersToFluidOunces(double liters);
double metersToMiles(double meters);
double milesToMeters(double miles);

QString weightText(double kilograms, bool withUnit = true,
                   bool forceMetric = false);                   // "72.4 kg", "250 g", "176.4 lbs"
QString bodyWeightText(double kilograms, bool withUnit = true); // always with a tenth: "72.0 kg"
QString volumeText(double liters, bool withUnit = true,
                   bool forceMetric = false);              // "250 mL", "8.5 fl oz"
QString distanceText(double meters, bool withUnit = true); // "1.23 km", "0.77 mi"
QString heightText(double centimeters);                    // "180 cm", "5'11\""

// Large amounts are shortened: "1,234 Cal", "12K Cal", "3M Cal".
QString energyText(double kilocalories, bool withUnit = true);
// Never shortened: "12,345 Cal".
QString energyMeasurementText(double kilocalories, bool withUnit = true);

// The amount as it is shown, rounded in the user's unit. Sums and differences of these agree with the figures
// that stand beside them: people subtract in their heads.
double shownEnergy(double kilocalories);
double shownBodyWeight(double kilograms);

QString durationText(double seconds); // "1:05", "1h05"

} // namespace Units

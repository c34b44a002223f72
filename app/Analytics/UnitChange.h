#pragma once

#include "Event.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"

// The event for a unit that the user chose: track(unitChange(MeasurementPreferences::weightUnit())).
Event::ChangeUnit unitChange(MeasurementPreferences::WeightUnit unit);
Event::ChangeUnit unitChange(MeasurementPreferences::HeightUnit unit);
Event::ChangeUnit unitChange(MeasurementPreferences::VolumeUnit unit);
Event::ChangeUnit unitChange(MeasurementPreferences::DistanceUnit unit);
Event::ChangeUnit unitChange(MeasurementPreferences::EnergyUnit unit);

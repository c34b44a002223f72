/*
 * Makes a ChangeUnit event for each type of unit through one template, which takes the text from
 * the enumerator's own name. Renaming an enumerator therefore changes what is reported.
 */
#include "UnitChange.h"

#include <QMetaEnum>

namespace {

// The unit's name in lower-case words: "feet inches".
template<class Unit>
Event::ChangeUnit change(const char *kind, Unit unit)
{
    QString name;
    // An enumerator feetInches gives "feet inches": a capital gets a space before it unless it
    // comes first. A value without an enumerator has no key and gives an empty name.
    for (const QChar letter : QString::fromLatin1(QMetaEnum::fromType<Unit>().valueToKey(int(unit)))) {
        if (letter.isUpper() && !name.isEmpty())
            name += u' ';
        name += letter.toLower();
    }
    return {.kind = QString::fromLatin1(kind), .unit = name};
}

} // namespace

Event::ChangeUnit unitChange(MeasurementPreferences::WeightUnit unit)
{
    return change("weight", unit);
}

Event::ChangeUnit unitChange(MeasurementPreferences::HeightUnit unit)
{
    return change("height", unit);
}

Event::ChangeUnit unitChange(MeasurementPreferences::VolumeUnit unit)
{
    return change("water", unit);
}

Event::ChangeUnit unitChange(MeasurementPreferences::DistanceUnit unit)
{
    return change("length", unit);
}

Event::ChangeUnit unitChange(MeasurementPreferences::EnergyUnit unit)
{
    return change("energy", unit);
}

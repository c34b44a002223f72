#include "BodyInputs.h"

#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"

int BodyInputs::age()
{
    const std::optional<QDateTime> birthday = HealthKitPerson::shared().userAttributes().birthDate;
    return birthday ? Dates::age(birthday->date()) : 30;
}

double BodyInputs::heightCm()
{
    return HealthKitPerson::shared().userAttributes().effectiveHeight();
}

double BodyInputs::weightKg()
{
    return HealthKitPerson::shared().userAttributes().effectiveWeight();
}

bool BodyInputs::usesMetricHeight()
{
    return MeasurementPreferences::usesMetricHeight();
}

bool BodyInputs::usesMetricWeight()
{
    return MeasurementPreferences::usesMetricWeight();
}

double BodyInputs::centimeters(double value, bool isMetric)
{
    return isMetric ? value * 10 : Units::feetToCentimeters(value);
}

double BodyInputs::kilograms(double value, bool isMetric)
{
    return isMetric ? value : Units::poundsToKilograms(value);
}

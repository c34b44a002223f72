/*
 * Turns the shared health records, the user's attributes and the unit settings into the texts of a
 * card. Nothing is kept here: the getters read the shared objects at each call, and the four
 * connections only announce that the texts may differ. A logged weight goes to the user manager,
 * not into this object.
 */
#include "WeightCardViewModel.h"

#include "Managers/UserManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"

WeightCardViewModel::WeightCardViewModel(QObject *parent) : QObject(parent)
{
    connect(&HealthKitManager::shared(), &HealthKitManager::weightsChanged, this, &WeightCardViewModel::changed);
    // The text for today has to give way to a date once the day is over, even without a new
    // weight.
    connect(&HealthKitManager::shared(), &HealthKitManager::currentDateChanged, this,
            &WeightCardViewModel::changed);
    connect(&HealthKitPerson::shared(), &HealthKitPerson::userAttributesChanged, this,
            &WeightCardViewModel::changed);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &WeightCardViewModel::changed);
}

QString WeightCardViewModel::weight() const
{
    const DaySeries<> &weights = HealthKitManager::shared().weights();
    // The last entry counts as the latest, here as in date(), so both speak of the same weigh-in.
    return weights.empty() ? QString() : Units::weightText(weights.back().value, false);
}

QString WeightCardViewModel::unit()
{
    return MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
}

QString WeightCardViewModel::date() const
{
    const DaySeries<> &weights = HealthKitManager::shared().weights();
    if (weights.empty())
        return {};
    const QDate day = weights.back().day;
    return day == Clock::today() ? qtTrId("Profile.weight.today") : Dates::text(day, QStringLiteral("yMMMd"));
}

QString WeightCardViewModel::target()
{
    // Without a target weight the text is empty.
    const auto weight = HealthKitPerson::shared().userAttributes().targetWeight;
    return weight ? qtTrId("Trends.goal").arg(Units::weightText(*weight)) : QString();
}

bool WeightCardViewModel::log(double weight)
{
    return UserManager::shared().setWeight(weight, Clock::now()).has_value();
}

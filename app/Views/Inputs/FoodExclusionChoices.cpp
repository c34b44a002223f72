/*
 * Keeps which allergies and aversions are chosen, and maps both to one row of places for QML, the
 * aversions after the allergies. choices, chosen and toggle share this numbering, so they must
 * change together.
 */
#include "FoodExclusionChoices.h"

#include "Managers/UserManager.h"

#include <algorithm>

namespace {

// In the order of the cases.
template<class Type>
void toggleIn(QList<Type> &list, Type type)
{
    if (list.removeAll(type) > 0)
        return;
    // Inserting before the first case that isn't smaller keeps a sorted list sorted, in whatever
    // order the choices are made.
    list.insert(std::lower_bound(list.begin(), list.end(), type), type);
}

} // namespace

QList<FoodExclusionChoice> FoodExclusionChoices::choices()
{
    QList<FoodExclusionChoice> choices;
    for (const SettingsAllergyType allergy : allCases<SettingsAllergyType>())
        choices.append({title(allergy), image(allergy)});
    for (const SettingsAversionType aversion : allCases<SettingsAversionType>())
        choices.append({title(aversion), image(aversion)});
    return choices;
}

int FoodExclusionChoices::allergyCount()
{
    return int(allCases<SettingsAllergyType>().size());
}

void FoodExclusionChoices::setExclusions(const FoodExclusions &exclusions)
{
    // An equal value sends no signal, so properties bound to each other come to rest.
    if (exclusions == m_exclusions)
        return;
    m_exclusions = exclusions;
    Q_EMIT exclusionsChanged();
}

QList<int> FoodExclusionChoices::chosen() const
{
    QList<int> places;
    for (const SettingsAllergyType allergy : m_exclusions.allergies)
        places.append(int(allergy));
    // The enum values serve as places, so they must count from 0 without gaps. With 10 allergies,
    // say, aversion 2 has place 12, and toggle(12) takes the 10 off again.
    for (const SettingsAversionType aversion : m_exclusions.aversions)
        places.append(allergyCount() + int(aversion));
    return places;
}

void FoodExclusionChoices::toggle(int choice)
{
    if (choice < allergyCount())
        toggleIn(m_exclusions.allergies, SettingsAllergyType(choice));
    else
        toggleIn(m_exclusions.aversions, SettingsAversionType(choice - allergyCount()));
    Q_EMIT exclusionsChanged();
}

FoodExclusions FoodExclusionChoices::stored()
{
    const RMUserSettings settings = UserManager::shared().userSettings();
    return {settings.allergyCodes(), settings.aversionCodes()};
}

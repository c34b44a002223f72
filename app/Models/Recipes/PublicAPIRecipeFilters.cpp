/*
 * Turns a user's choices into a normal form that can be compared and sent. The constructor
 * translates, sorts and thins out the lists; queryItems() then puts market and diet before what
 * exclusionItems() gives. As the lists are settled once, the same choices in another order make
 * equal filters and the same request.
 */
#include "PublicAPIRecipeFilters.h"

#include <QSet>
#include <algorithm>

QString allergenName(SettingsAllergyType allergy)
{
    using enum SettingsAllergyType;
    switch (allergy) {
    case peanut:
        return QStringLiteral("peanuts");
    case shellfish:
        return QStringLiteral("crustaceans");
    case milk:
        return QStringLiteral("cow-milk");
    case lupinus:
        return QStringLiteral("lupin");
    case egg:
        return QStringLiteral("eggs");
    case soja:
        return QStringLiteral("soy");
    case sulphites:
        return QStringLiteral("sulfites");
    default:
        return rawText(allergy);
    }
}

namespace {

// The set drops duplicates but has no fixed order, so the sort is what makes the result
// repeatable: 7, 3, 7 gives 3, 7.
template<class Value>
QList<Value> sortedOnce(const QList<Value> &values)
{
    const QSet<Value> different(values.begin(), values.end());
    QList<Value> result(different.begin(), different.end());
    std::sort(result.begin(), result.end());
    return result;
}

} // namespace

PublicAPIRecipeFilters::PublicAPIRecipeFilters(const QString &ofMarket, int ofDiet,
                                               const QList<SettingsAllergyType> &allergies,
                                               const QList<int> &excluded)
    : market(ofMarket), diet(ofDiet)
{
    for (const SettingsAllergyType allergy : allergies)
        allergens.append(allergenName(allergy));
    // Done after the translation, so two allergies that share a word leave it once.
    allergens = sortedOnce<QString>(allergens);
    excludedIngredients = sortedOnce(excluded);
    // The limit counts different ids: 60 ids with 50 different ones are still sent, 51 different
    // ones are all dropped.
    if (excludedIngredients.size() > mostExcludedIngredients) {
        excludedIngredients = {}; // cleared it would keep its memory, and not compare well with an empty one
        droppedExcludedIngredients = true;
    }
}

QList<QPair<QString, QString>> PublicAPIRecipeFilters::queryItems() const
{
    return QList<QPair<QString, QString>>{{QStringLiteral("market"), market},
                                          {QStringLiteral("diet"), QString::number(diet)}} +
           exclusionItems();
}

QList<QPair<QString, QString>> PublicAPIRecipeFilters::exclusionItems() const
{
    QList<QPair<QString, QString>> items;
    // An empty list leaves its key out of the request instead of sending it blank.
    if (!allergens.isEmpty())
        items.append({QStringLiteral("allergens"), allergens.join(u',')});
    if (!excludedIngredients.isEmpty()) {
        QStringList ids;
        for (const int id : excludedIngredients)
            ids.append(QString::number(id));
        items.append({QStringLiteral("excludeIngredients"), ids.join(u',')});
    }
    return items;
}

int catalogueDiet(UserFoodDiet diet)
{
    switch (diet) {
    case UserFoodDiet::pescatarian:
    case UserFoodDiet::vegetarian:
        return 2;
    case UserFoodDiet::vegan:
        return 3;
    case UserFoodDiet::regular:
    case UserFoodDiet::flexitarian:
        break;
    }
    // Regular, flexitarian and values outside the enum end here, at the number that a default
    // filter has too.
    return 0;
}

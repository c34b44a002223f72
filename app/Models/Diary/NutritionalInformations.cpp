/*
 * Multiplies nutrients out to the quantity eaten and lays them out as rows of translated names and
 * formatted weights. The constructors leave finished totals in the base, which content and
 * detailedRows only read. Both build on the same helper groups but differ in order and in where
 * fibre goes. A nutrient that is absent or not above 0 gets no row, while the energy row is always
 * there.
 */
#include "NutritionalInformations.h"

#include "TovuKoviKit/Units/Units.h"

#include <QCoreApplication>
#include <algorithm>
#include <functional>

namespace {

// Units in a kilogram, because weightText is given kilograms: 250 mg of sodium becomes 250 / 1e6 =
// 0.00025.
constexpr double grams = 1e3;
constexpr double milligrams = 1e6;
constexpr double micrograms = 1e9;

struct Nutrient
{
    // A bare pointer, so the string has to outlive the object, as a literal does.
    const char *key; // of its name
    std::optional<double> amount;
    double unitsInAKilogram;

    // What there is nothing of has no row.
    bool isShown() const { return amount.value_or(0) > 0; }
    QString name() const { return qtTrId(key); }
    // Reads the amount without a check, so isShown has to be true first.
    QString value() const { return Units::weightText(*amount / unitsInAKilogram, true, true); }
};

// The first one with its parts; without the first the parts aren't shown either.
using NutrientGroup = QList<Nutrient>;

QString energyName()
{
    return qtTrId("nutritionalInformation_calories");
}

NutrientGroup carbohydrates(const NutritionalInformations &food)
{
    return {{"nutritionalInformation_carbs", food.carbs, grams},
            {"nutritionalInformation_sugar", food.sugar, grams},
            {"nutritionalInformation_addedSugars", food.addedSugar, grams}};
}

NutrientGroup proteins(const NutritionalInformations &food)
{
    return {{"nutritionalInformation_proteins", food.protein, grams}};
}

NutrientGroup fats(const NutritionalInformations &food)
{
    return {{"nutritionalInformation_fat", food.fat, grams},
            {"nutritionalInformation_saturatedFat", food.saturatedFat, grams},
            {"nutritionalInformation_polyunsaturatedFat", food.polyunsaturatedFat, grams},
            {"nutritionalInformation_monounsaturatedFat", food.monounsaturatedFat, grams},
            {"nutritionalInformation_transFat", food.transFat, grams}};
}

// Apart from the groups because content shows it between potassium and calcium, but detailedRows
// as a part of the carbohydrates.
Nutrient fiberOf(const NutritionalInformations &food)
{
    return {"nutritionalInformation_fiber", food.fiber, grams};
}

NutrientGroup saltsBeforeFiber(const NutritionalInformations &food)
{
    return {{"nutritionalInformation_cholesterol", food.cholesterol, milligrams},
            {"nutritionalInformation_sodium", food.sodium, milligrams},
            {"nutritionalInformation_potassium", food.potassium, milligrams}};
}

NutrientGroup saltsAfterFiber(const NutritionalInformations &food)
{
    return {{"nutritionalInformation_calcium", food.calcium, milligrams},
            {"nutritionalInformation_iron", food.iron, milligrams}};
}

NutrientGroup vitamins(const NutritionalInformations &food)
{
    return {{"nutritionalInformation_vitamin_d", food.vitaminD, micrograms},
            {"nutritionalInformation_vitamin_a", food.vitaminA, micrograms},
            {"nutritionalInformation_vitamin_c", food.vitaminC, micrograms}};
}

} // namespace

NutritionalInformations::NutritionalInformations(const FoodServing &serving, double multiplier)
    : NutritionFacts(serving * multiplier)
{
}

NutritionalInformations::NutritionalInformations(const FoodDescriptor &food)
    : NutritionFacts(food * food.servingMultiplier)
{
}

NutritionalInformations::NutritionalInformations(const std::vector<RMTrackedFood> &foods)
{
    // An entry's nutrients are those of one serving, so each is scaled by its own multiplier
    // before it is added.
    for (const RMTrackedFood &food : foods)
        *this += food * food.servingMultiplier;
}

QList<NutritionalInformations::NutritionalInfosContent> NutritionalInformations::content() const
{
    using Kind = NutritionalInfosContent::Kind;
    QList<NutritionalInfosContent> rows{{Kind::title, energyName(), Units::energyText(calories)}};
    const auto addSubtitles = [&rows](const NutrientGroup &nutrients) {
        for (const Nutrient &nutrient : nutrients) {
            if (nutrient.isShown())
                rows.append({Kind::subtitle, nutrient.name(), nutrient.value()});
        }
    };
    const auto addGroup = [&](const NutrientGroup &nutrients) {
        // The group must hold at least one nutrient for constFirst. Carbs of 30, sugar of 12 and
        // no added sugar give a separator, a title and one subtitle.
        if (!nutrients.constFirst().isShown())
            return;
        rows.append({Kind::separator, {}, {}});
        rows.append({Kind::title, nutrients.constFirst().name(), nutrients.constFirst().value()});
        addSubtitles(nutrients.mid(1));
    };

    addGroup(carbohydrates(*this));
    addGroup(proteins(*this));
    addGroup(fats(*this));
    // Each goes in as a group of one, so a missing cholesterol value hides nothing but its own
    // row.
    for (const Nutrient &nutrient :
         saltsBeforeFiber(*this) + NutrientGroup{fiberOf(*this)} + saltsAfterFiber(*this))
        addGroup({nutrient});
    // No vitamin leads the others, so the title has no value and appears as soon as one of them is
    // shown.
    const NutrientGroup all = vitamins(*this);
    if (std::any_of(all.begin(), all.end(), std::mem_fn(&Nutrient::isShown))) {
        rows.append({Kind::separator, {}, {}});
        rows.append({Kind::title, qtTrId("nutritionalInformation_vitamins"), {}});
        addSubtitles(all);
    }
    return rows;
}

QList<QList<NutritionalInformations::DetailedRow>> NutritionalInformations::detailedRows() const
{
    QList<QList<DetailedRow>> groups{{{energyName(), Units::energyText(calories), false}}};
    // Joins several nutrient groups into one block of rows. Where the leading nutrient isn't
    // shown, the inner loop ends at once and skips its parts too; a block without rows is dropped.
    const auto addGroup = [&groups](const QList<NutrientGroup> &group) {
        QList<DetailedRow> rows;
        for (const NutrientGroup &nutrients : group) {
            for (qsizetype i = 0; i < nutrients.size() && nutrients.constFirst().isShown(); ++i) {
                if (nutrients.at(i).isShown())
                    rows.append({nutrients.at(i).name(), nutrients.at(i).value(), i > 0});
            }
        }
        if (!rows.isEmpty())
            groups.append(rows);
    };

    NutrientGroup carbohydratesAndFiber = carbohydrates(*this);
    // Position 1 keeps carbs in the lead and makes fibre the first sub-row, so a food without
    // carbs shows no fibre in this table.
    carbohydratesAndFiber.insert(1, fiberOf(*this));
    addGroup({fats(*this), proteins(*this), carbohydratesAndFiber});
    // Wrapped singly, each has index 0: none becomes a sub-row or depends on another being
    // present.
    QList<NutrientGroup> others;
    for (const Nutrient &nutrient : saltsBeforeFiber(*this) + saltsAfterFiber(*this) + vitamins(*this))
        others.append(NutrientGroup{nutrient});
    addGroup(others);
    return groups;
}

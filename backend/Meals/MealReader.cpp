#include "MealReader.h"

#include <QCryptographicHash>
#include <cmath>

MealReader::MealReader(const FoodTable &table, const FoodSearch &search, const QString &folder)
    : m_knowledge{table, search, search.amountWords(), MealAmounts(folder),
                  MealDishes(table, folder + QStringLiteral("/fillings.tsv"))}
{
}

std::vector<MealItem> MealReader::read(const QString &sentence, const QLocale &user) const
{
    return MealSentence(m_knowledge, sentence, user).items();
}

std::optional<FoodTable::Food> MealReader::meal(const QString &sentence, const QLocale &user) const
{
    // What the foods of more than this share of the weight don't tell stays unknown.
    constexpr double mostUnknown = 0.1;
    const std::vector<MealItem> items = read(sentence, user);
    if (items.empty())
        return std::nullopt;
    FoodTable::Food meal;
    double weight = 0;
    double volume = 0;
    double energy = 0; // of the dish that gives the face: the one with most of it
    double dishEnergy = 0;
    QString kind;
    QStringList names;
    bool isDrink = true;
    for (const MealItem &item : items) {
        if (!item.text.isEmpty()) {
            names.append(item.text);
            kind = item.kind.isEmpty() ? item.food->kind : item.kind;
            dishEnergy = 0;
        }
        weight += item.grams;
        isDrink = isDrink && item.food->gramsPerMillilitre;
        volume += item.grams / item.food->gramsPerMillilitre.value_or(1);
        dishEnergy += double(item.food->nutrients[FoodTable::Calories]) * item.grams;
        if (dishEnergy > energy || meal.kind.isEmpty()) {
            energy = dishEnergy;
            meal.kind = kind;
        }
    }
    for (size_t nutrient = 0; nutrient < FoodTable::NutrientCount; ++nutrient) {
        double sum = 0;
        double unknown = 0;
        for (const MealItem &item : items) {
            const auto value = double(item.food->nutrients[nutrient]);
            if (std::isnan(value))
                unknown += item.grams;
            else
                sum += value * item.grams;
        }
        meal.nutrients[nutrient] = unknown > mostUnknown * weight ? std::nanf("") : float(sum / weight);
    }
    meal.name = names.join(QStringLiteral(", "));
    meal.name[0] = meal.name[0].toUpper();
    if (isDrink)
        meal.gramsPerMillilitre = weight / volume;
    meal.servings = {{QStringLiteral("serving"), weight}};
    // The same meal said again is the same food.
    QCryptographicHash content(QCryptographicHash::Sha1);
    content.addData(meal.name.toUtf8());
    for (const MealItem &item : items)
        content.addData((item.food->id + QString::number(item.grams)).toUtf8());
    meal.id = QStringLiteral("meal-") + QString::fromLatin1(content.result().toHex().first(16));
    return meal;
}

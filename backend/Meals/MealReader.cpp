#include "MealReader.h"

#include "backend/Foods/SearchText.h"

#include <QCryptographicHash>
#include <algorithm>
#include <cmath>

namespace {

// Of what was eaten, without drinks and desserts
double energy(const std::vector<MealItem> &items)
{
    double sum = 0;
    for (const MealItem &item : items) {
        const auto calories = item.food->nutrients[FoodTable::Calories];
        constexpr float ofSugar = 4;
        if (!item.food->gramsPerMillilitre &&
            !(item.food->nutrients[FoodTable::Sugar] * ofSugar > calories / 4))
            sum += double(calories) * item.grams;
    }
    return sum;
}

} // namespace

MealReader::MealReader(const FoodTable &table, const FoodSearch &search, const QString &folder)
    : m_knowledge{table, search, MealAmounts(folder),
                  MealDishes(table, folder + QStringLiteral("/fillings.tsv"))}
{
}

std::vector<MealItem> MealReader::read(const QString &sentence, const QLocale &user) const
{
    return read(sentence, user, nullptr);
}

std::vector<MealItem> MealReader::read(const QString &sentence, const QLocale &user, QString *unknown) const
{
    // What reads well in two languages is in the user's.
    constexpr double foreign = 0.5;
    const std::vector<MealWord> words = MealWord::of(sentence);
    const bool isBritish = SearchText::isBritish(user.territory());
    const bool isUserFrench = user.language() == QLocale::French;
    const MealReading own(m_knowledge, words, isUserFrench, isBritish);
    const MealReading other(m_knowledge, words, !isUserFrench, isBritish);
    const bool isOwn = own.cost() <= other.cost() + foreign;
    const MealReading &best = isOwn ? own : other;
    if (unknown) {
        QStringList texts;
        for (const auto &[first, end] : best.unknown())
            texts.append(sentence.mid(words[first].begin, words[end - 1].end - words[first].begin));
        if (!texts.isEmpty())
            *unknown = (best.isFrench() ? QStringLiteral(" (non compté : %1)")
                                        : QStringLiteral(" (not counted: %1)"))
                           .arg(texts.join(QStringLiteral(", ")));
    }
    const MealPlates plates(m_knowledge, best);
    const MealItems items(m_knowledge, best, sentence);
    std::vector<std::vector<MealItem>> dishes;
    for (const MealPlate &plate : plates.plates())
        dishes.push_back(items.of(plate));
    return eaten(dishes);
}

// "Thanksgiving dinner: turkey, mash" is what was told, but "Thanksgiving dinner with gravy" all that there
// is.
std::vector<MealItem> MealReader::eaten(const std::vector<std::vector<MealItem>> &dishes) const
{
    const FoodTable::Food *occasion = nullptr;
    double told = 0; // more than must be told
    for (const std::vector<MealItem> &dish : dishes) {
        if (const auto most = m_knowledge.dishes.occasion(*dish.front().food)) {
            occasion = dish.front().food;
            told -= *most * energy(dish);
        } else {
            told += energy(dish);
        }
    }
    std::vector<MealItem> result;
    for (const std::vector<MealItem> &dish : dishes) {
        const FoodTable::Food &food = *dish.front().food;
        const bool isCounted =
            !occasion ||
            (m_knowledge.dishes.occasion(food) ? told < 0
                                               : told >= 0 || !m_knowledge.dishes.find(*occasion, food).food);
        if (isCounted)
            result.insert(result.end(), dish.begin(), dish.end());
    }
    return result;
}

std::optional<FoodTable::Food> MealReader::meal(const QString &sentence, const QLocale &user) const
{
    // What the foods of more than this share of the weight don't tell stays unknown.
    constexpr double mostUnknown = 0.1;
    QString missing;
    const std::vector<MealItem> items = read(sentence, user, &missing);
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
        meal.nutrients[nutrient] =
            unknown > mostUnknown * weight ? std::nanf("") : float(std::max(0., sum) / weight);
    }
    meal.name = names.join(QStringLiteral(", "));
    constexpr qsizetype longest = 120; // so that what is missing can be seen
    if (!missing.isEmpty() && meal.name.size() > longest)
        meal.name = meal.name.left(longest).trimmed() + QChar(0x2026);
    meal.name += missing;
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

/*
 * Turns a typed sentence about a meal into foods with weights, and these into one food for the
 * whole meal. MealSentence does the language work in steps: it mends the spelling, splits the
 * words, chooses the French or the English reading and groups its portions into plates. read()
 * asks each plate for its items, labels them with the user's words and reports what stayed
 * unknown. meal() builds on read() and averages the nutrients by weight.
 */
#include "MealReader.h"

#include "backend/Foods/SearchText.h"

#include <QCryptographicHash>
#include <algorithm>
#include <cmath>

namespace {

MealReading bestReading(const MealKnowledge &knowledge, const std::vector<MealWord> &words,
                        const QLocale &user)
{
    constexpr double foreign = 0.6; // what reads well in two languages is in the user's
    const bool isFrench = user.language() == QLocale::French;
    MealReading own(knowledge, words, isFrench, user.territory());
    MealReading other(knowledge, words, !isFrench, user.territory());
    // Both are named objects, so the chosen one has to be moved out: a MealReading can't be
    // copied.
    return std::move(own.cost() <= other.cost() + foreign ? own : other);
}

// What the meal's name says of a dish.
QString nameOf(const MealPlate &plate, const MealSentence &sentence)
{
    const MealReading &reading = sentence.reading;
    const auto isArticle = [&](size_t place) { // "an apple" is called apple
        const MealReading::Said &phrase = reading.said(place);
        return phrase.role == AmountWords::Some || phrase.role == AmountWords::Of ||
               (phrase.role == AmountWords::Number && phrase.value == 1 && !sentence.words[place].number);
    };
    size_t begin = plate.begin;
    // At least one word stays, even if all of them are articles.
    while (isArticle(begin) && begin + 1 < plate.end)
        ++begin;
    size_t end = plate.end; // "rice, 80 g cooked"
    // isParted() is asked first because it is true behind the last word, where said() has no
    // entry.
    while (!reading.isParted(end) && reading.said(end).role == AmountWords::State)
        ++end;
    const QString name = sentence.said(begin, end);
    // A weight of rice says little as long as nobody says whether it was cooked.
    static const QRegularExpression cooked(QStringLiteral("cook|cuit"));
    const MealAmount &amount = plate.dish.amount;
    if (!amount.isWeighed() || amount.isDry || !plate.dish.food->name.endsWith(QLatin1String(", cooked")) ||
        name.contains(cooked))
        return name;
    return name + (reading.isFrench() ? QStringLiteral(" (poids cuit)") : QStringLiteral(" (cooked)"));
}

} // namespace

MealSentence::MealSentence(const MealKnowledge &knowledge, const QString &typed, const QLocale &user)
    : text(knowledge.spellings.tidied(typed)), words(MealWord::of(text)),
      reading(bestReading(knowledge, words, user)), plates(knowledge, reading)
{
}

// end is one past the last word, and the range needs at least one word. Positions count in the
// mended text, not in what was typed.
QString MealSentence::said(size_t first, size_t end) const
{
    static const QRegularExpression marks(QStringLiteral("[^\\p{L}\\p{M}\\p{N}\\s,.'’%/&+:-]"));
    return text.mid(words[first].begin, words[end - 1].end - words[first].begin).remove(marks).simplified();
}

std::vector<MealItem> MealReader::read(const QString &typed, const QLocale &user, QString *unknown) const
{
    const MealSentence sentence(m_knowledge, typed, user);
    QStringList missing;
    for (const auto &[first, end] : sentence.reading.unknown())
        missing.append(sentence.said(first, end));
    // Left untouched when nothing is missing; meal() relies on this to add nothing to its name.
    if (unknown && !missing.isEmpty())
        *unknown = (sentence.reading.isFrench() ? QStringLiteral(" (non compté : %1)")
                                                : QStringLiteral(" (not counted: %1)"))
                       .arg(missing.join(QStringLiteral(", ")));
    std::vector<MealItem> result;
    for (const MealPlate &plate : sentence.plates.plates()) {
        std::vector<MealItem> items = plate.items(m_knowledge);
        // The first item speaks for the whole plate, so a plate must give at least one.
        items.front().text = nameOf(plate, sentence);
        result.insert(result.end(), items.begin(), items.end());
    }
    return result;
}

std::optional<FoodTable::Food> MealReader::meal(const QString &sentence, const QLocale &user) const
{
    // What the foods of more than this share of the weight don't tell stays unknown.
    constexpr double mostUnknown = 0.1;
    QString missing;
    const std::vector<MealItem> items = read(sentence, user, &missing);
    FoodTable::Food meal;
    double weight = 0;
    double volume = 0;
    QStringList names;
    for (const MealItem &item : items) {
        if (!item.text.isEmpty())
            names.append(item.text);
        weight += item.grams;
        // The 1 only fills a gap: the volume is used below only if every food has a density.
        volume += item.grams / item.food->gramsPerMillilitre.value_or(1);
    }
    // Also keeps the division by weight and the search for the main dish from running without
    // items.
    if (weight < 1) // nothing, or "fries, gave away the fries"
        return std::nullopt;
    const auto amountOf = [](const MealItem &item, size_t nutrient) {
        return double(item.food->nutrients[nutrient]) * item.grams;
    };
    // In a meal of 200 g, up to 20 g of food without a value count as nothing, while 30 g make the
    // nutrient NaN. A sum below zero becomes 0.
    for (size_t nutrient = 0; nutrient < FoodTable::NutrientCount; ++nutrient) {
        double sum = 0;
        double unknown = 0;
        for (const MealItem &item : items) {
            const double amount = amountOf(item, nutrient);
            (std::isnan(amount) ? unknown : sum) += std::isnan(amount) ? item.grams : amount;
        }
        meal.nutrients[nutrient] =
            unknown > mostUnknown * weight ? std::nanf("") : float(std::max(0., sum) / weight);
    }
    if (meal.nutrients[FoodTable::Calories] * float(weight) > 1'000'000) // "5 kg of pizza"
        return std::nullopt;
    // The dish with most of the energy gives the face.
    QHash<const FoodTable::Food *, double> energies;
    // Foods of one dish add up under its pointer, so that it competes as a whole.
    for (const MealItem &item : items)
        energies[item.dish] += amountOf(item, FoodTable::Calories);
    const auto energyOf = [&](const MealItem &item) { return energies.value(item.dish); };
    meal.kind = std::ranges::max_element(items, {}, energyOf)->dish->kind;
    meal.name = names.join(QStringLiteral(", "));
    constexpr qsizetype longest = 120; // so that what is missing can be seen
    if (!missing.isEmpty() && meal.name.size() > longest)
        meal.name = meal.name.left(longest).trimmed() + QChar(0x2026);
    meal.name += missing;
    meal.name[0] = meal.name[0].toUpper();
    // 200 g at 1 g/ml and 100 g at 0.5 g/ml fill 400 ml, which gives 0.75.
    if (std::ranges::all_of(items,
                            [](const MealItem &item) { return item.food->gramsPerMillilitre.has_value(); }))
        meal.gramsPerMillilitre = weight / volume;
    meal.servings = {{QStringLiteral("serving"), weight}};
    // The same meal said again is the same food.
    QCryptographicHash content(QCryptographicHash::Sha1);
    content.addData(meal.name.toUtf8());
    // Weights and order count: another portion, or the same foods the other way round, gives
    // another id.
    for (const MealItem &item : items)
        content.addData((item.food->id + QString::number(item.grams)).toUtf8());
    meal.id = QStringLiteral("meal-") + QString::fromLatin1(content.result().toHex().first(16));
    return meal;
}

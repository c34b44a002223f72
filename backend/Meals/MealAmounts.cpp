#include "MealAmounts.h"

#include "system/Storage/TabbedFile.h"

#include <QSet>
#include <algorithm>

namespace {

const FoodTable::Serving *servingNamed(const FoodTable::Food &food, const QString &name)
{
    const auto found =
        std::find_if(food.servings.begin(), food.servings.end(),
                     [&name](const FoodTable::Serving &serving) { return serving.text == name; });
    return found == food.servings.end() ? nullptr : &*found;
}

// A drink comes in cups; of anything else that is an amount and not a piece.
bool isAmount(const FoodTable::Serving &serving)
{
    static const QSet<QString> amounts{
        QStringLiteral("cup"),  QStringLiteral("serving"),       QStringLiteral("tbsp"),
        QStringLiteral("tsp"),  QStringLiteral("package"),       QStringLiteral("tin"),
        QStringLiteral("bag"),  QStringLiteral("small serving"), QStringLiteral("large serving"),
        QStringLiteral("half"), QStringLiteral("leaf"),          QStringLiteral("stick")};
    return amounts.contains(serving.text);
}

bool comesInPieces(const FoodTable::Food &food)
{
    return !food.gramsPerMillilitre && !food.servings.empty() && !isAmount(food.servings.front());
}

std::optional<double> gramsPerMillilitre(const FoodTable::Food &food)
{
    if (food.gramsPerMillilitre)
        return food.gramsPerMillilitre;
    for (const auto &[name, millilitres] :
         {std::pair("cup", 240.), std::pair("tbsp", 15.), std::pair("tsp", 5.)}) {
        if (const FoodTable::Serving *serving = servingNamed(food, QLatin1String(name)))
            return serving->grams / millilitres;
    }
    return std::nullopt;
}

} // namespace

MealAmounts::MealAmounts(const QString &folder)
{
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/pieces.tsv")))
        m_pieces.insert({row.value(1), row.value(2)}, row[0].toDouble());
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/toppings.tsv"))) {
        for (const QString &kind : row.value(2).split(QStringLiteral(", ")))
            m_toppings.insert(kind, {row[0].toDouble(), row.value(1).toDouble()});
    }
}

double MealAmounts::usual(const FoodTable::Food &food)
{
    return food.servings.empty() ? 100 : food.servings.front().grams;
}

double MealAmounts::grams(const FoodTable::Food &food, const MealAmount &amount,
                          const FoodTable::Food *below) const
{
    const double count = amount.number.value_or(1);
    const double size = amount.size ? amount.size->value : 1;
    if (amount.measure)
        return count * (amount.isWeighed() ? 1 : size) * measured(food, *amount.measure);
    const auto topping = m_toppings.constFind(food.kind);
    if (below && !amount.number && topping != m_toppings.constEnd())
        return below->gramsPerMillilitre ? topping->inDrink : topping->onFood;
    if (size != 1) {
        const auto *own = servingNamed(food, size < 1 ? QStringLiteral("small") : QStringLiteral("large"));
        if (own)
            return count * own->grams;
    }
    // "Eggs with bacon" are more than one.
    constexpr double lightest = 100;
    if (amount.isSeveral && comesInPieces(food) && usual(food) < lightest)
        return 2 * size * usual(food);
    // Who had "a chicken" or two had some of each, but half a chicken is half a bird.
    constexpr double heaviestOfOne = 600;
    const bool isWhole = amount.number && (count < 1 || ofOne(food) <= heaviestOfOne);
    return count * size * (isWhole ? ofOne(food) : usual(food));
}

// One cup, slice or gram of it.
double MealAmounts::measured(const FoodTable::Food &food, const AmountWords::Phrase &measure) const
{
    if (measure.role == AmountWords::Gram)
        return measure.value;
    if (measure.role == AmountWords::Millilitre)
        return measure.value * gramsPerMillilitre(food).value_or(1);
    const auto known = m_pieces.constFind({food.kind, measure.serving});
    if (known != m_pieces.constEnd())
        return *known;
    if (const FoodTable::Serving *own = servingNamed(food, measure.serving))
        return own->grams;
    // "A piece of bread" isn't the loaf.
    if (measure.serving == QLatin1String("piece"))
        return std::min(ofOne(food), usual(food));
    if (measure.serving == QLatin1String("can") && !food.gramsPerMillilitre) {
        const FoodTable::Serving *tin = servingNamed(food, QStringLiteral("tin"));
        return tin ? tin->grams : usual(food);
    }
    if (measure.serving == QLatin1String("slice")) {
        constexpr int slicesOfAPizza = 8;
        if (const FoodTable::Serving *piece = servingNamed(food, QStringLiteral("piece")))
            return piece->grams;
        if (const FoodTable::Serving *pizza = servingNamed(food, QStringLiteral("pizza")))
            return pizza->grams / slicesOfAPizza;
    }
    if (measure.value == 0)
        return usual(food);
    if (!measure.isVolume)
        return measure.value;
    // A bowl of crisps isn't as heavy as one of water.
    const auto density = gramsPerMillilitre(food);
    return density ? measure.value * *density : std::min(measure.value, 2 * usual(food));
}

double MealAmounts::ofOne(const FoodTable::Food &food) const
{
    const auto known = m_pieces.constFind({food.name, {}});
    if (known != m_pieces.constEnd())
        return *known;
    if (food.gramsPerMillilitre)
        return usual(food);
    if (const FoodTable::Serving *medium = servingNamed(food, QStringLiteral("medium")))
        return medium->grams;
    const auto piece = std::find_if(food.servings.begin(), food.servings.end(),
                                    [](const FoodTable::Serving &one) { return !isAmount(one); });
    return piece == food.servings.end() ? usual(food) : piece->grams;
}

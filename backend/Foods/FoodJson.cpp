/*
 * Writes a food as JSON by appending text, without building a document first. writeFood() sets the
 * brackets with raw(), while the add() methods write the members, numbers as quoted text too. Its
 * own servings come first, then 100 g or ml and an ounce, each with the nutrients scaled from
 * those of 100 g. In French the name and the servings are chosen differently, but the structure is
 * the same.
 */
#include "FoodJson.h"

#include <algorithm>
#include <charconv>
#include <cmath>

namespace {

// In the order of the table. The service counts vitamins in micrograms, the table vitamin C in milligrams.
constexpr struct
{
    const char *key;
    float factor;
} nutrients[] = {{"calories", 1},
                 {"protein", 1},
                 {"carbohydrate", 1},
                 {"fat", 1},
                 {"saturated_fat", 1},
                 {"polyunsaturated_fat", 1},
                 {"monounsaturated_fat", 1},
                 {"trans_fat", 1},
                 {"cholesterol", 1},
                 {"sodium", 1},
                 {"potassium", 1},
                 {"fiber", 1},
                 {"sugar", 1},
                 {"vitamin_d", 1},
                 {"vitamin_a", 1},
                 {"vitamin_c", 1000},
                 {"calcium", 1},
                 {"iron", 1}};
// Catches a nutrient that is added on one side only, but not a changed order: that must be kept
// equal by hand.
static_assert(std::size(nutrients) == FoodTable::NutrientCount);

void writeServing(JsonText &json, const FoodTable::Food &food, const QString &text, double units,
                  double grams, bool isDefault)
{
    json.add("measurement_description", text);
    json.add("number_of_units", units);
    // Clients compare an ounce with its exact weight.
    json.add("metric_serving_amount", grams / food.gramsPerMillilitre.value_or(1),
             text == QLatin1String("oz") ? 9 : 3);
    // With a known density the amount is in millilitres, so the grams are divided by it: 206 g at
    // 1.03 are 200 ml. Without one they are divided by 1 and stay grams.
    json.add("metric_serving_unit", food.gramsPerMillilitre ? QStringLiteral("ml") : QStringLiteral("g"));
    // The third argument chooses the overload for numbers, which writes the bool as "1" or "0".
    json.add("is_default", isDefault, 0);
    for (size_t i = 0; i < std::size(nutrients); ++i) {
        // NaN stands for an unknown value, which is left out instead of being given as 0. With 3.4
        // in 100 g, a serving of 250 g has 8.5.
        if (!std::isnan(food.nutrients[i]))
            json.add(nutrients[i].key, double(food.nutrients[i]) * nutrients[i].factor * grams / 100);
    }
}

QString capitalized(const QString &name)
{
    return name.left(1).toUpper() + name.mid(1);
}

// What English calls by one word and French by several: a stick of bread and one of butter.
QString frenchMeasure(const QString &kind, const QString &measure)
{
    static constexpr struct
    {
        const char *kind, *measure, *own;
    } words[] = {{"Eggs", "large", "egg"},
                 {"Fried Eggs", "large", "egg"},
                 {"Hard Boiled Eggs", "large", "egg"},
                 {"Scrambled Eggs", "large", "egg"},
                 {"Butter", "stick", "butter stick"},
                 {"Dark Chocolate", "bar", "chocolate bar"},
                 {"Crab", "leg", "crab leg"},
                 {"Rice Cakes", "cake", "patty"},
                 {"Sweet Rolls", "roll", "filled roll"},
                 {"Sushi", "roll", "filled roll"},
                 {"Coffee", "shot", "cup"}};
    // Kind and measure must both fit; a stick of anything but butter keeps its name.
    for (const auto &word : words) {
        if (kind == QLatin1String(word.kind) && measure == QLatin1String(word.measure))
            return QLatin1String(word.own);
    }
    return measure;
}

// A cup of rice is a measure of English kitchens. A French one knows portions, when people usually have as
// much: nobody does of oil, sugar or seeds.
std::vector<FoodTable::Serving> servingsOf(const FoodTable::Food &food, bool french)
{
    std::vector<FoodTable::Serving> servings = food.servings;
    // Foods that are measured by volume keep their cup in French too.
    if (!french || food.gramsPerMillilitre)
        return servings;
    const auto named = [&servings](const char *text) {
        return std::find_if(servings.begin(), servings.end(), [text](const FoodTable::Serving &serving) {
            return serving.text == QLatin1String(text);
        });
    };
    const auto cup = named("cup");
    if (cup == servings.end())
        return servings;
    // A cup that isn't the first serving is just dropped. The first one is what people usually
    // have, so it stays under another name.
    if (cup != servings.begin()) {
        servings.erase(cup);
        return servings;
    }
    // Removed before the renaming, or two servings would have the same name: cup, serving and
    // slice become serving and slice, the first with the grams of the cup.
    if (const auto other = named("serving"); other != servings.end())
        servings.erase(other);
    servings.front().text = QStringLiteral("serving");
    return servings;
}

} // namespace

void JsonText::add(const char *key, const QString &value)
{
    begin(key);
    for (const char c : value.toUtf8()) {
        if (c == '"' || c == '\\')
            m_text += '\\';
        // Control characters become blanks. Where char is signed, the bytes of letters beyond
        // ASCII are negative; without the first test they would be lost as well.
        m_text += c >= 0 && c < ' ' ? ' ' : c;
    }
    m_text += '"';
}

void JsonText::add(const char *key, double value, int decimals)
{
    begin(key);
    char buffer[32];
    char *end = std::to_chars(buffer, buffer + sizeof buffer, value, std::chars_format::fixed, decimals).ptr;
    // 2.500 becomes "2.5" and 3.000 becomes "3". Without decimals the zeros belong to the number,
    // and 100 would shrink to "1".
    if (decimals > 0) {
        while (end[-1] == '0')
            --end;
        end -= end[-1] == '.';
    }
    m_text.append(buffer, end - buffer);
    m_text += '"';
}

void JsonText::begin(const char *key)
{
    // Only the first member of an object has no comma before it. This looks at the last character,
    // so a raw piece that opens an object has to end with the brace.
    if (!m_text.endsWith('{'))
        m_text += ',';
    m_text += '"';
    m_text += key;
    m_text += "\":\"";
}

void writeFood(JsonText &json, const FoodTable::Food &food, bool french)
{
    json.raw("{");
    json.add("food_id", food.id);
    json.add("food_name",
             french && !food.frenchNames.isEmpty() ? capitalized(food.frenchNames.constFirst()) : food.name);
    json.add("food_type", food.brand.isEmpty() ? QStringLiteral("Generic") : QStringLiteral("Brand"));
    if (!food.brand.isEmpty())
        json.add("brand_name", food.brand);
    // begin() isn't used for these members, so the pieces bring their own commas and quotes.
    json.raw(",\"food_sub_categories\":{\"food_sub_category\":[\"");
    json.raw(food.kind.toUtf8().constData());
    json.raw("\"]},\"servings\":{\"serving\":[{");
    const std::vector<FoodTable::Serving> servings = servingsOf(food, french);
    for (const FoodTable::Serving &serving : servings) {
        // The first serving is the default. It is known by its address, so the loop must go by
        // reference.
        writeServing(json, food, french ? frenchMeasure(food.kind, serving.text) : serving.text, 1,
                     serving.grams, &serving == &servings.front());
        // Opens the next object already, which works because the serving of 100 always follows.
        json.raw("},{");
    }
    // By weight or volume, for scales of both kinds.
    const double gramsPerUnit = food.gramsPerMillilitre.value_or(1);
    // The default only when the food has no servings of its own. The amount is turned into grams
    // here, and writeServing() divides by the density again, which gives 100 once more.
    writeServing(json, food, food.gramsPerMillilitre ? QStringLiteral("ml") : QStringLiteral("g"), 100,
                 100 * gramsPerUnit, servings.empty());
    json.raw("},{");
    // In millilitres or grams, like the unit of the food; the product below is in grams either
    // way.
    const double ounce = food.gramsPerMillilitre ? 29.5735295625 : 28.349523125;
    writeServing(json, food, QStringLiteral("oz"), 1, ounce * gramsPerUnit, false);
    json.raw("}]}}");
}

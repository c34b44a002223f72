/*
 * Loads the packed recipes once and answers searches and listings from memory. The constructor
 * prepares for each recipe the words, allergen bits and a short JSON summary, so that a search
 * only compares and the listings only paste finished text together. Searches and collections share
 * one test for the filter, and a text is looked for on top of that. Results are pointers into the
 * recipes of the book, so they are valid no longer than the book and rely on its list staying
 * unchanged after loading.
 */
#include "RecipeBook.h"

#include "backend/Foods/SearchText.h"
#include "system/Network/HttpClient.h"

#include <QFile>
#include <QJsonDocument>
#include <algorithm>

namespace {

// A collection of which less is left isn't shown.
constexpr int fewestRecipes = 3;

// What the book and the application call an allergen, and the name in the service's answers.
using AllergenNames = std::pair<const char *, const char *>;
// The place in this table is the number of the bit, so a 32-bit mask has room for 32 rows at most.
constexpr AllergenNames allergenNames[] = {
    {"peanut", "peanuts"},     {"celery", "celery"},   {"shellfish", "crustaceans"},
    {"gluten", "gluten"},      {"lactose", "lactose"}, {"milk", "cow-milk"},
    {"latex", "latex"},        {"lupinus", "lupin"},   {"molluscs", "molluscs"},
    {"mustard", "mustard"},    {"nuts", "nuts"},       {"egg", "eggs"},
    {"fish", "fish"},          {"sesame", "sesame"},   {"soja", "soy"},
    {"sulphites", "sulfites"},
};

// The member pointer chooses the column: first for the book, second for a filter. "milk" from the
// book and "cow-milk" from a filter both stand in row 5 and give 1 << 5 = 32, so the masks can be
// compared. Names that aren't in the table set no bit.
quint32 bits(const QStringList &names, const char *AllergenNames::*name)
{
    quint32 found = 0;
    for (size_t i = 0; i < std::size(allergenNames); ++i) {
        if (names.contains(QLatin1String(allergenNames[i].*name)))
            found |= 1u << i;
    }
    return found;
}

QString picture(const QString &path)
{
    return QStringLiteral("http://%1/pictures/%2").arg(QLatin1String(HttpClient::ownHost), path);
}

// A value that is missing or no array gives an empty list.
template<class Value>
QList<Value> list(const QJsonValue &value)
{
    QList<Value> result;
    for (const QJsonValue &one : value.toArray())
        result.append(one.toVariant().value<Value>());
    return result;
}

// The names in all languages go into one list, so a search needn't know which language was typed.
std::vector<std::string> wordsOf(const QJsonValue &names)
{
    std::vector<std::string> words;
    for (const QJsonValue &name : names.toArray()) {
        for (std::string &word : SearchText::words(name[QLatin1String("name")].toString()))
            words.push_back(std::move(word));
    }
    return words;
}

// A key that is missing is left out and not written as null: only gifts have a "plateImageName".
void copy(const QJsonObject &from, QJsonObject &to, std::initializer_list<const char *> keys)
{
    for (const char *key : keys) {
        if (const auto value = from.constFind(QLatin1String(key)); value != from.constEnd())
            to.insert(QLatin1String(key), *value);
    }
}

// Words begin as typed or, with a slip of the finger, are nearly that.
bool areMeant(const std::vector<std::string> &words, const std::string &typed, bool withSlip)
{
    // A slip is allowed from five letters on, as the comparison below is a strict one.
    constexpr size_t shortest = 4; // "rice" is not "lice"
    return std::any_of(words.begin(), words.end(), [&](const std::string &word) {
        // Compares only as many letters as were typed: "tom" finds "tomato", but "tomatoes"
        // doesn't find "tomato" this way.
        return word.compare(0, typed.size(), typed) == 0 ||
               (withSlip && typed.size() > shortest && SearchText::slips(typed, word, 1) <= 1);
    });
}

bool within(int value, const QList<RecipeBook::Range> &ranges)
{
    return ranges.isEmpty() ||
           std::any_of(ranges.begin(), ranges.end(), [value](const RecipeBook::Range &range) {
               // The lower edge is left out and the upper one belongs to the range. With 0 to 15
               // and 15 to 30 a value of 15 is only in the first, and a value of 0 is in neither.
               return value > range.above && value <= range.most;
           });
}

// The summaries are JSON already, so they are put in a row without being parsed again. A limit
// beyond the number of recipes gives all of them.
QByteArray joined(const std::vector<const RecipeBook::Recipe *> &recipes, size_t most)
{
    QByteArray text = "[";
    for (size_t i = 0; i < std::min(most, recipes.size()); ++i) {
        if (i > 0)
            text += ',';
        text += recipes[i]->summary;
    }
    return text + ']';
}

// An object without its closing brace, to be continued.
QByteArray open(const QJsonObject &object)
{
    // Compact JSON ends with the brace itself, without a line break, so one character is enough.
    // The callers go on with a comma, which needs at least one member in the object, and close the
    // brace themselves.
    QByteArray text = QJsonDocument(object).toJson(QJsonDocument::Compact);
    text.chop(1);
    return text;
}

} // namespace

RecipeBook::RecipeBook(const QString &folder)
{
    QFile file(folder + QStringLiteral("/recipes.json"));
    if (!file.open(QIODevice::ReadOnly)) {
        // The book stays empty then but can still be asked: searches find nothing and the
        // collections are an empty list.
        qWarning("There are no recipes: %ls", qUtf16Printable(file.errorString()));
        return;
    }
    const QJsonObject book = QJsonDocument::fromJson(file.readAll()).object();
    QHash<int, std::vector<std::string>> words;
    // The ingredients have to be read before the recipes, which copy the words of theirs from
    // here.
    for (const QJsonValue &value : book[QLatin1String("ingredients")].toArray()) {
        QJsonObject ingredient = value.toObject();
        const int id = ingredient[QLatin1String("id")].toInt();
        ingredient.insert(QStringLiteral("imageName"),
                          picture(QStringLiteral("ingredients/%1.grocery.jpg").arg(id)));
        words.insert(id, wordsOf(ingredient[QLatin1String("names")]));
        m_ingredients.insert(id, ingredient);
    }
    // Has to be known before the loop below, which marks the gifts by it.
    m_gifts = list<int>(book[QLatin1String("advent")]);
    for (const QJsonValue &value : book[QLatin1String("recipes")].toArray()) {
        QJsonObject whole = value.toObject();
        Recipe recipe;
        recipe.id = whole[QLatin1String("id")].toInt();
        recipe.family = whole[QLatin1String("family")].toInt();
        recipe.diets = list<int>(whole[QLatin1String("diets")]);
        // Who has a quarter of an hour can't wait for a night.
        recipe.minutes =
            whole[QLatin1String("prepAndCookTime")].toInt() + whole[QLatin1String("waitTime")].toInt();
        recipe.calories = whole[QLatin1String("calories")].toInt();
        // take() also removes the names from the object, so they appear neither in the summary nor
        // in the whole recipe.
        recipe.allergens = bits(list<QString>(whole.take(QLatin1String("allergens"))), &AllergenNames::first);
        recipe.nameWords = wordsOf(whole[QLatin1String("names")]);
        for (const QJsonValue &line : whole[QLatin1String("ingredients")].toArray()) {
            const int id = line[QLatin1String("ingredient")].toInt();
            recipe.ingredients.push_back(id);
            // An id without an ingredient gets an empty list here and adds no words.
            const auto &others = words[id];
            recipe.otherWords.insert(recipe.otherWords.end(), others.begin(), others.end());
        }
        recipe.isGift = m_gifts.contains(recipe.id);
        // The pictures must be in the object before the summary is copied from it.
        whole.insert(QStringLiteral("imageName"), picture(QStringLiteral("recipes/%1.2.jpg").arg(recipe.id)));
        if (recipe.isGift)
            whole.insert(QStringLiteral("plateImageName"),
                         picture(QStringLiteral("recipes/%1.plate.png").arg(recipe.id)));
        QJsonObject summary;
        copy(whole, summary,
             {"id", "names", "family", "mealTypes", "diets", "calories", "prepAndCookTime", "waitTime",
              "imageName", "plateImageName"});
        recipe.summary = QJsonDocument(summary).toJson(QJsonDocument::Compact);
        // The size before the recipe is appended is its index, so this has to come before
        // push_back(). An index stays right when the vector grows and moves its recipes, a pointer
        // wouldn't.
        m_places.insert(recipe.id, m_recipes.size());
        m_wholes.insert(recipe.id, whole);
        m_recipes.push_back(std::move(recipe));
    }
    for (const QJsonValue &value : book[QLatin1String("collections")].toArray()) {
        QJsonObject head = value.toObject();
        // The ids are taken out of the head because collections() writes a "recipes" of its own
        // behind it, with summaries.
        const QList<int> recipes = list<int>(head.take(QLatin1String("recipes")));
        m_collections.push_back({head, recipes});
    }
}

// All conditions must hold, but within families, diets or ranges one match is enough. The
// allergens come as a ready mask, so that the names are translated once for a search and not for
// each recipe.
bool RecipeBook::fits(const Recipe &recipe, const Filter &filter, quint32 allergens) const
{
    const auto &without = filter.withoutIngredients;
    return (recipe.allergens & allergens) == 0 &&
           (filter.families.isEmpty() || filter.families.contains(recipe.family)) &&
           (filter.diets.isEmpty() || std::any_of(filter.diets.begin(), filter.diets.end(),
                                                  [&](int diet) { return recipe.diets.contains(diet); })) &&
           within(recipe.minutes, filter.minutes) && within(recipe.calories, filter.calories) &&
           (without.isEmpty() || std::none_of(recipe.ingredients.begin(), recipe.ingredients.end(),
                                              [&](int id) { return without.contains(id); }));
}

std::vector<const RecipeBook::Recipe *> RecipeBook::find(const Filter &filter) const
{
    // Slips are tried only if nothing fits exactly, so near matches never mix with exact ones.
    // Without any words a second search would find the same, so it is left out.
    const std::vector<std::string> typed = SearchText::words(filter.text);
    auto found = find(filter, typed, false);
    return found.empty() && !typed.empty() ? find(filter, typed, true) : found;
}

std::vector<const RecipeBook::Recipe *>
RecipeBook::find(const Filter &filter, const std::vector<std::string> &typed, bool withSlips) const
{
    const quint32 allergens = bits(filter.withoutAllergens, &AllergenNames::second);
    std::vector<std::pair<size_t, const Recipe *>> found; // words that are not in the name, recipe
    for (const Recipe &recipe : m_recipes) {
        if (recipe.isGift || !fits(recipe, filter, allergens))
            continue;
        // Every typed word must be in the name or the ingredients. For "tomato pasta" a recipe
        // with both words in its name has 0 here, one called "Pasta" with tomatoes among its
        // ingredients has 1 and comes later.
        size_t elsewhere = 0;
        const bool speaksOfIt = std::all_of(typed.begin(), typed.end(), [&](const std::string &word) {
            if (areMeant(recipe.nameWords, word, withSlips))
                return true;
            ++elsewhere;
            return areMeant(recipe.otherWords, word, withSlips);
        });
        if (speaksOfIt)
            found.emplace_back(elsewhere, &recipe);
    }
    // The sort has to be stable: equal counts keep the order of the book, and without a text all
    // counts are 0.
    std::stable_sort(found.begin(), found.end(),
                     [](const auto &a, const auto &b) { return a.first < b.first; });
    std::vector<const Recipe *> recipes;
    for (const auto &one : found)
        recipes.push_back(one.second);
    return recipes;
}

QJsonObject RecipeBook::whole(int id) const
{
    const auto found = m_wholes.constFind(id);
    if (found == m_wholes.cend())
        return {};
    // Works on a copy. The book keeps only the ids of ingredients in a recipe, and each is
    // replaced here by the whole ingredient, or by an empty object if the id is unknown.
    QJsonObject recipe = *found;
    QJsonArray lines;
    for (const QJsonValue &value : recipe[QLatin1String("ingredients")].toArray()) {
        QJsonObject line = value.toObject();
        line.insert(QStringLiteral("ingredient"),
                    m_ingredients.value(value[QLatin1String("ingredient")].toInt()));
        lines.append(line);
    }
    recipe.insert(QStringLiteral("ingredients"), lines);
    return recipe;
}

QByteArray RecipeBook::collections(const Filter &filter, QDate today) const
{
    const quint32 allergens = bits(filter.withoutAllergens, &AllergenNames::second);
    QByteArray text = "{\"items\":[";
    bool isFirst = true;
    for (const Collection &collection : m_collections) {
        std::vector<const Recipe *> recipes;
        for (const int id : collection.recipes) {
            const Recipe &recipe = m_recipes[m_places.value(id)];
            if (fits(recipe, filter, allergens))
                recipes.push_back(&recipe);
        }
        if (recipes.size() < fewestRecipes)
            continue;
        // A copy, since the year is written into it and the book must stay free of one.
        QJsonObject head = collection.head;
        if (QJsonObject days = head.value(QLatin1String("featured")).toObject(); !days.isEmpty()) {
            // Puts the current year in front of each day: in 2030 "12-01" becomes "2030-12-01".
            // keys() returns a list of its own, so the object may change in the loop.
            for (const QString &end : days.keys())
                days[end] = QStringLiteral("%1-%2").arg(today.year()).arg(days[end].toString());
            head.insert(QStringLiteral("featured"), days);
        }
        // Not the loop but the first collection that is really written decides about the comma, as
        // those before it may have been skipped.
        text += std::exchange(isFirst, false) ? "" : ",";
        // The total counts the recipes that passed the filter, not all that the collection has.
        text += open(head) + ",\"totalRecipes\":" + QByteArray::number(qulonglong(recipes.size())) +
                ",\"recipes\":" + joined(recipes, recipes.size()) + '}';
    }
    return text + "]}";
}

QByteArray RecipeBook::adventCalendar(QDate today, int limit) const
{
    std::vector<const Recipe *> recipes;
    for (const int id : m_gifts)
        recipes.push_back(&m_recipes[m_places.value(id)]);
    // Each year's calendar has an id of its own: its presents are all closed.
    const int year = today.year();
    const auto name = [](const char *language, const char *text) {
        return QJsonObject{{QStringLiteral("locale"), QLatin1String(language)},
                           {QStringLiteral("name"), QString::fromUtf8(text)}};
    };
    // For 2030 the id is 2030 * 100 + 12 = 203012. The total is the number of all gifts, even if
    // the limit lets fewer of them into the items.
    const QJsonObject head{{QStringLiteral("id"), year * 100 + 12},
                           {QStringLiteral("event"), QStringLiteral("advent-calendar")},
                           {QStringLiteral("names"),
                            QJsonArray{name("en", "Advent calendar"), name("fr", "Calendrier de l’Avent")}},
                           {QStringLiteral("featured"),
                            QJsonObject{{QStringLiteral("from"), QStringLiteral("%1-12-01").arg(year)},
                                        {QStringLiteral("until"), QStringLiteral("%1-12-24").arg(year)}}},
                           {QStringLiteral("page"), 1},
                           {QStringLiteral("limit"), limit},
                           {QStringLiteral("total"), int(recipes.size())}};
    return open(head) + ",\"items\":" + joined(recipes, size_t(limit)) + '}';
}

#include "FoodQuery.h"

#include "SearchText.h"

#include <algorithm>
#include <set>

namespace {

using Words = std::set<std::string, std::less<>>;

bool isAmount(const std::string &word)
{
    static const Words units{"g", "kg", "ml", "cl", "l", "oz"};
    const auto unit = std::find_if_not(word.begin(), word.end(), [](char c) { return c >= '0' && c <= '9'; });
    return unit != word.begin() && (unit == word.end() || units.count(std::string(unit, word.end())));
}

// How many words at the beginning only count: "2 eggs", "100 g rice", "un verre de lait".
size_t numberWords(const std::vector<std::string> &words)
{
    static const Words articles{"a",   "an",   "des", "du",    "la",   "le",    "les",
                                "my",  "some", "two", "three", "deux", "trois", "un",
                                "une", "g",    "kg",  "ml",    "cl",   "l",     "oz"};
    size_t count = 0;
    while (count < words.size() && (isAmount(words[count]) || articles.count(words[count])))
        ++count;
    return count < words.size() ? count : 0;
}

bool beginsWithMeasure(const std::vector<std::string> &words)
{
    static const Words measures{
        "assiette", "bag",   "bar",    "boite",    "bol",     "bottle", "boule",      "bout",     "bouteille",
        "bowl",     "box",   "brick",  "can",      "canette", "carre",  "carton",     "coupe",    "cube",
        "cuillere", "cup",   "dash",   "filet",    "flute",   "glass",  "handful",    "jar",      "loaf",
        "morceau",  "mug",   "pack",   "packet",   "paquet",  "part",   "piece",      "pinch",    "pincee",
        "pint",     "pinte", "plate",  "poignee",  "portion", "pot",    "sachet",     "scoop",    "serving",
        "shot",     "slice", "spoon",  "spoonful", "square",  "stick",  "tablespoon", "tablette", "tass",
        "teaspoon", "tin",   "tranch", "tub",      "tube",    "verre"};
    static const Words of{"d", "de", "of"};
    return words.size() > 2 && measures.count(words[0]) && of.count(words[1]);
}

} // namespace

FoodQuery::FoodQuery(const QString &text, bool french)
{
    static const Words beside{"avec", "en", "from", "in", "on", "with"};
    std::vector<std::string> typed = SearchText::words(text);
    // "2% milk" is another one than milk.
    if (!text.contains(QLatin1Char('%')))
        typed.erase(typed.begin(), typed.begin() + std::ptrdiff_t(numberWords(typed)));
    if (typed.size() > 3 && typed[0] == "cuillere" && typed[1] == "a")
        typed.erase(typed.begin() + 1, typed.begin() + 3); // "à soupe"
    const bool isMeasured = beginsWithMeasure(typed);
    bool isSubject = true;
    for (const std::string &word : typed) {
        isSubject &= !beside.count(word);
        // In French it is tea.
        if (SearchText::isFiller(word) || (!french && word == "the" && typed.size() > 1))
            continue;
        words.push_back(!french && word == "pate" ? "patee" : word); // only French has « pâtes », too
        if (isSubject)
            subjectEnd = words.size();
    }
    // "Pasta wi" is about to say with what.
    if (words.size() > 1 && SearchText::beginsFiller(words.back()))
        words.pop_back();
    // "Pint of b" is about to be beer.
    if (isMeasured && words.size() == 1)
        words = {typed.back()};
    if (words.empty())
        words = typed;
    subject = isMeasured && words.size() > 1;
    subjectEnd = subjectEnd > subject ? std::min(subjectEnd, words.size()) : words.size();
}

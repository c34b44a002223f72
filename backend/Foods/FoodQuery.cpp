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

// How many words at the beginning say how much of it: "2 eggs", "100 g rice", "un verre de lait".
size_t amountWords(const std::vector<std::string> &words)
{
    static const Words articles{"a", "an", "un", "une", "g", "kg", "ml", "cl", "l", "oz"};
    static const Words measures{"assiette", "bol",   "bottle", "bouteille", "bowl",    "can",
                                "canette",  "cup",   "glass",  "handful",   "morceau", "mug",
                                "part",     "piece", "plate",  "poignee",   "portion", "pot",
                                "slice",    "tasse", "tranch", "verre"};
    static const Words of{"d", "de", "of"};
    size_t count = 0;
    while (count < words.size() && (isAmount(words[count]) || articles.count(words[count])))
        ++count;
    if (count + 1 < words.size() && measures.count(words[count]) && of.count(words[count + 1]))
        count += 2;
    return count < words.size() ? count : 0;
}

} // namespace

FoodQuery::FoodQuery(const QString &text, bool french)
{
    static const Words beside{"in", "of", "on", "with"};
    std::vector<std::string> typed = SearchText::words(text);
    // "2% milk" is another one than milk.
    if (!text.contains(QLatin1Char('%')))
        typed.erase(typed.begin(), typed.begin() + std::ptrdiff_t(amountWords(typed)));
    bool isSubject = true;
    for (const std::string &word : typed) {
        isSubject &= words.empty() || !beside.count(word);
        // In French it is tea.
        if (SearchText::isFiller(word) || (!french && word == "the" && typed.size() > 1))
            continue;
        if (isSubject && !french)
            mainWord = words.size();
        words.push_back(word);
    }
    // "Pasta wi" is about to say with what.
    if (words.size() > 1 && SearchText::beginsFiller(words.back())) {
        words.pop_back();
        mainWord = std::min(mainWord, words.size() - 1);
    }
    if (words.empty())
        words = typed;
}

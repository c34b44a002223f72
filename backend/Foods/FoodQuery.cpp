#include "FoodQuery.h"

#include "AmountWords.h"
#include "SearchText.h"

#include <algorithm>

namespace {

bool isUnit(const std::string &word, const AmountWords &amounts)
{
    return amounts.is(word, AmountWords::Gram) || amounts.is(word, AmountWords::Millilitre);
}

// How many words at the beginning only count: "2 eggs", "100 g rice", "un verre de lait".
size_t numberWords(const std::vector<std::string> &words, bool french, const AmountWords &amounts)
{
    size_t count = 0;
    const auto counts = [&](size_t at) {
        const std::string &word = words[at];
        const auto unit =
            std::find_if_not(word.begin(), word.end(), [](char c) { return c >= '0' && c <= '9'; });
        if (unit != word.begin())
            return unit == word.end() || isUnit({unit, word.end()}, amounts);
        // "Half a cup", but "half and half" is cream, and "the" may be tea.
        const AmountWords::Phrase *number = amounts.find(word, french);
        const bool isPartOfOne = at + 1 < words.size() && (words[at + 1] == "a" || words[at + 1] == "an");
        return (number && number->role == AmountWords::Number && (number->value >= 1 || isPartOfOne)) ||
               (amounts.is(word, AmountWords::Some) && word != "the") || (count > 0 && isUnit(word, amounts));
    };
    while (count < words.size() && counts(count))
        ++count;
    return count < words.size() ? count : 0;
}

// "Cup of rice", and "2 cups rice", but "cup noodles" are called so.
bool beginsWithMeasure(const std::vector<std::string> &words, bool isCounted, const AmountWords &amounts)
{
    const bool saysOf = words.size() > 2 && (amounts.is(words[1], AmountWords::Of) || words[1] == "d");
    return words.size() > 1 && (saysOf || isCounted) &&
           (amounts.is(words[0], AmountWords::Serving) || isUnit(words[0], amounts));
}

} // namespace

FoodQuery::FoodQuery(const QString &text, bool french, const AmountWords &amounts)
{
    std::vector<std::string> typed = SearchText::words(text);
    // "2% milk" is another one than milk.
    const size_t numbers = text.contains(QLatin1Char('%')) ? 0 : numberWords(typed, french, amounts);
    const auto first = typed.begin() + std::ptrdiff_t(numbers);
    const auto isFigure = [](const std::string &word) { return word[0] >= '0' && word[0] <= '9'; };
    if (std::none_of(typed.begin(), first, isFigure))
        std::remove_copy_if(typed.begin(), first, std::back_inserter(number), SearchText::isFiller);
    typed.erase(typed.begin(), first);
    if (typed.size() > 3 && typed[0] == "cuillere" && typed[1] == "a")
        typed.erase(typed.begin() + 1, typed.begin() + 3); // "à soupe"
    const bool isMeasured = beginsWithMeasure(typed, numbers > 0, amounts);
    bool isSubject = true;
    for (const std::string &word : typed) {
        isSubject &= !amounts.is(word, AmountWords::With) && !amounts.is(word, AmountWords::In);
        // In French it is tea.
        if (SearchText::isFiller(word) || (!french && word == "the" && typed.size() > 1))
            continue;
        words.push_back(french ? word : SearchText::inEnglish(word));
        if (isSubject)
            subjectEnd = words.size();
    }
    // "Pasta wi" is about to say with what.
    if (words.size() > 1 && SearchText::beginsFiller(words.back()))
        words.pop_back();
    const AmountWords::Phrase *measure = isMeasured ? amounts.find(typed.front(), french) : nullptr;
    isDrunk = measure && measure->isVessel();
    // "Pint of b" is about to be beer, and "peanut b" peanut butter.
    endsInLetter = typed.size() > 1 && typed.back().size() == 1 && SearchText::isFiller(typed.back()) &&
                   !SearchText::beginsFiller(typed.back());
    if (isMeasured && words.size() == 1)
        words = {typed.back()};
    else if (endsInLetter)
        words.push_back(typed.back());
    if (words.empty())
        words = typed;
    subject = isMeasured && words.size() > 1;
    subjectEnd = subjectEnd > subject ? std::min(subjectEnd, words.size()) : words.size();
}

#pragma once

#include <QString>
#include <string>
#include <vector>

class AmountWords;

// What somebody wants, out of what they typed: "a pint of cold beer with friends" is beer.
struct FoodQuery
{
    std::vector<std::string> words;  // those that tell something, as SearchText::words() makes them
    std::vector<std::string> number; // words that stood before them, and count unless they belong to a name
    // The words that say what it is stand from here to there. Before them stands a measure ("carré de
    // chocolat", but also "carré d'agneau"), behind them what comes with it.
    size_t subject = 0;
    size_t subjectEnd = 0;
    bool endsInLetter = false; // the last word has only begun
    bool isDrunk = false;      // likely: "a glass of m"

    FoodQuery(const QString &text, bool french, const AmountWords &amounts);
};

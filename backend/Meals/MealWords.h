#pragma once

#include "backend/Foods/AmountWords.h"

#include <optional>
#include <string>
#include <vector>

// A word or a number of a sentence, and where it stands.
struct MealWord
{
    std::string text; // as SearchText::words() makes them; an apostrophe stays where it parts: "d'"
    qsizetype begin = 0;
    qsizetype end = 0;
    std::optional<double> number = {};
    bool isTimes = false; // "x 2"
    bool hasAccent = false;
    bool beginsClause = false; // behind a comma, a full stop, a new line
    bool beginsPart = false;   // but not behind a comma
    bool beginsList = false;   // behind a colon

    static std::vector<MealWord> of(const QString &sentence);
};

// The longest phrase that begins with this word; length becomes the number of its words.
const AmountWords::Phrase *phraseAt(const AmountWords &amounts, const std::vector<MealWord> &words,
                                    size_t first, size_t *length);

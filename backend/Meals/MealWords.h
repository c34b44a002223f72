#pragma once

#include <QString>
#include <optional>
#include <string>
#include <vector>

// A word, a number or a sign of a sentence, and where it stands.
struct MealWord
{
    enum Break { None, Times, Comma, Stop, Dash, Colon };

    std::string text; // as SearchText::words() makes them; an apostrophe stays where it parts: "d'"
    qsizetype begin = 0;
    qsizetype end = 0;
    std::optional<double> number = {};
    bool hasAccent = false;
    bool isPlural = false;
    Break before = None;

    static std::vector<MealWord> of(const QString &sentence);
};

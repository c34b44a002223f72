#pragma once

#include <QString>
#include <string>
#include <vector>

// What somebody wants, out of what they typed: "a glass of milk" is milk.
struct FoodQuery
{
    std::vector<std::string> words; // those that tell something, as SearchText::words() makes them
    // The one that says what it is: "beef WELLINGTON", "PASTA with truffles", and in French "SALADE
    // landaise".
    size_t mainWord = 0;

    FoodQuery(const QString &text, bool french);
};

#pragma once

#include <QString>
#include <string>
#include <string_view>
#include <vector>

// Words as the search compares them: small letters without accents, singular.
namespace SearchText {

// "Crème brûlée, 2 eggs" is creme, brulee, 2, egg.
std::vector<std::string> words(const QString &text);

// "with", "of" and the like, which say nothing about a food.
bool isFiller(const std::string &word);
bool beginsFiller(const std::string &word); // "wi"
// The others; all of them when there is nothing else.
std::vector<std::string> tellingWords(const QString &text);

// How many slips of the finger lie between two words: a letter too many, missing, wrong, or two in the wrong
// order. Answers most + 1 as soon as there are more than that.
int slips(std::string_view typed, std::string_view meant, int most);

// Only French has « pâtes », too.
std::string inEnglish(const std::string &word);

} // namespace SearchText

#pragma once

#include <QRegularExpression>
#include <optional>
#include <string>
#include <vector>

// What people write, made easier to read by the rows of "spellings.tsv": "toast w/o butter" is toast without
// butter.
struct MealSpellings
{
    explicit MealSpellings(const QString &folder);
    QString tidied(QString sentence, size_t firstRow = 0) const;

    std::vector<std::pair<QRegularExpression, QString>> rows;
};

// A word, a number or a sign of a tidied sentence, and where it stands.
struct MealWord
{
    std::string text; // as SearchText::words() makes them; an apostrophe stays where it parts: "d'"
    qsizetype begin = 0;
    qsizetype end = 0;
    std::optional<double> number = {};
    bool hasAccent = false;
    bool isPlural = false;
    QByteArray mark = {}; // before it: "comma", "stop", "bracket" or "colon"

    static std::vector<MealWord> of(const QString &sentence);
};

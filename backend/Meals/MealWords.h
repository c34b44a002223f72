#pragma once

#include <QRegularExpression>
#include <optional>
#include <string>
#include <vector>

// What people write, made easier to read by the rows of "spellings.tsv": "toast w/o butter" is toast without
// butter.
class MealSpellings
{
public:
    explicit MealSpellings(const QString &folder);
    QString tidied(QString sentence) const;

private:
    std::vector<std::pair<QRegularExpression, QString>> m_rows;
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
    bool isOwner = false; // "gran's"
    QByteArray mark = {}; // before it: "comma", "stop", "bracket" or "colon"

    static std::vector<MealWord> of(const QString &sentence);
};

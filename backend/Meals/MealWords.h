#pragma once

#include <QHash>
#include <QString>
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

// What the words around a food say about its amount, from "amounts.tsv".
class MealPhrases
{
public:
    enum Role { Number, Gram, Millilitre, Serving, Size, Some, Of, And, With, MadeOf, Without, Or, Story };
    struct Phrase
    {
        Role role;
        double value = 0;
        QString serving = {};   // of Serving: the foods' own name for it
        bool isVolume = false;  // of Serving: the value is in millilitres
        bool isEnglish = false; // a sentence with this word is in this language
        bool isFrench = false;
        bool hasAccent = false;
    };

    explicit MealPhrases(const QString &file);

    // The longest phrase that begins with this word; length becomes the number of its words.
    const Phrase *at(const std::vector<MealWord> &words, size_t first, size_t *length) const;

private:
    void add(const QString &wordings, const Phrase &phrase);

    QHash<QByteArray, Phrase> m_phrases;
};

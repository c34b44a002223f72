#pragma once

#include <QHash>
#include <QString>
#include <string>

// What the words around a food say about its amount, from "amounts.tsv": "two", "slices", "of".
class AmountWords
{
public:
    enum Role {
        Number,
        Gram,
        Millilitre,
        Serving,
        Size,
        Some,
        Of,
        And,
        With,
        MadeOf,
        Without,
        Or,
        Story
    };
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

    explicit AmountWords(const QString &file);

    // words: as SearchText::words() makes them, parted by blanks; an apostrophe stays where it parts: "d' une".
    const Phrase *find(const std::string &words) const;
    bool is(const std::string &word, Role role) const
    {
        const Phrase *phrase = find(word);
        return phrase && phrase->role == role;
    }

private:
    void add(const QString &wordings, const Phrase &phrase);

    QHash<QByteArray, Phrase> m_phrases;
};

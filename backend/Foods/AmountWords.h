#pragma once

#include <QHash>
#include <QString>
#include <array>
#include <optional>
#include <string>

// What the words around a food say about its amount, from "amounts.tsv": "two", "slices", "of". And what
// people tell beside it, from "talk.tsv".
class AmountWords
{
public:
    // Up to Size they count, from Some on they say nothing about a food by themselves.
    enum Role {
        Number,
        Gram,
        Millilitre,
        Kilocalorie,
        Serving,
        Size,
        State,
        Never,
        Other, // any word that isn't in the table
        Some,
        And,
        Of,
        In,
        Taste,
        With,
        MadeOf,
        Without,
        Avoided,
        Or,
        Beside,
        Share,
        Story,
        Others, // who had what follows
        Me
    };
    struct Phrase
    {
        Role role;
        double value = 0;
        QString name = {};     // in the table; of Serving: the foods' own one
        bool isVolume = false; // of Serving: the value is in millilitres
        bool isAdded = false;  // of Number: "and a half"
        bool isRough = false;  // of Number: "a few"
        bool hasAccent = false;
        // Of Share: the number in it says between how many, or with how many others.
        std::optional<int> others = {};

        // A bowl is, a spoon isn't.
        bool isVessel() const { return isVolume && value >= 100; }
    };

    explicit AmountWords(const QString &folder);

    // words: as SearchText::words() makes them, parted by blanks; an apostrophe stays where it parts: "d'
    // une". "#" stands for any number, "*" at its end or begin for any word.
    const Phrase *find(const std::string &words, bool french) const;
    // In either language.
    bool is(const std::string &word, Role role) const;

private:
    static std::string keyOf(const QString &wording);
    void add(Phrase phrase, const QString &wordings, bool french);

    std::array<QHash<QByteArray, Phrase>, 2> m_phrases; // English, French
};

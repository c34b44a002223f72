#pragma once

#include "FoodTable.h"

#include <array>
#include <span>
#include <string>

// The words of all foods: which foods have each of them, and how much these are about it.
class FoodIndex
{
public:
    // What a word is worth by where it stands, in hundredths.
    static constexpr quint8 headWeight = 100;  // "milk" in "whole milk"
    static constexpr quint8 pairWeight = 75;   // each one in "chicken and rice"
    static constexpr quint8 nameWeight = 60;   // "whole" in "whole milk"
    static constexpr quint8 kindWeight = 45;   // "cereal" for a food that is one
    static constexpr quint8 detailWeight = 40; // behind the first comma, or the maker
    static constexpr quint8 otherWeight = 30;  // what the name doesn't say
    // French names stand below English ones, where a word belongs to both: "steak", "corn flakes".
    static constexpr int frenchPercent = 75;
    static constexpr quint8 frenchHeadWeight = headWeight * frenchPercent / 100;
    // Bits of Posting::names; the others are for what else it is called.
    static constexpr quint64 englishName = 1;
    static constexpr quint64 frenchName = 2;

    // One word of one food. Numbers in hundredths.
    struct Posting
    {
        quint16 food;
        quint8 weight = 0; // how much the food is about this word
        quint8 share = 0;  // of the wording that this word makes up: all of "milk", half of "milk chocolate"
        quint8 frenchWeight = 0; // the same in French names alone
        quint8 frenchShare = 0;
        quint8 said = 0; // the share of any name, in whichever language
        bool isFrench = false;
        bool isEnglish = false;
        bool isOtherName = false; // the whole of one: "prosciutto"
        bool isCalled = false;    // it stands in a name, not only in the details
        bool saysWhatItIs = false;
        bool isFirst = false; // in the English name
        quint64 names = 0;    // a bit for each name that has it
    };
    struct Word
    {
        std::string text;
        std::vector<Posting> postings;
        bool isWritten = false;  // in some name; nobody writes "hotdog" there
        bool isEaten = false;    // some food that has it isn't rare
        bool isEveryday = false; // it says what some everyday food is
        // How likely it is on its way when somebody begins to type, in English and in French
        std::array<float, 2> usual{};
    };
    struct Standing
    {
        float everyday; // up to 0.9
        float length;   // the words of its name
        bool hasFrenchName;
        bool isBrand;
        bool isDrink;
    };

    explicit FoodIndex(const FoodTable &table);

    // By the places of the foods in the table
    const std::vector<Standing> &standings() const { return m_standings; }
    const Word *word(const std::string &text) const;
    std::span<const Word> begunWith(const std::string &typed) const;
    // "Cheeseburger" for "burger", but not "spritz" for "ritz"
    std::vector<const Word *> endingIn(const std::string &typed) const;
    // The nearest words, with one slip or, in longer ones, two.
    std::vector<const Word *> near(const std::string &typed) const;

private:
    void judge(Word &word) const;

    std::vector<Word> m_words;      // sorted
    std::vector<quint32> m_letters; // of each word
    std::vector<Standing> m_standings;
};

#pragma once

#include "Rules.h"
#include "backend/Meals/MealPlates.h"

#include <memory>

// A sentence whose energy is known, and where every choice for its foods leads. To put them on plates takes
// long, so that is done once for each way, when rules first take it.
class Sentence
{
public:
    // What the foods on the plates are worth in the end.
    struct Result
    {
        bool isRight = false;
        bool isFar = false;
        float value = 0; // more is better; about 1 where it is right
    };
    // Something has to be chosen, or there is a result.
    struct Step
    {
        // What is looked at all the time comes first, so that it lies together in memory.
        std::optional<Result> result = {};
        Facts facts = {};
        // Which rule decides and how, as of this version of the rules
        size_t rule = 0;
        size_t choice = 0;
        size_t version = 0;
        std::array<std::unique_ptr<Step>, choices.size()> next = {}; // by choice
        QList<size_t> path = {};                                     // the choices before
    };

    // row: language, sentence, least and most energy, and the foods with their grams where somebody looked at
    // them: "Black tea 240; Milk 30". The sentence sets knowledge.choose.
    Sentence(const QStringList &row, MealKnowledge &knowledge,
             const QHash<QString, const FoodTable::Food *> &foodsByName);
    Q_DISABLE_COPY_MOVE(Sentence) // the reading refers to the words

    const Result &result(const Rules &rules, const Change &change = {});
    // Where the rules decide something.
    std::vector<const Step *> steps(const Rules &rules);

private:
    std::unique_ptr<Step> go(const QList<size_t> &path) const;
    Result judge(const MealPlates &plates) const;

    MealKnowledge &m_knows;
    const std::vector<MealWord> m_words;
    const MealReading m_reading;
    const double m_least;
    const double m_most;
    QHash<const FoodTable::Food *, double> m_foods; // the energy of each
    std::unique_ptr<Step> m_first;
};

/*
 * Reads a sentence once, then finds out what its foods become under any rules. Each time
 * MealPlates asks for a choice is a step in a tree: it keeps the facts known there and a branch
 * for each choice taken so far. result() follows the rules down the tree and has go() build just
 * the branches that are new, so trying many changes mostly walks known ground. A branch ends where
 * nothing is left to ask, and judge() gives its result a value.
 */
#include "Sentence.h"

#include "backend/Meals/MealReader.h"

#include <cmath>

namespace {

double energyOf(const FoodTable::Food &food, double grams)
{
    return double(food.nutrients[FoodTable::Calories]) * grams / 100;
}

// The first rule that holds after the change decides. This is asked for each change and sentence, so it looks
// for another rule only where it has to.
size_t choose(Sentence::Step &step, const Rules &rules, const Change &change)
{
    if (step.version != rules.version()) {
        step.version = rules.version();
        step.rule = rules.find(step.facts);
        step.choice = rules.choice(step.rule);
    }
    // The new rule comes before the one at its place, so it also wins when the two places are
    // equal.
    const auto isNewOneFirst = [&](size_t rule) {
        return change.added && change.place <= rule && change.added->holds(step.facts);
    };
    if (isNewOneFirst(step.rule))
        return change.added->choice;
    // If the change removes nothing, this is always true.
    if (step.rule != change.removed)
        return step.choice;
    // No rule before the removed one holds, so the search goes on behind it. The new rule is asked
    // again as it may lie in between: with 3 removed, the new one at 5 and the next that holds at
    // 7, the new one decides.
    const size_t next = rules.find(step.facts, step.rule + 1);
    return isNewOneFirst(next) ? change.added->choice : rules.choice(next);
}

} // namespace

Sentence::Sentence(const QStringList &row, MealKnowledge &knowledge,
                   const QHash<QString, const FoodTable::Food *> &foodsByName)
    : m_knows(knowledge), m_words(MealWord::of(knowledge.spellings.tidied(row.value(1)))),
      m_reading(MealReader::best(knowledge, m_words, QLocale(row[0]))), m_least(row.value(2).toDouble()),
      m_most(row.value(3).toDouble())
{
    // Each part is a name and grams, split at the last space: "brown rice 150" is 150 g of "brown
    // rice". At 120 calories per 100 g, 180 are expected. Names that aren't in the table are
    // passed over.
    for (const QString &part : row.value(4).split(QStringLiteral("; "), Qt::SkipEmptyParts)) {
        if (const FoodTable::Food *food = foodsByName.value(part.section(QLatin1Char(' '), 0, -2)))
            m_foods[food] += energyOf(*food, part.section(QLatin1Char(' '), -1).toDouble());
    }
    m_first = go({});
}

const Sentence::Result &Sentence::result(const Rules &rules, const Change &change)
{
    Step *step = m_first.get();
    while (!step->result) {
        const size_t choice = choose(*step, rules, change);
        std::unique_ptr<Step> &next = step->next[choice];
        if (!next)
            next = go(step->path + QList{choice});
        step = next.get();
    }
    return *step->result;
}

std::vector<const Sentence::Step *> Sentence::steps(const Rules &rules)
{
    // Without this, the loop could meet a branch that isn't built yet.
    result(rules); // goes there
    std::vector<const Step *> steps;
    for (Step *step = m_first.get(); !step->result; step = step->next[choose(*step, rules, {})].get())
        steps.push_back(step);
    return steps;
}

// Puts the foods on plates with these choices, and stops to look where they end.
std::unique_ptr<Sentence::Step> Sentence::go(const QList<size_t> &path) const
{
    // Starts from the beginning each time: the first questions get the answers in the path, and
    // the facts of the next one are kept. Later ones get the empty name just to come to an end,
    // and those plates aren't judged. This relies on MealPlates asking the same questions after
    // the same answers.
    std::optional<Facts> open;
    qsizetype count = 0;
    m_knows.choose = [&](const MealFacts &known) {
        if (count < path.size())
            return choices[path[count++]].name;
        if (!open)
            open = bitsOf(known);
        return QByteArray();
    };
    const MealPlates plates(m_knows, m_reading);
    auto step = std::make_unique<Step>();
    if (open)
        step->facts = *open;
    else
        step->result = judge(plates);
    step->path = path;
    // The function refers to variables of this call, so it must not outlive them.
    m_knows.choose = {};
    return step;
}

Sentence::Result Sentence::judge(const MealPlates &plates) const
{
    double energy = 0;
    QHash<const FoodTable::Food *, double> missing = m_foods; // less than nothing: there is too much of it
    for (const MealPlate &plate : plates.plates()) {
        for (const MealItem &item : plate.items(m_knows)) {
            const double own = energyOf(*item.food, item.grams);
            energy += own;
            // A food that nobody expected starts at 0 and goes below it, so it counts as wrong,
            // too.
            missing[item.food] -= own;
        }
    }
    Result result;
    result.isRight = energy >= m_least - 0.5 && energy <= m_most + 0.5;
    result.isFar = energy < m_least / 2 || energy > m_most * 1.5 + 5;
    constexpr double little = 20; // so that a few calories of tea don't count as twice as many
    const double off = energy < m_least ? (m_least + little) / (std::max(0., energy) + little)
                                        : (energy + little) / (m_most + little);
    // Being off by a factor of 2 already costs the full 1.5. With at least 300 expected and 140
    // found, 320 / 160 is 2, which gives -1.5.
    result.value = result.isRight ? 1 : -float(std::min(1.5, 1.5 * std::log2(off)));
    if (!m_foods.empty()) {
        double wrong = 0;
        for (const double difference : std::as_const(missing))
            wrong += std::abs(difference);
        constexpr double likeThese = 0.7; // what it is worth that the foods are the right ones
        // With 180 calories found and 100 of them wrong, 100 / 200 leaves half of the 0.7. The
        // value therefore lies between -1.5 and 1.7.
        result.value += float(likeThese * (1 - std::min(1., wrong / (std::abs(energy) + little))));
    }
    return result;
}

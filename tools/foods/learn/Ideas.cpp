/*
 * Makes random changes to the rules that might help. About two in three start from a sentence that
 * is read wrongly: one of its steps is picked, every choice is tried there, and if one is better,
 * a rule is bent or added to get it. The others vary a rule that exists. Nothing here changes the
 * rules, and what lacks grounds is dropped at the end.
 */
#include "Ideas.h"

#include <random>

namespace {

// Guesses; Lesson::gains() tells what they are worth.
class Inventor
{
public:
    Inventor(const Rules &rules, std::deque<Sentence> &sentences) : m_rules(rules)
    {
        // Pointers into the deque stay good as long as nobody adds or removes sentences while the
        // inventor lives.
        for (Sentence &sentence : sentences) {
            if (!sentence.result(rules).isRight)
                m_wrong.push_back(&sentence);
        }
    }

    // Often there is none.
    std::optional<Change> idea()
    {
        if (!m_wrong.empty() && any(3) > 0)
            return ideaFor(*m_wrong[any(m_wrong.size())]);
        if (m_rules.size() > 0)
            return variation();
        return {};
    }

private:
    // It must not get 0, as it divides by it. Callers look first whether there is anything to
    // choose from.
    size_t any(size_t below) { return m_random() % below; }

    // A set with one of them, if there are any.
    Facts oneOf(const Facts &facts)
    {
        Facts one;
        if (facts.any()) {
            size_t fact = 0;
            // Skips a random number of the bits that are set. With 2, 5 and 9 set and one to skip,
            // it passes 2 and stops at 5.
            for (size_t others = any(facts.count()); !facts[fact] || others-- > 0;)
                ++fact;
            one.set(fact);
        }
        return one;
    }

    // A rule that is gone, elsewhere, shorter or longer.
    Change variation()
    {
        const size_t place = any(m_rules.size());
        Rule rule = m_rules[place];
        // Takes one fact away, but leaves a rule its last one, as a rule without facts would hold
        // everywhere.
        const auto shorten = [&] {
            if ((rule.needs | rule.excludes).count() > 1) {
                const Facts lost = oneOf(rule.needs | rule.excludes);
                rule.needs &= ~lost;
                rule.excludes &= ~lost;
            }
        };
        // One time in five each: the rule goes, moves, loses a fact, swaps a fact for another, or
        // gets one more. The last two may draw a fact it has already.
        switch (any(5)) {
        case 0:
            return Change{place};
        case 1:
            return Change{place, rule, any(m_rules.size())};
        case 2:
            shorten();
            break;
        case 3:
            shorten();
            [[fallthrough]];
        default:
            (any(2) ? rule.needs : rule.excludes) |= oneOf(factNames.all());
        }
        return Change{place, rule, place};
    }

    std::optional<Change> ideaFor(Sentence &sentence)
    {
        const std::vector<const Sentence::Step *> steps = sentence.steps(m_rules);
        if (steps.empty())
            return {};
        const Sentence::Step &step = *steps[any(steps.size())];
        const std::optional<size_t> choice = betterChoice(sentence, step);
        if (!choice)
            return {};
        const Facts others = factNames.all() & ~step.facts;
        if (step.rule < m_rules.size() && any(3) == 0) {
            // The rule that decides is right elsewhere, maybe, but not here
            Rule rule = m_rules[step.rule];
            // Either way the rule no longer holds at this step: it excludes a fact that is known
            // here or needs one that isn't.
            if (any(2))
                rule.excludes |= oneOf(step.facts);
            else
                rule.needs |= oneOf(others);
            return Change{step.rule, rule, step.rule};
        }
        Rule rule{{}, {}, *choice};
        // One to four draws, though the same fact may come twice.
        for (size_t count = 1 + any(4); count > 0; --count)
            rule.needs |= oneOf(step.facts);
        // Adds facts until one of them is a ground for the choice. If 20 more draws don't find
        // any, ideas() drops the rule.
        for (int tries = 0; tries < 20 && !rule.hasGrounds(); ++tries)
            rule.needs |= oneOf(step.facts);
        for (size_t count = any(3); count > 0; --count)
            rule.excludes |= oneOf(others);
        // The place is at most that of the rule that decides now, so the new one comes before it.
        // Where no rule holds, that is the size, and the new one may also come last.
        return Change{{}, rule, any(step.rule + 1)};
    }

    // The best one, if any is better than what the rules choose.
    std::optional<size_t> betterChoice(Sentence &sentence, const Sentence::Step &step)
    {
        std::optional<size_t> better;
        float best = sentence.result(m_rules).value;
        for (size_t choice = 0; choice < choices.size(); ++choice) {
            // Tries the choice with a rule at the very top that needs all facts of this step, so
            // it is sure to decide here. The value is that of the whole sentence, with whatever
            // follows from the choice.
            const float value = sentence.result(m_rules, {{}, Rule{step.facts, {}, choice}}).value;
            if (value > best) {
                best = value;
                better = choice;
            }
        }
        return better;
    }

    const Rules &m_rules;
    std::vector<Sentence *> m_wrong;
    std::mt19937 m_random{std::random_device()()};
};

} // namespace

std::vector<Change> ideas(const Rules &rules, std::deque<Sentence> &sentences)
{
    Inventor inventor(rules, sentences);
    std::vector<Change> ideas;
    for (int i = 0; i < 500; ++i) {
        const std::optional<Change> idea = inventor.idea();
        if (idea && (!idea->added || idea->added->hasGrounds()))
            ideas.push_back(*idea);
    }
    return ideas;
}

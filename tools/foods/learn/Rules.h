#pragma once

#include "Facts.h"

#include <optional>
#include <vector>

// What can become of a food, as MealPlates knows it.
struct Choice
{
    QByteArray name;
    // A rule has to need a fact that begins like one of these. Others may get the energy right, too, but by
    // chance.
    std::vector<QByteArray> grounds;
};
inline const std::array choices{Choice{"", {}},
                                Choice{"on", {"dish ", "food "}},
                                Choice{"out", {"without", "avoided", "after out", "had"}},
                                Choice{"heading", {"colon", "bracket", "dish is occasion", "alike"}},
                                Choice{"same", {"same kind", "alike"}},
                                Choice{"held", {"dish has it", "dish contains it"}},
                                Choice{"with", {"dish takes it"}},
                                Choice{"filled", {"dish has plain"}},
                                Choice{"<filled", {"food has plain"}},
                                Choice{"instead", {"dish has it"}},
                                Choice{"named", {"named"}},
                                Choice{"<held", {"food has it", "food contains it", "food takes it"}},
                                Choice{"<with", {"food takes it"}},
                                Choice{"<named", {"named"}}};

struct Rule
{
    Facts needs = {};
    Facts excludes = {};
    size_t choice = 0;

    bool holds(const Facts &facts) const { return ((needs & ~facts) | (excludes & facts)).none(); }
    bool hasGrounds() const;
    double length() const { return 3 + double(needs.count() + excludes.count()); }
};

// One rule less, one more, or one in place of another.
struct Change
{
    std::optional<size_t> removed = {};
    std::optional<Rule> added = {};
    size_t place = 0; // of the rule before which the new one comes
};

// The rows of "joints.tsv": the first rule that holds decides.
class Rules
{
public:
    explicit Rules(const QString &file);

    // The lines at the top of the file that explain it stay.
    void save(const QString &file) const;

    size_t size() const { return m_rules.size(); }
    const Rule &operator[](size_t place) const { return m_rules[place]; }
    // Grows with each change.
    size_t version() const { return m_version; }

    // Where the first rule from there on stands that holds; the size where none does.
    size_t find(const Facts &facts, size_t from = 0) const
    {
        while (from < m_rules.size() && !m_rules[from].holds(facts))
            ++from;
        return from;
    }
    size_t choice(size_t place) const { return place < m_rules.size() ? m_rules[place].choice : 0; }

    // How much longer a change makes them.
    double growth(const Change &change) const
    {
        return (change.added ? change.added->length() : 0) -
               (change.removed ? m_rules[*change.removed].length() : 0);
    }
    // Other changes that were meant for the rules as they were will fit the new ones.
    void apply(const Change &change, std::vector<Change> &others);

private:
    std::vector<Rule> m_rules;
    size_t m_version = 1;
};

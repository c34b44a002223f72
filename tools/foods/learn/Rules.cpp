/*
 * Reads the rules from a table, writes them back, and applies a change to them. In memory a rule
 * has bits for its facts and an index into "choices", while the file has names for both. The order
 * of the rules decides what they mean, so whatever refers to a place has to move along when one
 * comes or goes.
 */
#include "Rules.h"

#include <QFile>
#include <QSaveFile>
#include <algorithm>

// Only needed facts count, not excluded ones. A choice that lists no grounds is always fine.
bool Rule::hasGrounds() const
{
    const std::vector<QByteArray> &grounds = choices[choice].grounds;
    for (size_t fact = 0; fact < needs.size(); ++fact) {
        if (needs[fact] && std::any_of(grounds.begin(), grounds.end(), [fact](const QByteArray &ground) {
                return factNames[fact].startsWith(ground);
            }))
            return true;
    }
    return grounds.empty();
}

Rules::Rules(const QString &file)
{
    const MealRules table(file);
    for (const MealRules::Rule &row : table.rows) {
        Rule rule{bitsOf(row.needs), bitsOf(row.excludes)};
        // The choice starts at 0 and grows until the name fits. A name that isn't known ends the
        // program.
        while (choices[rule.choice].name != row.choice) {
            if (++rule.choice == choices.size())
                qFatal("Nothing is called %s", row.choice.constData());
        }
        m_rules.push_back(rule);
    }
}

void Rules::save(const QString &path) const
{
    QFile old(path);
    QSaveFile file(path);
    if (!old.open(QIODevice::ReadOnly) || !file.open(QIODevice::WriteOnly))
        qFatal("Can't write %s", qPrintable(path));
    // The old file has to exist, as its first lines are copied. It can be read meanwhile, since
    // QSaveFile replaces it only on commit.
    for (QByteArray line = old.readLine(); line.startsWith('#'); line = old.readLine())
        file.write(line);
    for (const Rule &rule : m_rules) {
        QByteArrayList facts;
        for (const auto &[sign, own] : {std::pair("", rule.needs), std::pair("not ", rule.excludes)}) {
            for (size_t fact = 0; fact < own.size(); ++fact) {
                if (own[fact])
                    facts.append(sign + factNames[fact]);
            }
        }
        file.write(choices[rule.choice].name + '\t' + facts.join(", ") + '\n');
    }
    if (!file.commit())
        qFatal("Can't write %s", qPrintable(path));
}

void Rules::apply(const Change &change, std::vector<Change> &others)
{
    // Where a rule stands afterwards. With one added at 2 and the one at 5 removed, 3 becomes 4,
    // while 7 stays 7.
    const auto moved = [&](size_t place) {
        return place + (change.added && change.place <= place) - (change.removed && *change.removed < place);
    };
    std::erase_if(others, [&](const Change &other) { // what they replace is gone
        return other.removed && other.removed == change.removed;
    });
    for (Change &other : others) {
        if (other.removed)
            other.removed = moved(*other.removed);
        other.place = moved(other.place);
    }
    const auto at = [this](size_t place) { return m_rules.begin() + std::ptrdiff_t(place); };
    if (change.added)
        m_rules.insert(at(change.place), *change.added);
    // The new rule is in already, so the old one may have moved. If rule 4 is replaced in its
    // place, it stands at 5 now.
    if (change.removed)
        m_rules.erase(at(moved(*change.removed)));
    // Tells the steps of the sentences that the rule they remember may no longer be the one that
    // decides.
    ++m_version;
}

/*
 * Picks a choice from a tabbed file: the constructor turns its rows into sets of needed and
 * excluded facts, and calling the object tests them in file order.
 */
#include "MealRules.h"

#include "system/Storage/TabbedFile.h"

void MealFacts::add(const QByteArray &about, std::initializer_list<std::pair<const char *, bool>> facts)
{
    for (const auto &[fact, holds] : facts) {
        if (holds)
            insert(about + fact);
    }
}

MealRules::MealRules(const QString &file)
{
    for (const QStringList &row : readTabbedFile(file)) {
        Rule rule{row[0].toUtf8(), {}, {}};
        for (const QString &fact : row.value(1).split(QStringLiteral(", "), Qt::SkipEmptyParts)) {
            if (fact.startsWith(QLatin1String("not ")))
                rule.excludes.insert(fact.mid(4).toUtf8());
            else
                rule.needs.insert(fact.toUtf8());
        }
        rows.push_back(std::move(rule));
    }
}

QByteArray MealRules::operator()(const MealFacts &facts) const
{
    for (const Rule &rule : rows) {
        if (facts.contains(rule.needs) && !facts.intersects(rule.excludes))
            return rule.choice;
    }
    // An empty answer means that no row fits. A row without facts fits everything, so rows below
    // it are never reached.
    return {};
}

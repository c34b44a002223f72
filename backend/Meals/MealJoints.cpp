/*
 * Turns the rows of a table into ordered rules and picks one by the facts known about a food. As
 * the first match wins, a row with few facts must stand below the stricter ones it would hide.
 */
#include "MealJoints.h"

#include "system/Storage/TabbedFile.h"

#include <algorithm>

MealJoints::MealJoints(const QString &file)
{
    static const QHash<QString, Outcome> outcomes{
        {QStringLiteral("out"), Out},         {QStringLiteral("in"), In},
        {QStringLiteral("on"), On},           {QStringLiteral("instead"), Instead},
        {QStringLiteral("same"), Same},       {QStringLiteral("heading"), Heading},
        {QStringLiteral("flavour"), Flavour}, {QStringLiteral("beside"), Beside}};
    for (const QStringList &row : readTabbedFile(file))
        m_rows.push_back({outcomes.value(row[0], Beside), row[0],
                          row.value(1).split(QStringLiteral(", "), Qt::SkipEmptyParts), row.value(2)});
    // Without facts this row fits anything, so find never reaches the end of the list.
    m_rows.push_back({Beside, QStringLiteral("beside"), {}, {}});
}

const MealJoints::Row &MealJoints::find(const QStringList &facts) const
{
    return *std::ranges::find_if(m_rows, [&](const Row &row) {
        return std::ranges::all_of(row.facts, [&](const QString &fact) { return facts.contains(fact); });
    });
}

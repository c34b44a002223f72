#pragma once

#include <QByteArray>
#include <QSet>
#include <vector>

// What is known where something has to be decided, by names: "food is drink".
struct MealFacts : QSet<QByteArray>
{
    void add(const QByteArray &about, std::initializer_list<std::pair<const char *, bool>> facts);
};

// Decides by the rows of a table: the first one whose facts are all there.
struct MealRules
{
    struct Rule
    {
        QByteArray choice;
        MealFacts needs;
        MealFacts excludes;
    };

    explicit MealRules(const QString &file);
    QByteArray operator()(const MealFacts &facts) const;

    std::vector<Rule> rows;
};

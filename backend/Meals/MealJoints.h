#pragma once

#include <QStringList>
#include <vector>

// What becomes of a food that is said after a dish, by the rows of "joints.tsv".
class MealJoints
{
public:
    enum Outcome { Out, In, On, Instead, Same, Heading, Flavour, Beside };
    struct Row
    {
        Outcome outcome;
        QString name;
        QStringList facts; // all of them have to hold
        QString example;
    };

    explicit MealJoints(const QString &file);

    // The first row that holds.
    const Row &find(const QStringList &facts) const;
    const std::vector<Row> &rows() const { return m_rows; }

private:
    std::vector<Row> m_rows;
};

#pragma once

#include "MealPlates.h"

#include <QLocale>

// Understands what people say that they ate: "two eggs and a slice of toast", in English or French.
class MealReader
{
public:
    MealReader(const FoodTable &table, const FoodSearch &search, const QString &folder)
        : m_knowledge(table, search, folder)
    {
    }

    // The user's place decides where words mean several foods: "2 biscuits". unknown gets the foods that
    // nobody knows, as they were said.
    std::vector<MealItem> read(const QString &sentence, const QLocale &user = QLocale::c(),
                               QString *unknown = nullptr) const;
    // Everything together as one food of one portion; none where no food was understood.
    std::optional<FoodTable::Food> meal(const QString &sentence, const QLocale &user = QLocale::c()) const;

    // In the language in which it makes the most sense.
    static MealReading best(const MealKnowledge &knowledge, const std::vector<MealWord> &words,
                            const QLocale &user);

private:
    MealKnowledge m_knowledge;
};

#pragma once

#include "MealSentence.h"

// Understands what somebody says to have eaten: "two eggs and a slice of toast with butter". English or
// French.
class MealReader
{
public:
    // folder: where "amounts.tsv" and the other tables about meals lie.
    MealReader(const FoodTable &table, const FoodSearch &search, const QString &folder);

    // userIsFrench decides where the words belong to both languages: "2 biscuits".
    std::vector<MealItem> read(const QString &sentence, bool userIsFrench = false) const;
    // Everything together as one food of one portion; none where no food was understood.
    std::optional<FoodTable::Food> meal(const QString &sentence, bool userIsFrench = false) const;

private:
    MealKnowledge m_knowledge;
};

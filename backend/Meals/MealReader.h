#pragma once

#include "MealPlates.h"

#include <QLocale>

// Understands what somebody says to have eaten: "two eggs and a slice of toast with butter". English or
// French.
class MealReader
{
public:
    // folder: where "amounts.tsv" and the other tables about meals lie.
    MealReader(const FoodTable &table, const FoodSearch &search, const QString &folder);

    // The user's place decides where words mean several foods: "2 biscuits".
    std::vector<MealItem> read(const QString &sentence, const QLocale &user = QLocale::c()) const;
    // Everything together as one food of one portion; none where no food was understood.
    std::optional<FoodTable::Food> meal(const QString &sentence, const QLocale &user = QLocale::c()) const;

private:
    // unknown, if given, gets the foods that nobody knows, as they were said.
    std::vector<MealItem> read(const QString &sentence, const QLocale &user, QString *unknown) const;
    std::vector<MealItem> eaten(const std::vector<std::vector<MealItem>> &dishes) const;

    MealKnowledge m_knowledge;
};

#pragma once

#include "MealPlates.h"

#include <QLocale>

// What was made of a sentence, step by step.
struct MealSentence
{
    // The user's place decides where words mean several foods: "2 biscuits".
    MealSentence(const MealKnowledge &knowledge, const QString &typed, const QLocale &user);
    Q_DISABLE_COPY_MOVE(MealSentence) // each step refers to the one before

    // As it was typed, from this word to that one.
    QString said(size_t first, size_t end) const;

    const QString text; // with its spellings mended
    const std::vector<MealWord> words;
    const MealReading reading; // in the language in which it makes the most sense
    const MealPlates plates;
};

// Understands what people say that they ate: "two eggs and a slice of toast", in English or French.
class MealReader
{
public:
    MealReader(const FoodTable &table, const FoodSearch &search, const QString &folder)
        : m_knowledge(table, search, folder)
    {
    }

    const MealKnowledge &knowledge() const { return m_knowledge; }

    // unknown gets the foods that nobody knows, as they were said.
    std::vector<MealItem> read(const QString &sentence, const QLocale &user = QLocale::c(),
                               QString *unknown = nullptr) const;
    // Everything together as one food of one portion; none where no food was understood.
    std::optional<FoodTable::Food> meal(const QString &sentence, const QLocale &user = QLocale::c()) const;

private:
    MealKnowledge m_knowledge;
};

#pragma once

#include "Sentence.h"

// How many sentences more are read rightly with each row of "spellings.tsv" than without it, so that nobody
// keeps one for the sake of a single sentence.
std::vector<int> worthOfSpellings(const MealKnowledge &knowledge, const Rules &rules,
                                  const QList<QStringList> &sentences);

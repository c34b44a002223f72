#pragma once

#include "Phrases.h"

// What a recap says to more than one kind of reader.
namespace WeeklyRecap {

QString verdictTitle(Tone tone);
QString mealsCounted(const RecapContext &recap, const Computation &week); // what days without meals mean
QString notCounted(const Computation &week);
QString averageLogged(const RecapContext &recap, const Computation &week);
QString daysInRange(const Computation &week);
QString rangeLine(const Computation &week);
QString logLightDays(const RecapContext &recap, const QList<int> &days);
QString proteinIsLow(const RecapContext &recap, const Computation &week); // where it is
QString mealToBuildOn(const RecapContext &recap);

QString weightCautions(const RecapContext &recap);
// These, or how it compares with the one that was wanted; empty on the way there.
QString weightNews(const RecapContext &recap);
// How far it came, where that was the right way. The pace is a part of the sentence.
QString weightChange(const RecapContext &recap, const QString &pace);
QString weightToGo(const RecapContext &recap);
// A target of the user's own doesn't.
QString planKeepsWeight(const RecapContext &recap);

FocusItem threeMeals();
FocusItem keepLogging();
FocusItem logBreakfast(bool withPhoto);
FocusItem logSnacks(const RecapContext &recap);
FocusItem breakfastProtein();
FocusItem snackOnLightDays(const RecapContext &recap, const QList<int> &days);
FocusItem routine(const RecapContext &recap, const Computation &week);
std::optional<FocusItem> closeGaps(const RecapContext &recap, const Computation &week);
std::optional<FocusItem> moreProtein(const RecapContext &recap, const Computation &week);
QList<FocusItem> eatMore(const RecapContext &recap);

bool isMostlyInRange(const Computation &week); // more than half of the complete days
int breakfastProteinGrams(const RecapContext &recap, const Computation &week);

// To the usual ones (UsualWords.cpp, Focus.cpp)
Words usualWords(const RecapContext &recap, const Computation &week);
QString mealsInsight(const RecapContext &recap, const Computation &week); // with a reminder
QString burnedInsight(const RecapContext &recap, const Computation &week);
QString stepsInsight(const RecapContext &recap, const Computation &week);
QList<FocusItem> usualFocus(const RecapContext &recap, const Computation &week);

} // namespace WeeklyRecap

#pragma once

#include "Phrases.h"

// What a recap says to more than one kind of reader.
namespace WeeklyRecap {

QList<int> daysWithMeals(const Computation &week, int least, int most);
QString mealsCounted(const RecapContext &recap, const Computation &week); // what days without meals mean
QString notCounted(const Computation &week);
QString daysComplete(const Computation &week);
QString daysInRange(const Computation &week);
QString rangeLine(const Computation &week);
QString logLightDays(const RecapContext &recap, const QList<int> &days);

QString weightCautions(const RecapContext &recap);
// These, or that it was reached or drifts; else empty.
QString weightNews(const RecapContext &recap);
// How far it came, where that was the right way. The pace is a part of the sentence.
QString weightChange(const RecapContext &recap, const QString &pace);
QString weightToGo(const RecapContext &recap);
QString ownTargetHolds(const RecapContext &recap);

FocusItem threeMeals();
FocusItem keepLogging();
FocusItem logBreakfast(const RecapContext &recap);
FocusItem remindMe();
FocusItem logSnacks(const RecapContext &recap);
FocusItem breakfastProtein();
FocusItem snackOnLightDays(const RecapContext &recap, const QList<int> &days);
FocusItem routine(const RecapContext &recap, const Computation &week);
std::optional<FocusItem> closeGaps(const RecapContext &recap, const Computation &week);
std::optional<FocusItem> moreProtein(const RecapContext &recap, const Computation &week);
QList<FocusItem> eatMore(const RecapContext &recap);

bool isRoutineWorking(const RecapContext &recap, const Computation &week); // most days were in range
int breakfastProteinGrams(const RecapContext &recap, const Computation &week);

// To the usual ones (UsualWords.cpp, Focus.cpp)
Words usualWords(const RecapContext &recap, const Computation &week);
QString mealsInsight(const RecapContext &recap, const Computation &week); // with a reminder
QList<FocusItem> usualFocus(const RecapContext &recap, const Computation &week);

} // namespace WeeklyRecap

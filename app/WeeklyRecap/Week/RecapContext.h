#pragma once

#include "Computation.h"

namespace WeeklyRecap {

// What stands out in how the complete days were spread.
struct WeekPattern
{
    // `overDays` held most of what was too much, `highDays` only more than others.
    enum Kind { none, overDays, highDays, weekendGap, oneHeavyDay, lightDays, steady, closerThanLastWeek };

    Kind kind = none;
    QList<int> days = {}; // in the order of the week
    double kcal = 0;      // the extra, the gap, the day's energy, the spread, or how much closer
};

// The latest weight beside one that is at least a week older; alone when it doesn't tell of this week.
struct WeightNow
{
    QList<WeightPoint> history; // with what was weighed in the recap
    WeightPoint current;
    std::optional<WeightPoint> previous = {};
    std::optional<double> delta = {}; // to 0.1 kg

    bool isKnown() const { return !history.isEmpty(); }
    int weeks() const;         // between the two, as texts say it: at least 1
    double exactWeeks() const; // as paces are measured
    // More than 1 % a week.
    bool isFastLoss() const;
};

enum class AIKind { why, foods, swaps, plan };

struct KoviReco
{
    FocusItem item;
    AIKind kind = AIKind::why;
};

// A week with all that its recap depends on, and everything the recap says about it. Texts come in the user's
// language and units; "**" begins and ends what is bold.
struct RecapContext
{
    Input input;
    Region region = Region::eu;
    StarterVariant starter = StarterVariant::a;
    RecapNav nav = RecapNav::swipe;
    std::optional<IntakeAnswer> answer = {};
    std::optional<double> weightLogged = {}; // on the recap's own page, until somebody weighs in again
    int weighedAfter = 0;                    // days after the end of the week
    bool showWeightInRecap = true;
    MeasurementPreferences::WeightUnit weightUnit = MeasurementPreferences::weightUnit();
    MeasurementPreferences::EnergyUnit energyUnit = MeasurementPreferences::energyUnit();

    Computation computation() const;
    Tone tone() const;
    // Whether meals may be missing where little was logged. Of some people that would be a dangerous guess.
    bool asksAboutIntake() const;
    // `archive`: somebody reads it again.
    QList<ScreenKind> screens(bool archive = false) const;
    WeightNow weightNow() const;
    bool isTargetReached() const;
    // What is to be said of the weight before anything else: it is too low, or its target would do harm.
    QString weightCaution() const;
    bool hasArrived() const;                  // at the target, in this week
    std::optional<double> lastWeight() const; // the latest of all, also one after this week

    // The mentor.
    KoviPlusContent koviContent() const;
    QList<KoviReco> koviRecos() const;

    // For next week: three things (Focus.cpp).
    QList<FocusItem> nextFocus() const;
    QList<FocusItem> starterTips() const;
    WeekPattern weekPattern() const;
    QString patternHeadline() const; // may be empty
    int breakfastProteinGrams() const;
    static constexpr int breakfastBrings = 25; // grams of protein at most
    double averageSteps() const;

    // A paragraph for each page; empty where there is nothing to say (Insights.cpp).
    QString caloriesInsight() const;
    QString caloriesRangeLine() const;
    QString nutritionInsight() const;
    QString mealsInsight() const;
    QString topMealInsight() const;
    QString burnedInsight() const;
    QString stepsInsight() const;
    QString weightInsight() const;
    FocusItem koviTip() const;
    bool koviTipAsksForSomething() const;
    bool isRoutineWorking() const; // more than half of the complete days were in range
    QString summaryHeadline() const;

    // Pieces of texts (Phrases.cpp).
    QString dayName(int index) const;
    QString dayList(const QList<int> &indices) const; // "Monday, Wednesday and Friday"
    bool isWeekend(int index) const;
    double energyValue(double kcal) const; // in the unit that is shown
    // "1,850 kcal", "7,740 kJ", in steps of that unit.
    QString energyText(double kcal, int step = 1) const;
    QString energyNumber(double kcal, int step = 1) const;
    QString goalWeightText(double kilograms) const; // "68 kg", "50.5 kg"
    MacroTargets macroTargets() const;              // the user's own, or usual ones

private:
    WeightProgress weightProgress() const;
    bool wantsToLose() const; // and isn't there yet
    bool tellsRange(const Computation &week) const;
    void addVerdict(KoviPlusContent &content) const;
    std::array<FocusItem, 3> computedFocus() const;
    QList<FocusItem> eatMore() const;
    QList<FocusItem> smallSteps(const Computation &week) const;
    // For who is to weigh more, whatever else is true of the week.
    bool isToldToEat(const Computation &week) const;
    FocusItem patternItem(const Computation &week) const;
    std::optional<FocusItem> proteinItem(const Computation &week) const;
    std::optional<FocusItem> activityItem(const Computation &week) const;
};

} // namespace WeeklyRecap

#pragma once

#include "Computation.h"
#include "Words.h"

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
    int weeks() const;            // between the two, as texts say it: at least 1
    double exactWeeks() const;    // as paces are measured
    double weeklyPercent() const; // of the weight, without its sign
    bool isFastLoss() const;      // more than 1 % a week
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
    // `archive`: somebody reads it again.
    QList<ScreenKind> screens(bool archive = false) const;
    WeekPattern weekPattern() const;
    double averageSteps() const;

    WeightNow weightNow() const;
    std::optional<double> lastWeight() const; // the latest of all, also one after this week
    bool isTargetReached() const;
    bool hasArrived() const;      // there, in this week
    bool wantsToLose() const;     // and isn't there yet
    double missingWeight() const; // kilograms below the weight that was wanted
    // Where the weight should stay, a target of the user's own may lead away from it.
    bool ownTargetLeadsAway() const;
    WeightProgress weightProgress() const;
    // What is to be said of the weight before anything else: it is too low, or its target would do harm.
    QString weightCaution() const;

    // Whom it speaks to, and everything it says (Words.cpp).
    Reader reader() const;
    Tone tone() const;
    Words words() const;
    // Whether meals may be missing where little was logged. Of some people that would be a dangerous guess.
    bool asksAboutIntake() const;

    // The mentor.
    KoviPlusContent koviContent() const;
    QList<KoviReco> koviRecos() const;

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
};

} // namespace WeeklyRecap

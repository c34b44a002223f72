#pragma once

#include "Input.h"

#include <QMap>

namespace WeeklyRecap {

struct IndexedDay
{
    int i = 0; // within the week
    Day d;
};

// Whether a page is shown, and why, for testers.
struct Rule
{
    bool on = false;
    QString why;
};

// A week judged: which days count, what they come to, and which pages they are good for.
struct Computation
{
    // `weighIns`: with what was weighed in the recap.
    Computation(const Input &input, const QList<WeightPoint> &weighIns, bool weightHidden);

    static constexpr int enoughDays = 3; // complete ones, to judge by their average
    std::array<double, 7> goals;
    // Whom the recap speaks to. Neither is ever told that they ate too much.
    bool lessWouldHarm = false;
    bool isMinor = false;
    // In the order of the week. Averages, shares and the range take the complete days alone.
    QList<IndexedDay> active;
    QList<IndexedDay> logged;   // a meal or more
    QList<IndexedDay> complete; // two or more
    RecapType type = RecapType::none;
    double avg = 0;
    double avgGoal = 1800;
    int within = 0;   // complete days at most 10 % off their goal
    bool low = false; // so little that it's either not all, or not enough
    Tone baseTone = Tone::tough;
    bool health = false;
    QList<IndexedDay> burnedDays;
    QList<IndexedDay> stepDays;
    int meals = 0;
    // Shares of the energy of those complete days whose macronutrients are known.
    bool hasMacros = false;
    double pp = 0;
    double cp = 0;
    double fp = 0;
    bool loggedThisWeek = false; // a weight
    QMap<ScreenKind, Rule> show; // of the pages that not every recap has

    // Without steps, only days with a workout have burned anything.
    bool isActiveEveryDay() const { return burnedDays.size() == active.size(); }
    bool judgesExcess() const { return !lessWouldHarm && !isMinor; }
    bool isBelowGoal() const { return avg < avgGoal * 0.9; } // on average
    bool isInRange(const IndexedDay &day) const;             // both ends are included
    bool isLight(const IndexedDay &day) const;               // below the range
    double excess(const IndexedDay &day) const;              // above it, in kcal

private:
    void judgeIntake();
    void addMacros();
    void choosePages(const Input &input, bool weightHidden);
};

bool hasMacros(const Day &day);
TargetWeight targetOf(const WeightInfo &weight);
WeightProgress progress(const WeightInfo &weight, const QList<WeightPoint> &history);

} // namespace WeeklyRecap

#pragma once

#include "Choices.h"
#include "MentorReport.h"

#include "Models/Foods/Nutrients.h"
#include "Models/User/TargetWeight.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

#include <QDate>
#include <array>
#include <future>

// One week of the user's life: all that the recap judges, writes about and shows. Energy in kilocalories,
// weights in kilograms, nutrients in grams, shares in percent.
namespace WeeklyRecap {

struct Day
{
    int meals = 0; // with energy
    double kcal = 0;
    std::optional<double> burned;
    std::optional<double> steps;
    // Shares of protein, carbohydrates and fat.
    double pp = 0;
    double cp = 0;
    double fp = 0;

    bool operator==(const Day &) const = default;
};

// The averages of the week before.
struct LastWeek
{
    std::optional<double> kcal;
    std::optional<double> pp;
    std::optional<double> burned;
    std::optional<double> steps;
};

struct WeightPoint
{
    int t = 0; // days after the end of the week: from -7 to -1 within it
    double v = 0;

    // New enough to tell how the week went. An older one was told before, and is asked for anew.
    bool isOfTheWeek() const { return t > -7; }
    bool operator==(const WeightPoint &) const = default;
};

struct WeightInfo
{
    WeightGoal goal = WeightGoal::loss;
    double target = 0;
    QList<WeightPoint> history; // oldest first
    int chosen = -1000;         // the day of the target, as those of the weigh-ins
    BodyMeasures body = {};     // of then, too
    WeightProgress before = {}; // from that day up to the history
    bool isPlanFollowed = true; // or a target of the user's own leads elsewhere:
    double ownEnergy = 0;       // the kilocalories of a day that it says,
    double energyToKeep = 0;    // and those that keep the weight
    bool hidden = false;
    std::optional<double> stored = {};     // the latest of all, as the profile says it
    std::optional<WeightPoint> after = {}; // the latest until the next recap, which tells of it
};

// In whole kilocalories and grams.
struct BestMeal : Nutrients
{
    QString name;
    RecapImage image;
};

// All workouts of one kind.
struct Workout
{
    QString name;
    int count = 0;
    int kcal = 0;
};

struct MacroTargets
{
    double p = 0;
    double c = 0;
    double f = 0;
};

// What became of last week's focus items.
struct PreviousFocus
{
    int done = 0;
    int added = 0;
};

struct FocusItem
{
    QString title;
    QString detail;

    bool operator==(const FocusItem &) const = default;
};

struct Input
{
    QDate weekStart;
    // A day without a value lies outside the user's time with the application and counts nowhere; one on
    // which nothing was logged is there, with 0 meals.
    std::array<std::optional<Day>, 7> days;
    std::optional<LastWeek> last;
    WeightInfo weight;
    std::optional<BestMeal> best;
    std::optional<PreviousFocus> prevFocus;
    std::optional<std::array<double, 7>> goals; // 1800 a day when there are none
    std::optional<MacroTargets> macros;
    QList<Workout> workouts;
    bool noHealth = false;         // neither burned energy nor steps
    bool canConnectHealth = true;  // without them: access to health data would bring them
    bool understandsPhotos = true; // of meals: without a service for it, nobody is told to take them
    bool goalChanged = false;
    std::optional<int> joinedIndex; // the day on which the user joined, when the week had begun before
    // Written when a page first asks for it. What it leaves open, the recap says itself.
    std::shared_future<KoviPlusReport> koviPlus;
    std::optional<KoviProfile> koviProfile;
};

// "1,234"
QString wholeNumberText(double value);
// "+0.3", "−1.2", "0.0"
QString signedOneDecimalText(double value);
// "72.4 kg", "159.6 lbs"
QString weightText(double kilograms, MeasurementPreferences::WeightUnit unit);
QString signedWeightText(double kilograms, MeasurementPreferences::WeightUnit unit);
// Against the first weighing three to five weeks earlier.
std::optional<double> fourWeekChange(const QList<WeightPoint> &history, const WeightPoint &current);

} // namespace WeeklyRecap

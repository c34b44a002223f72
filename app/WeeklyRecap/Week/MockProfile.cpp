/*
 * Builds made-up people whose weeks each show another state of the recap. A table of seven days
 * goes through person(), which fills in what most of them share, and one function for each profile
 * then overrides what is special. all() and tenYears() keep the results for the rest of the
 * program, and find() searches both. The figures here are quoted in the summaries and in the
 * sample reports, so a changed day, weigh-in or workout has to be changed there too.
 */
#include "MockProfile.h"

#include <algorithm>
#include <cmath>
#include <numbers>

using namespace WeeklyRecap;

namespace {

using Days = std::array<std::optional<Day>, 7>;

// In a table it stands for a day that doesn't exist for the user; as an argument of day(), for a
// missing measurement.
constexpr auto none = std::nullopt;

// Nutrients are percentages of energy, protein first, and the defaults add up to 100. A day
// without meals gets them as well, so they don't tell whether anything was logged.
constexpr Day day(int meals, double kcal, std::optional<double> burned, std::optional<double> steps,
                  double protein = 25, double carbs = 46, double fat = 29)
{
    return {meals, kcal, burned, steps, protein, carbs, fat};
}

// Monday first, like all the tables. Six profiles use this one, so an edit reaches all of them.
// The average is 12,615 / 7, about 1,802 kcal, and Friday is the highest day.
constexpr Days regularDays = {
    day(3, 1720, 640, 9100, 24, 46, 30),  day(4, 1850, 520, 7300, 26, 44, 30), day(3, 1680, 610, 8400),
    day(3, 1940, 700, 10200, 27, 43, 30), day(4, 2150, 580, 6900, 22, 48, 30), day(3, 1790, 760, 11800),
    day(2, 1485, 430, 3200, 23, 47, 30),
};

// The three days with two or more meals average 5,190 / 3 = 1,730 kcal, the figure in the report.
constexpr Days gapsDays = {
    day(3, 1760, 520, 7600), day(1, 420, 480, 6100),  day(0, 0, 500, 5400),   day(2, 1540, 600, 8800),
    day(0, 0, 610, 8800),    day(3, 1890, 700, 9300), day(1, 610, 420, 4100),
};

// 17,100 / 7 is about 2,443 kcal a day.
constexpr Days overDays = {
    day(3, 2250, 500, 6800), day(4, 2400, 450, 6100), day(3, 1950, 520, 7200), day(3, 2600, 610, 8300),
    day(4, 2900, 380, 5200), day(4, 2700, 300, 4300), day(3, 2300, 350, 5100),
};

// The five days with two meals average 4,290 / 5 = 858 kcal. Sunday, with its single meal, is left
// out of that.
constexpr Days lowDays = {
    day(2, 880, 450, 6200, 22, 50, 28),
    day(2, 760, 420, 5800),
    day(0, 0, 400, 5100),
    day(2, 1020, 520, 7400),
    day(2, 690, 380, 4900),
    day(2, 940, 610, 8900),
    day(1, 300, 350, 3900),
};

// The last four days exist but have neither meals nor measurements, unlike the missing days of
// newcomerDays.
constexpr Days starterDays = {
    day(2, 1600, 500, 7000), day(1, 520, 420, 6100), day(0, 0, 380, 5200),  day(0, 0, none, none),
    day(0, 0, none, none),   day(0, 0, none, none),  day(0, 0, none, none),
};

// The four days from Thursday average 7,120 / 4 = 1,780 kcal.
constexpr Days newcomerDays = {
    none,
    none,
    none,
    day(3, 1700, 540, 7800),
    day(2, 1590, 610, 8600),
    day(3, 2010, 450, 6200),
    day(3, 1820, 700, 10400),
};

constexpr Days unopenedDays = {
    day(3, 1820, 560, 7900), day(3, 1700, 610, 8400), day(0, 0, 400, 5000), day(3, 2120, 480, 6600),
    day(3, 1660, 650, 9100), day(2, 1900, 700, 9800), day(0, 0, 380, 4200),
};

constexpr Days newGoalDays = {
    day(3, 1750, 560, 8100),  day(3, 1690, 600, 8300), day(3, 2050, 640, 9000), day(4, 2200, 520, 7700),
    day(3, 1980, 700, 10100), day(4, 2350, 450, 6300), day(3, 2080, 610, 8800),
};

// Energy burned and steps are there, so only the meals are empty.
constexpr Days emptyDays = {day(0, 0, 300, 4000), day(0, 0, 300, 4000), day(0, 0, 300, 4000),
                            day(0, 0, 300, 4000), day(0, 0, 300, 4000), day(0, 0, 300, 4000),
                            day(0, 0, 300, 4000)};

constexpr LastWeek regularLastWeek = {1720, 18, 600, 8000};

// Carbs come before protein here, the other way round than in day(), and the nutrients are grams:
// 62 × 4 + 32 × 4 + 20 × 9 = 556 for a meal of 560 kcal.
BestMeal meal(const char *name, const char *picture, int kcal, int carbs, int protein, int fat)
{
    return {{double(kcal), double(carbs), double(protein), double(fat)},
            QString::fromUtf8(name),
            {QString::fromLatin1(picture), {}}};
}

// Somebody who loses weight slowly and hasn't weighed in this week.
MockProfile person(const char *id, const char *name, const char *summary, const Days &days)
{
    MockProfile profile;
    profile.id = QString::fromLatin1(id);
    profile.name = QString::fromUtf8(name);
    profile.summary = QString::fromUtf8(summary);
    Input &week = profile.week;
    // Replaces the whole week by a copy of itself with its start set, so it has to come before the
    // other assignments.
    week = profile.input(Region::eu);
    week.days = days;
    // Weigh-ins are pairs of a day offset and kilograms, oldest first.
    week.weight = {WeightGoal::loss, 70, {{-36, 74.1}, {-29, 73.7}, {-22, 73.4}, {-15, 73.1}, {-9, 72.8}}};
    week.best = meal("Mustard pasta", "top_pasta", 560, 62, 32, 20);
    week.workouts = {{QStringLiteral("Strength"), 2, 340}, {QStringLiteral("Speed rope"), 1, 120}};
    // Deferred: no thread is started, and the report is written when somebody first asks for the
    // result, with the translations of that moment. The id is copied into the task, so it doesn't
    // depend on this local profile. share() lets copies of the week use the same result.
    week.koviPlus = std::async(std::launch::deferred, sampleReport, profile.id).share();
    week.koviProfile = sampleProfile(profile.id);
    return profile;
}

MockProfile regularWeek()
{
    MockProfile profile = person(
        "S1", "A regular week",
        "7 days logged, 5 of them in range. Health data connected, no weigh-in yet this week.", regularDays);
    Input &week = profile.week;
    week.last = regularLastWeek;
    week.prevFocus = {2, 3};
    return profile;
}

MockProfile weekWithGaps()
{
    MockProfile profile = person("S2", "A week with gaps",
                                 "5 days logged, 2 of them with a single meal, and 2 empty ones. No meal is "
                                 "balanced enough to be the best one.",
                                 gapsDays);
    Input &week = profile.week;
    // person() has given everybody a best meal, so a week without one must drop it.
    week.best.reset();
    week.workouts = {{QStringLiteral("Strength"), 1, 300}};
    return profile;
}

MockProfile weekOverTheGoal()
{
    MockProfile profile =
        person("S3", "A tough week",
               "Logged regularly, but most days lie above the range. Already weighed in this week (+0.6 kg).",
               overDays);
    Input &week = profile.week;
    week.best = meal("Salmon & greens", "meal_salmon", 610, 58, 40, 22);
    week.last = {1980, 21, 520, 7100};
    // The last two weigh-ins make the +0.6 kg of the summary: 72.8 to 73.4.
    week.weight.history = {{-36, 73.4}, {-29, 73.1}, {-22, 72.9}, {-9, 72.8}, {-2, 73.4}};
    week.prevFocus = {1, 3};
    week.workouts = {{QStringLiteral("Walk"), 2, 260}};
    return profile;
}

MockProfile weekOfLowIntake()
{
    MockProfile profile = person("S4", "Very little logged",
                                 "5 full days of about 850 kcal. Nobody can tell whether meals are missing: "
                                 "the page on calories asks.",
                                 lowDays);
    Input &week = profile.week;
    week.best = meal("Quinoa & avocado bowl", "meal_bowl", 380, 40, 16, 18);
    week.last = {1100, 23, 480, 6400};
    return profile;
}

MockProfile firstTwoDays()
{
    MockProfile profile = person(
        "S5", "The first 2 days",
        "Only 2 days logged: the recap for beginners. The settings choose its variant A or B.", starterDays);
    Input &week = profile.week;
    week.best.reset();
    week.workouts.clear();
    return profile;
}

MockProfile emptyWeek()
{
    MockProfile profile =
        person("S6", "An empty week",
               "No meal logged: no recap and no notification, but a gentle card on home.", emptyDays);
    Input &week = profile.week;
    week.best.reset();
    week.workouts.clear();
    return profile;
}

MockProfile joinedOnThursday()
{
    MockProfile profile =
        person("S7", "First recap, joined on Thursday",
               "Joined on Thursday, 4 days logged. No week to compare with, and a weigh-in of 3 days ago.",
               newcomerDays);
    Input &week = profile.week;
    week.best = meal("Chicken & creamy rice", "meal_chicken", 520, 52, 38, 16);
    // A single weigh-in replaces the shared history, so there is no earlier one to compare with.
    week.weight.history = {{-3, 78.2}};
    week.workouts = {{QStringLiteral("Run"), 1, 380}};
    // Has to match the first day present in newcomerDays, counted from 0.
    week.joinedIndex = 3;
    return profile;
}

MockProfile withoutHealthData()
{
    MockProfile profile =
        person("S8", "No health data",
               "Health data refused: no pages on energy burned and steps, and no focus speaks of steps.",
               regularDays);
    Input &week = profile.week;
    // Reads each day without a check, which works because regularDays has all seven. Last week,
    // the workouts and the flag below have to agree with it.
    for (std::optional<Day> &day : week.days) {
        day->burned.reset();
        day->steps.reset();
    }
    week.last = {1720, 18, none, none};
    week.prevFocus = {1, 3};
    week.workouts.clear();
    week.noHealth = true;
    return profile;
}

MockProfile previousUnopened()
{
    MockProfile profile = person("S10", "Last recap never opened",
                                 "Last week's recap wasn't opened: home shows the newest one alone, the "
                                 "older one is on the profile, marked as new.",
                                 unopenedDays);
    profile.unopenedPrevious = true;
    return profile;
}

MockProfile withoutWeight()
{
    MockProfile profile = person(
        "S11", "Weight hidden",
        "The weight is hidden: no pages on it, and the summary shows steps in its place.", regularDays);
    Input &week = profile.week;
    week.last = regularLastWeek;
    // The history stays in place; only the flag says that it mustn't be shown.
    week.weight.hidden = true;
    return profile;
}

MockProfile goalChanged()
{
    MockProfile profile =
        person("S12", "Goal changed on Wednesday",
               "The goal went from 1,800 to 2,100 kcal (maintain) on Wednesday. The range has a step, "
               "nothing is compared, and the nutrients are those for maintaining.",
               newGoalDays);
    Input &week = profile.week;
    week.last = {1700, 22, 590, 8000};
    week.weight = {WeightGoal::maintain, 72.5, {{-30, 72.4}, {-23, 72.6}, {-16, 72.3}, {-9, 72.5}}};
    // One goal for each day, with the step at index 2, Wednesday. The flag below is set by hand
    // and isn't derived from this list.
    week.goals = {1800, 1800, 2100, 2100, 2100, 2100, 2100};
    week.macros = {25, 50, 25};
    week.goalChanged = true;
    return profile;
}

MockProfile isOffline()
{
    MockProfile profile = person("S13", "Offline, nothing loaded",
                                 "The recap couldn't be loaded in advance: its page says so and offers to "
                                 "try again, and the card stays on home.",
                                 regularDays);
    profile.offline = true;
    profile.week.last = regularLastWeek;
    return profile;
}

MockProfile losingFast()
{
    MockProfile profile = person("S14", "Losing weight fast",
                                 "Eats as usual, but lost 1.2 kg in a week (more than 1%). No question, a "
                                 "neutral tone, and no praise for the loss.",
                                 regularDays);
    Input &week = profile.week;
    week.last = regularLastWeek;
    // 74.2 to 73.0 in 8 days is 1.6 %, or about 1.4 % a week, above the 1 % of the summary.
    week.weight.history = {{-37, 75.3}, {-30, 75.0}, {-23, 74.6}, {-9, 74.2}, {-1, 73.0}};
    return profile;
}

// Ten years of weighing once a week: down from 84 kg, up again every winter.
MockProfile tenYearsLong()
{
    constexpr int weeks = 522;
    MockProfile profile =
        person("tenYears", "Ten years", "Ten years of meals, weigh-ins and workouts.", regularDays);
    profile.earlierWeeks = weeks;
    profile.week.prevFocus = {2, 3};
    QList<WeightPoint> &history = profile.week.weight.history;
    history.clear();
    // Counts down to 0, so the list runs from the oldest weigh-in to the newest and has 523
    // entries.
    for (int week = weeks; week >= 0; --week) {
        const double winter = std::cos(2 * std::numbers::pi * week / 52.18);
        // Falls quickly at first and ever more slowly towards today, from about 84.5 to 73.5 kg,
        // with a yearly swing of 0.9 kg either way. Without the cast to double, week / weeks would
        // be 0 for all but the oldest.
        const double kilograms = 72.6 + 11 * std::pow(double(week) / weeks, 1.5) + 0.9 * winter;
        history.append({-2 - 7 * week, std::round(kilograms * 10) / 10});
    }
    return profile;
}

} // namespace

const QList<MockProfile> &MockProfile::all()
{
    // Built on the first call and never changed, so references and pointers into it stay valid.
    // The ten years aren't in this list.
    static const QList<MockProfile> profiles = {
        regularWeek(), weekWithGaps(),     weekOverTheGoal(),   weekOfLowIntake(),  firstTwoDays(),
        emptyWeek(),   joinedOnThursday(), withoutHealthData(), previousUnopened(), withoutWeight(),
        goalChanged(), isOffline(),        losingFast()};
    return profiles;
}

const MockProfile &MockProfile::tenYears()
{
    static const MockProfile profile = tenYearsLong();
    return profile;
}

// The pointer belongs to the static profiles and mustn't be deleted. An unknown id gives a null
// pointer, whereas sampleReport() falls back to S1.
const MockProfile *MockProfile::find(const QString &id)
{
    // Any search builds the ten years, even one for another profile.
    if (id == tenYears().id)
        return &tenYears();
    const auto found = std::find_if(all().begin(), all().end(),
                                    [&](const MockProfile &profile) { return profile.id == id; });
    return found == all().end() ? nullptr : &*found;
}

Input MockProfile::input(Region region) const
{
    Input input = week;
    // Weeks start on Sunday for us and on Monday otherwise. Only the start moves; the days keep
    // their order.
    input.weekStart = QDate(2026, 10, region == Region::us ? 11 : 12);
    return input;
}

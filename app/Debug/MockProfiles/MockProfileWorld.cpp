/*
 * Builds a map from dates to day figures out of a profile's seven days and the averages of the
 * week before. The constructor fills the recapped week and the one before it, repeats the week
 * until today, and then, for a profile with earlier weeks, writes varied copies of it over the
 * time since registration. Later steps may replace what earlier ones put under a date, so their
 * order matters. Afterwards day() only looks dates up.
 */
#include "MockProfileWorld.h"

#include "WeeklyRecap/Week/Schedule.h"

#include <QRandomGenerator>
#include <algorithm>

using WeeklyRecap::Day;

namespace {

// Every day of the week before, from its averages; what they leave open is as on the first full day.
Day dayBefore(const WeeklyRecap::Input &input)
{
    const auto full = std::find_if(input.days.begin(), input.days.end(),
                                   [](const auto &day) { return day && day->meals >= 2; });
    const Day usual = full == input.days.end() ? Day{3, 1800, {}, {}, 25, 46, 29} : **full;
    Day day;
    day.meals = 3;
    day.kcal = input.last->kcal.value_or(usual.kcal);
    day.pp = input.last->pp.value_or(usual.pp);
    // cp gets what pp and the usual fp leave over, but no more than usual, and fp takes the rest,
    // so the three add up to 100. With a usual cp of 46 and fp of 29, a pp of 20 leaves 51: cp
    // becomes 46 and fp 34.
    day.cp = std::clamp(100 - day.pp - usual.fp, 0.0, usual.cp);
    day.fp = 100 - day.pp - day.cp;
    if (!input.noHealth) {
        day.burned = input.last->burned ? input.last->burned : usual.burned;
        day.steps = input.last->steps ? input.last->steps : usual.steps;
    }
    return day;
}

// Much like the given day; sometimes nothing was logged. The same for every run.
std::optional<Day> variation(Day day, QRandomGenerator &random)
{
    // Between 0.8 and 1.2. Activity moves the other way, by 1.0 down to 0.6: at 1.2, 2000 kcal
    // become 2400 while 5000 steps become 3000.
    const double more = 0.8 + 0.4 * random.generateDouble();
    day.kcal = std::round(day.kcal * more);
    if (day.burned)
        day.burned = std::round(*day.burned * (1.8 - more));
    if (day.steps)
        day.steps = std::round(*day.steps * (1.8 - more));
    if (random.bounded(20) == 0)
        return {};
    return day;
}

} // namespace

MockProfileWorld::MockProfileWorld(const WeeklyRecap::MockProfile &profile, const QDateTime &now)
    : profileId(profile.id), input(profile.week), today(now.date())
{
    const QDate weekStart = WeeklyRecap::Schedule{WeeklyRecap::currentRegion(), now}.recapWeekStart();
    input.weekStart = weekStart;

    for (int i = 0; i < 7; ++i) {
        if (input.days[i])
            days[weekStart.addDays(i)] = *input.days[i];
        if (input.last)
            days[weekStart.addDays(i - 7)] = dayBefore(input);
    }

    // Starts at index 7, so the remainder by 7 begins again with the week's first day.
    for (QDate date = weekStart.addDays(7); date <= today; date = date.addDays(1)) {
        std::optional<Day> day = input.days[weekStart.daysTo(date) % 7];
        if (!day || day->meals < 1)
            continue;
        if (date == today) { // so far only lunch
            day->meals = 1;
            // A day of 2000 kcal stands at 500 so far; the other figures stay those of the whole
            // day.
            day->kcal /= 4;
        }
        days[date] = *day;
    }

    registrationDate = weekStart.addDays(input.joinedIndex.value_or(-60));

    if (profile.earlierWeeks > 0) {
        earlierWeeks = profile.earlierWeeks;
        registrationDate = weekStart.addDays(-7 * earlierWeeks);
        // The fixed seed gives the same days on every run.
        QRandomGenerator random(1);
        for (QDate date = registrationDate; date < weekStart; date = date.addDays(1)) {
            if (const auto day = variation(*input.days[registrationDate.daysTo(date) % 7], random))
                days[date] = *day;
        }
    }
}

std::optional<Day> MockProfileWorld::day(const QDate &date) const
{
    const auto found = days.find(date);
    return found == days.end() ? std::nullopt : std::optional(found->second);
}

#include "MockProfile.h"

#include <algorithm>
#include <cmath>
#include <numbers>

using namespace WeeklyRecap;

namespace {

using Days = std::array<std::optional<Day>, 7>;

constexpr auto none = std::nullopt;

constexpr Day day(int meals, double kcal, std::optional<double> burned, std::optional<double> steps,
                  double protein = 25, double carbs = 46, double fat = 29)
{
    return {meals, kcal, burned, steps, protein, carbs, fat};
}

constexpr Days regularDays = {
    day(3, 1720, 640, 9100, 24, 46, 30),  day(4, 1850, 520, 7300, 26, 44, 30), day(3, 1680, 610, 8400),
    day(3, 1940, 700, 10200, 27, 43, 30), day(4, 2150, 580, 6900, 22, 48, 30), day(3, 1790, 760, 11800),
    day(2, 1485, 430, 3200, 23, 47, 30),
};

constexpr Days gapsDays = {
    day(3, 1760, 520, 7600), day(1, 420, 480, 6100),  day(0, 0, 500, 5400),   day(2, 1540, 600, 8800),
    day(0, 0, 610, 8800),    day(3, 1890, 700, 9300), day(1, 610, 420, 4100),
};

constexpr Days overDays = {
    day(3, 2250, 500, 6800), day(4, 2400, 450, 6100), day(3, 1950, 520, 7200), day(3, 2600, 610, 8300),
    day(4, 2900, 380, 5200), day(4, 2700, 300, 4300), day(3, 2300, 350, 5100),
};

constexpr Days lowDays = {
    day(2, 880, 450, 6200, 22, 50, 28),
    day(2, 760, 420, 5800),
    day(0, 0, 400, 5100),
    day(2, 1020, 520, 7400),
    day(2, 690, 380, 4900),
    day(2, 940, 610, 8900),
    day(1, 300, 350, 3900),
};

constexpr Days starterDays = {
    day(2, 1600, 500, 7000), day(1, 520, 420, 6100), day(0, 0, 380, 5200),  day(0, 0, none, none),
    day(0, 0, none, none),   day(0, 0, none, none),  day(0, 0, none, none),
};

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

constexpr Days emptyDays = {day(0, 0, 300, 4000), day(0, 0, 300, 4000), day(0, 0, 300, 4000),
                            day(0, 0, 300, 4000), day(0, 0, 300, 4000), day(0, 0, 300, 4000),
                            day(0, 0, 300, 4000)};

constexpr LastWeek regularLastWeek = {1720, 18, 600, 8000};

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
    week = profile.input(Region::eu);
    week.days = days;
    week.weight = {WeightGoal::loss, 70, {{-36, 74.1}, {-29, 73.7}, {-22, 73.4}, {-15, 73.1}, {-9, 72.8}}};
    week.best = meal("Mustard pasta", "top_pasta", 560, 62, 32, 20);
    week.workouts = {{QStringLiteral("Strength"), 2, 340}, {QStringLiteral("Speed rope"), 1, 120}};
    week.koviPlus = sampleReport(profile.id);
    week.koviProfile = sampleProfile(profile.id);
    return profile;
}

MockProfile regularWeek()
{
    MockProfile profile = person("S1", "Semaine régulière",
                                 "7 jours loggés, dans le range 5 jours sur 7. Données de santé "
                                 "connectées, poids pas encore loggé cette semaine.",
                                 regularDays);
    Input &week = profile.week;
    week.last = regularLastWeek;
    week.prevFocus = {2, 3};
    return profile;
}

MockProfile weekWithGaps()
{
    MockProfile profile = person("S2", "Semaine en pointillés",
                                 "5 jours loggés dont 2 avec un seul repas, 2 jours vides. Aucun "
                                 "repas assez équilibré pour « Top meal ».",
                                 gapsDays);
    Input &week = profile.week;
    week.best.reset();
    week.workouts = {{QStringLiteral("Strength"), 1, 300}};
    return profile;
}

MockProfile weekOverTheGoal()
{
    MockProfile profile = person("S3", "Semaine difficile",
                                 "Logs réguliers mais la plupart des jours au-dessus du range. "
                                 "Pesée déjà faite cette semaine (+0,6 kg).",
                                 overDays);
    Input &week = profile.week;
    week.best = meal("Salmon & greens", "meal_salmon", 610, 58, 40, 22);
    week.last = {1980, 21, 520, 7100};
    week.weight.history = {{-36, 73.4}, {-29, 73.1}, {-22, 72.9}, {-9, 72.8}, {-2, 73.4}};
    week.prevFocus = {1, 3};
    week.workouts = {{QStringLiteral("Walk"), 2, 260}};
    return profile;
}

MockProfile weekOfLowIntake()
{
    MockProfile profile = person("S4", "Apports loggés très bas",
                                 "5 jours complets autour de 850 kcal. Impossible de savoir si des "
                                 "repas manquent : la question est posée sur l'écran Calories.",
                                 lowDays);
    Input &week = profile.week;
    week.best = meal("Quinoa & avocado bowl", "meal_bowl", 380, 40, 16, 18);
    week.last = {1100, 23, 480, 6400};
    return profile;
}

MockProfile firstTwoDays()
{
    MockProfile profile = person("S5", "Starter (2 jours)",
                                 "2 jours loggés seulement : recap Starter. Change la variante A / "
                                 "B dans les réglages.",
                                 starterDays);
    Input &week = profile.week;
    week.best.reset();
    week.workouts.clear();
    return profile;
}

MockProfile emptyWeek()
{
    MockProfile profile = person("S6", "Semaine vide",
                                 "Aucun repas loggé : pas de recap, pas de notification. Carte de "
                                 "relance douce sur le Journal.",
                                 emptyDays);
    Input &week = profile.week;
    week.best.reset();
    week.workouts.clear();
    return profile;
}

MockProfile joinedOnThursday()
{
    MockProfile profile = person("S7", "Premier recap, inscrit jeudi",
                                 "Inscription le jeudi, 4 jours loggés. Pas de « last week », "
                                 "pesée d'onboarding de 3 jours.",
                                 newcomerDays);
    Input &week = profile.week;
    week.best = meal("Chicken & creamy rice", "meal_chicken", 520, 52, 38, 16);
    week.weight.history = {{-3, 78.2}};
    week.workouts = {{QStringLiteral("Run"), 1, 380}};
    week.joinedIndex = 3;
    return profile;
}

MockProfile withoutHealthData()
{
    MockProfile profile = person("S8", "Sans données de santé",
                                 "Permission Santé refusée : Burned et Steps disparaissent, aucun "
                                 "focus ne parle de pas.",
                                 regularDays);
    Input &week = profile.week;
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
    MockProfile profile = person("S10", "Recap précédent jamais ouvert",
                                 "Le recap de la semaine dernière n'a pas été ouvert : seul le "
                                 "plus récent est sur le Journal, l'ancien est dans Profile avec "
                                 "un badge New.",
                                 unopenedDays);
    profile.unopenedPrevious = true;
    return profile;
}

MockProfile withoutWeight()
{
    MockProfile profile = person("S11", "Poids masqué",
                                 "L'utilisateur a masqué le poids : pas d'écrans poids, la tuile "
                                 "du Summary passe aux pas.",
                                 regularDays);
    Input &week = profile.week;
    week.last = regularLastWeek;
    week.weight.hidden = true;
    return profile;
}

MockProfile goalChanged()
{
    MockProfile profile = person("S12", "Objectif modifié mercredi",
                                 "Objectif passé de 1 800 à 2 100 kcal (maintien) le mercredi. "
                                 "Bande du range en escalier, pas de comparaison, macros de "
                                 "maintien.",
                                 newGoalDays);
    Input &week = profile.week;
    week.last = {1700, 22, 590, 8000};
    week.weight = {WeightGoal::maintain, 72.5, {{-30, 72.4}, {-23, 72.6}, {-16, 72.3}, {-9, 72.5}}};
    week.goals = {1800, 1800, 2100, 2100, 2100, 2100, 2100};
    week.macros = {25, 50, 25};
    week.goalChanged = true;
    return profile;
}

MockProfile isOffline()
{
    MockProfile profile = person("S13", "Hors ligne, rien en cache",
                                 "Le recap n'a pas pu être préchargé : écran « You're offline » "
                                 "avec Try again, la carte reste sur le Journal.",
                                 regularDays);
    profile.offline = true;
    profile.week.last = regularLastWeek;
    return profile;
}

MockProfile losingFast()
{
    MockProfile profile = person("S14", "Perte de poids rapide",
                                 "Apports normaux mais −1,2 kg en une semaine (> 1 %). Pas de "
                                 "question, ton neutre, perte non célébrée.",
                                 regularDays);
    Input &week = profile.week;
    week.last = regularLastWeek;
    week.weight.history = {{-37, 75.3}, {-30, 75.0}, {-23, 74.6}, {-9, 74.2}, {-1, 73.0}};
    return profile;
}

// Ten years of weighing once a week: down from 84 kg, up again every winter.
MockProfile tenYearsLong()
{
    constexpr int weeks = 522;
    MockProfile profile =
        person("tenYears", "Dix ans", "Dix ans de repas, de pesées et d'entraînements.", regularDays);
    profile.earlierWeeks = weeks;
    profile.week.prevFocus = {2, 3};
    QList<WeightPoint> &history = profile.week.weight.history;
    history.clear();
    for (int week = weeks; week >= 0; --week) {
        const double winter = std::cos(2 * std::numbers::pi * week / 52.18);
        const double kilograms = 72.6 + 11 * std::pow(double(week) / weeks, 1.5) + 0.9 * winter;
        history.append({-2 - 7 * week, std::round(kilograms * 10) / 10});
    }
    return profile;
}

} // namespace

const QList<MockProfile> &MockProfile::all()
{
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

const MockProfile *MockProfile::find(const QString &id)
{
    if (id == tenYears().id)
        return &tenYears();
    const auto found = std::find_if(all().begin(), all().end(),
                                    [&](const MockProfile &profile) { return profile.id == id; });
    return found == all().end() ? nullptr : &*found;
}

Input MockProfile::input(Region region) const
{
    Input input = week;
    input.weekStart = QDate(2026, 10, region == Region::us ? 11 : 12);
    return input;
}

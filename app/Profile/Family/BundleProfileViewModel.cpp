#include "BundleProfileViewModel.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>

namespace {

// `describe` makes the sentence from the average.
template<class Day, class Write>
ProfileSeries series(const std::vector<Day> &days, double goal, Write write, const QString &sentence)
{
    ProfileSeries series;
    double sum = 0;
    int recorded = 0;
    for (const Day &day : days) {
        series.values.append(day.value());
        series.labels.append(Dates::dayMonthText(day.date));
        series.texts.append(write(day.value()));
        sum += day.value();
        recorded += day.hasValue() ? 1 : 0;
    }
    if (goal > 0) {
        series.goal = goal;
        series.goalText = write(goal);
    }
    series.isEmpty = recorded == 0;
    series.description = series.isEmpty ? qtTrId("Trends.noData") : sentence.arg(write(sum / recorded));
    return series;
}

ProfileWeight weightOf(const std::vector<WeightDay> &days)
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    ProfileWeight weight;
    if (days.empty() && !person.userAttributes().weight) {
        weight.current = qtTrId("Trends.noData");
        return weight;
    }
    weight.unit = MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
    const double target = person.userAttributes().effectiveTargetWeight();
    weight.goal = qtTrId("profile.weight.goal").arg(Units::weightText(target));
    // Over more than a year a day alone would come twice.
    const bool isLong = !days.empty() && days.front().date.daysTo(days.back().date) > 365;
    const QString fields = isLong ? QStringLiteral("yMMM") : QStringLiteral("MMMd");
    for (const WeightDay &day : days) {
        weight.values.append(day.kg);
        weight.labels.append(Dates::text(day.date, fields));
    }
    const double first = days.empty() ? person.userAttributes().effectiveWeight() : days.front().kg;
    const double latest = days.empty() ? first : days.back().kg;
    weight.current = Units::weightText(latest, false);
    weight.start = qtTrId("profile.weight.start").arg(Units::weightText(first));
    if (latest != first) {
        weight.tendency = Units::weightText(std::abs(latest - first));
        weight.tendencySymbol = latest > first ? QStringLiteral("arrow.up") : QStringLiteral("arrow.down");
    }
    return weight;
}

struct EatenWeek
{
    double average = 0;
    int meals = 0;

    explicit EatenWeek(const std::vector<NutritionDay> &days, const QDate &first)
    {
        int logged = 0;
        for (const NutritionDay &day : days) {
            if (day.date < first || day.date > first.addDays(6) || !day.hasValue())
                continue;
            average += day.value();
            ++logged;
            for (const auto &[type, meal] : day.meals)
                meals += meal.calories > 0 ? 1 : 0;
        }
        average /= std::max(1, logged);
    }
};

BundleHighlight highlight(const char *title, const char *symbol, const QString &value, double thisWeek,
                          double lastWeek)
{
    BundleHighlight highlight = BundleHighlight::compared(thisWeek, lastWeek);
    highlight.title = qtTrId(title);
    highlight.symbol = QLatin1StringView(symbol);
    highlight.value = value;
    return highlight;
}

} // namespace

BundleProfileViewModel::BundleProfileViewModel(QObject *parent) : QObject(parent)
{
    connect(&m_reloader, &TrendReloader::reload, this, &BundleProfileViewModel::reload);
    reload();
}

void BundleProfileViewModel::requestAccess()
{
    HealthKitAccess::shared().requestAuthorization();
}

void BundleProfileViewModel::reload()
{
    const QDate today = Clock::today();
    const QDate first = today.addDays(-6);
    const TrendGoals goals = m_source.goals();
    m_weekLabel = Dates::text(first, QStringLiteral("MMMd")) + QStringLiteral(" – ") +
                  Dates::text(today, QStringLiteral("MMMd"));

    const QDate start = m_source.registrationDate().value_or(today.addYears(-5));
    std::vector<WeightDay> weights = m_source.weightDays(start, today);
    m_weight = weightOf(weights.empty() ? m_source.weightHistory() : weights);

    const auto steps = m_source.stepsDays(first, today);
    m_steps = series(steps.value_or(std::vector<StepsDay>()), goals.steps, &Format::integerText,
                     qtTrId("profile.steps.description"));
    m_steps.needsAccess = !steps;
    m_water = series(
        m_source.waterDays(first, today), goals.waterLiters,
        [](double liters) { return Units::volumeText(liters); }, qtTrId("profile.water.description"));

    const QDate before = first.addDays(-7);
    const std::vector<NutritionDay> eaten = m_source.nutritionDays(before, today);
    const EatenWeek now(eaten, first);
    const EatenWeek then(eaten, before);
    m_highlights = {highlight(QT_TRID_NOOP("profile.bundle.pellix.calories"), "Symbols/watch",
                              Units::energyText(now.average), now.average, then.average),
                    highlight(QT_TRID_NOOP("profile.bundle.pellix.meals"), "Symbols/goals",
                              QString::number(now.meals), now.meals, then.meals)};
    Q_EMIT changed();
}

/*
 * Prepares what a profile page shows of the last seven days: weight, steps, water and the
 * highlights of the selected app. reload() reads everything anew from m_source and ends with a
 * single changed(); it runs at construction and whenever m_reloader asks. showHighlights()
 * replaces the highlights alone and remembers the app for later reloads.
 */
#include "BundleProfileViewModel.h"

#include "Managers/WeightPlan.h"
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
    // Days without a record get their entries too, so the three lists stay equally long, but they
    // don't count in the divisor: values of 6000, 0 and 8000 with two days recorded average 7000.
    for (const Day &day : days) {
        series.values.append(day.value());
        series.labels.append(Dates::text(day.date, QStringLiteral("EEE")));
        series.texts.append(write(day.value()));
        sum += day.value();
        recorded += day.hasValue() ? 1 : 0;
    }
    // A goal of zero or less means there is none, and the text for it stays empty.
    if (goal > 0) {
        series.goal = goal;
        series.goalText = qtTrId("profile.weight.goal").arg(write(goal));
    }
    series.isEmpty = recorded == 0;
    // Testing isEmpty first keeps the average from being divided by zero.
    series.description = series.isEmpty ? qtTrId("Trends.noData") : sentence.arg(write(sum / recorded));
    return series;
}

ProfileWeight weightOf(const std::vector<WeightDay> &days)
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    ProfileWeight weight;
    // With neither a weighing nor a weight of the person, nothing but this text is filled in. A
    // weight of the person alone is enough to go on.
    if (days.empty() && !person.userAttributes().weight) {
        weight.current = qtTrId("Trends.noData");
        return weight;
    }
    weight.unit = MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
    const double target = person.userAttributes().effectiveTargetWeight();
    weight.goal = qtTrId("profile.weight.goal").arg(Units::bodyWeightText(target));
    weight.caution = WeightPlan::stored().caution();
    // Over more than a year a day alone would come twice.
    const bool isLong = !days.empty() && days.front().date.daysTo(days.back().date) > 365;
    const QString fields = isLong ? QStringLiteral("yMMM") : QStringLiteral("MMMd");
    for (const WeightDay &day : days) {
        weight.values.append(day.kg);
        weight.labels.append(Dates::text(day.date, fields));
    }
    // Without weighings both ends are the person's effective weight, so no tendency comes out
    // below.
    const double first = days.empty() ? person.userAttributes().effectiveWeight() : days.front().kg;
    const double latest = days.empty() ? first : days.back().kg;
    weight.current = Units::bodyWeightText(latest, false);
    weight.start = qtTrId("profile.weight.start").arg(Units::bodyWeightText(first));
    const QString change = Units::bodyWeightText(
        std::abs(Units::shownBodyWeight(latest) - Units::shownBodyWeight(first)), false);
    // Compared as text, so a change too small to show in the figure brings no arrow either.
    if (change != Units::bodyWeightText(0, false)) {
        weight.tendency = change + u' ' + weight.unit;
        weight.tendencySymbol = latest > first ? QStringLiteral("arrow.up") : QStringLiteral("arrow.down");
    }
    return weight;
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

void BundleProfileViewModel::showHighlights(int app)
{
    // Kept so that the next reload() builds the highlights of the same app again.
    m_selectedApp = KoviApp(app);
    // Today and the six days before it, the same week as in reload().
    m_highlights = BundleHighlight::of(m_selectedApp, Clock::today().addDays(-6));
    Q_EMIT changed();
}

void BundleProfileViewModel::reload()
{
    const QDate today = Clock::today();
    const QDate first = today.addDays(-6);
    const TrendGoals goals = m_source.goals();
    m_weekLabel = Dates::rangeText(first, today);

    // Without a registration date the weights go back five years.
    const QDate start = m_source.registrationDate().value_or(today.addYears(-5));
    std::vector<WeightDay> weights = m_source.weightDays(start, today);
    // When nothing was weighed since the start, the weight history stands in.
    m_weight = weightOf(weights.empty() ? m_source.weightHistory() : weights);

    const auto steps = m_source.stepsDays(first, today);
    m_steps = series(steps.value_or(std::vector<StepsDay>()), goals.steps, &Format::integerText,
                     qtTrId("profile.steps.description"));
    // Set after the assignment, which replaces the whole series. Missing steps look like an empty
    // week, and this flag tells the two apart.
    m_steps.needsAccess = !steps;
    m_water = series(
        m_source.waterDays(first, today), goals.waterLiters,
        [](double liters) { return Units::volumeText(liters); }, qtTrId("profile.water.description"));

    m_highlights = BundleHighlight::of(m_selectedApp, first);
    // Emitted once everything is replaced, so listeners don't see new weights beside old
    // highlights.
    Q_EMIT changed();
}

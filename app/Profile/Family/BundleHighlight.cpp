#include "BundleHighlight.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Format.h"

#include <QCoreApplication>
#include <algorithm>
#include <cmath>

namespace {

// Only whole percents that were reached.
QString percentText(double fraction)
{
    return Format::percentText(std::floor(fraction * 100 + 1e-9) / 100);
}

Workout::BundleActivityType activityOf(KoviApp app)
{
    switch (app) {
    case KoviApp::fitness:
        return Workout::BundleActivityType::fitness;
    case KoviApp::running:
        return Workout::BundleActivityType::running;
    case KoviApp::yoga:
        return Workout::BundleActivityType::yoga;
    case KoviApp::mental:
        return Workout::BundleActivityType::mental;
    case KoviApp::nutrition:
        break;
    }
    return Workout::BundleActivityType::other;
}

struct EatenWeek
{
    double average = 0;
    int meals = 0;

    EatenWeek(const std::vector<NutritionDay> &days, const QDate &first)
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

struct TrainedWeek
{
    double seconds = 0;
    int workouts = 0;

    TrainedWeek(Workout::BundleActivityType activity, const QDate &first)
    {
        const auto all = HealthKitHistory::shared().workouts(first, first.addDays(6));
        for (const Workout &workout : all.value_or(std::vector<Workout>())) {
            if (workout.bundleActivityType() != activity)
                continue;
            seconds += workout.duration;
            ++workouts;
        }
    }
};

} // namespace

BundleHighlight BundleHighlight::compared(double thisWeek, double lastWeek)
{
    const double ratio = thisWeek / lastWeek;
    BundleHighlight highlight;
    highlight.tendencySymbol = ratio <= 1 ? QStringLiteral("arrow.down") : QStringLiteral("arrow.up");
    if (std::isnan(ratio)) // nothing in both weeks
        highlight.tendencySymbol.clear();
    if (!std::isfinite(ratio) || ratio == 0)
        return highlight;
    if (ratio == 1) {
        highlight.tendencySymbol = QStringLiteral("equal");
        highlight.change = qtTrId("profile.bundle.sameAsLastWeek");
    } else if (ratio < 1) {
        if (ratio >= 0.05)
            highlight.tendency = percentText(1 - ratio);
        highlight.change = qtTrId("profile.bundle.lessThanLastWeek");
    } else if (ratio < 5) {
        highlight.tendency = percentText(ratio);
        highlight.change = qtTrId("profile.bundle.upFromLastWeek");
    } else {
        highlight.change = qtTrId("profile.bundle.moreThanLastWeek");
    }
    return highlight;
}

QList<BundleHighlight> BundleHighlight::of(KoviApp app, const QDate &firstDay)
{
    const auto highlight = [](const char *title, const char *symbol, const QString &value, double thisWeek,
                              double lastWeek) {
        BundleHighlight made = compared(thisWeek, lastWeek);
        made.title = qtTrId(title);
        made.symbol = QLatin1StringView(symbol);
        made.value = value;
        return made;
    };
    constexpr const char *amount = "Symbols/watch";
    constexpr const char *count = "Symbols/goals";
    const QDate before = firstDay.addDays(-7);

    if (app == KoviApp::nutrition) {
        const std::vector<NutritionDay> days =
            LiveTrendsDataSource().nutritionDays(before, firstDay.addDays(6));
        const EatenWeek now(days, firstDay);
        const EatenWeek then(days, before);
        return {highlight(QT_TRID_NOOP("profile.bundle.pellix.calories"), amount,
                          Units::energyText(now.average), now.average, then.average),
                highlight(QT_TRID_NOOP("profile.bundle.pellix.meals"), count, QString::number(now.meals),
                          now.meals, then.meals)};
    }

    const TrainedWeek now(activityOf(app), firstDay);
    const TrainedWeek then(activityOf(app), before);
    const bool isMental = app == KoviApp::mental;
    BundleHighlight time = highlight(isMental ? QT_TRID_NOOP("profile.bundle.mindfulMinutes")
                                              : QT_TRID_NOOP("profile.bundle.workoutTime"),
                                     amount, Units::durationText(now.seconds), now.seconds, then.seconds);
    if (now.workouts == 0)
        time.change = qtTrId("profile.bundle.noWorkout");
    return {time, highlight(isMental ? QT_TRID_NOOP("profile.bundle.meditation")
                                     : QT_TRID_NOOP("profile.bundle.workouts"),
                            count, QString::number(now.workouts), now.workouts, then.workouts)};
}

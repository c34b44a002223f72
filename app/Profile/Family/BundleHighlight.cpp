/*
 * Builds the two figures that an app of the family shows for a week, with their comparison to the
 * week before. of() sums up three spans through Eaten or Trained: the whole week for the shown
 * value, its finished days, and the same days a week earlier. The last two go to compared(), which
 * picks the arrow, the percentage and the words.
 */
#include "BundleHighlight.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <QCoreApplication>
#include <algorithm>
#include <cmath>

namespace {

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
        // Nutrition has no workouts of its own; of() returns before it would ask for them.
        break;
    }
    return Workout::BundleActivityType::other;
}

// The daily average and the number of meals between two days, both included.
struct Eaten
{
    double average = 0;
    int meals = 0;

    Eaten(const std::vector<NutritionDay> &days, const QDate &first, const QDate &last)
    {
        int logged = 0;
        for (const NutritionDay &day : days) {
            // Days without a record don't lower the average: 1800 and 2200 on two days of seven
            // give 2000.
            if (day.date < first || day.date > last || !day.hasValue())
                continue;
            average += day.value();
            ++logged;
            for (const auto &[type, meal] : day.meals)
                meals += meal.calories > 0 ? 1 : 0;
        }
        // With nothing logged this gives 0 and not NaN, and compared() takes 0 as nothing to
        // compare.
        average /= std::max(1, logged);
    }
};

// Total time and number of the workouts of one kind between two days.
struct Trained
{
    double seconds = 0;
    int workouts = 0;

    Trained(Workout::BundleActivityType activity, const QDate &first, const QDate &last)
    {
        const auto all = HealthKitHistory::shared().workouts(first, last);
        // Workouts that can't be read count as none.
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
    // A last week of zero gives infinity or NaN, and a present week of zero gives 0; both leave
    // the highlight without arrow and words.
    const double ratio = thisWeek / lastWeek;
    BundleHighlight highlight;
    if (!std::isfinite(ratio) || ratio == 0) // One of them has nothing to compare with.
        return highlight;
    highlight.tendencySymbol = ratio < 1 ? QStringLiteral("arrow.down") : QStringLiteral("arrow.up");
    // Only whole percents that were reached.
    const double difference = std::floor(std::abs(ratio - 1) * 100 + 1e-9) / 100;
    // 700 after 1000 gives 30%, while 1009 after 1000 reaches no whole percent and counts as
    // equal. The tiny addend keeps a product that falls just short of a whole percent from losing
    // it.
    if (difference == 0) {
        highlight.tendencySymbol = QStringLiteral("equal");
        highlight.change = qtTrId("profile.bundle.sameAsLastWeek");
        return highlight;
    }
    // Beyond these bounds the words stand without a figure: four times as much reads 300%, five
    // times as much has no percentage.
    if (ratio >= 0.05 && ratio < 5)
        highlight.tendency = Format::percentText(difference);
    highlight.change =
        ratio < 1 ? qtTrId("profile.bundle.lessThanLastWeek") : qtTrId("profile.bundle.moreThanLastWeek");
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
    const QDate lastDay = firstDay.addDays(6);
    // A morning doesn't compare with a whole day.
    const QDate finished = std::min(lastDay, Clock::today().addDays(-1));
    // If today is the 20th and the week began on the 14th, the finished days are the 14th to the
    // 19th, and they are compared with the 7th to the 12th.
    const QDate firstBefore = firstDay.addDays(-7);
    const QDate lastBefore = finished.addDays(-7);

    if (app == KoviApp::nutrition) {
        // One read covers both weeks; the three spans below are cut out of it.
        const std::vector<NutritionDay> days = LiveTrendsDataSource().nutritionDays(firstBefore, lastDay);
        const Eaten week(days, firstDay, lastDay);
        const Eaten now(days, firstDay, finished);
        const Eaten before(days, firstBefore, lastBefore);
        return {highlight(QT_TRID_NOOP("profile.bundle.pellix.calories"), amount,
                          Units::energyText(week.average), now.average, before.average),
                highlight(QT_TRID_NOOP("profile.bundle.pellix.meals"), count, QString::number(week.meals),
                          now.meals, before.meals)};
    }

    const Workout::BundleActivityType activity = activityOf(app);
    const Trained week(activity, firstDay, lastDay);
    const Trained now(activity, firstDay, finished);
    const Trained before(activity, firstBefore, lastBefore);
    const bool isMental = app == KoviApp::mental;
    BundleHighlight time = highlight(isMental ? QT_TRID_NOOP("profile.bundle.mindfulMinutes")
                                              : QT_TRID_NOOP("profile.bundle.workoutTime"),
                                     amount, Units::durationText(week.seconds), now.seconds, before.seconds);
    // Without workouts in the week compared() had a zero and left the words empty, so this text
    // replaces no comparison.
    if (week.workouts == 0)
        time.change = qtTrId("profile.bundle.noWorkout");
    return {time, highlight(isMental ? QT_TRID_NOOP("profile.bundle.meditation")
                                     : QT_TRID_NOOP("profile.bundle.workouts"),
                            count, QString::number(week.workouts), now.workouts, before.workouts)};
}

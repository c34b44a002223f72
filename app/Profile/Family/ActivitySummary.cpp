/*
 * Makes one timeline out of meals and workouts. The two constructors fill the texts and pictures
 * of a row for their kind; of() gathers the rows, sorts them by time and then gives them their ids
 * and day titles, which depend on the final order.
 */
#include "ActivitySummary.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <QCoreApplication>
#include <algorithm>

namespace {

// Steps and other activities belong to no app of the family, so their rows keep an empty
// koviAppIcon.
std::optional<KoviApp> appOf(Workout::BundleActivityType type)
{
    switch (type) {
    case Workout::BundleActivityType::fitness:
        return KoviApp::fitness;
    case Workout::BundleActivityType::running:
        return KoviApp::running;
    case Workout::BundleActivityType::yoga:
        return KoviApp::yoga;
    case Workout::BundleActivityType::mental:
        return KoviApp::mental;
    case Workout::BundleActivityType::steps:
    case Workout::BundleActivityType::other:
        break;
    }
    return {};
}

QString dayText(const QDate &day)
{
    return day == Clock::today()
               ? qtTrId("Profile.weight.today")
               : Format::capitalizingFirstLetter(Dates::text(day, QStringLiteral("EEEEdMMM")));
}

} // namespace

// A meal with calories but no items is still shown as one item, since of() lets it through.
ActivitySummary::ActivitySummary(const Meal &meal)
    : date(meal.date), title(KoviKit::localizedName(meal.mealType())),
      subtitle(Units::energyText(meal.calories) + QStringLiteral(" •\u00a0") +
               qtTrId("meals.nbItems", int(std::max<qint64>(1, meal.items)))),
      image(KoviKit::icon(meal.mealType())), koviAppIcon(KoviKit::logo(KoviApp::nutrition)),
      arrowImage(QStringLiteral("Common/arrow-tail-up-ico"))
{
}

// The name of the session wins over the general name of the activity.
ActivitySummary::ActivitySummary(const Workout &workout)
    : date(workout.date),
      title(workout.sessionName.value_or(KoviKit::localizedName(workout.workoutActivityType()))),
      subtitle(Units::energyText(double(workout.calories)) + QStringLiteral(" • ") +
               Units::durationText(workout.duration)),
      image(KoviKit::icon(workout.workoutActivityType())), tintColor(QStringLiteral("orange")),
      arrowImage(QStringLiteral("Common/arrow-tail-down-ico"))
{
    if (const auto app = appOf(workout.bundleActivityType()))
        koviAppIcon = KoviKit::logo(*app);
}

QList<ActivitySummary> ActivitySummary::of(const std::vector<Meal> &meals,
                                           const std::vector<Workout> &workouts)
{
    QList<ActivitySummary> all;
    for (const Meal &meal : meals) {
        // Either figure is enough to keep a meal; it counts as emptied when both are zero.
        if (meal.calories > 0 || meal.items > 0)
            all.append(ActivitySummary(meal));
    }
    for (const Workout &workout : workouts)
        all.append(ActivitySummary(workout));
    // Has to be stable: meals were appended first, and that alone puts them before workouts of the
    // same time.
    std::stable_sort(all.begin(), all.end(), [](const ActivitySummary &one, const ActivitySummary &other) {
        return one.date < other.date;
    });
    // Starts as a null date, which differs from any real day, so the first row gets a title. Rows
    // of Monday, Monday and Tuesday get the ids 0, 1 and 2, with titles on 0 and 2. This relies on
    // the sorting above, which puts a day's rows side by side.
    QDate day;
    for (int i = 0; i < all.size(); ++i) {
        all[i].id = i;
        if (all[i].date.date() != day)
            all[i].dayTitle = dayText(all[i].date.date());
        day = all[i].date.date();
    }
    return all;
}

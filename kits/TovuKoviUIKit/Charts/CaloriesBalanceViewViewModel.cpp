/*
 * Compares the energy eaten and spent per day, on average over a calendar week or the last seven
 * days. Every change of date, period, health data, calorie figures or units leads to reload(),
 * which computes the averages anew and then sends changed(). The texts, bar ratios and parts are
 * derived from that one result when they are read. Amounts stay in kilocalories until energyText()
 * writes them in the user's unit.
 */
#include "CaloriesBalanceViewViewModel.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DayRecords.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>
#include <set>

namespace {

QString energyText(double kilocalories)
{
    // Unlike Units::energyText() this never shortens to thousands and leaves out the unit, which
    // unit() gives separately.
    return Format::integerText(MeasurementPreferences::energyValue(kilocalories));
}

} // namespace

CaloriesBalanceViewViewModel::CaloriesBalanceViewViewModel(QObject *parent)
    : QObject(parent), m_date(Clock::today())
{
    connect(&HealthKitHistory::shared(), &HealthKitHistory::dataChanged, this,
            &CaloriesBalanceViewViewModel::reload);
    connect(&HealthKitManager::shared(), &HealthKitManager::calorieFiguresChanged, this,
            &CaloriesBalanceViewViewModel::reload);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &CaloriesBalanceViewViewModel::reload);
    // Fills the figures once, as the signals above only report later changes.
    reload();
}

void CaloriesBalanceViewViewModel::setDate(const QDate &date)
{
    // Kept even while the last seven days are shown, where reload() doesn't use it; it counts
    // again after switching back.
    m_date = date;
    reload();
}

void CaloriesBalanceViewViewModel::setLastSevenDays(bool isLastSevenDays)
{
    m_isLastSevenDays = isLastSevenDays;
    reload();
}

void CaloriesBalanceViewViewModel::reload()
{
    const QDate today = Clock::today();
    // Six days back plus today make seven: on the 10th the period runs from the 4th to the 10th,
    // and finished days reach to the 9th.
    const QDate first = m_isLastSevenDays ? today.addDays(-6) : Dates::startOfWeek(m_date);
    const QDate last = m_isLastSevenDays ? today : std::min(Dates::endOfWeek(m_date), today);
    // As the energy balance counts: days that are over, and of which enough was logged. Before there is one,
    // all that is known is shown, and not judged.
    const QDate finished = std::min(last, today.addDays(-1));
    // On the first day of a week no day is over yet, so there is nothing to average and the
    // fallback below applies.
    m_week = finished < first ? Averages() : averages(first, finished, true);
    m_isJudged = m_week.eaten > 0;
    m_isUntilYesterday = !Clock::isOver(last);
    // The second attempt takes in today and poorly logged days. It has to come after m_isJudged is
    // set, or its food would pass as a basis for judging.
    if (!m_isJudged)
        m_week = averages(first, last, false);
    Q_EMIT changed();
}

CaloriesBalanceViewViewModel::Averages
CaloriesBalanceViewViewModel::averages(const QDate &first, const QDate &last, bool onlyLoggedWell)
{
    std::map<QDate, std::pair<double, std::set<MealType>>> eaten;
    // A failed fetch counts as no meals.
    for (const Meal &meal : Meal::fetch(first, last).value_or(std::vector<Meal>())) {
        if (meal.calories > 0) {
            auto &[energy, meals] = eaten[meal.date.date()];
            energy += meal.calories;
            // A set, because different meal types count, not entries: two snacks on a day are one.
            meals.insert(meal.mealType());
        }
    }
    const int target = HealthKitManager::shared().dailyCalorieTarget();
    if (onlyLoggedWell) {
        std::erase_if(eaten, [target](const auto &day) {
            return !DailyFacts::isLoggedWell(day.second.first, int(day.second.second.size()), target);
        });
    }
    // Makes both sides cover the same days: when only well logged days count, the energy spent on
    // other days is left out as well.
    const auto isCounted = [&](const QDate &day) { return !onlyLoggedWell || eaten.contains(day); };

    const HealthKitHistory &history = HealthKitHistory::shared();
    Averages week;
    for (const auto &[day, told] : eaten)
        week.eaten += told.first / double(eaten.size());
    // Of the days before somebody joined only those with an activity are known.
    const QDate joined = HealthKitPerson::shared().userAttributes().creationDate.date();
    int known = 0;
    for (const DayValue<int> &activity : history.caloriesBurnedPerDay(first, last)) {
        const bool isUnknown = joined.isValid() && activity.day < joined && activity.value <= 0;
        // A day before joining without activity would only water down the average. If it was
        // logged well it counts all the same, as its food is in the average, too.
        if (!isCounted(activity.day) || (isUnknown && !onlyLoggedWell))
            continue;
        week.spent += HealthKitManager::shared().caloriesSpent(activity.value);
        ++known;
    }
    // Guards the divisions below when no day was counted.
    known = std::max(1, known);
    week.spent /= known;
    for (const Workout &workout : history.workouts(first, last).value_or(std::vector<Workout>())) {
        // Divided by the same number of days as the total, so that the parts can be subtracted
        // from it.
        if (isCounted(workout.date.date()))
            week.activities[workout.bundleActivityType()] += double(workout.calories) / known;
    }
    // Without access to steps no entry is made, and parts() shows no row for them.
    if (const auto steps = history.stepsPerDay(first, last); steps.hasAccess()) {
        double &walked = week.activities[Workout::BundleActivityType::steps];
        for (const DayValue<> &day : steps.data) {
            if (isCounted(day.day))
                walked += double(DailyFacts::energyOfSteps(day.value)) / known;
        }
    }
    // The parts stand below their sum.
    week.eaten = Units::shownEnergy(week.eaten);
    // Everyday energy is what remains after the rounded parts, which makes the column add up:
    // 2300.4 spent is shown as 2300, workouts of 250.6 as 251 and steps of 120.3 as 120, leaving
    // 1929.
    week.everyday = week.spent = Units::shownEnergy(week.spent);
    for (auto &[family, kilocalories] : week.activities) {
        kilocalories = Units::shownEnergy(kilocalories);
        week.everyday -= kilocalories;
    }
    return week;
}

QString CaloriesBalanceViewViewModel::intakeTitle() const
{
    return m_isJudged ? qtTrId("profile.caloriesBalance.intake.fullDays")
                      : qtTrId("profile.caloriesBalance.intake");
}

QString CaloriesBalanceViewViewModel::intake() const
{
    return energyText(m_week.eaten);
}

QString CaloriesBalanceViewViewModel::expenditure() const
{
    return energyText(m_week.spent);
}

QString CaloriesBalanceViewViewModel::unit()
{
    return MeasurementPreferences::energyUnitSymbol();
}

// Works as a pair with expenditureRatio(), and both bars keep the proportion of the amounts. With
// 2500 eaten and 2000 spent they are 0.8 and 0.64; with 1500 eaten they are 0.75 and 1.
double CaloriesBalanceViewViewModel::intakeRatio() const
{
    // Shorter when the other bar fills the width
    return m_week.eaten > 0 ? std::min(0.8, m_week.eaten / m_week.spent) : 0;
}

double CaloriesBalanceViewViewModel::expenditureRatio() const
{
    if (m_week.spent <= 0)
        return 0;
    // The limit of 1 takes effect once less than 0.8 of the expenditure was eaten, just where
    // intakeRatio() drops below 0.8. With nothing eaten this bar fills the width.
    return m_week.eaten > 0 ? std::min(0.8 * m_week.spent / m_week.eaten, 1.0) : 1;
}

QString CaloriesBalanceViewViewModel::description() const
{
    if (m_week.eaten <= 0)
        return qtTrId("profile.caloriesBalance.empty");
    // A breakfast against a whole day's rest would tell somebody to eat more.
    if (!m_isJudged)
        return {};
    // A difference of exactly aboutEven still counts as balanced, in both directions.
    const double more = std::round(m_week.eaten - m_week.spent);
    if (more > DailyFacts::aboutEven)
        return m_isUntilYesterday ? qtTrId("profile.caloriesBalance.untilYesterday.surplus")
                                  : qtTrId("profile.caloriesBalance.v0.surplus");
    if (more < -DailyFacts::aboutEven)
        return m_isUntilYesterday ? qtTrId("profile.caloriesBalance.untilYesterday.deficit")
                                  : qtTrId("profile.caloriesBalance.v0.deficit");
    return m_isUntilYesterday ? qtTrId("profile.caloriesBalance.untilYesterday.balanced")
                              : qtTrId("profile.caloriesBalance.v0.balanced");
}

// Gives one row for each kind of activity and, as the last, the everyday rest. The strengths are
// indexed by the number of the family, so a new family needs its own entry there.
QList<CaloriesBalancePart> CaloriesBalanceViewViewModel::parts() const
{
    // All that is burned by workouts has one colour, fainter from kind to kind.
    static constexpr double strengths[] = {1, 0.75, 0.6, 0.45, 1, 0.3};
    // At least 1, so that the shares stay finite when nothing was spent.
    const double sum = std::max(1.0, m_week.spent);
    QList<CaloriesBalancePart> parts;
    for (const auto &[family, kilocalories] : m_week.activities) {
        const bool isWalked = family == Workout::BundleActivityType::steps;
        parts.append({localizedName(family), isWalked ? QStringLiteral("steps") : QStringLiteral("orange"),
                      strengths[int(family)], energyText(kilocalories), kilocalories / sum});
    }
    parts.append({qtTrId("profile.caloriesBalance.everyday"), QStringLiteral("gray4"), 1,
                  energyText(m_week.everyday), m_week.everyday / sum});
    return parts;
}

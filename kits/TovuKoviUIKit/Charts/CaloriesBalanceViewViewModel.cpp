#include "CaloriesBalanceViewViewModel.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DayRecords.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>

namespace {

QString energyText(double kilocalories)
{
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
            &CaloriesBalanceViewViewModel::changed);
    reload();
}

void CaloriesBalanceViewViewModel::setDate(const QDate &date)
{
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
    const QDate first = m_isLastSevenDays ? today.addDays(-6) : Dates::startOfWeek(m_date);
    const QDate last = m_isLastSevenDays ? today : std::min(Dates::endOfWeek(m_date), today);
    m_shown = averages(first, last);
    m_finished = Clock::isOver(last) ? m_shown : averages(first, today.addDays(-1));
    Q_EMIT changed();
}

CaloriesBalanceViewViewModel::Averages CaloriesBalanceViewViewModel::averages(const QDate &first,
                                                                              const QDate &last)
{
    const HealthKitHistory &history = HealthKitHistory::shared();
    Averages week;
    // Of the days before somebody joined only those with an activity are known.
    const QDate joined = HealthKitPerson::shared().userAttributes().creationDate.date();
    int known = 0;
    for (const DayValue<int> &activity : history.caloriesBurnedPerDay(first, last)) {
        if (joined.isValid() && activity.day < joined && activity.value <= 0)
            continue;
        week.spent += HealthKitManager::shared().caloriesSpent(activity.value);
        ++known;
    }
    known = std::max(1, known);
    week.spent /= known;
    for (const Workout &workout : history.workouts(first, last).value_or(std::vector<Workout>()))
        week.activities[workout.bundleActivityType()] += double(workout.calories) / known;
    double &walked = week.activities[Workout::BundleActivityType::steps];
    for (const DayValue<> &steps : history.stepsPerDay(first, last).data)
        walked += double(DailyFacts::energyOfSteps(steps.value)) / known;
    week.everyday = week.spent;
    for (const auto &[family, kilocalories] : week.activities)
        week.everyday -= kilocalories;

    std::map<QDate, double> eaten;
    for (const Meal &meal : Meal::fetch(first, last).value_or(std::vector<Meal>())) {
        if (meal.calories > 0)
            eaten[meal.date.date()] += meal.calories;
    }
    for (const auto &[day, kilocalories] : eaten)
        week.eaten += kilocalories / double(eaten.size());
    return week;
}

QString CaloriesBalanceViewViewModel::intake() const
{
    return energyText(m_shown.eaten);
}

QString CaloriesBalanceViewViewModel::expenditure() const
{
    return energyText(m_shown.spent);
}

QString CaloriesBalanceViewViewModel::unit()
{
    return MeasurementPreferences::energyUnitSymbol();
}

double CaloriesBalanceViewViewModel::intakeRatio() const
{
    // Shorter when the other bar fills the width
    return m_shown.eaten > 0 ? std::min(0.8, m_shown.eaten / m_shown.spent) : 0;
}

double CaloriesBalanceViewViewModel::expenditureRatio() const
{
    if (m_shown.spent <= 0)
        return 0;
    return m_shown.eaten > 0 ? std::min(0.8 * m_shown.spent / m_shown.eaten, 1.0) : 1;
}

QString CaloriesBalanceViewViewModel::description() const
{
    if (m_shown.eaten <= 0)
        return qtTrId("profile.caloriesBalance.empty");
    // A breakfast against a whole day's rest would tell somebody to eat more.
    if (m_finished.eaten <= 0)
        return {};
    constexpr int aboutEven = 100;
    const double more = m_finished.eaten - m_finished.spent;
    const bool holdsToday = m_finished != m_shown;
    if (more > aboutEven)
        return holdsToday ? qtTrId("profile.caloriesBalance.untilYesterday.surplus")
                          : qtTrId("profile.caloriesBalance.v0.surplus");
    if (more < -aboutEven)
        return holdsToday ? qtTrId("profile.caloriesBalance.untilYesterday.deficit")
                          : qtTrId("profile.caloriesBalance.v0.deficit");
    return holdsToday ? qtTrId("profile.caloriesBalance.untilYesterday.balanced")
                      : qtTrId("profile.caloriesBalance.v0.balanced");
}

QList<CaloriesBalancePart> CaloriesBalanceViewViewModel::parts() const
{
    // All that is burned by workouts has one colour, fainter from kind to kind.
    static constexpr double strengths[] = {1, 0.75, 0.6, 0.45, 1, 0.3};
    const double sum = std::max(1.0, m_shown.spent);
    QList<CaloriesBalancePart> parts;
    for (const auto &[family, kilocalories] : m_shown.activities) {
        const bool isWalked = family == Workout::BundleActivityType::steps;
        parts.append({localizedName(family), isWalked ? QStringLiteral("steps") : QStringLiteral("orange"),
                      strengths[int(family)], energyText(kilocalories), kilocalories / sum});
    }
    parts.append({qtTrId("profile.caloriesBalance.everyday"), QStringLiteral("gray4"), 1,
                  energyText(m_shown.everyday), m_shown.everyday / sum});
    return parts;
}

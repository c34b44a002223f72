#include "CaloriesBalanceViewViewModel.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DayRecords.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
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
    return Format::integerText(MeasurementPreferences::energyValue(kilocalories));
}

} // namespace

CaloriesBalanceViewViewModel::CaloriesBalanceViewViewModel(QObject *parent)
    : QObject(parent), m_date(Clock::today())
{
    connect(&HealthKitHistory::shared(), &HealthKitHistory::dataChanged, this,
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
    const HealthKitHistory &history = HealthKitHistory::shared();

    // Of the days before somebody joined only those with an activity are known.
    const QDate joined = HealthKitPerson::shared().userAttributes().creationDate.date();
    std::set<QDate> known;
    for (const QDate &day : Dates::days(first, last)) {
        if (!joined.isValid() || day >= joined)
            known.insert(day);
    }
    m_activities.clear();
    for (const Workout &workout : history.workouts(first, last).value_or(std::vector<Workout>())) {
        m_activities[workout.bundleActivityType()] += double(workout.calories);
        if (workout.calories > 0)
            known.insert(workout.date.date());
    }
    double &walked = m_activities[Workout::BundleActivityType::steps];
    for (const DayValue<> &steps : history.stepsPerDay(first, last).data) {
        walked += DailyFacts::energyOfSteps(steps.value);
        if (steps.value > 0)
            known.insert(steps.day);
    }
    m_atRest = known.empty() ? 0 : HealthKitPerson::shared().basalMetabolicRate();
    m_expenditure = m_atRest;
    for (auto &[family, kilocalories] : m_activities) {
        kilocalories /= double(std::max<size_t>(1, known.size()));
        m_expenditure += kilocalories;
    }

    std::map<QDate, double> eaten;
    for (const Meal &meal : Meal::fetch(first, last).value_or(std::vector<Meal>())) {
        if (meal.calories > 0)
            eaten[meal.date.date()] += meal.calories;
    }
    m_intake = 0;
    for (const auto &[day, kilocalories] : eaten)
        m_intake += kilocalories / double(eaten.size());
    Q_EMIT changed();
}

QString CaloriesBalanceViewViewModel::intake() const
{
    return energyText(m_intake);
}

QString CaloriesBalanceViewViewModel::expenditure() const
{
    return energyText(m_expenditure);
}

QString CaloriesBalanceViewViewModel::unit()
{
    return MeasurementPreferences::energyUnitSymbol();
}

double CaloriesBalanceViewViewModel::intakeRatio() const
{
    // Shorter when the other bar fills the width
    return m_intake > 0 ? std::min(0.8, m_intake / m_expenditure) : 0;
}

double CaloriesBalanceViewViewModel::expenditureRatio() const
{
    if (m_expenditure <= 0)
        return 0;
    return m_intake > 0 ? std::min(0.8 * m_expenditure / m_intake, 1.0) : 1;
}

QString CaloriesBalanceViewViewModel::description() const
{
    if (m_intake <= 0)
        return qtTrId("profile.caloriesBalance.empty");
    constexpr int aboutEven = 100;
    if (m_expenditure < m_intake - aboutEven)
        return qtTrId("profile.caloriesBalance.v0.surplus");
    if (m_intake + aboutEven < m_expenditure)
        return qtTrId("profile.caloriesBalance.v0.deficit");
    return qtTrId("profile.caloriesBalance.v0.balanced");
}

QList<CaloriesBalancePart> CaloriesBalanceViewViewModel::parts() const
{
    // All that is burned by workouts has one colour, fainter from kind to kind.
    static constexpr double strengths[] = {1, 0.75, 0.6, 0.45, 1, 0.3};
    const double sum = std::max(1.0, m_expenditure);
    QList<CaloriesBalancePart> parts;
    for (const auto &[family, kilocalories] : m_activities) {
        const bool isWalked = family == Workout::BundleActivityType::steps;
        parts.append({localizedName(family), isWalked ? QStringLiteral("steps") : QStringLiteral("orange"),
                      strengths[int(family)], energyText(kilocalories), kilocalories / sum});
    }
    parts.append({qtTrId("profile.caloriesBalance.atRest"), QStringLiteral("gray4"), 1, energyText(m_atRest),
                  m_atRest / sum});
    return parts;
}

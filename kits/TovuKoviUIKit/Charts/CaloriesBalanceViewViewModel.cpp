#include "CaloriesBalanceViewViewModel.h"

#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Records/DayRecords.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>

namespace {

QString energyText(int kilocalories)
{
    return QString::number(std::lround(MeasurementPreferences::energyValue(kilocalories)));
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

void CaloriesBalanceViewViewModel::reload()
{
    const QDate first = Dates::startOfWeek(m_date);
    const QDate last = std::min(Dates::endOfWeek(m_date), Clock::today());
    const int days = int(std::max<qint64>(1, first.daysTo(last) + 1));
    const HealthKitManager &health = HealthKitManager::shared();
    const HealthKitHistory &history = HealthKitHistory::shared();

    m_activities.clear();
    for (const Workout &workout : history.workouts(first, last).value_or(std::vector<Workout>()))
        m_activities[workout.bundleActivityType()] += int(workout.calories);
    double steps = 0;
    for (const DayValue<> &day : history.stepsPerDay(first, last).data)
        steps += day.value;
    m_activities[Workout::BundleActivityType::steps] = int(steps * 0.03);
    int active = 0;
    for (const auto &[family, kilocalories] : m_activities)
        active += kilocalories;
    m_expenditure = health.dailyCaloriesBaseMetabolism() + active / days;

    double eaten = 0;
    for (const Meal &meal : Meal::fetch(first, last).value_or(std::vector<Meal>()))
        eaten += meal.calories;
    m_intake = int(eaten / days);
    if (m_intake <= 0)
        m_intake = health.dailyCalorieTarget();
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

double CaloriesBalanceViewViewModel::expenditureRatio() const
{
    return m_intake > 0 ? std::min(0.8 * m_expenditure / m_intake, 1.0) : 1;
}

QString CaloriesBalanceViewViewModel::description() const
{
    constexpr int aboutEven = 100;
    if (m_expenditure < m_intake - aboutEven)
        return qtTrId("profile.caloriesBalance.v0.surplus");
    if (m_intake + aboutEven < m_expenditure)
        return qtTrId("profile.caloriesBalance.v0.deficit");
    return qtTrId("profile.caloriesBalance.v0.balanced");
}

QList<CaloriesBalancePart> CaloriesBalanceViewViewModel::parts() const
{
    static constexpr const char *colors[] = {"blue", "orange", "purple", "turquoise", "pink", "blue3"};
    int sum = 0;
    for (const auto &[family, kilocalories] : m_activities)
        sum += kilocalories;
    QList<CaloriesBalancePart> parts;
    for (const auto &[family, kilocalories] : m_activities)
        parts.append({localizedName(family), QLatin1StringView(colors[int(family)]), energyText(kilocalories),
                      double(kilocalories) / std::max(1, sum)});
    return parts;
}

/*
 * Stores a weigh-in for the chosen day and works out what to tell the user about it. log()
 * compares the stored plan from before and after the change, sets the results, and then emits
 * logged() so that bound properties are read again.
 */
#include "UpdateWeightViewModel.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Managers/WeightPlan.h"
#include "TovuUtils/DayTitle.h"
#include "Views/Inputs/BodyInputs.h"
#include "system/Time/LocalTime.h"

UpdateWeightViewModel::UpdateWeightViewModel(QObject *parent) : QObject(parent), m_day(Clock::today())
{
    // The title depends on the current day as well as on m_day, so it may change at midnight
    // although m_day stays.
    connect(&Clock::shared(), &Clock::dayChanged, this, &UpdateWeightViewModel::titleChanged);
}

void UpdateWeightViewModel::setDay(const QDate &day)
{
    if (!day.isValid() || day == m_day)
        return;
    m_day = day;
    Q_EMIT dayChanged();
    Q_EMIT titleChanged();
}

QString UpdateWeightViewModel::title() const
{
    return titleWithDay(qtTrId("Update Weight"), m_day);
}

double UpdateWeightViewModel::weight() const
{
    const std::vector<WeightDay> before = LiveTrendsDataSource().weightDays(m_day.addYears(-1), m_day);
    return before.empty() ? BodyInputs::weightKg() : before.back().kg;
}

bool UpdateWeightViewModel::log(double kilograms)
{
    // Must be read before setWeight(), or there would be no earlier state to compare with.
    const WeightPlan earlier = WeightPlan::stored();
    const WeightProgress &before = earlier.progress;
    if (!UserManager::shared().setWeight(kilograms, LocalTime::at(m_day, Clock::now().time())))
        return false;
    const WeightPlan plan = WeightPlan::stored();
    m_reachesTarget = plan.progress.isGood && !before.isReached &&
                      plan.target.goal != WeightGoalType::maintain &&
                      !WeightPlan::progressBefore(m_day).isReached; // a slip that is put right is no arrival
    // Who goes on losing reads it again, and whose plan ends before the target learns why.
    const bool isWorse = plan.energy.weightKg <= earlier.energy.weightKg - TargetWeight::tolerance;
    // A weight that is too low is news the first time, or when the plan's weight has dropped by at
    // least the tolerance since.
    const bool isNews = plan.progress.isTooLight
                            ? !before.isTooLight || isWorse
                            : plan.target.endsEarly() && plan.progress.isReached && !before.isReached;
    m_caution = isNews ? plan.explanation() : QString();
    Q_EMIT logged();
    return true;
}

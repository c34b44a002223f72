#include "UpdateWeightViewModel.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Managers/WeightPlan.h"
#include "TovuUtils/DayTitle.h"
#include "Views/Inputs/BodyInputs.h"
#include "system/Time/LocalTime.h"

UpdateWeightViewModel::UpdateWeightViewModel(QObject *parent) : QObject(parent), m_day(Clock::today()) {}

void UpdateWeightViewModel::setDay(const QDate &day)
{
    if (!day.isValid() || day == m_day)
        return;
    m_day = day;
    Q_EMIT dayChanged();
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
    const WeightProgress before = WeightPlan::stored().progress;
    if (!UserManager::shared().setWeight(kilograms, LocalTime::at(m_day, Clock::now().time())))
        return false;
    const WeightPlan plan = WeightPlan::stored();
    m_reachesTarget = plan.progress.isGood && !before.isReached &&
                      plan.target.goal != WeightGoalType::maintain &&
                      !WeightPlan::progressBefore(m_day).isReached; // a slip that is put right is no arrival
    m_caution = plan.progress.isTooLight && !before.isTooLight ? plan.explanation() : QString();
    Q_EMIT logged();
    return true;
}

/*
 * Words what follows once the target weight is reached: the energy that the stored plan now gives,
 * and how it compares with the user's own target or, without one, with yesterday's calories.
 */
#include "TargetReachedViewModel.h"

#include "Managers/WeightPlan.h"
#include "TovuKoviKit/Records/DayTargets.h"
#include "TovuKoviKit/Units/Units.h"
#include "system/Time/Clock.h"

QString TargetReachedViewModel::title()
{
    return qtTrId("Trends.targetReached.title").arg(Units::weightText(WeightPlan::stored().target.kilograms));
}

QString TargetReachedViewModel::text()
{
    const WeightPlan plan = WeightPlan::stored();
    // Whole kilocalories, as every page shows them.
    const int keeping = int(plan.energy.target());
    const QString each = Units::energyMeasurementText(keeping);
    if (plan.ownTarget) {
        return qtTrId("Trends.targetReached.ownEnergy")
            .arg(Units::energyMeasurementText(int(plan.energy.target(plan.ownTarget))), each);
    }
    // A yesterday without targets counts as no change. If keeping is 2300 and yesterday had 2000,
    // the text speaks of 300 more.
    const std::optional<DayTargets> yesterday = DayTargets::on(Clock::today().addDays(-1));
    const int more = yesterday ? keeping - yesterday->calories : 0;
    if (more == 0)
        return qtTrId("Trends.targetReached.same").arg(each);
    return (more > 0 ? qtTrId("Trends.targetReached.more") : qtTrId("Trends.targetReached.less"))
        .arg(each, Units::energyMeasurementText(std::abs(more)));
}

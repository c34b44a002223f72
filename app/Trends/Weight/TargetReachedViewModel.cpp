#include "TargetReachedViewModel.h"

#include "Managers/WeightPlan.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/Units.h"

TargetReachedViewModel::TargetReachedViewModel(QObject *parent) : QObject(parent)
{
    const WeightPlan plan = WeightPlan::stored();
    m_title = qtTrId("Trends.targetReached.title")
                  .arg(Units::weightText(HealthKitPerson::shared().userAttributes().effectiveTargetWeight()));
    // Whole kilocalories, as every page shows them.
    const int keeping = int(plan.energy.target());
    const QString each = Units::energyMeasurementText(keeping);
    if (plan.ownTarget) {
        m_text = qtTrId("Trends.targetReached.ownEnergy")
                     .arg(Units::energyMeasurementText(int(plan.energy.target(plan.ownTarget))), each);
        return;
    }
    DailyCalorieCalculation before = plan.energy;
    before.calorieDelta = dailyCalorieAdjustment(plan.pace);
    const int more = keeping - int(before.target());
    m_text = more == 0
                 ? qtTrId("Trends.targetReached.same").arg(each)
                 : (more > 0 ? qtTrId("Trends.targetReached.more") : qtTrId("Trends.targetReached.less"))
                       .arg(each, Units::energyMeasurementText(std::abs(more)));
}

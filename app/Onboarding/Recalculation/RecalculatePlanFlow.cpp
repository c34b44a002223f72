#include "RecalculatePlanFlow.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"

RecalculatePlanFlow::RecalculatePlanFlow(QObject *parent)
    : QObject(parent), m_snapshot(RecalculatePlanSnapshot::capture()),
      m_questionnaire(OnboardingCoordinatorViewModel::RecalculatePlan)
{
    m_snapshot.keep();
    m_questionnaire.onFinish = [this] { return finish(); };
    m_questionnaire.onCancel = [this] { cancel(); };
}

RecalculatePlanFlow::~RecalculatePlanFlow()
{
    if (!m_hasEnded)
        (void)m_snapshot.restore();
}

bool RecalculatePlanFlow::finish()
{
    m_hasEnded = true;
    RecalculatePlanSnapshot::forget();
    track(Event::RecalculatePlan{});
    HealthKitManager::shared().refreshAll();
    Q_EMIT ended();
    return true;
}

void RecalculatePlanFlow::cancel()
{
    if (std::exchange(m_hasEnded, true))
        return;
    if (!m_snapshot.restore()) {
        ToastQueue::shared().showText(qtTrId("settings_recalculate_plan_restore_failed"),
                                      QStringLiteral("exclamationmark.triangle.fill"));
    }
    Q_EMIT ended();
}

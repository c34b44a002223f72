/*
 * Runs the questionnaire again over a live profile, after a snapshot of it has been taken and
 * stored. Finishing drops the snapshot, while cancelling or destroying the flow early puts the old
 * profile back; m_hasEnded keeps those two from undoing a finished plan.
 */
#include "RecalculatePlanFlow.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"

RecalculatePlanFlow::RecalculatePlanFlow(QObject *parent)
    : QObject(parent), m_snapshot(RecalculatePlanSnapshot::capture()),
      m_questionnaire(OnboardingCoordinatorViewModel::RecalculatePlan)
{
    (void)m_snapshot.keep(); // without it the old plan still comes back, unless the program is ended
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
    // Comes before anything else: while the snapshot remains stored, the flow has not ended and
    // can still be cancelled.
    if (!RecalculatePlanSnapshot::forget()) {
        Q_EMIT m_questionnaire.answerNotStored();
        return false;
    }
    m_hasEnded = true;
    track(Event::RecalculatePlan{});
    HealthKitManager::shared().refreshAll();
    Q_EMIT ended();
    return true;
}

void RecalculatePlanFlow::cancel()
{
    // A second cancel, or one after finish, changes nothing.
    if (std::exchange(m_hasEnded, true))
        return;
    if (!m_snapshot.restore()) {
        ToastQueue::shared().showText(qtTrId("settings_recalculate_plan_restore_failed"),
                                      QStringLiteral("exclamationmark.triangle.fill"));
    }
    Q_EMIT ended();
}

#include "FirstStart.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"

#include <QTimer>

FirstStart::FirstStart(QObject *parent) : QObject(parent)
{
    if (UserManager::shared().user().registrationDate)
        return;
    m_isOpen = true;
    m_questionnaire =
        std::make_unique<OnboardingCoordinatorViewModel>(OnboardingCoordinatorViewModel::Onboarding);
    m_questionnaire->onFinish = [this] { return finish(); };
}

bool FirstStart::finish()
{
    const auto stored =
        UserManager::shared().updateUser([](RMUser &user) { user.registrationDate = Clock::now(); });
    if (!stored) {
        ToastQueue::shared().showText(qtTrId("common_write_failed"),
                                      QStringLiteral("exclamationmark.triangle.fill"));
        return false;
    }
    track(Event::FinishOnboarding{});
    trackConversion(Event::FinishOnboarding{});
    HealthKitManager::shared().refreshAll();
    // The button comes up again before everything goes.
    QTimer::singleShot(200, this, [this] {
        m_isOpen = false;
        Q_EMIT isOpenChanged();
    });
    return true;
}

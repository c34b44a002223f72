/*
 * Runs the questionnaire for a user without a registration date and closes it once that date is
 * stored. Two ways lead to finish(): the questionnaire's own end, and an import of web answers
 * that leaves nothing to ask again. The import starts when WebFunnelManager reports a link, and
 * m_isPreparing keeps a second one from starting meanwhile. With a registration date present the
 * constructor returns early, so there is no questionnaire and nothing is connected.
 */
#include "FirstStart.h"

#include "Analytics/Event.h"
#include "Managers/Notifications/NotificationManager.h"
#include "Models/Diary/FoodTables.h"
#include "Onboarding/WebFunnel/WebFunnelManager.h"
#include "Services/WebFunnel/PendingHandoff.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"

#include <QTimer>

namespace {

// Who kept a diary before there was a questionnaire joined with its first day.
DatabaseResult<QDateTime> dayOfJoining()
{
    // The earliest entry gives the day, but never a future one: a first entry dated tomorrow
    // yields now, as does an empty diary.
    return Records::first<RMTrackedFood>(DataManager::shared().personal(),
                                         where("TRUE ORDER BY date LIMIT 1"))
        .map([](const std::optional<RMTrackedFood> &first) {
            return first ? std::min(first->date, Clock::now()) : Clock::now();
        });
}

} // namespace

FirstStart::FirstStart(QObject *parent) : QObject(parent)
{
    if (UserManager::shared().user().registrationDate)
        return;
    m_isOpen = true;
    m_questionnaire =
        std::make_unique<OnboardingCoordinatorViewModel>(OnboardingCoordinatorViewModel::Onboarding);
    m_questionnaire->onFinish = [this] { return finish(); };

    auto &web = WebFunnelManager::shared();
    connect(&web, &WebFunnelManager::linked, this, &FirstStart::takeAnswersFromWeb);
    connect(&web, &WebFunnelManager::imported, this, [this](WebFunnelManager::Result result) {
        const bool hasUnknownAllergy = result == WebFunnelManager::Result::unknownAllergy;
        const bool isImported = result == WebFunnelManager::Result::done || hasUnknownAllergy;
        // An import may still leave questions open, and then finish() must not run: it would store
        // the date and close the questionnaire before they are answered.
        const bool asksAgain = isImported && m_questionnaire->reconsider(hasUnknownAllergy);
        const bool isDone = isImported && (asksAgain || finish());
        track(Event::ImportWebProfile{.result = isDone ? QStringLiteral("success")
                                                : result == WebFunnelManager::Result::noAnswers
                                                    ? QStringLiteral("no answers")
                                                    : QStringLiteral("fetch failed")});
        if (isDone && !asksAgain)
            NotificationManager::shared().setupPushOnce();
        else
            setPreparing(false); // the questions go on
    });
    // Comes after the connections, so that a signal sent from within resume() is not missed.
    web.resume();
}

void FirstStart::takeAnswersFromWeb()
{
    if (!m_isOpen || m_isPreparing)
        return;
    setPreparing(true);
    WebFunnelManager::shared().importProfile();
}

void FirstStart::setPreparing(bool preparing)
{
    // Stores the new value and compares it with the old one in one step, so the signal is sent
    // only for a real change.
    if (preparing == std::exchange(m_isPreparing, preparing))
        return;
    Q_EMIT isPreparingChanged();
}

bool FirstStart::finish()
{
    // A failure to read the diary and a failure to store the user both end up in stored, and both
    // leave the questionnaire open for another try.
    const auto stored = dayOfJoining().and_then([](const QDateTime &joined) {
        return UserManager::shared().updateUser([&](RMUser &user) { user.registrationDate = joined; });
    });
    if (!stored) {
        ToastQueue::shared().showText(qtTrId("common_write_failed"),
                                      QStringLiteral("exclamationmark.triangle.fill"));
        return false;
    }
    // Emptied only now that the date is stored; after a failed write the handoff is still there.
    PendingHandoff::save({});
    track(Event::FinishOnboarding{});
    trackConversion(Event::FinishOnboarding{});
    HealthKitManager::shared().refreshAll();
    // The button comes up again before everything goes.
    QTimer::singleShot(200, this, [this] {
        m_isOpen = false;
        Q_EMIT isOpenChanged();
        // Follows the closing, so the questions do not show again for a moment after an import.
        setPreparing(false);
    });
    return true;
}

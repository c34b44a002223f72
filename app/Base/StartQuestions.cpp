/*
 * Queues the notification question and the rating question once the application is active, and
 * hands out one per call of askNext(). hasNextChanged follows each change of m_waiting, so hasNext
 * can be bound in QML. Answers to the notification question go straight to NotificationCenter and
 * leave the queue alone.
 */
#include "StartQuestions.h"

#include "TovuServices.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"

StartQuestions::StartQuestions()
{
    connect(&NotificationCenter::shared(), &NotificationCenter::isAskingChanged, this,
            &StartQuestions::asksForNotificationsChanged);
    connect(&HealthKitAccess::shared(), &HealthKitAccess::wasAnsweredBefore, this,
            &StartQuestions::healthWasAnswered);
    if (AppLifecycle::shared().isActive())
        begin();
    else // started without a window
        connect(&AppLifecycle::shared(), &AppLifecycle::didBecomeActive, this, &StartQuestions::begin,
                Qt::SingleShotConnection);
}

bool StartQuestions::asksForNotifications()
{
    return NotificationCenter::shared().isAsking();
}

void StartQuestions::answerNotifications(bool allowed)
{
    NotificationCenter::shared().answer(allowed);
}

void StartQuestions::begin()
{
    // A made-up person is asked nothing, and a new one has the questionnaire.
    if (DataPersistenceManager::shared().isInMemory() || !UserManager::shared().user().registrationDate)
        return;
    m_waiting = {Question::Notifications, Question::Rating};
    Q_EMIT hasNextChanged();
}

void StartQuestions::askNext()
{
    if (m_waiting.isEmpty())
        return;
    // Taken off before the conditions below are checked, so a rating that isn't due is used up
    // too. Two calls empty the queue, whether or not anything was shown.
    const Question question = m_waiting.takeFirst();
    Q_EMIT hasNextChanged();
    constexpr int sessionToRate = 2;
    if (question == Question::Notifications)
        NotificationManager::shared().setupPushOnce();
    else if (AppService::shared().sessions() == sessionToRate &&
             !TrackedFoodManager::shared().recentFoods(1).isEmpty()) // else there is nothing to judge by
        m_rating.attemptDisplay(QStringLiteral("start"));
}

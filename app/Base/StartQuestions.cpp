#include "StartQuestions.h"

#include "TovuServices.h"

StartQuestions::StartQuestions()
{
    connect(&NotificationCenter::shared(), &NotificationCenter::isAskingChanged, this,
            &StartQuestions::asksForNotificationsChanged);
    if (SplashState::shared().isDismissed())
        begin();
    else
        connect(&SplashState::shared(), &SplashState::dismissed, this, &StartQuestions::begin);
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
    if (!AppLifecycle::shared().isActive()) { // started without a window
        connect(&AppLifecycle::shared(), &AppLifecycle::didBecomeActive, this, &StartQuestions::begin,
                Qt::SingleShotConnection);
        return;
    }
    // A made-up person is asked nothing, and a new one has the questionnaire.
    if (DataPersistenceManager::shared().isInMemory() || !UserManager::shared().user().registrationDate)
        return;
    NotificationManager::shared().setupPushOnce();
    if (!asksForNotifications())
        return askForRating();
    connect(&NotificationCenter::shared(), &NotificationCenter::isAskingChanged, this,
            &StartQuestions::askForRating, Qt::SingleShotConnection);
}

void StartQuestions::askForRating()
{
    constexpr int sessionToAsk = 2;
    if (AppService::shared().sessions() == sessionToAsk)
        m_rating.attemptDisplay(QStringLiteral("start"));
}

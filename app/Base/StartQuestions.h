#pragma once

#include "TovuRate/RatePresenter.h"

// What the application asks by itself: whether it may remind and, on the second start, how it is liked. One
// question at a time, and only of somebody who has used it before.
class StartQuestions : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool asksForNotifications READ asksForNotifications NOTIFY asksForNotificationsChanged)
    Q_PROPERTY(RatePresenter *rating READ rating CONSTANT)
public:
    StartQuestions();

    static bool asksForNotifications();
    Q_INVOKABLE static void answerNotifications(bool allowed);
    RatePresenter *rating() { return &m_rating; }

Q_SIGNALS:
    void asksForNotificationsChanged();

private:
    void begin();
    void askForRating();

    RatePresenter m_rating;
};

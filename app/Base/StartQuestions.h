#pragma once

#include "TovuRate/RatePresenter.h"

// What the application asks by itself: whether it may remind and, on the second start, how it is liked. One
// question at a time, and only of somebody who has used it before.
class StartQuestions : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool asksForNotifications READ asksForNotifications NOTIFY asksForNotificationsChanged)
    // There is one that was not asked yet.
    Q_PROPERTY(bool hasNext READ hasNext NOTIFY hasNextChanged)
    Q_PROPERTY(RatePresenter *rating READ rating CONSTANT)
public:
    StartQuestions();

    static bool asksForNotifications();
    Q_INVOKABLE static void answerNotifications(bool allowed);
    bool hasNext() const { return !m_waiting.isEmpty(); }
    Q_INVOKABLE void askNext();
    RatePresenter *rating() { return &m_rating; }

Q_SIGNALS:
    void asksForNotificationsChanged();
    void hasNextChanged();
    // The question about health data has its answer, which can be changed.
    void healthWasAnswered();

private:
    enum class Question { Notifications, Rating };
    void begin();

    RatePresenter m_rating;
    QList<Question> m_waiting;
};

#pragma once

#include <QObject>
#include <QQmlEngine>
#include <QTimer>
#include <functional>

// The course of a goal celebration: each goal fills its ring and is counted, then the day is summed up. Goals
// are numbers of a GoalType.
class GoalCelebration : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<int> goals MEMBER m_goals NOTIFY changed)
    Q_PROPERTY(int totalGoalsCount MEMBER m_totalGoalsCount NOTIFY changed)
    // At first the day's goals that were reached before these.
    Q_PROPERTY(int achievedCount READ achievedCount WRITE setAchievedCount NOTIFY changed)
    Q_PROPERTY(int currentGoal READ currentGoal NOTIFY changed) // -1: none yet
    // Whether the current goal's ring is empty, or on its way to be full.
    Q_PROPERTY(bool fills READ fills NOTIFY changed)
    Q_PROPERTY(bool bounces READ bounces NOTIFY changed)
    Q_PROPERTY(bool showsRecap READ showsRecap NOTIFY changed)
    // Off, it ends with the last goal.
    Q_PROPERTY(bool sumsUp MEMBER m_sumsUp NOTIFY changed)

public:
    explicit GoalCelebration(QObject *parent = nullptr);

    int achievedCount() const { return m_achievedCount; }
    void setAchievedCount(int count);
    int currentGoal() const { return m_currentGoal; }
    bool fills() const { return m_fills; }
    bool bounces() const { return m_bounces; }
    bool showsRecap() const { return m_showsRecap; }

    Q_INVOKABLE void start();
    // Whatever is left happens now, in its order: somebody waits for the end.
    Q_INVOKABLE void finishNow();

Q_SIGNALS:
    void changed();
    void goalCompleted(int goal);
    void allCompleted();
    void finished();

private:
    struct Step
    {
        int wait; // milliseconds after the step before
        std::function<void()> action;
    };

    void next();
    void complete(int goal);

    QList<int> m_goals;
    int m_totalGoalsCount = 0;
    int m_achievedCount = 0;
    int m_currentGoal = -1;
    bool m_fills = false;
    bool m_bounces = false;
    bool m_showsRecap = false;
    bool m_sumsUp = true;
    bool m_toldAllCompleted = false;
    QList<Step> m_steps;
    QTimer m_timer;
};

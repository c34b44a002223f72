/*
 * Plays a celebration as a queue of timed steps: start() fills it, and a single-shot timer runs
 * one step after another, each followed by changed() and by arming the timer for the next.
 */
#include "GoalCelebration.h"

GoalCelebration::GoalCelebration(QObject *parent) : QObject(parent)
{
    m_timer.setSingleShot(true);
    connect(&m_timer, &QTimer::timeout, this, &GoalCelebration::next);
}

void GoalCelebration::setAchievedCount(int count)
{
    m_achievedCount = count;
    Q_EMIT changed();
}

void GoalCelebration::start()
{
    // A goal takes 300 + 900 + 300 + 500 = 2000 milliseconds; the empty step is the pause before
    // what follows.
    for (const int goal : std::as_const(m_goals)) {
        m_steps += {{0,
                     [this, goal] {
                         m_currentGoal = goal;
                         m_fills = false;
                     }},
                    {300, [this] { m_fills = true; }},
                    {900, [this, goal] { complete(goal); }},
                    {300, [this] { m_bounces = false; }},
                    {500, [] {}}};
    }
    m_steps +=
        {{0, [this] { m_showsRecap = m_sumsUp; }}, {m_sumsUp ? 3000 : 1000, [this] { Q_EMIT finished(); }}};
    m_timer.start(0);
}

void GoalCelebration::next()
{
    if (m_steps.isEmpty())
        return;
    m_steps.takeFirst().action();
    Q_EMIT changed();
    if (!m_steps.isEmpty())
        m_timer.start(m_steps.constFirst().wait);
}

void GoalCelebration::complete(int goal)
{
    ++m_achievedCount;
    m_bounces = true;
    Q_EMIT goalCompleted(goal);
    // allCompleted() is emitted once at most, even when further goals are counted past the total.
    if (m_toldAllCompleted || m_achievedCount < m_totalGoalsCount)
        return;
    m_toldAllCompleted = true;
    Q_EMIT allCompleted();
}

void GoalCelebration::finishNow()
{
    while (!m_steps.isEmpty())
        next();
    // next() has armed the timer again while steps were left.
    m_timer.stop();
}

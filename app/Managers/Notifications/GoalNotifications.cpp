/*
 * Decides which goals are worth a notification and schedules it a few seconds ahead. The goals
 * passed in are split by local day: those before today can form a streak, today's are told singly,
 * as a pair or all together, and the health goal is fetched separately. Goals are marked as pushed
 * before their notification is scheduled, and that mark keeps the next call from telling them
 * again. The ids of the texts are put together at run time from kind, streak length and variant,
 * so each combination needs its own translation.
 */
#include "NotificationManager.h"

#include "TovuUtils/Chance.h"
#include "system/Time/LocalTime.h"

namespace {

const QString goalsCategory = QStringLiteral("daily goals reminder");

QDate day(const Goal &goal)
{
    return LocalTime::of(goal.date).date();
}

std::vector<Goal> select(const std::vector<Goal> &goals, const std::function<bool(const Goal &)> &condition)
{
    std::vector<Goal> selected;
    std::copy_if(goals.begin(), goals.end(), std::back_inserter(selected), condition);
    return selected;
}

// Neither told nor celebrated yet.
bool isNews(const Goal &goal)
{
    // An inApp that was never set counts as not celebrated.
    return !goal.isPushed() && !goal.inApp.value_or(false);
}

} // namespace

void NotificationManager::postGoalNotifications(const std::vector<Goal> &goals)
{
    // Returning here leaves the goals unmarked, so they can still be told once notifications are
    // authorized.
    if (m_center.authorizationStatus() != NotificationCenter::AuthorizationStatus::authorized)
        return;
    const QDate today = Clock::today();
    // Today is left out, so goals that are still open today don't break a streak.
    postStreak(select(goals, [today](const Goal &goal) { return day(goal) < today; }));
    postHealthGoal();
    postTodaysGoals(select(goals, [today](const Goal &goal) { return day(goal) == today; }));
}

void NotificationManager::postStreak(const std::vector<Goal> &past)
{
    // The longest streak is tried first and the first that fits ends the search, so a full week
    // isn't told as four days, too. Lengths in between count as the next lower one: five days are
    // told as 4.
    for (const int days : {7, 4, 3, 2, 1}) {
        // With 3 days on the 10th this is the 7th, so the 7th, 8th and 9th have to hold goals.
        const QDate first = Clock::today().addDays(-days);
        const std::vector<Goal> streak =
            select(past, [first](const Goal &goal) { return day(goal) >= first; });
        QSet<QDate> withGoals;
        for (const Goal &goal : streak)
            withGoals.insert(day(goal));
        // Days are counted, not goals, as one day can hold several. Each day needs a goal, all
        // goals must be achieved, and at least one must not have been pushed yet.
        if (withGoals.size() < days || !allAchieved(streak) || allPushed(streak))
            continue;
        // What could not be noted as told would be told again at every turn.
        if (markAllPushed(streak)) {
            const QByteArray key = "notifications_goals_streak_" + QByteArray::number(days);
            schedule(QStringLiteral("dailyGoal_streak"), QStringLiteral("streak %1 days").arg(days),
                     qtTrId((key + "_title").constData()), qtTrId((key + "_subtitle").constData()),
                     Clock::now().addSecs(secondsToPost), QStringLiteral("streak reminder"));
        }
        return;
    }
}

void NotificationManager::postHealthGoal()
{
    const auto goal = Goal::fetch(GoalType::health);
    // The result is tested first for a failed fetch, then for a goal that isn't there. Unlike the
    // others, this goal is told while it is still open.
    if (goal && *goal && !(*goal)->isAchieved() && !(*goal)->isPushed())
        postGoal({**goal}, "health", QStringLiteral("health goal"), 2);
}

void NotificationManager::postTodaysGoals(const std::vector<Goal> &goals)
{
    const std::vector<Goal> reached = achieved(goals);
    // Without any goals both sizes are 0, too; all_of() is then true for the empty list, and
    // nothing is posted.
    if (reached.size() == goals.size()) {
        // Health data are answered for in the window, and a refusal isn't celebrated.
        const bool isCelebrated = std::all_of(goals.begin(), goals.end(), [](const Goal &goal) {
            return goal.inApp == true || goal.goalType() == GoalType::health;
        });
        if (!allPushed(goals) && !isCelebrated)
            postGoal(goals, "all", QStringLiteral("all goals completed"), 3);
        return;
    }
    const auto of = [&reached](GoalType type) {
        return select(reached, [type](const Goal &goal) { return goal.goalType() == type; });
    };
    const std::vector<Goal> steps = of(GoalType::steps);
    const std::vector<Goal> calories = of(GoalType::caloriesBurned);
    // At least 1, since the case of all reached has returned above: 3 of 5 reached leaves 2.
    const QString remaining = qtTrId("notifications_goals_remaining", int(goals.size() - reached.size()));
    // When both are reached they are told together, even if only one of them is news. If neither
    // is, nothing is posted, as the branches below are for one reached without the other.
    if (!steps.empty() && !calories.empty()) {
        if (isNews(steps.front()) || isNews(calories.front())) {
            postGoal({steps.front(), calories.front()}, "stepsAndCalories",
                     QStringLiteral("steps and calories goals completed"), 2);
        }
    } else if (!steps.empty() && isNews(steps.front())) {
        postGoal(steps, "steps", QStringLiteral("steps goal completed"), 3, remaining);
    } else if (!calories.empty() && isNews(calories.front())) {
        postGoal(calories, "calories", QStringLiteral("calories goal completed"), 2, remaining);
    }
}

void NotificationManager::postGoal(const std::vector<Goal> &told, const QByteArray &kind, const QString &name,
                                   int variants, const QString &more)
{
    if (!markAllPushed(told))
        return;
    // bounded() gives 0 to variants - 1, so 3 variants end in 1, 2 or 3. Title and subtitle share
    // the number and thus belong together.
    const QByteArray variant = QByteArray::number(Chance::dice().bounded(variants) + 1);
    const QByteArray key = "notifications_goals_" + kind;
    schedule(QStringLiteral("dailyGoal_") + QString::fromLatin1(kind), name,
             qtTrId((key + "_title_" + variant).constData()),
             qtTrId((key + "_subtitle_" + variant).constData()) + more, Clock::now().addSecs(secondsToPost),
             goalsCategory);
}

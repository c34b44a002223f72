#pragma once

#include "TovuKoviKit/Records/Goal.h"
#include "system/Application/Shared.h"

#include <QObject>

class DataPersistenceManager;
class HealthKitManager;

// Which goals a day has and how far each of them is. Steps are one as soon as anything has counted some. When
// something is recorded for a day, that day's goals are evaluated and stored; a past day keeps the targets it
// had.
class GoalsManager : public QObject, public Shared<GoalsManager>
{
    Q_OBJECT
public:
    struct Statistics
    {
        int goals = 0;
        int achieved = 0;

        bool operator==(const Statistics &) const = default;
    };

    GoalsManager(DataPersistenceManager &records, HealthKitManager &health, QObject *parent = nullptr);

    // `placeholder` asks for a list or a goal without figures, for which nothing is read.
    std::vector<GoalType> goalTypes(const QDate &day, bool sortedByCompletion = false,
                                    bool placeholder = false) const;
    // A day that is not shown answers from its stored goal, unless `forceLive` has it evaluated again.
    Goal goal(GoalType type, const QDate &day, bool forceLive = false, bool placeholder = false);
    // Evaluates and stores all goals of these days, both included.
    void evaluate(const QDate &first, const QDate &last);

    // From the stored goals alone.
    Statistics goalStatistics(const QDate &day, bool placeholder = false) const;
    // For each day, both included, with one look at the records.
    std::vector<Statistics> goalStatistics(const QDate &first, const QDate &last) const;

    // False when the celebration is due; `markShown` then notes it as shown.
    bool inAppCelebrationShown(GoalType type, const QDate &day, bool markShown, bool placeholder = false);
    std::vector<Goal> celebratedGoals(const QDate &day) const;

Q_SIGNALS:
    // A stored goal of this day is another one than before.
    void goalsChanged(const QDate &day);

private:
    // What decides about the goals of any day.
    struct Occasions
    {
        QDate firstMindfulDay; // invalid: never
        QDate firstStepsDay;   // the same
        QDate firstDay;
    };

    Occasions occasions() const;
    static std::vector<GoalType> goalTypes(const QDate &day, const Occasions &occasions);
    std::optional<double> value(GoalType type, const QDate &day) const;
    double target(GoalType type, const QDate &day) const;
    Goal evaluated(GoalType type, const QDate &day, const std::optional<Goal> &stored) const;
    void evaluate(const QDate &day, const std::vector<GoalType> &types);

    DataPersistenceManager &m_records;
    HealthKitManager &m_health;
};

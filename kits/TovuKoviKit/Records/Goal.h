#pragma once

#include "Values.h"

#include "system/Storage/Record.h"

// One goal on one day: its target, how far it got, and whether the user was already told.
struct Goal
{
    QDateTime date;
    QString type; // of a GoalType
    double goal = 0;
    double value = 0;
    double achievement = 0;    // 1 or more: reached
    std::optional<bool> push;  // a notification told it
    std::optional<bool> inApp; // the celebration was shown

    Goal() = default;
    Goal(const QDateTime &day, GoalType goalType, double target)
        : date(day), type(rawText(goalType)), goal(target)
    {
    }

    GoalType goalType() const { return fromRawText<GoalType>(type).value_or(GoalType::steps); }
    bool isAchieved() const { return achievement >= 1; }
    bool isPushed() const { return push.value_or(false); }

    // Stores the goal as the one of its type and day. An absent `inApp` keeps the stored one, an absent
    // `push` clears it.
    DatabaseResult<> update() const;
    DatabaseResult<> markPushed() const;

    static DatabaseResult<std::optional<Goal>> fetch(GoalType type, const QDate &day);
    static DatabaseResult<std::optional<Goal>> fetch(GoalType type);
    static DatabaseResult<std::vector<Goal>> goals(const QDate &day);
    // Both days included, oldest first.
    static DatabaseResult<std::vector<Goal>> goals(const QDate &from, const QDate &to);
    bool operator==(const Goal &) const = default;
};

template<>
struct Table<Goal>
{
    static constexpr const char *name = "goals";
    static constexpr auto columns = together(
        Column("date", &Goal::date, ColumnKind::Indexed), Column("type", &Goal::type),
        Column("goal", &Goal::goal), Column("value", &Goal::value), Column("achievement", &Goal::achievement),
        Column("push", &Goal::push), Column("inApp", &Goal::inApp));
};

// Over a list of goals.
std::vector<Goal> achieved(const std::vector<Goal> &goals);
bool allAchieved(const std::vector<Goal> &goals);
bool allPushed(const std::vector<Goal> &goals);
DatabaseResult<> markAllPushed(const std::vector<Goal> &goals);

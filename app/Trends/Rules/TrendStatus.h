#pragma once

#include "TrendMetric.h"

#include <QtQml/qqmlregistration.h>

// A line that says how a value stands to its goal. Without a text there is none.
struct TrendStatus
{
    Q_GADGET
    QML_VALUE_TYPE(trendStatus)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(int tone MEMBER tone)
public:
    enum Tone { Neutral, Good, Warning };

    QString text;
    QString symbol;
    int tone = Neutral;

    // Beside a figure that holds today
    TrendStatus untilYesterday() const;
    // Beside figures of what is on record
    TrendStatus againstUsualNeeds() const;
    bool operator==(const TrendStatus &) const = default;
};

// The weight only by its distance from the target; where it is to go is judged by WeightGoalStatus.
TrendStatus status(TrendMetric metric, double value, const TrendGoals &goals);

enum class BalanceVerdict { gain, loss, balanced };
BalanceVerdict balanceVerdict(double kilocalories);
QString title(BalanceVerdict verdict);
// Whether a balance suits the planned one.
TrendStatus::Tone balanceTone(double kilocalories, std::optional<double> goal);
// The verdict on a balance, in the tone that suits the plan.
TrendStatus balanceStatus(double kilocalories, std::optional<double> goal);

struct WeightGoalStatus
{
    enum class Kind { toGoal, goalReached, inRange, needsCare };

    Kind kind = Kind::toGoal;
    double remainingKg = 0;
    bool isAbove = false;

    QString caution = {}; // a harmful goal, or a weight that is too low

    WeightGoalStatus(const TargetWeight &target, double currentKg, const WeightProgress &progress);

    TrendStatus trendStatus() const;
    bool operator==(const WeightGoalStatus &) const = default;
};

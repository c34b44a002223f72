#pragma once

#include "DesignSystem/Charts/ChartScale.h"

#include <optional>

// The scale of the balance chart: even steps around zero, with the goal as one more tick.
struct BalanceScale
{
    ChartScale domain;
    QList<double> ticks;
    double step = 0;

    BalanceScale(const QList<double> &values, const std::optional<double> &goal, double baseStep);
    // 150 kcal or 600 kJ
    static double baseStep();
};

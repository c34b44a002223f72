#pragma once

#include "Trends/Rules/MetricWeek.h"
#include "Trends/Rules/TrendMetric.h"

#include "DesignSystem/Charts/Chart.h"

// On a card, or on a page of its own with axes and days to pick.
enum class TrendChartStyle { compact, detailed };

// What the charts of a week have in common. A day's middle lies at its number and a half.
namespace ChartPieces {

constexpr double middle = 0.5;

inline const ChartColor card("Background/secondary");
inline const ChartColor weight("Brand/500");

// Seven equal places, named by their days.
Chart week(const TrendWeek &week, TrendChartStyle style);
void setValue(Chart &chart, const TrendWeek &week, const QDate &day, const QString &text);
void addValueAxis(Chart &chart);

void addSelectedDay(Chart &chart, const TrendWeek &week, const std::optional<QDate> &day);
// A dashed line across the chart, with its text beside it, where no bar covers it.
void addGoal(Chart &chart, double value, const QString &text, const char *color = "Semantic/goal");
// A ring on each point, and a full dot on the last.
void addPoints(Chart &chart, const QPolygonF &points, const ChartColor &color, TrendChartStyle style);
// With a half-transparent disc around the one that the figure above is of.
void addWeighIn(Chart &chart, const QPointF &point, bool isHighlighted, TrendChartStyle style);

// The scale of a weight chart: at least 4 kg or 8 lbs high, half of that in a tall one.
ChartScale weightDomain(const QList<double> &values, const std::optional<double> &reference = {},
                        bool isTall = false);

} // namespace ChartPieces

#pragma once

#include <QColor>
#include <QList>
#include <utility>
#include <variant>

// A colour of the table by its name ("Semantic/steps"), which follows light and dark; or any other.
class ChartColor
{
public:
    ChartColor(const char *name = "Text/primary", double opacity = 1)
        : m_color(QLatin1StringView(name)), m_opacity(opacity)
    {
    }
    ChartColor(const QColor &color) : m_color(color) {}

    QColor color(bool dark) const;
    ChartColor faded(double opacity) const;

    bool operator==(const ChartColor &) const = default;

private:
    std::variant<QLatin1StringView, QColor> m_color;
    double m_opacity = 1;
};

// One colour, or several that belong to heights in the chart, from the lowest up. In between they blend; two
// at the same height meet sharply.
struct ChartPaint
{
    QList<std::pair<double, ChartColor>> stops;

    ChartPaint(const ChartColor &color) : stops{{0, color}} {}
    ChartPaint(const char *name, double opacity = 1) : ChartPaint(ChartColor(name, opacity)) {}
    ChartPaint(const QColor &color) : ChartPaint(ChartColor(color)) {}
    ChartPaint(const QList<std::pair<double, ChartColor>> &heights) : stops(heights) {}

    bool operator==(const ChartPaint &) const = default;
};

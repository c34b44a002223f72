#include "ChartLayout.h"

#include "DesignSystem/Texts/Typography.h"

#include <QFontMetricsF>
#include <algorithm>

namespace {

constexpr qreal gap = 6; // between the drawing and what stands beside it

const QFontMetricsF &metrics(bool strong)
{
    static const std::array<QFontMetricsF, 2> both{QFontMetricsF(ChartLayout::font(false)),
                                                   QFontMetricsF(ChartLayout::font(true))};
    return both[strong ? 1 : 0];
}

qreal widthOf(const QString &text, bool strong)
{
    return metrics(strong).horizontalAdvance(text);
}

} // namespace

QFont ChartLayout::font(bool strong)
{
    return Typography::face(strong ? QStringLiteral("bold") : QStringLiteral("medium"), 11);
}

ChartLayout::ChartLayout(const Chart &chart, const QSizeF &size, bool dark) : m_x(chart.x), m_y(chart.y)
{
    const auto hasText = [](const ChartTick &tick) { return !tick.text.isEmpty(); };
    const bool hasXTexts = std::any_of(chart.xTicks.begin(), chart.xTicks.end(), hasText);
    const bool hasYTexts = std::any_of(chart.yTicks.begin(), chart.yTicks.end(), hasText);
    const qreal line = metrics(false).height();

    qreal beside = 0;
    if (!chart.yTextsInside) {
        for (const ChartTick &tick : chart.yTicks)
            beside = std::max(beside, widthOf(tick.text, tick.isStrong));
    }
    // A note on a line at the very top still has its place.
    const qreal above = !chart.notes.isEmpty() ? line + 2 : hasYTexts ? line / 2 : 0;
    m_plot = QRectF(0, above, std::max(0.0, size.width() - (beside > 0 ? beside + gap : 0)),
                    std::max(0.0, size.height() - above - (hasXTexts ? gap + line : 0)));

    for (const ChartTick &tick : chart.xTicks) {
        const qreal width = widthOf(tick.text, tick.isStrong);
        // Those at the ends stay within the chart.
        const qreal left = chart.xTextsBegin ? x(tick.value)
                                             : std::clamp(x(tick.value) - width / 2, 0.0,
                                                          std::max(0.0, size.width() - width));
        if (hasText(tick) && left + width <= size.width() + 1)
            m_texts.append({tick.text, left, m_plot.bottom() + gap, tick.color.color(dark), tick.isStrong});
    }
    for (const ChartTick &tick : chart.yTicks) {
        const auto hasStrongWithin = [&](qreal distance) {
            return std::any_of(chart.yTicks.begin(), chart.yTicks.end(), [&](const ChartTick &other) {
                return other.isStrong && !tick.isStrong &&
                       std::abs(y(other.value) - y(tick.value)) < distance;
            });
        };
        if (tick.hasLine && !hasStrongWithin(line / 2))
            m_lines.append(tick.value);
        if (!hasText(tick) || hasStrongWithin(line))
            continue;
        if (chart.yTextsInside)
            m_texts.append({tick.text, m_plot.right() - 4 - widthOf(tick.text, tick.isStrong),
                            y(tick.value) - 2 - line, tick.color.color(dark), tick.isStrong, true});
        else
            m_texts.append({tick.text, m_plot.right() + gap, y(tick.value) - line / 2, tick.color.color(dark),
                            tick.isStrong});
    }
    for (const ChartNote &note : chart.notes)
        m_texts.append({note.text, m_plot.right() - widthOf(note.text, true), y(note.value) - 2 - line,
                        note.color.color(dark), true, true});
}

/*
 * Computes once, in the constructor, where the plot, the texts and the fine lines of a chart go.
 * The room for texts is measured first, since what remains is the plot, and x() and y() give right
 * places only after that. Texts are then placed in points on screen, with their colours resolved
 * for light or dark.
 */
#include "ChartLayout.h"

#include "DesignSystem/Texts/Typography.h"

#include <QFontMetricsF>
#include <algorithm>
#include <map>

namespace {

constexpr qreal gap = 6; // between the drawing and what stands beside it

const QFontMetricsF &metrics(bool strong, int size)
{
    // Kept between layouts. A map does not move its entries when it grows, so the references
    // handed out stay valid.
    static std::map<std::pair<bool, int>, QFontMetricsF> all;
    const auto known = all.find({strong, size});
    if (known != all.end())
        return known->second;
    const QFont font = Typography::face(strong ? QStringLiteral("bold") : QStringLiteral("medium"), size);
    return all.emplace(std::pair(strong, size), QFontMetricsF(font)).first->second;
}

} // namespace

ChartLayout::ChartLayout(const Chart &chart, const QSizeF &size, bool dark, int textSize)
    : m_x(chart.x), m_y(chart.y)
{
    const auto widthOf = [textSize](const QString &text, bool strong) {
        return metrics(strong, textSize).horizontalAdvance(text);
    };
    const auto hasText = [](const ChartTick &tick) { return !tick.text.isEmpty(); };
    const bool hasXTexts = std::any_of(chart.xTicks.begin(), chart.xTicks.end(), hasText);
    const bool hasYTexts = std::any_of(chart.yTicks.begin(), chart.yTicks.end(), hasText);
    const qreal line = metrics(false, textSize).height();

    qreal beside = 0;
    if (!chart.yTextsInside) {
        for (const ChartTick &tick : chart.yTicks)
            beside = std::max(beside, widthOf(tick.text, tick.isStrong));
    }
    // A note on a line at the very top still has its place.
    const qreal above = !chart.notes.isEmpty() ? line + 2 : hasYTexts ? line / 2 : 0;
    // At 300 by 200 with a line of 14, y texts up to 20 wide, x texts and no notes, the plot
    // starts at 7 and is 274 wide and 173 high. The maximum keeps a tiny item from a negative
    // size.
    m_plot = QRectF(0, above, std::max(0.0, size.width() - (beside > 0 ? beside + gap : 0)),
                    std::max(0.0, size.height() - above - (hasXTexts ? gap + line : 0)));

    // Far enough to the left that a first text at 0 passes the test for free + 3.
    qreal free = -gap;
    for (const ChartTick &tick : chart.xTicks) {
        const qreal width = widthOf(tick.text, tick.isStrong);
        // Those at the ends stay within the chart.
        const qreal left = chart.xTextsBegin ? x(tick.value)
                                             : std::clamp(x(tick.value) - width / 2, 0.0,
                                                          std::max(0.0, size.width() - width));
        // Large texts leave out what has no room.
        if (!hasText(tick) || left + width > size.width() + 1 ||
            (textSize > usualTextSize && left < free + 3))
            continue;
        // Only a text that was placed takes up room; one left out does not push away the next.
        free = left + width;
        m_texts.append({tick.text, left, m_plot.bottom() + gap, tick.color.color(dark), tick.isStrong});
    }
    for (const ChartTick &tick : chart.yTicks) {
        // Measured on screen, so the same values may clash in a low chart and not in a high one. A
        // strong tick never gives way.
        const auto hasStrongWithin = [&](qreal distance) {
            return std::any_of(chart.yTicks.begin(), chart.yTicks.end(), [&](const ChartTick &other) {
                return other.isStrong && !tick.isStrong &&
                       std::abs(y(other.value) - y(tick.value)) < distance;
            });
        };
        // The line gives way later than the text: with a line height of 14 and a strong tick 10
        // away, the text goes and the line stays.
        if (tick.hasLine && !hasStrongWithin(line / 2))
            m_lines.append(tick.value);
        if (!hasText(tick) || hasStrongWithin(line))
            continue;
        // Inside, the text stands 2 above its line; beside the plot it is centred on its value.
        if (chart.yTextsInside)
            m_texts.append({tick.text, m_plot.right() - 4 - widthOf(tick.text, tick.isStrong),
                            y(tick.value) - 2 - line, tick.color.color(dark), tick.isStrong, true});
        else
            m_texts.append({tick.text, m_plot.right() + gap, y(tick.value) - line / 2, tick.color.color(dark),
                            tick.isStrong});
    }
    // Notes are measured as strong because they are drawn so. They come last and are not checked
    // against the ticks.
    for (const ChartNote &note : chart.notes)
        m_texts.append({note.text, m_plot.right() - widthOf(note.text, true), y(note.value) - 2 - line,
                        note.color.color(dark), true, true});
}

/*
 * Keeps a layout that is derived from the chart, the size, dark and the text size. Whatever
 * changes one of these must call layOut before it tells others, so that they read places that fit
 * the new state. Painting and the questions about places use that same layout.
 */
#include "ChartCanvas.h"

#include "ChartPainter.h"

#include <algorithm>

void ChartCanvas::setChart(const Chart &chart)
{
    if (chart == m_chart)
        return;
    const Chart before = std::exchange(m_chart, chart);
    layOut();
    Q_EMIT chartChanged();
    // The first chart comes after one without marks, so it does not count as a turned page.
    if (before.page != chart.page && !before.marks.isEmpty())
        Q_EMIT turned(before);
}

void ChartCanvas::setDark(bool dark)
{
    if (dark == m_dark)
        return;
    m_dark = dark;
    // The layout holds the texts with their colours already resolved, so dark and light need a new
    // one.
    layOut();
    Q_EMIT darkChanged();
}

void ChartCanvas::setTextSize(int size)
{
    if (size == m_textSize)
        return;
    m_textSize = size;
    layOut();
    Q_EMIT textSizeChanged();
}

void ChartCanvas::geometryChange(const QRectF &now, const QRectF &before)
{
    PaintedItem::geometryChange(now, before);
    if (now.size() != before.size())
        layOut();
}

void ChartCanvas::layOut()
{
    m_layout = ChartLayout(m_chart, size(), m_dark, m_textSize);
    Q_EMIT laidOut();
}

QRectF ChartCanvas::placeRect(int index) const
{
    const ChartScale across = m_chart.places.value(index).x;
    const qreal left = m_layout.x(across.lower);
    return {left, plot().top(), m_layout.x(across.upper) - left, plot().height()};
}

int ChartCanvas::placeAt(qreal x) const
{
    const double value = m_layout.valueAt(x);
    // The first place that ends beyond the value wins, so a gap belongs to the place on its right.
    // Past the last, the minimum gives the last index; without places it is min(0, -1) = -1.
    const auto next = std::find_if(m_chart.places.begin(), m_chart.places.end(),
                                   [value](const ChartPlace &place) { return value < place.x.upper; });
    return int(std::min(next - m_chart.places.begin(), m_chart.places.size() - 1));
}

QRectF ChartCanvas::painted() const
{
    constexpr qreal dot = 12; // may stand on the edge
    return boundingRect().adjusted(-dot, -dot, dot, dot);
}

void ChartCanvas::paint(QPainter &painter) const
{
    ChartPainter(painter, m_chart, m_layout, m_dark).paint();
}

/*
 * Shares the days out over rows of five columns, widening some days to take up the cells left
 * over. spans() decides the widths, and places() lays them out from left to right, beginning a new
 * row when a day no longer fits.
 */
#include "AdventMosaicLayout.h"

#include <algorithm>

QList<int> AdventMosaicLayout::spans(int days)
{
    if (days < 1)
        return {};
    const int rows = (days + columns - 1) / columns;
    // 22 days need 5 rows and leave 3 cells over: the first day takes 2 more columns, and the last
    // day 1 more.
    int excess = columns * rows - days;
    QList<int> cells(rows, columns); // in each row
    QList<int> wide(rows, 1);        // the place of its wide day
    const auto give = [&](int row, int most, int place) {
        const int given = std::min(excess, most);
        cells[row] -= given;
        wide[row] = place;
        excess -= given;
    };
    give(0, 2, 0);
    if (rows >= 2)
        give(rows - 1, 1, columns - 2);
    // What is still left goes to the middle rows from the bottom up, one cell each.
    for (int row = rows - 2; row > 0 && excess > 0; --row)
        give(row, 1, 1);

    QList<int> spans;
    for (int row = 0; row < rows; ++row) {
        // A row that gave nothing has 5 cells, so its "wide" day spans 1 + 5 - 5 = 1.
        for (int cell = 0; cell < cells[row]; ++cell)
            spans.append(cell == wide[row] ? 1 + columns - cells[row] : 1);
    }
    return spans.first(days);
}

QList<QRectF> AdventMosaicLayout::places() const
{
    QList<QRectF> places;
    const qreal step = cell() + m_spacing;
    int column = 0;
    int row = 0;
    for (const int span : spans(m_days)) {
        if (column + span > columns) {
            column = 0;
            ++row;
        }
        places.append({column * step, row * step, cell() * span + m_spacing * (span - 1), cell()});
        column += span;
    }
    return places;
}

qreal AdventMosaicLayout::height() const
{
    const int rows = (std::max(m_days, 0) + columns - 1) / columns;
    return cell() * rows + m_spacing * std::max(rows - 1, 0);
}

#pragma once

#include "ChartLayout.h"

#include "DesignSystem/Painting/PaintedItem.h"

// Draws the marks of a chart. ChartView adds the texts and lets one point at places.
class ChartCanvas : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Chart chart READ chart WRITE setChart NOTIFY chartChanged)
    Q_PROPERTY(bool dark READ dark WRITE setDark NOTIFY darkChanged)
    Q_PROPERTY(int textSize READ textSize WRITE setTextSize NOTIFY textSizeChanged)
    Q_PROPERTY(QRectF plot READ plot NOTIFY laidOut)
    Q_PROPERTY(int textCount READ textCount NOTIFY laidOut)
public:
    using PaintedItem::PaintedItem;

    const Chart &chart() const { return m_chart; }
    void setChart(const Chart &chart);
    bool dark() const { return m_dark; }
    void setDark(bool dark);
    int textSize() const { return m_textSize; }
    void setTextSize(int size);
    QRectF plot() const { return m_layout.plot(); }
    int textCount() const { return int(m_layout.texts().size()); }

    Q_INVOKABLE ChartText text(int index) const { return m_layout.texts().value(index); }
    Q_INVOKABLE ChartPlace place(int index) const { return m_chart.places.value(index); }
    Q_INVOKABLE QRectF placeRect(int index) const;
    // The place under the pointer, or the nearest; -1 in a chart without places.
    Q_INVOKABLE int placeAt(qreal x) const;

Q_SIGNALS:
    void chartChanged();
    // Another page came in the place of this one.
    void turned(const Chart &before);
    void darkChanged();
    void textSizeChanged();
    void laidOut();

protected:
    void paint(QPainter &painter) const override;
    QRectF painted() const override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    void layOut();

    Chart m_chart;
    bool m_dark = false;
    int m_textSize = ChartLayout::usualTextSize;
    ChartLayout m_layout;
};

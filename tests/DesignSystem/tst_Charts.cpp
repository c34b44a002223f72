/*
 * Tests the arithmetic behind charts on plain values: axis scales with round ticks, curves sampled
 * into points, and the room that labels take from the plot. No chart is drawn, so the expected
 * numbers can be worked out by hand.
 */
#include "DesignSystem/Charts/ChartCurve.h"
#include "DesignSystem/Charts/ChartLayout.h"

#include <QTest>

// The rules by which charts are laid out, without a window.
class tst_Charts : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void scalesAreRound_data();
    void scalesAreRound();
    void curvesPassTheirPoints();
    void textsHaveTheirPlaces();
};

void tst_Charts::scalesAreRound_data()
{
    QTest::addColumn<QList<double>>("values");
    QTest::addColumn<double>("upper");
    QTest::addColumn<QList<double>>("ticks");

    QTest::newRow("steps") << QList<double>{8300, 0, 10000} << 10000.0
                           << QList<double>{0, 2000, 4000, 6000, 8000, 10000};
    // The largest value, 2.1, is rounded up to the next multiple of the step 0.5, which makes 2.5
    // the top.
    QTest::newRow("litres") << QList<double>{1.8, 2.1} << 2.5 << QList<double>{0, 0.5, 1, 1.5, 2, 2.5};
    QTest::newRow("one small value") << QList<double>{0.3} << 0.3 << QList<double>{0, 0.1, 0.2, 0.3};
    // With no usable maximum, whether the list is empty, all zeros or infinite, the scale falls
    // back to 0 to 1 in steps of 0.2.
    QTest::newRow("nothing") << QList<double>{} << 1.0 << QList<double>{0, 0.2, 0.4, 0.6, 0.8, 1};
    QTest::newRow("only zeros") << QList<double>{0, 0} << 1.0 << QList<double>{0, 0.2, 0.4, 0.6, 0.8, 1};
    QTest::newRow("endless") << QList<double>{std::numeric_limits<double>::infinity()} << 1.0
                             << QList<double>{0, 0.2, 0.4, 0.6, 0.8, 1};
}

void tst_Charts::scalesAreRound()
{
    QFETCH(QList<double>, values);
    QFETCH(double, upper);
    QFETCH(QList<double>, ticks);
    const ChartScale scale = ChartScale::fromZero(values);
    QCOMPARE(scale.lower, 0.0);
    QCOMPARE(scale.upper, upper);
    const QList<double> found = scale.ticks();
    // The sizes must agree first, since the loop indexes the found ticks by the expected count.
    // Steps such as 0.1 have no exact binary form, hence the tolerance.
    QCOMPARE(found.size(), ticks.size());
    for (qsizetype i = 0; i < ticks.size(); ++i)
        QVERIFY(qAbs(found.at(i) - ticks.at(i)) < 1e-9);
}

void tst_Charts::curvesPassTheirPoints()
{
    // An extreme in the middle is passed level, and nothing lies below it.
    const QPolygonF line = ChartCurve::monotone({{0, 80}, {0.5, 78}, {1, 79}}, 5);
    QCOMPARE(line.size(), 5);
    // The curve starts with the slope of its first piece, −4, and is level at 0.5. Halfway that
    // gives 79 + 0.5 × (−4 − 0) / 8 = 78.75, where a straight line would give 79.
    QCOMPARE(line.at(1), QPointF(0.25, 78.75));
    QCOMPARE(line.at(2), QPointF(0.5, 78));
    QCOMPARE(line.constLast(), QPointF(1, 79));
    for (const QPointF &point : ChartCurve::monotone({{0, 80}, {0.5, 78}, {1, 79}}))
        QVERIFY(point.y() >= 78);

    // A steep piece between two gentle ones doesn't swing out; two points at one place divide by nothing.
    const QPolygonF steep{{0, 80}, {1, 79.9}, {2, 70}, {2, 71}, {3, 70.9}};
    for (const QPointF &point : ChartCurve::monotone(steep))
        QVERIFY(point.y() >= 70 && point.y() <= 80);

    QCOMPARE(ChartCurve::straight({{0, 1}, {4, 3}}, 3).at(1), QPointF(2, 2));
    // A single point comes back alone, however many samples are the default.
    QCOMPARE(ChartCurve::monotone({{0, 1}}).size(), 1);
    QVERIFY(ChartCurve::monotone({}).isEmpty());
    QCOMPARE(ChartCurve::catmullRom({{0, 1}, {1, 5}, {2, 1}}).constLast(), QPointF(2, 1));
}

void tst_Charts::textsHaveTheirPlaces()
{
    Chart chart;
    chart.x = {0, 7};
    chart.y = {0, 2000};
    const QSizeF size(300, 200);
    // Without ticks or notes nothing needs a margin, so the plot fills the whole size.
    QCOMPARE(ChartLayout(chart, size, false).plot(), QRectF(0, 0, 300, 200));

    chart.xTicks = {{0.5, QStringLiteral("Mon")}};
    chart.yTicks = {{0, QStringLiteral("0")}, {2000, QStringLiteral("2,000")}};
    chart.notes = {{2000, QStringLiteral("2,000"), "Semantic/goal"}};
    const ChartLayout layout(chart, size, false);
    const QRectF plot = layout.plot();
    QVERIFY(plot.right() < 290 && plot.bottom() < 190 && plot.top() > 10);
    for (const ChartText &text : layout.texts()) {
        QVERIFY2(text.y >= 0 && text.y < size.height(), qPrintable(text.text));
        QVERIFY2(text.x >= 0 && text.x < size.width(), qPrintable(text.text));
    }
    // Pixels count downwards, so the highest value lies at the top edge. valueAt() must undo x().
    QCOMPARE(layout.y(2000), plot.top());
    QCOMPARE(layout.valueAt(layout.x(3)), 3.0);
}

QTEST_MAIN(tst_Charts)
#include "tst_Charts.moc"

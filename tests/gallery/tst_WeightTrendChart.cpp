/*
 * Checks the weight chart's vertical range and its line, which a single weight in the week gets
 * only together with one from before the week.
 */
#include "tools/gallery/exhibits/WeightTrendChart.h"

#include "system/Storage/Settings.h"

#include <QTest>

class TestWeightTrendChart : public QObject
{
    Q_OBJECT

    const TrendWeek m_week{TrendPeriod::lastSevenDays, QDate(2026, 6, 10)};

private Q_SLOTS:
    void initTestCase() { Settings::useMemory(); }

    void aWeekOfWeight()
    {
        const MetricWeek<WeightDay> two{m_week, {{m_week.day(1), 72.4}, {m_week.day(3), 71.8}}, 70};
        const ChartScale scale = weightTrendChart(two, TrendChartStyle::detailed).y;
        QVERIFY(qAbs(scale.lower - 69.6) < 1e-9 && qAbs(scale.upper - 74.1) < 1e-9);

        // From 73 kg on the Friday before to 72 kg on Tuesday: 72.375 kg as Monday begins.
        const MetricWeek<WeightDay> one{m_week, {{m_week.day(1), 72}}};
        QVERIFY(weightTrendChart(one, TrendChartStyle::detailed).all<ChartLine>().isEmpty());
        const Chart joined =
            weightTrendChart(one, TrendChartStyle::detailed, {}, {.before = WeightDay{m_week.day(-3), 73}});
        // Weights sit in the middle of their day. Of the 4 days between the two, 2.5 have passed
        // at x = 0, so the line starts at 73 - 2.5 × 0.25 = 72.375.
        QCOMPARE(joined.all<ChartLine>().constFirst().line.constFirst(), QPointF(0, 72.375));
    }
};

QTEST_MAIN(TestWeightTrendChart)
#include "tst_WeightTrendChart.moc"

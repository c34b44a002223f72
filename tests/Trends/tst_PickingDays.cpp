#include "DayPoint.h"

#include "Trends/Details/WeightGraphModel.h"

#include <QTest>

// Days are picked on a chart with a click or the arrow keys, which also turn the weeks.
class TestPickingDays : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;

    QPoint day(int place) const { return dayPoint(*m_stage, place); }
    QString period() const { return m_stage->text("period"); }

private Q_SLOTS:
    void init()
    {
        m_stage = std::make_unique<Stage>(StageSetting{.profile = QStringLiteral("S1")});
        m_stage->open({393, 852}, "nomivo:/profile");
    }
    void cleanup() { m_stage.reset(); }

    void byKeyboard()
    {
        m_stage->click("waterCard");
        m_stage->await("journal");
        for (int i = 0; i < 8 && !m_stage->find("chart")->hasActiveFocus(); ++i)
            m_stage->press(Qt::Key_Tab);
        QVERIFY(m_stage->find("chart")->hasActiveFocus());
        m_stage->press(Qt::Key_Left);
        QTRY_COMPARE(period(), "Wednesday, June 17");
        m_stage->press(Qt::Key_Right); // there is no tomorrow yet
        QCOMPARE(period(), "Wednesday, June 17");
        // On from the first day to the week before.
        m_stage->press(Qt::Key_Left, 7);
        QTRY_COMPARE(period(), "Wednesday, June 10");
        QCOMPARE(m_stage->text("week"), "Jun 4–10, 2026");
        // Escape takes back the pick, and only then closes the page.
        m_stage->press(Qt::Key_Escape);
        QTRY_COMPARE(period(), "Average per day");
        m_stage->press(Qt::Key_Escape);
        m_stage->awaitEnd("journal");
    }

    void fromWeighInToWeighInByKeyboard()
    {
        for (int i = 0; i < 30 && !m_stage->find("weightCard/chart")->hasActiveFocus(); ++i)
            m_stage->press(Qt::Key_Tab);
        for (int i = 0; i < 8; ++i) {
            m_stage->press(Qt::Key_Left);
            QVERIFY(!m_stage->text("weightCard").contains("No weigh-in"));
        }
        QCOMPARE(m_stage->text("weightCard/period"), "May 9, 2026"); // the first of all
    }

    // On February 28 the last six months begin on September 1, and those before end on August 28.
    void pastDaysThatAreInNoRange()
    {
        m_stage.reset();
        const Stage stage({.now = QDateTime(QDate(2027, 2, 28), QTime(12, 0))});
        for (QDate day(2026, 8, 25); day < QDate(2026, 9, 4); day = day.addDays(1))
            QVERIFY(stage.user().setWeight(70, QDateTime(day, QTime(8, 0))));
        WeightGraphModel graph;
        graph.reload();
        graph.setFrequency(int(TrendFrequency::sixMonths));
        graph.tap(0);
        QCOMPARE(graph.displayedDay(), QDate(2026, 9, 1));
        graph.step(-1);
        QCOMPARE(graph.displayedDay(), QDate(2026, 8, 28));
        graph.step(1);
        QCOMPARE(graph.displayedDay(), QDate(2026, 9, 1));
    }

    void onTheWeightCard()
    {
        const QString latest = m_stage->text("weightCard/figure");
        m_stage->click(day(4)); // May 23, with a weigh-in
        QTRY_COMPARE(m_stage->text("weightCard/period"), "May 23, 2026");
        QVERIFY(m_stage->text("weightCard/figure") != latest);
        m_stage->click(day(8)); // without one
        QTRY_COMPARE(m_stage->text("weightCard/period"), "May 27, 2026");
        QVERIFY(m_stage->text("weightCard").contains("No weigh-in"));
        m_stage->click(day(8));
        QTRY_COMPARE(m_stage->text("weightCard/figure"), latest);
    }
};

QTEST_MAIN(TestPickingDays)
#include "tst_PickingDays.moc"

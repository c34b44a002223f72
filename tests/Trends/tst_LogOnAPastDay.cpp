#include "DayPoint.h"

#include "Managers/Trends/LiveTrendsDataSource.h"

#include <QTest>

// What was forgotten is added where one notices it: on the page of its trend, on the day in view. The page,
// its card and home say the same afterwards.
class TestLogOnAPastDay : public QObject
{
    Q_OBJECT

    static inline const QDate day = Stage::today.addDays(-2); // a Monday
    std::unique_ptr<Stage> m_stage;

    void pick(int place) const { m_stage->click(dayPoint(*m_stage, place)); }
    void open(const char *card) const
    {
        m_stage->click(card);
        m_stage->await("journal");
    }
    void close() const
    {
        m_stage->click("close");
        m_stage->awaitEnd("journal");
    }
    // Home, on that day
    void goHome() const
    {
        m_stage->click("homeTab");
        m_stage->click(day.toString(Qt::ISODate));
        QTRY_COMPARE(m_stage->health().selectedDate(), day);
    }

private Q_SLOTS:
    void init()
    {
        m_stage = std::make_unique<Stage>();
        m_stage->open({393, 852}, "nomivo:/profile");
    }
    void cleanup() { m_stage.reset(); }

    void water()
    {
        open("waterCard");
        pick(4);
        QTRY_COMPARE(m_stage->text("period"), "Monday, June 15");
        QVERIFY(m_stage->text("summary").contains("No data"));
        m_stage->click("add");
        m_stage->click("moreWater");
        m_stage->click("logWater");
        m_stage->awaitEnd("logWater");
        QTRY_COMPARE(m_stage->text("figure"), "8.5");
        QTRY_VERIFY(m_stage->text("entry").contains("Monday, Jun 15"));
        // The same click takes the pick back: now it is the average over one day.
        pick(4);
        QTRY_COMPARE(m_stage->text("period"), "Average per day");
        QCOMPARE(m_stage->text("figure"), "8.5");
        close();
        QTRY_VERIFY(m_stage->text("waterCard").contains("8.5"));
        goHome();
        QTRY_VERIFY(m_stage->text("water").contains("8.5"));
        // Home adds to the day that it shows, too.
        m_stage->click("water/add");
        QTRY_VERIFY(m_stage->text("water").contains("16.9"));
    }

    void food()
    {
        open("nutritionCard");
        pick(4);
        m_stage->click("mealFilter[3]"); // dinner, though it is noon
        m_stage->click("add");
        // The search opens at once where it is the only way to add food.
        QVERIFY(
            m_stage->awaitThat([&] { return m_stage->sees("searchFood") || m_stage->sees("searchField"); }));
        if (!m_stage->sees("searchField"))
            m_stage->click("searchFood");
        m_stage->await("searchField");
        m_stage->type("banana");
        m_stage->click("searchResults/select");
        m_stage->click("confirmQuantity");
        m_stage->click("addSelected");
        m_stage->awaitEnd("searchField");
        const std::vector<RMTrackedFood> dinner = m_stage->diary().foods(day, MealType::dinner).value();
        QCOMPARE(dinner.size(), 1u);
        const QString energy = QString::number(qRound(dinner.front().totalCalories()));
        QTRY_COMPARE(m_stage->text("figure"), energy);
        QTRY_VERIFY(m_stage->text("entry").contains("Banana"));

        // Another meal has nothing on any day; all meals have it again.
        m_stage->click("mealFilter[2]");
        QTRY_VERIFY(!m_stage->sees("entry"));
        m_stage->click("mealFilter");
        QTRY_VERIFY(m_stage->sees("entry"));

        // It is corrected right here.
        m_stage->click("entry");
        m_stage->click("foodDetails/more");
        m_stage->click("foodDetails/addFood");
        m_stage->awaitEnd("foodDetails");
        const double corrected = m_stage->diary().foods(day, MealType::dinner)->front().totalCalories();
        QVERIFY(corrected > dinner.front().totalCalories());
        QTRY_COMPARE(m_stage->text("figure"), QString::number(qRound(corrected)));
        close();
        QTRY_VERIFY(m_stage->text("nutritionCard").contains(QString::number(qRound(corrected))));
        goHome();
        QTRY_VERIFY(m_stage->text("dinner").contains("Banana"));
    }

    // The card of home's week leads to the day that home shows.
    void foodFromHome()
    {
        const QDate earlier = day.addDays(-14);
        m_stage.reset();
        m_stage = std::make_unique<Stage>();
        m_stage->open({1280, 900});
        m_stage->health().setSelectedDate(earlier);
        open("openNutrition");
        QTRY_COMPARE(m_stage->text("period"), "Monday, June 1");
        for (const char *button : {"add", "searchFood"})
            m_stage->click(button);
        m_stage->await("searchField");
        QVERIFY(m_stage->reads("Lunch, Mon, Jun 1"));
    }

    void weight()
    {
        open("openWeight");
        m_stage->click("frequency/segment"); // seven days
        pick(4);
        QTRY_COMPARE(m_stage->text("period"), "Jun 15, 2026");
        m_stage->click("add");
        m_stage->await("ruler");
        m_stage->press(Qt::Key_Right, 3);
        m_stage->press(Qt::Key_Return);
        m_stage->awaitEnd("ruler");
        const std::vector<WeightDay> weights = LiveTrendsDataSource().weightHistory();
        QCOMPARE(weights.size(), 1u);
        QCOMPARE(weights.front().date, day);
        const QString pounds = QString::number(weights.front().kg / 0.45359237, 'f', 1);
        QTRY_COMPARE(m_stage->text("figure"), pounds);

        // The day's weigh-in is where its correction begins.
        m_stage->click("add");
        m_stage->await("ruler");
        m_stage->press(Qt::Key_Return);
        m_stage->awaitEnd("ruler");
        QCOMPARE(LiveTrendsDataSource().weightHistory(), weights);
        close();
        QTRY_VERIFY(m_stage->text("weightCard").contains(pounds));
        m_stage->click("weightCard/frequency/segment");
        pick(4);
        m_stage->click("addWeight");
        m_stage->await("ruler");
        QVERIFY(m_stage->reads("Log your weight · Jun 15"));
    }
};

QTEST_MAIN(TestLogOnAPastDay)
#include "tst_LogOnAPastDay.moc"

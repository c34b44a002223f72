/*
 * Checks when a typed weight is questioned and what is logged in the end. One test asks WeighIn
 * directly; the others drive the weight dialog through a Stage, which is built anew for each test
 * and data row with 72.5 kg logged earlier the same day. A doubtful weight needs a second
 * confirmation, a weight beyond the limits can't be confirmed at all, and logged() then reads back
 * what was stored.
 */
#include "DayPoint.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "TovuKoviKit/Health/WeighIn.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

#include <QAccessible>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTest>

// A weight that can't be meant is asked about, once.
class TestDoubtfulWeight : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;

    // 0 means that the day has no weigh-in. Rounding to one decimal hides small differences from
    // storing or converting the weight.
    static double logged(const QDate &day = Stage::today)
    {
        const std::vector<WeightDay> weights = LiveTrendsDataSource().weightDays(day, day);
        return weights.empty() ? 0 : std::round(weights.front().kg * 10) / 10;
    }
    // To whoever uses a screen reader
    bool isSaid(const QString &words) const
    {
        const QList<QQuickItem *> items = m_stage->window()->contentItem()->childItems();
        return std::any_of(items.begin(), items.end(), [&words](QQuickItem *item) {
            const QAccessibleInterface *heard = QAccessible::queryAccessibleInterface(item);
            return heard && heard->role() == QAccessible::Notification &&
                   heard->text(QAccessible::Name) == words;
        });
    }
    // Waits for the ruler before typing, as the keys need the open dialog.
    void tell(const char *weight) const
    {
        m_stage->click("addWeight");
        m_stage->await("ruler");
        m_stage->type(QString::fromLatin1(weight));
    }

private Q_SLOTS:
    void mayChangeMoreInMoreDays_data()
    {
        QTest::addColumn<int>("days");
        QTest::addColumn<double>("likely");
        QTest::addColumn<double>("doubtful");
        // All rows start from 70 kg: 2.1 kg more passes on the same day and 2.2 doesn't, 4.2 kg
        // less passes a day later and 4.3 doesn't, and even a year allows 5.6 kg but not 5.7.
        QTest::newRow("the same day") << 0 << 72.1 << 72.2;
        QTest::newRow("a day later") << 1 << 65.8 << 65.7;
        QTest::newRow("a year later") << 365 << 75.6 << 75.7;
    }
    void mayChangeMoreInMoreDays()
    {
        QFETCH(int, days);
        QFETCH(double, likely);
        QFETCH(double, doubtful);
        QVERIFY(!WeighIn::isDoubtful(likely, 70, days));
        QVERIFY(WeighIn::isDoubtful(doubtful, 70, days));
    }

    void init()
    {
        m_stage = std::make_unique<Stage>();
        MeasurementPreferences::setWeightUnit(MeasurementPreferences::WeightUnit::Kilograms);
        QVERIFY(m_stage->user().setWeight(72.5, Clock::now().addSecs(-4 * 3600)));
        m_stage->open({393, 852}, "nomivo:/profile");
    }
    void cleanup() { m_stage.reset(); }

    void byKeyboard()
    {
        QAccessible::setActive(true);
        tell("154");
        m_stage->pressTwice(Qt::Key_Return); // nobody has read the question by then
        // Number and unit are joined by a no-break space; an ordinary one wouldn't match.
        QTRY_VERIFY(m_stage->text("doubt").contains(QStringLiteral("154\u00a0kg")));
        QVERIFY(m_stage->text("doubt").contains(QStringLiteral("72.5\u00a0kg")));
        QTRY_VERIFY(isSaid(m_stage->text("doubt")));
        // The second of the two quick presses must not have counted as an answer. Only the
        // separate press below logs 154.
        QCOMPARE(logged(), 72.5);
        m_stage->press(Qt::Key_Return);
        m_stage->awaitEnd("ruler");
        QCOMPARE(logged(), 154.0);
    }

    void byPointer()
    {
        tell("68");
        m_stage->click("segment[1]"); // the same in pounds
        m_stage->click("continue");
        QTRY_VERIFY(m_stage->text("doubt").contains(QStringLiteral("149.9\u00a0lbs")));
        // Another unit withdraws the question, so the next click on "continue" asks again, now in
        // kilograms, instead of logging 68.
        m_stage->click("segment[0]");
        QTRY_VERIFY(!m_stage->sees("doubt"));
        m_stage->click("continue");
        QTRY_VERIFY(m_stage->text("doubt").contains(QStringLiteral("68\u00a0kg")));
        // Only 0.7 kg from 72.5, so one click is enough.
        m_stage->type(QStringLiteral("71.8"));
        QTRY_VERIFY(!m_stage->sees("doubt"));
        m_stage->click("continue");
        m_stage->awaitEnd("ruler");
        QCOMPARE(logged(), 71.8);
    }

    void whatWasRefusedLogsNothing_data()
    {
        QTest::addColumn<bool>("byKeyboard");
        QTest::newRow("Return") << true;
        QTest::newRow("the button") << false;
    }
    void whatWasRefusedLogsNothing()
    {
        QFETCH(const bool, byKeyboard);
        const auto confirm = [&] {
            byKeyboard ? m_stage->press(Qt::Key_Return)
                       : m_stage->click(Stage::middle(m_stage->await("continue")));
        };
        // 72.5 without its point, far above 300 kg. A doubtful weight would be logged at the
        // second confirmation; this one is still refused at the third.
        tell("725");
        for (int i = 0; i < 3; ++i) {
            confirm();
            QTRY_COMPARE(m_stage->text("limits").trimmed(), QStringLiteral("30 – 300 kg"));
        }
        QVERIFY(m_stage->sees("ruler"));
        m_stage->click("segment[1]");
        // Pounds have round limits of their own: 30 – 300 kg would be about 66 – 661 lbs.
        QTRY_COMPARE(m_stage->text("limits").trimmed(), QStringLiteral("50 – 500 lbs"));
        m_stage->click("segment[0]");
        m_stage->type(QStringLiteral("72.5")); // the old one
        confirm();
        m_stage->awaitEnd("ruler");
        QCOMPARE(logged(), 72.5);
    }

    void aSlipIsPutRight()
    {
        QVERIFY(m_stage->user().setWeight(73.5, Clock::now().addDays(-7)));
        tell("63");
        m_stage->click("continue");
        QTRY_VERIFY(m_stage->sees("doubt"));
        // The second click answers the question, so 63 is logged as today's weight.
        m_stage->click("continue");
        m_stage->awaitEnd("ruler");
        // 10 kg above the 63 just logged, yet a single click must do: it is only 0.5 kg from last
        // week's 73.5.
        tell("73");
        m_stage->click("continue");
        m_stage->awaitEnd("ruler");
        QCOMPARE(logged(), 73.0);
    }

    // What was weighed later says nothing about an older day.
    void onAPastDay()
    {
        const QDate day = Stage::today.addDays(-2);
        // The day before the one picked below. The 72.5 typed there equals today's weight, so a
        // question that names 80 kg shows which of the two it was compared with.
        QVERIFY(m_stage->user().setWeight(80, Clock::now().addDays(-3)));
        m_stage->click("openWeight");
        m_stage->await("journal");
        m_stage->click("frequency/segment"); // seven days
        // Places count from 0 and today is the last of seven, at 6, so two days ago is at 4.
        m_stage->click(dayPoint(*m_stage, 4));
        m_stage->click("add");
        m_stage->await("ruler");
        m_stage->type(QStringLiteral("72.5"));
        m_stage->click("continue");
        QTRY_VERIFY(m_stage->text("doubt").contains(QStringLiteral("80\u00a0kg")));
        m_stage->type(QStringLiteral("76")); // too far for the same day
        m_stage->click("continue");
        m_stage->awaitEnd("ruler");
        QCOMPARE(logged(day), 76.0);
    }
};

QTEST_MAIN(TestDoubtfulWeight)
#include "tst_DoubtfulWeight.moc"

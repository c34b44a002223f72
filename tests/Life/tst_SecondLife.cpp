/*
 * Plays one user's first week through the window as four chapters that share a single Person: the
 * opening questions, a run moved to another day, a weekly recap and a restart. Qt Test runs
 * private slots in the order of their declaration, and each chapter starts from the screen and
 * records the one before it left. The order of the slots is therefore part of the test, and after
 * a failure the later chapters are skipped.
 */
#include "Person.h"

#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "WeeklyRecap/Store/FocusReminders.h"

// Ben chooses otherwise than most: he gains weight, is used to other units, and corrects what he wrote down.
class SecondLife : public QObject
{
    Q_OBJECT

    static inline const QDate monday{2026, 6, 15};
    static inline const QDate tuesday{2026, 6, 16};
    static inline const QDate sunday{2026, 6, 21};

    std::unique_ptr<Person> m_ben;
    // Once set it stays set, so a later chapter is never judged on a state that was not reached.
    bool m_isBroken = false;

    static QList<int> minutesRun(const QDate &day)
    {
        QList<int> minutes;
        const auto workouts = HealthKitHistory::shared().workouts(day, day);
        // Durations are in seconds: 1800 becomes 30, and a part of a minute is cut off.
        for (const Workout &workout : workouts.value())
            minutes.append(int(workout.duration / 60));
        return minutes;
    }

private Q_SLOTS:
    void initTestCase() { m_ben = std::make_unique<Person>(QDateTime(monday, QTime(8, 0))); }
    void init()
    {
        if (m_isBroken)
            QSKIP("An earlier chapter failed.");
    }
    void cleanup() { m_isBroken = m_isBroken || QTest::currentTestFailed(); }
    void cleanupTestCase() { m_ben.reset(); }

    void gainsWeightInUnitsOfHisOwn()
    {
        const auto height = [this] {
            m_ben->click("page/segment"); // cm
            m_ben->chooses("178");
        };
        const auto weight = [this] {
            // The cm chosen on the page before has not switched this page, so kg needs its own
            // click.
            QVERIFY(m_ben->find("page/segment[1]")->property("chosen").toBool()); // still in pounds
            m_ben->click("page/segment");                                         // kg
            m_ben->chooses("62");
        };
        m_ben->answersTheQuestions({{Person::Page::Name, [this] { m_ben->type("Ben"); }},
                                    {Person::Page::Goal, [this] { m_ben->click("answer2"); }},
                                    {Person::Page::Height, height},
                                    {Person::Page::Weight, weight},
                                    {Person::Page::IdealWeight, [this] { m_ben->chooses("66"); }}});
        for (const char *part : {"Gaining weight", "178 cm", "62 kg", "55% Fat", "25% Protein"})
            m_ben->verifySays("page", part);
        m_ben->startsWithThePlan();
    }

    void movesYesterdaysRunToToday()
    {
        m_ben->runs("30");
        QCOMPARE(minutesRun(monday), QList({30}));
        Clock::shared().set(QDateTime(tuesday, QTime(8, 0)), true);
        m_ben->click(monday.toString(Qt::ISODate));
        for (const char *step : {"activity", "workout", "edit", "date"})
            m_ben->click(step);
        m_ben->click(tuesday.toString(Qt::ISODate));
        m_ben->click("save");
        m_ben->awaitEnd("save");
        // Both days are checked, since a copy that left Monday's run in place would pass the
        // second comparison alone.
        QCOMPARE(minutesRun(monday), QList<int>());
        QCOMPARE(minutesRun(tuesday), QList({30}));
        for (const char *page : {"edit", "addActivity"}) { // back to the list, and home
            m_ben->press(Qt::Key_Escape);
            m_ben->awaitEnd(page);
        }
        // The screen still shows Monday, which the move has emptied; the next click goes to
        // Tuesday.
        m_ben->verifySays("activity", "Workouts 0 Cal");
        m_ben->click(tuesday.toString(Qt::ISODate));
        m_ben->verifySays("activity", "Workouts 292 Cal");
    }

    void ticksAFocusOfTheWeek()
    {
        // Monday to Saturday go straight into the diary, three meals of 700 or 2100 a day, before
        // the clock moves to Sunday.
        for (int day = 0; day < 6; ++day) {
            for (const MealType meal : {MealType::breakfast, MealType::lunch, MealType::dinner})
                QVERIFY(m_ben->diary().add(Stage::food("Soup", 700, meal, monday.addDays(day))));
        }
        Clock::shared().set(QDateTime(sunday, QTime(8, 0)), true);
        m_ben->click("gotIt"); // what a recap is
        m_ben->awaitEnd("gotIt");
        m_ben->click("recapCard");
        m_ben->click("startRecap");
        // At most eleven pages are turned, so a recap without a focus ends the loop and fails at
        // the click below.
        for (int page = 1; page < 12 && !m_ben->sees("focusPick"); ++page)
            m_ben->click("nextPage");
        m_ben->click("focusPick");
        m_ben->click("addToWeek");
        m_ben->verifySays("focusCount", "0 of 1");
        m_ben->click("focusReminder");
        QTRY_VERIFY(FocusReminders::isSet(0));
        m_ben->click("focusDone");
        m_ben->verifySays("focusCount", "1 of 1");
        QVERIFY(!FocusReminders::isSet(0)); // what is done needs none
    }

    void findsEverythingAgain()
    {
        m_ben->restart();
        m_ben->verifySays("focusCount", "1 of 1");
        m_ben->click("profileTab");
        // The 62 and 66 chosen in the first chapter, still in kg after the restart.
        m_ben->verifySays("weightCard", "62.0 kg Goal: 66.0 kg");
    }
};

QTEST_MAIN(SecondLife)
#include "tst_SecondLife.moc"

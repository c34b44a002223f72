/*
 * Tells one long story in test functions that run in the order of their declaration and share one
 * Person, so what is eaten in an early chapter still counts in a late one. Most expected figures
 * are worked out from the diary and the health records, by eaten(), target() and waterGoal(), and
 * then looked for on the screens; a screen that computes something else is caught that way. After
 * a failed chapter init() skips the rest, which would begin in a state that never came about.
 */
#include "Person.h"

#include "Calendar/CalendarGoalsStore.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Widgets/WidgetGoals.h"
#include "TovuUtils/Format.h"

// Ada's first week with Nomivo, from the first question to a favourite recipe: each test is a chapter and
// begins where the one before has ended. Whatever figure stands on two screens has to be the same on both.
class FirstWeek : public QObject
{
    Q_OBJECT

    static inline const QDate monday{2026, 6, 15};
    static inline const QDate sunday{2026, 6, 21};

    std::unique_ptr<Person> m_ada;
    bool m_isBroken = false;

    // Figures as the records have them, in Ada's words.
    static QString calories(double value) { return Format::integerText(value) + " Cal"; }
    // Sums the diary for a day, or for one of its meals if given. The 0.0 matters: with an int 0
    // std::accumulate would cut off the fraction after each food.
    double eaten(const QDate &day, std::optional<MealType> meal = {}) const
    {
        const std::vector<RMTrackedFood> foods = m_ada->diary().foods(day, meal).value();
        return std::accumulate(foods.begin(), foods.end(), 0.0, [](double sum, const RMTrackedFood &food) {
            return sum + food.totalCalories();
        });
    }
    QString target() const { return calories(m_ada->health().dailyCalorieTarget()); }
    QString waterGoal() const { return Units::volumeText(m_ada->health().dailyWaterGoal()); }

    void verifyHome(const QDate &day) const
    {
        // The sum is rounded once, not food by food. With a target of 1,900 and 1578.4 eaten, 322
        // are left, and home has to say "322 /1,900 Cal". The number goes below zero when more was
        // eaten than the target.
        const int left = m_ada->health().dailyCalorieTarget() - int(std::nearbyint(eaten(day)));
        m_ada->verifySays("calories", Format::integerText(left) + " /" + target());
        m_ada->verifySays("water", "/" + waterGoal());
    }

    // How many of Monday's goals the calendar in front shows as reached.
    QString goalsInCalendar() const
    {
        // The cell goes by its ISO date, "2026-06-15", and the progress sits on its content item,
        // not on the cell.
        const auto *day =
            m_ada->await(monday.toString(Qt::ISODate))->property("contentItem").value<QQuickItem *>();
        return day->property("progress").value<CalendarDayProgress>().text();
    }

private Q_SLOTS:
    // One Person for all chapters, made on Monday at eight; a new one for each test would lose the
    // story.
    void initTestCase() { m_ada = std::make_unique<Person>(QDateTime(monday, QTime(8, 0))); }
    void init()
    {
        // QSKIP in init() keeps the test function from running, so one failure isn't followed by a
        // row of others that only repeat it.
        if (m_isBroken)
            QSKIP("An earlier chapter failed.");
    }
    // Once true, the flag stays true for the rest of the run.
    void cleanup() { m_isBroken = m_isBroken || QTest::currentTestFailed(); }
    void cleanupTestCase() { m_ada.reset(); }

    void getsAPlan()
    {
        // Three pages get answers of their own; on the others Return takes what is offered. The
        // two weights are in pounds, as the plan then shows them.
        m_ada->answersTheQuestions({{Person::Page::Name, [this] { m_ada->type("Ada"); }},
                                    {Person::Page::Weight, [this] { m_ada->chooses("176.4"); }},
                                    {Person::Page::IdealWeight, [this] { m_ada->chooses("165"); }}});
        for (const QString &figure : {target(), waterGoal(), QString("176.4 lbs"), QString("165 lbs")})
            m_ada->verifySays("page", figure);
        m_ada->startsWithThePlan();
        verifyHome(monday);
    }

    void eatsByAllFourWaysAndRuns()
    {
        // Each way of adding is checked by its result on the meal's card. The spread comes from
        // the barcode on the printed pack and the salad from the answer that World has prepared.
        m_ada->searches("breakfast", "banana", "1.5");
        m_ada->holdsAPackIntoTheCamera("breakfast");
        m_ada->verifySays("breakfast", "Chocolate hazelnut spread");
        m_ada->takesAPhoto("lunch");
        m_ada->verifySays("lunch", "Chicken salad");
        m_ada->describes("dinner", "two eggs and a slice of toast with butter");
        m_ada->verifySays("dinner", "Two eggs, slice of toast with butter");
        m_ada->runs("30");
        m_ada->click("water/add");
        verifyHome(monday);
    }

    void readsTheSameOnHomeAndBehindIt()
    {
        const QString breakfast = calories(eaten(monday, MealType::breakfast));
        // Relies on the banana being the first food of the day. Breakfast as a whole also has the
        // spread in it, so the two figures differ, and the sheets below must show each at its own
        // place.
        const QString banana = calories(m_ada->diary().foods(monday)->front().totalCalories());
        m_ada->verifySays("breakfast", banana);
        m_ada->verifySays("breakfast", breakfast);
        m_ada->lookAt("breakfast", "mealRecap", [&] {
            m_ada->verifySays("mealRecap", breakfast + " Protein");
            m_ada->verifySays("mealRecap", "Energy " + breakfast);
            m_ada->verifySays("mealRecap/foodRow", banana);
            // Opens the food from within the meal's sheet, and is back in that sheet when the
            // inner call returns.
            m_ada->lookAt("mealRecap/foodRow", "foodDetails", [&] {
                m_ada->verifySays("foodDetails", banana + " Protein");
                m_ada->verifySays("foodDetails", "Energy " + banana);
            });
        });
        const QString run = calories(double(m_ada->health().dailyWorkouts().at(0).calories));
        m_ada->verifySays("activity", "Workouts " + run);
        m_ada->lookAt("activity", "workout", [&] { m_ada->verifySays("workout", run); });

        WidgetGoals widgets;
        // The order counts: goals()[0] is read as water and goals()[1] as calories burned. The
        // size is compared before either is touched.
        widgets.setTypes({int(GoalType::water), int(GoalType::caloriesBurned)});
        QCOMPARE(widgets.goals().size(), 2);
        m_ada->verifySays("water", widgets.goals()[0].value + " /" + widgets.goals()[0].goal);
        m_ada->verifySays("activity", widgets.goals()[1].value + " /" + widgets.goals()[1].goal);
    }

    void readsTheSameInAllCalendars()
    {
        const QString goals = "Goals reached: 2 of 4"; // her meals and her weight
        QTRY_COMPARE(goalsInCalendar(), goals);
        // The cell of the first of June stands for the whole sheet: lookAt() waits until it shows
        // and, after Escape, until it is gone. QTRY_COMPARE leaves the progress time to catch up.
        m_ada->lookAt("openCalendar", "2026-06-01", [&] { QTRY_COMPARE(goalsInCalendar(), goals); });
        m_ada->click("profileTab");
        m_ada->await("weightCard");
        QTRY_COMPARE(goalsInCalendar(), goals);
    }

    void readsTheSameInProfileAndSettings()
    {
        const QString today = calories(eaten(monday));
        const QString run = calories(double(m_ada->health().dailyWorkouts().at(0).calories));
        m_ada->verifySays("weightCard", "176.4 lbs Goal: 165.0 lbs");
        m_ada->lookAt("openWeight", "journal",
                      [&] { m_ada->verifySays("summary", "176.4 lbs Goal: 165.0 lbs"); });
        m_ada->verifySays("nutritionCard", today);
        m_ada->lookAt("nutritionCard", "journal",
                      [&] { m_ada->verifySays("summary", today + " Goal: " + target()); });
        // "Rest and activity 1,821 Cal Below goal"
        const QString spent = m_ada->text("expenditureCard").section(u' ', -4, -3);
        // Counted from the end, words -4 and -3 of the text above are "1,821" and "Cal". This
        // holds as long as the verdict behind them has two words, however long the title before
        // them is.
        m_ada->lookAt("expenditureCard", "journal", [&] {
            m_ada->verifySays("summary", spent);
            m_ada->verifySays("journal", "Running 30:00 " + run);
        });
        // One tap on water/add on Monday. The same 8.5 has to come back in the journal, in the
        // family profile and after the restart.
        m_ada->verifySays("waterCard", "8.5 fl oz");
        m_ada->lookAt("waterCard", "journal",
                      [&] { m_ada->verifySays("summary", "8.5 fl oz Goal: " + waterGoal()); });

        m_ada->click("settings");
        m_ada->verifySays("calories", target());
        m_ada->verifySays("water", waterGoal());
        m_ada->lookAt("familyProfile", "familyCards", [&] {
            m_ada->verifySays("caloriesBalance", "Eaten " + today);
            m_ada->verifySays("caloriesBalance", "Burned " + spent);
            m_ada->verifySays("weight", "176.4 lbs");
            m_ada->verifySays("water", "8.5 fl oz");
            m_ada->verifySays("water", "Goal: " + waterGoal());
        });
    }

    void findsEverythingAgain()
    {
        // The expected figures are read from the records again after the restart, so both the
        // records and the screens have to survive it.
        m_ada->restart();
        verifyHome(monday);
        m_ada->verifySays("breakfast", calories(eaten(monday, MealType::breakfast)));
        m_ada->verifySays("water", "8.5 /");
    }

    void readsTheRecapOfTheWeek()
    {
        // Days 1 to 5 are Tuesday to Saturday. They go straight into the diary, without the
        // screens. Dinner grows by 10.5 a day, from 510.5 to 552.5, so no two of these days have
        // the same sum.
        for (int day = 1; day < 6; ++day) {
            QVERIFY(
                m_ada->diary().add(Stage::food("Porridge", 412.6, MealType::breakfast, monday.addDays(day))));
            QVERIFY(
                m_ada->diary().add(Stage::food("Lentil soup", 655.3, MealType::lunch, monday.addDays(day))));
            QVERIFY(m_ada->diary().add(
                Stage::food("Rice", 500 + 10.5 * day, MealType::dinner, monday.addDays(day))));
        }
        Clock::shared().set(QDateTime(sunday, QTime(8, 0)), true);

        double sum = 0;
        // Monday's real meals and the five days just added make six days. Sunday has begun without
        // food and stays out, hence the division by 6.
        for (int day = 0; day < 6; ++day)
            sum += eaten(monday.addDays(day));
        m_ada->click("recapCard");
        QTRY_VERIFY(m_ada->find("startRecap")->hasActiveFocus()); // Return doesn't close what has just begun
        m_ada->click("startRecap");
        const QString average = Format::integerText(sum / 6);
        // Turns the pages until one shows the average or no further page is offered. The check
        // after the loop tells which of the two ended it.
        while (!m_ada->reads(average) && m_ada->sees("nextPage"))
            m_ada->click("nextPage");
        QVERIFY(m_ada->reads(average));
        m_ada->click("closeRecap");
        m_ada->awaitEnd("nextPage");
        m_ada->click("profileTab");
        m_ada->verifySays("nutritionCard", average + " Cal");
        m_ada->click("homeTab");
    }

    void changesTheTarget()
    {
        m_ada->click("profileTab");
        m_ada->click("settings");
        m_ada->click("calories");
        m_ada->await("number");
        m_ada->type("1900");
        m_ada->click("continue");
        m_ada->awaitEnd("continue");
        // First the record, then the page that shows it: a failure here means that the new target
        // wasn't kept, one below that a screen still has the old one.
        QCOMPARE(target(), "1,900 Cal");
        m_ada->verifySays("calories", "1,900 Cal");
        m_ada->click("closeSettings");
        m_ada->awaitEnd("closeSettings");
        m_ada->lookAt("nutritionCard", "journal", [&] { m_ada->verifySays("summary", "Goal: 1,900 Cal"); });
        m_ada->click("homeTab");
        // Nothing is eaten on Sunday yet, so home has to say "1,900 /1,900 Cal".
        verifyHome(sunday);
    }

    void cooksAFavouriteRecipe()
    {
        m_ada->click("recipesTab");
        m_ada->click("dailyRecipe");
        m_ada->click("recipe/favorite");
        m_ada->click("recipe/close");
        m_ada->awaitEnd("recipe");
        // The favourite has to be found again by a program that has just started.
        m_ada->restart();

        m_ada->click("recipesTab");
        m_ada->click("favoriteRecipes");
        m_ada->click("favoriteRecipe");
        m_ada->await("recipe");
        m_ada->click("logDish");
        m_ada->await("foodDetails");
        m_ada->click("foodDetails/addFood");
        m_ada->awaitEnd("foodDetails");
        // The dish is the only food of this Sunday, so the sum of the day is the dish alone.
        const QString dish = calories(eaten(sunday));
        m_ada->verifySays("recipe", dish);
        m_ada->click("recipe/close");
        m_ada->awaitEnd("recipe");
        m_ada->click("homeTab");
        m_ada->verifySays("breakfast", dish); // the meal of the hour
        verifyHome(sunday);
    }
};

QTEST_MAIN(FirstWeek)
#include "tst_FirstWeek.moc"

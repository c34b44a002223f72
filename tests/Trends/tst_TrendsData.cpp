/*
 * Logs food, water, weight and workouts through the managers the app itself uses and checks what
 * the trends' data source, the recap and the profile make of them. Each test and each data row
 * gets a Stage of its own, made in init() and dropped in cleanup(), and the shared managers work
 * on what that Stage holds. Functions ending in _data run before init(), so they may use constants
 * such as Stage::today but not m_stage. The later tests follow a plan from the person's weight,
 * target and deadline to the daily balance and the words that explain it.
 */
#include "tests/Stage/Stage.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "Trends/Details/CalorieBalanceDetailViewModel.h"
#include "Trends/Weight/UpdateWeightViewModel.h"
#include "WeeklyRecap/Live/LiveDataSource.h"
#include "WeeklyRecap/Store/RecapStore.h"
#include "system/Time/LocalTime.h"

#include <QTest>

// What weeks are made of: logged through the real managers, read through the data source.
class TestTrendsData : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;
    // Made together with the test object, before the first Stage exists, and used by one test
    // after the other. What it returns has to come from the records of the moment.
    const LiveTrendsDataSource m_source;

    // When QVERIFY fails in here it leaves only this helper: the test is marked as failed, but its
    // caller goes on.
    static void log(const QString &name, double calories, MealType meal, const QDate &day)
    {
        QVERIFY(TrackedFoodManager::shared().add(Stage::food(name, calories, meal, day)));
    }

private Q_SLOTS:
    // Whatever day home shows.
    void aWeighInBelongsToTheDayOnWhichItIsMade_data()
    {
        // The column holds functions and not results, because no Stage exists yet while the rows
        // are made. The test calls them once everything is prepared.
        QTest::addColumn<std::function<bool()>>("weighIn");
        QTest::addColumn<QDate>("day");
        // Turns each lambda into the std::function the column was declared with. Streamed
        // directly, a lambda would have a type of its own, which doesn't match the column.
        const auto row = [](const char *page, const QDate &day, const std::function<bool()> &weighIn) {
            QTest::newRow(page) << weighIn << day;
        };
        const QDate lastWeek = Stage::today.addDays(-6);
        row("the weight's page", Stage::today, [] { return UpdateWeightViewModel().log(160); });
        // The only row with a day other than today: one picked by hand on the page wins over the
        // clock.
        row("the weight's page, on a picked day", lastWeek, [lastWeek] {
            UpdateWeightViewModel weight;
            weight.setDay(lastWeek);
            return weight.log(160);
        });
        // The recap is about last week, but whoever steps on the scales while reading it does so
        // today. The store may ask back about the weight first, and then only a second submit
        // stores it.
        row("the recap of last week", Stage::today, [] {
            RecapStore recap(WeeklyRecap::liveInput(QDate(2026, 6, 7)), WeeklyRecap::Region::us,
                             RecapStore::Keeping::everything);
            recap.draftWeight(71);
            return recap.submitWeight() && (!recap.choices().asksAboutWeight || recap.submitWeight());
        });
        row("the questionnaire", Stage::today, [] {
            return OnboardingCoordinatorViewModel(OnboardingCoordinatorViewModel::RecalculatePlan)
                .setWeight(70);
        });
    }
    void aWeighInBelongsToTheDayOnWhichItIsMade()
    {
        QFETCH(std::function<bool()>, weighIn);
        // Home shows a day that no row expects. A page that took its date from there instead of
        // from the clock would store the weight two days ago and fail.
        m_stage->health().setSelectedDate(Stage::today.addDays(-2));
        // Collects the days that have a weight, and not the weights, so two on the same day look
        // like one.
        const auto days = [this] {
            const auto weights = m_stage->records().rows<Weight>(QDate(2026, 1, 1), Stage::today).value();
            QSet<QDate> found;
            for (const Weight &weight : weights)
                found.insert(weight.date.date());
            return found;
        };
        // Clears today first, so that a weight found there afterwards can only come from the
        // function under test.
        QVERIFY(m_stage->records().removeDay<Weight>(Stage::today));
        QVERIFY(days().isEmpty());
        QVERIFY(weighIn());
        QFETCH(QDate, day);
        // Compares the whole set: the weight must be on the expected day and on no other.
        QCOMPARE(days(), QSet{day});
    }
    void aWeightThatCouldNotBeStoredIsNone()
    {
        // Without its table no weight can be stored, while the rest of the database goes on
        // working. This has to happen before the recap tries to save.
        QVERIFY((*Database::open(m_stage->records().dbPath()))->execute("DROP TABLE weight"));
        RecapStore recap(WeeklyRecap::liveInput(QDate(2026, 6, 7)), WeeklyRecap::Region::us,
                         RecapStore::Keeping::everything);
        recap.draftWeight(71);
        // A first submit may succeed only because the store asks back. Then the second one, which
        // really has to store the weight, must fail.
        if (recap.submitWeight())
            QVERIFY(recap.choices().asksAboutWeight && !recap.submitWeight());
        // The recap must not claim a weight that isn't on record, or it would go on as if the
        // weigh-in had been made.
        QVERIFY(!recap.context().weightLogged);
    }

    void init() { m_stage = std::make_unique<Stage>(); }
    // Drops the old Stage before init() builds the next. Without this, make_unique() would set up
    // the new one while the old one still exists, and the old one's destructor would run last.
    void cleanup() { m_stage.reset(); }

    void aWeekOfEverything()
    {
        // The week is made to begin two days ago, so Monday to Wednesday have begun and four days
        // are still to come.
        const QDate monday = Stage::today.addDays(-2);
        const QDate sunday = monday.addDays(6);
        log(QStringLiteral("Porridge"), 400, MealType::breakfast, monday);
        log(QStringLiteral("Soup"), 600, MealType::lunch, monday);
        log(QStringLiteral("Bread"), 100, MealType::lunch, monday);
        // Lies in the future: the journal has to show it, the daily sums have to leave it out.
        log(QStringLiteral("Cake for Thursday"), 900, MealType::snack, Stage::today.addDays(1));
        QVERIFY(HealthKitWriter::shared().changeWater(monday, true, 1.5));
        QVERIFY(HealthKitWriter::shared().saveWeight(72.4, LocalTime::at(monday, QTime(8, 0))));
        Workout run(WorkoutActivityType::running, WorkoutOrigin::koviApp(KoviApp::fitness),
                    LocalTime::at(monday, QTime(18, 0)));
        run.calories = 600;
        QVERIFY(run.save());

        // Three of seven days have begun.
        const std::vector<NutritionDay> nutrition = m_source.nutritionDays(monday, sunday);
        QCOMPARE(nutrition.size(), size_t(3));
        // 400 + 600 + 100 make 1100, of which 700 belong to lunch. A meal without food gives 0,
        // and a day without food stays in the list but has no value.
        QCOMPARE(nutrition[0].value(), 1100.0);
        QCOMPARE(nutrition[0].totals(MealType::lunch).calories, 700.0);
        QCOMPARE(nutrition[0].totals(MealType::dinner).calories, 0.0);
        QVERIFY(!nutrition[1].hasValue());

        // The journal knows the days to come, too.
        const std::vector<FoodJournalDay> journal = m_source.foodJournal(monday, sunday);
        // Only days with food are listed here, the latest first: Thursday with its cake, then
        // Monday. Empty Tuesday and Wednesday are missing.
        QCOMPARE(journal.size(), size_t(2));
        QCOMPARE(journal[0].date, Stage::today.addDays(1));
        QCOMPARE(journal[1].foods.size(), size_t(3));
        QCOMPARE(journal[1].foods[0].name, QStringLiteral("Bread"));

        const int bmr = HealthKitPerson::shared().basalMetabolicRate();
        const std::vector<ExpenditureDay> spent = m_source.expenditureDays(monday, sunday);
        QCOMPARE(spent.size(), size_t(3));
        // A workout comes on top of what the body burns at rest. Tuesday has none and consists of
        // rest alone.
        QCOMPARE(spent[0].totalKcal(), bmr + 600);
        QCOMPARE(spent[1].totalKcal(), bmr);
        // Of the days before somebody joined only those with an activity are known. The others stay, to be
        // picked: they show nothing, and not the week's average.
        QVERIFY(m_stage->user().updateUser([](RMUser &user) { user.registrationDate = Clock::now(); }));
        // After joining only today, Monday is known through its run and Wednesday is the day of
        // joining. Tuesday has neither, so it keeps its place in the list without a value.
        const std::vector<ExpenditureDay> known = m_source.expenditureDays(monday, sunday);
        QCOMPARE(known.size(), size_t(3));
        QVERIFY(known[0].hasValue() && !known[1].hasValue() && known[2].hasValue());

        const std::vector<BalanceDay> balance = m_source.balanceDays(monday, sunday);
        QCOMPARE(balance[0].eaten, 1100.0);
        // Soup and bread are both lunch and count as one meal, so with the porridge there are two,
        // which is enough for a complete day.
        QCOMPARE(balance[0].mealsLogged, 2);
        QCOMPARE(balance[0].burned, bmr + 600.0);
        QVERIFY(balance[0].isComplete());
        // Without any activity it is what the body needs to stay as it is.
        QCOMPARE(balance[1].burned, double(m_stage->health().dailyCaloriesNeeds()));
        QVERIFY(balance[2].isToday);

        QCOMPARE(m_source.waterDays(monday, sunday)[0].liters, 1.5);
        // Weight has entries only for days with a weigh-in, unlike food, where days without any
        // are kept as well.
        QCOMPARE(m_source.weightDays(monday, sunday), (std::vector<WeightDay>{{monday, 72.4}}));
        QCOMPARE(m_source.weightHistory().size(), size_t(1));

        const QDate next = sunday.addDays(1);
        // A week that hasn't begun yields no days at all, rather than seven empty ones.
        QVERIFY(m_source.nutritionDays(next, next.addDays(6)).empty());
        QVERIFY(m_source.balanceDays(next, next.addDays(6)).empty());
        QVERIFY(m_source.waterDays(next, next.addDays(6)).empty());
    }

    // On the profile it stands below what was eaten and what is on record, which is often less.
    void aDeficitSaysAgainstWhat_data()
    {
        QTest::addColumn<int>("activeDays");
        QTest::addColumn<QString>("verdict");
        // The two complete days decide. If even one of them has no activity on record, its burned
        // calories are the usual needs, and the card has to say so.
        QTest::newRow("nothing on record") << 0 << "Deficit against your usual needs";
        QTest::newRow("on one of two days") << 1 << "Deficit against your usual needs";
        QTest::newRow("on both") << 2 << "Deficit up to yesterday";
    }
    void aDeficitSaysAgainstWhat()
    {
        QFETCH(int, activeDays);
        for (int back = 0; back < 4; ++back) {
            const QDate day = Stage::today.addDays(-back);
            log(QStringLiteral("Porridge"), 400, MealType::breakfast, day);
            // Only yesterday and the day before get a second meal, which makes them complete. The
            // other two days have just the porridge.
            if (back == 1 || back == 2)
                log(QStringLiteral("Soup"), 600, MealType::lunch, day);
            Workout run(WorkoutActivityType::running, WorkoutOrigin::koviApp(KoviApp::fitness),
                        LocalTime::at(day, QTime(8, 0)));
            run.calories = 1500;
            // The run is saved only for days from 1 up to activeDays; for the others the condition
            // is true before save() is reached. With activeDays at 1 that is yesterday alone, with
            // 2 both complete days, and today never.
            QVERIFY(back == 0 || back > activeDays || run.save());
        }
        m_stage->open({393, 852}, QStringLiteral("nomivo:/profile"));
        // The card's text holds more than the verdict, so only its end is compared. Non-breaking
        // spaces become plain ones first, and on failure the whole text is printed.
        const QString card =
            m_stage->text(QStringLiteral("calorieBalanceCard")).replace(QChar::Nbsp, QChar::Space);
        QFETCH(QString, verdict);
        QVERIFY2(card.endsWith(verdict), qPrintable(card));
    }

    void theLastSecondBelongsToItsDay()
    {
        const QDate day = Stage::today.addDays(-1);
        RMTrackedFood food = Stage::food(QStringLiteral("Midnight snack"), 200, MealType::snack, day);
        // Half a second before midnight. A day that ended at 23:59:59 sharp would lose this snack,
        // and so would one that rounded the time up.
        food.date = LocalTime::startOf(Stage::today).addMSecs(-500);
        QVERIFY(m_stage->diary().save(food));
        QCOMPARE(m_source.nutritionDays(day, Stage::today)[0].value(), 200.0);
        QCOMPARE(m_source.balanceDays(day, Stage::today)[0].eaten, 200.0);
    }

    void aDayIsCompleteWhenItTellsEnough_data()
    {
        using State = BalanceDay::LoggingState;
        QTest::addColumn<BalanceDay>("day");
        QTest::addColumn<State>("state");
        // The fields after the date are eaten, burned, meals, target and whether it is today.
        // Having eaten nothing comes before being today, as this row is both.
        QTest::newRow("nothing") << BalanceDay{{}, 0, 2000, 0, 2000, true} << State::nothingEaten;
        QTest::newRow("today") << BalanceDay{{}, 1900, 2000, 4, 2000, true} << State::today;
        // A single meal is enough when it reaches 40 % of the target: 800 of 2000 is complete, 799
        // is not. Two meals are enough however small they are.
        QTest::newRow("40 % in one meal") << BalanceDay{{}, 800, 2000, 1, 2000} << State::complete;
        QTest::newRow("a little less") << BalanceDay{{}, 799, 2000, 1, 2000} << State::partial;
        QTest::newRow("two small meals") << BalanceDay{{}, 100, 2000, 2, 2000} << State::complete;
        // Without a target there is no share to reach, so one meal stays partial even at 1500.
        QTest::newRow("no target") << BalanceDay{{}, 1500, 2000, 1, 0} << State::partial;
    }
    void aDayIsCompleteWhenItTellsEnough()
    {
        QFETCH(BalanceDay, day);
        QTEST(day.loggingState(), "state");
    }

    void goalsFollowThePlan()
    {
        QVERIFY(m_stage->user().setGoal(SettingsGoalType::gainMuscle));
        // Gaining muscle counts as gaining weight, and staying in shape as maintaining it, with a
        // planned balance of 0 rather than none.
        QCOMPARE(m_source.goals().weightGoal, WeightGoalType::gain);
        QVERIFY(m_stage->user().setGoal(SettingsGoalType::stayInShape));
        const TrendGoals goals = m_source.goals();
        QCOMPARE(goals.weightGoal, WeightGoalType::maintain);
        QCOMPARE(goals.balance.value(), 0.0);
        QCOMPARE(goals.calorieTarget, double(m_stage->health().dailyCalorieTarget()));
        QVERIFY(goals.expenditure > HealthKitPerson::shared().basalMetabolicRate());
    }

    // Six kilograms in two weeks: the plan doesn't go below what the body needs at rest.
    void theBalanceCanBeReachedWithThePlansTarget()
    {
        QVERIFY(HealthKitPerson::shared().updateUserAttributes([](UserAttributes &person) {
            person.weight = 90;
            person.targetWeight = 84;
        }));
        QVERIFY(m_stage->user().setGoal(SettingsGoalType::loseWeight));
        QVERIFY(m_stage->user().setTimeToGoal(2));
        const DailyCalorieFigures plan = HealthKitPerson::shared().dailyCalorieFigures();
        // The balance has to be the difference between the target the plan really sets and the
        // needs, not the larger deficit that such a short time would ask for. One calorie is left
        // for rounding.
        QVERIFY(qAbs(*m_source.goals().balance - (plan.target - plan.needs)) <= 1);
    }

    void theBalanceFollowsATargetOfOnesOwn()
    {
        QVERIFY(HealthKitPerson::shared().updateUserAttributes([](UserAttributes &person) {
            person.weight = 62;
            person.targetWeight = 66;
        }));
        QVERIFY(m_stage->user().setGoal(SettingsGoalType::gainWeight));
        QVERIFY(m_stage->user().setTimeToGoal(12));
        const int needs = HealthKitPerson::shared().dailyCalorieFigures().needs;
        // Writes the target straight into the settings, as a figure of one's own, and reads the
        // goals again afterwards. A target that wasn't stored would show in the comparisons below.
        const auto balanceWith = [&](int target) {
            [[maybe_unused]] const auto stored = m_stage->user().updateSettings(
                [&](RMUserSettings &settings) { settings.calorieTarget = target; });
            return m_source.goals().balance;
        };
        QCOMPARE(balanceWith(needs + 220), 220.0);
        // A target below the needs can't lead to the 66 kg wanted, so there is no balance to aim
        // for instead of a deficit that passes for a goal.
        QCOMPARE(balanceWith(needs - 100), std::nullopt); // which leads away from the goal
    }

    // Whom less food would harm isn't asked to eat no more than they need, nor told that much makes fat.
    void aSurplusIsAGoalForWhoGains_data()
    {
        QTest::addColumn<double>("weight"); // a week after it was 3 kg below the target
        QTest::addColumn<double>("target");
        QTest::addColumn<int>("weeks");
        QTest::addColumn<QString>("told");
        const QString gain = QStringLiteral("You want to gain, so your plan is a small surplus.");
        // Three kilograms in ten weeks: 330 a day over 70 days are 23,100 calories, or 7,700 for
        // each kilogram. Only this row, with a weight that isn't too low, gets the sentence about
        // fat.
        QTest::newRow("slim") << 62.0 << 65.0 << 10
                              << "330 " + gain +
                                     " Steady and modest works best; a very large one mostly adds fat.";
        QTest::newRow("underweight") << 48.0 << 51.0 << 10 << "330 " + gain;
        // Weeks of -1 stand for no deadline. Then no balance is planned, and the text explains why
        // instead of naming a figure.
        QTest::newRow("underweight, some day")
            << 48.0 << 51.0 << -1
            << "none Your target weight has no deadline yet, so no daily balance is planned. While the two "
               "are about even, your weight stays as it is. To choose how fast you want to get there, make a "
               "new plan in the settings.";
        // Two kilograms lost within the week while underweight: there is a surplus to aim for even
        // without a deadline, and the advice to see a doctor replaces the usual text.
        QTest::newRow("underweight, and loses")
            << 46.0 << 51.0 << -1
            << "275 Your weight is below the healthy range for your height. Please see a doctor soon, and "
               "eat a little more each day. Your plan allows for it.";
        // The target is reached, so neither a balance nor an explanation is left; the space is the
        // one the test puts between the two.
        QTest::newRow("underweight, arrived") << 51.0 << 51.0 << 10 << "none ";
    }
    void aSurplusIsAGoalForWhoGains()
    {
        QFETCH(double, weight);
        QFETCH(double, target);
        QFETCH(int, weeks);
        UserManager &user = m_stage->user();
        QVERIFY(user.setBirthDate(30));
        QVERIFY(user.setHeight(170));
        // The plan is made from this first weight, 3 kg below the target. Only then does the clock
        // move on by a week and the row's weight follow, so the order of these calls decides what
        // counts as progress or loss.
        QVERIFY(user.setWeight(target - 3, Clock::now()));
        QVERIFY(user.setGoal(SettingsGoalType::gainWeight));
        QVERIFY(user.setTargetWeight(target));
        QVERIFY(user.setTimeToGoal(weeks));
        Clock::shared().set(Clock::now().addDays(7));
        QVERIFY(user.setWeight(weight, Clock::now()));
        const auto balance = m_source.goals().balance;
        // Joins the figure and the explanation, so that one expected text covers both and a
        // missing balance reads as none.
        QTEST((balance ? QString::number(*balance) : QStringLiteral("none")) + u' ' +
                  CalorieBalanceDetailViewModel().explanation(),
              "told");
    }

    // Whoever wants to lose weight, but not by a day, doesn't want to stay at the same.
    void balanceHasNoGoalWithoutADeadline()
    {
        UserManager &user = m_stage->user();
        QVERIFY(user.setGoal(SettingsGoalType::loseWeight));
        QVERIFY(user.setWeight(80, Clock::now()));
        QVERIFY(user.setTargetWeight(75));
        QVERIFY(user.setTimeToGoal(-1));
        // Without a deadline the daily deficit can't be worked out. A balance of 0 would be wrong
        // here, as it would mean staying at 80 kg.
        QVERIFY(!m_source.goals().balance);
        QVERIFY(user.setTimeToGoal(20));
        QVERIFY(m_source.goals().balance < 0);
        QVERIFY(user.setTargetWeight(80)); // which is reached
        QVERIFY(user.setTimeToGoal(-1));
        // With the target reached there is nothing left to lose, so even without a deadline the
        // balance is 0 and no longer missing.
        QCOMPARE(m_source.goals().balance.value(), 0.0);
    }

    // Without a request for the steps there is no answer at all, which has to differ from an
    // answer that no steps were taken.
    void nobodyAskedForStepsIsNotNoSteps() { QVERIFY(!m_source.stepsDays(Stage::today, Stage::today)); }
};

QTEST_MAIN(TestTrendsData)
#include "tst_TrendsData.moc"

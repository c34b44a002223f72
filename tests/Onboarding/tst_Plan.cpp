/*
 * Takes invented people through the questionnaire's answers and compares what the last pages say
 * with one expected line for each person. The answers go through a flow into the shared settings
 * and body, from which the target's rating, the pace and the plan are made in turn. All tests
 * share one Stage, so whatever a person leaves behind has to be cleared before the next. Expected
 * days count from the stage's fixed today. Two further tests cover the reviews and the end of a
 * plan's day.
 */
#include "../Stage/Stage.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Onboarding/Pages/TimeToGoal.h"
#include "Onboarding/Plan/OnboardingReviews.h"
#include "Onboarding/Plan/PersonalPlan.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <QTemporaryFile>
#include <QTest>

using Flow = OnboardingCoordinatorViewModel;
using enum OnboardingGoalItem;
using enum UserGender;
using enum UserActivity;

namespace {

// Somebody who answers the questionnaire, and goes on with what it proposes unless a target or weeks are
// given.
struct Person
{
    UserGender gender;
    int age;
    double height;
    double weight;
    UserActivity activity;
    OnboardingGoalItem goal;
    // Kilograms, like the weight. Zero keeps the target that the model proposes.
    double target = 0;
    // Zero lets TimeToGoal propose the weeks.
    int weeks = 0;
    // Changes only the unit the target is told in; the numbers above stay in kilograms.
    bool inPounds = false;
};

} // namespace
// Lets a Person be a column of test data. It has to stand outside the namespace, as the macro
// specializes a template of Qt's.
Q_DECLARE_METATYPE(Person)

// What the last pages tell different people: the target's rating, the pace, the plan.
class TestPlan : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;

    // Joins the target with its verdict, the pace if the weight is to change, the day, the
    // calories, and either the number of ticks or the page to reconsider. The headline joins them
    // only if the pages disagree about the day, so an expected line without it also proves that
    // they agree.
    static QString told(const Person &person)
    {
        using Preferences = MeasurementPreferences;
        // Set for both cases, or a person in pounds would change the rows that follow.
        Preferences::setWeightUnit(person.inPounds ? Preferences::WeightUnit::Pounds
                                                   : Preferences::WeightUnit::Kilograms);
        (void)HealthKitPerson::shared().updateUserAttributes([](UserAttributes &body) {
            // All but the creation date falls back to its default, so no answer of the person
            // before is left.
            const QDateTime created = body.creationDate;
            body = {};
            body.creationDate = created;
        });
        (void)UserManager::shared().updateSettings([](RMUserSettings &settings) { settings = {}; });
        // Made only after the clearing, because a new flow starts from what is stored.
        Flow flow(Flow::Onboarding);
        flow.answer(Flow::Goal, {int(person.goal)});
        flow.answer(Flow::Gender, {int(person.gender)});
        flow.setAge(person.age);
        flow.setHeight(person.height);
        flow.setWeight(person.weight);
        flow.answer(Flow::ActivityLevel, {int(person.activity)});

        IdealWeightModel ideal;
        ideal.begin(flow.goal());
        if (person.target > 0)
            ideal.setWeight(person.target);
        QStringList told{Units::weightText(ideal.weight()) + u' ' + rawText(ideal.verdict())};
        flow.setTargetWeight(ideal.weight());
        QString headline;
        // A kept weight has no pace and leaves the headline empty. An empty headline contains an
        // empty day, so nothing is added below, but a plan that still named a day would show up.
        if (ideal.direction() != TargetWeight::Maintain) {
            TimeToGoal pace;
            // Asked for anew, since setting the target can change the goal.
            pace.setProperty("goal", flow.goal());
            pace.setProperty("weeks", person.weeks);
            pace.begin();
            // Read back after begin(), which replaces a zero: the first woman below gets 20 weeks.
            const int weeks = pace.property("weeks").toInt();
            told.append(
                QStringLiteral("%1 weeks %2").arg(weeks).arg(rawText(PaceBucket(pace.bucketNumber()))));
            flow.setTimeToGoal(weeks);
            headline = pace.headline();
        }
        // The draft is read last, when target and weeks are in it.
        const PersonalPlan plan = PersonalPlan::of(flow.draft());
        told.append(plan.targetDay.isEmpty() ? QStringLiteral("no day") : plan.targetDay);
        // Every page promises the same.
        if (!headline.contains(plan.targetDay) || !plan.goalDate.contains(plan.targetDay))
            told.append(headline);
        // Comes from the shared person and not from the plan, so it shows what the stored answers
        // lead to.
        told.append(Format::integerText(HealthKitPerson::shared().dailyCalorieTarget()));
        told.append(plan.caution.isEmpty()
                        ? QStringLiteral("%1 ticks").arg(plan.progress.size())
                        : QStringLiteral("reconsider ") + rawText(Flow::Page(plan.reconsideredPage)));
        return told.join(QStringLiteral(", "));
    }

private Q_SLOTS:
    void initTestCase() { m_stage = std::make_unique<Stage>(); }

    // Nobody is quoted who said nothing.
    void reviewsAreSuppliedOrFacts_data()
    {
        QTest::addColumn<QByteArray>("file");
        QTest::addColumn<QStringList>("authors");
        // Three entries without an author: the facts that appear when no review can be used.
        const QStringList none{{}, {}, {}};
        QTest::newRow("no file") << QByteArray() << none;
        QTest::newRow("broken") << QByteArray("[{") << none;
        QTest::newRow("of another language")
            << QByteArray(R"([{"title": "a", "body": "b", "author": "Luc", "language": "fr"}])") << none;
        // Ann's entry names no language and stays, Luc's French one is dropped. The two that
        // remain are not filled up to three with facts.
        QTest::newRow("supplied") << QByteArray(R"([{"title": "a", "body": "b", "author": "Ann", "stars": 4},
                              {"title": "a", "body": "b", "author": "Luc", "language": "fr"},
                              {"title": "a", "body": "b", "author": "Bob", "language": "en"}])")
                                  << QStringList{"Ann", "Bob"};
    }
    void reviewsAreSuppliedOrFacts()
    {
        QFETCH(QByteArray, file);
        QFETCH(QStringList, authors);
        QTemporaryFile reviews;
        QVERIFY(reviews.open());
        reviews.write(file);
        // Closing writes the buffered text out, so that it can be read by name; the file itself
        // lasts as long as the object.
        reviews.close();
        qputenv("NOMIVO_REVIEWS", file.isEmpty() ? QByteArray() : reviews.fileName().toUtf8());
        // A failing check returns from the function at once, and the guard clears the variable
        // even then.
        const auto undo = qScopeGuard([] { qunsetenv("NOMIVO_REVIEWS"); });
        QStringList found;
        for (const OnboardingReview &one : OnboardingReviews::all()) {
            // A fact has a symbol and no author, a review an author and no symbol; both or neither
            // fails.
            QCOMPARE(one.symbol.isEmpty(), !one.author.isEmpty());
            QVERIFY2(!one.body.contains(QStringLiteral("than 0 ")), "The foods weren't counted.");
            found.append(one.author);
        }
        QCOMPARE(found, authors);
    }

    // No plan's day outlives the plan.
    void aWeightThatIsKeptHasNoDay()
    {
        // Called for what it leaves in the shared records: a plan of 20 weeks, which is 140 days.
        told({male, 40, 180, 100, active, loseWeight, 90, 20});
        QCOMPARE(WeightPlan::stored().day(), Stage::today.addDays(140));
        QVERIFY(UserManager::shared().setGoal(SettingsGoalType::stayInShape));
        QVERIFY(!WeightPlan::stored().day());
    }

    void tellsTheTruth_data()
    {
        QTest::addColumn<Person>("person");
        QTest::addColumn<QString>("told");
        // The expected line holds the parts in the order in which told() joins them. Eight weeks
        // are 56 days and end on August 12, 20 weeks are 140 days and end on November 4.
        const auto row = [](const char *who, const Person &person, const char *told) {
            QTest::newRow(who) << person << QString::fromLatin1(told);
        };
        row("all defaults, woman", {female, 30, 164, 77, sedentary, loseWeight},
            "72 kg WithCare, 20 weeks gentle, November 4, 1,506, 2 ticks");
        // Differs from the row above only in activity, which turns the proposal from 5 kg in 20
        // weeks into 5 kg in 8.
        row("enough movement for the pace", {female, 30, 164, 77, veryActive, loseWeight},
            "72 kg WithCare, 8 weeks ambitious, August 12, 1,872, 1 ticks");
        row("ten kilograms", {male, 40, 180, 100, moderate, loseWeight, 90},
            "90 kg WithCare, 16 weeks recommended, October 7, 1,966, 2 ticks");
        // Ten kilograms in 16 weeks are 0.625 kg a week here as above, yet the rating is a step
        // higher: it doesn't go by kilograms alone.
        row("ten kilograms, lighter", {female, 40, 165, 75, active, loseWeight, 65},
            "65 kg Good, 16 weeks ambitious, October 7, 1,513, 1 ticks");
        row("half a kilogram matters", {male, 35, 180, 80, veryActive, loseWeight, 74.5},
            "74.5 kg Good, 8 weeks ambitious, August 12, 2,271, 1 ticks");
        // The proposed target is the present weight, so there is no pace to tell although the goal
        // is to lose.
        row("underweight, wants to lose", {female, 25, 165, 46, moderate, loseWeight},
            "46 kg TooLight, no day, 1,657, reconsider IdealWeight");
        row("into underweight", {female, 25, 175, 60, moderate, loseWeight, 53},
            "53 kg TooLight, 8 weeks recommended, August 12, 1,476, reconsider IdealWeight");
        // For a target that is NotSafe the pace is still asked for, but no day is promised.
        row("underweight, downwards", {female, 25, 170, 52, moderate, loseWeight, 47},
            "47 kg NotSafe, 8 weeks gentle, no day, 1,783, reconsider IdealWeight");
        row("not safe", {female, 25, 165, 55, moderate, loseWeight, 40},
            "40 kg NotSafe, 8 weeks gentle, no day, 1,781, reconsider IdealWeight");
        row("a first step", {male, 45, 178, 145, moderate, loseWeight},
            "135 kg FirstStep, 14 weeks gentle, September 23, 2,435, 2 ticks");
        row("not safe, upwards", {male, 45, 178, 125, moderate, gainWeight, 130},
            "130 kg NotSafe, 8 weeks gentle, no day, 2,946, reconsider IdealWeight");
        row("a child", {male, 15, 170, 70, moderate, loseWeight}, "70 kg ForAdults, no day, 2,327, 2 ticks");
        // The calories are those of the row above: a target of 60 kg takes nothing off for a
        // fifteen-year-old.
        row("a child with a plan of its own", {male, 15, 170, 70, moderate, loseWeight, 60},
            "60 kg ForAdults, 8 weeks gentle, no day, 2,327, reconsider IdealWeight");
        // The target is good and only the 10 kg a week are not, so WeightTarget is to be
        // reconsidered and not IdealWeight.
        row("too fast", {male, 30, 180, 60, moderate, gainWeight, 80, 2},
            "80 kg Good, 2 weeks aggressive, no day, 2,722, reconsider WeightTarget");
        // Four weeks would end on July 15. The plan names a day 88 days ahead instead, and the
        // headline has to name it too.
        row("too fast to lose", {female, 30, 170, 90, active, loseWeight, 80, 4},
            "80 kg WithCare, 4 weeks aggressive, September 13, 1,652, 1 ticks");
        // Twelve weeks would end on September 9; the plan reaches the target later and tells only
        // the month.
        row("sooner than the plan goes", {female, 30, 164, 77, sedentary, loseWeight, 72, 12},
            "72 kg WithCare, 12 weeks aggressive, October 2026, 1,484, 2 ticks");
        row("gains", {male, 25, 180, 62, active, gainWeight},
            "65 kg Good, 9 weeks ambitious, August 19, 2,886, 1 ticks");
        row("gains, nearly too heavy", {male, 34, 175, 74, active, gainWeight},
            "76 kg Good, 8 weeks recommended, August 12, 2,862, 2 ticks");
        row("gains muscle", {male, 25, 180, 70, active, gainMuscle},
            "74 kg Good, 12 weeks ambitious, September 9, 3,010, 1 ticks");
        row("gains muscle, loses weight", {male, 25, 175, 72.3, active, gainMuscle, 70, 16},
            "70 kg Good, 16 weeks gentle, October 7, 2,472, 2 ticks");
        row("keeps the weight", {female, 50, 165, 62, moderate, maintainWeight},
            "62 kg Good, no day, 1,705, 2 ticks");
        row("small and old", {female, 88, 145, 50, sedentary, loseWeight, 45},
            "45 kg WithDoctor, 8 weeks aggressive, no day, 1,200, reconsider IdealWeight");
        row("from 65 on, downwards", {male, 65, 178, 92, active, loseWeight, 84, 20},
            "84 kg WithDoctor, 20 weeks gentle, November 4, 2,214, reconsider IdealWeight");
        // A day in another year is told with its year, so this part has a comma of its own.
        row("next year", {male, 40, 180, 110, active, loseWeight, 90, 40},
            "90 kg WithCare, 40 weeks gentle, March 24, 2027, 2,596, 2 ticks");
        // The proposal is a whole number of pounds, about 71.7 kg, where the same body in
        // kilograms gets 72.
        row("in pounds", {female, 30, 164, 77, active, loseWeight, 0, 0, true},
            "158 lbs WithCare, 8 weeks ambitious, August 12, 1,567, 1 ticks");
    }
    void tellsTheTruth()
    {
        QFETCH(Person, person);
        QTEST(TestPlan::told(person), "told");
    }
};

QTEST_MAIN(TestPlan)
#include "tst_Plan.moc"

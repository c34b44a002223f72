/*
 * Tests how a week of data becomes a tone, a list of pages and texts. recap() builds a context
 * from a mock profile; a test changes its input, then reads tone(), words(), reader(), screens()
 * or koviContent(), which must reflect the fields as they stand at that moment. Larger cases are
 * tables: a data function supplies changes and expected results, and the test of the same name
 * applies them. Wording is compared literally, so language and units are fixed up front and
 * restored after each test. The last tests store progress records and read them back.
 */
#include "TovuUtils/Texts.h"
#include "WeeklyRecap/Pages/Figures/RecapFigures.h"
#include "WeeklyRecap/Week/ArchiveRecord.h"
#include "WeeklyRecap/Week/MockProfile.h"
#include "WeeklyRecap/Week/RecapContext.h"
#include "system/Storage/Settings.h"

#include <QRegularExpression>
#include <QTest>

using namespace WeeklyRecap;

// What a week is judged to be and what is said about it.
class WordsTest : public QObject
{
    Q_OBJECT

    static RecapContext recap(const char *profile)
    {
        // The profile must exist, as the result of find() is dereferenced at once. Region::eu
        // makes index 0 of the days a Monday, which the tests rely on when they change single
        // days.
        return {.input = MockProfile::find(QString::fromLatin1(profile))->input(Region::eu),
                .weightUnit = MeasurementPreferences::WeightUnit::Kilograms,
                .energyUnit = MeasurementPreferences::EnergyUnit::Kilocalories};
    }
    // Joins the names of the screens with spaces, so a test can compare the whole order or look
    // for a part of it. With archive set, it lists what an archived recap shows.
    static QString pages(const RecapContext &recap, bool archive = false)
    {
        QStringList names;
        for (ScreenKind kind : recap.screens(archive))
            names.append(rawText(kind));
        return names.join(u' ');
    }

private Q_SLOTS:
    void initTestCase()
    {
        // Done before any test, since the progress tests at the end write through
        // Settings::shared().
        Settings::useMemory();
        speak(QLocale(QLocale::English, QLocale::UnitedStates));
    }
    // Runs after each test even if it failed, so French from followsLanguageAndUnits() can't stay
    // and break the literal English texts of others.
    void cleanup() { speak(QLocale(QLocale::English, QLocale::UnitedStates)); }

    void profiles_data();
    void profiles();
    void pagesFollowTheRun();
    void paceIsWeekly();
    void weighInsFadeAfterAWeek();
    void theNewestWeighInCounts();
    void aWeekendIsTheLeverOnlyAboveItsRange();
    void arrivingIsNoToughWeek();
    void daysWithoutMacrosDontCount();
    void saysOnlyWhatIsTrue();
    void theVerdictKnowsThePerson_data();
    void theVerdictKnowsThePerson();
    void whoWantsToGainIsToldToEat();
    void eachReadsWhatHelps_data();
    void eachReadsWhatHelps();
    void nobodyIsToldToLogLess();
    void followsLanguageAndUnits();
    void progressIsKept();
    void damagedProgressIsNone_data();
    void damagedProgressIsNone();

private:
    static void speak(const QLocale &locale)
    {
        // The locale comes first and the texts are installed after it, so that a change of
        // language reaches both the numbers and the wording.
        UserLocale::set(locale);
        Texts::install();
    }
};

void WordsTest::profiles_data()
{
    QTest::addColumn<std::optional<IntakeAnswer>>("answer");
    QTest::addColumn<Tone>("tone");
    // The exact result of pages(), so the order of the names counts as well as their presence.
    QTest::addColumn<QString>("shown");
    QTest::addColumn<QString>("headline");

    const std::optional<IntakeAnswer> none;
    const QString all =
        "intro meals topMeal calories nutrition burned steps weightLog weightTrend kovi summary";
    // The space goes with the name, or two would be left in a row and the comparison would fail.
    const QString weighed = QString(all).remove("weightLog ");
    QTest::newRow("S1") << none << Tone::great << all << "One heavier Friday in an otherwise steady week.";
    QTest::newRow("S2") << none << Tone::mixed << QString(all).remove("topMeal ")
                        << "Try to be more consistent";
    QTest::newRow("S3") << none << Tone::tough << weighed << "A fresh week starts today";
    QTest::newRow("S4") << none << Tone::incomplete << all << "Some meals seem to be missing";
    // The tag has to stay S4, because profiles() finds the profile by it; only the answer differs.
    // No answer and "missing" both leave the week incomplete, while "everything" turns the same
    // low numbers into a matter of safety.
    QTest::newRow("S4") << std::optional(IntakeAnswer::missing) << Tone::incomplete << all
                        << "Some meals seem to be missing";
    QTest::newRow("S4") << std::optional(IntakeAnswer::everything) << Tone::safety << all
                        << "Regular meals come first";
    // With one complete day this is a starter recap, which has its own two pages instead of a
    // shortened list.
    QTest::newRow("S5") << none << Tone::tough << "starterIntro starterTip"
                        << "A fresh week starts today";
    // Nothing was logged, so no page is shown, yet tone and headline must still be there.
    QTest::newRow("S6") << none << Tone::tough << QString() << "A fresh week starts today";
    QTest::newRow("S7") << none << Tone::mixed << QString(weighed).remove("weightTrend ")
                        << "Weekends are where next week’s win is.";
    QTest::newRow("S8") << none << Tone::great << QString(all).remove("burned steps ")
                        << "One heavier Friday in an otherwise steady week.";
    QTest::newRow("S10") << none << Tone::great << all << "One heavier Thursday in an otherwise steady week.";
    QTest::newRow("S11") << none << Tone::great << QString(all).remove("weightLog weightTrend ")
                         << "One heavier Friday in an otherwise steady week.";
    QTest::newRow("S12") << none << Tone::great << all << "Weekends are where next week’s win is.";
    QTest::newRow("S13") << none << Tone::great << all << "One heavier Friday in an otherwise steady week.";
    QTest::newRow("S14") << none << Tone::rapid << weighed << "Keep your meals regular";
}

void WordsTest::profiles()
{
    RecapContext week = recap(QTest::currentDataTag());
    // qData() returns an untyped pointer, so the type asked for and the type of the cast must both
    // be that of the column.
    week.answer = *static_cast<std::optional<IntakeAnswer> *>(
        QTest::qData("answer", qMetaTypeId<std::optional<IntakeAnswer>>()));
    QTEST(week.tone(), "tone");
    QTEST(pages(week), "shown");
    QTEST(week.words().headline, "headline");
    // The focus has three items whatever the data, even for S6 with no meals at all.
    QCOMPARE(week.words().focus.size(), 3);
    if (week.computation().type == RecapType::starter)
        QCOMPARE(week.words().tips.size(), 3);
}

void WordsTest::pagesFollowTheRun()
{
    RecapContext week = recap("S1");
    // An archived recap leaves out weightLog, which S1 shows otherwise.
    QVERIFY(!pages(week, true).contains("weightLog"));
    week.input.weight.history = {{-20, 73}};
    QVERIFY(!pages(week).contains("weightTrend")); // one point is no trend
    // The weight just logged is the second point beside the one of day -20, and two points make a
    // trend.
    week.weightLogged = 72.5;
    QVERIFY(pages(week).contains("weightLog weightTrend"));
    week.nav = RecapNav::story;
    // In the story, topMeal comes after nutrition; otherwise it follows meals.
    QVERIFY(pages(week).startsWith("intro meals calories nutrition topMeal"));
    week.showWeightInRecap = false;
    // The bare word covers both weightLog and weightTrend.
    QVERIFY(!pages(week).contains("weight"));
}

void WordsTest::paceIsWeekly()
{
    RecapContext week = recap("S1");
    // The change is measured from the nearest earlier point: 79 − 78.3 = 0.7, or 0.9 % of 79. The
    // 80 of day -42 plays no part in it.
    week.input.weight.history = {{-42, 80}, {-7, 79}};
    week.weightLogged = 78.3; // 0.7 kg in a week
    QCOMPARE(week.tone(), Tone::great);
    QVERIFY(week.words().weight.startsWith("Down **0.7 kg** this week, about 0.9% of your weight: a pace"));

    week.weightLogged = 78.2; // 1.01 % of 79
    QCOMPARE(week.tone(), Tone::rapid);
    week.input.weight.history = {{-7, 80}};
    // 0.8 of 80 is exactly 1 %, which is still fine; only more than that is rapid. The 0.8 of 79
    // above was just over.
    week.weightLogged = 79.2; // 1 %
    QCOMPARE(week.tone(), Tone::great);

    // More than 1 %, but over five weeks.
    week.input.weight.history = {{-35, 80}};
    // 1.5 of 80 is 1.9 %, spread over five weeks about 0.4 % a week. What is left to the goal of
    // 70 is 8.5.
    week.weightLogged = 78.5;
    QCOMPARE(week.tone(), Tone::great);
    QVERIFY(week.words().weight.startsWith(
        "Down **1.5 kg** over 5 weeks, about 0.4% of your weight a week: a pace that lasts. **8.5 kg** to"));

    // Read again on the same day, the history ends with the weigh-in.
    week.input.weight.history = {{-7, 79}, {0, 78.4}};
    week.weightLogged = 78.4;
    // The history already holds today's weight, so the weigh-in must not be added a second time.
    QCOMPARE(week.weightNow().history.size(), 2);

    // Made five days after the week, it is measured over all of them.
    week.input.weight.history = {{-7, 80}};
    week.weightLogged = 78.9; // 1.4 % in twelve days
    // From day -7 to day 5 are twelve days: 1.1 of 80 is 1.375 %, and times 7 / 12 that makes 0.8
    // % a week, below the limit.
    week.weighedAfter = 5;
    QCOMPARE(week.tone(), Tone::great);
    QVERIFY(week.words().weight.contains("about 0.8%"));

    // What was weighed since then is the last weight, not that of the week.
    week.weightLogged.reset();
    week.input.weight.stored = 71.2;
    QCOMPARE(week.lastWeight(), 71.2);
}

void WordsTest::weighInsFadeAfterAWeek()
{
    // 1.6 % in a week, but a month ago.
    RecapContext week = recap("S1");
    week.input.weight.history = {{-35, 75}, {-28, 73.8}};
    QCOMPARE(week.tone(), Tone::great);
    // With the newest point four weeks old there is no change to tell, so the text falls back to
    // the distance to the goal, 73.8 − 70 = 3.8.
    QVERIFY(!week.weightNow().delta);
    QCOMPARE(week.words().weight,
             "**3.8 kg** to your 70 kg goal. Your weekly trend matters more than any single "
             "weigh-in.");
    week.input.weight.history = {{-14, 75}, {-7, 73.8}}; // the recap before told of it
    QCOMPARE(week.tone(), Tone::great);
    // The same drop, one day later: a newest weigh-in six days old counts, one seven days old
    // doesn't.
    week.input.weight.history = {{-13, 75}, {-6, 73.8}};
    QCOMPARE(week.tone(), Tone::rapid);

    // Who weighs in every two weeks has a trend, too.
    week.input.weight.history = {{-30, 73}, {-16, 72.6}, {-2, 72.6}};
    QVERIFY(week.words().weight.startsWith(
        "Stable over 2 weeks, but **down 0.4 kg over 4 weeks**. Week-to-week"));
    // Day -23 is 21 days before the newest point, which is just enough to be told as four weeks.
    week.input.weight.history = {{-23, 73}, {-9, 72.4}, {-2, 72.6}};
    QVERIFY(week.words().weight.startsWith("Up 0.2 kg this week, but **down 0.4 kg over 4 weeks**."));
}

void WordsTest::theNewestWeighInCounts()
{
    // On the recap's own page on Monday, then elsewhere on Wednesday.
    RecapContext week = recap("S1");
    week.input.weight.history = {{-7, 73}, {0, 72.5}};
    week.weightLogged = 72.5;
    // Day 0 is the Monday of the recap, so this is the Wednesday. It beats the 72.5 logged in the
    // recap because it is newer.
    week.input.weight.after = {2, 72.1};
    week.input.weight.stored = 72.1;
    QCOMPARE(week.lastWeight(), 72.1);
    QCOMPARE(week.weightNow().current, (WeightPoint{2, 72.1}));
    // The later weigh-in becomes the current one without making the history longer.
    QCOMPARE(week.weightNow().history.size(), 2);
    // What was weighed before it doesn't.
    week.weighedAfter = 3;
    // Logged on day 3, the recap's own weight is now the newest and takes over from day 2.
    QCOMPARE(week.weightNow().current, (WeightPoint{3, 72.5}));
}

void WordsTest::aWeekendIsTheLeverOnlyAboveItsRange()
{
    // Sets the energy of all seven days of S1, Monday first, and returns the kind of pattern
    // found. Everything else stays as in the profile.
    const auto pattern = [](const std::array<double, 7> &kcal) {
        RecapContext week = recap("S1");
        for (int i = 0; i < 7; ++i)
            week.input.days[i]->kcal = kcal[i];
        return week.weekPattern().kind;
    };
    // The goal is 1,800 a day, the range from 1,620 to 1,980.
    QCOMPARE(pattern({1800, 1800, 1650, 1650, 1650, 2300, 1950}), WeekPattern::weekendGap);
    // The weekend averages 1,950 against 1,680 on weekdays, but 1,950 is within the range, so the
    // gap isn't worth a word. In the line before, the weekend was at 2,125 and thus above it.
    QCOMPARE(pattern({1800, 1650, 1650, 1650, 1650, 1950, 1950}), WeekPattern::steady);
    QCOMPARE(pattern({900, 900, 1800, 1800, 1800, 1900, 1800}), WeekPattern::lightDays);
    // The weekend averages 2,050 and is above the range, yet the two days at half the goal come
    // first.
    QCOMPARE(pattern({900, 900, 1800, 1800, 1800, 2300, 1800}), WeekPattern::lightDays);
    // Two days are said to hold most of what was too much only where they do.
    QCOMPARE(pattern({1900, 1800, 1700, 1800, 1850, 3400, 2900}), WeekPattern::overDays);
    // The week is 5,200 over in total, and the two highest days hold 900 + 800 = 1,700 of it,
    // about a third. So all the days are named high and not just two.
    QCOMPARE(pattern({2500, 2500, 2500, 2500, 2500, 2700, 2600}), WeekPattern::highDays);
    // Weekdays are below the range and the weekend above it, and still this isn't told as a
    // weekend gap.
    QCOMPARE(pattern({1300, 1300, 1300, 1300, 1300, 2500, 2500}), WeekPattern::highDays);
}

void WordsTest::arrivingIsNoToughWeek()
{
    RecapContext week = recap("S1");
    // 1,500 is below the 1,620 where the range of an 1,800 goal starts, so no day is in range and
    // only the weight can lift the tone.
    for (auto &day : week.input.days)
        day->kcal = 1500;
    week.input.goals->fill(1800);
    // A reference, so that each change below reaches the week.
    WeightInfo &weight = week.input.weight;
    weight.target = 70;
    weight.history = {{-21, 70.9}, {-14, 70.6}, {-8, 70.3}};
    QCOMPARE(week.tone(), Tone::tough);
    // This weigh-in is the first to reach the target. That makes the week great although the days
    // are as before.
    weight.history.append({-1, 70});
    QCOMPARE(week.tone(), Tone::great);
    QCOMPARE(week.words().headline, "From now on, your plan keeps this weight");
    // The target had been reached two weeks earlier. At 70.4 it still counts as reached, which
    // shows in the text but no longer in the tone.
    weight.history = {{-15, 70}, {-1, 70.4}}; // it stays reached, but that is no news
    QCOMPARE(week.tone(), Tone::tough);
    QCOMPARE(week.words().weight,
             "You’ve reached your 70 kg goal. From now on, your plan keeps this weight.");

    weight.goal = WeightGoal::maintain;
    QVERIFY(week.words().weight.startsWith("Within **0.4 kg**"));
    weight.history = {{-1, 70}};
    QVERIFY(week.words().weight.startsWith("Exactly the weight"));
    // One decimal would show this as 1.0 kg, but it is already told as drift, while 0.4 was within
    // reach.
    weight.history = {{-1, 71.04}}; // 2.3 lbs
    QVERIFY(week.words().weight.startsWith("A bit of drift"));
}

void WordsTest::daysWithoutMacrosDontCount()
{
    RecapContext week = recap("S1");
    // All three shares at 0 mean that nothing is known of them. Counted as a real 0, this day
    // would pull the result below 29.0.
    week.input.days[2]->pp = week.input.days[2]->cp = week.input.days[2]->fp = 0;
    QCOMPARE(week.computation().fp, 29.0);
    for (std::optional<Day> &day : week.input.days)
        day->pp = 50.5, day->cp = 49.5, day->fp = 0;
    // Here 0 is a true value, since the other two shares make up the 100, and it has to be kept.
    QCOMPARE(week.computation().fp, 0.0);

    // The third share is 0 already from the loop above, so now no day has any and the page has
    // nothing to show.
    for (std::optional<Day> &day : week.input.days)
        day->pp = day->cp = 0;
    QVERIFY(!pages(week).contains("nutrition"));
    for (const FocusItem &item : week.words().focus)
        QVERIFY2(!item.title.contains("protein"), qPrintable(item.title));
}

void WordsTest::saysOnlyWhatIsTrue()
{
    RecapContext tough = recap("S3");
    // The week starts on Monday, so index 4 is Friday and index 3 Thursday. Both stay just below
    // the Saturday, and the advice must pick the highest day, not the first high one.
    tough.input.days[4]->kcal = 2600;
    tough.input.days[3]->kcal = 2650;
    // 2,700, not the earlier Thursday.
    QCOMPARE(tough.words().focus[0].title, QString("Plan Saturday dinner ahead"));
    for (const FocusItem &item : tough.words().focus)
        QVERIFY(item.title != "Log one meal a day"); // 21 were

    // Enough, though seven parts of it added up would be a little less.
    RecapContext enough = recap("S1");
    for (std::optional<Day> &day : enough.input.days)
        day->kcal = 1200;
    // 8,400 / 7 has to give exactly 1,200, which is not low; summing sevenths could end a hair
    // below it.
    QVERIFY(!enough.computation().low);

    RecapContext walker = recap("S1");
    for (std::optional<Day> &day : walker.input.days)
        day->steps = 9960;
    // 9,960 is 40 short of 10,000. Rounded to hundreds that would read as 0, so it is put as fewer
    // than 100.
    QVERIFY(walker.words().steps.startsWith("**Fewer than 100 steps** a day"));

    RecapContext unweighed = recap("S1");
    unweighed.input.weight.history.clear();
    QCOMPARE(unweighed.words().weight, QString());
    // The order of the pages depends on the navigation, so the check is made for both.
    for (RecapNav nav : {RecapNav::swipe, RecapNav::story}) {
        unweighed.nav = nav;
        QVERIFY(!pages(unweighed).contains("weightTrend"));
    }

    // A day that doesn't count is missing on every page.
    RecapContext gap = recap("S1");
    // One meal isn't enough for a full day, so the text has to count six days and not seven.
    gap.input.days[2]->meals = 1;
    QVERIFY2(gap.words().range.contains(" of 6 days"), qPrintable(gap.words().range));

    // Three of seven days in range, and nothing that stands out.
    RecapContext week = recap("S1");
    const std::array<double, 7> kcal = {1800, 2100, 2100, 1500, 2100, 1850, 1800};
    for (int i = 0; i < 7; ++i)
        week.input.days[i]->kcal = kcal[i];
    // With this cleared and no pattern among the days, only the general advice to keep logging is
    // left.
    week.input.last.reset();
    QCOMPARE(week.words().tip.title, QString("Keep logging"));
    QCOMPARE(week.words().focus[0].title, QString("Keep logging every meal"));
}

void WordsTest::theVerdictKnowsThePerson_data()
{
    QTest::addColumn<WeightInfo>("weight");
    QTest::addColumn<double>("kcal"); // each day
    QTest::addColumn<double>("plan");
    QTest::addColumn<Tone>("tone");
    QTest::addColumn<QString>("headline");
    QTest::addColumn<QString>("focus"); // the first for next week
    const auto row = [](const char *name, WeightGoal goal, double target, const BodyMeasures &body,
                        const QList<double> &weighIns, double kcal, double plan, Tone tone,
                        const char *headline, const char *focus) {
        WeightInfo weight{.goal = goal, .target = target, .history = {}, .body = body};
        // Spaces the weigh-ins a week apart and ends six days before day 0: two of them fall on
        // -13 and -6. A day earlier, the newest would be too old to count.
        for (int i = 0; i < weighIns.size(); ++i)
            weight.history.append({7 * (i - int(weighIns.size())) + 1, weighIns[i]});
        QTest::newRow(name) << weight << kcal << plan << tone << QString(headline) << QString(focus);
    };
    using enum WeightGoal;
    using enum Tone;
    const char *eat = "Regular meals come first";
    const char *steady = "A steady, regular week.";
    const char *meals = "Eat three meals a day";
    const char *rhythm = "Keep the rhythm going";
    const char *snack = "Add an afternoon snack";
    const char *routine = "Keep your current routine";
    const char *light = "Add a snack on light days";
    const BodyMeasures slim{165, 27, 52, 27};
    row("too light, eats little", loss, 50.5, slim, {47, 46.7}, 473, 1780, safety, eat, snack);
    // 1,500 is 84 % of the plan and enough for safety when someone is too light. At 98 % in the
    // next row the tone eases to mixed, but the headline about regular meals stays.
    row("too light, a bit less", maintain, 52, slim, {47, 46.7}, 1500, 1780, safety, eat, snack);
    row("too light, eats to plan", maintain, 52, slim, {47, 46.7}, 1750, 1780, mixed, eat, meals);
    row("slim and gains", gain, 54, {165, 27, 49, 27}, {49, 49.2}, 2100, 2150, mixed, rhythm, routine);
    // He eats 43 % more than planned, yet is told to eat regularly, not to cut down.
    row("heavy boy", loss, 70, {168, 14, 93, 14}, {93, 92.9}, 3767, 2632, mixed, eat, meals);
    // 93 to 90 is 3.2 % in a week, which is a matter of safety even though he eats close to plan.
    row("heavy boy, falls", loss, 70, {168, 14, 93, 14}, {93, 90}, 2600, 2632, safety, eat, snack);
    const BodyMeasures heavy{176, 38, 121, 38};
    // Half the plan was logged but the weight fell by only 0.4 %, so meals are probably missing
    // from the log.
    row("heavy, logs little", loss, 95, heavy, {118, 117.5}, 1050, 2050, incomplete,
        "Some meals seem to be missing", "Log your dinner every day");
    // The same intake with a fall of 2.5 % in a week: the weight bears out the low numbers, so
    // they are believed.
    row("heavy, eats little", loss, 95, heavy, {118, 115}, 1050, 2050, safety, eat, snack);
    const BodyMeasures hasty{170, 25, 58, 25}; // whose plan ends at 53.5
    row("ends early, falls", loss, 46.3, hasty, {54.6, 53.5}, 1500, 2260, rapid, "Keep your meals regular",
        snack);
    row("least plan", loss, 60, {158, 52, 68, 52}, {66.3, 66}, 1190, 1201, great, steady, routine);
    // A fall of 4.2 % in a week is rapid also for someone who only wants to keep the weight.
    row("keeps, falls", maintain, 72, {175, 29, 72, 29}, {72, 69}, 2300, 2350, rapid,
        "Keep your meals regular", snack);
    // Compare with the next row: intake, plan, drop and the 1.8 below the target are the same.
    // Only the body differs, and it decides between safety and tough.
    row("keeps, is below", maintain, 62, {170, 35, 62, 35}, {60.5, 60.2}, 1620, 2030, safety, eat, snack);
    row("keeps, is below and heavy", maintain, 92, {170, 35, 92, 35}, {90.5, 90.2}, 1620, 2030, tough, light,
        light);
}

void WordsTest::theVerdictKnowsThePerson()
{
    QFETCH(double, kcal);
    QFETCH(double, plan);
    RecapContext week = recap("S1");
    week.input.weight = *static_cast<WeightInfo *>(QTest::qData("weight", qMetaTypeId<WeightInfo>()));
    week.input.goals.emplace().fill(plan);
    // The profile's own content is cleared, so the headline can't come from it.
    week.input.koviPlus = {};
    // Steps and burned energy are set on every day, so if their texts are empty below, it is
    // because of the reader and not for lack of data.
    for (std::optional<Day> &day : week.input.days)
        day = Day{.meals = 3, .kcal = kcal, .burned = 700, .steps = 13300, .pp = 25, .cp = 45, .fp = 30};
    QTEST(week.tone(), "tone");
    QTEST(week.koviContent().headline, "headline");
    QTEST(week.words().focus[0].title, "focus");
    // The question whether all was logged belongs to the incomplete tone and must not come up with
    // another.
    QCOMPARE(week.asksAboutIntake(), week.tone() == Tone::incomplete);
    // Whom it could harm is neither told to move nor praised for it.
    const bool mayMove = week.reader() == Reader::usual;
    // The text and the note in the figure must agree: either both speak of steps or neither does.
    QCOMPARE(!week.words().steps.isEmpty(), mayMove);
    QCOMPARE(!RecapFigures::steps(week).note.isEmpty(), mayMove);
    QVERIFY(!week.words().tip.detail.contains("sustainable"));
}

void WordsTest::whoWantsToGainIsToldToEat()
{
    // Too few full days to be asked whether all of it was logged.
    RecapContext week = recap("S3");
    for (std::optional<Day> &day : week.input.days)
        day->kcal = 900, day->meals = 1;
    // Two days now have two meals and are complete, the other five are not.
    week.input.days[0]->meals = week.input.days[1]->meals = 2;
    week.input.weight = {.goal = WeightGoal::gain, .target = 59, .history = {{-2, 53.5}}};
    QCOMPARE(week.tone(), Tone::safety);
    QCOMPARE(week.words().focus[0].title, QString("Add an afternoon snack"));
    QCOMPARE(week.words().focus[1].title, QString("Eat three meals a day"));
    // At 1,800 on the two complete days, the snack is no longer the first advice, although the
    // other five days stay at 900.
    week.input.days[0]->kcal = week.input.days[1]->kcal = 1800;
    QVERIFY(week.words().focus[0].title != "Add an afternoon snack");
}

void WordsTest::eachReadsWhatHelps_data()
{
    using Change = std::function<void(RecapContext &)>;
    // Each row carries a function that the test applies to its week. It is stored in the table and
    // runs after this function has returned, so the lambdas capture by value.
    QTest::addColumn<Change>("change");
    QTest::addColumn<Reader>("reader");
    QTest::addColumn<QString>("title");
    QTest::addColumn<QStringList>("says");
    QTest::addColumn<QString>("never"); // an expression
    // Two weigh-ins exactly a week apart, the newest a day old, so that the difference is the
    // weekly change and counts as recent.
    const auto weighs = [](WeightGoal goal, double target, const BodyMeasures &body, double before,
                           double now) {
        return WeightInfo{.goal = goal, .target = target, .history = {{-8, before}, {-1, now}}, .body = body};
    };
    // The default for never asks for the end of the text before its start, which the joined texts
    // can't match, so it forbids nothing.
    const auto row = [](const char *name, const Change &change, Reader reader, const char *title,
                        const QStringList &says, const char *never = "$^") {
        QTest::newRow(name) << change << reader << QString(title) << says << QString(never);
    };
    const char *moving = "steps|walk|10k|active|burned";
    row(
        "underweight, eats to plan",
        [=](RecapContext &recap) {
            recap.input.weight = weighs(WeightGoal::maintain, 49.1, {170, 23, 49.1, 23}, 49.1, 49.1);
        },
        Reader::fragile, "Solid week", {"Keep the rhythm going"}, moving);
    row(
        "arrives fast",
        [=](RecapContext &recap) {
            // 1.5 of 71.5 is 2.1 % in a week. Reaching the goal is still celebrated, but the fast
            // drop has to be mentioned.
            recap.input.weight = weighs(WeightGoal::loss, 70, {175, 40, 80, 40}, 71.5, 70);
        },
        Reader::usual, "You’ve reached your goal!",
        {"That’s a fast drop.", "your plan keeps this weight", "Eat three meals a day"},
        "min after|ahead|routine|lose weight");
    row(
        "hungry, then eats a lot",
        [=](RecapContext &recap) {
            // The average is 12,670 / 7 = 1,810, right on the goal, and hides five days at about a
            // third of it. The reader must be judged by the days as well.
            for (int i = 0; i < 7; ++i)
                recap.input.days[size_t(i)]->kcal = i < 5 ? 630 : 4760;
        },
        Reader::fragile, "Solid week", {"Regular meals come first", "Eat three meals a day"},
        "ahead|range days|above|weekend");
    row(
        "the same, and still less than planned",
        [=](RecapContext &recap) {
            // Against 2,150 the same 1,810 is only 84 %, so the title changes as well. The high
            // weekend still mustn't be named.
            recap.input.goals->fill(2150);
            for (int i = 0; i < 7; ++i)
                recap.input.days[size_t(i)]->kcal = i < 5 ? 630 : 4760;
        },
        Reader::fragile, "Let’s make sure you eat enough", {"Regular meals come first"},
        "ahead|above|weekend");
    row(
        "too light, and goes on losing",
        [=](RecapContext &recap) {
            // 50 is already below the target of 53, so the texts may not encourage going on as
            // before.
            recap.input.weight = weighs(WeightGoal::loss, 53, {170, 23, 56, 23}, 50.4, 50);
        },
        Reader::fragile, "Solid week", {"Regular meals come first", "below the healthy range"},
        "rhythm|routine");
    row(
        "a girl with one meal a day",
        [=](RecapContext &recap) {
            // With one meal a day the advice is to eat more and not to log more. For the usual
            // reader further down, one meal a day is taken for a gap in the log.
            recap.input.weight = weighs(WeightGoal::loss, 40, {165, 15, 48, 15}, 46, 45.8);
            for (std::optional<Day> &day : recap.input.days)
                day->meals = 1, day->kcal = 450;
        },
        Reader::fragile, "Let’s make sure you eat enough", {"Add an afternoon snack"}, "gaps|Log |log ");
    row(
        "old, lost what she wanted to keep",
        [=](RecapContext &recap) {
            recap.input.weight = weighs(WeightGoal::maintain, 58, {162, 85, 58, 85}, 56.4, 55.9);
            for (std::optional<Day> &day : recap.input.days)
                day->kcal = 900;
        },
        Reader::hungry, "Let’s make sure you eat enough", {"Regular meals come first"}, "missing|Log |range");
    row("one meal a day",
        [=](RecapContext &recap) {
            // The energy stays near the goal, so a single meal a day points to loose logging and
            // not to hunger.
            for (std::optional<Day> &day : recap.input.days)
                day->meals = 1;
        },
        Reader::usual, "Solid week", {"Close your logging gaps"});
    // Returns a change for the given goal, so that losing and keeping can be checked with the same
    // numbers. The weight of 77 is well below the target of 82 in both.
    const auto ownTarget = [=](WeightGoal goal) {
        return [=](RecapContext &recap) {
            recap.input.weight = weighs(goal, 82, {178, 45, 90, 45}, 77.4, 77);
            recap.input.weight.isPlanFollowed = false;
            // The person's own target is 570 below what keeps the weight. The text has to name
            // both figures and may not claim that the plan keeps it.
            recap.input.weight.ownEnergy = 1800;
            recap.input.weight.energyToKeep = 2370;
        };
    };
    const QStringList own = {
        "Your own target of 1,800 Cal a day still holds. To keep this weight, you need about "
        "2,370 Cal."};
    row("below the target, by an own one", ownTarget(WeightGoal::loss), Reader::fragile, "Solid week", own,
        "plan keeps|lever|in range");
    row("drifts, by an own one", ownTarget(WeightGoal::maintain), Reader::fragile, "Solid week", own,
        "plan keeps|lever|in range");
}

void WordsTest::eachReadsWhatHelps()
{
    RecapContext week = recap("S1");
    week.input.koviPlus = {};
    week.input.goals.emplace().fill(1800);
    // The common starting point: regular meals, 10 below the goal and many steps. What the reader
    // or the title shows beyond that comes from the change of the row.
    for (std::optional<Day> &day : week.input.days)
        day = Day{.meals = 3, .kcal = 1790, .burned = 700, .steps = 14700, .pp = 25, .cp = 45, .fp = 30};
    (*static_cast<std::function<void(RecapContext &)> *>(
        QTest::qData("change", qMetaTypeId<std::function<void(RecapContext &)>>())))(week);
    QTEST(week.reader(), "reader");
    const Words words = week.words();
    QTEST(words.title, "title");
    const KoviPlusContent mentor = week.koviContent();
    // Gathers the texts of the pages and the mentor, so a phrase is found wherever it is said.
    // value(0) gives an empty text if there is no evidence.
    QStringList all = {words.topMeal,
                       words.calories,
                       words.range,
                       words.nutrition,
                       words.burned,
                       words.steps,
                       words.weight,
                       words.headline,
                       words.tip.title,
                       words.tip.detail,
                       mentor.headline,
                       mentor.whyAction,
                       mentor.evidence.value(0)};
    for (const FocusItem &item : words.focus)
        all.append({item.title, item.detail});
    // The line break keeps a phrase from being found across the end of one text and the start of
    // the next.
    const QString said = all.join(QStringLiteral("\n"));
    QFETCH(QStringList, says);
    for (const QString &text : says)
        QVERIFY2(said.contains(text), qPrintable(said));
    QFETCH(QString, never);
    // The expression is case-sensitive, and the space in "Log " lets a word like "Logging" pass.
    QVERIFY2(!said.contains(QRegularExpression(never)), qPrintable(said));
}

void WordsTest::nobodyIsToldToLogLess()
{
    RecapContext week = recap("S3");
    // One meal a day leaves each day logged but none complete, and there are neither steps nor
    // burned energy to talk about.
    for (std::optional<Day> &day : week.input.days)
        day = Day{.meals = 1, .kcal = 900, .burned = {}, .steps = {}};
    // Empties the days from the given index on and returns the titles about logging. It changes
    // the shared week and restores nothing, so the calls have to go from more days to fewer.
    const auto logs = [&](int days) {
        for (int i = days; i < 7; ++i)
            week.input.days[i] = Day{};
        QStringList advice;
        for (const FocusItem &item : week.words().focus) {
            // Without its first letter, the word is found as "Log" and as "log".
            if (item.title.contains("og"))
                advice.append(item.title);
        }
        return advice;
    };
    QCOMPARE(logs(5), QStringList("Keep logging every meal"));
    // One meal on four days is less than one a day, so this is a step up. With five days logged it
    // wasn't offered.
    QCOMPARE(logs(4), QStringList("Log one meal a day"));
    for (const SummaryTile &tile : RecapFigures::summary(week).tiles)
        QVERIFY(!tile.label.contains("full day")); // there was none
}

void WordsTest::followsLanguageAndUnits()
{
    // The language is set before the texts are asked for; cleanup() brings English back.
    speak(QLocale(QLocale::French, QLocale::France));
    RecapContext week = recap("S1");
    week.energyUnit = MeasurementPreferences::EnergyUnit::Kilojoules;
    week.weightUnit = MeasurementPreferences::WeightUnit::Pounds;
    QVERIFY2(week.words().calories.startsWith("**Vendredi** a été"), qPrintable(week.words().calories));
    QVERIFY(week.words().calories.contains(" kJ)"));
    // 66 kg are 145.5 lbs, written with the decimal comma of the language although pounds are no
    // French unit.
    QCOMPARE(week.goalWeightText(66), QString("145,5 lbs"));
    week.answer = IntakeAnswer::everything;
    // Only the input is swapped, so the units and the answer set above still hold. That answer is
    // what turns the low intake of S4 into advice to eat.
    week.input = recap("S4").input;
    // No-break spaces are turned into plain ones, so the number can be compared as typed here.
    QVERIFY(QString(week.words().focus[0].detail).replace(QChar::Nbsp, u' ').contains("1 050 kJ"));
}

void WordsTest::progressIsKept()
{
    const QDate week(2026, 1, 5);
    QCOMPARE(ArchiveRecord::key(week), QString("weeklyRecap.archive.user.2026-01-05"));
    // Nothing is stored yet, which gives no record and not a default one.
    QVERIFY(!ArchiveRecord::load(week));
    ArchiveRecord record;
    QVERIFY(record.save(week));
    // An answer that wasn't given is left out of the stored text altogether. Written as null it
    // couldn't be read back, as the damaged records show.
    QVERIFY(!Settings::shared().value(ArchiveRecord::key(week)).toByteArray().contains("answer"));
    QCOMPARE(ArchiveRecord::load(week), std::optional(record));

    // Fills the optional values and the lists too, so one that is lost on the way would make the
    // comparison fail.
    record = {.status = RecapStatus::completed,
              .index = 4,
              .answer = IntakeAnswer::everything,
              .weightLogged = 72.4,
              .weightLoggedOn = QDate(2026, 6, 10),
              .weightSkipped = true,
              .added = true,
              .focus = {{"a", "b"}, {"c", "d"}},
              .focusDone = {1},
              .focusReminders = {0}};
    // Saved under the same key, this replaces the plain record from above.
    QVERIFY(record.save(week));
    QCOMPARE(ArchiveRecord::load(week), std::optional(record));
}

void WordsTest::damagedProgressIsNone_data()
{
    QTest::addColumn<QByteArray>("stored");
    QTest::addColumn<bool>("isRead");
    // Makes one change to a valid record by replacing a piece of its text. Unless isRead is given,
    // the result is expected to be refused.
    const auto row = [](const char *name, QByteArray changed, QByteArray by, bool isRead = false) {
        QByteArray record = R"({"status":"ready","index":1,"weightSkipped":false,"added":false,"focus":[]})";
        QTest::newRow(name) << record.replace(changed, by) << isRead;
    };
    // Nothing is replaced, which shows that the record itself is readable and that the answer may
    // be absent.
    row("as earlier versions wrote it", "", "", true);
    // Unknown keys are passed over, while below an unknown value, a missing key or a wrong type
    // voids the whole record.
    row("more than we know", R"("index")", R"("later":{},"index")", true);
    row("another status", "ready", "Ready");
    row("another answer", R"("index")", R"("answer":"maybe","index")");
    row("no answer, said with null", R"("index")", R"("answer":null,"index")");
    row("a key is missing", R"("weightSkipped":false,)", "");
    // The only 1 in the text is the value of index, so just that turns from a number into a
    // string.
    row("another type", "1", R"("1")");
    row("cut off", R"([]})", "");
}

void WordsTest::damagedProgressIsNone()
{
    // Another week than in progressIsKept(), so the two tests don't share a key.
    const QDate week(2026, 1, 12);
    QFETCH(QByteArray, stored);
    // Written straight to the settings, since save() would only produce valid records.
    Settings::shared().set(ArchiveRecord::key(week), stored);
    QTEST(ArchiveRecord::load(week).has_value(), "isRead");
}

QTEST_GUILESS_MAIN(WordsTest)
#include "tst_Words.moc"

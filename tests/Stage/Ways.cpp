/*
 * Describes walks through the application as lines of short steps and carries them out on a Stage.
 * all() turns the list into rows of test data. Surroundings reads the first word of a way and
 * prepares the environment, the setting and the size, so it has to exist before the Stage is made.
 * walk() then takes the steps one by one and calls look after them. questions() and stories() go
 * through the pages of the questionnaire and the stories without a way, each in a window of its
 * own.
 */
#include "Ways.h"

#include "Keyboard.h"

#include "DesignSystem/Layout/WindowPosture.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Onboarding/Stories/OnboardingStories.h"
#include "backend/Server/LocalBackend.h"
#include "tests/system/PrintedCode.h"

#include <QDir>
#include <QQmlEngine>
#include <QTest>

using Flow = OnboardingCoordinatorViewModel;

// Each step starts from where the one before it ended, so a new one in the middle can break all
// that follow. Blanks separate the steps, which is why names and typed texts write theirs as "_":
// "Show_the_start_page" presses "Show the start page".
const QList<Ways::Way> &Ways::list()
{
    // What is pressed, or by keyboard opened with the right arrow where ">" follows. What is typed stands in
    // quotes, "?" is waited for, "<" is Escape, "!" Return, "_" a blank, "@" says where it begins. With "*"
    // it is pressed as long as it is there. Some steps are only there in a "narrow:" or a "wide:" window.
    static const QList<Way> ways{
        {"home", "openCalendar < lunch/more[1] setQuantity ?foodDetails < water"},
        {"recipes",
         "recipesTab ?dailyRecipe openFilters < openFilter1 < openFilter3 < recipeCard[1] ?recipe < "
         "dailyRecipe ?recipe recipe/favorite < openMealPlan ?mealPlan"},
        {"cooking",
         "recipesTab searchField 'soup' ?recipeResult recipeResult[1] ?recipe < clear favoriteRecipes "
         "?favoritesPage < dailyRecipe logDish ?quantity quantity"},
        {"program", "recipesTab openMealPlan changeProgram ?programs program[12] currentProgram "
                    "?programPresentation < plannedMeal[1] ?meal mealRecipe[1] ?recipe < meal/logDish "
                    "?logMeal < < plannedMeal"},
        {"activities",
         "activity addActivity < < activity/add running ?duration '30' date date add activity workout[1] "
         "?edit edit"},
        {"meal", "lunch mealRecap/foodRow[1] ?foodDetails foodDetails/quantity ?quantityEditor < < "
                 "mealRecap/more[1] remove mealRecap/favorite"},
        {"favorites", "lunch mealRecap/favorite ?mealName 'Usual_lunch' ! < plus searchFood "
                      "searchTabs/segment[1] favorites/foodRow> ?favoriteMeal favoriteMeal/more rename"},
        {"search",
         "plus searchFood ?searchField 'xqzzk' ?nothingFound < 'banana' ?searchResults/foodRow "
         "searchResults/foodRow> ?foodDetails foodDetails/more foodDetails/addFood deselect "
         "searchResults/select ?quantityEditor serving[1] ! searchTabs/segment[1] addSelected ?review"},
        {"two foods", "lunch/addFood searchFood ?searchField 'banana' searchResults/select ?quantityEditor ! "
                      "clear searchField 'kiwi' searchResults/select ?quantityEditor ! addSelected "
                      "?favoritesPopup"},
        {"words", "plus describeFood ?description 'two_eggs_and_toast' continue ?review draft/quantity < "
                  "draft/mealType to-dinner review/discard"},
        {"photo",
         "@camera plus takePhoto ?foodCamera takePhoto ?primary primary ?foodAnalysis < < < plus scanBarcode "
         "?lookupMessage"},
        {"no camera", "plus scanBarcode choosePicture ?files"},
        {"trends",
         "profileTab openWeight ?journal entry[1] < frequency/segment[3] < nutritionCard ?journal "
         "mealFilter[1] entry < < expenditureCard add < < calorieBalanceCard < stepsCard import < < "
         "waterCard earlier later add"},
        {"arriving", "profileTab addWeight segment[0] '69' ! ?targetReached !"},
        {"too light",
         "profileTab addWeight segment[0] '45' ! ! ?tooLight ! openWeight < calorieBalanceCard < settings"},
        {"profile", "profileTab addWeight '300' ! ?doubt close settings recalculatePlan ?continue"},
        {"plan", "profileTab settings wide:category1 calories < < macros < burnedCalories < < steps < < "
                 "water < < wide:category2 "
                 "diet < meals < allergies <"},
        {"person", "profileTab settings narrow:profileDetails gender < age < height < activity < trainings < "
                   "narrow:< wide:category3 narrow:measurementUnits energyUnit < weightUnit < volumeUnit < "
                   "distanceUnit < heightUnit < narrow:< narrow:thisDevice narrow:< widgets"},
        {"permissions",
         "@nobody profileTab settings wide:category3 health/switch ?allow ! health/switch ?allowHealth"},
        {"wide window", "@wide openNutrition ?journal < profileTab openWeight ?journal < settings category1 "
                        "category3 homeTab lunch mealRecap/foodRow ?foodDetails"},
        {"family", "profileTab settings wide:category4 helpCenter < rateApp < wide:category5 privacyPolicy < "
                   "familyProfile aboutYou < updateWeight < app0 app3 caloriesBalance 2026-06-15"},
        {"recap", "recapCard startRecap nextPage* focusPick addToWeek ?focusCard profileTab allRecaps "
                  "earlierRecap0 < < allRecaps earlierRecap0"},
        {"advent",
         "@2026-12-10 adventBanner letsGo ?mission allDays ?day10 < logMeal searchFood ?searchField 'banana' "
         "searchResults/select ! addSelected logToJournal ?gift gift ?giftRecipe done recipesTab ?advent10"},
        {"testers", "@tester homeTab debugMenu/👤_Profile debugMenu/Choose_a_profile… ?mockProfiles < "
                    "debugMenu/Show_daily_activity_breakdown ?dailyActivity "
                    "dailyActivity/whatIf ?production"},
        {"start page", "@tester homeTab debugMenu/🚪_Onboarding debugMenu/Show_the_start_page start"},
        {"recap launcher", "@tester homeTab debugMenu/📅_Weekly_recap debugMenu/Open_weekly_recap_launcher "
                           "oneDayMore recapDebug/allRecaps"},
        {"new", "@nobody plus describeFood < plus searchFood searchTabs/segment[1] < recipesTab "
                "favoriteRecipes < profileTab openWeight < nutritionCard < expenditureCard < "
                "calorieBalanceCard < stepsCard"},
    };
    return ways;
}

// To be called from a test's data function; the test then fetches "way" and hands it to
// Surroundings and walk().
void Ways::all()
{
    QTest::addColumn<QString>("way");
    for (const auto &[name, steps] : list())
        QTest::newRow(name) << steps;
}

// The way must not be empty, since the first letter of its first word is cut off below to look for
// a date.
Ways::Surroundings::Surroundings(const QString &way)
{
    const QString beginning = way.section(u' ', 0, 0);
    // Where they look for files.
    QDir(m_folder.path()).mkdir(QStringLiteral("ada"));
    qputenv("HOME", m_folder.filePath("ada").toUtf8());
    qputenv("NOMIVO_CAMERA", "/no/camera");
    // These two may still be set from an earlier way in the same process.
    qunsetenv("NOMIVO_ANALYSIS_URL");
    qunsetenv("NOMIVO_STORE_RECEIPT");
    // "@2026-12-10" without its "@" is a date, and the clock starts at noon of that day. Other
    // first words, such as "@nobody", give an invalid date and go on to the branches below.
    if (const QDate day = QDate::fromString(beginning.sliced(1), Qt::ISODate); day.isValid()) {
        setting = {.now = day.startOfDay().addSecs(12 * 3600)};
    } else if (beginning == u"@nobody") {
        // The defaults have no profile, so this is somebody new.
        setting = {};
    } else if (beginning == u"@wide") {
        size = {1100, 760};
    } else if (beginning == u"@tester") {
        qputenv("NOMIVO_STORE_RECEIPT", "/x/sandboxReceipt");
    } else if (beginning == u"@camera") {
        const QString file = m_folder.filePath("seen.png");
        printedCode("301762042299").save(file, nullptr, 100); // of a product that nobody knows
        // Replaces the path set above, which leads to no camera, by a picture that takes the
        // camera's place.
        qputenv("NOMIVO_CAMERA", file.toUtf8());
        // One photo can't be looked at, the next is without an end.
        m_photos = std::make_unique<LocalBackend>(LocalBackend::Options());
        // These paths begin with "/functions" because the address given to the application below
        // ends in it.
        m_photos->disturbances().add("/functions/analyzeImage", {.instead = BackendAnswer{503}});
        m_photos->disturbances().add("/functions/analyzeImage", {.silent = true});
        qputenv("NOMIVO_ANALYSIS_URL", m_photos->address().toString().toUtf8() + "/functions");
    }
}

// The variables stay as they are; the next Surroundings sets or clears each of the four anew.
Ways::Surroundings::~Surroundings() = default;

// The stage needs its window from open(). look is called for the home page first, then after each
// step that presses, types or waits, but not after Escape or Return.
void Ways::walk(Stage &stage, const QString &way, const std::function<void(const QString &step)> &look,
                By hand)
{
    const auto arrive = [&](const QString &step) {
        stage.awaitFrame();
        // An object that QML no longer holds on to, though something still uses it, disappears
        // here each time and not just now and then.
        qmlEngine(stage.window())->collectGarbage(); // as QML does at any time
        look(step);
    };
    arrive(QStringLiteral("home"));
    // Decided once: the window must not change between narrow and wide during a walk.
    const bool isWide = WindowPosture::isWide(stage.window()->size());
    // The key only matters by keyboard. Otherwise a name with ">" is clicked like any other.
    const auto press = [&](const QString &name, Qt::Key key = Qt::Key_Space) {
        if (hand == By::Keyboard)
            Keyboard::press(stage, name, key);
        else
            stage.click(name);
    };
    for (QString step : way.split(u' ', Qt::SkipEmptyParts)) {
        if (step.startsWith(u'@') || step.startsWith(isWide ? u"narrow:" : u"wide:"))
            continue;
        // Takes off the prefix: "wide:category1" becomes "category1". It comes before the keys are
        // compared, so that "narrow:<" works as Escape. A step can't hold a colon of its own, as
        // all before the last one is dropped.
        step = step.section(u':', -1);
        if (step == u"<" || step == u"!") {
            stage.press(step == u"<" ? Qt::Key_Escape : Qt::Key_Return);
            continue;
        }
        const bool isOpened = step.endsWith(u'>');
        const bool isRepeated = step.endsWith(u'*');
        // The "*" goes from the step itself, so look gets the plain name; a ">" stays in what look
        // is told and is only left out of the name to press.
        if (isRepeated)
            step.chop(1);
        const QString name = (isOpened ? step.chopped(1) : QString(step)).replace(u'_', u' ');
        // The quotes go too: 'Usual_lunch' is typed as Usual lunch.
        if (step.startsWith(u'\''))
            stage.type(name.sliced(1).chopped(1));
        else if (step.startsWith(u'?'))
            stage.await(name.sliced(1));
        else
            press(name, isOpened ? Qt::Key_Right : Qt::Key_Space);
        arrive(step);
        // The first press is already done. At most 40 more follow, so a button that never goes
        // away can't hold up the test for ever.
        for (int more = 0; isRepeated && more < 40 && stage.sees(name); ++more) {
            press(name);
            arrive(step);
        }
    }
}

void Ways::questions(Stage &stage, const QSize &size, const std::function<void(const QString &page)> &look)
{
    stage.show(questionnaire, size);
    const QMetaEnum pages = QMetaEnum::fromType<Flow::Page>();
    // Goes by the enum itself, so a page added to it is shown without a change here.
    for (int i = 0; i < pages.keyCount(); ++i) {
        const auto page = Flow::Page(pages.value(i));
        // A short flow with the page between Intro and Plan, so that one step from Intro leads to
        // it.
        Flow flow(Flow::Onboarding, {Flow::Intro, page, Flow::Plan});
        // On failure QVERIFY leaves this function only: the remaining pages are skipped and the
        // caller goes on.
        QVERIFY(flow.fillWithTestAnswers());
        QVERIFY(flow.answer(Flow::SmartWatch, {0}));
        // The flow begins at Intro, so for that page there is no step to take.
        if (page != Flow::Intro)
            flow.goToNextPage(Flow::Intro);
        stage.root()->setProperty("flow", QVariant::fromValue(&flow));
        look(QString::fromLatin1(pages.key(i)));
        // The flow lives on the stack of this round. QML has to let go of it before it is
        // destroyed, or its bindings would reach for an object that is gone.
        stage.root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
    }
}

void Ways::stories(Stage &stage, const QSize &size, const std::function<void(const QString &story)> &look)
{
    // A story opens through onNameChanged, which needs a different name each time; the same one
    // twice in a row would open nothing.
    stage.show("import Nomivo.Onboarding\nItem { property string name; onNameChanged: stories.show(name)\n"
               "StorySheet { id: stories } }",
               size);
    for (const QString &name : OnboardingStories::names()) {
        stage.root()->setProperty("name", name);
        stage.await("storyNext");
        look(name);
        stage.press(Qt::Key_Escape);
        // Without this wait the next round could find the button of the story that is still
        // closing and look at the wrong one.
        stage.awaitEnd("storyNext");
    }
}

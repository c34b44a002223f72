#include "Ways.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Views/Stories/OnboardingStories.h"

#include <QTest>

using Flow = OnboardingCoordinatorViewModel;

void Ways::all()
{
    // What is clicked on. What is typed stands in quotes, "?" is waited for, "<" is Escape. Some steps are only there
    // in a "narrow:" or a "wide:" window.
    QTest::addColumn<QString>("way");
    QTest::newRow("home") << "openCalendar < lunch/more setQuantity ?foodDetails < water";
    QTest::newRow("recipes") << "recipesTab ?dailyRecipe openFilters < dailyRecipe ?recipe < openMealPlan ?mealPlan";
    QTest::newRow("activities") << "activity addActivity < < activity/add running ?duration '30' date date add "
                                   "activity workout[1] ?edit edit";
    QTest::newRow("meal") << "lunch mealRecap/foodRow ?foodDetails foodDetails/quantity ?quantityEditor < < "
                             "mealRecap/favorite";
    QTest::newRow("search") << "plus searchFood ?searchField 'xqzzk' ?nothingFound < 'banana' ?searchResults/foodRow "
                               "searchResults/foodRow ?foodDetails < searchResults/select ?quantityEditor "
                               "confirmQuantity searchTabs/segment[1] addSelected ?review";
    QTest::newRow("trends") << "profileTab openWeight ?journal < nutritionCard ?journal < expenditureCard < "
                               "calorieBalanceCard < stepsCard < waterCard";
    QTest::newRow("profile") << "profileTab addWeight < settings recalculatePlan ?continue";
    QTest::newRow("plan") << "profileTab settings wide:category1 calories < < macros < burnedCalories < < steps < < water < < "
                           "wide:category2 diet < meals < allergies <";
    QTest::newRow("person") << "profileTab settings narrow:profileDetails gender < age < height < trainings < narrow:< "
                             "wide:category3 narrow:measurementUnits energyUnit < narrow:< narrow:thisDevice";
    QTest::newRow("family") << "profileTab settings wide:category5 familyProfile aboutYou < updateWeight < "
                             "caloriesBalance 2026-06-15";
}

void Ways::walk(Stage &stage, const QString &way, const std::function<void(const QString &step)> &look)
{
    look(QStringLiteral("home"));
    const bool isWide = stage.window()->width() > stage.window()->height();
    for (QString step : way.split(u' ', Qt::SkipEmptyParts)) {
        if (step.startsWith(isWide ? u"narrow:" : u"wide:"))
            continue;
        step = step.section(u':', -1);
        if (step.startsWith(u'\'')) {
            stage.type(step.sliced(1).chopped(1));
        } else if (step.startsWith(u'?')) {
            stage.await(step.sliced(1));
        } else if (step == u"<") {
            stage.press(Qt::Key_Escape);
            continue;
        } else {
            stage.click(step);
        }
        look(step);
    }
}

void Ways::questions(Stage &stage, const QSize &size, const std::function<void(const QString &page)> &look)
{
    stage.show(R"(import Nomivo.Onboarding
        Item {
            property OnboardingCoordinatorViewModel flow
            Loader {
                anchors.fill: parent
                focus: true
                active: parent.flow
                sourceComponent: OnboardingCoordinatorView { viewModel: parent.parent.flow }
            }
        })",
               size);
    const QMetaEnum pages = QMetaEnum::fromType<Flow::Page>();
    for (int i = 0; i < pages.keyCount(); ++i) {
        const auto page = Flow::Page(pages.value(i));
        Flow flow(Flow::Onboarding, {Flow::Intro, page, Flow::Plan});
        QVERIFY(flow.fillWithTestAnswers());
        QVERIFY(flow.answer(Flow::SmartWatch, {0}));
        if (page != Flow::Intro)
            flow.goToNextPage(Flow::Intro);
        stage.root()->setProperty("flow", QVariant::fromValue(&flow));
        look(QString::fromLatin1(pages.key(i)));
        stage.root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
    }
}

void Ways::stories(Stage &stage, const QSize &size, const std::function<void(const QString &story)> &look)
{
    stage.show("import Nomivo.Views\nItem { property string name; onNameChanged: stories.show(name)\n"
               "StorySheet { id: stories } }",
               size);
    for (const QString &name : OnboardingStories::names()) {
        stage.root()->setProperty("name", name);
        stage.await("storyNext");
        look(name);
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("storyNext");
    }
}

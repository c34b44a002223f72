#include "tests/Stage/Ears.h"
#include "tests/Stage/Stage.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Views/Stories/OnboardingStories.h"

#include <QTest>

using Flow = OnboardingCoordinatorViewModel;

// Opens every screen there is and listens to each as somebody does who doesn't see it. A new screen joins a way that
// passes by, or gets one of its own.
class TestEveryScreen : public QObject
{
    Q_OBJECT

    static void verifySpoken(const Stage &stage, const QString &screen)
    {
        QStringList complaints;
        // Controls say how they stand a moment after somebody listens.
        const bool isClear = QTest::qWaitFor([&] { return (complaints = Ears::complaints(stage.window())).isEmpty(); }, 1500);
        QVERIFY2(isClear, qPrintable(screen + QStringLiteral(":\n") + complaints.join(u'\n')));
    }

private Q_SLOTS:
    void speaks_data()
    {
        // From home, what is clicked on. What is typed stands in quotes, "?" is waited for, "<" is Escape.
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
        QTest::newRow("profile") << "profileTab addWeight < settings ?calories recalculatePlan ?continue";
        QTest::newRow("plan") << "profileTab settings calories < < macros < diet < meals < allergies <";
        QTest::newRow("person") << "profileTab settings profileDetails gender < age < height < trainings < < "
                                   "measurementUnits energyUnit < < thisDevice";
    }
    void speaks()
    {
        QFETCH(QString, way);
        Stage stage({.profile = "S1"});
        stage.open();
        verifySpoken(stage, "home");
        for (const QString &step : way.split(u' ', Qt::SkipEmptyParts)) {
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
            verifySpoken(stage, step);
        }
    }

    void theQuestionnaireSpeaks()
    {
        Stage stage({.isFirstStart = true});
        stage.show(R"(import Nomivo.Onboarding
            Item {
                property OnboardingCoordinatorViewModel flow
                Loader {
                    anchors.fill: parent
                    focus: true
                    active: parent.flow
                    sourceComponent: OnboardingCoordinatorView { viewModel: parent.parent.flow }
                }
            })");
        const QMetaEnum pages = QMetaEnum::fromType<Flow::Page>();
        for (int i = 0; i < pages.keyCount(); ++i) {
            const auto page = Flow::Page(pages.value(i));
            Flow flow(Flow::Onboarding, {Flow::Intro, page, Flow::Plan});
            QVERIFY(flow.fillWithTestAnswers());
            QVERIFY(flow.answer(Flow::SmartWatch, {0}));
            if (page != Flow::Intro)
                flow.goToNextPage(Flow::Intro);
            stage.root()->setProperty("flow", QVariant::fromValue(&flow));
            verifySpoken(stage, QString::fromLatin1(pages.key(i)));
            stage.root()->setProperty("flow", QVariant::fromValue<Flow *>(nullptr));
        }
    }

    void theStoriesSpeak()
    {
        Stage stage;
        stage.show("import Nomivo.Views\nItem { property string name; onNameChanged: stories.show(name)\n"
                   "StorySheet { id: stories } }");
        for (const QString &name : OnboardingStories::names()) {
            stage.root()->setProperty("name", name);
            stage.await("storyNext");
            verifySpoken(stage, name);
            stage.press(Qt::Key_Escape);
            stage.awaitEnd("storyNext");
        }
    }
};

QTEST_MAIN(TestEveryScreen)
#include "tst_EveryScreen.moc"

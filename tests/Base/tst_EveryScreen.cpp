#include "tests/Stage/Ears.h"
#include "tests/Stage/Stage.h"
#include "tests/Stage/Ways.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Views/Stories/OnboardingStories.h"

#include <QTest>

using Flow = OnboardingCoordinatorViewModel;

// Opens every screen there is and listens to each as somebody does who doesn't see it.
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
    void speaks_data() { Ways::all(); }
    void speaks()
    {
        QFETCH(QString, way);
        Stage stage({.profile = "S1"});
        stage.open();
        Ways::walk(stage, way, [&stage](const QString &step) { verifySpoken(stage, step); });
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

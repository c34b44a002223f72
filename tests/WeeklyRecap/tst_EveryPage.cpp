/*
 * Plays weekly recaps from the debug model, which offers made-up users by profile and can begin at
 * a chosen page. The shared show() puts the model and a presentation bound to its store on a
 * Stage, and the tests then steer the model and look at the stage. Profile, story and preview are
 * set before open().
 */
#include "tests/Stage/Access.h"
#include "tests/Stage/Stage.h"

#include "WeeklyRecap/Debug/RecapDebugModel.h"

// Every page of a recap is there for everybody, in both players.
class EveryPageTest : public QObject
{
    Q_OBJECT

    static RecapDebugModel *show(Stage &stage)
    {
        // The model is created by the scene and belongs to it, so the returned pointer is good as
        // long as the stage shows this scene.
        stage.show(R"(import Nomivo.WeeklyRecap
            Item {
                readonly property RecapDebugModel model: RecapDebugModel { }
                RecapPresentation { store: parent.model.store }
            })");
        return stage.root()->property("model").value<RecapDebugModel *>();
    }

private Q_SLOTS:
    void isThereForEverybody_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<bool>("isStory");
        QTest::newRow("swipe") << "S3" << false;
        QTest::newRow("story") << "S3" << true;
        QTest::newRow("first days") << "S5" << false;
        QTest::newRow("eats little") << "S4" << false;
        QTest::newRow("offline") << "S13" << false;
    }
    void isThereForEverybody()
    {
        QFETCH(QString, profile);
        QFETCH(bool, isStory);
        Stage stage;
        RecapDebugModel *model = show(stage);
        model->setProfile(profile);
        model->setStory(isStory);
        model->open(false);
        RecapStore &recap = *model->store();
        // Goes by index, but the check gets the name of the page, which the store knows once it
        // has gone there.
        for (int i = 0; i < recap.pages()->count(); ++i) {
            recap.goTo(i);
            verifyAccess(stage, recap.currentPage());
        }
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("closeRecap");
    }

    void testersBeginWhereTheyLike()
    {
        Stage stage;
        RecapDebugModel *model = show(stage);
        model->setStory(true);
        model->open(false, "summary");
        QCOMPARE(model->store()->currentPage(), "summary");
        // Pages that were skipped by beginning later don't count as played, yet going back from
        // the first one shown still works.
        QVERIFY(!model->store()->wasPlayed("meals"));
        stage.click("previousPage");
        QCOMPARE(model->store()->currentPage(), "kovi");
    }

    void testersPreviewAFullOneInTheirUnits()
    {
        Stage stage;
        QVERIFY(MeasurementPreferences::setEnergyUnit(MeasurementPreferences::EnergyUnit::Kilojoules));
        RecapDebugModel *model = show(stage);
        model->setProfile("S5");
        model->setPreview(true);
        model->open(false, "starterTip");
        // 7,448 kJ are about 1,780 kcal at 4.184 kJ each. The energy unit alone was changed, so
        // the weight still reads in pounds.
        QTRY_VERIFY(stage.reads("7,448 kJ") && stage.reads("24%") && stage.reads("−0.9 lbs"));
    }

    void testersFindWhatWasNeverOpened()
    {
        Stage stage;
        stage.show("import Nomivo.WeeklyRecap\nRecapDebugView { }");
        stage.root()->property("model").value<RecapDebugModel *>()->setProfile("S10");
        stage.click("allRecaps");
        // The last word on the button for the recap. Opening it and leaving with Escape is enough
        // to turn New into Viewed; it needn't be played.
        const auto badge = [&] { return stage.text("earlierRecap0").section(' ', -1); };
        QTRY_COMPARE(badge(), "New");
        stage.click("earlierRecap0");
        stage.await("startRecap");
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("startRecap");
        QCOMPARE(badge(), "Viewed");
    }
};

QTEST_MAIN(EveryPageTest)
#include "tst_EveryPage.moc"

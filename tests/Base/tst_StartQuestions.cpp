#include "tests/Stage/Stage.h"

#include "Base/FirstStart.h"
#include "TovuApp/AppService.h"
#include "WeeklyRecap/Store/HomeRecapModel.h"
#include "system/Application/AppLifecycle.h"
#include "system/Notifications/NotificationCenter.h"

#include <QPointer>
#include <QTest>

// What the application asks and tells by itself at a start.
class StartQuestionsTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void aDiaryOlderThanTheQuestionnaire()
    {
        Stage stage({.isFirstStart = true});
        for (int day = 0; day <= 30; ++day)
            QVERIFY(stage.diary().add(Stage::food("Soup", 500, MealType::lunch, Stage::today.addDays(-day))));
        FirstStart start;
        HomeRecapModel recap;
        QVERIFY(recap.store()->hasRecapToOpen());
        QVERIFY(!recap.isFeatureNew()); // it would open over the first question
        start.questionnaire()->onFinish();
        QCOMPARE(stage.user().user().registrationDate->date(), Stage::today.addDays(-30));
        QVERIFY(recap.store()->hasRecapToOpen() && recap.isFeatureNew());
    }

    void oneAtATime()
    {
        Stage stage;
        QVERIFY(
            stage.user().updateUser([](RMUser &user) { user.registrationDate = Clock::now().addDays(-30); }));
        for (int day = 3; day <= 10; ++day) {
            for (const MealType meal : {MealType::breakfast, MealType::lunch, MealType::dinner})
                QVERIFY(stage.diary().add(Stage::food("Soup", 500, meal, Stage::today.addDays(-day))));
        }
        AppService::shared().countSession(); // on the second one it asks for a rating
        stage.open();
        AppLifecycle::shared().start(stage.window());

        // Whoever comes to log something isn't stopped, however long it takes until the first press.
        const auto isThere = [&] { return stage.count("popupDismiss") + stage.count("gotIt") > 0; };
        int early = 0;
        QVERIFY(stage.awaitThat([&] { return isThere() || ++early > 20; }));
        QVERIFY(!isThere());
        stage.press(Qt::Key_N, 1, Qt::ControlModifier);
        stage.press(Qt::Key_Return);
        stage.await("searchField");
        stage.press(Qt::Key_Escape);

        // Whether it may remind, how it is liked, and what a recap is: all of them want to be read now.
        QStringList seen;
        while (seen.size() < 3) {
            QVERIFY(stage.awaitThat(isThere));
            int looks = 0;
            stage.awaitThat([&] { return ++looks > 5; });
            QCOMPARE(stage.count("popupDismiss") + stage.count("gotIt"), 1);
            seen.append(stage.sees("gotIt") ? "gotIt" : "popupDismiss");
            // The next one may come at once, with a button of the same name.
            const QPointer<QQuickItem> button = stage.find(seen.last());
            stage.click(seen.last());
            QVERIFY(stage.awaitThat([&] { return stage.find(seen.last()) != button || !button; }));
        }
        QCOMPARE(seen.count("gotIt"), 1);
        QCOMPARE(NotificationCenter::shared().authorizationStatus(),
                 NotificationCenter::AuthorizationStatus::denied);
    }

    void whoGoesOnNeedntCloseTheNews()
    {
        Stage stage({.profile = "S1"});
        stage.open();
        stage.click("profileTab");
        stage.click("addWeight");
        stage.click("segment[0]"); // kilograms
        stage.type("45");
        stage.press(Qt::Key_Return, 2); // it is doubted first
        stage.await("tooLight");
        stage.press(Qt::Key_N, 1, Qt::ControlModifier);
        stage.awaitEnd("tooLight");
        stage.press(Qt::Key_Return);
        stage.await("searchField");
    }
};

QTEST_MAIN(StartQuestionsTest)
#include "tst_StartQuestions.moc"

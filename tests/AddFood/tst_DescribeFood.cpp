/*
 * Types meal descriptions into the screens and checks which drafts and diary entries come of them.
 * A test builds a Flow or a Stage, sends its words, and waits for the next screen before it reads
 * stored data, since the answer arrives later than the click. Faults are queued by path on a
 * backend before the words are sent, and the number of requests on that path shows whether the
 * service was asked again. Words first become drafts that a review logs, except in the
 * straight-to-a-meal flows, which write to the diary and close.
 */
#include "Flow.h"

#include "AddFood/Analysis/NamedMeal.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"

#include <QPromise>
#include <QTest>

// A meal in somebody's own words, and what comes of it when the service fails in the middle.
class tst_DescribeFood : public QObject
{
    Q_OBJECT

    static constexpr auto reviewed = "ResultConfirmation; method: AddFoodMethod.DescribeFood";
    // Disturbances are queued and requests are counted under this path, so it has to be the one
    // that the screens ask for; with another one a fault would never strike.
    static inline const QString path = QStringLiteral("/functions/analyzeText");

    // Returns while the answer is still under way. Callers await a screen or poll with QTRY before
    // they compare anything.
    static void describe(Flow &flow, const QString &text)
    {
        flow.type(text);
        flow.click("continue");
    }

private Q_SLOTS:
    // The diary stays empty while the food is a draft; only logToJournal moves it over. Both
    // descriptions end up as foods of the same lunch, in the order in which they were described.
    void isReviewedFirst()
    {
        Flow flow(reviewed, "description");
        describe(flow, "two eggs and a slice of toast with butter");
        flow.await("logToJournal");
        QVERIFY(flow.reads("Two eggs, slice of toast with butter"));
        QVERIFY(flow.lunch(Flow::today).empty());

        // What came in this way isn't thrown away without a question.
        flow.press(Qt::Key_Escape);
        // Dismissing the question keeps the review and its draft, which the next line counts.
        flow.click("popupDismiss");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);

        // A second one from the review comes beside it.
        flow.click("review/addFood");
        flow.click("describeFood");
        flow.await("description");
        describe(flow, "an apple");
        QTRY_COMPARE(flow.drafts().drafts()->size(), 2u);
        flow.awaitEnd("description");
        flow.click("logToJournal");
        // The lunch below is read without polling, so the review has to be gone first.
        flow.awaitEnd("review");
        QCOMPARE(flow.lunch(Flow::today).size(), 2u);
        QCOMPARE(flow.lunch(Flow::today).front().name, "Two eggs, slice of toast with butter");
    }

    // The expected meal is empty where the words name no single meal for this food. A meal may be
    // named at the start or the end, in English or French, with or without capitals.
    void namesItsMeal_data()
    {
        QTest::addColumn<std::optional<MealType>>("meal");
        // The text itself is the name of the row, so there is no column for it; the test reads it
        // back from the data tag.
        const auto row = [](const char *text, std::optional<MealType> meal) { QTest::newRow(text) << meal; };
        row("for lunch a cheese sandwich", MealType::lunch);
        row("Two eggs at breakfast.", MealType::breakfast);
        row("an apple as a snack", MealType::snack);
        row("Pour le petit-déjeuner, une tartine", MealType::breakfast);
        row("à midi une salade", MealType::lunch);
        row("une soupe au dîner", MealType::dinner);
        // Here the words for meals belong to a dish, the burrito and the roll, and say nothing
        // about when it is eaten.
        row("a breakfast burrito and a dinner roll", std::nullopt);
        row("a coffee after lunch", std::nullopt);
        // Two different meals in one text cancel each other out, and neither the first nor the
        // last one wins.
        row("toast for breakfast, soup for dinner", std::nullopt);
        // In the three rows about leftovers, dinner is when the dish was cooked, so it must not
        // become the meal of today's entry.
        row("Leftover lasagne I made for dinner yesterday", std::nullopt);
        row("le reste du gratin du dîner d’hier", std::nullopt);
        row("un reste de gratin fait pour le dîner hier soir", std::nullopt);
        // A meal named at the start holds, even if yesterday or another meal is mentioned later
        // on.
        row("For lunch yesterday's pizza", MealType::lunch);
        row("for lunch the curry I made for dinner last night", MealType::lunch);
    }
    void namesItsMeal()
    {
        QFETCH(std::optional<MealType>, meal);
        // The rows contain accents and a curved apostrophe, hence UTF-8. An empty optional equals
        // only another empty one, so a meal that is guessed fails the rows that expect none.
        QVERIFY(namedMeal(QString::fromUtf8(QTest::currentDataTag())) == meal);
    }

    // At noon, unless the words say otherwise
    void goesToTheMealThatWasSaid()
    {
        Flow flow(reviewed, "description");
        describe(flow, "for breakfast a banana");
        flow.await("review");
        // The meal is settled on the draft already, before anything is logged.
        QCOMPARE(flow.drafts().drafts()->front().mealType, MealType::breakfast);
    }
    // The meal whose "+" was pressed is the meal.
    void goesToTheMealThatWasChosen()
    {
        // Meal type 1 is lunch here, and the text says breakfast on purpose: the entry has to turn
        // up in lunch all the same. No day is given, so it goes to today.
        Flow flow("StraightToMeal; mealType: 1; method: AddFoodMethod.DescribeFood", "description");
        describe(flow, "for breakfast a banana");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch(Flow::today).size(), 1u);
    }

    // Whoever presses Return twice means the description.
    void isNotLoggedUnseen()
    {
        // The first Return sends the text. The second arrives when the review has only just come
        // up and must do nothing, which is why closings is still 0. Once logToJournal is ready, a
        // third Return logs the food.
        Flow flow(reviewed, "description");
        flow.type("an apple");
        flow.press(Qt::Key_Return);
        flow.await("review");
        flow.press(Qt::Key_Return);
        QCOMPARE(flow.closings(), 0);
        flow.awaitReady("logToJournal");
        flow.press(Qt::Key_Return);
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch(Flow::today).size(), 1u);
    }

    // A draft outlives a restart together with the day it was meant for. The review comes up by
    // itself after the restart, and what it logs goes to that earlier day.
    void theNextStartAsksAboutIt()
    {
        Stage stage;
        stage.open();
        // The chosen day has to differ from today; otherwise the two checks at the end couldn't
        // tell the day of the draft from the day of the restart.
        stage.health().setSelectedDate(Stage::today.addDays(-1));
        for (const char *button : {"plus", "describeFood"})
            stage.click(button);
        stage.await("description");
        stage.type("an apple");
        stage.click("continue");
        stage.await("review");
        stage.restart();
        stage.click("review/logToJournal");
        stage.awaitEnd("review");
        QCOMPARE(stage.diary().foods(Stage::today.addDays(-1))->size(), 1u);
        QVERIFY(stage.diary().foods(Stage::today)->empty());
    }

    // What was left from another day, with the way to add to it.
    void reviewAlone()
    {
        Flow flow(reviewed, "description");
        describe(flow, "2 eggs");
        flow.await("review");
        // The second begin opens the review on its own, with the draft that the first flow left.
        // The apple then makes two rows.
        flow.begin("DraftReview", "review");
        QVERIFY(flow.reads("2 eggs"));
        flow.click("review/addFood");
        flow.click("describeFood");
        flow.await("description");
        describe(flow, "an apple");
        flow.awaitEnd("description");
        QTRY_COMPARE(flow.count("draft"), 2);
    }

    void straightToItsMeal()
    {
        // Months count from 0 in a JavaScript Date, so this is 16 June 2026. The flow skips the
        // review, closes by itself and leaves no draft behind.
        Flow flow(
            "StraightToMeal; mealType: 1; day: new Date(2026, 5, 16); method: AddFoodMethod.DescribeFood",
            "description");
        describe(flow, "200 g of rice");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().size(), 1u);
        // The 200 g come to 260 calories, which is 130 for 100 g. The total is a floating-point
        // product, so it is rounded before the exact comparison.
        QCOMPARE(std::round(flow.lunch().front().totalCalories()), 260.);
        QTRY_VERIFY(flow.reads("200 g of rice (cooked)"));
        QVERIFY(flow.reads("260 Cal"));
        QVERIFY(flow.drafts().drafts()->empty());
    }

    // By Nomivo itself, where a service for photos is set up
    void wordsAreUnderstoodWithoutTheService_data()
    {
        // An empty trouble stands for a service that can't be reached at all; the others are what
        // a running service does with its first request.
        QTest::addColumn<std::optional<Disturbances::Disturbance>>("trouble");
        QTest::addColumn<QString>("words");
        QTest::addColumn<QString>("says");
        using Trouble = Disturbances::Disturbance;
        const auto answer = [](const char *text) { return Trouble{.instead = BackendAnswer{200, text}}; };
        const auto row = [](const char *name, const std::optional<Trouble> &trouble, const char *words,
                            const char *says) {
            QTest::newRow(name) << trouble << QString::fromUtf8(words) << QString::fromUtf8(says);
        };
        row("away", std::nullopt, "an apple", "Apple");
        // This request never gets an answer, so only the end of the patience set in the test lets
        // the words be understood locally.
        row("silent", Trouble{.silent = true}, "an apple", "Apple");
        // A failure without an errorKey counts as "can't do words", and the text is then looked up
        // without the service.
        row("knows only photos", answer(R"({"result":{"success":false}})"), "an apple", "Apple");
        // The pear has a serving but no calories, so it can't be used. The apple that was typed is
        // found instead, not the pear.
        row("without its calories",
            answer(R"({"result":{"success":true,"food":{"food_id":"1","food_name":"Pear","food_type":"",
                      "servings":{"serving":[{"fat":"1"}]}}}})"),
            "an apple", "Apple");
        row("nobody knows", answer(R"({"result":{"success":false}})"), "my car",
            "No food found in your text");
        // With an errorKey the failure is taken as the service's own verdict. The message is
        // therefore "No answer this time", although the same words give "No food found in your
        // text" in the row before.
        row("has its reason", answer(R"({"result":{"success":false,"errorKey":"busy"}})"), "my car",
            "No answer this time");
    }
    void wordsAreUnderstoodWithoutTheService()
    {
        QFETCH(const std::optional<Disturbances::Disturbance>, trouble);
        QFETCH(const QString, words);
        QFETCH(const QString, says);
        LocalBackend service({});
        if (trouble)
            service.disturbances().add(path, *trouble);
        // Rows with trouble talk to the second backend, and the row without goes to a local port
        // where no service is started. The address is set before the flow exists.
        qputenv("NOMIVO_ANALYSIS_URL",
                trouble ? service.address().toString().toUtf8() + "/functions/" : "http://127.0.0.1:9/");
        // QVERIFY and QCOMPARE leave the function when they fail. The guard clears the address
        // even then, so that later tests don't talk to a service that is gone.
        const auto forget = qScopeGuard([] { qunsetenv("NOMIVO_ANALYSIS_URL"); });
        Flow flow(reviewed, "description");
        // Cut short so that the silent row gives up well within the time that QTRY_VERIFY polls.
        NutritionInfosManager::shared().foodAnalysis.patienceForWords = std::chrono::milliseconds(200);
        describe(flow, words);
        QTRY_VERIFY(flow.reads(says));
        // The service is asked once and not again before the local lookup takes over. In the row
        // without trouble this backend isn't addressed, so it counts 0.
        QCOMPARE(service.disturbances().requests(path), trouble ? 1 : 0);
    }

    // Whatever is wrong with the answer, the screen has just two messages for it: no food in the
    // text, or no answer. Only the exact key image_not_food leads to the first.
    void failures_data()
    {
        QTest::addColumn<int>("status");
        QTest::addColumn<QByteArray>("answer");
        QTest::addColumn<QString>("says");
        QTest::newRow("error of the service") << 500 << QByteArray() << "No answer this time";
        QTest::newRow("not what was asked for") << 200 << QByteArray("<html>") << "No answer this time";
        QTest::newRow("a food that can't be read")
            << 200 << QByteArray(R"({"result":{"success":true,"food":{"food_name":"Egg"}}})")
            << "No answer this time";
        QTest::newRow("success without a food")
            << 200 << QByteArray(R"({"result":{"success":true}})") << "No answer this time";
        // The same key in capitals is unknown, so keys are compared with regard to case.
        QTest::newRow("unknown key") << 200
                                     << QByteArray(
                                            R"({"result":{"success":false,"errorKey":"IMAGE_NOT_FOOD"}})")
                                     << "No answer this time";
        QTest::newRow("no food") << 200
                                 << QByteArray(R"({"result":{"success":false,"errorKey":"image_not_food"}})")
                                 << "No food found in your text";
    }
    void failures()
    {
        QFETCH(const int, status);
        QFETCH(const QByteArray, answer);
        QFETCH(const QString, says);
        Flow flow(reviewed, "description");
        // A queued answer is used up by one request. The first try gets the fault and the second
        // one the backend's regular answer, which makes the two requests counted at the end.
        flow.backend->disturbances().add(path, {.instead = BackendAnswer{status, answer}});
        describe(flow, "2 eggs");
        flow.await("primary");
        QVERIFY(flow.reads(says));
        flow.click("primary");
        // Again at once, or from the text, which is still there.
        if (says.startsWith("No food"))
            flow.click("continue");
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
        QCOMPARE(flow.backend->disturbances().requests(path), 2);
    }

    // The backend is left undisturbed here and finds no food by itself. Escape on the message
    // returns to the text; its secondary button gives the text up for the search, and no draft
    // remains.
    void nonsense()
    {
        Flow flow(reviewed, "description");
        describe(flow, "my car is red");
        flow.await("primary");
        // Without a choice it leads back to the text.
        flow.press(Qt::Key_Escape);
        // The message has to be gone before typing goes on, so that the keys reach the text and
        // extend it.
        flow.awaitEnd("foodAnalysis");
        QVERIFY(flow.sees("description"));
        flow.type(", isn’t it"); // at once
        QVERIFY(flow.reads("my car is red, isn’t it"));
        flow.click("continue");
        flow.click("secondary");
        flow.await("searchField");
        flow.awaitEnd("describeFood");
        QVERIFY(flow.drafts().drafts()->empty());
    }

    void serviceIsKilled()
    {
        Flow flow(reviewed, "description");
        // Silence keeps the request open, so that the backend goes away in the middle of it.
        flow.backend->disturbances().add(path, {.silent = true});
        describe(flow, "2 eggs");
        // Without this wait the backend could be gone before the request arrives, and the test
        // would only show a refused connection.
        QTRY_COMPARE(flow.backend->disturbances().requests(path), 1);
        flow.backend.reset();
        flow.await("primary");
        QVERIFY(flow.reads("No answer this time"));
        // The service is still away, so this repeat has to fail with a message too, instead of
        // waiting forever.
        flow.click("primary");
        flow.await("primary");
        // The new backend has no silence queued, so the third try is answered.
        flow.backend = LocalBackend::startForThisProcess({});
        flow.click("primary");
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
    }

    // Whoever doesn't wait gets nothing, even when the answer is on its way already.
    void cancelled_data()
    {
        QTest::addColumn<QByteArray>("behavior");
        QTest::addColumn<QString>("way");
        QTest::newRow("back") << QByteArray(reviewed) << "back";
        QTest::newRow("close") << QByteArray(reviewed) << "close";
        QTest::newRow("close, straight to a meal")
            << QByteArray("StraightToMeal; mealType: 1; day: new Date(2026, 5, 16); method: "
                          "AddFoodMethod.DescribeFood")
            << "close";
    }
    void cancelled()
    {
        QFETCH(const QByteArray, behavior);
        QFETCH(const QString, way);
        Flow flow(behavior, "description");
        // Holds the answer back until finish(), so that it can be let go after the question has
        // been given up.
        QPromise<void> answer;
        flow.backend->disturbances().add(path, {.until = answer.future()});
        describe(flow, "2 eggs");
        flow.await("foodAnalysis");
        // The first Escape ends only the analysis. The row "back" stops at the text, while the
        // "close" rows leave the whole flow.
        flow.press(Qt::Key_Escape);
        flow.awaitEnd("foodAnalysis");
        if (way == "close") {
            // The text is given up only after a question.
            flow.press(Qt::Key_Escape);
            flow.click("popupDismiss");
            flow.awaitEnd("popupDismiss");
            QVERIFY(flow.reads("2 eggs"));
            flow.click("describeFood/close");
            flow.click("popupConfirm");
            QTRY_COMPARE(flow.closings(), 1);
        }
        answer.finish();
        // A later question is answered after the one that was given up.
        flow.begin(reviewed, "description");
        // If the abandoned eggs still came through, there would be two drafts instead of one. In
        // the row that goes straight to a meal they would skip the drafts, which is why the lunch
        // is checked as well.
        describe(flow, "an apple");
        flow.await("review");
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
        QVERIFY(flow.lunch().empty());
    }
};

QTEST_MAIN(tst_DescribeFood)
#include "tst_DescribeFood.moc"

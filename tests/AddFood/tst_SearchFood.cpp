/*
 * Drives the food search by clicks, keys and wheel, then checks what the window shows, what lands
 * in the diary, which drafts remain and which events were sent. Nearly all tests work through a
 * Flow of their own; the one that restarts the app uses a Stage. The search answers
 * asynchronously, so tests await an item or poll with QTRY before the next input, and absence is
 * checked once something else has shown that the step is over. Where timing matters, the backend's
 * disturbances hold the answers back or keep them silent.
 */
#include "Flow.h"

#include "AddFood/Search/SearchFoodViewModel.h"

#include <QPromise>
#include <QTest>

// People who look for a food, over the real food database.
class tst_SearchFood : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void findsAFoodAndLogsIt()
    {
        Flow flow;
        flow.type("banana");
        flow.click("searchResults/select");
        flow.choose("2");
        // A double click must log the food once: one closing and one food at lunch.
        flow.doubleClick("addSelected");
        QTRY_COMPARE(flow.closings(), 1);

        const auto lunch = flow.lunch();
        QCOMPARE(lunch.size(), 1u);
        QVERIFY(lunch.front().name.startsWith("Banana"));
        QCOMPARE(lunch.front().servingMultiplier, 2);
        // The meal is fetched for the day before today, so the food must have been logged to that
        // day. Its total has to equal the one food's calories, and the bound of 50 keeps two zeros
        // from passing as equal.
        const Meal total = Meal::fetch(MealType::lunch, Stage::today.addDays(-1)).value().value();
        QCOMPARE(total.calories, lunch.front().totalCalories());
        QVERIFY(total.calories > 50);
        QVERIFY(flow.events().contains(R"(add to meal {"origin":"search"})"));
        QVERIFY(flow.events().contains(
            R"(log food {"method":"search food","nb items in meal":1,"origin":"home"})"));
    }

    // With this argument a further step, logToJournal, stands between adding and logging, while a
    // plain Flow closes right after addSelected. Here the foods are looked up under today.
    void worksByKeyboardAlone()
    {
        Flow flow("ResultConfirmation");
        // Down waits until what was typed is found.
        flow.type("orange juice");
        flow.press(Qt::Key_Down);
        flow.await("searchResults/foodRow");
        flow.press(Qt::Key_Space);
        flow.choose("3");
        flow.await("chosenFood");
        // Wherever the keyboard is, letters begin the next search. Return picks what they find, also when it
        // stands there already, and adds only once no word is waiting.
        flow.type("milk");
        // Rows of the former search may still be listed, so the text is awaited and not just a
        // row.
        QTRY_VERIFY(flow.text("searchResults").contains("Whole milk"));
        flow.press(Qt::Key_Return);
        // A fraction typed with a comma has to be accepted as an amount, or the second food would
        // not be chosen.
        flow.choose("1,5");
        QTRY_COMPARE(flow.count("chosenFood"), 2);
        flow.press(Qt::Key_Return);
        // The second Return is meant for this button, so it has to be ready first.
        flow.awaitReady("logToJournal");
        flow.press(Qt::Key_Return);
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch(Stage::today).size(), 2u);
    }

    // The check follows each of the eight Tabs, because a detour through the favorites that ends
    // in the results again would go unnoticed at the end.
    void tabStaysInTheResults()
    {
        Flow flow;
        flow.type("banana");
        flow.await("searchResults/foodRow");
        for (int i = 0; i < 8; ++i) {
            flow.press(Qt::Key_Tab);
            QVERIFY(!flow.sees("noFavorites"));
        }
        QVERIFY(flow.sees("searchResults/foodRow"));
    }

    void onlyThePickedRowIsTickedWhileTheListScrolls()
    {
        Flow flow;
        flow.type("chicken");
        flow.click("searchResults/select");
        flow.choose("2");
        flow.await("chosenFood");
        // Counts the rows that exist at this moment and read "Deselect", which is how a picked row
        // shows. A tick that stuck to a row now showing another food would keep the count from
        // reaching 0.
        const auto ticks = [&] {
            int found = 0;
            for (int i = 0; i < flow.count("searchResults/select"); ++i)
                found += flow.find(QStringLiteral("searchResults/select[%1]").arg(i))->property("text") ==
                         "Deselect";
            return found;
        };
        QTRY_COMPARE(ticks(), 1);
        const QPoint list = Stage::middle(flow.find("searchResults"));
        // As far as it takes: on a busy machine the list may stop halfway.
        const auto turnUntil = [&](int count, int notches) {
            // The condition itself turns the wheel, so each poll scrolls a bit further before it
            // counts again.
            return flow.awaitThat([&] {
                flow.turnWheel(list, notches);
                return ticks() == count;
            });
        };
        // Negative notches take the picked row out of sight and positive ones bring it back, where
        // it must still be ticked.
        QVERIFY(turnUntil(0, -3));
        QVERIFY(turnUntil(1, 3));
    }

    // After the details are closed, typing replaces the old word. Were it appended, the field
    // would read "butterbread".
    void aWordAfterAnotherIsANewOne()
    {
        Flow flow;
        flow.type("butter");
        flow.click("searchResults/foodRow");
        flow.await("foodDetails");
        flow.press(Qt::Key_Escape);
        flow.awaitEnd("foodDetails");
        flow.type("bread");
        QTRY_COMPARE(flow.text("searchField"), "bread");
    }

    void whatWasPickedIsNotLostByAccident()
    {
        Flow flow;
        flow.type("banana");
        flow.click("searchResults/select");
        flow.choose("2");
        flow.await("chosenFood");
        // Escape, a click near the upper edge and the close button must each ask before the picked
        // food is dropped.
        const std::function<void()> waysOut[] = {[&] { flow.press(Qt::Key_Escape); },
                                                 [&] { flow.click(QPoint(200, 2)); },
                                                 [&] { flow.click("close"); }};
        for (const auto &leave : waysOut) {
            leave();
            flow.click("popupDismiss");
            // The question has to be gone before the next way out is tried, or that input could
            // meet the old popup instead of the search.
            flow.awaitEnd("popupDismiss");
            QVERIFY(flow.sees("chosenFood"));
        }
        // Three refusals leave exactly one draft. Confirming then closes the search, logs nothing
        // and removes the draft as well.
        QCOMPARE(flow.drafts().drafts()->size(), 1u);
        flow.click(QPoint(200, 2));
        flow.click("popupConfirm");
        QTRY_COMPARE(flow.closings(), 1);
        QVERIFY(flow.lunch().empty());
        QVERIFY(flow.drafts().drafts()->empty());
    }

    void theNextStartAsksForWhatWasPicked()
    {
        Stage stage;
        stage.open();
        for (const char *button : {"lunch/addFood", "searchFood"})
            stage.click(button);
        stage.await("searchField");
        stage.type("banana");
        for (const char *button : {"searchResults/select", "confirmQuantity"})
            stage.click(button);
        stage.await("chosenFood");
        // The food is picked but not yet added when the app restarts. The review that comes up
        // must still hold it, and logging from there puts one food into today's lunch.
        stage.restart();
        stage.click("review/logToJournal");
        stage.awaitEnd("review");
        QCOMPARE(stage.diary().foods(Stage::today, MealType::lunch)->size(), 1u);
    }

    // The question also guards the review: refused after Escape, it leaves the review open for a
    // second try, and confirmed after a click outside, it drops the draft.
    void theReviewAsksToo()
    {
        Flow flow("ResultConfirmation");
        flow.type("banana");
        flow.click("searchResults/select");
        flow.choose();
        flow.click("addSelected");
        flow.await("review");
        flow.press(Qt::Key_Escape);
        flow.click("popupDismiss");
        flow.awaitEnd("popupDismiss");
        flow.click(QPoint(200, 2));
        flow.click("popupConfirm");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.drafts().drafts().value().size(), 0u);
    }

    void anAmountThatIsLeftPicksNothing()
    {
        Flow flow;
        flow.type("banana");
        // Both ways end the amount alone: the search stays open, as the second round needs its
        // select button again. Whole searches are left by a click at (200, 2), higher up.
        const std::function<void()> waysOut[] = {[&] { flow.press(Qt::Key_Escape); },
                                                 [&] { flow.click(QPoint(200, 60)); }};
        for (const auto &leave : waysOut) {
            flow.click("searchResults/select");
            flow.await("quantityEditor");
            // An amount is typed first, so that leaving has something to discard.
            flow.type("3");
            leave();
            flow.awaitEnd("quantityEditor");
            QVERIFY(!flow.sees("chosenFood"));
        }
    }

    void whatWasEatenLatelyTakesTwoClicks()
    {
        Flow flow;
        QVERIFY(flow.diary().add(Stage::food("Rye bread", 83, MealType::lunch, Stage::today.addDays(-3))));
        RMTrackedFood coffee = Stage::food("Coffee", 2, MealType::lunch, Stage::today.addDays(-3));
        coffee.measurementDescription = "piece";
        coffee.servingMultiplier = 3;
        QVERIFY(flow.diary().add(coffee));
        // The diary is filled before the search begins, so both foods can be offered as recent
        // ones.
        flow.begin();
        // A double click doesn't drop it again.
        QTest::mouseDClick(flow.window(), Qt::LeftButton, {},
                           Stage::middle(flow.await("recentFoods/select")));
        flow.click("addSelected");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().front().name, "Coffee");
        // As much as the last time.
        QCOMPARE(flow.lunch().front().amount().portionText(), "3 pieces");
    }

    // Found foods and recent ones take turns in one place.
    void whatIsShownIsPicked()
    {
        Flow flow;
        QVERIFY(flow.diary().add(Stage::food("Rye bread", 83, MealType::lunch, Stage::today.addDays(-3))));
        QVERIFY(flow.diary().add(Stage::food("Coffee", 2, MealType::lunch, Stage::today.addDays(-3))));
        flow.begin();
        // Two rounds, so that each list also has to come back after the other one has taken its
        // place.
        for (int i = 0; i < 2; ++i) {
            flow.type("banana");
            flow.await("searchResults/foodRow");
            QVERIFY2(flow.text("searchResults").contains("Banana"), qPrintable(flow.text("searchResults")));
            // Six Backspaces empty the field, as "banana" has six letters.
            flow.press(Qt::Key_Backspace, 6);
            flow.await("recentFoods/foodRow");
            QVERIFY2(flow.text("recentFoods").contains("Coffee") &&
                         !flow.text("recentFoods").contains("Banana"),
                     qPrintable(flow.text("recentFoods")));
        }
        // The pick must go to the list now in view. A click that still reached the found foods
        // would log a banana.
        flow.click("recentFoods/select");
        flow.click("addSelected");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().front().name, "Coffee");
    }

    void aServiceElsewhereIsAskedOnceForAllKeys()
    {
        LocalBackend elsewhere({});
        const char *settings[] = {"NOMIVO_FOOD_TOKEN_URL", "NOMIVO_FOOD_DATABASE_URL"};
        // The addresses are in place before Flow is created.
        for (const char *setting : settings)
            qputenv(setting, elsewhere.address().toEncoded());
        // Declared before flow, so it runs after flow is gone, and also when a failed check
        // returns early. Otherwise later tests would inherit these addresses.
        const auto forget = qScopeGuard([&] {
            for (const char *setting : settings)
                qunsetenv(setting);
        });
        Flow flow;
        // Fourteen times seven letters make 98, and 92 Backspaces leave the six of "banana". Those
        // 190 key presses may cost a single request.
        flow.type(QStringLiteral("bananas").repeated(14));
        flow.press(Qt::Key_Backspace, 92);
        flow.await("searchResults/foodRow");
        QCOMPARE(elsewhere.disturbances().requests(Flow::searchPath), 1);
    }

    // Until the answer comes, the former foods stay. Return waits for those that answer the new word.
    void returnGoesByWhatIsTyped()
    {
        Flow flow;
        flow.type("banana");
        flow.await("searchResults/foodRow");
        QPromise<void> answers;
        // Added after the first search was answered, so it holds back the answer to the longer
        // word alone.
        flow.backend->disturbances().add(Flow::searchPath, {.until = answers.future()}, 20);
        // The letters join the word already there, making "banana bread". Return is pressed while
        // the rows for "banana" are still shown, and must not pick one of those.
        flow.type(" bread");
        flow.press(Qt::Key_Return);
        QVERIFY(flow.sees("searchResults/foodRow"));
        QVERIFY(!flow.sees("quantityEditor"));
        answers.finish();
        flow.choose("2");
        QTRY_COMPARE(flow.count("chosenFood"), 1);
        QVERIFY2(flow.text("chosenFood").startsWith("Banana bread"), qPrintable(flow.text("chosenFood")));
    }

    void aSpinnerComesOnlyToWhoWaits()
    {
        Flow flow;
        QPromise<void> answers;
        flow.backend->disturbances().add(Flow::searchPath, {.until = answers.future()}, 20);
        const auto *search =
            flow.find("recentFoods")->property("viewModel").value<const SearchFoodViewModel *>();
        // Collects the pages in the order they appear. The signal may also come without a change
        // of page, so a repeat of the last one is left out.
        QList<SearchFoodViewModel::Page> pages;
        connect(search, &SearchFoodViewModel::changed, this, [&] {
            if (pages.isEmpty() || pages.constLast() != search->page())
                pages.append(search->page());
        });
        flow.type("banana");
        QTRY_COMPARE(search->page(), SearchFoodViewModel::Searching);
        answers.finish();
        flow.await("searchResults/foodRow");
        using enum SearchFoodViewModel::Page;
        // The first change still finds the page without recent foods, so the spinner does not come
        // at once. Results then follow it directly, with no empty page in between.
        QCOMPARE(pages, (QList{NoRecentFoods, Searching, Results}));
    }

    void aLateAnswerChangesNothing()
    {
        Flow flow;
        QPromise<void> answers;
        flow.backend->disturbances().add(Flow::searchPath, {.until = answers.future()}, 20);
        flow.type("salmon");
        QTRY_VERIFY(flow.searches() > 0);
        flow.press(Qt::Key_Backspace, 6);
        // Counted after the field is emptied, so that the next rise belongs to the second word.
        const int before = flow.searches();
        flow.type("xqzzk");
        QTRY_VERIFY(flow.searches() > before);
        answers.finish(); // in the order of the questions
        bool wasLate = false;
        QVERIFY(flow.awaitThat([&] {
            // Looked at on each poll and remembered, because salmon rows that flash up and vanish
            // again would be missed by a check at the end.
            wasLate = wasLate || flow.sees("searchResults/foodRow");
            return flow.sees("nothingFound");
        }));
        QVERIFY(!wasLate);
    }

    void saysWhenTheSearchIsAway()
    {
        Flow flow;
        flow.backend->disturbances().add(Flow::searchPath, {.silent = true}, 20);
        flow.type("apple");
        QTRY_VERIFY(flow.searches() > 0);
        // The search is under way and unanswered when its service goes away. That must read as a
        // failure and not as "nothing found", and the word has to stay.
        flow.backend.reset();
        flow.await("searchFailed");
        QVERIFY(!flow.sees("nothingFound"));
        QCOMPARE(flow.text("searchField"), "apple");

        // The new backend has no disturbances set, so the button can repeat the search for the
        // word still in the field.
        flow.backend = LocalBackend::startForThisProcess({});
        flow.click("searchFailed/emptyStateButton");
        flow.await("searchResults/foodRow");
        QVERIFY(!flow.sees("searchFailed"));
    }

    void staysOpenWhenNothingWasWritten()
    {
        Flow flow;
        flow.type("banana");
        flow.click("searchResults/select");
        flow.choose();
        // The trigger makes SQLite refuse each insert into this table, so the write fails while
        // the rest of the database keeps working.
        QVERIFY(flow.data().personal().execute("CREATE TRIGGER full BEFORE INSERT ON RMTrackedFood "
                                               "BEGIN SELECT RAISE(ABORT, 'full'); END"));
        flow.click("addSelected");
        QTRY_VERIFY(flow.reads("This couldn’t be saved. Please try again."));
        QVERIFY(!flow.events().last().startsWith("log food"));

        // Nothing is picked anew: the second try must find the same food still chosen, log it once
        // and then clear the draft.
        QVERIFY(flow.data().personal().execute("DROP TRIGGER full"));
        flow.click("addSelected");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().size(), 1u);
        QVERIFY(flow.drafts().drafts()->empty());
    }
};

QTEST_MAIN(tst_SearchFood)
#include "tst_SearchFood.moc"

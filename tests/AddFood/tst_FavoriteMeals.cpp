/*
 * Names, changes, logs and removes favourite meals through the screens. The question for a name is
 * tested alone, in a small QML scene that writes down what it hears; the other tests put a
 * favourite into the diary, begin a flow and open the second tab of the search. That order matters
 * where a test calls upsert() before begin(), so that the list has something to show. Changes made
 * in the screens are then read back from the diary.
 */
#include "Flow.h"

#include <QTest>

// Favourite meals: naming one, and finding it again.
class tst_FavoriteMeals : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // Spaces around a name are dropped, an untouched field gives the initial name, and closing
    // reports a cancellation and no name.
    void aNameOrNothing_data()
    {
        QTest::addColumn<QString>("typed");
        QTest::addColumn<bool>("confirms");
        QTest::addColumn<QString>("heard");
        QTest::newRow("confirmed") << "  Sunday brunch " << true << "confirmed Sunday brunch";
        QTest::newRow("the name it came with") << QString() << true << "confirmed Lunch";
        QTest::newRow("closed") << "Brunch" << false << "cancelled";
    }
    // Runs twice on the same question. Opening clears what was heard, so the second round passes
    // only if nothing is left over from the first, neither the typed name nor its state.
    void aNameOrNothing()
    {
        QFETCH(QString, typed);
        QFETCH(bool, confirms);
        Stage stage;
        stage.show(nameQuestion);
        // Each time it opens, it asks anew.
        for (int time = 0; time < 2; ++time) {
            stage.click("open");
            stage.await("mealName");
            stage.type(typed);
            stage.press(Qt::Key_Escape); // would lose what was typed
            if (confirms) {
                // It stays until the name is stored.
                stage.root()->setProperty("isFull", true);
                // While isFull is set, store returns false and notes nothing. The second Return is
                // then the only one that is heard.
                stage.press(Qt::Key_Return);
                QVERIFY(stage.sees("mealName"));
                stage.root()->setProperty("isFull", false);
                stage.press(Qt::Key_Return);
            } else {
                stage.click("close");
            }
            stage.awaitEnd("mealName");
            QTEST(stage.root()->property("heard").toString(), "heard");
        }
    }

    // Neither the disabled button nor Return lets the spaces through. Were they confirmed, heard
    // would begin with that confirmation, since the scene appends to it. The name typed after them
    // comes out without them.
    void spacesAreNoName()
    {
        Stage stage;
        stage.show(nameQuestion);
        stage.click("open");
        stage.await("mealName");
        stage.type("   ");
        QVERIFY(!stage.find("confirmName")->isEnabled());
        stage.press(Qt::Key_Return);
        stage.type("Soup");
        stage.press(Qt::Key_Return);
        QTRY_COMPARE(stage.root()->property("heard").toString(), "confirmed Soup");
    }

    // Two foods of 100 calories each, not stored yet; callers do that with upsert(). Qt Test runs
    // only slots that return void, so this one isn't taken for a test.
    static RMFavoriteMeal brunch()
    {
        RMFavoriteMeal meal;
        meal.name = QStringLiteral("Brunch");
        for (const char *name : {"Banana", "Greek yogurt"}) {
            RMFavoriteFood food;
            food.name = QString::fromLatin1(name);
            food.foodId = food.name;
            food.calories = 100;
            food.measurementDescription = QStringLiteral("piece");
            meal.favoriteFoods.append(food);
        }
        return meal;
    }

    // Changes in the favourite are stored at once: the amount 3 turns 100 calories into 300.
    // Removing the last food removes the favourite itself and closes its view.
    void foodsOfAFavorite()
    {
        Flow flow;
        QVERIFY(flow.diary().upsert(brunch()));
        flow.begin();
        flow.click("searchTabs/segment[1]");
        flow.click("favorites/foodRow");
        flow.click("favoriteMeal/favoriteFood");
        flow.choose("3");
        QTRY_COMPARE(flow.diary().allFavoriteMeals().first().favoriteFoods.first().totalCalories(), 300.);
        // The menu without an index belongs to the meal and index 1 to its first food. After the
        // first removal the remaining food moves up, so the same index is used again.
        flow.click("favoriteMeal/more[1]");
        flow.click("removeFood");
        QTRY_COMPARE(flow.diary().allFavoriteMeals().first().favoriteFoods.size(), 1);
        // Without a food there is no meal.
        flow.click("favoriteMeal/more[1]");
        flow.click("removeFood");
        flow.awaitEnd("favoriteMeal");
        QVERIFY(flow.diary().allFavoriteMeals().isEmpty());
    }

    // The favourite is picked first and changed afterwards. The 300 calories in the lunch show
    // that what is logged is the amount at the end, not the 100 at the time of the pick.
    void whatIsPickedFollowsItsFavorite()
    {
        Flow flow;
        QVERIFY(flow.diary().upsert(brunch()));
        flow.begin();
        flow.click("searchTabs/segment[1]");
        flow.click("favorites/select");
        flow.click("favorites/foodRow");
        flow.click("favoriteMeal/more[1]");
        flow.click("setQuantity");
        flow.choose("3");
        flow.click("favoriteMeal/close");
        flow.click("addSelected");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().front().totalCalories(), 300);
    }

    // The meal of the hour is for foods that have none.
    void keepsItsMeal()
    {
        Flow flow("ResultConfirmation");
        QVERIFY(flow.diary().upsert(brunch())); // a breakfast
        // Begins anew because the favourite was stored only after the flow had been built.
        flow.begin("ResultConfirmation");
        flow.click("searchTabs/segment[1]");
        flow.click("favorites/select");
        flow.click("addSelected");
        flow.await("review");
        const auto drafts = flow.drafts().drafts();
        for (const RMDraftedFood &food : *drafts)
            QCOMPARE(food.mealType, MealType::breakfast);
    }

    // Its row takes it off again, and doesn't add a second one.
    void oneFoodInAnotherAmount()
    {
        // Without a name and with a single food, the favourite opens the details of that food
        // instead of a view of the meal.
        Flow flow;
        RMFavoriteMeal banana = brunch();
        banana.name.clear();
        banana.favoriteFoods.removeLast();
        QVERIFY(flow.diary().upsert(banana));
        flow.begin();
        flow.click("searchTabs/segment[1]");
        flow.click("favorites/foodRow");
        // One step up and adding selects two bananas. The first click on the row takes them off,
        // and the second selects the favourite as it is stored: one food with 100 calories, not
        // 200 and not two entries.
        flow.click("foodDetails/more");
        flow.click("foodDetails/addFood");
        flow.awaitEnd("foodDetails");
        flow.click("favorites/select");
        flow.click("favorites/select");
        flow.click("addSelected");
        QTRY_COMPARE(flow.closings(), 1);
        QCOMPARE(flow.lunch().size(), 1u);
        QCOMPARE(flow.lunch().front().totalCalories(), 100);
    }

    // Logging two foods together offers to keep them as a favourite. Once that is done, logging
    // the same two again must not bring the offer back.
    void offeredOnce()
    {
        Stage stage;
        // Eight days back, so the foods show up among the recent ones while today's lunch is still
        // empty.
        for (const char *name : {"Soup", "Rye bread"})
            QVERIFY(stage.diary().add(Stage::food(name, 80, MealType::lunch, Stage::today.addDays(-8))));
        stage.open();
        for (const bool isFirst : {true, false}) {
            stage.click("lunch/addFood");
            stage.click("searchFood");
            stage.click("recentFoods/select");
            stage.click("recentFoods/select[1]");
            stage.click("addSelected");
            if (isFirst) {
                stage.click("nameFavorite");
                stage.await("mealName");
                stage.press(Qt::Key_Return);
                stage.awaitEnd("favoritesPopup");
                QCOMPARE(stage.diary().allFavoriteMeals().first().favoriteFoods.size(), 2);
            }
        }
        // In the second round nothing waits for the popup, so the search has to close first;
        // looking earlier could miss an offer that is still to come.
        stage.awaitEnd("searchField");
        QVERIFY(!stage.sees("favoritesPopup"));
    }

    // A favourite from its first view to its end. Renaming reaches both the open view and the
    // diary, logging leaves the favourite in place, and removing it brings up the empty list.
    void openedRenamedLoggedAndRemoved()
    {
        Flow flow;
        RMFavoriteMeal meal;
        meal.name = QStringLiteral("Brunch");
        for (const char *name : {"Banana", "Greek yogurt"}) {
            RMFavoriteFood food;
            food.name = QString::fromLatin1(name);
            food.foodId = food.name;
            food.calories = 100;
            food.measurementDescription = QStringLiteral("piece");
            // Differs from 1 to show that the amount is carried over: 100 calories times 1.5 are
            // the 150 of the logged food.
            food.servingMultiplier = 1.5;
            meal.favoriteFoods.append(food);
        }
        QVERIFY(flow.diary().upsert(meal));
        flow.begin();
        flow.click("searchTabs/segment[1]");
        flow.click("favorites/foodRow");
        flow.click("favoriteMeal/more");
        flow.click("rename");
        flow.await("mealName");
        flow.type("Sunday");
        flow.press(Qt::Key_Return);
        flow.awaitEnd("mealName");
        QTRY_VERIFY(flow.text("favoriteMeal").contains("Sunday"));
        QCOMPARE(flow.diary().allFavoriteMeals().first().name, "Sunday");

        // This only selects the foods of the meal; addSelected is what writes them to the diary.
        flow.click("addMeal");
        flow.click("addSelected");
        QTRY_COMPARE(flow.closings(), 1);
        const auto lunch = flow.lunch();
        QCOMPARE(lunch.size(), 2u);
        QCOMPARE(lunch.back().totalCalories(), 150);

        flow.begin();
        flow.click("searchTabs/segment[1]");
        flow.click("favorites/foodRow");
        flow.click("favoriteMeal/more");
        flow.click("remove");
        flow.awaitEnd("favoriteMeal");
        flow.await("noFavorites");
        QVERIFY(flow.diary().allFavoriteMeals().isEmpty());
    }

private:
    // Stands in for the screen around the question. The result of store decides whether the
    // question may close, and heard is appended to rather than set, so a name confirmed twice
    // would show up as a longer text.
    static constexpr auto nameQuestion = R"(import Nomivo.AddFood
        Item {
            id: root
            property string heard
            property bool isFull: false
            Button { objectName: "open"; onClicked: { root.heard = ""; question.open() } }
            AddFavoriteMealView {
                id: question
                initialName: "Lunch"
                store: name => {
                    if (!root.isFull)
                        root.heard += "confirmed " + name
                    return !root.isFull
                }
                onCancelled: root.heard += "cancelled"
            }
        })";
};

QTEST_MAIN(tst_FavoriteMeals)
#include "tst_FavoriteMeals.moc"

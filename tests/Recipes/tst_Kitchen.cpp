/*
 * Drives the real window as a person would, from finding a recipe or a planned meal to logging it,
 * liking it and moving it to another meal. Items are reached by object name, with a slash for one
 * inside another and a number in brackets for one of several alike. What happens on the screen is
 * then compared with the diary, the favourites, the settings or the recorded events. Sheets must
 * be awaited until they are gone before the page beneath is used.
 */
#include "tests/Stage/Stage.h"

#include "Managers/MealsService.h"

#include "TovuKoviKit/Units/Units.h"

#include <QTest>

// A recipe on its way to the table, on the screens that a person uses.
class tst_Kitchen : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void ingredientsStandBesideTheStepsWhereThereIsRoom()
    {
        Stage stage;
        stage.open({1400, 900});
        stage.click("recipesTab");
        stage.click("dailyRecipe");
        stage.await("recipe");
        // Positions are mapped to the scene, since the compared items may have different parents
        // and their own coordinates would say nothing about each other.
        const auto place = [&stage](const char *name) {
            const QQuickItem *item = stage.await(name);
            return item->mapRectToScene(item->boundingRect());
        };
        QTRY_VERIFY(place("step").left() > place("ingredient").right());
        QVERIFY(place("step").top() < place("ingredient").top());
        // The open page follows its window.
        stage.window()->resize(393, 852);
        // The layout needs a moment after resizing, so this check is repeated until it holds; the
        // one after it then finds the new layout in place.
        QTRY_VERIFY(place("step").top() > place("ingredient").bottom());
        QVERIFY(place("logDish").bottom() < place("ingredient").top());
    }

    void isFoundCookedLoggedAndLiked()
    {
        Stage stage;
        stage.open();
        stage.click("recipesTab");
        stage.await("dailyRecipe");

        // By filter and word
        stage.click("openFilters");
        stage.click("recipeFilters/filter[1]"); // starters
        // The button's text is awaited first, so the filter has taken effect before the sheet is
        // closed.
        QTRY_VERIFY(stage.text("showRecipes").startsWith("Show "));
        stage.click("showRecipes");
        stage.awaitEnd("recipeFilters");
        stage.click("searchField");
        stage.type("gazpacho");
        QTRY_COMPARE(stage.count("recipeResult"), 1);
        QVERIFY(stage.text("recipeResult").contains("Tomato gazpacho"));

        // For three
        stage.click("recipeResult");
        stage.await("recipe");
        const QString forOne = stage.text("ingredient");
        // An empty QString equals a null one, so this asks for a second step that has words.
        QVERIFY(stage.text("step[1]") != QString());
        stage.click("morePortions");
        stage.click("morePortions");
        // One portion and two clicks make three. The amount of the first ingredient must change
        // along with it.
        QTRY_COMPARE(stage.text("portions"), "3 servings");
        QVERIFY(stage.text("ingredient") != forOne);

        // Logged for lunch, liked
        stage.click("logDish");
        stage.click("foodDetails/addFood");
        stage.awaitEnd("foodDetails");
        stage.click("recipe/favorite");
        stage.click("recipe/close");
        stage.awaitEnd("recipe");
        // The recipe counts as a "meal" in the event, with the page it was liked on as origin.
        QVERIFY(stage.events().contains(R"(add to favorite {"origin":"recipe","type":"meal"})"));

        // Moved to dinner in the meal's recap
        stage.click("homeTab");
        QTRY_VERIFY(stage.text("lunch").contains("Tomato gazpacho"));
        stage.click("lunch");
        stage.click("mealRecap/more");
        stage.click("moveToMeal");
        stage.click("to-dinner");
        // The diary is asked before the recap closes, so the move is stored at once and not on
        // closing.
        QTRY_COMPARE(stage.diary().foods(Stage::today, MealType::dinner)->size(), 1u);
        stage.click("mealRecap/close");
        stage.awaitEnd("mealRecap");
        QTRY_VERIFY(stage.text("dinner").contains("Tomato gazpacho"));

        stage.click("recipesTab");
        stage.click("favoriteRecipes");
        QTRY_COMPARE(stage.count("favoriteRecipe"), 1);
        QVERIFY(stage.text("favoriteRecipe").contains("Tomato gazpacho"));

        // Both are there tomorrow.
        stage.restart();
        QTRY_VERIFY(stage.text("dinner").contains("Tomato gazpacho"));
        stage.click("recipesTab");
        stage.click("favoriteRecipes");
        stage.click("favoriteRecipe");
        stage.click("recipe/favorite");
        stage.click("recipe/close");
        // The same button that liked the recipe takes it back, and the list beneath follows
        // without being opened again.
        QTRY_COMPARE(stage.count("favoriteRecipe"), 0);
    }

    void tabLeadsFromTheWeekToTheChosenDay()
    {
        Stage stage;
        stage.open({1100, 760}, "nomivo://program");
        stage.click("weekdays/tab[3]");
        // The focus is put on the last of the seven weekdays, so the next Tab has to leave them
        // and enter the plan.
        stage.await("weekdays/tab[6]")->forceActiveFocus();
        stage.press(Qt::Key_Tab);
        const QQuickItem *meal = stage.window()->activeFocusItem();
        QCOMPARE(meal->objectName(), "plannedMeal");
        const auto *plan = stage.await("mealPlan")->property("flickable").value<QQuickItem *>();
        // The first of the chosen day, which stands above
        QVERIFY(meal->mapToItem(plan, QPointF()).y() < 100);
    }

    void aPlannedMealIsOpenedFromALinkAndLogged()
    {
        Stage stage;
        stage.open({393, 852}, "nomivo://program");
        const auto *plan = stage.await("mealPlan")->property("flickable").value<QQuickItem *>();
        QTRY_VERIFY(stage.count("plannedDay") > 0);
        QVERIFY(plan->property("atYBeginning").toBool());
        stage.click("plannedDay/plannedMeal[1]"); // lunch
        stage.await("meal");
        QCOMPARE(stage.text("meal/heading"), "Lunch");

        stage.click("meal/mealRecipe");
        stage.await("recipe");
        // Escape closes just the recipe on top; the meal beneath stays open and is used next.
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("recipe");

        stage.click("meal/logDish");
        stage.click("logMeal/quantity");
        stage.await("quantityWheel")->forceActiveFocus();
        stage.press(Qt::Key_Down, 4);
        QTRY_COMPARE(stage.text("logMeal/quantity"), "2 servings");
        // Read before adding, since the sheet is gone afterwards. It is compared below with what
        // the diary holds.
        const QString total = stage.await("logMeal")->property("subtitle").toString();
        stage.click("addMeal");
        stage.awaitEnd("logMeal");
        const auto lunch = *stage.diary().foods(Stage::today, MealType::lunch);
        QCOMPARE(lunch.size(), 3u);
        double energy = 0;
        for (const RMTrackedFood &food : lunch) {
            QCOMPARE(food.servingMultiplier, 2.0);
            // Calories are kept for one serving, so each dish counts twice here. Dishes of 100,
            // 200 and 300 would make 1200.
            energy += food.calories * food.servingMultiplier;
        }
        QCOMPARE(total, Units::energyMeasurementText(energy));

        // All its dishes are favourites at once, and again none.
        stage.click("meal/favorite");
        QTRY_COMPARE(MealsService::shared().favoriteRecipes().size(), 3);
        stage.click("meal/favorite");
        QTRY_COMPARE(MealsService::shared().favoriteRecipes().size(), 0);
        stage.click("meal/close");
        stage.awaitEnd("meal");

        // A breakfast is one at noon, too.
        stage.click("plannedDay/plannedMeal");
        stage.click("logDish");
        stage.click("foodDetails/addFood");
        stage.awaitEnd("foodDetails");
        QCOMPARE(stage.diary().foods(Stage::today, MealType::breakfast)->size(), 1u);
        stage.click("recipe/close");
        stage.awaitEnd("recipe");

        // Another program, other meals
        const QString before = stage.text("plannedDay");
        stage.click("changeProgram");
        stage.click("programs/program[1]");
        stage.awaitEnd("programs");
        QVERIFY(stage.text("currentProgram").contains("Sport"));
        // The plan is made anew after the program changes, so its text is awaited while the
        // setting can be checked directly.
        QTRY_VERIFY(stage.text("plannedDay") != before);
        QCOMPARE(stage.user().userSettings().foodProgram, int(FoodProgram::sport));
        QVERIFY(stage.events().contains(R"(start program {"program name":"sport"})"));
    }
};

QTEST_MAIN(tst_Kitchen)
#include "tst_Kitchen.moc"

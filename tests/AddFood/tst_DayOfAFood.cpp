#include "tests/Stage/Stage.h"

#include <QTest>
#include <cmath>

// One food on its way through a day, on the screens that a person uses: logged, changed, moved, liked,
// removed and logged again. After each step home, the diary and the day's totals say the same, and so they do
// after a restart.
class tst_DayOfAFood : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void isTheSameEverywhere()
    {
        Stage stage;
        stage.open();
        stage.click("lunch/addFood");
        stage.click("searchFood");
        stage.await("searchField");
        stage.type("banana");
        stage.click("searchResults/select");
        stage.click("confirmQuantity");
        stage.click("addSelected");
        QTRY_COMPARE(eaten(MealType::lunch), 105);
        QTRY_VERIFY(stage.text("lunch").contains("105 Cal"));

        stage.click("lunch/more");
        stage.click("setQuantity");
        stage.click("foodDetails/more");
        stage.click("foodDetails/addFood");
        QTRY_COMPARE(eaten(MealType::lunch), 210);
        QTRY_VERIFY(stage.text("lunch").contains("210 Cal"));
        stage.awaitEnd("foodDetails");

        stage.click("lunch/more");
        stage.click("saveAsFavorite");
        QTRY_COMPARE(stage.diary().favoriteMealsCount(), 1);

        stage.click("lunch/more");
        stage.click("moveToMeal");
        stage.click("to-dinner");
        QTRY_COMPARE(eaten(MealType::dinner), 210);
        QCOMPARE(eaten(MealType::lunch), 0);
        QTRY_VERIFY(stage.text("dinner").contains("210 Cal"));

        stage.click("dinner/more");
        stage.click("remove");
        QTRY_COMPARE(eaten(MealType::dinner), 0);
        QTRY_VERIFY(!stage.text("dinner").contains("210 Cal"));

        stage.click("lunch/addFood");
        stage.click("searchFood");
        stage.click("searchTabs/segment[1]");
        stage.click("favorites/select");
        stage.click("addSelected");
        QTRY_COMPARE(eaten(MealType::lunch), 210);
        stage.restart();
        QCOMPARE(eaten(MealType::lunch), 210);
        QTRY_VERIFY(stage.text("lunch").contains("210 Cal"));
    }

private:
    // What the meal's total says; -1 when the diary says something else.
    static int eaten(MealType meal)
    {
        double sum = 0;
        const auto foods = TrackedFoodManager::shared().foods(Stage::today, meal).value();
        for (const RMTrackedFood &food : foods)
            sum += food.totalCalories();
        const double total = Meal::fetch(meal, Stage::today).value().value_or(Meal()).calories;
        return qFuzzyCompare(1 + sum, 1 + total) ? int(std::round(sum)) : -1;
    }
};

QTEST_MAIN(tst_DayOfAFood)
#include "tst_DayOfAFood.moc"

/*
 * Drives the view model of a food row and checks what arrives in the diary of the stage. toggle()
 * adds the item that was set or takes it away again, for a single food and for a favorite meal of
 * several foods.
 */
#include "tests/Stage/Stage.h"
#include "tools/gallery/exhibits/FoodInfoCellViewModel.h"

#include "Managers/TrackedFoodManager.h"

#include <QTest>

class tst_FoodInfoCell : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void aRowAddsChangesAndTakesAway()
    {
        Stage stage;
        FoodInfoCellViewModel row;
        row.setProperty("day", Stage::today);
        row.setProperty("mealType", int(MealType::dinner));
        row.setItem(QVariant::fromValue(Stage::food("Soup", 150)));
        row.toggle();
        QVERIFY(row.isAdded());
        // Three steps down leave a quarter of a serving; the fourth takes the food out instead of
        // storing zero.
        row.changeQuantity(-3);
        QCOMPARE(stage.diary().foods(Stage::today, MealType::dinner)->front().servingMultiplier, 0.25);
        row.changeQuantity(-1);
        QVERIFY(!row.isAdded());
        QVERIFY(stage.diary().foods(Stage::today)->empty());

        RMFavoriteMeal favorite;
        favorite.name = QStringLiteral("Sunday");
        for (const char *name : {"Soup", "Bread"}) {
            RMTrackedFood food = Stage::food(QLatin1String(name), 100);
            food.foodId = QLatin1String(name);
            favorite.favoriteFoods.append(RMFavoriteFood(food));
        }
        row.setItem(QVariant::fromValue(favorite));
        row.toggle();
        QVERIFY(row.isAdded());
        // The meal arrives as two separate foods, and one more toggle takes both away.
        QCOMPARE(stage.diary().foods(Stage::today, MealType::dinner)->size(), 2u);
        row.toggle();
        QVERIFY(stage.diary().foods(Stage::today)->empty());
    }
};

QTEST_MAIN(tst_FoodInfoCell)
#include "tst_FoodInfoCell.moc"

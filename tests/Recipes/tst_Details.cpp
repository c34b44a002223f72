#include "tests/Stage/Stage.h"

#include "AddFood/Cells/FoodInfoCellViewModel.h"
#include "AddFood/Details/ProductDetailsViewModel.h"
#include "AddFood/Details/QuantityWheels.h"
#include "Managers/TrackedFoodManager.h"
#include "Recipes/RecipesCoordinatorViewModel.h"
#include "Services/Recipes/RecipeCollectionsService.h"

#include <QTest>

// Foods and recipes apart from their pages.
class tst_Details : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void aRecipeThatDoesNotComeIsToldAndAnotherOneOpens()
    {
        Stage stage;
        RecipesCoordinatorViewModel coordinator;
        coordinator.showRecipe(99'999, QStringLiteral("home"));
        coordinator.showRecipe(101, QStringLiteral("home")); // while the first is on its way
        QTRY_VERIFY(stage.events().contains(
            R"(recipes load failed {"error code":404,"source screen":"recipe detail"})"));
        QVERIFY(!coordinator.sheet().isValid());
        coordinator.showRecipe(101, QStringLiteral("home"));
        QTRY_VERIFY(coordinator.sheet().isValid());
    }

    void theWheelsStandOnWhatIsNearest()
    {
        Stage stage;
        Food food;
        food.name = QStringLiteral("Rice");
        FoodServing grams;
        grams.measurementDescription = QStringLiteral("g");
        grams.servingAmount = 100;
        FoodServing cup;
        cup.measurementDescription = QStringLiteral("cup");
        cup.servingAmount = 158;
        food.servings = {grams, cup};
        ProductDetailsViewModel details;
        details.setFoods(QList<Food>{food});
        QuantityWheels wheels;
        wheels.setDetails(&details);

        details.applyQuantityEdit(QVariant::fromValue(grams), 137);
        QCOMPARE(wheels.quantities().at(wheels.quantityPlace()), "135");
        QCOMPARE(details.quantity(), 137.0); // the wheel changes nothing by standing there
        wheels.pickServing(1);
        QCOMPARE(details.quantity(), 1.0);
        QCOMPARE(wheels.quantities().at(wheels.quantityPlace()), "1");
        wheels.pickQuantity(6);
        QCOMPARE(details.multiplier(), 1.5);
        wheels.pickQuantity(0);
        QVERIFY(!details.isSomething());
    }

    void aRowAddsChangesAndTakesAway()
    {
        Stage stage;
        FoodInfoCellViewModel row;
        row.setProperty("day", Stage::today);
        row.setProperty("mealType", int(MealType::dinner));
        row.setItem(QVariant::fromValue(Stage::food("Soup", 150)));
        row.toggle();
        QVERIFY(row.isAdded());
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
        QCOMPARE(stage.diary().foods(Stage::today, MealType::dinner)->size(), 2u);
        row.toggle();
        QVERIFY(stage.diary().foods(Stage::today)->empty());
    }
};

QTEST_MAIN(tst_Details)
#include "tst_Details.moc"

/*
 * Checks two view model parts without opening a window: how the recipes coordinator handles a
 * recipe that can't be loaded, and how the quantity wheels follow the details of a food. The
 * wheels read from and write to the ProductDetailsViewModel they are given, which is declared
 * before them and so outlives them.
 */
#include "tests/Stage/Stage.h"

#include "AddFood/Details/ProductDetailsViewModel.h"
#include "AddFood/Details/QuantityWheels.h"
#include "Managers/TrackedFoodManager.h"
#include "Services/Recipes/RecipeCollectionsService.h"
#include "Views/Recipes/RecipesCoordinatorViewModel.h"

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
        // The second call came while the first was loading, and it must not have opened anything
        // by the time the failure is told. Asking again afterwards works, so a failure doesn't
        // block the coordinator.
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
        // The order counts: pickServing(1) below means the cup.
        food.servings = {grams, cup};
        ProductDetailsViewModel details;
        details.setFoods(QList<Food>{food});
        QuantityWheels wheels;
        wheels.setDetails(&details);

        details.applyQuantityEdit(QVariant::fromValue(grams), 137);
        // The wheel has no entry for 137 g and stands on 135, while the details keep 137.
        QCOMPARE(wheels.quantities().at(wheels.quantityPlace()), "135");
        QCOMPARE(details.quantity(), 137.0); // the wheel changes nothing by standing there
        wheels.pickServing(1);
        QCOMPARE(details.quantity(), 1.0);
        QCOMPARE(wheels.quantities().at(wheels.quantityPlace()), "1");
        // Places count from 0, and place 6 is one and a half cups. Place 0 is none at all, which
        // leaves nothing to log.
        wheels.pickQuantity(6);
        QCOMPARE(details.multiplier(), 1.5);
        wheels.pickQuantity(0);
        QVERIFY(!details.isSomething());
    }
};

QTEST_MAIN(tst_Details)
#include "tst_Details.moc"

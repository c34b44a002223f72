/*
 * Checks that the screens around a logged meal and the diary beneath them stay in step. The Lunch
 * fixture stores a known meal of 552 kcal through the real view model, and each test then changes
 * it, or drafts beside it, through one or more view models. Results are read back from storage by
 * eaten(), which compares three figures before it trusts one. The view models are not handed the
 * fixture, so a Lunch has to exist before they are used. The last test makes the database
 * read-only and expects each change to fail without a trace.
 */
#include "tests/Stage/Stage.h"

#include "AddFood/Details/ProductDetailsViewModel.h"
#include "AddFood/Recap/MealRecapViewModel.h"
#include "AddFood/Review/AddFoodResultViewModel.h"
#include "AddFood/Review/EditServingViewModel.h"
#include "Managers/DraftedFoodManager.h"

#include <QTest>
#include <cmath>

namespace {

// Comparing with < against this fails for infinity and for NaN alike, so one check covers both.
constexpr double endless = std::numeric_limits<double>::infinity();

// The calories belong to the whole serving and not to one gram: 250 for a serving of 100 g means
// 2.5 kcal per gram.
FoodServing serving(const char *name, double amount, double calories)
{
    FoodServing serving;
    serving.measurementDescription = QString::fromLatin1(name);
    serving.servingUnit = ServingUnit::gram;
    serving.servingAmount = amount;
    serving.calories = calories;
    return serving;
}

// Both servings have the same density, 250 / 100 = 100 / 40 = 2.5 kcal per gram, and the 100 g
// serving comes first. Tests pick them by position, so the order matters.
Food bread()
{
    Food food;
    food.id = QStringLiteral("bread");
    food.name = QStringLiteral("Bread");
    food.subCategories = {QStringLiteral("rye bread")};
    food.servings = {serving("g", 100, 250), serving("slice", 40, 100)};
    return food;
}

// The diary in files, with a lunch of 200 g of bread and an apple.
struct Lunch : Stage
{
    // One step up from the initial 100 g gives 200 g, which is 2 x 250 = 500 kcal, and the apple's
    // 52 make 552. A failing QVERIFY would only leave the constructor and let the test go on with
    // half a meal, so qFatal ends the run instead.
    Lunch()
    {
        ProductDetailsViewModel details;
        details.setFoods({bread()});
        details.setProperty("day", today);
        details.setProperty("mealType", int(MealType::lunch));
        details.stepQuantity(1);
        if (!details.addToMeal() || !diary().add(food(QStringLiteral("Apple"), 52)))
            qFatal("no lunch");
    }

    // Calories of the meal, when diary, stored total and the day's figure agree.
    double eaten(MealType meal)
    {
        const auto sum = [](const std::vector<RMTrackedFood> &foods) {
            double calories = 0;
            for (const RMTrackedFood &food : foods)
                calories += food.totalCalories();
            return calories;
        };
        // The entries themselves are the reference; the two stored or computed figures below are
        // held against them.
        const double calories = sum(diary().foods(today, meal).value());
        // A meal that isn't stored counts as a default Meal, so an emptied meal can be compared as
        // well.
        const double total = Meal::fetch(meal, today).value().value_or(Meal()).calories;
        // Summed over all meals of the day, so moving food from lunch to dinner must leave it
        // unchanged.
        const double day = sum(diary().foods(today).value());
        // The meal's total is a double and gets a small tolerance. The day's figure is a whole
        // number, so the sum is cut down by int() before comparing.
        const bool agree = std::abs(total - calories) < 1e-6 && diary().dailyCaloriesEaten() == int(day);
        // No meal here has negative calories, so -1 makes the caller's comparison fail when the
        // figures disagree.
        return agree ? calories : -1;
    }
    RMTrackedFood entry(int index, MealType meal = MealType::lunch) const
    {
        // Read anew on each call, and by position: once an entry is moved or removed, the same
        // index means another one. An index past the end throws.
        return diary().foods(today, meal).value().at(size_t(index));
    }
    QString id(int index) const { return QString::number(entry(index).rowId); }
};

QVariant value(const FoodServing &serving)
{
    return QVariant::fromValue(serving);
}

} // namespace

class tst_LoggedMeal : public QObject
{
    Q_OBJECT
private:
    // Meal and day are set before componentComplete(), the order QML keeps when it creates an
    // object. The diary has to hold the meal by then, so callers create their Lunch first.
    static std::unique_ptr<MealRecapViewModel> recapOf(MealType meal)
    {
        auto recap = std::make_unique<MealRecapViewModel>();
        recap->setProperty("mealType", int(meal));
        recap->setProperty("day", Stage::today);
        recap->componentComplete();
        return recap;
    }

private Q_SLOTS:
    void anEntryIsChangedInItsDetails()
    {
        Lunch lunch;
        QCOMPARE(lunch.eaten(MealType::lunch), 552);

        ProductDetailsViewModel details;
        // Given the row of a stored entry, addToMeal() further down changes that entry and doesn't
        // add a second one.
        details.setProperty("trackedFoodId", lunch.entry(0).rowId);
        details.componentComplete();
        QCOMPARE(details.figures().quantityText, QStringLiteral("200 g"));
        const QString face = details.figures().emoji;

        // Dismissing the editor brings back what there was, confirming doesn't.
        details.editQuantity();
        details.applyQuantityEdit(value(bread().servings.at(1)), 3);
        // Three slices at 100 kcal each; the figures follow the edit before it is confirmed.
        QCOMPARE(details.figures().graphs.caloriesText(), "300");
        details.cancelQuantityEdit();
        QCOMPARE(details.figures().quantityText, QStringLiteral("200 g"));
        details.editQuantity();
        details.applyQuantityEdit(value(bread().servings.at(1)), 3);
        details.confirmQuantityEdit();
        // After confirming there is nothing left to go back to, so this cancel must change
        // nothing.
        details.cancelQuantityEdit();
        QCOMPARE(details.figures().quantityText, QStringLiteral("3 slices"));

        QVERIFY(details.addToMeal());
        // 3 x 100 for the slices and 52 for the apple. With a second entry in place of a changed
        // one it would be 852.
        QCOMPARE(lunch.eaten(MealType::lunch), 352);
        QCOMPARE(lunch.entry(0).servingMultiplier, 3);
        QCOMPARE(lunch.entry(0).visual()->emoji, face);
    }

    void stepsNeverReachNothing()
    {
        Lunch lunch;
        ProductDetailsViewModel details;
        details.setFoods({bread()});
        details.applyQuantityEdit(value(bread().servings.at(0)), 150);
        // One step is 100 g here, so 150 becomes 50. The next step would lead to -50 and is
        // therefore not taken.
        details.stepQuantity(-1);
        QCOMPARE(details.quantity(), 50);
        details.stepQuantity(-1);
        QCOMPARE(details.quantity(), 50);
    }

    // Amounts come from outside and may be 0.
    void aServingOfNothingStaysFinite()
    {
        Lunch lunch;
        Food food = bread();
        food.id = QStringLiteral("odd");
        food.servings = {serving("g", 0, 10)};
        ProductDetailsViewModel details;
        details.setFoods({food});
        details.setProperty("day", Stage::today);
        details.setProperty("mealType", int(MealType::snack));
        // With an amount of 0 there is nothing to divide by, so the quantity itself counts as the
        // multiplier: 5, then 6 after the step, and 6 x 10 = 60 kcal.
        details.applyQuantityEdit(value(food.servings.constFirst()), 5);
        details.stepQuantity(1);
        QVERIFY(details.addToMeal());
        QCOMPARE(lunch.eaten(MealType::snack), 60);
        QVERIFY(lunch.entry(0, MealType::snack).servingMultiplier < endless);
    }

    void aMealIsChanged()
    {
        Lunch lunch;
        const auto recap = recapOf(MealType::lunch);
        QCOMPARE(recap->foods()->count(), 2);

        // A preview is shown and not stored.
        recap->editQuantity(lunch.id(0));
        recap->previewQuantity(value(bread().servings.at(0)), 100);
        // 100 g of bread and the apple, 250 + 52, while the diary still has the 552 checked next.
        QCOMPARE(recap->graphs().caloriesText(), "302");
        QCOMPARE(lunch.eaten(MealType::lunch), 552);
        recap->cancelQuantity();
        QCOMPARE(recap->graphs().caloriesText(), "552");
        recap->editQuantity(lunch.id(0));
        QVERIFY(recap->applyQuantity(value(bread().servings.at(0)), 100));
        QCOMPARE(lunch.eaten(MealType::lunch), 302);
        QCOMPARE(recap->graphs().caloriesText(), "302");

        // The bread leaves with its 250 kcal, so lunch keeps the apple's 52 and the recap loses a
        // row.
        QVERIFY(recap->changeMealType(lunch.id(0), int(MealType::dinner)));
        QCOMPARE(lunch.eaten(MealType::lunch), 52);
        QCOMPARE(lunch.eaten(MealType::dinner), 250);
        QCOMPARE(recap->foods()->count(), 1);

        // The apple has moved up to index 0. Its id is kept in a variable because lunch is empty
        // after the first removal and id(0) would throw.
        const QString apple = lunch.id(0);
        QVERIFY(recap->remove(apple));
        QVERIFY(recap->remove(apple)); // gone is gone
        QCOMPARE(lunch.eaten(MealType::lunch), 0);
        QCOMPARE(recap->foods()->count(), 0);
    }

    void aMealBecomesAFavouriteAndIsLoggedAgain()
    {
        Lunch lunch;
        const auto recap = recapOf(MealType::lunch);
        // Names tell favourites apart: the same foods are kept twice under two names. A name
        // already kept and an empty one both report success, yet the count stays at 2.
        QVERIFY(recap->saveAsFavorite(QStringLiteral("Usual")));
        QVERIFY(recap->saveAsFavorite(QStringLiteral("Usual, again")));
        QVERIFY(recap->saveAsFavorite(QStringLiteral("Usual"))); // kept already
        QVERIFY(recap->saveAsFavorite({}));
        QCOMPARE(lunch.diary().favoriteMealsCount(), 2);

        QVERIFY(lunch.drafts().addFoods(lunch.diary().allFavoriteMeals().constFirst()));
        AddFoodResultViewModel review;
        QCOMPARE(review.drafts()->count(), 2);
        for (int i = 0; i < 2; ++i) {
            const QString id =
                review.drafts()->data(review.drafts()->index(i), Qt::UserRole).value<FoodRow>().id;
            // The meal is set on each draft, so both foods must be moved for dinner to reach the
            // full 552.
            QVERIFY(review.setMealType(id, int(MealType::dinner)));
        }
        QVERIFY(review.saveMeal());
        QCOMPARE(lunch.eaten(MealType::dinner), 552);
        // Logging the favourite adds new entries and leaves the lunch it was made from as it was.
        QCOMPARE(lunch.eaten(MealType::lunch), 552);
        QVERIFY(lunch.drafts().drafts()->empty());
    }

    void aDraftIsChangedBeforeItIsLogged()
    {
        Lunch lunch;
        // No serving is given, so the first one applies: multiplier 1 of 100 g, which the editor
        // shows as 100.
        QVERIFY(lunch.drafts().add(RMDraftedFood(bread(), std::nullopt, 1)));
        AddFoodResultViewModel review;
        const QString id = lunch.drafts().drafts()->front().id;

        EditServingViewModel editor;
        editor.setDraftId(id);
        QCOMPARE(editor.quantityEdit().value<QuantityEditContext>().quantity, 100);
        // 150 g of a 100 g serving is a multiplier of 1.5, and 1.5 x 250 = 375 kcal.
        QVERIFY(editor.commit(value(bread().servings.at(0)), 150));
        QCOMPARE(lunch.drafts().drafts()->front().servingMultiplier, 1.5);
        QCOMPARE(lunch.drafts().drafts()->front().totalCalories(), 375);

        QVERIFY(review.remove(id));
        QCOMPARE(review.drafts()->count(), 0);
        QVERIFY(lunch.drafts().drafts()->empty());
    }

    void theHeartOfAFood()
    {
        Lunch lunch;
        ProductDetailsViewModel details;
        details.setFoods({bread()});
        QVERIFY(details.toggleFavorite());
        QVERIFY(details.isFavorite());
        // The favourite is found under the food's own id, which is why the recipe below, whose id
        // is taken away, can't become one.
        QVERIFY(lunch.diary().favoriteMeal(QStringLiteral("bread")));
        QVERIFY(details.toggleFavorite());
        QVERIFY(!details.isFavorite());
        QCOMPARE(lunch.diary().favoriteMealsCount(), 0);

        Food recipe = bread();
        recipe.id.reset();
        details.setFoods({recipe});
        QVERIFY(!details.canBeFavorite());
    }

    // When the disk refuses, every screen hears of it and nothing has changed.
    void whatCannotBeStoredIsReported()
    {
        Lunch lunch;
        const auto recap = recapOf(MealType::lunch);
        const QString id = lunch.id(0);
        ProductDetailsViewModel details;
        details.setFoods({bread()});
        QVERIFY(lunch.drafts().add(RMDraftedFood(bread(), std::nullopt, 1)));
        AddFoodResultViewModel review;

        // From here on SQLite refuses writes on this connection but still reads. All that has to
        // be stored for the test comes before this line, and eaten() still works after it.
        QVERIFY(lunch.data().personal().query("PRAGMA query_only = 1", {}, [](SQLite::Statement &) {}));
        QVERIFY(!recap->remove(id));
        QVERIFY(!recap->changeMealType(id, int(MealType::snack)));
        recap->editQuantity(id);
        QVERIFY(!recap->applyQuantity(value(bread().servings.at(0)), 1));
        // A failed change leaves the edit open, so the amount isn't lost and can be applied again.
        QVERIFY(recap->quantityEdit().isValid());
        QVERIFY(!recap->saveAsFavorite(QStringLiteral("Usual")));
        QVERIFY(!details.addToMeal());
        QVERIFY(!details.toggleFavorite());
        QVERIFY(!review.saveMeal());
        QVERIFY(!review.discardAll());
        QCOMPARE(review.drafts()->count(), 1);
        QCOMPARE(lunch.eaten(MealType::lunch), 552);
    }
};

QTEST_MAIN(tst_LoggedMeal)
#include "tst_LoggedMeal.moc"

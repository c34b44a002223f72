/*
 * Checks the records made from a food: the servings offered, the draft, the logged food, the
 * favourite and the nutrition table, along with the display of daily targets. Values start in a
 * serving, are multiplied by the number of servings and are then shown or summed. Throughout, an
 * unknown nutrient must stay distinct from a known zero. Units are global preferences, so weight
 * and volume are reset before each test.
 */
#include "Models/Diary/NutritionalInformations.h"
#include "Models/Diary/RMFavoriteMeal.h"
#include "Models/Recipes/RecipeCatalogue.h"
#include "Models/User/DailyTarget.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"

#include <QTest>
#include <limits>

using Preferences = MeasurementPreferences;

namespace {

FoodServing serving(const QString &description, double amount, double calories, bool isDefault = false)
{
    FoodServing result;
    result.measurementDescription = description;
    result.servingUnit = ServingUnit::gram;
    result.servingAmount = amount;
    result.calories = calories;
    result.isDefault = isDefault;
    return result;
}

// Both servings hold 2.5 kcal per gram, but the slice is the default and has a known iron of 0.
// Calcium is left unset, so a test can tell zero from unknown.
Food bread()
{
    Food food;
    food.id = QStringLiteral("42");
    food.name = QStringLiteral("Rye bread");
    food.servings = {serving(QStringLiteral("g"), 100, 250), serving(QStringLiteral("slice"), 30, 75, true)};
    food.servings[1].iron = 0;
    return food;
}

} // namespace

class TestFoodRecords : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase()
    {
        Settings::useMemory();
        UserLocale::set(QLocale(QStringLiteral("en_GB")));
    }

    // Qt Test calls this before each function and each data row, so an imperial row can't affect
    // the next one. The energy unit isn't reset here.
    void init()
    {
        Preferences::setWeightUnit(Preferences::WeightUnit::Kilograms);
        Preferences::setVolumeUnit(Preferences::VolumeUnit::Milliliters);
    }

    void oneServingIsAlsoOfferedAsTheUserWeighs_data()
    {
        QTest::addColumn<QByteArray>("serving");
        QTest::addColumn<bool>("imperial");
        // An empty description means that no second serving is expected.
        QTest::addColumn<QString>("description"); // of the second serving
        QTest::addColumn<double>("calories");
        const QByteArray glass =
            "'measurement_description': 'glass', 'metric_serving_unit': 'g', 'calories': '120', "
            "'metric_serving_amount': '240'";
        const QByteArray hundred =
            "'measurement_description': 'g', 'metric_serving_unit': 'g', 'calories': '50', "
            "'metric_serving_amount': '100'";
        QTest::newRow("glass, metric") << glass << false << QStringLiteral("g") << 50.0;
        // One ounce of 120 kcal in 240 g is 120 × 28.35 / 240 = 14.17 kcal. In the metric row the
        // added serving is 100 g, which gives 50.
        QTest::newRow("glass, imperial") << glass << true << QStringLiteral("oz") << 120 * 28.349523125 / 240;
        QTest::newRow("grams, metric") << hundred << false << QString() << 0.0;
        QTest::newRow("grams, imperial")
            << hundred << true << QStringLiteral("oz") << 50 * 28.349523125 / 100;
        // What was never weighed says nothing about 100 g.
        QTest::newRow("sandwich") << QByteArray("'calories': '300', 'number_of_units': '1'") << false
                                  << QString() << 0.0;
        // With an amount of 0 there is nothing to divide by, so no serving can be derived.
        QTest::newRow("nothing") << QByteArray("'calories': '300', 'metric_serving_amount': '0'") << false
                                 << QString() << 0.0;
    }

    void oneServingIsAlsoOfferedAsTheUserWeighs()
    {
        QFETCH(QByteArray, serving);
        QFETCH(bool, imperial);
        QFETCH(QString, description);
        QFETCH(double, calories);
        if (imperial)
            Preferences::setWeightUnit(Preferences::WeightUnit::Pounds);
        QByteArray json = "{'food_id': '1', 'food_name': 'x', 'food_type': 'y', 'servings': {'serving': {" +
                          serving + "}}}";
        const Food food = Json::decode<Food>(json.replace('\'', '"')).value();
        QCOMPARE(food.servings.size(), description.isEmpty() ? 1 : 2);
        if (!description.isEmpty()) {
            QCOMPARE(food.servings.at(1).measurementDescription, description);
            QCOMPARE(food.servings.at(1).calories, calories);
        }
    }

    void targetsAreShownInTheUsersUnits()
    {
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilojoules);
        // 2000 kcal × 4.184 = 8368 kJ, and storedValue() has to lead back to the same 2000.
        QCOMPARE(displayValue(DailyTarget::calories, 2000), 8368.0);
        QCOMPARE(storedValue(DailyTarget::calories, 8368), 2000.0);
        QCOMPARE(displayUnit(DailyTarget::calories), QStringLiteral("kJ"));
        // init() leaves the energy unit alone, so it is put back here; the subtitle tested further
        // down is expected in kcal.
        Preferences::setEnergyUnit(Preferences::EnergyUnit::Kilocalories);
        QCOMPARE(displayValue(DailyTarget::water, 2), 2000.0);
        Preferences::setVolumeUnit(Preferences::VolumeUnit::FluidOunces);
        // Water is stored in litres: 2000 mL / 29.57 = 67.63, shown with one decimal. The maximum
        // of 338.1 fl oz corresponds to about 10 litres.
        QCOMPARE(displayValue(DailyTarget::water, 2), 67.6);
        QCOMPARE(displayValue(DailyTarget::water, maximumValue(DailyTarget::water)), 338.1);
        QCOMPARE(displayUnit(DailyTarget::water), QStringLiteral("fl oz"));
    }

    void aLoggedFoodKeepsAllThatItNeeds()
    {
        const Food food = bread();
        // Without a chosen serving the draft takes the default one, the slice, so two of them make
        // 150 kcal. The first serving would give 500.
        RMDraftedFood draft(food, std::nullopt, 2);
        // A UUID without braces has 36 characters: 32 digits and 4 hyphens.
        QCOMPARE(draft.id.size(), 36);
        QVERIFY(draft.id != RMDraftedFood().id);
        QCOMPARE(draft.subCategoryValue, QStringLiteral("rye bread"));
        QCOMPARE(draft.totalCalories(), 150.0);
        QCOMPARE(draft.iron, 0.0);
        QVERIFY(!draft.calcium);
        draft.mealType = MealType::dinner;

        const RMTrackedFood logged(draft, QDateTime(QDate(2026, 5, 1), QTime(12, 0)));
        QCOMPARE(logged.mealType, MealType::dinner);
        QCOMPARE(logged.categoryValue, draft.categoryValue);
        QCOMPARE(logged.visual()->emoji, QStringLiteral("🍞"));
        // Both servings survive, not just the eaten one, so another can still be chosen from a
        // logged food.
        QCOMPARE(logged.food({}).servings, food.servings);

        const RMFavoriteFood favorite(logged);
        QCOMPARE(favorite.makeTrackedFood(logged.date, MealType::snack).mealType, MealType::snack);
        RMFavoriteMeal meal;
        meal.favoriteFoods = {favorite};
        // The favourite has to match one logged food with the same multiplier. Logged twice, or
        // with 1 serving in place of 2, it doesn't count as this meal.
        QVERIFY(meal.isLogged({logged}));
        QVERIFY(!meal.isLogged({logged, logged}));
        RMTrackedFood other = logged;
        other.servingMultiplier = 1;
        QVERIFY(!meal.isLogged({other}));
        QCOMPARE(meal.displayName(), QStringLiteral("Rye bread"));
        QCOMPARE(meal.subtitle(), QStringLiteral("Rye bread • 150 kcal"));
    }

    void amountsThatNobodyCanEatBecomeUnknown()
    {
        constexpr double endless = std::numeric_limits<double>::infinity();
        RMTrackedFood food;
        food.calories = -1;
        food.carbs = std::nan("");
        food.sodium = -1;
        food.iron = 0;
        food.servingAmount = endless;
        // Bad nutrients are repaired and the food stays usable: required ones become 0, the
        // optional sodium becomes unknown, and the known iron of 0 is kept.
        QVERIFY(food.makeSound());
        QCOMPARE(food.calories, 0.0);
        QCOMPARE(food.carbs, 0.0);
        QVERIFY(!food.sodium && food.iron == 0.0);
        food.protein = 5;
        food.servingAmount = 100;
        // A bad multiplier isn't repaired but makes the whole food unusable, even 20001, which is
        // finite but too large.
        for (const double multiplier : {endless, -1.0, std::nan(""), 20'001.0}) {
            food.servingMultiplier = multiplier;
            QVERIFY(!food.makeSound());
        }
        food.servingMultiplier = 10;
        // Both factors are finite, but ten times the largest double overflows, so the product has
        // to be checked too.
        food.fat = std::numeric_limits<double>::max();
        QVERIFY(!food.makeSound());
    }

    void theTableShowsWhatIsThere()
    {
        using Content = NutritionalInformations::NutritionalInfosContent;
        using Kind = Content::Kind;
        FoodServing one = serving(QStringLiteral("g"), 100, 0);
        one.sugar = 5; // without carbohydrates it isn't shown
        one.vitaminC = 30;
        one.sodium = 0;
        const auto name = [](const char *key) {
            return QString::fromLatin1(key);
        }; // no texts are loaded here
        // Two servings double vitamin C from 30 to 60. Sodium is a known 0 and gets no row, while
        // calories are shown even at 0. Without a translator the names are the bare text keys.
        const NutritionalInformations food(one, 2);
        QCOMPARE(food.content(),
                 (QList<Content>{
                     {Kind::title, name("nutritionalInformation_calories"), name("0 kcal")},
                     {Kind::separator, {}, {}},
                     {Kind::title, name("nutritionalInformation_vitamins"), {}},
                     {Kind::subtitle, name("nutritionalInformation_vitamin_c"), QStringLiteral("60 µg")}}));
        QCOMPARE(food.detailedRows().size(), 2);

        one.carbs = 20;
        one.fiber = 3;
        // The carbohydrates now open a group of their own between calories and vitamins. It holds
        // the main row, then fibre and the sugar that was hidden before.
        const auto rows = NutritionalInformations(one, 1).detailedRows();
        QCOMPARE(rows.size(), 3);
        QCOMPARE(rows.at(1).size(), 3);
        QVERIFY(!rows.at(1).at(0).isSubRow && rows.at(1).at(1).isSubRow);
        QCOMPARE(rows.at(1).at(1).name, name("nutritionalInformation_fiber"));

        // Unknown plus known is known, unknown plus unknown stays so.
        RMTrackedFood first, second;
        first.calories = second.calories = 100;
        second.iron = 2;
        second.servingMultiplier = 1.5;
        // Each food counts with its own multiplier: 100 × 1 + 100 × 1.5 = 250 kcal, and iron is 2
        // × 1.5 = 3 though the first food doesn't know its own.
        const NutritionalInformations both(std::vector{first, second});
        QCOMPARE(both.calories, 250.0);
        QCOMPARE(both.iron, 3.0);
        QVERIFY(!both.calcium);
    }
};

QTEST_GUILESS_MAIN(TestFoodRecords)

#include "tst_FoodRecords.moc"

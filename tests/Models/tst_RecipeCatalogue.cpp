/*
 * Checks the content of the shipped recipe catalogue rather than the code that reads it: complete
 * recipes, pictures, enough choice for each diet, allergy and program, dislikes that match their
 * ingredients, and readable French steps. initTestCase() opens the catalogue and keeps a list of
 * its recipes, which the tests then read without changing. Failure messages name the recipe,
 * picture, ingredient or sentence at fault, as one test covers many.
 */
#include "Models/Recipes/RecipeCatalogue.h"
#include "Models/User/FoodProgram.h"
#include "Models/User/SettingsTypes.h"

#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"

#include <QImage>
#include <QMetaEnum>
#include <QTest>
#include <QTranslator>

namespace {

// The names come from Qt's meta-object data, so the type needs Q_ENUM or the like. A value added
// to the enumeration becomes a test row by itself.
template<class Type>
QStringList namesOf()
{
    QStringList names;
    const auto type = QMetaEnum::fromType<Type>();
    for (int i = 0; i < type.keyCount(); ++i)
        names.append(QString::fromLatin1(type.key(i)));
    return names;
}

// These are values found in a recipe's list of diets. 0 stands there for no restriction.
constexpr int vegetarian = 2, vegan = 3;

} // namespace

// The recipes that ship with the application.
class TestRecipeCatalogue : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase()
    {
        Settings::useMemory();
        auto opened = RecipeCatalogue::open(QStringLiteral(":/recipes/nomivo_initial_content_db.realm"));
        // error() may be called only on a failed result, hence the condition in the message. If
        // this check fails, Qt Test runs none of the test functions.
        QVERIFY2(opened, opened ? "" : qPrintable(opened.error().message));
        m_recipes = *opened;
        m_all = m_recipes.recipes({});
    }

    void everyRecipeIsWhole()
    {
        QVERIFY(m_all.size() >= 144);
        for (const RMRecipe &recipe : m_all) {
            const QByteArray name = recipe.name().toUtf8();
            QVERIFY2(recipe.names.size() == 2 && recipe.calories > 0 && recipe.prepTime > 0, name);
            // Later tests dereference the ingredient of a line without asking, so a line that
            // lacks one has to show up here.
            for (const RMRecipeIngredient &line : recipe.ingredients)
                QVERIFY2(line.ingredient && line.weightOrVolume > 0, name);
            // What is logged has the energy that was shown.
            const FoodServing portion = recipe.food().servings.at(0);
            const double energy = portion.energy().sum();
            // The energy summed from the nutrients may differ from the stated calories by a share
            // and a flat 25. For 400 kcal it has to lie between 275 and 545; the flat part matters
            // most for light dishes.
            QVERIFY2(energy > 0.75 * recipe.calories - 25 && energy < 1.3 * recipe.calories + 25,
                     name + ' ' + QByteArray::number(energy) + " for " + QByteArray::number(recipe.calories));
        }
    }

    void everythingHasItsPicture()
    {
        for (const RMRecipe &recipe : m_all) {
            const QString path = QStringLiteral(":/recipes/recipes/%1.jpg").arg(recipe.id);
            // An image that can't be loaded has width 0, so this catches a missing picture as well
            // as a small one.
            QVERIFY2(QImage(path).width() >= 480, qPrintable(path));
        }
        for (const RMIngredient &ingredient : m_recipes.ingredients()) {
            const QString path = QStringLiteral(":/recipes/ingredients/%1.png").arg(ingredient.id);
            QVERIFY2(!QImage(path).isNull(), qPrintable(path));
        }
    }

    void everyoneFindsAWeekOfMeals_data()
    {
        QTest::addColumn<int>("diet");
        QTest::addColumn<QStringList>("reasons");
        QTest::newRow("everything") << 0 << QStringList();
        QTest::newRow("vegetarian") << vegetarian << QStringList();
        QTest::newRow("vegan") << vegan << QStringList();
        // The enumeration's names serve as keys for the exclusion lists of the catalogue, so they
        // have to be spelled alike in both.
        for (const QString &allergy : namesOf<SettingsAllergyType>())
            QTest::newRow(qPrintable(allergy)) << 0 << QStringList(allergy);
        for (const QString &program : namesOf<FoodProgram>())
            QTest::newRow(qPrintable(program)) << 0 << QStringList(program);
    }

    void everyoneFindsAWeekOfMeals()
    {
        QFETCH(int, diet);
        QFETCH(QStringList, reasons);
        QSet<int> excluded;
        for (const QString &reason : reasons) {
            const QList<int> ids = m_recipes.excludedIngredientIds(reason);
            // An empty list would let the row pass without excluding anything, as an unknown key
            // might. The standard program is the one reason that may exclude nothing.
            QVERIFY2(!ids.isEmpty() || reason == QLatin1String("standard"), qPrintable(reason));
            excluded += QSet<int>(ids.begin(), ids.end());
        }
        // A recipe counts if it has the family, the diet and the meal, and a single excluded
        // ingredient rules it out. One that suits both lunch and dinner counts for each of them.
        const auto count = [&](MealType meal, RecipeFamily family) {
            return std::count_if(m_all.begin(), m_all.end(), [&](const RMRecipe &recipe) {
                return recipe.family == int(family) && recipe.diets.contains(diet) &&
                       recipe.mealTypes.contains(int(meal)) &&
                       std::none_of(recipe.ingredients.begin(), recipe.ingredients.end(),
                                    [&](const auto &line) { return excluded.contains(line.ingredient->id); });
            });
        };
        // Without an allergy or a program there is some choice, too.
        const bool isDiet = reasons.isEmpty();
        // The limits are multiples of seven days: 7 is one breakfast a day, 14 leaves two to
        // choose from and 21 three. Exclusions lower the limit for breakfasts and mains but not
        // for starters and desserts.
        QVERIFY(count(MealType::breakfast, RecipeFamily::breakfast) >= (isDiet ? 14 : 7));
        for (const MealType meal : {MealType::lunch, MealType::dinner}) {
            QVERIFY(count(meal, RecipeFamily::starter) >= 14);
            QVERIFY(count(meal, RecipeFamily::main) >= (isDiet ? 21 : 14));
            QVERIFY(count(meal, RecipeFamily::dessert) >= 14);
        }
    }

    void dislikesMeanWhatTheirNumbersSay_data()
    {
        QTest::addColumn<SettingsAversionType>("aversion");
        QTest::addColumn<QStringList>("foods");
        QTest::newRow("mushrooms") << SettingsAversionType::mushrooms << QStringList{"mushroom"};
        QTest::newRow("tomatoes") << SettingsAversionType::tomatoes << QStringList{"tomato"};
        QTest::newRow("pasta") << SettingsAversionType::pasta
                               << QStringList{"noodles", "spaghetti", "penne", "pasta", "lasagna"};
        QTest::newRow("lamb") << SettingsAversionType::lamb << QStringList{"lamb"};
        // The words are looked for anywhere in a name, so pepper alone would also match a name
        // like black pepper.
        QTest::newRow("pepper") << SettingsAversionType::pepper << QStringList{"bell pepper"};
    }

    void dislikesMeanWhatTheirNumbersSay()
    {
        QFETCH(SettingsAversionType, aversion);
        QFETCH(QStringList, foods);
        const QList<int> &ids = excludedIngredientIds(aversion);
        // Going through the ingredients rather than the ids finds errors both ways: a mushroom
        // that isn't excluded, and an excluded food that is no mushroom. The words are English, as
        // is the first name.
        for (const RMIngredient &ingredient : m_recipes.ingredients()) {
            const QString name = ingredient.names.at(0).name;
            const bool isMeant = std::any_of(foods.begin(), foods.end(), [&](const QString &food) {
                return name.contains(food, Qt::CaseInsensitive);
            });
            QVERIFY2(ids.contains(ingredient.id) == isMeant, qPrintable(name));
        }
    }

    void stepsReadWell()
    {
        // The translator is local and removes itself from the application when the function ends.
        // The French locale stays set.
        QTranslator texts;
        QVERIFY(texts.load(QStringLiteral(":/texts/nomivo_fr.qm")));
        QCoreApplication::installTranslator(&texts);
        UserLocale::set(QLocale(QStringLiteral("fr_FR")));
        const RMRecipe curry = m_recipes.recipe(301).value();
        // The sentence needs articles that agree with their nouns, the elision in l’ail and a
        // comma before the last pair. The time follows in minutes.
        QCOMPARE(
            curry.instructions.at(1).text(curry.ingredients, 2),
            QStringLiteral("Hacher les oignons, l’ail et le gingembre, puis les faire fondre dans l’huile de "
                           "colza pendant 6 min"));
        // What only the shopping list says, and names within a name
        QCOMPARE(curry.ingredients.at(0).ingredient->names.at(1).name,
                 QStringLiteral("Pois chiches en conserve"));
        const RMRecipe scallops = m_recipes.recipe(245).value();
        QVERIFY(scallops.instructions.at(2)
                    .text(scallops.ingredients, 1)
                    .startsWith(QStringLiteral("Éponger les noix de Saint-Jacques et")));
        for (const RMRecipe &recipe : m_all) {
            for (const RMRecipeInstruction &step : recipe.instructions) {
                const QString text = step.text(recipe.ingredients, 1);
                // Double blanks or a blank before a comma are what an empty part of a sentence
                // would leave behind.
                for (const char *flaw : {"Meals.", "  ", " ,"})
                    QVERIFY2(!text.contains(QLatin1String(flaw)), qPrintable(text));
            }
        }
    }

private:
    RecipeCatalogue m_recipes;
    std::vector<RMRecipe> m_all;
};

QTEST_GUILESS_MAIN(TestRecipeCatalogue)

#include "tst_RecipeCatalogue.moc"

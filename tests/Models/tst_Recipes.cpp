/*
 * Checks recipe logic on a small catalogue that initTestCase() writes to a temporary folder and
 * opens again. Its two recipes contain gaps on purpose, such as ids that lead nowhere, and the
 * tests follow them through step sentences, logged foods, meal plans and exclusions. The later
 * tests build lines and settings by hand and check quantities, percentages and times. Tests that
 * show text or quantities set the global locale first.
 */
#include "Models/Recipes/RMMeal.h"
#include "Models/Recipes/RecipeTimes.h"
#include "Models/User/RMUser.h"

#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"

#include <QTemporaryDir>
#include <QTest>
#include <QTranslator>

namespace {

// French stands first, so code that took the first entry instead of matching the language would
// show French to an English reader.
QList<RMLocalizedString> names(const char *english, const char *french)
{
    return {{QStringLiteral("fr"), QString::fromUtf8(french)},
            {QStringLiteral("en"), QString::fromUtf8(english)}};
}

// Plurals just get an s, and the nutrients are per hundred grams or millilitres. Both ingredients
// share them, which keeps the sums simple.
RMIngredient ingredient(int id, int portioning, const char *article, const char *english, const char *french)
{
    RMIngredient result;
    result.id = id;
    result.portioning = portioning;
    result.instructionArticleFrenchSingular = QString::fromLatin1(article);
    result.instructionArticleFrenchPlural = QStringLiteral("plural");
    result.names = names(english, french);
    result.pluralNames =
        names((QByteArray(english) + "s").constData(), (QByteArray(french) + "s").constData());
    result.fat = 80;
    result.iron = 2;
    return result;
}

// Only the id is set. For recipes in the catalogue, the names and nutrients expected later come
// from the ingredient stored under that id.
RMRecipeIngredient line(int id, int amount)
{
    RMRecipeIngredient result;
    result.ingredient.emplace().id = id;
    result.weightOrVolume = amount;
    return result;
}

} // namespace

class TestRecipes : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase()
    {
        Settings::useMemory();
        RMRecipe soup;
        soup.id = 12;
        soup.names = names("Soup", "Soupe");
        soup.calories = 520;
        soup.cookTime = 600;
        // Diet 12 contains the digit 2, which a search for diet 2 mustn't take for a match.
        soup.diets = {0, 12};
        // No ingredient 99 is stored, and the step below names a 404 that has no line. Neither may
        // break a sentence or a sum.
        soup.ingredients = {line(5, 150), line(6, 250), line(99, 10)};
        RMRecipeInstruction step;
        step.action = RMInstructionAction{1, names("Mix", "Mélanger")};
        step.article = 1;
        step.ingredients = {5, 6, 404};
        step.cookTime = 90;
        soup.instructions = {step};
        RMRecipe cake;
        cake.id = 7;
        cake.diets = {2};
        cake.ingredients = {line(5, 50)};
        const QString path = m_folder.filePath(QStringLiteral("recipes"));
        QVERIFY(RecipeCatalogue::create(
            path,
            {ingredient(5, 1, "masculine", "Butter", "Beurre"),
             ingredient(6, 4, "feminine", "Cream", "Crème")},
            {soup, cake},
            {{QStringLiteral("gluten"), {293, 292, 40}}, {QStringLiteral("lupinus"), {293, 292, 533, 621}}}));
        m_recipes = RecipeCatalogue::open(path).value();
    }

    void aStepReadsAsASentence_data()
    {
        QTest::addColumn<QString>("language");
        QTest::addColumn<int>("article");
        QTest::addColumn<QString>("sentence");
        // The article number picks the wording: 1 gives quantities, 2 names with their articles, 0
        // no ingredients. For two portions 150 g become 300 g and 250 mL become 500 mL.
        QTest::newRow("quantities") << QStringLiteral("en_GB") << 1
                                    << QStringLiteral(
                                           "Mix 300 g of butter and 500 mL of cream for 1 min 30 s");
        QTest::newRow("French") << QStringLiteral("fr_FR") << 1
                                << QStringLiteral(
                                       "Mélanger 300 g de beurre et 500 mL de crème pendant 1 min 30 s");
        QTest::newRow("names") << QStringLiteral("fr_FR") << 2
                               << QStringLiteral("Mélanger le beurre et les crèmes pendant 1 min 30 s");
        QTest::newRow("no ingredients")
            << QStringLiteral("en_GB") << 0 << QStringLiteral("Mix for 1 min 30 s");
        // Without an English or own wording nothing is said, in place of another language.
        QTest::newRow("German") << QStringLiteral("de_DE") << 0 << QStringLiteral("Mix for 1 min 30 s");
    }

    void aStepReadsAsASentence()
    {
        QFETCH(QString, language);
        QFETCH(int, article);
        QFETCH(QString, sentence);
        UserLocale::set(QLocale(language));
        QTranslator texts;
        QVERIFY(texts.load(language.startsWith(QLatin1StringView("fr"))
                               ? QStringLiteral(":/texts/nomivo_fr.qm")
                               : QStringLiteral(":/texts/nomivo_en.qm")));
        QCoreApplication::installTranslator(&texts);
        const RMRecipe soup = m_recipes.recipe(12).value();
        // The step is a copy, so each row can set its own article and leave the catalogue as it
        // was.
        RMRecipeInstruction step = soup.instructions.at(0);
        step.article = article;
        QCOMPARE(step.text(soup.ingredients, 2), sentence);
    }

    void aRecipeCanBeLogged()
    {
        const Food food = m_recipes.recipe(12)->food();
        QCOMPARE(food.recipeId, 12);
        const FoodServing portion = food.servings.at(0);
        // The calories are those stated by the recipe, not worked out from the nutrients. Iron is
        // 2 × 1.5 + 2 × 2.5 = 8, and trans fat stays unknown because no ingredient gives a value.
        QCOMPARE(portion.calories, 520.0);
        QCOMPARE(portion.fat, 80 * 4.0); // 150 g and 250 ml of what holds 80 in a hundred
        QCOMPARE(portion.iron, 8.0);
        QVERIFY(!portion.transFat);
    }

    void aPlanKeepsTheRecipesThatExist()
    {
        RMMealSchedule plan;
        // 99 is no recipe and drops out, while the others keep their order. The cake states no
        // calories, so the sum stays 520.
        plan.lunchRecipes = {12, 99, 7};
        const RMMeal lunch = plan.lunchMeal(m_recipes);
        QCOMPARE(lunch.recipes.size(), size_t(2));
        QCOMPARE(lunch.recipes[1].id, 7);
        QCOMPARE(lunch.calories(), 520);
        // Ingredient 5 occurs in both recipes and is merged to 150 + 50 = 200. With 6 and the
        // unresolved 99 that leaves three entries.
        const auto list = lunch.mergedIngredients();
        QCOMPARE(list.size(), 3);
        QCOMPARE(list.at(0).weightOrVolume, 200);
        QVERIFY(plan.lunchMeal(RecipeCatalogue()).recipes.empty());
        // Not that of diet 12.
        QCOMPARE(m_recipes.recipes(RecipeCodes::with("flatDiets", 2)).size(), size_t(1));
    }

    void settingsSayWhatToLeaveOut()
    {
        RMUserSettings settings;
        QVERIFY(settings.excludedIngredientIds(m_recipes).isEmpty());
        settings.allergies = {QStringLiteral("lupinus"), QStringLiteral("Gluten"), QStringLiteral("gluten")};
        settings.aversions = {QStringLiteral("mushrooms")};
        // The ids keep the order of their first appearance and none comes twice: gluten adds just
        // 40, since lupinus already brought 293 and 292. The last four belong to the mushrooms,
        // which aren't among the catalogue's own lists.
        QCOMPARE(settings.excludedIngredientIds(m_recipes),
                 (QList<int>{293, 292, 533, 621, 40, 272, 313, 286, 520}));
    }

    void twoPercentagesAreNoSplit()
    {
        RMUserSettings settings;
        settings.proteinPercent = settings.carbsPercent = 40;
        QVERIFY(!settings.macroSplitOverride());
        // The third share makes the split complete, and the three add up to 100. A fifth of 2000
        // kcal is 400, and at 9 kcal per gram of fat that is 44.4, rounded to 44.
        settings.fatPercent = 20;
        QCOMPARE(settings.macroSplitOverride(), (MacroSplit{40, 40, 20}));
        QCOMPARE(settings.macroSplitOverride()->grams(MacroSplit::Macro::fat, 2000), 44);
    }

    void aSpoonfulIsNoPartOfAnOunce()
    {
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        RMRecipeIngredient bakingPowder = line(5, 4);
        bakingPowder.ingredient->portioning = 1;
        // 4 g would be 0.14 oz, too little to read well, so grams stay. Four portions are 16 g or
        // 0.56 oz and switch to ounces. The oil does the same between 6 and 18 mL.
        QCOMPARE(bakingPowder.quantityText(1), QStringLiteral("4 g"));
        QCOMPARE(bakingPowder.quantityText(4), QStringLiteral("0.6 oz"));
        RMRecipeIngredient oil = line(57, 6);
        oil.ingredient->portioning = 4;
        QCOMPARE(oil.quantityText(1), QStringLiteral("6 mL"));
        QCOMPARE(oil.quantityText(3), QStringLiteral("0.6 fl oz"));
    }

    void eggsAreCounted()
    {
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        RMRecipeIngredient eggs = line(25, 28);
        eggs.ingredient->portioning = 5;
        // One egg counts as 56, so 28 is a half and five portions are 140 / 56 = 2.5.
        QCOMPARE(eggs.quantityText(1), QStringLiteral("½"));
        QCOMPARE(eggs.quantityText(2), QStringLiteral("1"));
        QCOMPARE(eggs.quantityText(5), QStringLiteral("2½"));
        eggs.weightOrVolume = 18; // a third is left to the scales
        QCOMPARE(eggs.quantityText(1), QStringLiteral("0.6 oz"));
        // 6 × 18 = 108 is 1.93 eggs, close enough to be told as 2, whereas 0.32 of an egg was not
        // close to a half.
        QCOMPARE(eggs.quantityText(6), QStringLiteral("2"));
    }

    void timesAreToldAsACookTellsThem()
    {
        QCOMPARE(RecipeTimes::text(60), QStringLiteral("1 min"));
        QCOMPARE(RecipeTimes::text(90), QStringLiteral("1 min 30 s"));
        QCOMPARE(RecipeTimes::text(3600), QStringLiteral("1 h"));
        QCOMPARE(RecipeTimes::text(75 * 60), QStringLiteral("1 h\u00a015 min"));
        // Two times are normally added up, as in 10 + 15 = 25 min. With one as long as 8 hours
        // they are told apart, and two zeros give no text.
        QCOMPARE(RecipeTimes::wholeText(300, 8 * 3600), QStringLiteral("5 min + 8 h"));
        QCOMPARE(RecipeTimes::wholeText(600, 900), QStringLiteral("25 min"));
        QCOMPARE(RecipeTimes::wholeText(0, 0), QString());
    }

private:
    // Members are destroyed in reverse order, so the catalogue goes before the folder that holds
    // its file.
    QTemporaryDir m_folder;
    RecipeCatalogue m_recipes;
};

QTEST_GUILESS_MAIN(TestRecipes)

#include "tst_Recipes.moc"

/*
 * Searches each way in which a recipe reaches a person for ingredients they avoid: search, recipe
 * of the day, collections, weekly plan and advent calendar. Word lists written by hand say what
 * each allergy, dislike, diet and program rules out, independently of the app's own data. For each
 * person made from them, the settings are changed while the same view models live on, and the
 * ingredient names of whatever they offer are matched against the lists. Two smaller tests cover
 * what an empty search and an opened recipe say about avoided foods.
 */
#include "tests/Stage/Stage.h"

#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "Managers/MealsService.h"
#include "Recipes/Details/RecipeViewModel.h"
#include "Recipes/Home/RecipesHomeViewModel.h"
#include "Recipes/Search/RecipesFilterViewModel.h"

#include <QRegularExpression>
#include <QTest>

namespace {

using enum SettingsAllergyType;
using enum SettingsAversionType;

// What an ingredient must not be called, and what is something else although it sounds like it.
struct Forbidden
{
    const char *names;
    // Matches nothing in a name that has any letters, as no place in it is both its end and its
    // start. So by default nothing is taken out.
    const char *others = "$^";
};

// Alternatives of a regular expression, matched as whole words whatever their case. Plurals have
// to be listed or marked with "s?".
constexpr Forbidden meat{"beef|sirloin|lamb|pork|ham|bacon|chorizo|sausages|turkey|duck|chicken"};
constexpr Forbidden seaFood{"shrimp|mussels|scallops|squid|fish|salmon|cod|haddock|sardines|mackerel|trout|"
                            "herring|tuna"};
// The second list is cut out of a name before the first is looked for: "soy milk" leaves nothing,
// while "milk" stays and is found.
constexpr Forbidden dairy{"milk|yogurt|skyr|cream|crème|butter|feta|cheese|mozzarella|ricotta|mascarpone|"
                          "cheddar|comté|parmesan|halloumi|pesto",
                          "(soy|almond|rice|coconut) milk|soy yogurt|(peanut|almond) butter"};
// Traces matter to allergies alone.
constexpr Forbidden dairyOfVegans{
    dairy.names, "(soy|almond|rice|coconut) milk|soy yogurt|(peanut|almond) butter|may contain milk"};
constexpr Forbidden eggs{"eggs?|mayonnaise|ladyfingers"};

// Needs one entry for each case of the enum, which the first test checks by size. Lactose is
// narrower than milk: it leaves out butter and cheeses such as cheddar or parmesan, and allows
// "may contain milk".
const QList<std::pair<SettingsAllergyType, Forbidden>> allergens{
    {peanut, {"peanuts?|chocolate"}},
    {celery, {"celery|celeriac|broth"}},
    {shellfish, {"shrimp"}},
    {gluten,
     {"flour|bread|breadcrumbs|couscous|bulgur|barley|semolina|spaghetti|penne|pasta|lasagna|wheat|oats|"
      "dough|"
      "pastry|tortillas|ladyfingers|soy sauce|miso",
      "(rice|chickpea|buckwheat|lupin) flour|corn tortillas"}},
    {lactose,
     {"milk|yogurt|cream|feta|mozzarella|ricotta|mascarpone",
      "(soy|almond|rice|coconut) milk|soy yogurt|may contain milk"}},
    {milk, dairy},
    {latex, {"bananas|avocado|kiwis|chestnuts|papaya"}},
    {lupinus, {"lupin"}},
    {molluscs, {"mussels|scallops|squid"}},
    {mustard, {"mustard|mayonnaise|herring|pickles"}},
    {nuts, {"almonds?|walnuts|hazelnuts|cashew|pistachios|pecans|pesto|chocolate"}},
    {egg, eggs},
    {SettingsAllergyType::fish, {"fish|salmon|cod|haddock|sardines|mackerel|trout|herring|tuna"}},
    {sesame, {"sesame|tahini"}},
    {soja, {"soy|tofu|tempeh|miso|edamame"}},
    {sulphites, {"wine|raisins|dried apricots|prunes|sausages|coconut milk"}},
};
// Also one entry for each case of its enum. Exceptions keep "wine vinegar" from counting as
// alcohol and "green beans" as legumes.
const QList<std::pair<SettingsAversionType, Forbidden>> dislikes{
    {offal, {"livers?|heart|tripe"}},
    {lamb, {"lamb"}},
    {alcohol, {"wine|rum|beer|brandy", "wine vinegar"}},
    {beef, {"beef|sirloin"}},
    {mushrooms, {"mushrooms"}},
    {cabbage, {"cabbage|cauliflower|kale|sauerkraut|bok choy"}},
    {zucchini, {"zucchini"}},
    {cheese, {"cheese|feta|mozzarella|ricotta|mascarpone|cheddar|comté|parmesan|halloumi|pesto"}},
    {exoticFruits, {"mango|papaya|pineapple|passion fruit"}},
    {legumes, {"lentils|beans|chickpeas?|split peas|lupin", "green beans"}},
    {pasta, {"spaghetti|penne|pasta|noodles"}},
    {pepper, {"bell pepper"}},
    {pork, {"pork|ham|bacon|chorizo"}},
    {seafood, seaFood},
    {tomatoes, {"tomato(es)?"}},
    {poultry, {"chicken|turkey|duck"}},
};

struct Person
{
    QString name;
    UserFoodDiet diet = UserFoodDiet::regular;
    QList<SettingsAllergyType> allergies = {};
    QList<SettingsAversionType> aversions = {};
    FoodProgram program = FoodProgram::standard;

    // Adds up the lists of program, diet, allergies and aversions. The same words may come more
    // than once, which does no harm when matching and is sorted out by wordsOf().
    QList<Forbidden> forbidden() const
    {
        QList<Forbidden> all;
        // Here the way of preparing counts, not just the food: smoked salmon is out while other
        // salmon isn't.
        if (program == FoodProgram::pregnancy)
            all.append(Forbidden{"sirloin|duck breast|sushi|smoked salmon|dry-cured|comté|goat "
                                 "cheese|tuna|wine|rum|beer|fresh eggs",
                                 "wine vinegar"});
        if (diet != UserFoodDiet::regular)
            all.append(QList<Forbidden>{meat, seaFood});
        // Comes on top of the meat and fish above, which both diets other than regular leave out.
        if (diet == UserFoodDiet::vegan)
            all.append(QList<Forbidden>{dairyOfVegans, eggs, {"honey"}});
        for (const auto &[allergy, names] : allergens) {
            if (allergies.contains(allergy))
                all += names;
        }
        for (const auto &[aversion, names] : dislikes) {
            if (aversions.contains(aversion))
                all += names;
        }
        return all;
    }
};

QList<Person> people()
{
    // Five mixed cases come first, then one person for each of the 16 allergies and 16 aversions,
    // and two with many at once: 39 in all.
    QList<Person> people{{QStringLiteral("vegetarian"), UserFoodDiet::vegetarian},
                         {QStringLiteral("vegan"), UserFoodDiet::vegan},
                         {QStringLiteral("no nuts, vegan"), UserFoodDiet::vegan, {nuts, peanut}},
                         {QStringLiteral("no pork, no alcohol"), UserFoodDiet::regular, {}, {pork, alcohol}},
                         {QStringLiteral("pregnant"), UserFoodDiet::regular, {}, {}, FoodProgram::pregnancy}};
    Person all{QStringLiteral("nothing of all this")};
    Person picky{QStringLiteral("no dislikes at all")};
    for (const auto &[allergy, names] : allergens) {
        people.append({rawText(allergy), UserFoodDiet::regular, {allergy}});
        all.allergies.append(allergy);
    }
    for (const auto &[aversion, names] : dislikes) {
        people.append({rawText(aversion), UserFoodDiet::regular, {}, {aversion}});
        picky.aversions.append(aversion);
    }
    all.aversions = picky.aversions;
    return people + QList<Person>{picky, all};
}

QRegularExpression anyOf(const char *words)
{
    // The word boundaries keep "ham" from being found in "graham". With Unicode properties "é"
    // counts as a letter; without them there would be no boundary after "comté" and it would never
    // match.
    return QRegularExpression(QStringLiteral("\\b(%1)\\b").arg(QString::fromUtf8(words)),
                              QRegularExpression::CaseInsensitiveOption |
                                  QRegularExpression::UseUnicodePropertiesOption);
}

// What to search for, to be offered any of it.
QStringList wordsOf(const QList<Forbidden> &forbidden)
{
    QStringList words;
    // Turns patterns into plain words by dropping groups in brackets and question marks:
    // "tomato(es)?" becomes "tomato" and "peanuts?" becomes "peanuts". A choice that has to be
    // searched for must therefore not stand in brackets.
    for (const Forbidden &one : forbidden)
        words += QString::fromUtf8(one.names)
                     .remove(QRegularExpression(QStringLiteral("\\(.*?\\)|\\?")))
                     .split(u'|');
    words.removeDuplicates();
    return words;
}

template<class Row>
QList<Row> rowsOf(RowsModel *model)
{
    QList<Row> rows;
    // Row has to be the type that the model holds under Qt::UserRole. Another one would give
    // default values instead of an error.
    for (int row = 0; row < model->count(); ++row)
        rows.append(model->data(model->index(row), Qt::UserRole).value<Row>());
    return rows;
}

} // namespace

// Nobody is offered what they can't or won't eat, whichever way a recipe comes.
class tst_Offers : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void nothingComesThrough()
    {
        // A day in December, so that there is an advent calendar to look into.
        Stage stage({.now = QDateTime(QDate(2026, 12, 10), QTime(12, 0))});
        // A new allergy or aversion fails here until it gets a word list, instead of going
        // unchecked.
        QCOMPARE(allergens.size(), qsizetype(allCases<SettingsAllergyType>().size()));
        QCOMPARE(dislikes.size(), qsizetype(allCases<SettingsAversionType>().size()));
        QHash<int, QStringList> ingredients; // by recipe
        for (const RMRecipe &recipe : stage.data().recipes().recipes(where("TRUE"))) {
            for (const RMRecipeIngredient &line : recipe.ingredients)
                ingredients[recipe.id].append(line.ingredient->names.at(0).name);
        }
        AdventCalendarStore &advent = AdventCalendarStore::shared();
        advent.refresh();
        QTRY_VERIFY(advent.calendar());
        // Both are made once and kept for all persons, so they have to follow each change of the
        // settings.
        RecipesHomeViewModel home;
        RecipesFilterViewModel search;

        QStringList leaks;
        for (const Person &person : people()) {
            // Looked for before the user says what they don't eat
            QVERIFY(stage.user().setFoodDiet(UserFoodDiet::regular) && stage.user().setAllergies({}, {}) &&
                    stage.user().setFoodProgram(FoodProgram::standard));
            const QList<Forbidden> forbidden = person.forbidden();
            QList<std::pair<QRegularExpression, QRegularExpression>> expressions;
            for (const Forbidden &one : forbidden)
                expressions.append({anyOf(one.names), anyOf(one.others)});
            const QStringList words = wordsOf(forbidden);
            // Searched without any restriction, so results that the person must not see may
            // already be there when the settings change. The list can't be empty, as each person
            // avoids something.
            search.setSearchText(words.constFirst());
            search.refresh();
            QTRY_VERIFY(!search.isSearching());
            QVERIFY(stage.user().setFoodDiet(person.diet) &&
                    stage.user().setAllergies(person.allergies, person.aversions) &&
                    stage.user().setFoodProgram(person.program));

            const auto look = [&](const QString &place, int id) {
                for (const QString &name : ingredients.value(id, {QStringLiteral("unknown")})) {
                    for (const auto &[names, others] : expressions) {
                        // Works on a copy, since remove() changes the string. "Red wine vinegar"
                        // becomes "Red " for someone who avoids alcohol, and nothing is found in
                        // it.
                        if (QString(name).remove(others).contains(names))
                            leaks.append(QStringLiteral("%1, %2: %3 holds %4")
                                             .arg(person.name, place)
                                             .arg(id)
                                             .arg(name));
                    }
                }
            };
            for (const QString &word : words) {
                // The first word isn't searched again: its results must have been renewed by the
                // change of settings alone.
                if (word != search.searchText()) {
                    search.setSearchText(word);
                    search.refresh();
                }
                QTRY_VERIFY(!search.isSearching());
                for (const RecipeCard &card : rowsOf<RecipeCard>(search.results()))
                    look(QStringLiteral("search for ") + word, card.id);
            }
            // Ready alone isn't enough, as it could still describe the page of the person before
            // while the new one is loading.
            QTRY_VERIFY(home.state() == RecipesHomeViewModel::Ready && !home.isRefreshing());
            // Someone who avoids very much may be left without a recipe of the day, which is no
            // failure here.
            if (home.hasDailyRecipe())
                look(QStringLiteral("recipe of the day"), home.dailyRecipe().id);
            for (const auto &section : rowsOf<CuratedRecipeSection>(home.curatedSections())) {
                for (const RecipeCard &card : section.recipes)
                    look(section.title, card.id);
            }
            for (const RMMealSchedule &day : MealsService::shared().mealsSchedule()) {
                for (const int id : day.allRecipeIds())
                    look(QStringLiteral("plan"), id);
            }
            QVERIFY2(advent.calendar(), qPrintable(person.name));
            QCOMPARE(advent.calendar()->numberOfDays(), 24);
            QSet<int> presents;
            for (const PublicAPIRecipeSummary &present : advent.calendar()->collection.recipes) {
                look(QStringLiteral("present"), present.id);
                presents.insert(present.id);
            }
            // All 24 presents must differ, except for those with more than two aversions. That
            // spares just the two persons who have all 16; "no pork, no alcohol" has two and still
            // needs 24.
            QVERIFY2(person.aversions.size() > 2 || presents.size() == 24, qPrintable(person.name));
        }
        QVERIFY2(leaks.isEmpty(), qPrintable(leaks.join(u'\n')));
    }

    void anEmptySearchSaysThatSomethingIsLeftOut()
    {
        Stage stage;
        RecipesFilterViewModel search;
        const auto lookFor = [&search](const char *word) {
            search.setSearchText(QString::fromLatin1(word));
            search.refresh();
            // A search that doesn't end in time gives -1, which can't be taken for an empty result
            // of 0.
            return QTest::qWaitFor([&search] { return !search.isSearching(); }) ? search.resultCount() : -1;
        };
        QVERIFY(lookFor("mussels") > 0);
        QCOMPARE(lookFor("xqzzk"), 0);
        QCOMPARE(search.emptyText(), QStringLiteral("Try another word, or fewer filters."));
        // The same word had results before, so the empty list and the longer text come from the
        // allergy.
        QVERIFY(stage.user().setAllergies({molluscs}, {}));
        QCOMPARE(lookFor("mussels"), 0);
        QVERIFY(search.emptyText().endsWith(QStringLiteral("Recipes with foods you avoid are left out.")));
    }

    // A favourite from before the allergy
    void whatIsOpenedNeverthelessSaysSo()
    {
        Stage stage;
        const auto warning = [](int recipe = 716) {
            RecipeViewModel page;
            page.setRecipeId(recipe);
            // Called by hand, as there is no QML engine here to do it once the properties are set.
            // Each call makes a new page, which meets the settings of that moment.
            page.componentComplete();
            return page.warning();
        };
        QCOMPARE(warning(), QString());
        QVERIFY(stage.user().setAllergies({nuts}, {pork}));
        QCOMPARE(warning(), QStringLiteral("Contains nuts"));
        QVERIFY(stage.user().setFoodProgram(FoodProgram::pregnancy));
        constexpr int steak = 379;
        // The nut allergy and the dislike of pork are still set, but this recipe is warned about
        // because of the program.
        QCOMPARE(warning(steak), QStringLiteral("Avoid during pregnancy"));
    }
};

QTEST_MAIN(tst_Offers)
#include "tst_Offers.moc"

/*
 * Checks the choice of recipes: the pick of the day, the query that a search sends, what a person
 * with a diet and allergies is offered, and the weekly meal plan. Most tests set up a Stage,
 * change the user's settings or move the shared clock, and then read view models or MealsService
 * again. Since clock and meals are shared objects, the order of moving the clock, announcing the
 * change and reading the plan matters.
 */
#include "tests/Stage/Stage.h"

#include "Managers/MealsService.h"
#include "Recipes/Home/DailyPick.h"
#include "Recipes/Home/RecipesHomeViewModel.h"
#include "Recipes/Search/RecipesFilterViewModel.h"
#include "system/Time/Clock.h"

#include <QTest>

// Which recipes are offered to whom.
class tst_Choice : public QObject
{
    Q_OBJECT

    static QStringList codes(const RMRecipe &recipe, const QSet<int> &avoided)
    {
        // Gathers complaints instead of failing at once, so that one run can name several
        // unsuitable recipes. An empty list means that the recipe suits.
        QStringList wrong;
        if (!recipe.diets.contains(3))
            wrong.append(QStringLiteral("%1 isn't vegan").arg(recipe.id));
        for (const RMRecipeIngredient &line : recipe.ingredients) {
            if (avoided.contains(line.ingredient->id))
                wrong.append(QStringLiteral("%1 holds %2").arg(recipe.id).arg(line.ingredient->id));
        }
        return wrong;
    }

private Q_SLOTS:
    void theRecipeOfTheDayIsDrawnAlikeEverywhere()
    {
        const QDate day(2026, 1, 1);
        const auto picks = [&](size_t count) {
            // The picks are dereferenced, so count must be above zero here; for 0 recipes there is
            // no pick, which is checked apart.
            return QList<size_t>{*dailyPick(count, day.addDays(-1)), *dailyPick(count, day),
                                 *dailyPick(count, day.addDays(1))};
        };
        // The numbers are pinned for 31 December, 1 January and 2 January. Any change to the way
        // of drawing shows here, even if it would still draw evenly.
        QCOMPARE(picks(100), (QList<size_t>{49, 75, 74}));
        // Unlike dailyTurn, dailyPick may give the same place on two days running: 5 and 5 here,
        // against 5 and 6 below.
        QCOMPARE(picks(7), (QList<size_t>{3, 5, 5}));
        QCOMPARE(dailyPick(1, day), 0u);
        QVERIFY(!dailyPick(0, day));
        QCOMPARE(dailyTurn(7, day), 5u);
        QCOMPARE(dailyTurn(7, day.addDays(1)), 6u); // not the same twice in a row
        QVERIFY(!dailyTurn(0, day));
    }

    void aSearchAsksForWhatIsSet()
    {
        Stage stage;
        // Dessert (1) is named before main (0), yet the query is expected to hold family=0,1.
        // Market and limit are sent although the selection doesn't mention them.
        const RecipesFilterViewModel::Selection selection{
            {MealFilterType::Category, {int(RecipeFamily::dessert), int(RecipeFamily::main)}},
            {MealFilterType::PreparationTime, {int(MealFilterPreparationTimeType::between15And30)}}};
        QStringList items;
        for (const auto &[name, value] : RecipesFilterViewModel::searchQueryItems(
                 selection, QStringLiteral("us"), QStringLiteral("soup")))
            items.append(name + u'=' + value);
        QCOMPARE(items.join(u' '), "market=us limit=100 q=soup family=0,1 prepAndCookTime=15-30");
    }

    // Neither as recipe of the day nor in the collections, the search or the week's meals.
    void aVeganWithANutAllergyIsOfferedNothingElse()
    {
        Stage stage;
        QVERIFY(stage.user().setFoodDiet(UserFoodDiet::vegan));
        QVERIFY(stage.user().setAllergies({SettingsAllergyType::nuts}, {}));
        const RecipeCatalogue &catalogue = stage.data().recipes();
        const QList<int> ids = catalogue.excludedIngredientIds(QStringLiteral("nuts"));
        const QSet<int> avoided(ids.begin(), ids.end());
        QVERIFY(!avoided.isEmpty());
        QStringList wrong;
        QSet<int> offered;
        // The recipe is dereferenced, so each offered id has to be in the catalogue. The ids are
        // kept as a set to count different recipes, not offers.
        const auto offer = [&](int id) {
            wrong += codes(*catalogue.recipe(id), avoided);
            offered.insert(id);
        };

        RecipesHomeViewModel home;
        home.refresh();
        QTRY_COMPARE(home.state(), RecipesHomeViewModel::Ready);
        // Sixty days give the daily pick many chances to go wrong. The recipe is read straight
        // after refresh(), so a new day must not leave the page without one.
        for (int day = 0; day < 60; ++day) {
            Clock::shared().set(Stage::today.addDays(day).startOfDay().addSecs(3600));
            home.refresh();
            QVERIFY(home.hasDailyRecipe());
            offer(home.dailyRecipe().id);
        }
        for (int row = 0; row < home.curatedSections()->count(); ++row) {
            const auto section = home.curatedSections()
                                     ->data(home.curatedSections()->index(row), Qt::UserRole)
                                     .value<CuratedRecipeSection>();
            for (const RecipeCard &card : section.recipes)
                offer(card.id);
        }
        // Without this, pages that offer next to nothing would pass, as there would be no recipe
        // to complain about.
        QVERIFY(offered.size() > 30);

        RecipesFilterViewModel search;
        for (const char *word : {"salad", "soup", "chocolate", "milk", "nut"}) {
            search.setSearchText(QLatin1String(word));
            search.refresh();
            // The results are read only when the search has ended; before that they could still be
            // those of the previous word.
            QTRY_VERIFY(!search.isSearching());
            QVERIFY(!search.hasFailed());
            for (int row = 0; row < search.results()->count(); ++row)
                offer(search.results()
                          ->data(search.results()->index(row), Qt::UserRole)
                          .value<RecipeCard>()
                          .id);
        }

        for (const RMMealSchedule &day : MealsService::shared().mealsSchedule()) {
            // One dish for breakfast and three each for lunch and dinner make seven.
            QCOMPARE(day.allRecipeIds().size(), 7);
            for (const int id : day.allRecipeIds())
                offer(id);
        }
        QVERIFY2(wrong.isEmpty(), qPrintable(wrong.join(u'\n')));
    }

    void theWeekTravelsAlong()
    {
        // Declared before the Stage, so it runs after the Stage is gone and the time zone holds
        // until then. The tzset() call makes the C library read TZ again.
        const auto restore = qScopeGuard([zone = qgetenv("TZ")] {
            qputenv("TZ", zone);
            tzset();
        });
        const auto arrive = [](const char *zone) {
            qputenv("TZ", zone);
            tzset();
            Clock::shared().set(QDateTime(Stage::today, QTime(15, 0)));
            // As after midnight: it is read again.
            Q_EMIT Clock::shared().dayChanged(Stage::today);
        };
        arrive("Europe/Paris");
        Stage stage;
        const auto week = MealsService::shared().mealsSchedule();
        // One zone lies west of Paris and one east, so a day kept as a moment instead of a date
        // would show. Midnight in Paris in June is still 15:00 of the day before in Los Angeles.
        for (const char *zone : {"America/Los_Angeles", "Asia/Tokyo"}) {
            arrive(zone);
            QCOMPARE(MealsService::shared().mealsSchedule(), week);
            QCOMPARE(week.front().day(), Stage::today);
        }
    }

    void noDishComesAgainWithinThreeDays_data()
    {
        QTest::addColumn<UserFoodDiet>("diet");
        QTest::newRow("everything") << UserFoodDiet::regular;
        QTest::newRow("vegetarian") << UserFoodDiet::vegetarian;
        QTest::newRow("vegan") << UserFoodDiet::vegan;
    }
    void noDishComesAgainWithinThreeDays()
    {
        QFETCH(const UserFoodDiet, diet);
        Stage stage;
        QVERIFY(stage.user().setFoodDiet(diet));
        QHash<int, QDate> lastDay; // by recipe
        QStringList tooSoon;
        for (int day = 0; day < 42; ++day) {
            // One minute past midnight, the clock is told to look at the time itself, so that the
            // plan moves on before its first day is read.
            Clock::shared().set(Stage::today.addDays(day).startOfDay().addSecs(60));
            Clock::shared().check();
            if (day == 30) // some days of the week are planned anew, between others that stay
                QVERIFY(stage.user().setAllergies({}, {SettingsAversionType::mushrooms}));
            const RMMealSchedule today = MealsService::shared().mealsSchedule().front();
            QCOMPARE(today.allRecipeIds().size(), 7);
            for (const int id : today.allRecipeIds()) {
                // A dish from day 10 is too soon on day 13, three days later, and fine on day 14.
                // As lastDay is updated within the loop, a dish that comes twice on one day is
                // found too, with a distance of 0.
                if (lastDay.contains(id) && lastDay[id].daysTo(today.day()) <= 3)
                    tooSoon.append(QStringLiteral("%1 on day %2").arg(id).arg(day));
                lastDay[id] = today.day();
            }
        }
        QVERIFY2(tooSoon.isEmpty(), qPrintable(tooSoon.join(u'\n')));
    }

    void theWeekStaysUntilItSuitsNoMore()
    {
        Stage stage;
        MealsService &meals = MealsService::shared();
        // Reads the plan anew on each call, so calls before and after a change can be compared.
        const auto ids = [&] {
            QList<QList<int>> days;
            for (const RMMealSchedule &day : meals.mealsSchedule())
                days.append(day.allRecipeIds());
            return days;
        };
        const auto week = ids();
        QCOMPARE(week.size(), 7);
        // No dish comes twice while there are others.
        QSet<int> all;
        for (const QList<int> &day : week)
            all += QSet<int>(day.begin(), day.end());
        QCOMPARE(all.size(), 7 * 7);
        // Breakfast is a breakfast; lunch has a starter, a main course and a dessert.
        const RecipeCatalogue &catalogue = stage.data().recipes();
        QList<int> courses;
        for (const int id : week.first())
            courses.append(catalogue.recipe(id)->family);
        // Family 3 is breakfast, 2 a starter, 0 a main course and 1 a dessert, so dinner is built
        // like lunch.
        QCOMPARE(courses, (QList<int>{3, 2, 0, 1, 2, 0, 1}));

        // The next day only its last one is new.
        Clock::shared().set(Stage::today.addDays(1).startOfDay().addSecs(60));
        Clock::shared().check();
        // Days two to seven of the old week must be days one to six of the new one, with the same
        // dishes in the same order.
        QCOMPARE(ids().first(6), week.last(6));

        QVERIFY(stage.user().setAllergies({SettingsAllergyType::gluten}, {}));
        for (const QList<int> &day : ids()) {
            for (const int id : day)
                QCOMPARE(meals.holdsAvoided(id), false);
        }
    }
};

QTEST_MAIN(tst_Choice)
#include "tst_Choice.moc"

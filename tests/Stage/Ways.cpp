#include "Ways.h"

#include <QTest>

void Ways::all()
{
    // What is clicked on. What is typed stands in quotes, "?" is waited for, "<" is Escape.
    QTest::addColumn<QString>("way");
    QTest::newRow("home") << "openCalendar < lunch/more setQuantity ?foodDetails < water";
    QTest::newRow("recipes") << "recipesTab ?dailyRecipe openFilters < dailyRecipe ?recipe < openMealPlan ?mealPlan";
    QTest::newRow("activities") << "activity addActivity < < activity/add running ?duration '30' date date add "
                                   "activity workout[1] ?edit edit";
    QTest::newRow("meal") << "lunch mealRecap/foodRow ?foodDetails foodDetails/quantity ?quantityEditor < < "
                             "mealRecap/favorite";
    QTest::newRow("search") << "plus searchFood ?searchField 'xqzzk' ?nothingFound < 'banana' ?searchResults/foodRow "
                               "searchResults/foodRow ?foodDetails < searchResults/select ?quantityEditor "
                               "confirmQuantity searchTabs/segment[1] addSelected ?review";
    QTest::newRow("trends") << "profileTab openWeight ?journal < nutritionCard ?journal < expenditureCard < "
                               "calorieBalanceCard < stepsCard < waterCard";
    QTest::newRow("profile") << "profileTab addWeight < settings ?calories recalculatePlan ?continue";
    QTest::newRow("plan") << "profileTab settings calories < < macros < diet < meals < allergies <";
    QTest::newRow("person") << "profileTab settings profileDetails gender < age < height < trainings < < "
                               "measurementUnits energyUnit < < thisDevice";
    QTest::newRow("family") << "profileTab settings familyProfile aboutYou < updateWeight < caloriesBalance 2026-06-15";
}

void Ways::walk(Stage &stage, const QString &way, const std::function<void(const QString &step)> &look)
{
    look(QStringLiteral("home"));
    for (const QString &step : way.split(u' ', Qt::SkipEmptyParts)) {
        if (step.startsWith(u'\'')) {
            stage.type(step.sliced(1).chopped(1));
        } else if (step.startsWith(u'?')) {
            stage.await(step.sliced(1));
        } else if (step == u"<") {
            stage.press(Qt::Key_Escape);
            continue;
        } else {
            stage.click(step);
        }
        look(step);
    }
}

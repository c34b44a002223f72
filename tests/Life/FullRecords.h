/*
 * Builds filled-in sample records and hands them to a callable, one list for each kind of record.
 * inDiary() and inDays() put their lists together from smaller builders such as food(), settings()
 * and body(), while walk() and recap() give single records. Nearly all times come from `day` and
 * at(), so the samples share one Monday in UTC. Nothing is kept here: a call makes new objects,
 * and the callable decides what becomes of them.
 */
#pragma once

#include "Managers/UnsettledMeals.h"
#include "Models/Diary/FoodTables.h"
#include "Models/Recipes/RMMeal.h"
#include "Models/User/RMUser.h"
#include "TovuKoviKit/Records/DayRecords.h"
#include "TovuKoviKit/Records/DayTargets.h"
#include "TovuKoviKit/Records/Goal.h"
#include "TovuKoviKit/Records/UserAttributes.h"
#include "TovuKoviKit/Records/Workout.h"
#include "WeeklyRecap/Week/ArchiveRecord.h"
#include "system/Health/HealthStore.h"

// One record of each kind, as people have them, whose every value is another: so swapped columns show. A new
// member gets a value here, too.
namespace FullRecords {

inline const QDate day{2026, 6, 15}; // a Monday

// UTC makes these the same instants in whatever time zone the machine runs: at(17) is the moment
// that the text in UnsettledMeals below spells out.
inline QDateTime at(int hour, int minute = 0)
{
    return {day, QTime(hour, minute), Qt::UTC};
}

// The caller gives the calories; the other nutrients are fixed and differ from one another, so two
// of them read in the wrong order can't compare equal.
inline NutritionFacts facts(double calories)
{
    NutritionFacts facts;
    facts.calories = calories;
    facts.carbs = 31.25;
    facts.protein = 17.5;
    facts.fat = 9.75;
    facts.calcium = 101;
    facts.cholesterol = 102;
    facts.fiber = 3.5;
    facts.iron = 4.5;
    facts.potassium = 105;
    facts.sodium = 106;
    facts.sugar = 7.5;
    facts.addedSugar = 2.5;
    facts.monounsaturatedFat = 1.5;
    facts.polyunsaturatedFat = 1.25;
    facts.transFat = 0.5;
    facts.saturatedFat = 5.5;
    facts.vitaminA = 107;
    facts.vitaminC = 108;
    facts.vitaminD = 109;
    return facts;
}

// Record has to derive from NutritionFacts and have the members set below. The number also goes
// into foodId: 200 gives "food-200", which tells the foods of the three tables apart.
template<class Record>
Record food(double calories)
{
    FoodServing bowl;
    // The cast picks the base part, so this fills in the nutrients and leaves the serving's own
    // members alone. One calorie more than the food has, 201 against 200, shows which of the two a
    // value was read from.
    static_cast<NutritionFacts &>(bowl) = facts(calories + 1);
    bowl.isDefault = true;
    bowl.servingAmount = 240;
    bowl.servingUnit = ServingUnit::ml;
    bowl.measurementDescription = "bowl";

    Record food;
    static_cast<NutritionFacts &>(food) = facts(calories);
    food.mealType = MealType::dinner;
    food.name = "Lentil soup";
    food.imageURL = QUrl("https://nomivo.invalid/pictures/soup.jpg");
    food.categoryValue = "beansAndLegumes";
    food.subCategoryValue = "lentil";
    food.foodId = "food-" + QString::number(calories);
    food.recipeId = "12";
    food.measurementDescription = "ml";
    food.servingAmount = 250;
    food.servingMultiplier = 1.5;
    food.servings = QList<FoodServing>{bowl};
    return food;
}

inline RMUserSettings settings()
{
    RMUserSettings settings;
    settings.goal = int(SettingsGoalType::gainMuscle);
    settings.stepsPerDay = 1;
    settings.foodProgram = 2;
    // No two of the five times share an hour or a minute.
    settings.breakfastReminderTime = QTime(7, 10);
    settings.lunchReminderTime = QTime(12, 20);
    settings.dinnerReminderTime = QTime(19, 30);
    settings.hasSnacks = true;
    settings.morningReminderTime = QTime(6, 40);
    settings.afterDinnerReminderTime = QTime(20, 50);
    settings.timeToGoal = 26;
    settings.firstName = "Ada";
    // Kept as text, whereas goal above is kept as the number of its enumerator.
    settings.exerciseFrequency = text(ExerciseFrequency::threeToFive);
    settings.smartWatchModel = "Other";
    settings.allergies = QStringList{"celery"};
    settings.aversions = QStringList{"lamb"};
    settings.specificGoals = QStringList{"wedding"};
    settings.otherGoals = QStringList{"Improve my sleep"};
    settings.calorieTarget = 2150;
    settings.caloriesBurnedGoal = 450;
    settings.stepsGoal = 8500;
    settings.waterGoalLiters = 2.25;
    // Three different shares that still add up to 100.
    settings.proteinPercent = 30;
    settings.carbsPercent = 45;
    settings.fatPercent = 25;
    return settings;
}

inline UserAttributes body()
{
    UserAttributes body;
    body.creationDate = at(0, 1);
    body.name = "Ada L.";
    body.birthDate = QDateTime(QDate(1990, 3, 4), QTime(12, 0), Qt::UTC);
    body.gender = "female";
    body.height = 171;
    body.weight = 71.5;
    body.targetWeight = 75;
    body.startWeight = 69.5;
    body.startDate = at(0, 2);
    body.activity = "active";
    body.foodDiet = "vegetarian";
    return body;
}

// `take` gets all records of each table of the diary, one table after the other.
template<class F>
void inDiary(F &&take)
{
    // `take` gets a list of another type with every call, so it has to be generic, such as a
    // lambda with an auto parameter.
    auto eaten = food<RMTrackedFood>(200);
    eaten.date = at(17);
    eaten.lastAddition = 0.5;
    take(QList{eaten});

    auto draft = food<RMDraftedFood>(300);
    draft.id = "DRAFT";
    draft.createdDate = at(9);
    take(QList{draft});

    auto favorite = food<RMFavoriteFood>(400);
    favorite.id = "FAVORITE-FOOD";
    // The id of the RMFavoriteMeal handed over right after, so the food belongs to a meal that is
    // there.
    favorite.favoriteMealId = "FAVORITE-MEAL";
    take(QList{favorite});
    take(QList{RMFavoriteMeal{"FAVORITE-MEAL", "Soup night", at(10), MealType::lunch, {}}});

    RMMealSchedule plan;
    plan.date = RMMealSchedule::dateOf(day);
    plan.foodDiet = 3;
    plan.foodProgram = 2;
    plan.breakfastRecipes = {21, 22};
    plan.lunchRecipes = {23};
    plan.dinnerRecipes = {24};
    take(QList{plan});

    RMUser user;
    user.dbUpdatedDate = at(1);
    user.createdDate = at(2);
    user.registrationDate = at(3);
    user.hasSeenFeedback = true;
    user.region = "CA";
    RMUser nobody; // with the other flag
    nobody.id = 1;
    nobody.hasSeenInstagram = true;
    nobody.createdDate = at(4);
    take(QList{user, nobody});

    take(QList{settings()});

    take(QList{RMFavoriteRecipe{0, 21, at(5)}});
    take(QList{UnsettledMeals{0, {"2026-06-15T17:00:00.000Z dinner"}}});
}

// The same for the daily records.
template<class F>
void inDays(F &&take)
{
    Workout run;
    run.id = 7;
    run.date = at(15);
    run.duration = 1800;
    run.activityType = "running";
    run.origin = "nutrition";
    run.calories = 310;
    run.distance = 5200;
    run.associatedUserSessionId = 8;
    run.sessionName = "By the river";
    run.isEditable = false;
    take(QList{run});

    take(QList{Water{at(11), 0.75}});
    take(QList{Weight{at(6), 71.5}});
    take(QList{Mindfulness{at(8), 2}});

    take(QList{body()});

    Goal steps(at(0), GoalType::steps, 8500);
    // 6800 of 8500 steps is 0.8, so value, goal and achievement agree.
    steps.value = 6800;
    steps.achievement = 0.8;
    steps.push = true;
    steps.inApp = false;
    take(QList{steps});

    take(QList{AppUsage{at(0, 3), "nutrition", true}});
    Meal dinner(at(17), MealType::dinner);
    // Fits the tracked food of inDiary(), which has the same hour, 200 calories and a multiplier
    // of 1.5: 200 × 1.5 = 300.
    dinner.calories = 300;
    dinner.items = 1;
    take(QList{dinner});
    // Values go by position here. They repeat the targets and shares of settings(), and the 75 is
    // the targetWeight of body().
    take(QList{DayTargets{at(0), 2150, 450, 8500, 2.25, 30, 45, 25, 3, 75}});
}

inline HealthSample walk()
{
    return {HealthDataKind::workout, at(13), at(14), 190, "watch", "walk-1", "walking", 4100};
}

inline WeeklyRecap::ArchiveRecord recap()
{
    // Designated initializers have to follow the order in which the members are declared, so a new
    // member goes in at its own place.
    return {.status = WeeklyRecap::RecapStatus::inProgress,
            .index = 3,
            .page = WeeklyRecap::ScreenKind::topMeal,
            .answer = WeeklyRecap::IntakeAnswer::everything,
            .weightLogged = 71.5,
            .weightLoggedOn = day,
            .weightSkipped = true,
            .added = false,
            .focus = {{"Drink", "One more glass a day"}},
            .focusDone = {0},
            .focusReminders = {1}};
}

} // namespace FullRecords

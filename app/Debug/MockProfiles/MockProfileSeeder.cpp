/*
 * Turns a MockProfileWorld into records for two stores, which have to be in memory. diary() is the
 * common source: its foods go into the DataManager, and meals() sums the same foods up for the
 * DataPersistenceManager, so both stores tell of the same days. Nothing is random, so dishes,
 * times and amounts follow from the world alone. Failures are logged and not returned to the
 * caller.
 */
#include "MockProfileSeeder.h"

#include "Managers/DataManager.h"
#include "Models/Diary/FoodTables.h"
#include "Models/Diary/RMTrackedFood.h"
#include "Models/User/RMUser.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Storage/AppPaths.h"
#include "system/Time/LocalTime.h"

#include <QDir>
#include <QImageReader>
#include <QPainter>
#include <QSaveFile>
#include <algorithm>
#include <cmath>

namespace {

struct PlannedMeal
{
    MealType type;
    double share; // of the day's energy
    int hour;
};

using MealPlan = std::vector<PlannedMeal>;

// The shares of a plan add up to 1, so the meals together carry the day's energy. Counts above 4
// use the plan of four. Meals are listed by hour, an order that meals() relies on later.
const MealPlan &mealPlan(int meals)
{
    static const std::array<MealPlan, 4> plans = {
        MealPlan{{MealType::lunch, 1, 13}}, MealPlan{{MealType::lunch, 0.5, 13}, {MealType::dinner, 0.5, 20}},
        MealPlan{{MealType::breakfast, 0.25, 8}, {MealType::lunch, 0.40, 13}, {MealType::dinner, 0.35, 20}},
        MealPlan{{MealType::breakfast, 0.22, 8},
                 {MealType::lunch, 0.35, 13},
                 {MealType::snack, 0.10, 16},
                 {MealType::dinner, 0.33, 20}}};
    return plans[std::clamp(meals, 1, 4) - 1];
}

struct Dishes
{
    const char *main;
    const char *side;
};

// The rows follow the values of MealType and the columns rotate by day. Days before the week are
// negative, hence the absolute value: day -4 takes column 1. The names also serve as translation
// ids in portion().
const Dishes &dishes(MealType meal, qint64 day)
{
    static constexpr Dishes names[][3] = {
        {{"Greek yogurt", "Granola"}, {"Oatmeal", "Banana"}, {"Whole grain toast", "Scrambled eggs"}},
        {{"Chicken salad", "Wholemeal bread"},
         {"Pasta bolognese", "Green salad"},
         {"Rice bowl", "Grilled tofu"}},
        {{"Roasted salmon", "Steamed vegetables"},
         {"Vegetable soup", "Cheese omelette"},
         {"Beef stir-fry", "Basmati rice"}},
        {{"Apple", "Almonds"}, {"Cottage cheese", "Berries"}, {"Protein bar", "Orange"}}};
    return names[int(meal)][std::abs(day) % 3];
}

// Ignores case; a name that is not listed here becomes "other" and is not dropped.
WorkoutActivityType activity(const QString &name)
{
    const QString kind = name.toLower();
    if (kind == QLatin1StringView("run"))
        return WorkoutActivityType::running;
    if (kind == QLatin1StringView("walk"))
        return WorkoutActivityType::walking;
    if (kind == QLatin1StringView("speed rope"))
        return WorkoutActivityType::jumpRope;
    if (kind == QLatin1StringView("strength"))
        return WorkoutActivityType::traditionalStrengthTraining;
    return WorkoutActivityType::other;
}

// A picture of the application as a photo in a file, which is what a food of the diary has.
QUrl photo(const WeeklyRecap::RecapImage &image)
{
    // Without an asset the image already has its own address, and there is nothing to draw.
    if (image.asset.isEmpty())
        return image.url;
    const QString folder = AppPaths::caches() + QStringLiteral("/MockProfiles/");
    const QString path = folder + image.asset + QStringLiteral(".jpg");
    // A photo that was written once is used again as it is, so a changed picture shows up only
    // after the old file is gone.
    if (!QFile::exists(path)) {
        QImageReader reader(QStringLiteral(":/pictures/%1.svg").arg(image.asset));
        reader.setScaledSize(QSize(640, 640));
        // JPEG knows no transparency, so the picture is drawn onto an opaque, filled background.
        QImage table(640, 640, QImage::Format_RGB32);
        table.fill(QColor(246, 245, 241));
        const QImage meal = reader.read();
        // The painter is a temporary that ends with this statement, so it has let go of the image
        // before the image is saved.
        QPainter(&table).drawImage(0, 0, meal);
        QDir().mkpath(folder);
        // Never half a file: it would be taken for the photo from then on.
        QSaveFile file(path);
        // The checks run from left to right and stop at the first failure. Without commit() the
        // QSaveFile throws its data away and no file appears under the path.
        if (meal.isNull() || !file.open(QIODevice::WriteOnly) || !table.save(&file, "JPG", 85) ||
            !file.commit())
            qWarning("There is no photo of the mock profile's best meal");
    }
    return QUrl::fromLocalFile(path);
}

RMTrackedFood portion(const PlannedMeal &meal, const QDateTime &moment, const QString &name)
{
    RMTrackedFood food;
    food.date = moment;
    food.mealType = meal.type;
    food.name = qtTrId(name.toUtf8().constData());
    food.measurementDescription = QStringLiteral("serving");
    food.servingAmount = 1;
    return food;
}

// Grams come from a percentage of the energy: 30 percent of 400 kcal is 120 kcal, which at 4 kcal
// a gram makes 30 g. They are computed from the unrounded calories, so rounding does not add up.
RMTrackedFood dish(const PlannedMeal &meal, const QDateTime &moment, const char *name,
                   const WeeklyRecap::Day &day, double calories)
{
    RMTrackedFood food = portion(meal, moment, QString::fromLatin1(name));
    food.calories = std::round(calories);
    food.protein = std::round(day.pp * calories / 100 / kilocaloriesInAGram.protein);
    food.carbs = std::round(day.cp * calories / 100 / kilocaloriesInAGram.carbs);
    food.fat = std::round(day.fp * calories / 100 / kilocaloriesInAGram.fat);
    return food;
}

// The day whose dinner is the best meal of the week: the first full one.
std::optional<QDate> bestMealDay(const WeeklyRecap::Input &input)
{
    // Without a best meal the loop does not run at all. A day needs two meals or more because the
    // plan for a single meal has no dinner to replace.
    for (int i = 0; input.best && i < 7; ++i) {
        if (input.days[i] && input.days[i]->meals >= 2)
            return input.weekStart.addDays(i);
    }
    return {};
}

std::vector<RMTrackedFood> diary(const MockProfileWorld &world)
{
    const WeeklyRecap::Input &input = world.input;
    const std::optional<QDate> bestDay = bestMealDay(input);
    std::vector<RMTrackedFood> foods;
    for (const auto &[date, day] : world.days) {
        if (day.meals < 1)
            continue;
        for (const PlannedMeal &meal : mealPlan(day.meals)) {
            const QDateTime moment(date, QTime(meal.hour, 0));
            // An empty bestDay equals no date, so a world without a best meal goes on to the
            // ordinary dishes.
            if (date == bestDay && meal.type == MealType::dinner) {
                RMTrackedFood food = portion(meal, moment, input.best->name);
                food.imageURL = photo(input.best->image);
                // Overwrites just the Nutrients part of the food; the name, time and photo set
                // before stay. The best meal brings its own energy, so this day's foods need not
                // add up to the day's figure.
                static_cast<Nutrients &>(food) = *input.best;
                foods.push_back(food);
                continue;
            }
            const Dishes &names = dishes(meal.type, input.weekStart.daysTo(date));
            const double calories = day.kcal * meal.share;
            // The main dish takes 65 percent of the meal and the side 35. On a day of 2000 kcal
            // with three meals, lunch gets 800 kcal, split into 520 and 280.
            foods.push_back(dish(meal, moment, names.main, day, calories * 0.65));
            foods.push_back(dish(meal, moment, names.side, day, calories * 0.35));
        }
    }
    return foods;
}

// The totals that the diary keeps with the daily records. Its foods come in the order of their meals.
std::vector<Meal> meals(const std::vector<RMTrackedFood> &foods)
{
    std::vector<Meal> meals;
    for (const RMTrackedFood &food : foods) {
        // Dishes of one meal share the same moment and stand next to each other, so comparing with
        // the last entry is enough. A food list in another order would split a meal into several
        // entries.
        if (meals.empty() || meals.back().date != food.date)
            meals.emplace_back(food.date, food.mealType);
        meals.back().calories += food.totalCalories();
        ++meals.back().items;
    }
    return meals;
}

RMUserSettings settings(const MockProfileWorld &world)
{
    const WeeklyRecap::Input &input = world.input;
    RMUserSettings settings;
    settings.goal = int(input.weight.goal);
    // At a third of a kilogram a week
    if (const auto &weight = input.weight;
        weight.goal != WeeklyRecap::WeightGoal::maintain && !weight.history.isEmpty())
        settings.timeToGoal =
            std::max(2, int(std::ceil(3 * std::abs(weight.history.constLast().v - weight.target))));
    settings.firstName = QStringLiteral("Mock ") + world.profileId;
    // The last of the goals counts; without goals the target is 1800.
    settings.calorieTarget = input.goals ? int(input.goals->back()) : 1800;
    if (input.macros) {
        settings.proteinPercent = int(input.macros->p);
        settings.carbsPercent = int(input.macros->c);
        settings.fatPercent = int(input.macros->f);
    }
    return settings;
}

UserAttributes attributes(const MockProfileWorld &world)
{
    const WeeklyRecap::WeightInfo &weight = world.input.weight;
    UserAttributes attributes;
    attributes.creationDate = LocalTime::startOf(world.registrationDate);
    attributes.name = QStringLiteral("Mock ") + world.profileId;
    // Makes the person exactly 34 on the first day of the week.
    attributes.birthDate = LocalTime::startOf(world.input.weekStart.addYears(-34));
    attributes.gender = rawText(UserGender::female);
    attributes.height = 168;
    // The last point of the history is taken as the present weight; with an empty history the
    // weight stays unset.
    if (!weight.history.isEmpty())
        attributes.weight = weight.history.constLast().v;
    attributes.targetWeight = weight.target;
    attributes.activity = rawText(UserActivity::moderate);
    return attributes;
}

// Those of a week fall on its days 1, 3, 5, 0, 2 and so on; none lies ahead.
std::vector<Workout> workouts(const MockProfileWorld &world)
{
    std::vector<Workout> workouts;
    // Runs from the earlier weeks through the one after weekStart, as far as today allows.
    for (int week = -world.earlierWeeks; week <= 1; ++week) {
        // Starts over with each week but runs on across the kinds: two runs take days 1 and 3, and
        // a walk after them takes day 5.
        int slot = 1;
        for (const WeeklyRecap::Workout &kind : world.input.workouts) {
            for (int i = 0; i < kind.count; ++i) {
                const QDate day = world.input.weekStart.addDays(7 * week + slot);
                if (day > world.today)
                    continue;
                Workout workout(activity(kind.name), WorkoutOrigin::healthKit(),
                                LocalTime::at(day, QTime(18, 0)), {}, false);
                workout.duration = 45 * 60;
                // The energy of a kind is shared among its workouts, so 900 kcal over 3 make 300
                // each. The count cannot be 0 inside this loop.
                workout.calories = kind.kcal / kind.count;
                workouts.push_back(workout);
                slot = (slot + 2) % 7;
            }
        }
    }
    return workouts;
}

// Whether a store takes a made-up person at all.
bool isFree(bool inMemory)
{
    if (!inMemory)
        qWarning("A mock profile is never written into a file");
    return inMemory;
}

void tellFailure(const DatabaseResult<> &written)
{
    if (!written)
        qWarning("Records of the mock profile are missing: %ls", qUtf16Printable(written.error().message));
}

} // namespace

// Writes the user, the settings and the foods of the diary in a single data.write() call, whose
// result is logged if it failed.
void MockProfileSeeder::seed(DataManager &data) const
{
    Database &personal = data.personal();
    if (!isFree(personal.isInMemory()))
        return;
    RMUser user;
    user.createdDate = LocalTime::startOf(m_world.registrationDate);
    user.registrationDate = user.createdDate;
    tellFailure(data.write([&]() -> DatabaseResult<> {
        auto written = Records::upsert(personal, user).and_then([&] {
            return Records::upsert(personal, settings(m_world));
        });
        // After a failure and_then() passes the error on, so the remaining foods are not inserted
        // and the first error is the one returned. The map() drops the number that insert()
        // yields, to match the type of written.
        for (const RMTrackedFood &food : diary(m_world))
            written = written.and_then([&] { return Records::insert(personal, food); }).map([](qint64) {});
        return written;
    }));
}

// Derives the meals from a fresh diary() of the same world, so they match the foods of the other
// store without reading it.
void MockProfileSeeder::seed(DataPersistenceManager &records) const
{
    if (!isFree(records.isInMemory()))
        return;
    MockKoviDatabaseSeed seed{attributes(m_world), {}, {}, workouts(m_world), meals(diary(m_world))};
    // Counted from the day a week after weekStart: a t of 0 falls on that day and -7 on weekStart
    // itself.
    for (const WeeklyRecap::WeightPoint &point : m_world.input.weight.history)
        seed.weights.push_back({LocalTime::startOf(m_world.input.weekStart.addDays(7 + point.t)), point.v});
    for (const auto &[date, day] : m_world.days) {
        // Water grows with the meals, so 3 meals give 2.0; a day without meals gets no entry.
        if (day.meals > 0)
            seed.waters.push_back({LocalTime::startOf(date), 1.4 + 0.2 * day.meals});
    }
    tellFailure(records.seed(seed));
}

// The diary after a month and after ten years: what the user waits for must not grow with it.
#include "Managers/TrackedFoodManager.h"
#include "Models/Diary/FoodTables.h"
#include "Models/Diary/NutritionalInformations.h"
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Time/LocalTime.h"

#include <QCoreApplication>
#include <QTemporaryDir>

namespace {

// The long diary holds 15 * 3650 = 54750 foods, the young one 15 * 30 = 450.
constexpr int foodsInADay = 15;
constexpr int days = 3650;
constexpr int youngDays = 30;

// The number alone decides what is eaten and when, so a diary is filled the same way each time.
// Number 14 gives MealType(2) at 10:00, since 14 % 4 is 2 and 8 + 14 % 12 is 10; the hours run
// from 8 to 19.
RMTrackedFood food(int number, const QDate &day)
{
    FoodServing serving;
    serving.measurementDescription = QStringLiteral("slice");
    serving.servingAmount = 30;
    serving.servingUnit = ServingUnit::gram;
    serving.calories = 75.5;
    serving.carbs = 12.25;
    serving.protein = 3.5;
    serving.fat = 1.2;
    for (const MicronutrientField &field : micronutrientFields)
        serving.*field.amount = 0.125;
    Food bread;
    bread.id = QString::number(number);
    bread.name = QStringLiteral("Wholemeal bread %1").arg(number);
    bread.images = {{QStringLiteral("https://pictures.example.com/breads/%1.jpg").arg(number), {}}};
    bread.servings = {serving, serving, serving};
    return RMTrackedFood(bread, MealType(number % 4), LocalTime::at(day, QTime(8 + number % 12, 0)));
}

// A diary that ends today, in files of its own.
struct Diary
{
    explicit Diary(int length)
    {
        // Set before the stores are opened, so that they find the temporary directory.
        qputenv("NOMIVO_HOME", home.path().toUtf8());
        records = std::make_unique<DataPersistenceManager>();
        data = DataManager::open().value();
        healthStore = std::make_unique<LocalHealthStore>(QStringLiteral("nomivo"));
        health = std::make_unique<HealthKitManager>(*records, *healthStore);
        user = std::make_unique<UserManager>(*data, *health);
        foods = std::make_unique<TrackedFoodManager>(*data, *health, *user);
        // fill() puts foods into one store and meals into the other, so it runs inside a write of
        // both. A diary filled only in part would give misleading figures, so a failure ends the
        // program.
        const auto filled = records->write([&] { return data->write([&] { return fill(length); }); });
        if (!filled)
            qFatal("The diary can't be filled: %s", qPrintable(filled.error().message));
    }

    // Goes from the oldest day to today: with a length of 30, i = 30 is 29 days ago and i = 1 is
    // today. After the first error nothing more is inserted, and that error is what the caller
    // gets.
    DatabaseResult<> fill(int length)
    {
        DatabaseResult<> result;
        for (int i = length; i > 0; --i) {
            const QDate day = Clock::today().addDays(1 - i);
            for (int number = 0; result && number < foodsInADay; ++number)
                result = Records::insert(data->personal(), food(number, day)).map([](qint64) {});
            for (const MealType type : allCases<MealType>()) {
                Meal meal(LocalTime::at(day, QTime(12, 0)), type);
                meal.calories = 280;
                meal.items = 4;
                if (result)
                    result = records->insertOrReplace(meal).map([](qint64) {});
            }
        }
        return result;
    }

    // The order matters at the end: members are destroyed from the last to the first, so the
    // managers go before the stores they were given, and the directory goes when all of them are
    // gone.
    QTemporaryDir home;
    std::unique_ptr<DataPersistenceManager> records;
    std::unique_ptr<LocalHealthStore> healthStore;
    std::unique_ptr<HealthKitManager> health;
    std::unique_ptr<DataManager> data;
    std::unique_ptr<UserManager> user;
    std::unique_ptr<TrackedFoodManager> foods;
};

// Filled once for all benchmarks of this length; there is one diary at a time.
Diary &diaryOf(int length)
{
    static std::unique_ptr<Diary> diary;
    static int present = 0;
    // A length of 0 stands for no diary yet. The old diary is destroyed before the new one is
    // made, as both would use the same environment variable. A reference from an earlier call is
    // therefore dead once another length is asked for.
    if (std::exchange(present, length) != length) {
        diary.reset();
        diary = std::make_unique<Diary>(length);
    }
    return *diary;
}

void readDay(benchmark::State &state, int length)
{
    Diary &diary = diaryOf(length);
    int i = 0;
    for (auto _ : state) {
        // Goes round the last thirty days, 1 to 29 days ago and then today. Both diaries have
        // these days, so their figures can be compared.
        const auto foods = diary.foods->foods(Clock::today().addDays(-(++i % youngDays)));
        benchmark::DoNotOptimize(NutritionalInformations(*foods));
    }
}

void logFood(benchmark::State &state, int length)
{
    Diary &diary = diaryOf(length);
    std::vector<RMTrackedFood> logged;
    // What was logged goes again now and then, so that the days stay as long as they are.
    const auto cleanUp = [&] {
        return diary.foods->write([&] {
            DatabaseResult<> result;
            // The list is emptied before the removal, so no food is removed twice. After the first
            // error the rest is passed over and the error is kept.
            for (const RMTrackedFood &food : std::exchange(logged, {}))
                result = result ? diary.foods->remove(food) : result;
            return result;
        });
    };
    int i = 0;
    for (auto _ : state) {
        ++i;
        // Numbers from 1001 on differ from the 0 to 14 of the filled days. Thirty rounds add one
        // food to each of thirty days, and then they are removed outside the timing.
        auto added = diary.foods->add(food(1000 + i, Clock::today().addDays(-(i % youngDays))));
        if (!added)
            state.SkipWithError("not logged");
        logged.push_back(std::move(*added));
        if (logged.size() == youngDays) {
            state.PauseTiming();
            if (!cleanUp())
                state.SkipWithError("not removed");
            state.ResumeTiming();
        }
    }
    // The rounds are seldom a multiple of 30: after 100 of them, 10 foods are left. They have to
    // go too, because the next benchmarks may use the same diary.
    if (!cleanUp())
        state.SkipWithError("not removed");
}

void ReadDiaryDay(benchmark::State &state)
{
    readDay(state, days);
}
void ReadDiaryDayYoung(benchmark::State &state)
{
    readDay(state, youngDays);
}
void LogFood(benchmark::State &state)
{
    logFood(state, days);
}
void LogFoodYoung(benchmark::State &state)
{
    logFood(state, youngDays);
}

// What SQLite alone needs to keep one food for good.
void InsertRecordFloor(benchmark::State &state)
{
    // A database of its own with the same kind of record as in LogFood, but without the managers.
    // The difference between the two figures is what the managers add.
    const QTemporaryDir home;
    const auto database = Database::open(home.filePath(QStringLiteral("floor.sqlite"))).value();
    (void)Records::createTable<RMTrackedFood>(*database);
    int i = 0;
    for (auto _ : state) {
        if (!Records::insert(*database, food(++i, Clock::today())))
            state.SkipWithError("not stored");
    }
}

void YearOfEnergy(benchmark::State &state)
{
    // Called only so that the long diary is in place; Meal::fetch() is not handed a store.
    diaryOf(days);
    for (auto _ : state) {
        // Both ends count, so 364 days back gives 365 days. The meals of a day are added up under
        // its date, which leaves one entry a day.
        const auto meals = Meal::fetch(Clock::today().addDays(-364), Clock::today());
        std::map<QDate, double> energy;
        for (const Meal &meal : *meals)
            energy[meal.date.date()] += meal.calories;
        if (energy.size() != 365)
            state.SkipWithError("not a year");
    }
}

// What a start looks at, and what it does when the daily records are lost.
void CheckTotals(benchmark::State &state)
{
    Diary &diary = diaryOf(days);
    for (auto _ : state)
        MealTotals(diary.data->personal()).repair();
}
void RestoreTotals(benchmark::State &state)
{
    Diary &diary = diaryOf(days);
    for (auto _ : state) {
        state.PauseTiming();
        // Deletes through a second connection, which is closed again at the end of the statement,
        // before the repair starts.
        SQLite::Database(diary.records->dbPath().toStdString(), SQLite::OPEN_READWRITE)
            .exec("DELETE FROM meals");
        state.ResumeTiming();
        MealTotals(diary.data->personal()).repair();
        // Each day has four meals again, 3650 * 4 = 14600 in all. This count is part of the
        // measured time.
        if (diary.records->count<Meal>().value() != days * 4)
            state.SkipWithError("not restored");
    }
}

} // namespace

// They run in this order, and each change of length fills a diary anew: the long one for the first
// three, the young one for two, then the long one again. A benchmark put elsewhere can add another
// filling.
BENCHMARK(ReadDiaryDay)->Unit(benchmark::kMicrosecond);
BENCHMARK(YearOfEnergy)->Unit(benchmark::kMicrosecond);
BENCHMARK(LogFood)->Unit(benchmark::kMicrosecond);
BENCHMARK(LogFoodYoung)->Unit(benchmark::kMicrosecond);
BENCHMARK(ReadDiaryDayYoung)->Unit(benchmark::kMicrosecond);
BENCHMARK(CheckTotals)->Unit(benchmark::kMicrosecond);
BENCHMARK(RestoreTotals)->Unit(benchmark::kMillisecond);
BENCHMARK(InsertRecordFloor)->Unit(benchmark::kMicrosecond);

int main(int argc, char **argv)
{
    printFiguresOnly();
    QCoreApplication application(argc, argv);
    benchmark::Initialize(&argc, argv);
    // Without limits the exit code is 1 only when a benchmark reports an error; growth shows when
    // a figure is held against its young counterpart.
    return takeFigures();
}

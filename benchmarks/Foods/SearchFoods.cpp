/*
 * Times searches among the foods for four kinds of typed text and, separately, the reading of the
 * foods. No limits are given, so the figures are printed without a verdict.
 */
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "backend/Foods/FoodSearch.h"

// Finding and ranking among all foods, while somebody types.
static void SearchFoods(benchmark::State &state, const char *text)
{
    // The library may call this function several times for a case. Being static, table and search
    // are built at the first call, outside the timed loop, and serve all four cases.
    static const FoodTable table(QStringLiteral(":/foods"));
    static const FoodSearch search(table, QStringLiteral(":/foods"));
    const QString typed = QString::fromUtf8(text);
    for (auto _ : state)
        benchmark::DoNotOptimize(search.find(typed, 50));
}
BENCHMARK_CAPTURE(SearchFoods, word, "milk")->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(SearchFoods, beginning, "cho")->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(SearchFoods, words, "grilled chicken breast with rice")->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(SearchFoods, slips, "bannana bred")->Unit(benchmark::kMicrosecond);

// What the backend's start costs.
static void ReadFoods(benchmark::State &state)
{
    for (auto _ : state) {
        const FoodTable table(QStringLiteral(":/foods"));
        // Built and destroyed in each round, so both count in the time.
        const FoodSearch search(table, QStringLiteral(":/foods"));
        benchmark::DoNotOptimize(search.find(QStringLiteral("milk"), 1));
    }
}
BENCHMARK(ReadFoods)->Unit(benchmark::kMillisecond);

int main(int argc, char **argv)
{
    printFiguresOnly();
    benchmark::Initialize(&argc, argv);
    return takeFigures();
}

/*
 * Times one filtered search in the recipe book and, separately, the reading of the whole book.
 * Both call the book directly, without client or event loop.
 */
#include "benchmarks/Figures.h"

#include "backend/Recipes/RecipeBook.h"

// The service's own work, while somebody types and taps filters.
static void FilterRecipes(benchmark::State &state)
{
    // Read once, at the first call and outside the timed loop.
    static const RecipeBook book(QStringLiteral(":/recipes"));
    const RecipeBook::Filter filter{.text = QStringLiteral("tomato"),
                                    .diets = {2},
                                    .minutes = {{15, 30}},
                                    .withoutAllergens = {QStringLiteral("nuts")},
                                    .withoutIngredients = {118, 119, 120}};
    for (auto _ : state)
        benchmark::DoNotOptimize(book.find(filter));
}
BENCHMARK(FilterRecipes)->Unit(benchmark::kMicrosecond);

// What the first request waits for.
static void ReadRecipes(benchmark::State &state)
{
    // A new book in each round, so its destruction counts as well.
    for (auto _ : state)
        benchmark::DoNotOptimize(RecipeBook(QStringLiteral(":/recipes")));
}
BENCHMARK(ReadRecipes)->Unit(benchmark::kMillisecond);

int main(int argc, char **argv)
{
    benchmark::Initialize(&argc, argv);
    // Limits are in milliseconds whatever unit a benchmark has: 1500 microseconds count as 1.5 and
    // pass.
    return takeFigures({{"FilterRecipes", 2}});
}

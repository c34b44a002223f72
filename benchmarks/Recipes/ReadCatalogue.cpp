#include "benchmarks/Figures.h"

#include "Models/Recipes/RecipeCatalogue.h"

static RecipeCatalogue open()
{
    return RecipeCatalogue::open(QStringLiteral(":/recipes/nomivo_initial_content_db.realm")).value();
}

// What whoever first asks for a recipe waits for.
static void OpenCatalogue(benchmark::State &state)
{
    for (auto _ : state)
        benchmark::DoNotOptimize(open());
}
BENCHMARK(OpenCatalogue)->Unit(benchmark::kMillisecond);

// All that a meal plan chooses from.
static void RecipesOfADiet(benchmark::State &state)
{
    const RecipeCatalogue catalogue = open();
    for (auto _ : state)
        benchmark::DoNotOptimize(catalogue.recipes(RecipeCodes::with("flatDiets", 2)));
}
BENCHMARK(RecipesOfADiet)->Unit(benchmark::kMillisecond);

int main(int argc, char **argv)
{
    benchmark::Initialize(&argc, argv);
    return takeFigures();
}

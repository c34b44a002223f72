/*
 * Asks the recipe service for a hundred recipes, with an OwnBackend in place, and times the way
 * until the list is back. Each search waits in its own event loop, and one search goes ahead
 * untimed.
 */
#include "benchmarks/Figures.h"

#include "Services/Recipes/RecipeCollectionsService.h"
#include "backend/Service/OwnBackend.h"

#include <QCoreApplication>
#include <QEventLoop>

// From a tapped filter to a hundred recipes in the hands of the screen.
static void FilterRecipesFromTab(benchmark::State &state)
{
    int argc = 0;
    // Declared before backend and service, so it outlives both. It keeps a reference to argc,
    // which therefore has to live longer still.
    const QCoreApplication application(argc, nullptr);
    const OwnBackend backend;
    RecipeCollectionsService service;
    const auto search = [&service] {
        QEventLoop loop;
        qsizetype found = 0;
        service
            .search({{QStringLiteral("market"), QStringLiteral("us")},
                     {QStringLiteral("limit"), QStringLiteral("100")}})
            .then(&loop, [&](const NetworkResult<PublicAPIRecipeSummaryList> &recipes) {
                // A failed request counts as 0 recipes, so the check for 100 catches it as well as
                // a short list.
                found = recipes ? recipes->items.size() : 0;
                loop.quit();
            });
        loop.exec();
        return found;
    };
    search(); // the recipes are read at the first request
    for (auto _ : state) {
        if (search() != 100)
            state.SkipWithError("no answer");
    }
}
BENCHMARK(FilterRecipesFromTab)->Unit(benchmark::kMillisecond)->UseRealTime();

int main(int argc, char **argv)
{
    benchmark::Initialize(&argc, argv);
    return takeFigures({{"FilterRecipesOverHttp", 10}});
}

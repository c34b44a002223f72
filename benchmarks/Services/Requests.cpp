// From a request until its answer is in the hands of the screen: client, own service and back.
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "Services/Recipes/RecipeCollectionsService.h"
#include "backend/Service/OwnBackend.h"

#include <QCoreApplication>
#include <QEventLoop>

namespace {

// `expected` is the exact number of entries in an answer, as `count` finds it. A failed request
// counts as 0 and so ends as an error, like an answer that is too short.
void measure(benchmark::State &state, qsizetype expected, const auto &request, const auto &count)
{
    // Runs an event loop until the continuation has stored the count and quit it, so one call
    // spans the whole way there and back.
    const auto answer = [&] {
        QEventLoop loop;
        qsizetype found = 0;
        request().then(&loop, [&](const decltype(request().result()) &given) {
            found = given ? count(*given) : 0;
            loop.quit();
        });
        loop.exec();
        return found;
    };
    answer(); // what is read at the first request is there for somebody who searches
    for (auto _ : state) {
        if (answer() != expected)
            state.SkipWithError("no answer");
    }
}

void SearchFoodsFromField(benchmark::State &state)
{
    // Made before the client and so destroyed after it: the backend is there for as long as the
    // client is.
    const OwnBackend backend;
    NutritionInfosManager manager(FoodDatabaseConfiguration::fromSettings());
    measure(
        state, 50, [&] { return manager.search(QStringLiteral("chicken")); },
        [](const QList<Food> &foods) { return foods.size(); });
}

void FilterRecipesFromTab(benchmark::State &state)
{
    const OwnBackend backend;
    RecipeCollectionsService service;
    // The limit belongs together with the 100 expected below; whoever changes one has to change
    // the other.
    const PublicAPIClient::QueryItems filters{{QStringLiteral("market"), QStringLiteral("us")},
                                              {QStringLiteral("limit"), QStringLiteral("100")}};
    measure(
        state, 100, [&] { return service.search(filters); },
        [](const PublicAPIRecipeSummaryList &recipes) { return recipes.items.size(); });
}

} // namespace

// The thread waits in the event loop for its answer, and processor time would leave this waiting
// out.
BENCHMARK(SearchFoodsFromField)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(FilterRecipesFromTab)->Unit(benchmark::kMillisecond)->UseRealTime();

int main(int argc, char **argv)
{
    printFiguresOnly();
    const QCoreApplication application(argc, argv);
    benchmark::Initialize(&argc, argv);
    return takeFigures({{"FilterRecipesFromTab", 10}});
}

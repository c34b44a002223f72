#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "backend/Service/OwnBackend.h"

#include <QCoreApplication>
#include <QEventLoop>

// From the typed text to fifty foods in the hands of the screen: client, search and back.
static void SearchFoodsFromField(benchmark::State &state)
{
    const OwnBackend backend;
    NutritionInfosManager manager(FoodDatabaseConfiguration::fromSettings());
    const auto search = [&manager] {
        QEventLoop loop;
        qsizetype found = 0;
        manager.search(QStringLiteral("chicken")).then(&loop, [&](const NetworkResult<QList<Food>> &foods) {
            found = foods ? foods->size() : 0;
            loop.quit();
        });
        loop.exec();
        return found;
    };
    search(); // token and foods are there when somebody searches
    for (auto _ : state) {
        if (search() != 50)
            state.SkipWithError("no answer");
    }
}
BENCHMARK(SearchFoodsFromField)->Unit(benchmark::kMillisecond)->UseRealTime();

int main(int argc, char **argv)
{
    printFiguresOnly();
    const QCoreApplication application(argc, argv);
    benchmark::Initialize(&argc, argv);
    return takeFigures();
}

#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "backend/Server/LocalBackend.h"

#include <QCoreApplication>
#include <QEventLoop>

// From the typed text to fifty foods in the hands of the screen: client, HTTP, search and back.
static void SearchFoodsOverHttp(benchmark::State &state)
{
    const auto backend = LocalBackend::startForThisProcess({});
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
BENCHMARK(SearchFoodsOverHttp)->Unit(benchmark::kMillisecond)->UseRealTime();

int main(int argc, char **argv)
{
    printFiguresOnly();
    const QCoreApplication application(argc, argv);
    benchmark::Initialize(&argc, argv);
    return takeFigures();
}

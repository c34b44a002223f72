/*
 * Sends a sentence about a meal through the app's client, with an OwnBackend in place, and times
 * the way until the food is back. The call is asynchronous, so each round waits for its answer in
 * an event loop of its own. The short and the long sentence both have to stay within 5 ms.
 */
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "backend/Service/OwnBackend.h"

#include <QCoreApplication>
#include <QEventLoop>

// From what somebody wrote about a meal to the food for the review: client, understanding and back.
static void AnalyseSentence(benchmark::State &state, const char *sentence)
{
    const OwnBackend backend;
    NutritionInfosManager manager(FoodDatabaseConfiguration::fromSettings());
    const auto analyse = [&manager, text = QString::fromUtf8(sentence)] {
        QEventLoop loop;
        bool isUnderstood = false;
        manager.foodAnalysis.client.call(API::AnalyzeText{text})
            .then(&loop, [&](const NetworkResult<API::AnalyzeText::Response> &answer) {
                // An answer without food counts as a failure, just as a failed request does.
                isUnderstood = answer && answer->food;
                loop.quit();
            });
        loop.exec();
        return isUnderstood;
    };
    analyse(); // the foods are there when somebody has written
    for (auto _ : state) {
        if (!analyse())
            state.SkipWithError("not understood");
    }
}
// Wall-clock time counts, since the processor time of this thread would leave out the waiting in
// loop.exec().
BENCHMARK_CAPTURE(AnalyseSentence, short, "two eggs and a slice of toast with butter")
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();
BENCHMARK_CAPTURE(
    AnalyseSentence, long,
    "For breakfast I had scrambled eggs with bacon, two slices of whole wheat toast with jam, half a "
    "grapefrut and a large latte, then 12 almonds and a banana.")
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();

int main(int argc, char **argv)
{
    printFiguresOnly();
    const QCoreApplication application(argc, argv);
    benchmark::Initialize(&argc, argv);
    return takeFigures({{"AnalyseSentence", 5}});
}

/*
 * Opens the home screen on a mock profile and times how long a change of the selected day takes to
 * reach the screen. Each round picks an earlier day with foods, waits until the view model has
 * another first food and then until a frame has been swapped. Picking the day and letting the
 * screen settle stay out of the time. The services are made in main() before the benchmark runs,
 * as it works with shared managers.
 */
#include "benchmarks/Quiet.h"

#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "Home/Meals/HomeTrackMealsViewModel.h"
#include "TovuUtils/Texts.h"
#include "system/Application/ProcessTuning.h"

#include <QGuiApplication>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickStyle>
#include <QQuickView>
#include <benchmark/benchmark.h>

namespace {

// Until what moves has come to rest.
void rest()
{
    QElapsedTimer time;
    time.start();
    while (time.elapsed() < 500)
        QCoreApplication::processEvents(QEventLoop::AllEvents, 20);
}

// From choosing another day until its figures and foods are drawn, with ten years of records.
void ChangeDay(benchmark::State &state)
{
    QQuickView view;
    view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    view.setSource(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Home/HomeCoordinatorView.qml")));
    view.setResizeMode(QQuickView::SizeRootObjectToView);
    view.resize(393, 852);
    view.show();
    const auto *meals = view.rootObject()->findChild<HomeTrackMealsViewModel *>();
    if (!meals) {
        state.SkipWithError("Home could not be loaded.");
        return;
    }

    bool drawn = false;
    QObject::connect(&view, &QQuickWindow::frameSwapped, &view, [&drawn] { drawn = true; });
    HealthKitManager &health = HealthKitManager::shared();
    QDate day = health.currentDate();
    // The id of the first food in the first meal that has any, or 0 when no meal has one. A
    // changed id tells that the new day has arrived.
    const auto firstFood = [meals] {
        for (const HomeTrackMealItem *meal : meals->meals()) {
            if (meal->count() > 0)
                return meal->rows().constFirst().id;
        }
        return qint64(0);
    };
    rest();
    for (auto _ : state) {
        const qint64 before = firstFood();
        state.PauseTiming(); // only days with foods tell when they are there
        do
            day = day.addDays(-1);
        while (TrackedFoodManager::shared().foods(day).value().empty());
        state.ResumeTiming();
        health.setSelectedDate(day);
        while (firstFood() == before)
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        // Cleared only now, since a frame swapped before the foods changed may still show the old
        // day.
        drawn = false;
        while (!drawn)
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);

        state.PauseTiming();
        // Otherwise movement left over from this change would count in the next one.
        rest();
        state.ResumeTiming();
    }
}
// Each round goes back at least one day, so 40 rounds need 40 earlier days with foods.
BENCHMARK(ChangeDay)->UseRealTime()->Unit(benchmark::kMillisecond)->Iterations(40);

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    tuneProcess();
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    Texts::install();
    const auto services =
        TovuServices::make(MockMode::activate(*WeeklyRecap::MockProfile::find(QStringLiteral("tenYears"))));
    if (!services)
        return 1;
    benchmark::RunSpecifiedBenchmarks();
}

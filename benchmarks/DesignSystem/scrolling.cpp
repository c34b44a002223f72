#include "benchmarks/Quiet.h"

#include <QGuiApplication>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickStyle>
#include <QQuickView>
#include <benchmark/benchmark.h>

namespace {

// Frames while a list of 500 foods is flung from end to end, each drawn and shown before the next is asked
// for.
void scrolling(benchmark::State &state)
{
    QQuickView view;
    view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    view.setSource(
        QUrl::fromLocalFile(QStringLiteral(NOMIVO_SOURCE_DIR "/tools/gallery/pages/FoodRows.qml")));
    view.setResizeMode(QQuickView::SizeRootObjectToView);
    view.resize(393, 852);
    view.show();
    QQuickItem *list = view.rootObject();
    if (!list) {
        state.SkipWithError("The list could not be loaded.");
        return;
    }

    bool drawn = false;
    QObject::connect(&view, &QQuickWindow::frameSwapped, list, [&drawn] { drawn = true; });
    const auto drawFrame = [&view, &drawn] {
        drawn = false;
        view.update();
        while (!drawn)
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
    };
    for (int i = 0; i < 10; ++i)
        drawFrame();

    constexpr qreal speed = 45; // points a frame, as after a strong fling
    qreal step = speed;
    for (auto _ : state) {
        const qreal y = list->property("contentY").toReal() + step;
        if (y < 0 || y > list->property("contentHeight").toReal() - list->height())
            step = -step;
        list->setProperty("contentY", y);
        drawFrame();
    }
    state.counters["frames/s"] = benchmark::Counter(double(state.iterations()), benchmark::Counter::kIsRate);
}
BENCHMARK(scrolling)->MeasureProcessCPUTime()->UseRealTime()->Unit(benchmark::kMillisecond)->MinTime(3);

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}

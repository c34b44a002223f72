#include "benchmarks/Figures.h"
#include "benchmarks/Frames.h"
#include "benchmarks/Quiet.h"

#include "DesignSystem/Painting/GraphicsCard.h"
#include "system/Application/ProcessTuning.h"

#include <QGuiApplication>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickStyle>

namespace {

// Frames while a list of 500 foods is flung from end to end, each drawn and shown before the next is asked
// for.
void scrolling(benchmark::State &state)
{
    QQuickView view;
    view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    view.setSource(
        QUrl::fromLocalFile(QStringLiteral(NOMIVO_SOURCE_DIR "/tools/gallery/pages/FoodRows.qml")));
    QQuickItem *list = view.rootObject();
    if (!list) {
        state.SkipWithError("The list could not be loaded.");
        return;
    }

    Frames frames(view);
    constexpr qreal speed = 45; // points a frame, as after a strong fling
    qreal step = speed;
    for (auto _ : state) {
        const qreal y = list->property("contentY").toReal() + step;
        if (y < 0 || y > list->property("contentHeight").toReal() - list->height())
            step = -step;
        list->setProperty("contentY", y);
        frames.draw();
    }
    Frames::report(state);
}
BENCHMARK(scrolling)->MeasureProcessCPUTime()->UseRealTime()->Unit(benchmark::kMillisecond)->MinTime(3);

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    tuneProcess();
    GraphicsCard::chooseWhoDraws();
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    return takeFigures({{"scrolling", 16.7}});
}

/*
 * Measures how long animated QML scenes take for a frame. Each SCENE registers a benchmark that
 * hands a piece of QML to scene, which builds it in a view of its own and draws one frame per
 * iteration. main has the Qt application ready before the benchmarks make their views.
 */
#include "benchmarks/Figures.h"
#include "benchmarks/Frames.h"
#include "benchmarks/Quiet.h"

#include "DesignSystem/Painting/GraphicsCard.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickStyle>

namespace {

// Frames of a scene that moves by itself, one after the other: 60 a second leave 16.7 ms for each.
void scene(benchmark::State &state, const char *content)
{
    QQuickView view;
    view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    QQmlComponent component(view.engine());
    // The pieces of QML bring no imports of their own, so these are put in front; an error in the
    // QML leaves root null below.
    component.setData(QByteArray("import QtQuick\nimport Nomivo.AdventCalendar\n") + content, {});
    auto *root = qobject_cast<QQuickItem *>(component.create());
    if (!root) {
        state.SkipWithError("The scene could not be made.");
        return;
    }
    view.setContent({}, &component, root);
    Frames frames(view);
    for (auto _ : state)
        frames.draw();
    Frames::report(state);
}

// The name becomes part of the benchmark's, as in "scene/intro". Real time includes waiting, which
// processor time leaves out; each scene runs for at least two seconds.
#define SCENE(name, content)                                                                                 \
    BENCHMARK_CAPTURE(scene, name, content)->UseRealTime()->Unit(benchmark::kMillisecond)->MinTime(2)
SCENE(intro, "AdventIntroArt { }");
SCENE(globe, "Rectangle { color: AdventPalette.red; AdventSnowGlobe { } }");
SCENE(present,
      "AdventGiftArt { AdventGiftPatternTile { anchors.centerIn: parent; number: \"10\"; animated: true } }");
SCENE(revealed, "AdventGiftArt { isRevealed: true; stage: 555 }");

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    GraphicsCard::chooseWhoDraws();
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    return takeFigures({{"scene", 16.7}});
}

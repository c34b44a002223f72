// From the click on the recipes tab until the recipes are drawn with their pictures: the whole application at
// rest, with everything at its place at once and the recipes on disk.
#include "benchmarks/Quiet.h"

#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Capture/ShownFrame.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "system/Application/ProcessTuning.h"
#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickStyle>
#include <QQuickView>
#include <QTest>
#include <benchmark/benchmark.h>

namespace {

// Counts the dishes in the window whose picture is there, and those that still wait for theirs.
void look(QQuickItem *item, int &there, int &waiting)
{
    if (!item->isVisible())
        return;
    const QVariant isThere = item->property("showsPicture");
    if (isThere.isValid()) {
        const QRectF place = item->mapRectToScene(item->boundingRect());
        if (place.intersects(QRectF({}, item->window()->size())))
            ++(isThere.toBool() ? there : waiting);
    }
    for (QQuickItem *child : item->childItems())
        look(child, there, waiting);
}

QQuickItem *find(QQuickItem *item, const QString &name)
{
    if (item->objectName() == name)
        return item;
    for (QQuickItem *child : item->childItems()) {
        if (QQuickItem *found = find(child, name))
            return found;
    }
    return nullptr;
}

double open()
{
    QQuickView view;
    view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    view.setSource(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/TabCoordinatorView.qml")));
    view.setResizeMode(QQuickView::SizeRootObjectToView);
    view.resize(393, 852);
    view.show();
    view.requestActivate();
    if (!QTest::qWaitForWindowActive(&view))
        qFatal("Home is not there.");
    QTest::qWait(800);
    const QQuickItem *tab = find(view.contentItem(), QStringLiteral("recipesTab"));
    QElapsedTimer time;
    std::atomic<qint64> opened = 0;
    ShownFrame::await(
        &view,
        [&] {
            int there = 0;
            int waiting = 0;
            look(view.contentItem(), there, waiting);
            return there > 3 && waiting == 0;
        },
        [&] { opened = time.nsecsElapsed(); });
    time.start();
    QTest::mouseClick(&view, Qt::LeftButton, {}, tab->mapToScene(tab->boundingRect().center()).toPoint());
    if (!QTest::qWaitFor([&] { return opened > 0; }, 20'000))
        qFatal("The recipes don't come.");
    return double(opened) / 1e9;
}

void OpenRecipesTab(benchmark::State &state)
{
    open(); // fetches what is then on disk
    for (auto _ : state)
        state.SetIterationTime(open());
}

BENCHMARK(OpenRecipesTab)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(20);

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    tuneProcess();
    QGuiApplication application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    const auto life = MockMode::activate(*WeeklyRecap::MockProfile::find(QStringLiteral("S1")));
    Settings::shared().set(QStringLiteral("reducedMotion"), true);
    UserLocale::set(QLocale(QStringLiteral("en_US")));
    Texts::install();
    const auto services = TovuServices::make(life);
    if (!services)
        return 1;
    benchmark::RunSpecifiedBenchmarks();
}

// From the click on the recipes tab until the recipes are drawn with their pictures: the whole application at
// rest, with everything at its place at once and the recipes on disk.
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"
#include "benchmarks/Screen.h"

#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Painting/GraphicsCard.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "system/Application/ProcessTuning.h"
#include "system/Storage/Settings.h"

#include <QGuiApplication>
#include <QQuickStyle>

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

double open()
{
    Screen screen;
    const QQuickItem *tab = screen.find(QStringLiteral("recipesTab"));
    QTest::qWait(500); // all that begins with home is done
    return screen.answerTime([&] { screen.click(tab); },
                             [&] {
                                 int there = 0;
                                 int waiting = 0;
                                 look(screen.view()->contentItem(), there, waiting);
                                 return there > 3 && waiting == 0;
                             });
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
    GraphicsCard::chooseWhoDraws();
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
    return takeFigures({{"OpenRecipesTab", 60}});
}

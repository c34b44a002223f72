// The frames of the weekly recap while its pages come in, and while its plates fall.
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "DesignSystem/Painting/GraphicsCard.h"
#include "TovuUtils/Texts.h"
#include "TovuUtils/UserLocale.h"
#include "WeeklyRecap/Sound/Feel.h"
#include "WeeklyRecap/Store/RecapStore.h"
#include "WeeklyRecap/Week/MockProfile.h"
#include "system/Application/ProcessTuning.h"
#include "system/Storage/Settings.h"

#include <QElapsedTimer>
#include <QGuiApplication>
#include <QQmlEngine>
#include <QQuickStyle>
#include <QQuickView>
#include <QTimer>
#include <algorithm>

using namespace WeeklyRecap;

namespace {

// Knows what each frame costs: all the time for which the application was busy since the frame before, the
// making of pages included.
class Application : public QGuiApplication
{
public:
    using QGuiApplication::QGuiApplication;

    // Events can be sent while another one is handled. Only the outermost starts and stops the
    // clock, so nested time isn't counted twice. Busy time adds up over several events until one
    // has drawn: events of 2 and 3 ms and then a drawing one of 4 ms make a frame of 9 ms.
    bool notify(QObject *receiver, QEvent *event) override
    {
        if (m_depth++ == 0)
            m_time.start();
        const bool isDone = QGuiApplication::notify(receiver, event);
        if (--m_depth == 0) {
            m_busy += m_time.nsecsElapsed();
            // The frame is closed here and not at the swap itself, so that the rest of the drawing
            // event still belongs to it.
            if (m_isDrawn) {
                m_frames.push_back(double(m_busy) / 1e6);
                m_busy = 0;
                m_isDrawn = false;
            }
        }
        return isDone;
    }

    void watch(const QQuickWindow *window)
    {
        // Only sets a mark; notify() turns it into a frame when the running event is done.
        connect(window, &QQuickWindow::frameSwapped, this, [this] { m_isDrawn = true; });
    }

    // Keeps events going for a fixed time. It must be called from outside any event, or the depth
    // in notify() would not return to 0 and no frame would be recorded.
    static void run(int milliseconds)
    {
        QEventLoop loop;
        QTimer::singleShot(milliseconds, &loop, &QEventLoop::quit);
        loop.exec();
    }

    void begin() { m_frames.clear(); }
    void report(benchmark::State &state)
    {
        // at() takes a share of the sorted frames and rounds the index down: of 60 frames, 0.95
        // gives 59 × 0.95 = 56.05 and so index 56, and 1 gives the slowest. At least one frame
        // must have been drawn.
        std::ranges::sort(m_frames);
        const auto at = [this](double share) {
            return m_frames.at(size_t(double(m_frames.size() - 1) * share));
        };
        state.counters["frames"] = double(m_frames.size());
        state.counters["median_ms"] = at(0.5);
        state.counters["p95_ms"] = at(0.95);
        state.counters["max_ms"] = at(1);
    }

private:
    QElapsedTimer m_time;
    qint64 m_busy = 0;
    int m_depth = 0;
    bool m_isDrawn = false;
    std::vector<double> m_frames;
};

// Holds because main() makes an Application and no plain QGuiApplication.
Application &application()
{
    return *static_cast<Application *>(qApp);
}

class Player
{
public:
    explicit Player(const Input &week) : m_store(week, Region::eu, RecapStore::Keeping::nothing)
    {
        m_store.openRecap();
        m_view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
        // Has to come before setSource(), which creates the root object with these properties.
        m_view.setInitialProperties({{QStringLiteral("store"), QVariant::fromValue(&m_store)}});
        m_view.setResizeMode(QQuickView::SizeRootObjectToView);
        m_view.resize(393, 852);
        m_view.setSource(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/WeeklyRecap/Player/RecapView.qml")));
        m_view.show();
        if (!m_view.rootObject())
            qFatal("The recap can't be shown.");
        application().watch(&m_view);
        Application::run(1500); // its opening
        // Drops the frames of the opening, so the report covers only what the benchmark does
        // afterwards.
        application().begin();
    }

    RecapStore &store() { return m_store; }

private:
    // Declared before the view and so destroyed after it: the view's `store` property points here
    // to the end.
    RecapStore m_store;
    QQuickView m_view;
};

// From page to page, each with all that comes in on it.
void RecapPaging(benchmark::State &state)
{
    Player player(MockProfile::find(QStringLiteral("S1"))->input(Region::eu));
    const auto pages =
        RecapContext{.input = MockProfile::find(QStringLiteral("S1"))->input(Region::eu)}.screens();
    for (auto _ : state) {
        // The first page is already open, so with 8 pages next() is called 7 times.
        for (int page = 1; page < pages.size(); ++page) {
            // Called from a timer, so that it runs inside notify() and its work counts towards the
            // frame. A direct call would go unmeasured.
            QTimer::singleShot(0, &player.store(), [&] { player.store().next(); });
            Application::run(2000);
        }
    }
    application().report(state);
}

// As many plates as the page ever has.
void FallingPlates(benchmark::State &state)
{
    Input week = MockProfile::find(QStringLiteral("S1"))->input(Region::eu);
    // Days without an entry stay empty.
    for (auto &day : week.days) {
        if (day)
            day->meals = 4;
    }
    Player player(week);
    // Taken from the changed week, the same one the player has, so that the index fits its pages.
    const auto pages = RecapContext{.input = week}.screens();
    for (auto _ : state) {
        const int page = int(pages.indexOf(ScreenKind::meals));
        QTimer::singleShot(0, &player.store(), [&] { player.store().goTo(page); });
        Application::run(6000);
    }
    application().report(state);
}

// One pass only: the player isn't taken back to its first page, so a second pass would have
// nothing left to turn.
BENCHMARK(RecapPaging)->Unit(benchmark::kSecond)->Iterations(1);
BENCHMARK(FallingPlates)->Unit(benchmark::kSecond)->Iterations(1);

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    tuneProcess();
    GraphicsCard::chooseWhoDraws();
    // Drawing on a thread of its own would escape notify(). It is set before any window exists,
    // since Qt chooses the render loop only once.
    qputenv("QSG_RENDER_LOOP", "basic"); // everything on one thread, to be measured
    const Application application(argc, argv);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    benchmark::Initialize(&argc, argv);
    Settings::useMemory();
    Settings::shared().set(QStringLiteral("recapSoundOn"), false);
    UserLocale::set(QLocale(QStringLiteral("en_US")));
    Texts::install();
    const Feel feel;
    // The last name in each entry is that of a counter set in report(); the two must stay the
    // same.
    return takeFigures({{"RecapPaging", 12, "median_ms"},
                        {"RecapPaging", 16.7, "p95_ms"},
                        {"RecapPaging", 50, "max_ms"},
                        {"FallingPlates", 12, "median_ms"},
                        {"FallingPlates", 16.7, "p95_ms"},
                        {"FallingPlates", 50, "max_ms"}});
}

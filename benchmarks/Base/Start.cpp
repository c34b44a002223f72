// How long the application takes to start with ten years of records, and the memory it needs on home, beside
// a program that shows an empty window.
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "system/Storage/AppPaths.h"

#include <QDir>
#include <QFile>
#include <QGuiApplication>
#include <QProcess>
#include <QTemporaryDir>
#include <QThread>

namespace {

const QString nomivo = QStringLiteral(NOMIVO_PROGRAM);
const QString emptyWindow = QStringLiteral(EMPTY_WINDOW_PROGRAM);

// Runs the program until the frame with which it ends by itself.
void starts(benchmark::State &state, const QString &program, const QStringList &arguments)
{
    for (auto _ : state) {
        QProcess process;
        process.start(program, arguments);
        if (!process.waitForFinished(30'000) || process.exitCode() != 0) {
            state.SkipWithError("the program did not draw anything");
            return;
        }
    }
}

// Megabytes that the program has for itself, by the kernel's count: its own pages and its share of common
// ones.
double ownMemory(qint64 process)
{
    QFile file(QStringLiteral("/proc/%1/smaps_rollup").arg(process));
    if (!file.open(QIODevice::ReadOnly))
        return 0;
    for (const QByteArray &line : file.readAll().split('\n')) {
        if (line.startsWith("Pss:"))
            return line.mid(4).simplified().split(' ').constFirst().toDouble() / 1024;
    }
    return 0;
}

// Once it rests: what is loaded after the first frame counts, too.
void needsMemory(benchmark::State &state, const QString &program, const QStringList &arguments)
{
    constexpr int seconds = 6;
    for (auto _ : state) {
        QProcess process;
        process.start(program, arguments);
        if (process.waitForFinished(seconds * 1000)) {
            state.SkipWithError("the program does not stay");
            return;
        }
        state.counters["MB"] = ownMemory(process.processId());
        process.terminate();
        process.waitForFinished();
    }
}

void EmptyWindowFirstFrame(benchmark::State &state)
{
    starts(state, emptyWindow, {});
}

void SplashFirstFrame(benchmark::State &state)
{
    starts(state, nomivo, {QStringLiteral("--first-frame"), QStringLiteral("splash")});
}

void HomeFirstFrame(benchmark::State &state)
{
    starts(state, nomivo, {QStringLiteral("--first-frame"), QStringLiteral("home")});
}

void EmptyWindowMemory(benchmark::State &state)
{
    needsMemory(state, emptyWindow, {QStringLiteral("--stay")});
}

void HomeMemory(benchmark::State &state)
{
    needsMemory(state, nomivo, {});
}

// Single starts differ by half, so many of them take turns, and their median counts.
void takeTurns(benchmark::internal::Benchmark *benchmark)
{
    benchmark->Unit(benchmark::kMillisecond)
        ->UseRealTime()
        ->Iterations(1)
        ->Repetitions(21)
        ->ReportAggregatesOnly();
}
BENCHMARK(EmptyWindowFirstFrame)->Apply(takeTurns);
BENCHMARK(SplashFirstFrame)->Apply(takeTurns);
BENCHMARK(HomeFirstFrame)->Apply(takeTurns);
BENCHMARK(EmptyWindowMemory)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(1);
BENCHMARK(HomeMemory)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(1);

// Ten years of records as files, where the started program finds them.
bool writeTenYears()
{
    // A made-up life has a folder of its own, so the paths are asked for before it begins.
    const QString personal = DataManager::personalPath();
    const QString daily = AppPaths::applicationSupport() + QStringLiteral("/TovuKoviKit/db-kovi.sqlite");
    QDir().mkpath(QFileInfo(daily).path());
    const auto services = TovuServices::make(MockMode::activate(WeeklyRecap::MockProfile::tenYears()));
    return services && DataManager::shared().personal().copyTo(personal) &&
           DataPersistenceManager::shared().copyTo(daily);
}

} // namespace

int main(int argc, char **argv)
{
    printFiguresOnly();
    const QTemporaryDir home;
    qputenv("NOMIVO_HOME", home.path().toUtf8());
    QGuiApplication application(argc, argv);
    if (!writeTenYears())
        return 1;
    std::vector<char *> arguments(argv, argv + argc);
    char taking[] = "--benchmark_enable_random_interleaving=true";
    arguments.insert(arguments.begin() + 1, taking);
    int count = int(arguments.size());
    arguments.push_back(nullptr);
    benchmark::Initialize(&count, arguments.data());
    return takeFigures({{"SplashFirstFrame", 1.5, "ms", "EmptyWindowFirstFrame"},
                        {"HomeFirstFrame", 2, "ms", "EmptyWindowFirstFrame"},
                        {"HomeMemory", 1.5, "MB", "EmptyWindowMemory"}});
}

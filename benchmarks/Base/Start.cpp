// What it takes to start the application with ten years of records, beside a program that shows an empty
// window, and the memory it needs on home. The processor draws both: how long a graphics card takes to begin
// says nothing about the application.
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
#include <sys/resource.h>

namespace {

const QString nomivo = QStringLiteral(NOMIVO_PROGRAM);
const QString emptyWindow = QStringLiteral(EMPTY_WINDOW_PROGRAM);

// The seconds that processors have worked for programs that were started here and have ended.
double workOfEnded()
{
    rusage use = {};
    getrusage(RUSAGE_CHILDREN, &use);
    const auto seconds = [](const timeval &time) { return double(time.tv_sec) + double(time.tv_usec) / 1e6; };
    return seconds(use.ru_utime) + seconds(use.ru_stime);
}

// Runs the program until the frame with which it ends by itself. Its work counts, and not the clock, which
// also tells what else the machine does.
void starts(benchmark::State &state, const QString &program, const QStringList &arguments)
{
    for (auto _ : state) {
        const double before = workOfEnded();
        QProcess process;
        process.start(program, arguments);
        if (!process.waitForFinished(30'000) || process.exitCode() != 0) {
            state.SkipWithError("the program did not draw anything");
            return;
        }
        state.SetIterationTime(workOfEnded() - before);
    }
}

// Megabytes that the program has written to and nobody shares: whoever else runs makes no difference.
double ownMemory(qint64 process)
{
    QFile file(QStringLiteral("/proc/%1/smaps_rollup").arg(process));
    if (!file.open(QIODevice::ReadOnly))
        return 0;
    for (const QByteArray &line : file.readAll().split('\n')) {
        if (line.startsWith("Private_Dirty:"))
            return line.mid(14).simplified().split(' ').constFirst().toDouble() / 1024;
    }
    return 0;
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

// Once it rests: what is loaded after the first frame counts, too.
void HomeMemory(benchmark::State &state)
{
    constexpr int seconds = 6;
    for (auto _ : state) {
        QProcess process;
        process.start(nomivo, QStringList());
        if (process.waitForFinished(seconds * 1000)) {
            state.SkipWithError("the program does not stay");
            return;
        }
        state.counters["MB"] = ownMemory(process.processId());
        process.terminate();
        process.waitForFinished();
    }
}

// Many of them take turns, and the one with the least work counts: a busy machine only adds to it.
void takeTurns(benchmark::internal::Benchmark *benchmark)
{
    benchmark->Unit(benchmark::kMillisecond)
        ->UseManualTime()
        ->Iterations(1)
        ->Repetitions(31)
        ->ComputeStatistics(
            "least", [](const std::vector<double> &all) { return *std::min_element(all.begin(), all.end()); })
        ->ReportAggregatesOnly();
}
BENCHMARK(EmptyWindowFirstFrame)->Apply(takeTurns);
BENCHMARK(SplashFirstFrame)->Apply(takeTurns);
BENCHMARK(HomeFirstFrame)->Apply(takeTurns);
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
    qputenv("QT_QUICK_BACKEND", "software");
    QGuiApplication application(argc, argv);
    if (!writeTenYears())
        return 1;
    std::vector<char *> arguments(argv, argv + argc);
    char taking[] = "--benchmark_enable_random_interleaving=true";
    arguments.insert(arguments.begin() + 1, taking);
    int count = int(arguments.size());
    arguments.push_back(nullptr);
    benchmark::Initialize(&count, arguments.data());
    return takeFigures({{"SplashFirstFrame", 2.2, "ms", "EmptyWindowFirstFrame"},
                        {"HomeFirstFrame", 7.5, "ms", "EmptyWindowFirstFrame"},
                        {"HomeMemory", 50, "MB"}});
}

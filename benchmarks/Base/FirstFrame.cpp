#include "Base/TovuServices.h"
#include "Debug/MockProfiles/Activation.h"
#include "system/Storage/AppPaths.h"

#include <QDir>
#include <QGuiApplication>
#include <QProcess>
#include <QTemporaryDir>
#include <benchmark/benchmark.h>

namespace {

// Runs the program until its first frame, when it ends by itself.
void runs(benchmark::State &state, const QString &program, const QStringList &arguments)
{
    for (auto _ : state) {
        QProcess process;
        process.setProcessChannelMode(QProcess::ForwardedErrorChannel);
        process.start(program, arguments);
        if (!process.waitForFinished(30'000) || process.exitCode() != 0) {
            state.SkipWithError("the program did not draw anything");
            return;
        }
    }
}

void EmptyWindowFirstFrame(benchmark::State &state)
{
    runs(state, QStringLiteral(EMPTY_WINDOW_PROGRAM), {});
}

void HomeFirstFrame(benchmark::State &state)
{
    runs(state, QStringLiteral(NOMIVO_PROGRAM), {QStringLiteral("--first-frame")});
}

BENCHMARK(EmptyWindowFirstFrame)->Unit(benchmark::kMillisecond)->UseRealTime()->MinWarmUpTime(1);
BENCHMARK(HomeFirstFrame)->Unit(benchmark::kMillisecond)->UseRealTime()->MinWarmUpTime(1);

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
    const QTemporaryDir home;
    qputenv("NOMIVO_HOME", home.path().toUtf8());
    QGuiApplication application(argc, argv);
    if (!writeTenYears())
        return 1;
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
    return 0;
}

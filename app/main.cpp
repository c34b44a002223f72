#include "Base/AppCoordinatorViewModel.h"
#include "Base/FirstFrame.h"
#include "Base/StartOptions.h"
#include "Base/TovuServices.h"
#include "Base/WindowPlace.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Capture/QmlWarnings.h"
#include "DesignSystem/Capture/StillPicture.h"
#include "DesignSystem/Painting/GraphicsCard.h"
#include "DesignSystem/Texts/Typography.h"
#include "TovuKoviUIKit/Controls/WindowFocus.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "TovuUtils/Texts.h"
#include "system/Application/EndSignals.h"
#include "system/Application/LinkScheme.h"
#include "system/Application/ProcessTuning.h"
#include "system/Application/SessionStart.h"
#include "system/Application/SingleInstance.h"
#include "system/Application/WindowSystem.h"
#include "system/Notifications/DesktopTray.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QGuiApplication>
#include <QIcon>
#include <QQmlAbstractUrlInterceptor>
#include <QQmlApplicationEngine>
#include <QQuickStyle>
#include <QQuickWindow>
#include <QTimer>
#include <algorithm>
#include <array>
#include <functional>
#include <string_view>

using namespace std::chrono_literals;

namespace {

// The life of a made-up person that the arguments, or a tester's stored choice, ask for.
std::shared_ptr<const MockProfileWorld> mockWorld(const StartOptions &options)
{
    if (options.profile.isEmpty())
        return MockMode::activateStoredProfile();
    Texts::install(); // their records are written in the user's language
    const auto *profile = WeeklyRecap::MockProfile::find(options.profile);
    if (!profile) {
        qCritical("There is no profile %s.", qUtf8Printable(options.profile));
        std::exit(2);
    }
    // Tools for testers are there, too, unless this installation says that it is none of theirs.
    if (Settings::file().configured(QStringLiteral("NOMIVO_STORE_RECEIPT")).isEmpty())
        qputenv("NOMIVO_STORE_RECEIPT", "sandboxReceipt");
    if (ApplicationEnvironment::current() == ApplicationEnvironment::Production) {
        qCritical("Profiles are for testers: NOMIVO_STORE_RECEIPT names a production build.");
        std::exit(2);
    }
    return MockMode::activate(*profile);
}

// Writes the picture once the window is still; the program then ends with 1 when anything went wrong.
void draw(QQuickWindow *window, const QString &path)
{
    auto *camera = new StillPicture(window);
    camera->take(window, [path](const QImage &picture) {
        const bool saved = picture.save(path);
        if (!saved)
            qCritical("The picture %s could not be written.", qUtf8Printable(path));
        QCoreApplication::exit(saved && QmlWarnings::count() == 0 ? 0 : 1);
    });
}

// What shows no window needs no display: a timer has none.
bool needsDisplay(int argc, char **argv)
{
    constexpr std::array<std::string_view, 6> silent = {
        "--background-refresh", "--help", "--help-all", "-h", "--version", "-v"};
    return std::find_first_of(argv, argv + argc, silent.begin(), silent.end()) == argv + argc;
}

// What a start without a window says to a program that runs already: nothing is to be opened.
const QString quietCall = QStringLiteral("quiet");

// The timer of the program that runs, for one that doesn't.
int refreshInBackground(SingleInstance &instance)
{
    Texts::install();
    const auto services = TovuServices::make({}, false);
    if (!services)
        return 1;
    NotificationCenter::shared().check();
    NotificationManager::shared().rescheduleReminders(); // they reach some days ahead
    GoalsBackgroundRefresh::run();
    // Somebody starts the application meanwhile, and this program has no window for them.
    instance.giveWay();
    QObject::connect(&instance, &SingleInstance::called, qApp, &QCoreApplication::quit);
    QTimer::singleShot(8s, qApp, &QCoreApplication::quit); // what is told comes after five
    return QCoreApplication::exec();
}

// A desktop without a tray has no way back to a program that nobody sees, be it a widget.
void quitWithoutTray(QQuickWindow *window)
{
    const auto *tray = new DesktopTray(window);
    QTimer::singleShot(1min, tray, [tray] {
        const QWindowList windows = QGuiApplication::topLevelWindows();
        if (!tray->isAvailable() &&
            std::none_of(windows.begin(), windows.end(), std::mem_fn(&QWindow::isVisible)))
            QCoreApplication::quit();
    });
}

// Qt would look for variants of each QML file, for this system and this language. There are none.
void lookForNoVariants(QQmlEngine &engine)
{
    for (QQmlAbstractUrlInterceptor *interceptor : engine.urlInterceptors())
        engine.removeUrlInterceptor(interceptor);
}

// In place of everything: a title, what it means, and what helps to find the reason.
void showProblem(QQmlApplicationEngine &engine, SingleInstance &instance, const char *title,
                 const char *message, const QString &details = {})
{
    instance.disconnect(); // there is nothing else to come forward
    engine.setInitialProperties({{QStringLiteral("heading"), qtTrId(title)},
                                 {QStringLiteral("message"), qtTrId(message)},
                                 {QStringLiteral("details"), details}});
    engine.load(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/StartProblem.qml")));
    auto *window = qobject_cast<QQuickWindow *>(engine.rootObjects().value(engine.rootObjects().size() - 1));
    if (!window)
        return;
    QObject::connect(&instance, &SingleInstance::called, window, [window](const QString &called) {
        if (called != quietCall)
            WindowPlace::bringToFront(window);
    });
}

} // namespace

int main(int argc, char **argv)
{
    tuneProcess();
    Clock::followTimeZone();
    WindowSystem::takeLeave();
    GraphicsCard::chooseWhoDraws();
    if (!needsDisplay(argc, argv))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    const bool choosesTheme = !qEnvironmentVariableIsSet("QT_QPA_PLATFORMTHEME");
    if (choosesTheme)
        qputenv("QT_QPA_PLATFORMTHEME", "xdgdesktopportal"); // for the desktop's own dialogs
    QGuiApplication application(argc, argv);
    if (choosesTheme)
        qunsetenv("QT_QPA_PLATFORMTHEME"); // programs that are opened from here choose their own
    endInOrderWhenAsked();
    QCoreApplication::setApplicationName(QStringLiteral("nomivo"));
    QCoreApplication::setApplicationVersion(QStringLiteral(NOMIVO_VERSION));
    QGuiApplication::setApplicationDisplayName(QStringLiteral("Nomivo"));
    QGuiApplication::setDesktopFileName(QStringLiteral("nomivo"));
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    const StartOptions options = StartOptions::parse(application);
    const bool drawsPicture = !options.shot.isEmpty();
    if (drawsPicture) {
        QmlWarnings::watch();
        // Letters are drawn by way of a hash: in another order their edges differ a little.
        QHashSeed::setDeterministicGlobalSeed();
    }
    if (options.now)
        Clock::shared().set(*options.now, !drawsPicture);

    SingleInstance instance(AppPaths::applicationSupport());
    const auto mock = mockWorld(options); // whose records lie elsewhere
    const bool isSeen = !options.tray && !options.backgroundRefresh;
    // Only a person that the arguments name leaves the user's files alone.
    const auto place = !options.profile.isEmpty() || drawsPicture
                           ? SingleInstance::Place::Ours
                           : instance.claim(isSeen ? options.link : quietCall);
    if (place == SingleInstance::Place::Handed || (place == SingleInstance::Place::NotAnswered && !isSeen))
        return 0;
    if (options.backgroundRefresh)
        return mock ? 0 : refreshInBackground(instance);

    // Before there is a window: each typeface that comes later makes Qt look through all of them again.
    Typography::registerFonts();
    QGuiApplication::setFont(Typography::font(QStringLiteral("body"))); // else Qt looks for one of its own
    std::unique_ptr<TovuServices> services;
    std::unique_ptr<AppCoordinatorViewModel> coordinator;
    QQmlApplicationEngine engine;
    engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
    if (place == SingleInstance::Place::NotAnswered) {
        Texts::install();
        showProblem(engine, instance, "start_no_answer_title", "start_no_answer_message");
        return application.exec();
    }
    engine.load(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/Main.qml")));
    if (engine.rootObjects().isEmpty())
        return 1;
    lookForNoVariants(engine);
    auto *window = qobject_cast<QQuickWindow *>(engine.rootObjects().constFirst());
    WindowFocus::installOn(window);
    // That a card's driver fails is seen only now, and Qt can't change the painter of a running program.
    QObject::connect(window, &QQuickWindow::sceneGraphError, window, [](auto, const QString &reason) {
        qWarning("The graphics card doesn't draw: %s", qUtf8Printable(reason));
        GraphicsCard::doWithout();
        restartProcess();
        std::exit(1);
    });
    if (options.size)
        window->resize(*options.size);
    else if (!drawsPicture)
        WindowPlace::keep(window);

    QString link = options.link;
    const auto bringToFront = [window] { WindowPlace::bringToFront(window); };
    QObject::connect(&instance, &SingleInstance::called, window, [&](const QString &called) {
        if (called == quietCall)
            return;
        bringToFront();
        if (services)
            DeepLinkManager::shared().open(QUrl(called));
        else if (!called.isEmpty())
            link = called; // it came before there was anything to open it
    });
    const auto build = [&] {
        Texts::install();
        // No QML is compiled meanwhile, as Component.Asynchronous would: such starts have crashed.
        auto made = TovuServices::make(mock, isSeen);
        if (!made) {
            const bool isNewer = made.error().kind == DatabaseError::Kind::Newer;
            showProblem(engine, instance, isNewer ? "storage_newer_title" : "storage_problem_title",
                        isNewer ? "storage_newer_message" : "storage_problem_message",
                        DataManager::personalPath() + QLatin1Char('\n') + made.error().message);
            window->close();
            return;
        }
        services = std::move(*made);
        window->setIcon(QIcon(QStringLiteral(":/pictures/Common/logo-nutrition.svg")));
        AppLifecycle::shared().start(window);
        DeepLinkManager::shared().open(QUrl(link));
        QObject::connect(&NotificationCenter::shared(), &NotificationCenter::clicked, window, bringToFront);
        coordinator = std::make_unique<AppCoordinatorViewModel>(!drawsPicture);
        window->setProperty("coordinator", QVariant::fromValue(coordinator.get()));
        if (!mock && !drawsPicture && !options.firstFrame)
            SessionStart::correct(
                LinkScheme::registerProgram(QCoreApplication::applicationFilePath(),
                                            QStringLiteral(":/pictures/Common/logo-nutrition.svg")));
    };
    if (drawsPicture) {
        build();
        draw(window, options.shot);
    } else if (!isSeen) {
        build();
        quitWithoutTray(window);
    } else {
        // Beside the first frame, which another thread draws.
        QObject::connect(window, &QQuickWindow::afterSynchronizing, window, build,
                         Qt::ConnectionType(Qt::QueuedConnection | Qt::SingleShotConnection));
    }
    if (options.firstFrame)
        FirstFrame::quitWith(*options.firstFrame, window);
    if (isSeen)
        WindowPlace::show(window);
    return application.exec();
}

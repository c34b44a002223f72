/*
 * Shows the gallery's pages in a window or, with --shot, has a Camera draw them into a folder.
 * Both ways share the same preparation: a temporary home, a fixed clock, English texts and the
 * services of a mock profile, all in place before any QML is loaded. They differ in the root QML
 * file, in reduced motion and in whether the camera is started.
 */
#include "Base/TovuServices.h"
#include "Camera.h"
#include "Debug/MockProfiles/Activation.h"
#include "DesignSystem/Capture/QmlWarnings.h"
#include "SampleCharts.h"
#include "SampleDebugMenu.h"
#include "TovuDebugMenu/DebugMenu.h"
#include "TovuUtils/Texts.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QCommandLineParser>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickStyle>
#include <QQuickWindow>
#include <QTemporaryDir>

int main(int argc, char **argv)
{
    // A new folder for each run. As the first local it is destroyed last, so the services and the
    // engine are gone before the folder is deleted.
    const QTemporaryDir home;
    qputenv("NOMIVO_HOME", home.path().toUtf8());
    QGuiApplication application(argc, argv);
    QCoreApplication::setApplicationName(QStringLiteral("nomivo-gallery"));
    // Qt Quick Controls takes its style when it is first loaded, so this has to come before the
    // engine loads anything.
    QQuickStyle::setStyle(QStringLiteral("Basic"));

    QCommandLineParser parser;
    parser.setApplicationDescription(QStringLiteral("Every component of Nomivo in all its states."));
    parser.addHelpOption();
    parser.addPositionalArgument(QStringLiteral("page"), QStringLiteral("Only these pages."),
                                 QStringLiteral("[page…]"));
    const QCommandLineOption shot(QStringLiteral("shot"),
                                  QStringLiteral("Draw the pages into PNGs here and quit."),
                                  QStringLiteral("folder"));
    parser.addOption(shot);
    parser.process(application);

    const QDir source(QStringLiteral(NOMIVO_SOURCE_DIR "/tools/gallery"));
    QStringList pages = parser.positionalArguments();
    if (pages.isEmpty()) {
        // Without arguments every QML file in the folder is a page, named without its ending:
        // "Button.qml" becomes "Button".
        for (const QString &file :
             QDir(source.filePath(QStringLiteral("pages"))).entryList({QStringLiteral("*.qml")}))
            pages.append(file.chopped(4));
    }

    // Components that show records show those of a made-up person, always on the same evening, so that
    // pictures can be compared.
    Clock::shared().set(QDateTime(QDate(2026, 6, 10), QTime(18, 30)), true);
    Texts::install(QStringLiteral("en"));
    const auto services =
        TovuServices::make(MockMode::activate(*WeeklyRecap::MockProfile::find(QStringLiteral("S1"))));
    if (!services)
        return 1;
    QmlWarnings::watch();

    // The engine doesn't own singletons registered as instances. They are declared before it so
    // that they outlive it.
    SampleCharts charts;
    qmlRegisterSingletonInstance("Gallery", 1, 0, "SampleCharts", &charts);
    DebugMenu debugMenu(sampleDebugMenu());
    qmlRegisterSingletonInstance("Gallery", 1, 0, "SampleDebugMenu", &debugMenu);

    QQmlApplicationEngine engine;
    engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
    // Declared after the engine and so destroyed before it, while the window still exists.
    std::unique_ptr<Camera> camera;
    if (parser.isSet(shot)) {
        // What moves would only keep the camera waiting.
        Settings::shared().set(QStringLiteral("reducedMotion"), true);
        const QDir folder(parser.value(shot));
        if (!folder.mkpath(QStringLiteral("."))) {
            qCritical("The folder %s can't be made.", qUtf8Printable(folder.path()));
            return 1;
        }
        camera = std::make_unique<Camera>(folder, pages);
        engine.load(QUrl::fromLocalFile(source.filePath(QStringLiteral("frame/Picture.qml"))));
    } else {
        // Initial properties are applied while the root object is being created, so they must be
        // set before load.
        engine.setInitialProperties({{QStringLiteral("pages"), pages}});
        engine.load(QUrl::fromLocalFile(source.filePath(QStringLiteral("frame/Gallery.qml"))));
    }
    // load returns nothing; an empty list of root objects is how a QML error shows.
    if (engine.rootObjects().isEmpty())
        return 1;
    if (camera)
        camera->start(qobject_cast<QQuickWindow *>(engine.rootObjects().constFirst()));
    return application.exec();
}

#include "Camera.h"
#include "DesignSystem/Capture/QmlWarnings.h"
#include "SampleCharts.h"
#include "SampleRecords.h"
#include "system/Storage/Settings.h"

#include <QCommandLineParser>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickStyle>
#include <QQuickWindow>
#include <QTranslator>

int main(int argc, char **argv)
{
    QGuiApplication application(argc, argv);
    QCoreApplication::setApplicationName(QStringLiteral("nomivo-gallery"));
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
        for (const QString &file :
             QDir(source.filePath(QStringLiteral("pages"))).entryList({QStringLiteral("*.qml")}))
            pages.append(file.chopped(4));
    }

    QTranslator texts;
    if (texts.load(QStringLiteral(":/texts/nomivo_en.qm")))
        QCoreApplication::installTranslator(&texts);
    Settings::useMemory();
    const SampleRecords records;
    QmlWarnings::watch();

    SampleCharts charts;
    qmlRegisterSingletonInstance("Gallery", 1, 0, "SampleCharts", &charts);

    QQmlApplicationEngine engine;
    engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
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
        engine.setInitialProperties({{QStringLiteral("pages"), pages}});
        engine.load(QUrl::fromLocalFile(source.filePath(QStringLiteral("frame/Gallery.qml"))));
    }
    if (engine.rootObjects().isEmpty())
        return 1;
    if (camera)
        camera->start(qobject_cast<QQuickWindow *>(engine.rootObjects().constFirst()));
    return application.exec();
}

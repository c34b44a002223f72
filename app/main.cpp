#include "Base/ScreenShot.h"
#include "Base/StartOptions.h"
#include "TovuKoviUIKit/Controls/WindowFocus.h"
#include "backend/Server/LocalBackend.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickStyle>
#include <QQuickWindow>

int main(int argc, char **argv)
{
    QGuiApplication application(argc, argv);
    QCoreApplication::setApplicationName(QStringLiteral("nomivo"));
    QGuiApplication::setApplicationDisplayName(QStringLiteral("Nomivo"));
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    const StartOptions options = StartOptions::parse(application);

    std::unique_ptr<ScreenShot> shot;
    if (!options.shot.isEmpty())
        shot = std::make_unique<ScreenShot>(options.shot);

    // Answers every service whose address nobody configured.
    const auto backend = LocalBackend::startForThisProcess({});

    QQmlApplicationEngine engine;
    engine.addImportPath(QStringLiteral("qrc:/qt/qml"));
    engine.load(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/Main.qml")));
    if (engine.rootObjects().isEmpty())
        return 1;
    auto *window = qobject_cast<QQuickWindow *>(engine.rootObjects().constFirst());
    WindowFocus::installOn(window);
    if (options.size)
        window->resize(*options.size);
    if (shot)
        shot->take(window);
    return application.exec();
}

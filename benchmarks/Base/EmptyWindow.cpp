#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

// The least that a program with Qt Quick can do. It ends with its first frame.
int main(int argc, char **argv)
{
    QGuiApplication application(argc, argv);
    QQmlApplicationEngine engine;
    engine.loadData("import QtQuick\nWindow { visible: true; width: 393; height: 852 }");
    auto *window = qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
    if (!window)
        return 1;
    QObject::connect(
        window, &QQuickWindow::frameSwapped, window, [] { std::_Exit(0); }, Qt::DirectConnection);
    return application.exec();
}

#include "tests/Stage/Stage.h"

#include "Base/WindowPlace.h"
#include "Views/DesktopWidgets.h"
#include "system/Application/AppLifecycle.h"
#include "system/Application/WindowSystem.h"

#include <QSignalSpy>
#include <QTest>

// What is different where no window chooses its place or comes forward by itself.
class WaylandTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void cleanup() { WindowSystem::pretend({}); }

    void offersNoWidgets()
    {
        Stage stage;
        DesktopWidgets().put("StepsWidget", 1, {10, 20});
        WindowSystem::pretend("wayland");
        stage.open();
        QCOMPARE(QGuiApplication::topLevelWindows().size(), 1);
        stage.click("profileTab");
        stage.click("settings");
        stage.await("notifications");
        QVERIFY(!stage.sees("widgets"));
        // They are there again with the next session on X11.
        WindowSystem::pretend("xcb");
        QCOMPARE(DesktopWidgets().count(), 1);
    }

    void comesForwardAsItWas()
    {
        Stage stage({.profile = "S1"}); // who is asked no questions at the start
        stage.open();
        AppLifecycle::shared().start(stage.window());
        stage.click("plus");
        stage.click("searchFood");
        stage.await("searchField");
        stage.type("banana");
        stage.await("searchResults/foodRow");
        QWindow other;
        other.show();
        other.requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(&other));

        WindowSystem::pretend("wayland");
        const QSize size = stage.window()->size();
        const QSignalSpy away(&AppLifecycle::shared(), &AppLifecycle::didEnterBackground);
        const QSignalSpy visible(stage.window(), &QWindow::visibleChanged);
        const QSignalSpy end(qApp, &QGuiApplication::lastWindowClosed);
        WindowPlace::bringToFront(stage.window());
        QVERIFY(QTest::qWaitForWindowActive(stage.window()));
        QCOMPARE(visible.size(), 2); // a newly shown window begins in front
        QCOMPARE(stage.window()->size(), size);
        stage.type("s");
        QTRY_VERIFY(stage.reads("bananas"));
        QVERIFY(away.isEmpty());
        QVERIFY(end.isEmpty());
        // One that is in front already stays as it is.
        WindowPlace::bringToFront(stage.window());
        QCOMPARE(visible.size(), 2);
        // So does one that has the desktop's leave. Each is good for one time.
        other.requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(&other));
        WindowSystem::letRise("token");
        WindowPlace::bringToFront(stage.window());
        QVERIFY(QTest::qWaitForWindowActive(stage.window()));
        QCOMPARE(visible.size(), 2);
        QCOMPARE(WindowSystem::leave(), QByteArray());
    }
};

QTEST_MAIN(WaylandTest)
#include "tst_Wayland.moc"

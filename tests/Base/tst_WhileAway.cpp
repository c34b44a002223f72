/*
 * Runs the whole application on a private desktop and checks what it does around a hidden window:
 * which start counts as a session, staying in the tray, quitting in spite of that, telling of a
 * goal and keeping reminders. The slots run in the order in which they stand and share one window,
 * one set of services and the clock, so each begins with what the one before it left. The last one
 * takes the application down and needs the reminder that the goal's test added.
 */
#include "tests/Desktop/PrivateDesktop.h"

#include "Base/AppCoordinatorViewModel.h"
#include "Base/TovuServices.h"
#include "DesignSystem/Motion/Motion.h"
#include "DesignSystem/Painting/GraphicsCard.h"
#include "TovuKoviUIKit/Sheets/SheetStack.h"
#include "TovuUtils/Texts.h"
#include "Views/SplashState.h"
#include "Views/StayInTray.h"
#include "Views/Turns/UserPause.h"
#include "system/Application/EndSignals.h"
#include "system/Application/SessionStart.h"
#include "system/Time/Clock.h"

#include <QQmlApplicationEngine>
#include <QQuickStyle>
#include <QQuickWindow>
#include <QTemporaryDir>
#include <QTest>

// The whole application on real files, while its window is away.
class tst_WhileAway : public QObject
{
    Q_OBJECT
private:
    const QDate m_today{2026, 3, 12};
    PrivateDesktop m_desktop;
    QTemporaryDir m_home;
    std::unique_ptr<TovuServices> m_services;
    std::unique_ptr<AppCoordinatorViewModel> m_coordinator;
    std::unique_ptr<QQmlApplicationEngine> m_engine;
    // Belongs to the engine and dangles once that is released.
    QQuickWindow *m_window = nullptr;

private Q_SLOTS:
    void initTestCase()
    {
        qputenv("NOMIVO_HOME", m_home.path().toUtf8());
        Clock::shared().set({m_today, QTime(18, 0)}, true);
        Texts::install("en");
        UserPause::length = {};
        m_services = TovuServices::make({}, false).value();
        QVERIFY(UserManager::shared().updateUser(
            [](RMUser &user) { user.registrationDate = Clock::now().addDays(-30); }));
        m_coordinator = std::make_unique<AppCoordinatorViewModel>(false);
        m_engine = std::make_unique<QQmlApplicationEngine>();
        m_engine->addImportPath("qrc:/qt/qml");
        m_engine->setInitialProperties({{"coordinator", QVariant::fromValue(m_coordinator.get())}});
        m_engine->load(QUrl("qrc:/qt/qml/Nomivo/Base/Main.qml"));
        m_window = qobject_cast<QQuickWindow *>(m_engine->rootObjects().value(0));
        QVERIFY(m_window);
        AppLifecycle::shared().start(m_window);
    }
    void cleanupTestCase()
    {
        // The engine's objects hold a plain pointer to the coordinator, so the engine goes first.
        // This runs twice, from remindersOutliveTheProgram and at the end of all tests; resetting
        // an empty pointer does nothing.
        m_engine.reset();
        m_coordinator.reset();
        m_services.reset();
    }

    void aStartThatNobodySeesIsNoSession()
    {
        // Everything is started already, but with a hidden window it counts for nothing; show()
        // makes it one session.
        QCOMPARE(AppService::shared().sessions(), 0);
        QVERIFY(!NotificationCenter::shared().isAsking());
        m_window->show();
        QCOMPARE(AppService::shared().sessions(), 1);
        // Somebody who was never asked is asked after the first look at something.
        auto *question = m_window->findChild<QObject *>("notificationQuestion");
        m_window->requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(m_window));
        QTRY_VERIFY(SplashState::shared().isDismissed());
        QTest::keyClick(m_window, Qt::Key_N, Qt::ControlModifier);
        QTRY_VERIFY(SheetStack::isCovered(m_window));
        QTest::keyClick(m_window, Qt::Key_Escape);
        QTRY_VERIFY(question->property("opened").toBool());
        QTRY_VERIFY(question->property("subtitle").toString().contains("or in the tray"));
        QMetaObject::invokeMethod(question, "confirmed");
        QCOMPARE(NotificationManager::shared().permissionStatus(),
                 NotificationManager::AccessStatus::granted);
        QMetaObject::invokeMethod(question, "close");
        QTRY_VERIFY(!question->property("visible").toBool());
    }

    void theWindowStaysInTheTrayWhereThereIsOne()
    {
        // Has to stay empty: a window that goes to the tray isn't the end.
        QSignalSpy end(qApp, &QGuiApplication::lastWindowClosed);
        StayInTray::setWanted(true);
        m_window->close(); // before the desktop has said that there is a tray
        QVERIFY(!m_window->isVisible());
        const QString autostart = qEnvironmentVariable("XDG_CONFIG_HOME") + "/autostart/nomivo.desktop";
        QVERIFY(QFile::exists(autostart));
        // Installed elsewhere meanwhile. That it was switched off for the desktop stays so.
        QFile entry(autostart);
        QVERIFY(entry.open(QFile::Append) && entry.write("Hidden=true\n") > 0);
        entry.close();
        SessionStart::correct("/usr/bin/nomivo");
        QVERIFY(entry.open(QFile::ReadOnly));
        const QByteArray corrected = entry.readAll();
        QVERIFY(corrected.contains("\nTryExec=/usr/bin/nomivo\nExec=\"/usr/bin/nomivo\" --tray\n"));
        // TryExec= contains Exec= too, so two finds mean one line of each and none left over from
        // the former place.
        QCOMPARE(corrected.count("Exec="), 2);
        QVERIFY(corrected.endsWith("\nHidden=true\n"));
        QTRY_VERIFY(m_desktop.hasTrayIcon());
        QVERIFY(end.isEmpty());
        m_window->show();
        m_window->close();
        QTRY_VERIFY(!m_window->isVisible());
        QVERIFY(end.isEmpty());
        QTRY_VERIFY(!AppLifecycle::shared().isActive());
        StayInTray::setWanted(false);
        QVERIFY(!QFile::exists(autostart));
        // Correcting changes an entry that is there, but must not bring back one that was taken
        // away.
        SessionStart::correct("/usr/bin/nomivo");
        QVERIFY(!QFile::exists(autostart));
    }

    void quitEndsItAlsoFromTheTray()
    {
        StayInTray::setWanted(true);
        m_window->show();
        const auto ends = [] {
            // Both timers wait for exec(), as quit() needs a running loop to end. If the quit is
            // held back, the second one ends the loop with 1 after three seconds, so the test
            // fails and doesn't hang.
            QTimer::singleShot(0, qApp, &QCoreApplication::quit);
            QTimer::singleShot(3000, qApp, [] { QCoreApplication::exit(1); });
            return QCoreApplication::exec() == 0;
        };
        QVERIFY(ends());
        StayInTray::setWanted(false);
        m_window->hide();
    }

    void aGoalIsToldAndAClickOpensTheDay()
    {
        // Another day on purpose, so that the click below is seen to bring back today.
        HealthKitManager::shared().setSelectedDate(m_today.addDays(-3));
        Workout run(WorkoutActivityType::running, WorkoutOrigin::koviApp(KoviApp::nutrition), Clock::now());
        run.duration = 3600;
        run.calories = 2000;
        QVERIFY(run.save());
        GoalsBackgroundRefresh::run();
        // It is told some seconds later. Whoever adds another one learns what is due by now.
        Clock::shared().set({m_today, QTime(18, 5)}, true);
        // Due at midnight and so still waiting at 18:05. remindersOutliveTheProgram looks for it
        // by this identifier.
        NotificationCenter::shared().add(
            {.identifier = "tomorrow", .title = "Later", .date = m_today.addDays(1).startOfDay()});
        // Gives the number by which the desktop knows the notification, or 0 while there is none.
        const auto told = [this] {
            for (const auto &notification : m_desktop.shown()) {
                if (notification.body.contains("left today"))
                    return notification.number;
            }
            return 0u;
        };
        QTRY_VERIFY_WITH_TIMEOUT(told() > 0, 15'000);

        connect(&NotificationCenter::shared(), &NotificationCenter::clicked, m_window, &QWindow::show);
        m_desktop.click(told());
        QTRY_VERIFY(m_window->isVisible());
        QCOMPARE(HealthKitManager::shared().selectedDate(), m_today);
        QTRY_VERIFY(m_desktop.shown().isEmpty());
    }

    void remindersOutliveTheProgram()
    {
        // Releases the application and makes the services again on the same folder. m_window is no
        // longer valid from here on, so this has to stay the last test.
        cleanupTestCase();
        m_services = TovuServices::make({}, false).value();
        const auto waiting = NotificationCenter::shared().pendingRequests();
        QVERIFY(std::any_of(waiting.begin(), waiting.end(),
                            [](const auto &request) { return request.identifier == "tomorrow"; }));
    }
};

// Written out instead of QTEST_MAIN, because the desktop and the choice of who draws have to come
// before the application object.
int main(int argc, char **argv)
{
    tst_WhileAway test; // its desktop comes first, as on a real one
    GraphicsCard::chooseWhoDraws();
    QGuiApplication application(argc, argv);
    endInOrderWhenAsked();
    QQuickStyle::setStyle("Basic");
    return QTest::qExec(&test, argc, argv);
}
#include "tst_WhileAway.moc"

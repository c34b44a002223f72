/*
 * Lets a NotificationCenter show its requests on a desktop of the test's own and checks what
 * arrives there, when, and what comes back. Time is moved by setting the shared clock and calling
 * check(), so nothing waits for a real noon. A second center made with the same file stands for a
 * restart of the program. Before each test init() empties the desktop, removes the file, sets the
 * clock back and grants permission again.
 */
#include "tests/Desktop/PrivateDesktop.h"

#include "system/Application/AppLifecycle.h"
#include "system/Notifications/NotificationCenter.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <QDBusConnectionInterface>
#include <QTemporaryDir>
#include <QTest>

class tst_Notifications : public QObject
{
    Q_OBJECT
private:
    using Status = NotificationCenter::AuthorizationStatus;

    QTemporaryDir m_folder;
    std::unique_ptr<PrivateDesktop> m_desktop;
    QString file() const { return m_folder.filePath("notifications.json"); }
    // The text names no offset, so it is read in whatever zone TZ holds at the call.
    static QDateTime at(const char *text)
    {
        return QDateTime::fromString(QString::fromLatin1(text), Qt::ISODate);
    }
    static void setClock(NotificationCenter &center, const char *text)
    {
        Clock::shared().set(at(text));
        center.check();
    }

private Q_SLOTS:
    void initTestCase()
    {
        // Comes before init() makes the first center, so that no test works on the user's own
        // settings.
        Settings::useMemory();
        m_desktop = std::make_unique<PrivateDesktop>();
    }
    void init()
    {
        QFile::remove(file());
        while (!m_desktop->shown().isEmpty())
            m_desktop->CloseNotification(m_desktop->shown().constFirst().number);
        Clock::shared().set(at("2026-03-28T08:00:00"));
        // This center is gone at once; the permission outlives it, and the tests' own centers rely
        // on that.
        NotificationCenter().setAuthorizationStatus(Status::authorized);
    }

    void theUserIsAskedOnce()
    {
        NotificationCenter center;
        center.setAuthorizationStatus(Status::notDetermined);
        QFuture<bool> first = center.requestAuthorization();
        QVERIFY(center.isAsking() && !first.isFinished());
        // Asked again while the question is open, it joins it: one answer settles both futures. A
        // later request is answered at once.
        QFuture<bool> second = center.requestAuthorization();
        center.answer(false);
        QVERIFY(!first.result() && !second.result());
        QVERIFY(!center.isAsking());
        QVERIFY(!center.requestAuthorization().result());
        QVERIFY(!center.isAsking());

        // Added while refused, it is dropped for good: permission granted later shows "Now" alone.
        center.add({"a", "Never", {}, Clock::now()});
        center.check();
        center.setAuthorizationStatus(Status::authorized);
        center.add({"b", "Now", "1 < 2", Clock::now()});
        QTRY_COMPARE(m_desktop->titles(), QStringList{"Now"});
        // The desktop may read the body as markup, so a plain < has to be escaped.
        QCOMPARE(m_desktop->shown().constFirst().body, "1 &lt; 2");
        QTRY_VERIFY(center.hasBadge());
    }

    // Also over a night in which the clocks change, and after a restart.
    void noonStaysNoon()
    {
        {
            NotificationCenter center(file());
            // Clocks go forward in Paris this night: from 08:00 on the 28th to noon is 27 hours,
            // not 28.
            center.add({"lunch_0", "Old text", {}, at("2026-03-29T12:00:00")});
            // The same identifier replaces the older request, and "dinner_" below removes by
            // beginning; two of four remain.
            center.add({"lunch_0", "Lunch", {}, at("2026-03-29T12:00:00")});
            center.add({"lunch_1", "Lunch tomorrow", {}, at("2026-03-30T12:00:00")});
            center.add({"dinner_0", "Dinner", {}, at("2026-03-29T19:00:00")});
            center.removePendingRequests("dinner_");
        }
        NotificationCenter center(file());
        QCOMPARE(center.pendingRequests().size(), 2);
        setClock(center, "2026-03-29T11:59:59");
        // Gives a notification that comes too early the time to appear.
        QTest::qWait(50);
        QVERIFY(m_desktop->shown().isEmpty());
        setClock(center, "2026-03-29T12:00:00");
        QTRY_COMPARE(m_desktop->titles(), QStringList{"Lunch"});
        QTRY_COMPARE(center.pendingRequests().size(), 1);

        // A computer that slept for half a day doesn't wake up with what is long over.
        setClock(center, "2026-03-30T18:00:00");
        QVERIFY(center.pendingRequests().isEmpty());
        QCOMPARE(m_desktop->shown().size(), 1);
    }

    void noonIsWhereTheUserIs()
    {
        NotificationCenter center;
        // Noon in Paris is 07:00 in New York, so at 11:59 there the request would be long due if
        // it were a fixed moment.
        center.add({"lunch", "Lunch", {}, at("2026-03-28T12:00:00")});
        const auto restore = qScopeGuard([&] {
            qputenv("TZ", "Europe/Paris");
            tzset();
            Clock::shared().check();
        });
        qputenv("TZ", "America/New_York");
        tzset();
        setClock(center, "2026-03-28T11:59:00");
        QCOMPARE(center.pendingRequests().size(), 1);
        QVERIFY(m_desktop->shown().isEmpty());
        setClock(center, "2026-03-28T12:00:00");
        QTRY_COMPARE(m_desktop->titles(), QStringList{"Lunch"});
    }

    void aNewerOneOfAKindTakesTheOldersPlace()
    {
        {
            NotificationCenter center(file());
            center.add({"lunch_0", "Lunch", {}, Clock::now(), {}, "lunch"});
            center.add({"other", "Other", {}, Clock::now()});
            QTRY_COMPARE(center.deliveredNotifications().size(), 2);
        }
        NotificationCenter center(file());
        // Its kind, "lunch", is that of lunch_0, which this center can know only from the file.
        // Two remain instead of three.
        center.add({"lunch_1", "Lunch again", {}, Clock::now(), {}, "lunch"});
        QTRY_COMPARE(m_desktop->titles(), (QStringList{"Other", "Lunch again"}));
        QCOMPARE(center.deliveredNotifications().size(), 2);
    }

    void aClickComesBackWithItsDataAlsoAfterARestart()
    {
        {
            NotificationCenter center(file());
            center.add({"a", "One", {}, Clock::now(), {{"launchUrl", "nomivo://recipes"}}});
            center.add({"b", "Two", {}, Clock::now()});
            QTRY_COMPARE(center.deliveredNotifications().size(), 2);
        }
        NotificationCenter center(file());
        QSignalSpy clicked(&center, &NotificationCenter::clicked);
        const auto number = [this](const char *title) {
            return m_desktop->shown().at(m_desktop->titles().indexOf(title)).number;
        };
        // It listens once the bus has answered what is asked after its wish to.
        QCoreApplication::processEvents();
        // Order holds only within one connection, so the question goes over the one named
        // "notifications".
        QDBusConnection("notifications").interface()->isServiceRegistered("org.freedesktop.Notifications");
        m_desktop->click(number("One"));
        QTRY_COMPARE(clicked.size(), 1);
        const auto notification = clicked.at(0).at(0).value<DeliveredNotification>();
        QCOMPARE(notification.identifier, "a");
        QCOMPARE(notification.userInfo["launchUrl"].toString(), "nomivo://recipes");
        m_desktop->click(12345); // another program's
        center.removeAllDeliveredNotifications();
        QTRY_VERIFY(m_desktop->shown().isEmpty());
        QCOMPARE(clicked.size(), 1);
    }

    void nothingIsShownWhileTheWindowIsInFront()
    {
        AppLifecycle lifecycle;
        QWindow window;
        lifecycle.start(&window);
        window.show();
        window.requestActivate();
        QTRY_VERIFY(window.isActive());
        NotificationCenter center;
        center.add({"a", "Seen anyway", {}, Clock::now()});
        QTRY_VERIFY(center.pendingRequests().isEmpty());
        QWindow other;
        other.show();
        other.requestActivate();
        QTRY_VERIFY(!window.isActive());
        // The program is still active, but the window it was started with is behind: that window
        // decides, not the program.
        QVERIFY(lifecycle.isActive());
        center.add({"b", "Behind another", {}, Clock::now()});
        QTRY_COMPARE(m_desktop->titles(), QStringList{"Behind another"});
    }

    void aDesktopThatComesLateGetsWhatIsStillNew()
    {
        m_desktop->disappear();
        NotificationCenter center;
        center.add({"a", "Patient", {}, Clock::now()});
        // A message handler is a plain function without captures, so what it sees goes into a
        // static.
        static bool isRefused;
        const auto before =
            qInstallMessageHandler([](QtMsgType, const QMessageLogContext &, const QString &text) {
                isRefused = text == u"The desktop takes no notifications.";
            });
        QTRY_VERIFY(isRefused);
        qInstallMessageHandler(before);
        m_desktop->appear();
        // Being refused doesn't use the request up; check() tries it again.
        QCOMPARE(center.pendingRequests().size(), 1);
        center.check();
        QTRY_COMPARE(m_desktop->titles(), QStringList{"Patient"});
    }
};

int main(int argc, char **argv)
{
    // Set before anything asks for local time: the tests count on Paris and its change of clocks.
    qputenv("TZ", "Europe/Paris");
    QGuiApplication application(argc, argv);
    tst_Notifications test;
    return QTest::qExec(&test, argc, argv);
}
#include "tst_Notifications.moc"

/*
 * Sends events through the tracking service of a test build and reads back the JSON lines that
 * arrive in events.jsonl. Each test makes an Application, which points the environment at a
 * temporary folder and builds the service; then track(), the lifecycle or a notification emitter
 * writes, and lines() and events() parse the file anew. The environment variables and Settings
 * belong to the whole process, so an Application has to exist before anything is tracked, and the
 * latest one decides where the file is.
 */
#include "Analytics/Event.h"
#include "Analytics/NotificationsTrackingForwarder.h"
#include "Analytics/Setup.h"
#include "Analytics/UserProperty.h"
#include "TovuTracking/Emitters/LocalNotificationPayload.h"
#include "system/Application/AppLifecycle.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

#include <QJsonDocument>
#include <QTemporaryDir>
#include <QTest>
#include <QWindow>

// The whole way from a screen's line to the file that a test build writes.
class tst_EventFile : public QObject
{
    Q_OBJECT
private:
    // Members are destroyed in reverse order: the service goes first, while the lifecycle and the
    // folder with its file are still there.
    struct Application
    {
        QTemporaryDir folder;
        AppLifecycle lifecycle;
        std::unique_ptr<TrackingService> tracking;

        // The number of sessions is that of the simulated start, 1 being the first. The receipt
        // decides the kind of build: with "sandboxReceipt" events are written to the file, with
        // "/x/receipt" they aren't.
        explicit Application(int sessions = 1, const char *receipt = "/x/sandboxReceipt")
        {
            qputenv("NOMIVO_HOME", folder.path().toUtf8());
            qputenv("NOMIVO_STORE_RECEIPT", receipt);
            start(sessions);
        }
        void start(int sessions)
        {
            // A plain assignment would build the new service before it destroys the old one, and
            // both would exist for a moment.
            tracking.reset();
            // Keeps the number of starts before this one: start(1) stores 0 and counts as an
            // installation, start(2) stores 1 and doesn't.
            Settings::shared().set("TovuApp_session_count", sessions - 1);
            tracking = Analytics::makeTracking(
                AppService({.appStoreIdentifier = "99", .forcedUserIdentifier = "1234"}), nullptr);
        }

        QString file() const { return AppPaths::applicationSupport() + "/events.jsonl"; }
        // Gives the entries of one service in the order of the file, or none when it can't be
        // opened. What follows the last line break is empty, parses to an object without a service
        // and so drops out, as does a line that isn't JSON.
        QList<QJsonObject> lines(const QString &service = "analytics") const
        {
            QList<QJsonObject> found;
            QFile log(file());
            if (!log.open(QFile::ReadOnly))
                return found;
            for (const QByteArray &line : log.readAll().split('\n')) {
                const QJsonObject entry = QJsonDocument::fromJson(line).object();
                if (entry["service"] == service)
                    found.append(entry);
            }
            return found;
        }
        // Entries that describe the user have "identify" in place of "event" and are passed over.
        QStringList events() const
        {
            QStringList names;
            for (const QJsonObject &line : lines()) {
                if (line.contains("event"))
                    names.append(line["event"].toString());
            }
            return names;
        }
    };

private Q_SLOTS:
    // The settings in memory outlive a single test, which is why start() writes the session count
    // each time.
    void initTestCase() { Settings::useMemory(); }

    void tabsAndALoggedFood()
    {
        Application app;
        track(Event::OpenRecipesTab{});
        track(Event::LogFood{.origin = AnalyticsOrigin::search, .method = "search"});
        setUserProperty(UserProperty::gender, "female");

        QList<QJsonObject> lines = app.lines().mid(1); // after the state of the tracking authorisation
        for (QJsonObject &line : lines) {
            // The time differs with each run, so only its format is checked; without it the
            // entries can be compared as a whole.
            QVERIFY(QDateTime::fromString(line["time"].toString(), Qt::ISODateWithMs).isValid());
            line.remove("time");
        }
        QCOMPARE(lines, (QList<QJsonObject>{
                            {{"service", "analytics"}, {"user", "1234"}, {"event", "open recipes tab"}},
                            {{"service", "analytics"},
                             {"user", "1234"},
                             {"event", "log food"},
                             {"properties", QJsonObject{{"origin", "search"}, {"method", "search"}}}},
                            {{"service", "analytics"},
                             {"user", "1234"},
                             {"identify", QJsonObject{{"$set", QJsonObject{{"gender", "female"}}}}}},
                        }));
        QVERIFY(!(QFile::permissions(app.file()) & (QFile::ReadGroup | QFile::ReadOther)));
    }

    void inProductionNothingIsKept()
    {
        const Application app(1, "/x/receipt");
        track(Event::OpenRecipesTab{});
        // Not even an empty file may be there, so the entry about the tracking authorisation is
        // held back as well.
        QVERIFY(!QFile::exists(app.file()));
    }

    void aConversionReachesTheOtherServices()
    {
        const Application app;
        track(Event::FinishOnboarding{});
        trackConversion(Event::FinishOnboarding{});
        // Both calls together leave a single entry for analytics. The other services get the
        // conversion, each with its own spelling: underscores for "app analytics", spaces for
        // "attribution".
        QCOMPARE(app.events(), QStringList{"finish onboarding"});
        QCOMPARE(app.lines("app analytics").last()["event"], "finish_onboarding");
        QCOMPARE(app.lines("attribution").last()["event"], "finish onboarding");
    }

    void launchesAndStaysInTheForeground()
    {
        Application app;
        QWindow window;
        window.show();
        app.lifecycle.start(&window);
        QStringList expected{"install app", "launch app", "open app"};
        QCOMPARE(app.events(), expected);

        window.showMinimized();
        window.hide();
        expected << "background app";
        // The window's change of state may be reported only once the event loop has run, so this
        // polls, while the comparison right after start() doesn't.
        QTRY_COMPARE(app.events(), expected);
        window.showNormal();
        expected << "open app";
        QTRY_COMPARE(app.events(), expected);

        // The next start is no installation, and neither is the first one of a version that did not count
        // yet.
        app.start(2);
        app.lifecycle.start(&window);
        expected << "launch app"
                 << "open app";
        QCOMPARE(app.events(), expected);
        // Four starts are kept here and the folder is new, so the file begins empty and has no
        // "install app". From here on NOMIVO_HOME names this folder, so app.events() is of no more
        // use.
        Application other(5);
        other.lifecycle.start(&window);
        QCOMPARE(other.events(), QStringList({"launch app", "open app"}));
    }

    void clickedNotifications()
    {
        Application app;
        QList<QUrl> opened;
        // The forwarder hands a clicked link to the callback; given to an emitter, it also has a
        // say in whether the click is reported.
        NotificationsTrackingForwarder forwarder([&](const QUrl &link) { opened.append(link); });
        UserNotificationsEventsEmitter emitter(*app.tracking, &forwarder);

        const QJsonObject own = TovuTrackingLocalNotificationPayloadHelper::payload(
            {{"launchUrl", "nomivo://recipes"}}, "welcome 1", "welcome");
        TovuTrackingNotification reminder{.identifier = "welcome_1",
                                          .userInfo = own,
                                          .deliveredAt = QDateTime({2025, 3, 1}, {8, 30}, Qt::UTC),
                                          .trigger = NotificationTrigger::calendar};
        QVERIFY(emitter.willPresent(reminder)); // also while the window is in front
        emitter.didReceive(reminder);
        QCOMPARE(opened, QList{QUrl("nomivo://recipes")});
        // The properties come from two places: id, time and trigger from the notification itself,
        // name and category from the payload in its userInfo. That is why the id has an underscore
        // and the name a space.
        QCOMPARE(app.lines().last()["properties"], (QJsonObject{{"notification id", "welcome_1"},
                                                                {"received at", "2025-03-01T08:30:00Z"},
                                                                {"notification name", "welcome 1"},
                                                                {"notification category", "welcome"},
                                                                {"notification source", "app"},
                                                                {"notification trigger", "calendar"},
                                                                {"notification type", "local"}}));

        // Without a name for it the click isn't reported, unless nobody has a say.
        reminder.userInfo = {{"tovutracking_parameters", QJsonObject{{"notification_name", 3}}}};
        // The name is the number 3 instead of a text and counts as missing. The counts stay at one
        // opened link and one event, both from the first click.
        emitter.didReceive(reminder);
        QCOMPARE(opened.size(), 1);
        QCOMPARE(app.events(), QStringList{"open notification"});
        UserNotificationsEventsEmitter alone(*app.tracking, nullptr);
        // The same click without a forwarder is written, with "unknown" in place of the name.
        alone.didReceive(reminder);
        QCOMPARE(app.events().size(), 2);
        QCOMPARE(app.lines().last()["properties"].toObject()["notification name"], "unknown");
    }
};

QTEST_MAIN(tst_EventFile)
#include "tst_EventFile.moc"

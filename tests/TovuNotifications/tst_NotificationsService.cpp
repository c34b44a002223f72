/*
 * Drives the notifications service against a local backend and checks what arrives there. A test
 * sets tags, changes the permission or brings the application back to the front, then polls
 * received(), which asks the backend itself for its accepted requests. Requests go out
 * asynchronously, so results are awaited with QTRY_COMPARE. init() builds a new backend,
 * lifecycle, center and service for each test, so positions in the received list count from zero.
 */
#include "TovuNotifications/NotificationsService.h"
#include "TovuNotifications/TovuNotificationsPayload.h"
#include "backend/Server/LocalBackend.h"
#include "system/Application/AppLifecycle.h"
#include "system/Storage/Settings.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QTest>

// The service against the local backend, as the application runs them.
class tst_NotificationsService : public QObject
{
    Q_OBJECT
private:
    using State = NotificationsService::RegistrationState;

    const QString m_device = "/api/users/devices/upsert";
    const QString m_tags = "/api/users/tags";
    // Members are destroyed in reverse order, so the service goes first, while the center it was
    // built with still exists.
    std::unique_ptr<LocalBackend> m_backend;
    std::unique_ptr<AppLifecycle> m_lifecycle;
    std::unique_ptr<NotificationCenter> m_center;
    std::unique_ptr<NotificationsService> m_service;

    void comeBack() { Q_EMIT m_lifecycle->didBecomeActive(); }

    // "PUT gender=female time to goal=12" for each accepted request.
    QStringList received()
    {
        // The client is an ordinary one, so the list comes over the same route as the service's
        // own requests.
        HttpClient client;
        QFuture<HttpResult> answer = client.send({.url = QUrl("http://nomivo.invalid/api/users/received")});
        // Waiting runs the event loop. On a timeout the text makes the comparison fail, instead of
        // result() blocking on an unfinished future.
        if (!QTest::qWaitFor([&] { return answer.isFinished(); }))
            return {"no answer"};
        QStringList lines;
        for (const QJsonValue &entry : QJsonDocument::fromJson(answer.result()->body)["received"].toArray()) {
            QString line = entry["method"].toString();
            // Going through QVariant turns numbers into text too, so 12.0 reads "12". A body
            // without tags or names yields empty arrays, which leaves a registration as a bare
            // "POST".
            for (const QJsonValue &tag : entry["body"]["tags"].toArray())
                line += ' ' + tag["name"].toString() + '=' + tag["value"].toVariant().toString();
            for (const QJsonValue &name : entry["body"]["names"].toArray())
                line += " -" + name.toString();
            lines.append(line);
        }
        return lines;
    }

private Q_SLOTS:
    void initTestCase() { Settings::useMemory(); }
    void init()
    {
        // Replacing the center first would destroy it under a service that was built on it.
        m_service.reset();
        m_backend = LocalBackend::startForThisProcess({});
        m_lifecycle = std::make_unique<AppLifecycle>();
        m_center = std::make_unique<NotificationCenter>();
        m_service = std::make_unique<NotificationsService>(
            TovuNotificationsServiceConfiguration{
                .baseURL = QUrl("http://nomivo.invalid"), .clientToken = "secret", .userId = "42"},
            *m_center);
    }

    void tagsFollowTheDevice()
    {
        // The second value replaces the first before anything is sent, so only "female" appears.
        // Registration precedes the tags.
        m_service->setTag("gender", "male");
        m_service->setTag("gender", "female");
        m_service->setTag("time to goal", 12.0);
        m_service->removeTag("main goal");
        QTRY_COMPARE(received(),
                     (QStringList{"POST", "PUT gender=female time to goal=12", "DELETE -main goal"}));

        // Nothing new: nothing is sent.
        comeBack();
        // A removal followed by a new value sends both, in that order. mid(3) skips the three
        // requests already checked.
        m_service->removeTag("gender");
        m_service->setTag("gender", "female");
        QTRY_COMPARE(received().mid(3), (QStringList{"DELETE -gender", "PUT gender=female"}));
        // A changed permission registers the device again, as request six, hence mid(5).
        m_center->setAuthorizationStatus(NotificationCenter::AuthorizationStatus::authorized);
        QTRY_COMPARE(received().mid(5), QStringList{"POST"});
    }

    void aServiceThatFailsIsAskedAgainWhenTheWindowComesBack()
    {
        using Kind = TovuNotificationsError::Kind;
        // A list of messages is joined with ", ", an empty body leaves the message empty, and the
        // 500 takes its text from "error" and keeps the status.
        const QList<std::pair<int, TovuNotificationsError>> failures{{401, {Kind::unauthorized, "old, key"}},
                                                                     {403, {Kind::forbidden, {}}},
                                                                     {500, {Kind::server, "down", 500}}};
        const QByteArray bodies[] = {R"({"message":["old","key"],"error":"x"})", {}, R"({"error":"down"})"};
        // The answers are used up one per registration attempt, so the fourth attempt gets
        // through.
        for (int i = 0; i < 3; ++i)
            m_backend->disturbances().add(m_device, {.instead = BackendAnswer{failures[i].first, bodies[i]}});
        m_service->setTag("gender", "female");
        for (const auto &[status, error] : failures) {
            QTRY_COMPARE(m_service->error(), error);
            QCOMPARE(m_service->registrationState(), State::failed);
            // Queued before the last comeBack(), so that the first sending of tags after the
            // successful registration fails.
            if (status == 500)
                m_backend->disturbances().add(m_tags, {.instead = BackendAnswer{503, {}}});
            comeBack();
        }
        QTRY_COMPARE(m_service->registrationState(), State::registered);
        QTRY_COMPARE(m_backend->disturbances().requests(m_tags), 1);
        // The tag from the failed request is still waiting and travels with the new one, ordered
        // by name.
        m_service->setTag("food diet", "vegan");
        QTRY_COMPARE(received(), (QStringList{"POST", "PUT food diet=vegan gender=female"}));
    }

    void payload()
    {
        using Payload = TovuNotificationsPayload;
        // A value of the wrong type counts as absent.
        QCOMPARE(Payload({{"launchUrl", 5}}), Payload({}));
        const Payload full(
            {{"launchUrl", "nomivo://home"},
             {"tovutracking_parameters", QJsonObject{{"type", "a"}, {"source", "b"}, {"id", 1}}}});
        QCOMPARE(full.deepLinkURL, QUrl("nomivo://home"));
        QCOMPARE(full.tracking->source, "b");
        // The id is a number where text is expected, so it alone is dropped; a missing source
        // below drops the whole tracking part.
        QVERIFY(!full.tracking->id);
        QVERIFY(!Payload({{"tovutracking_parameters", QJsonObject{{"type", "a"}, {"id", "1"}}}}).tracking);
    }
};

QTEST_MAIN(tst_NotificationsService)
#include "tst_NotificationsService.moc"

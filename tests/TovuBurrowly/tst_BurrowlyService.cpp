/*
 * Fetches profiles through the service from a local backend and checks how each answer becomes a
 * profile or a kind of error. The backend and the service are made once and shared by the tests,
 * as is the linked user, which the first test sets. Disturbances laid on a path of the backend
 * replace its answer or keep it silent, and its request counts show what was really asked for.
 */
#include "TovuBurrowly/TovuBurrowlyService.h"
#include "backend/Server/LocalBackend.h"

#include <QTest>

class tst_BurrowlyService : public QObject
{
    Q_OBJECT
private:
    using Kind = TovuBurrowlyError::Kind;

    // The backend is declared before the service, so it starts first and is destroyed last.
    std::unique_ptr<LocalBackend> m_backend = LocalBackend::startForThisProcess({});
    std::optional<QString> m_linked;
    // The linked user is read through the lambda when it is needed, so a test can change m_linked
    // after the service was made. A host under .invalid never resolves by standard, so the answers
    // have to come from the local backend.
    std::unique_ptr<TovuBurrowlyServiceDescriptor> m_service = TovuBurrowlyFactory::makeService(
        {.baseURL = QUrl("http://nomivo.invalid")}, {.linkedAppUserId = [this] { return m_linked; }});

    // Runs the event loop until the future is finished. Asking for result() any earlier would
    // block the thread that has to deliver the answer, so a future that never ends becomes an
    // error instead.
    static TovuBurrowlyResult wait(QFuture<TovuBurrowlyResult> future)
    {
        return QTest::qWaitFor([&] { return future.isFinished(); })
                   ? future.result()
                   : tl::unexpected(TovuBurrowlyError{.description = "no end"});
    }

private Q_SLOTS:
    void answersOfTheWeb()
    {
        // Nobody is linked yet, so this check has to stand before m_linked is set.
        QCOMPARE(wait(m_service->fetchProfile()).error().kind, Kind::notLinked);
        m_linked = "demo";
        const auto profile = wait(m_service->fetchProfile());
        QVERIFY(profile);
        QCOMPARE(profile->funnelId, "plan-quiz");
        QCOMPARE(profile->environment, TovuBurrowlyProfile::Environment::preview);
        QVERIFY(profile->properties.startsWith(R"({"activity level":"moderate","age":34,)"));
        // Blanks and line breaks around an id are cut off: " muscle\n" asks for "muscle".
        QCOMPARE(wait(m_service->fetchProfile(" muscle\n"))->version, 1);
        QCOMPARE(wait(m_service->fetchProfile("nobody")).error().kind, Kind::notFound);
    }

    // An id comes from a link that anybody can write.
    void anIdNeverLeadsElsewhere()
    {
        // The test before has asked for the same path, so only the difference counts. An id like
        // "demo?x=1" or "demo/.." must not end up as a request for "demo".
        const int before = m_backend->disturbances().requests("/api/handoff/demo");
        for (const char *id : {"../../fatsecret", "..", ".", "demo/..", "demo?x=1", "demo#a", "%2e%2e"})
            QCOMPARE(wait(m_service->fetchProfile(id)).error().kind, Kind::notFound);
        QCOMPARE(m_backend->disturbances().requests("/fatsecret"), 0);
        QCOMPARE(m_backend->disturbances().requests("/api/handoff/demo"), before);
    }

    void failures_data()
    {
        QTest::addColumn<int>("status");
        QTest::addColumn<QByteArray>("body");
        QTest::addColumn<TovuBurrowlyError>("error");
        const QByteArray code = R"({"error":{"code":"locked"}})";
        const auto row = [](int status, const QByteArray &body, const TovuBurrowlyError &error) {
            QTest::addRow("%d %s", status, body.constData()) << status << body << error;
        };
        // The 4xx answers are rejections that keep their status, and the code if the body names
        // one. The 302, 204 and 500 are network failures with the status in the text; the 500
        // loses its code even though the body has one.
        row(404, {}, {.kind = Kind::rejected, .statusCode = 404});
        row(401, code, {.kind = Kind::rejected, .statusCode = 401, .code = "locked"});
        row(499, "{}", {.kind = Kind::rejected, .statusCode = 499});
        row(302, {}, {.kind = Kind::networkFailure, .description = "HTTP 302"});
        row(204, {}, {.kind = Kind::networkFailure, .description = "HTTP 204"});
        row(500, code, {.kind = Kind::networkFailure, .description = "HTTP 500"});
        // Status 200 isn't enough: here the properties are a list and not an object, and in the
        // next row the environment is an unknown one.
        row(200, R"({"env":"live","funnelId":"a","version":1,"properties":[]})",
            {.kind = Kind::invalidResponse});
        row(200, R"({"env":"other","funnelId":"a","version":1,"properties":{}})",
            {.kind = Kind::invalidResponse});
    }
    void failures()
    {
        QFETCH(int, status);
        QFETCH(QByteArray, body);
        QFETCH(TovuBurrowlyError, error);
        m_backend->disturbances().add("/api/handoff/demo", {.instead = BackendAnswer{status, body}});
        QCOMPARE(wait(m_service->fetchProfile("demo")).error(), error);
    }

    void aSilentServiceIsGivenUp()
    {
        m_backend->disturbances().add("/api/handoff/demo", {.silent = true});
        // The 50 ms are far below the time that wait() allows, so the service itself has to give
        // up.
        const auto hasty = TovuBurrowlyFactory::makeService(
            {.baseURL = QUrl("http://nomivo.invalid/"), .timeoutInterval = std::chrono::milliseconds(50)},
            {});
        QCOMPARE(wait(hasty->fetchProfile("demo")).error().kind, Kind::networkFailure);
        // An address without scheme and host switches the service off: the answer is notLinked
        // although an id is given.
        const auto off = TovuBurrowlyFactory::makeService({.baseURL = QUrl("no address")}, {});
        QCOMPARE(wait(off->fetchProfile("demo")).error().kind, Kind::notLinked);
    }
};

QTEST_GUILESS_MAIN(tst_BurrowlyService)
#include "tst_BurrowlyService.moc"

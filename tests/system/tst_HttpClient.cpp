/*
 * Runs an HTTP client against small servers on this computer and checks both ends. A server writes
 * fixed bytes when it is asked something and keeps the request it got. Most requests go through
 * result(), which handles events until the future is finished, because servers and client share
 * one thread. The last tests hold the future themselves, to cancel it, to destroy the client under
 * it, or to answer for the program's own host from another thread.
 */
#include "system/Network/HttpClient.h"

#include <QPromise>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTest>
#include <QThread>

using namespace std::chrono_literals;

namespace {

// Gives each request the same bytes and keeps what it was asked.
class Server : public QTcpServer
{
public:
    // An empty answer without closing leaves the client waiting on an open connection, which the
    // tests of timeouts and of cancelling need.
    explicit Server(const QByteArray &answer = {}, bool closes = false)
    {
        connect(this, &QTcpServer::newConnection, this, [this, answer, closes] {
            QTcpSocket *socket = nextPendingConnection();
            connect(socket, &QTcpSocket::disconnected, this, [this] { ++closed; });
            connect(socket, &QTcpSocket::readyRead, this, [this, socket, answer, closes] {
                asked += socket->readAll();
                socket->write(answer);
                if (closes)
                    socket->disconnectFromHost();
            });
        });
        listen(QHostAddress::LocalHost);
    }

    HttpRequest request(const QString &path = QStringLiteral("/")) const
    {
        // The path has to go in last: "/a%2Fb" holds a "%2" that a further arg() would take for a
        // place to fill.
        return {.url = QUrl(QStringLiteral("http://127.0.0.1:%1%2").arg(serverPort()).arg(path))};
    }

    QByteArray asked;
    int closed = 0;
};

// Each header in `headers` must bring its own "\r\n", or the length would run into it. The length
// is counted from the body, so "{}" gives "Content-Length: 2".
QByteArray answer(const QByteArray &status, const QByteArray &headers, const QByteArray &body)
{
    return "HTTP/1.1 " + status + "\r\n" + headers + "Content-Length: " + QByteArray::number(body.size()) +
           "\r\n\r\n" + body;
}

} // namespace

class TestHttpClient : public QObject
{
    Q_OBJECT

    HttpClient m_client;
    const Server m_silent;
    const Server m_plain{"hello\r\n\r\n", true};
    const Server m_closing{"", true};
    // One byte more than the limit of 1000 in the row "too large". Without a Content-Length only
    // closing would end it.
    const Server m_large{"HTTP/1.1 200 OK\r\n\r\n" + QByteArray(1001, 'x')}; // and it may go on for ever
    const Server m_cutting{"HTTP/1.1 200 OK\r\nContent-Length: 100\r\n\r\n{", true};

    // Waits by handling events, since blocking on the future would also stop the servers. After
    // ten seconds it gives an error instead of hanging.
    HttpResult result(const HttpRequest &request)
    {
        const QFuture<HttpResult> future = m_client.send(request);
        if (!QTest::qWaitFor([&] { return future.isFinished(); }, 10'000))
            return tl::unexpected(HttpError{HttpError::BadAnswer, "the test waited in vain"});
        return future.result();
    }

private Q_SLOTS:
    void readsAnyAnswer_data()
    {
        QTest::addColumn<QByteArray>("sent");
        QTest::addColumn<int>("status");
        QTest::addColumn<QByteArray>("body");
        const auto row = [](const QByteArray &status, const QByteArray &body) {
            QTest::newRow(status) << answer(status, "ETag: \"a1\"\r\n", body) << status.left(3).toInt()
                                  << body;
        };
        row("200 OK", "{}");
        row("201 Created", "{\"id\": 1}");
        row("204 No Content", "");
        // From here on the statuses are no successes, yet they must arrive as answers with their
        // body, not as an HttpError.
        row("302 Found", "elsewhere");
        row("304 Not Modified", "");
        row("401 Unauthorized", "{\"error\": \"who?\"}");
        row("404 Not Found", "{\"error\": \"gone\"}");
        row("500 Internal Server Error", "{\"error\": \"broken\"}");
        row("503 Service Unavailable", "later");
        row("599 Odd", "odd");
    }
    void readsAnyAnswer()
    {
        QFETCH(QByteArray, sent);
        const Server server(sent);
        const HttpResult answered = result(server.request());
        QVERIFY2(answered, answered ? "" : qPrintable(answered.error().message));
        QTEST(answered->status, "status");
        QTEST(answered->body, "body");
        QCOMPARE(answered->header("etag"), "\"a1\"");
    }

    void sendsWhatItIsGiven()
    {
        const Server server(answer("200 OK", "", ""));
        // The escapes must go out untouched: decoded, %2F would split the path once more and %2B
        // would become a plus, which many servers read as a space.
        HttpRequest request = server.request("/a%2Fb?q=mac%2Bcheese");
        request.method = "PUT";
        request.headers = {
            {"X-Api-Key", "k"}, {"Content-Type", "application/json"}, {"If-None-Match", "\"a1\""}};
        request.body = "{\"a\": 1}";
        QVERIFY(result(request));
        QVERIFY2(server.asked.startsWith("PUT /a%2Fb?q=mac%2Bcheese HTTP/1.1\r\n"), server.asked);
        for (const auto &[name, value] : request.headers)
            QVERIFY2(server.asked.toLower().contains(name.toLower() + ": " + value.toLower() + "\r\n"),
                     server.asked);
        QVERIFY2(server.asked.endsWith("\r\n\r\n{\"a\": 1}"), server.asked);
    }

    void saysWhatWentWrong_data()
    {
        QTest::addColumn<HttpRequest>("request");
        QTest::addColumn<HttpError::Code>("code");
        QTcpServer closed;
        closed.listen(QHostAddress::LocalHost);
        const QString port = QString::number(closed.serverPort());
        closed.close();
        const auto to = [](const QString &address) { return HttpRequest{.url = QUrl(address)}; };
        QTest::newRow("closed port") << to("http://127.0.0.1:" + port + "/users/ada")
                                     << HttpError::CannotConnect;
        // Names under .invalid are reserved and never resolve.
        QTest::newRow("unknown host") << to("http://users.ada.invalid/") << HttpError::HostNotFound;
        QTest::newRow("no TLS") << HttpRequest{.url =
                                                   QUrl("https://127.0.0.1:" +
                                                        QString::number(m_plain.serverPort()) + "/users/ada")}
                                << HttpError::TlsFailed;
        QTest::newRow("no address") << to("") << HttpError::BadAnswer;
        QTest::newRow("closed at once") << m_closing.request("/users/ada") << HttpError::ConnectionLost;
        QTest::newRow("cut off") << m_cutting.request("/users/ada") << HttpError::ConnectionLost;
        // This row and "too slow" ask the same silent server and each shortens one limit only, so
        // either limit must end the request by itself.
        HttpRequest idle = m_silent.request("/users/ada");
        idle.idleTimeout = 100ms;
        QTest::newRow("silence") << idle << HttpError::TimedOut;
        HttpRequest slow = m_silent.request("/users/ada");
        slow.transferTimeout = 100ms;
        QTest::newRow("too slow") << slow << HttpError::TimedOut;
        HttpRequest large = m_large.request("/users/ada");
        large.largestAnswer = 1000;
        QTest::newRow("too large") << large << HttpError::BadAnswer;
    }
    void saysWhatWentWrong()
    {
        QFETCH(HttpRequest, request);
        const HttpResult failed = result(request);
        QVERIFY(!failed);
        QTEST(failed.error().code, "code");
        QVERIFY(!failed.error().message.isEmpty());
        // The message must not repeat the address: "ada" stands in the path or host of the rows,
        // 127 and http for host and scheme.
        for (const char *part : {"ada", "127", "http"})
            QVERIFY2(!failed.error().message.contains(part), qPrintable(failed.error().message));
    }

    void cancelEndsTheRequest()
    {
        const Server server;
        QFuture<HttpResult> future = m_client.send(server.request());
        // Only when the server has read the request is there a connection that cancelling can
        // close.
        QTRY_VERIFY(!server.asked.isEmpty());
        bool answered = false;
        future.then(this, [&](const HttpResult &) { answered = true; });
        future.cancel();
        QTRY_COMPARE(server.closed, 1);
        QVERIFY(future.isCanceled());
        QVERIFY(!answered);
    }

    // An owner that is being destroyed hears of no answer any more.
    void noRequestOutlivesItsClient()
    {
        // The client, as a member, is destroyed before the QObject part of its owner. A
        // continuation bound to the owner could therefore still run during that, and must not.
        struct Owner : QObject
        {
            HttpClient client;
        };
        const Server server;
        auto owner = std::make_unique<Owner>();
        QFuture<HttpResult> future = owner->client.send(server.request());
        bool answered = false;
        future.then(owner.get(), [&](const HttpResult &) { answered = true; });
        QTRY_VERIFY(!server.asked.isEmpty());
        owner.reset();
        // Checked before any further event is handled: destroying the client has to finish the
        // future by itself.
        QVERIFY(future.isFinished());
        QVERIFY(future.isCanceled());
        QVERIFY(!answered);
        QTRY_COMPARE(server.closed, 1);
    }

    // By the program itself, on whatever thread it likes.
    void theOwnHostNeedsNoNetwork()
    {
        QPromise<HttpResult> answer;
        QUrl asked;
        HttpClient::answerOwnHost([&](const HttpRequest &request) {
            asked = request.url;
            answer.start();
            return answer.future();
        });
        // The handler is set for the whole class and refers to local variables, so it must go even
        // when a check fails and leaves early.
        const auto forget = qScopeGuard([] { HttpClient::answerOwnHost({}); });
        const HttpRequest request{.url = QUrl("http://nomivo.invalid/recipes/1?a=b")};
        const auto future = m_client.send(request);
        // No event has been handled yet, so send() itself must have called the handler.
        QCOMPARE(asked, request.url);
        const std::unique_ptr<QThread> other(QThread::create([&answer] {
            answer.addResult(HttpResponse{404, "here", {}});
            answer.finish();
        }));
        other->start();
        QTRY_VERIFY(future.isFinished());
        other->wait();
        QCOMPARE(future.result()->status, 404);
        QCOMPARE(future.result()->body, "here");

        // The first promise is finished. The handler refers to the variable, so the next request
        // gets the new one.
        answer = QPromise<HttpResult>();
        bool isAnswered = false;
        auto late = m_client.send(request);
        late.then(this, [&isAnswered](const HttpResult &) { isAnswered = true; });
        late.cancel();
        // Cancelling the client's future has to reach the promise of whoever answers.
        QTRY_VERIFY(answer.isCanceled());
        QVERIFY(!isAnswered);
    }
};

QTEST_GUILESS_MAIN(TestHttpClient)
#include "tst_HttpClient.moc"

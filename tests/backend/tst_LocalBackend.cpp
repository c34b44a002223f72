/*
 * Starts real backends on local ports and checks the status and body of their answers to HTTP
 * requests. Every test function has a backend of its own, which lives until the function ends,
 * while the client is shared. request() builds the address from the running backend, and send()
 * waits for the answer, so the tests read as plain sequences. The food service needs a token
 * before it answers, and the functions are called without one.
 */
#include "backend/Server/LocalBackend.h"

#include "system/Network/HttpClient.h"

#include <QCryptographicHash>
#include <QJsonDocument>
#include <QTest>

// What the backend answers to whom, over HTTP.
class tst_LocalBackend : public QObject
{
    Q_OBJECT

    HttpClient m_client;

    // qWaitFor keeps handling events while it waits, which network traffic needs to get on. The
    // result is asked for only once the future has finished. After a timeout or without a result
    // the caller gets a default response, so its own comparisons have to notice the failure.
    HttpResponse send(const HttpRequest &request)
    {
        auto future = m_client.send(request);
        if (!QTest::qWaitFor([&] { return future.isFinished(); }) || !future.result())
            return {};
        return *future.result();
    }
    HttpRequest request(const LocalBackend &backend, const QString &path)
    {
        HttpRequest request;
        request.url = QUrl(backend.address().toString() + path);
        return request;
    }

private Q_SLOTS:
    void takenPort()
    {
        const LocalBackend first({});
        QVERIFY(first.port() != 0);
        // The first backend is still alive and holds its port, so the second can't listen there
        // and reports port 0.
        const LocalBackend second({}, first.port());
        QCOMPARE(second.port(), quint16(0));
    }

    void unknownAddresses()
    {
        const LocalBackend backend({});
        QCOMPARE(send(request(backend, QStringLiteral("/nothing"))).status, 404);
        QCOMPARE(send(request(backend, QStringLiteral("/rest/server.api"))).status, 405); // wants a POST
    }

    void answersOfTheFoodService_data()
    {
        QTest::addColumn<QByteArray>("form");
        QTest::addColumn<int>("error");
        // The body is a form in UTF-8: %C3%A8 stands for è and + for a space, so this searches for
        // "crème fraîche".
        QTest::newRow("search") << QByteArray(
                                       "method=foods.search.v5&search_expression=cr%C3%A8me+fra%C3%AEche")
                                << 0;
        // The + is decoded to a space, which leaves no word to search for.
        QTest::newRow("nothing to search") << QByteArray("method=foods.search.v5&search_expression=+") << 101;
        QTest::newRow("food") << QByteArray("method=food.get.v4&food_id=09003") << 0;
        // Ids are texts, not numbers: without its leading zero, 9003 isn't the food 09003 of the
        // row above.
        QTest::newRow("unknown food") << QByteArray("method=food.get.v4&food_id=9003") << 106;
        QTest::newRow("barcode") << QByteArray("method=food.find_id_for_barcode&barcode=3017620422003") << 0;
        QTest::newRow("unknown barcode") << QByteArray("method=food.find_id_for_barcode&barcode=12") << 211;
        QTest::newRow("unknown method") << QByteArray("method=food.eat") << 10;
    }
    void answersOfTheFoodService()
    {
        QFETCH(const QByteArray, form);
        QFETCH(const int, error);
        const LocalBackend backend({.applicationId = QStringLiteral("me")});
        HttpRequest token = request(backend, QStringLiteral("/fatsecret"));
        // The key is the MD5 of the application id, a hyphen and the timestamp, in hexadecimal.
        // Both headers and the id given to the backend have to agree, here as "me-1.5".
        token.headers = {{"X-Timestamp", "1.5"},
                         {"X-Key", QCryptographicHash::hash("me-1.5", QCryptographicHash::Md5).toHex()}};
        const QString text = QJsonDocument::fromJson(send(token).body)[QLatin1String("token")].toString();

        HttpRequest asked = request(backend, QStringLiteral("/rest/server.api"));
        asked.method = "POST";
        asked.body = form;
        const auto errorOf = [](const HttpResponse &answer) {
            // A missing error or code turns into 0, which is how the rows write success.
            return QJsonDocument::fromJson(answer.body)[QLatin1String("error")][QLatin1String("code")]
                .toInt();
        };
        // The same request goes out twice: without the token it is refused with error 13, whatever
        // the form asks for.
        QCOMPARE(errorOf(send(asked)), 13);
        asked.headers = {{"Authorization", "Bearer " + text.toLatin1()}};
        const HttpResponse answer = send(asked);
        // Errors of the service are told in the body, and the HTTP status stays 200.
        QCOMPARE(answer.status, 200);
        // A body that isn't JSON would also give error 0, so it has to be ruled out before the
        // codes are compared.
        QVERIFY(QJsonDocument::fromJson(answer.body).isObject());
        QCOMPARE(errorOf(answer), error);
    }

    void functions_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QByteArray>("body");
        QTest::addColumn<int>("status");
        QTest::addColumn<QByteArray>("says");
        QTest::newRow("meal") << "analyzeText" << QByteArray(R"({"data":{"foodDescription":"2 eggs"}})")
                              << 200 << QByteArray(R"("success":true)");
        // A text without food is still an answered call with status 200, and the reason is in the
        // body. Only malformed calls and unknown names get a status of 400 or 404.
        QTest::newRow("no food") << "analyzeText" << QByteArray(R"({"data":{"foodDescription":"my car"}})")
                                 << 200 << QByteArray("image_not_food");
        QTest::newRow("photo") << "analyzeImage" << QByteArray(R"({"data":{"imageBase64":""}})") << 200
                               << QByteArray("food_not_identifiable");
        QTest::newRow("without a description")
            << "analyzeText" << QByteArray(R"({"data":{}})") << 400 << QByteArray("INVALID_ARGUMENT");
        QTest::newRow("not JSON") << "analyzeText" << QByteArray("{") << 400
                                  << QByteArray("INVALID_ARGUMENT");
        QTest::newRow("unknown") << "cook" << QByteArray(R"({"data":{}})") << 404 << QByteArray("NOT_FOUND");
    }
    void functions()
    {
        QFETCH(const QString, name);
        QFETCH(const QByteArray, body);
        QFETCH(const QByteArray, says);
        const LocalBackend backend({});
        HttpRequest asked = request(backend, QStringLiteral("/functions/") + name);
        asked.method = "POST";
        asked.body = body;
        const HttpResponse answer = send(asked);
        // QTEST takes the expected value from the column "status" itself, so that column isn't
        // fetched above.
        QTEST(answer.status, "status");
        // The body only has to contain the text, and is printed when it doesn't. The quotes and
        // the missing space in "success":true count too.
        QVERIFY2(answer.body.contains(says), answer.body.constData());
    }
};

// Sockets and waiting need an event loop, and so an application object, but no windows.
QTEST_GUILESS_MAIN(tst_LocalBackend)
#include "tst_LocalBackend.moc"

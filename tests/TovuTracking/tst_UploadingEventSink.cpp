/*
 * Sends entries to a small HTTP server in the same process and checks how they are batched,
 * repeated and kept. The server notes each request before answering with m_status, so refused
 * batches are counted in m_received as well.
 */
#include "TovuTracking/Trackers/UploadingEventSink.h"

#include <QHttpServer>
#include <QJsonDocument>
#include <QTcpServer>
#include <QTemporaryDir>
#include <QTest>

// With an address, entries go there in batches and none is lost on the way.
class tst_UploadingEventSink : public QObject
{
    Q_OBJECT
private:
    QTemporaryDir m_home;
    QHttpServer m_server;
    int m_status = 200;
    QList<QJsonObject> m_received;
    EventService m_service;

private Q_SLOTS:
    void initTestCase()
    {
        // Set before the first sink exists, so that waiting entries are kept in the temporary
        // directory.
        qputenv("NOMIVO_HOME", m_home.path().toUtf8());
        m_server.route("/events", [this](const QHttpServerRequest &request) {
            m_received.append(QJsonDocument::fromJson(request.body()).object());
            return QHttpServerResponse(QHttpServerResponder::StatusCode(m_status));
        });
        auto *socket = new QTcpServer(&m_server);
        // No port is given, so the system picks a free one, which serverPort() then puts into the
        // address.
        QVERIFY(socket->listen(QHostAddress::LocalHost));
        m_server.bind(socket);
        m_service = {.name = "analytics",
                     .address = QUrl(QStringLiteral("http://127.0.0.1:%1/events").arg(socket->serverPort())),
                     .key = "k"};
    }

    void batches()
    {
        UploadingEventSink sink(m_service);
        // Entries 0 to 9 fill a batch and go out by themselves; 10 and 11 wait for flush().
        for (int i = 0; i < 12; ++i)
            sink.send({{"n", i}});
        QTRY_COMPARE(m_received.size(), 1);
        QCOMPARE(m_received[0]["key"], "k");
        QCOMPARE(m_received[0]["entries"].toArray().size(), 10);

        m_status = 500; // the batch stays whole, and goes out again before anything newer
        // The comma expression calls flush() again on each poll, until the server has seen another
        // request.
        QTRY_VERIFY((sink.flush(), m_received.size() == 2));
        sink.send({{"n", 12}});
        QTRY_VERIFY((sink.flush(), m_received.size() == 3));
        // Entry 12 was added meanwhile but did not join the repeated batch; it follows alone after
        // a 200.
        QCOMPARE(m_received[2]["entries"], m_received[1]["entries"]);
        m_status = 200;
        QTRY_VERIFY(
            (sink.flush(), m_received.last()["entries"].toArray() == QJsonArray{QJsonObject{{"n", 12}}}));
    }

    void whatWaitsOutlivesTheProgram()
    {
        m_received.clear();
        m_service.name = "other"; // what the one before has sent may still wait for its answer
        // The sink is destroyed at the end of this statement, with its entry unsent. The next sink
        // of the same name picks it up.
        std::make_unique<UploadingEventSink>(m_service)->send({{"n", 1}});
        UploadingEventSink next(m_service);
        next.flush();
        QTRY_COMPARE(m_received.size(), 1);
        QCOMPARE(m_received[0]["entries"].toArray(), (QJsonArray{QJsonObject{{"n", 1}}}));
    }
};

QTEST_GUILESS_MAIN(tst_UploadingEventSink)
#include "tst_UploadingEventSink.moc"

/*
 * Builds a BackendServer, moves it to its own thread and lets it listen there; startForThisProcess
 * also turns the process's requests for its own host into real HTTP to that port.
 */
#include "LocalBackend.h"

#include "BackendServer.h"
#include "backend/Foods/FoodDatabase.h"
#include "system/Network/HttpClient.h"

#include <QFutureWatcher>

LocalBackend::LocalBackend(const Options &options, quint16 port)
{
    m_thread.setObjectName(QStringLiteral("backend"));
    const auto foods = std::make_shared<FoodDatabase>(options.content + QStringLiteral("/foods"));
    m_server = new BackendServer(allEndpoints(options, foods), m_disturbances);
    m_server->moveToThread(&m_thread);
    QObject::connect(&m_thread, &QThread::finished, m_server, &QObject::deleteLater);
    m_thread.start();
    // Blocks until start has run on the thread, so m_port is set when the constructor returns.
    QMetaObject::invokeMethod(
        m_server, [&] { m_port = m_server->start(port); }, Qt::BlockingQueuedConnection);
}

LocalBackend::~LocalBackend()
{
    m_thread.quit();
    // The server holds a reference to m_disturbances, so it has to be gone before the members are.
    m_thread.wait();
}

std::unique_ptr<LocalBackend> LocalBackend::startForThisProcess(const Options &options)
{
    auto backend = std::make_unique<LocalBackend>(options);
    HttpClient::answerOwnHost([port = backend->port()](HttpRequest request) {
        request.url.setHost(QStringLiteral("127.0.0.1"));
        request.url.setPort(port);
        auto *client = new HttpClient;
        const auto answer = client->send(request);
        auto *end = new QFutureWatcher<HttpResult>(client);
        // Connected before setFuture, so an answer that is already there isn't missed; the watcher
        // goes with its client.
        QObject::connect(end, &QFutureWatcherBase::finished, client, &QObject::deleteLater);
        end->setFuture(answer);
        return answer;
    });
    return backend;
}

QUrl LocalBackend::address() const
{
    return QUrl(QStringLiteral("http://127.0.0.1:%1").arg(m_port));
}

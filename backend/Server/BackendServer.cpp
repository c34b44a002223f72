/*
 * Serves HTTP on the local machine and writes its answers straight to the socket, so that they can
 * be held back, replaced, cut off or left out. The door accepts connections and remembers their
 * sockets, by which a request finds its way back to the one it came from. Each request is then
 * turned into the backend's own form and checked for a disturbance before the router is asked.
 * Every answer that is sent closes its connection.
 */
#include "BackendServer.h"

#include <QFutureWatcher>
#include <QHttpServerRequest>
#include <QPointer>
#include <QTcpServer>
#include <QTcpSocket>
#include <algorithm>

namespace {

// A method that isn't listed gets an empty name.
QByteArray methodName(QHttpServerRequest::Method method)
{
    switch (method) {
    case QHttpServerRequest::Method::Get:
        return "GET";
    case QHttpServerRequest::Method::Post:
        return "POST";
    case QHttpServerRequest::Method::Put:
        return "PUT";
    case QHttpServerRequest::Method::Delete:
        return "DELETE";
    case QHttpServerRequest::Method::Head:
        return "HEAD";
    case QHttpServerRequest::Method::Patch:
        return "PATCH";
    default:
        return {};
    }
}

QByteArray reason(int status)
{
    switch (status) {
    case 200:
        return "OK";
    case 204:
        return "No Content";
    case 304:
        return "Not Modified";
    case 400:
        return "Bad Request";
    case 401:
        return "Unauthorized";
    case 404:
        return "Not Found";
    case 405:
        return "Method Not Allowed";
    default:
        // Other codes below 500 get a neutral word, as the phrase has no meaning for the client.
        return status < 500 ? "Answer" : "Internal Server Error";
    }
}

} // namespace

// Remembers who came in: newer versions of Qt no longer tell the socket of a request.
class BackendServer::Door : public QTcpServer
{
public:
    using QTcpServer::QTcpServer;

    QTcpSocket *socket(quint16 peerPort) const
    {
        // Connections that are open at the same time from one address differ in their port, so it
        // is enough to tell them apart. A socket that was deleted has left a null pointer, which
        // is skipped.
        const auto found = std::ranges::find_if(m_sockets, [peerPort](const QPointer<QTcpSocket> &socket) {
            return socket && socket->peerPort() == peerPort;
        });
        return found != m_sockets.end() ? *found : nullptr;
    }

protected:
    // Replaces what QTcpServer does itself, so the socket has to be announced with
    // addPendingConnection(), or the HTTP server would never hear of it.
    void incomingConnection(qintptr descriptor) override
    {
        auto *socket = new QTcpSocket(this);
        socket->setSocketDescriptor(descriptor);
        // Clears out deleted sockets with each new connection, so the list doesn't grow for as
        // long as the server runs.
        m_sockets.removeAll(nullptr);
        m_sockets.append(socket);
        addPendingConnection(socket);
    }

private:
    QList<QPointer<QTcpSocket>> m_sockets;
};

BackendServer::BackendServer(Router router, Disturbances &disturbances)
    : m_router(std::move(router)), m_disturbances(disturbances), m_door(new Door(this))
{
}

// Returns the port that is really in use, or 0 if listening failed. If 0 is asked for, the system
// chooses a free one.
quint16 BackendServer::start(quint16 port)
{
    if (!m_door->listen(QHostAddress::LocalHost, port))
        return 0;
    // Needs a door that listens already.
    bind(m_door);
    return m_door->serverPort();
}

#if QT_VERSION < QT_VERSION_CHECK(6, 5, 0)
bool BackendServer::handleRequest(const QHttpServerRequest &request, QTcpSocket *socket)
{
    answer(request, socket);
    return true;
}
#else
bool BackendServer::handleRequest(const QHttpServerRequest &request, QHttpServerResponder &)
{
    if (QTcpSocket *socket = m_door->socket(request.remotePort()))
        answer(request, socket);
    // True tells Qt that the request is dealt with, so it doesn't send an answer of its own.
    return true;
}
#endif

void BackendServer::answer(const QHttpServerRequest &request, QTcpSocket *socket)
{
    BackendRequest received{methodName(request.method()),
                            request.url().path(QUrl::FullyEncoded),
                            request.query(),
                            {},
                            request.body(),
                            {}};
#if QT_VERSION < QT_VERSION_CHECK(6, 8, 0)
    const auto headers = request.headers();
#else
    const auto headers = request.headers().toListOfPairs();
#endif
    // HTTP doesn't distinguish capitals in header names, so they are stored in small letters and
    // can be looked up in one way.
    for (const auto &[name, value] : headers)
        received.headers.insert(name.toLower(), value);

    const auto disturbance = m_disturbances.next(received.path);
    if (!disturbance) {
        send(socket, m_router.answer(std::move(received)), false);
        return;
    }
    // The connection stays open without a word, and the router never learns of the request.
    if (disturbance->silent)
        return;
    // The router is asked before any waiting, so a late answer shows the state at the time of the
    // request.
    const BackendAnswer answer =
        disturbance->instead ? *disturbance->instead : m_router.answer(std::move(received));
    // Holds copies of the answer and the flag, because this function has long returned when a
    // delayed answer is sent.
    const auto sendNow = [this, socket, answer, cutShort = disturbance->cutShort] {
        send(socket, answer, cutShort);
    };
    if (!disturbance->until)
        return sendNow();
    auto *wait = new QFutureWatcher<void>(socket); // who hangs up gets no answer
    // Connected before the future is set, or the signal of one that has already finished could be
    // missed.
    connect(wait, &QFutureWatcherBase::finished, socket, sendNow);
    wait->setFuture(*disturbance->until);
}

void BackendServer::send(QTcpSocket *socket, const BackendAnswer &answer, bool cutShort)
{
    QByteArray text = "HTTP/1.1 " + QByteArray::number(answer.status) + ' ' + reason(answer.status) + "\r\n";
    for (const auto &[name, value] : answer.headers)
        text += name + ": " + value + "\r\n";
    if (!answer.body.isEmpty())
        text += "Content-Type: " + answer.type + "\r\n";
    // The length is that of the whole body even if it is cut short. Of 100 bytes 50 are sent
    // before the connection closes, and the client can tell that some are missing.
    text += "Connection: close\r\nContent-Length: " + QByteArray::number(answer.body.size()) + "\r\n\r\n";
    socket->write(text + (cutShort ? answer.body.left(answer.body.size() / 2) : answer.body));
    socket->flush(); // newer versions of Qt close it as soon as the request is handled
    // Closes only after everything waiting in the socket has been written.
    socket->disconnectFromHost();
}

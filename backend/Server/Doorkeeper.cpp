/*
 * Reads the head of a new connection without consuming it, then either hands the untouched socket
 * on as a pending connection or answers with an error status and closes it. A socket is in
 * m_waiting from its arrival until that decision or its end. Both the time and the number of those
 * waiting are limited.
 */
#include "Doorkeeper.h"

#include "system/Network/HttpClient.h"

#include <QTcpSocket>
#include <QTimer>

namespace {

constexpr int patience = 10'000; // milliseconds for a whole head
constexpr qsizetype mostWaiting = 100;

// Of the first header with this name.
QByteArray value(const QList<QByteArray> &lines, const QByteArray &name)
{
    for (const QByteArray &line : lines) {
        const qsizetype colon = line.indexOf(':');
        if (line.left(colon).compare(name, Qt::CaseInsensitive) == 0)
            return line.mid(colon + 1).trimmed();
    }
    return {};
}

} // namespace

Doorkeeper::Doorkeeper(QByteArray key, QObject *parent) : QTcpServer(parent), m_key(std::move(key)) {}

void Doorkeeper::incomingConnection(qintptr descriptor)
{
    auto *socket = new QTcpSocket(this);
    socket->setReadBufferSize(largestHead);
    connect(socket, &QTcpSocket::readyRead, this, [this, socket] { look(socket); });
    connect(socket, &QTcpSocket::disconnected, this, [this, socket] {
        m_waiting.removeOne(socket);
        socket->deleteLater();
    });
    QTimer::singleShot(patience, socket, [this, socket] {
        if (m_waiting.contains(socket))
            socket->abort();
    });
    m_waiting.append(socket);
    socket->setSocketDescriptor(descriptor);
    // Whoever opens connections and says nothing must not use up the program's files.
    if (m_waiting.size() > mostWaiting)
        m_waiting.constFirst()->abort();
}

void Doorkeeper::look(QTcpSocket *socket)
{
    const QByteArray start = socket->peek(largestHead);
    const qsizetype length = start.indexOf("\r\n\r\n");
    // Once 16,384 bytes hold no empty line, the read buffer is full and the head can't be
    // completed: that is 431. With less, the next readyRead looks again.
    if (length < 0 && start.size() < largestHead)
        return;
    const int status = length < 0 ? 431 : refusal(start.left(length));
    m_waiting.removeOne(socket);
    // Also drops the deletion on disconnect: from here on the taker of the pending connection has
    // the socket, or the connection made below deletes it.
    socket->disconnect(this);
    if (status == 0) {
        socket->setReadBufferSize(qint64(largestHead + largestBody));
        addPendingConnection(socket);
        Q_EMIT socket->readyRead(); // for what has come already
        return;
    }
    connect(socket, &QTcpSocket::disconnected, socket, &QObject::deleteLater);
    socket->skip(socket->bytesAvailable()); // else the answer would be lost with it
    socket->write("HTTP/1.1 " + QByteArray::number(status) +
                  " Refused\r\nConnection: close\r\nContent-Length: 0\r\n\r\n");
    socket->disconnectFromHost();
}

int Doorkeeper::refusal(const QByteArray &head) const
{
    const QList<QByteArray> lines = head.split('\n');
    if (!m_key.isEmpty() && value(lines, LocalAddressManager::keyHeader) != m_key)
        return 403;
    if (!value(lines, "Transfer-Encoding").isEmpty())
        return 411;
    bool isNumber = false;
    const QByteArray length = value(lines, "Content-Length");
    // A length like "abc" converts to 0, which would fit, so isNumber is asked too, and only after
    // the conversion has set it.
    const bool fits = length.toULongLong(&isNumber) <= largestBody && isNumber;
    return length.isEmpty() || fits ? 0 : 413;
}

#include "SingleInstance.h"

#include <QCryptographicHash>
#include <QDir>
#include <QLocalSocket>

namespace {

constexpr int patience = 2000; // milliseconds for the other program to answer
constexpr qint64 longestLink = 4096;

} // namespace

SingleInstance::SingleInstance(const QString &folder, QObject *parent)
    : QObject(parent),
      m_name(QStringLiteral("nomivo-") +
             QString::fromLatin1(
                 QCryptographicHash::hash(QDir(folder).absolutePath().toUtf8(), QCryptographicHash::Sha256)
                     .toHex()
                     .left(16))),
      m_lock(folder + QStringLiteral("/.running"))
{
    // A lock goes stale only with its process, not with time.
    m_lock.setStaleLockTime(0);
    m_server.setSocketOptions(QLocalServer::UserAccessOption);
    connect(&m_server, &QLocalServer::newConnection, this, &SingleInstance::receive);
}

bool SingleInstance::claim(const QString &link)
{
    if (m_lock.tryLock(0) || m_lock.error() != QLockFile::LockFailedError) {
        // What a killed program left behind would keep the name occupied.
        QLocalServer::removeServer(m_name);
        m_server.listen(m_name);
        return true;
    }
    QLocalSocket socket;
    socket.connectToServer(m_name);
    if (socket.waitForConnected(patience)) {
        socket.write(link.toUtf8() + '\n');
        socket.waitForBytesWritten(patience);
        socket.disconnectFromServer();
    }
    return false;
}

void SingleInstance::receive()
{
    while (QLocalSocket *socket = m_server.nextPendingConnection()) {
        const auto read = [this, socket] {
            if (!socket->canReadLine()) {
                if (socket->bytesAvailable() > longestLink)
                    socket->abort();
                return;
            }
            Q_EMIT called(QString::fromUtf8(socket->readLine(longestLink)).trimmed());
            socket->disconnectFromServer();
        };
        connect(socket, &QLocalSocket::readyRead, this, read);
        connect(socket, &QLocalSocket::disconnected, socket, &QObject::deleteLater);
        read();
    }
}

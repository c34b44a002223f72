#include "SingleInstance.h"

#include "WindowSystem.h"

#include <QCryptographicHash>
#include <QDeadlineTimer>
#include <QDir>
#include <QFile>
#include <QLocalSocket>
#include <QThread>
#include <cerrno>
#include <fcntl.h>
#include <sys/file.h>
#include <sys/socket.h>
#include <unistd.h>

namespace {

constexpr qint64 longestLink = 4096;

// Where only this user can make files. Without such a folder the name lies in the one for temporary files,
// and anybody may have taken it: see isOurs().
QString place(const QString &name)
{
    QString folder = qEnvironmentVariable("XDG_RUNTIME_DIR");
    // A timer outside the session isn't told of it, and has to be found there nevertheless.
    if (const QString usual = QStringLiteral("/run/user/%1").arg(getuid());
        folder.isEmpty() && QDir(usual).exists())
        folder = usual;
    return folder.isEmpty() ? name : folder + QLatin1Char('/') + name;
}

bool isOurs(const QLocalSocket &socket)
{
    ucred other = {};
    socklen_t size = sizeof other;
    return getsockopt(int(socket.socketDescriptor()), SOL_SOCKET, SO_PEERCRED, &other, &size) == 0 &&
           other.uid == getuid();
}

} // namespace

SingleInstance::SingleInstance(const QString &folder, QObject *parent)
    : QObject(parent),
      m_name(place(QStringLiteral("nomivo-") +
                   QString::fromLatin1(QCryptographicHash::hash(QDir(folder).absolutePath().toUtf8(),
                                                                QCryptographicHash::Sha256)
                                           .toHex()
                                           .left(16)))),
      m_folder(open(QFile::encodeName(folder).constData(), O_RDONLY | O_DIRECTORY | O_CLOEXEC))
{
    m_server.setSocketOptions(QLocalServer::UserAccessOption);
    connect(&m_server, &QLocalServer::newConnection, this, &SingleInstance::receive);
}

SingleInstance::~SingleInstance()
{
    if (m_folder >= 0)
        close(m_folder);
}

SingleInstance::Place SingleInstance::claim(const QString &link, std::chrono::milliseconds patience)
{
    // Without a folder there is nothing to lock, but somebody may tell of just that.
    if (m_folder < 0 && hand(link, int(patience.count())))
        return Place::Handed;
    // The other program may still be starting, or just ending: then its place becomes free.
    for (const QDeadlineTimer deadline(patience); !lock(); QThread::msleep(50)) {
        if (hand(link, int(patience.count())))
            return Place::Handed;
        if (deadline.hasExpired())
            return Place::NotAnswered;
    }
    // What a killed program left behind would keep the name occupied.
    QLocalServer::removeServer(m_name);
    m_server.listen(m_name);
    return Place::Ours;
}

// Also true where the file system knows no locks: better without one than not at all.
bool SingleInstance::lock()
{
    return flock(m_folder, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;
}

// True when the other program says that it took the link. To connect proves nothing: the system accepts in
// the name of a program that hangs.
bool SingleInstance::hand(const QString &link, int patience) const
{
    QLocalSocket socket;
    socket.connectToServer(m_name);
    if (!socket.waitForConnected(patience) || !isOurs(socket))
        return false;
    // What is no link of ours still shows the window.
    const QByteArray line = link.toUtf8();
    socket.write((line.size() < longestLink && !line.contains('\n') ? line : QByteArray()) + '\n' +
                 WindowSystem::leave() + '\n');
    while (!socket.canReadLine()) {
        if (!socket.waitForReadyRead(patience))
            return false;
    }
    return true;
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
            const QString link = QString::fromUtf8(socket->readLine(longestLink)).trimmed();
            // An earlier version, which may be what starts or what runs, sends and reads only the link.
            WindowSystem::letRise(socket->readLine(longestLink).trimmed());
            Q_EMIT called(link);
            if (!m_givesWay)
                socket->write("taken\n");
            socket->disconnectFromServer();
        };
        connect(socket, &QLocalSocket::readyRead, this, read);
        connect(socket, &QLocalSocket::disconnected, socket, &QObject::deleteLater);
        read();
    }
}

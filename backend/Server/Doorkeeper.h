#pragma once

#include <QList>
#include <QTcpServer>

class QTcpSocket;

// Hands on only connections whose first request brings the key and no large body: other programs of this
// computer can reach the port too. Until then just the head of the request is read.
class Doorkeeper : public QTcpServer
{
    Q_OBJECT
public:
    static constexpr qsizetype largestHead = 16'384;
    static constexpr quint64 largestBody = 16'000'000; // a photo

    // Without a key everybody comes in.
    explicit Doorkeeper(QByteArray key, QObject *parent = nullptr);

protected:
    void incomingConnection(qintptr descriptor) override;

private:
    void look(QTcpSocket *socket);
    int refusal(const QByteArray &head) const; // a status; 0 lets in

    QByteArray m_key;
    QList<QTcpSocket *> m_waiting; // the longest first
};

#pragma once

#include "Disturbances.h"
#include "Doorkeeper.h"

#include <QAbstractHttpServer>

class QTcpSocket;

// Speaks HTTP for a router, on the loopback interface only.
class BackendServer : public QAbstractHttpServer
{
    Q_OBJECT
public:
    // With a key, requests without it are refused.
    BackendServer(Router router, QByteArray key, Disturbances *disturbances = nullptr);

    // The port, or 0 when it could not be had. With 0 a free one is taken.
    quint16 start(quint16 port);

protected:
    bool handleRequest(const QHttpServerRequest &request, QTcpSocket *socket) override;
    void missingHandler(const QHttpServerRequest &, QTcpSocket *) override {
    } // handleRequest answers everything

private:
    void send(QTcpSocket *socket, const BackendAnswer &answer, bool cutShort);

    Router m_router;
    Doorkeeper *m_door;
    Disturbances *m_disturbances;
};

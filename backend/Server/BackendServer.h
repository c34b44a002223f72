#pragma once

#include "Disturbances.h"

#include <QAbstractHttpServer>

class QTcpSocket;

// Speaks HTTP for a router, on the loopback interface only.
class BackendServer : public QAbstractHttpServer
{
    Q_OBJECT
public:
    BackendServer(Router router, Disturbances &disturbances);

    // The port, or 0 when it could not be had. With 0 a free one is taken.
    quint16 start(quint16 port);

protected:
    // handleRequest answers everything.
#if QT_VERSION < QT_VERSION_CHECK(6, 5, 0)
    bool handleRequest(const QHttpServerRequest &request, QTcpSocket *socket) override;
    void missingHandler(const QHttpServerRequest &, QTcpSocket *) override {}
#else
    bool handleRequest(const QHttpServerRequest &request, QHttpServerResponder &) override;
#if QT_VERSION < QT_VERSION_CHECK(6, 8, 0)
    void missingHandler(const QHttpServerRequest &, QHttpServerResponder &&) override {}
#else
    void missingHandler(const QHttpServerRequest &, QHttpServerResponder &) override {}
#endif
#endif

private:
    class Door;

    void answer(const QHttpServerRequest &request, QTcpSocket *socket);
    void send(QTcpSocket *socket, const BackendAnswer &answer, bool cutShort);

    Router m_router;
    Disturbances &m_disturbances;
    Door *m_door;
};

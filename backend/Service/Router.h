#pragma once

#include <QByteArray>
#include <QHash>
#include <QJsonObject>
#include <QList>
#include <QStringList>
#include <QUrlQuery>
#include <functional>

// What a client asked for.
struct BackendRequest
{
    QByteArray method; // "GET", "POST", "PUT", "DELETE"
    QString path;
    QUrlQuery query;
    QHash<QByteArray, QByteArray> headers; // names in lower case
    QByteArray body;
    QStringList captured; // what stood for each "*" of the route

    QByteArray header(const QByteArray &name) const { return headers.value(name.toLower()); }
    // The fields of a form in the body, decoded.
    QHash<QString, QString> form() const;
};

struct BackendAnswer
{
    int status = 200;
    QByteArray body = {};
    QByteArray type = "application/json";
    QList<QPair<QByteArray, QByteArray>> headers = {};

    static BackendAnswer json(const QJsonObject &object, int status = 200);
};

// Finds who answers an address. Each service of the backend adds its routes from a file of its own.
class Router
{
public:
    using Handler = std::function<BackendAnswer(const BackendRequest &request)>;

    // A "*" in the path stands for one segment, which the handler finds in captured: "/recipes/*".
    void add(const QByteArray &method, const QString &path, Handler handler);

    BackendAnswer answer(BackendRequest request) const;

private:
    struct Route
    {
        QByteArray method;
        QStringList segments;
        Handler handler;
    };
    QList<Route> m_routes;
};

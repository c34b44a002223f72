/*
 * Finds the handler for a request by comparing paths segment by segment, and decodes form bodies.
 * The first route that fits both path and method answers, so the order of add counts where a "*"
 * and a fixed word both fit.
 */
#include "Router.h"

#include <QJsonDocument>

QHash<QString, QString> BackendRequest::form() const
{
    // A blank travels as "+", which the query class leaves alone.
    QByteArray text = body;
    // A real plus comes as "%2B" and is left alone: "a+b%2Bc" gives "a b+c".
    text.replace('+', "%20");
    QHash<QString, QString> fields;
    // Of a field that comes twice, the last value stays.
    for (const auto &[name, value] : QUrlQuery(QString::fromUtf8(text)).queryItems(QUrl::FullyDecoded))
        fields.insert(name, value);
    return fields;
}

BackendAnswer BackendAnswer::json(const QJsonObject &object, int status)
{
    return {status, QJsonDocument(object).toJson(QJsonDocument::Compact)};
}

void Router::add(const QByteArray &method, const QString &path, Handler handler)
{
    m_routes.append({method, path.split(QLatin1Char('/')), std::move(handler)});
}

BackendAnswer Router::answer(BackendRequest request) const
{
    const QStringList segments = request.path.split(QLatin1Char('/'));
    bool knownPath = false;
    for (const Route &route : m_routes) {
        if (route.segments.size() != segments.size())
            continue;
        QStringList captured;
        bool fits = true;
        for (qsizetype i = 0; i < segments.size() && fits; ++i) {
            if (route.segments[i] == QLatin1String("*") && !segments[i].isEmpty())
                captured.append(QUrl::fromPercentEncoding(segments[i].toUtf8()));
            else
                fits = route.segments[i] == segments[i];
        }
        if (!fits)
            continue;
        // Remembered for the end: a path that fits only with another method gives 405, an unknown
        // one 404.
        knownPath = true;
        if (route.method == request.method) {
            request.captured = captured;
            return route.handler(request);
        }
    }
    return {knownPath ? 405 : 404, {}};
}

/*
 * Builds addresses for the recipe service and sends requests to them, sorting the replies into
 * three outcomes: a body with its tag, nothing new, or a NetworkError. url() joins base, path and
 * query; get() adds the headers and runs the request in an Errand, so cancelling the future or
 * deleting the client ends it.
 */
#include "PublicAPIClient.h"

#include "system/Storage/Settings.h"

#include <QJsonDocument>
#include <QJsonObject>
#include <QUrlQuery>

PublicAPIClient::PublicAPIClient(QObject *parent)
    : QObject(parent), m_base(Settings::shared().configured(
                           QStringLiteral("NOMIVO_RECIPES_URL"),
                           QStringLiteral("http://%1/api/v1").arg(QLatin1String(HttpClient::ownHost)))),
      m_key(Settings::shared().configured(QStringLiteral("NOMIVO_RECIPES_KEY")).toUtf8())
{
}

QUrl PublicAPIClient::url(const QString &path, const QueryItems &queryItems) const
{
    QUrl url(m_base + path, QUrl::StrictMode);
    if (!queryItems.isEmpty()) {
        // A comma is left as it is, so the value "1,2+3" goes in as "1,2%2B3".
        QUrlQuery query;
        // A plus would be read as a blank.
        for (const auto &[name, value] : queryItems)
            query.addQueryItem(name, QString::fromLatin1(QUrl::toPercentEncoding(value, ",")));
        url.setQuery(query);
    }
    return url;
}

QFuture<PublicAPIClient::Result> PublicAPIClient::get(const QUrl &url, const QByteArray &etag)
{
    HttpRequest request{.url = url};
    if (!m_key.isEmpty())
        request.headers.append({"X-Api-Key", m_key});
    if (!etag.isEmpty())
        request.headers.append({"If-None-Match", etag});

    auto *errand = new Errand<std::optional<Answer>>(this);
    errand->step(m_client.send(request), [errand](const HttpResult &result) {
        if (!result) {
            const bool cancelled = result.error().code == HttpError::Cancelled;
            // No status came, so it stays 0 and code() falls back to the transport code given
            // last.
            errand->finish(tl::unexpected(
                NetworkError{cancelled ? NetworkError::Kind::cancelled : NetworkError::Kind::noNetworkError,
                             result.error().message,
                             0,
                             {},
                             result.error().code}));
        } else if (result->status == 304) {
            // The tag sent in If-None-Match still holds: a success without a body, and the caller
            // goes on with what it has.
            errand->finish(std::optional<Answer>());
        } else if (result->status >= 200 && result->status < 300) {
            errand->finish(std::optional(Answer{result->body, result->header("ETag")}));
        } else {
            // A body that isn't a JSON object gives no code, and trimmed() then takes away the
            // blank left over: "status 502", against "status 404 not_found".
            const QString code =
                QJsonDocument::fromJson(result->body).object().value(QLatin1String("code")).toString();
            errand->finish(tl::unexpected(
                NetworkError{NetworkError::Kind::apiError,
                             QStringLiteral("status %1 %2").arg(result->status).arg(code).trimmed(),
                             result->status, result->body}));
        }
    });
    return errand->future();
}

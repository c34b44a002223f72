/*
 * Turns device and tag changes into JSON requests and their answers into a Result. The public
 * methods build the body and choose path and verb; perform() sends it and calls back on the given
 * context. A request that got no answer becomes a `network` error, while an HTTP answer goes
 * through judge(), which takes the reason from errorText(). Requests are neither repeated nor put
 * in order here; that is up to the caller.
 */
#include "PushNotificationsApiClient.h"

#include <QJsonArray>
#include <QJsonDocument>

namespace {

using Kind = TovuNotificationsError::Kind;

QString withReason(const char *sentence, const QString &reason)
{
    const QString text = QString::fromLatin1(sentence);
    return reason.isEmpty() ? text : text + u' ' + reason;
}

// Starts as a null value without a type. A monostate matches none of the cases below and goes out
// just like that: {"name": ..., "value": null}.
QJsonObject tag(const QString &name, const TovuNotificationsTagValue &value)
{
    QJsonObject item{{"name", name}, {"value", QJsonValue::Null}};
    const auto set = [&item](const char *type, const QJsonValue &plain) {
        item["value"] = plain;
        item["type"] = QLatin1String(type);
    };
    // A date is sent in UTC and without milliseconds: 12:00 at +02:00 becomes 10:00 with a Z.
    if (const auto *text = std::get_if<QString>(&value))
        set("string", *text);
    else if (const auto *number = std::get_if<double>(&value))
        set("number", *number);
    else if (const auto *flag = std::get_if<bool>(&value))
        set("boolean", *flag);
    else if (const auto *date = std::get_if<QDateTime>(&value))
        set("date", date->toUTC().toString(Qt::ISODate));
    return item;
}

// What a failed answer says about itself.
QString errorText(const QByteArray &body)
{
    constexpr qsizetype longest = 512;
    // A body that isn't JSON gives an empty object, so none of the lookups match and the text
    // itself is used.
    const QJsonObject answer = QJsonDocument::fromJson(body).object();
    const QJsonValue message = answer[u"message"];
    if (message.isString())
        return message.toString();
    if (message.isArray()) {
        QStringList parts;
        for (const QJsonValue &part : message.toArray())
            parts.append(part.toString());
        return parts.join(QStringLiteral(", "));
    }
    if (answer[u"error"].isString())
        return answer[u"error"].toString();
    const QString text = QString::fromUtf8(body);
    // Just this last resort is cut, since it may be a whole page of HTML: 600 characters become
    // 512 and the ellipsis.
    return text.size() > longest ? text.left(longest) + QStringLiteral("…") : text;
}

PushNotificationsApiClient::Result judge(const HttpResponse &response)
{
    // Any 2xx is a success, whatever its body says.
    if (response.status >= 200 && response.status < 300)
        return {};
    const QString text = errorText(response.body);
    if (response.status == 401)
        return tl::unexpected(TovuNotificationsError{Kind::unauthorized, text});
    if (response.status == 403)
        return tl::unexpected(TovuNotificationsError{Kind::forbidden, text});
    // The status is kept for this kind alone; for 401 and 403 the kind already tells it, and
    // statusCode stays 0.
    return tl::unexpected(TovuNotificationsError{Kind::server, text, response.status});
}

} // namespace

QString TovuNotificationsError::text() const
{
    switch (kind) {
    case Kind::network:
        return QStringLiteral("Network error: ") + reason;
    case Kind::unauthorized:
        return withReason("Unauthorized: the backend rejected the credentials (HTTP 401).", reason);
    case Kind::forbidden:
        return withReason("Forbidden: the backend refused the request (HTTP 403).", reason);
    case Kind::server:
        break;
    }
    return QStringLiteral("Server returned status code %1: %2").arg(QString::number(statusCode), reason);
}

PushNotificationsApiClient::PushNotificationsApiClient(const QUrl &baseURL, const QString &clientToken,
                                                       std::shared_ptr<TovuLoggerDescriptor> logger)
    : m_baseURL(baseURL), m_clientToken(clientToken.toUtf8()), m_logger(std::move(logger))
{
}

void PushNotificationsApiClient::upsertDevice(const QJsonObject &device, QObject *context, const Then &then)
{
    perform(QStringLiteral("/api/users/devices/upsert"), "POST", device, context, then);
}

void PushNotificationsApiClient::setTags(const QString &userId,
                                         const QList<std::pair<QString, TovuNotificationsTagValue>> &tags,
                                         QObject *context, const Then &then)
{
    QJsonArray items;
    for (const auto &[name, value] : tags)
        items.append(tag(name, value));
    perform(QStringLiteral("/api/users/tags"), "PUT", {{"externalUserId", userId}, {"tags", items}}, context,
            then);
}

void PushNotificationsApiClient::removeTags(const QString &userId, const QStringList &names, QObject *context,
                                            const Then &then)
{
    // The names travel in the body of the DELETE, on the same path that sets tags.
    perform(QStringLiteral("/api/users/tags"), "DELETE",
            {{"externalUserId", userId}, {"names", QJsonArray::fromStringList(names)}}, context, then);
}

void PushNotificationsApiClient::perform(const QString &path, const QByteArray &method,
                                         const QJsonObject &body, QObject *context, const Then &then)
{
    // The path begins with a slash and so replaces any path of the base: a base ending in /v1 is
    // asked at /api/users/tags, without /v1.
    const QUrl url = m_baseURL.resolved(QUrl(path));
    // Holds the logger itself and not `this`, because the answer's callback keeps a copy of it.
    const auto log = [logger = m_logger](const TovuLog &entry) {
        if (logger)
            logger->log(entry);
    };
    if (m_baseURL.host().isEmpty()) {
        const TovuNotificationsError error{Kind::network, QStringLiteral("Invalid URL for path ") + path};
        // Queued, because NotificationsService::work() sets m_isWorking after this has returned.
        // An answer given at once would clear the flag too early, and it would then stay set for
        // good.
        QMetaObject::invokeMethod(
            context, [then, error] { then(tl::unexpected(error)); }, Qt::QueuedConnection);
        return;
    }
    // Tells the verb and the address, but neither the body nor the headers, which carry the token.
    log(TovuLog::debug(QStringLiteral("→ %1 %2").arg(QLatin1String(method), url.toString()),
                       TovuLog::Access::Public));
    m_client
        .send({.url = url,
               .method = method,
               .headers = {{"Content-Type", "application/json"},
                           {"x-api-key", m_clientToken},
                           {"Authorization", "Bearer " + m_clientToken}},
               .body = QJsonDocument(body).toJson(QJsonDocument::Compact)})
        .then(context, [log, url, then](const HttpResult &result) {
            // Without an answer there is no status to judge, so this has to come before *result is
            // read.
            if (!result) {
                log(TovuLog::error(result.error().message, TovuLog::Access::Public));
                return then(tl::unexpected(TovuNotificationsError{Kind::network, result.error().message}));
            }
            log(TovuLog::debug(QStringLiteral("← %1 %2").arg(QString::number(result->status), url.toString()),
                               TovuLog::Access::Public));
            then(judge(*result));
        });
}

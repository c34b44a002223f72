#pragma once

#include "TovuLogger/TovuLogger.h"
#include "system/Network/HttpClient.h"

#include <QDateTime>
#include <QJsonObject>
#include <variant>

// Why the push service didn't do what it was asked for.
struct TovuNotificationsError
{
    enum class Kind { network, unauthorized, forbidden, server };

    Kind kind = Kind::network;
    QString reason;
    int statusCode = 0; // of a server error

    QString text() const;
    bool operator==(const TovuNotificationsError &) const = default;
};

// What a tag of a user says; nothing is a value, too.
using TovuNotificationsTagValue = std::variant<std::monostate, QString, double, bool, QDateTime>;

// Speaks to the push service, which knows the devices of each user and what is said of them.
class PushNotificationsApiClient
{
public:
    using Result = tl::expected<void, TovuNotificationsError>;

    PushNotificationsApiClient(const QUrl &baseURL, const QString &clientToken,
                               std::shared_ptr<TovuLoggerDescriptor> logger = {});

    // A request whose context is gone answers nobody.
    using Then = std::function<void(const Result &)>;
    void upsertDevice(const QJsonObject &device, QObject *context, const Then &then);
    void setTags(const QString &userId, const QList<std::pair<QString, TovuNotificationsTagValue>> &tags,
                 QObject *context, const Then &then);
    void removeTags(const QString &userId, const QStringList &names, QObject *context, const Then &then);

private:
    void perform(const QString &path, const QByteArray &method, const QJsonObject &body, QObject *context,
                 const Then &then);

    QUrl m_baseURL;
    QByteArray m_clientToken;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
    HttpClient m_client;
};

#pragma once

#include "Services/Errand.h"
#include "system/Network/HttpClient.h"

// The way to the recipe service. It keeps nothing: whoever has an answer already sends its tag along.
class PublicAPIClient : public QObject
{
    Q_OBJECT
public:
    struct Answer
    {
        QByteArray body;
        QByteArray etag; // empty when the service gave none
    };
    // Without an answer nothing has changed since the one with the tag that was sent.
    using Result = NetworkResult<std::optional<Answer>>;
    using QueryItems = QList<QPair<QString, QString>>;

    explicit PublicAPIClient(QObject *parent = nullptr);

    // The path begins with "/" and is encoded already.
    QUrl url(const QString &path, const QueryItems &queryItems = {}) const;
    // Cancelling the future ends the request.
    QFuture<Result> get(const QUrl &url, const QByteArray &etag = {});

private:
    HttpClient m_client;
    QString m_base;
    QByteArray m_key;
};

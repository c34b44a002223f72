#pragma once

#include <QFuture>
#include <QNetworkAccessManager>
#include <QUrl>
#include <chrono>
#include <functional>
#include <tl/expected.hpp>

struct HttpRequest
{
    QUrl url = {};
    QByteArray method = "GET";
    QList<QPair<QByteArray, QByteArray>> headers = {};
    QByteArray body = {};
    std::chrono::milliseconds idleTimeout{60'000};      // without any data
    std::chrono::milliseconds transferTimeout{180'000}; // for the whole exchange
    qint64 largestAnswer = 20'000'000;                  // in bytes; a longer one fails
};

// Any answer, whatever its status.
struct HttpResponse
{
    int status = 0;
    QByteArray body;
    QList<QPair<QByteArray, QByteArray>> headers;

    QByteArray header(const QByteArray &name) const; // names compare without case
};

// No answer came. The text never holds the address, which can carry a key or a person's id.
struct HttpError
{
    enum Code {
        Cancelled = -999,
        TimedOut = -1001,
        HostNotFound = -1003,
        CannotConnect = -1004,
        ConnectionLost = -1005,
        NotConnected = -1009,
        BadAnswer = -1011,
        DataNotAllowed = -1020,
        TlsFailed = -1200,
    };
    Code code = BadAnswer;
    QString message;
};

using HttpResult = tl::expected<HttpResponse, HttpError>;

// Puts the present port and key of the local backend into requests for "http://nomivo.invalid/…",
// the address under which records and caches know it. Follows no redirection from there: the key would travel
// along. Also serves pictures in QML.
class LocalAddressManager : public QNetworkAccessManager
{
    Q_OBJECT
public:
    using QNetworkAccessManager::QNetworkAccessManager;

    static constexpr const char *localHost = "nomivo.invalid";
    static constexpr const char *keyHeader = "X-Nomivo-Key";
    // Holds for every manager from now on.
    static void setLocalBackend(quint16 port, const QByteArray &key);
    // In place of setLocalBackend(), which `start` then calls: once, when the first request for the local
    // backend is made, on the thread of that request.
    static void startLocalBackendWith(const std::function<void()> &start);

protected:
    QNetworkReply *createRequest(Operation operation, const QNetworkRequest &request,
                                 QIODevice *data) override;
};

// The one way to the network: no cache, cookies in memory only, no redirections (they could lead keys
// astray).
class HttpClient : public QObject
{
    Q_OBJECT
public:
    explicit HttpClient(QObject *parent = nullptr);

    // Cancelling the future ends the request.
    QFuture<HttpResult> send(const HttpRequest &request);

private:
    LocalAddressManager m_manager;
};

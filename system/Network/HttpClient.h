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

// The one way to the network: no cache, cookies in memory only, no redirections (they could lead keys
// astray).
class HttpClient : public QObject
{
    Q_OBJECT
public:
    explicit HttpClient(QObject *parent = nullptr);

    // Cancelling the future ends the request.
    QFuture<HttpResult> send(const HttpRequest &request);

    // The host under which records and caches know the program's own service. Its addresses are answered
    // inside the process, by whoever says so here; he is asked from any thread. Without one they lead
    // nowhere.
    static constexpr const char *ownHost = "nomivo.invalid";
    using OwnService = std::function<QFuture<HttpResult>(const HttpRequest &request)>;
    static void answerOwnHost(const OwnService &service);

private:
    QNetworkAccessManager m_manager;
};

/*
 * Sends HTTP requests and settles a future with the answer or an HttpError. send() chooses between
 * the program's own service and the network and creates an Exchange, which holds the promise and
 * lives on after the call. The exchange ends through finish(), which hands over the result and
 * lets the object delete itself; a cancelled future reaches it through stop(). All clients share
 * one own service.
 */
#include "HttpClient.h"

#include <QCoreApplication>
#include <QFutureWatcher>
#include <QNetworkCookieJar>
#include <QNetworkReply>
#include <QPromise>
#include <QTimer>
#include <mutex>

namespace {

// Guards ownService, which clients in several threads may read while another one replaces it.
std::mutex ownServiceMutex;
HttpClient::OwnService ownService;

HttpError::Code errorCode(QNetworkReply::NetworkError error)
{
    switch (error) {
    case QNetworkReply::OperationCanceledError:
        return HttpError::Cancelled;
    case QNetworkReply::TimeoutError:
        return HttpError::TimedOut;
    case QNetworkReply::HostNotFoundError:
        return HttpError::HostNotFound;
    case QNetworkReply::ConnectionRefusedError:
    case QNetworkReply::ProxyConnectionRefusedError:
        return HttpError::CannotConnect;
    case QNetworkReply::RemoteHostClosedError:
    case QNetworkReply::ProxyConnectionClosedError:
    case QNetworkReply::TemporaryNetworkFailureError:
        return HttpError::ConnectionLost;
    case QNetworkReply::NetworkSessionFailedError:
    case QNetworkReply::UnknownNetworkError:
        return HttpError::NotConnected;
    case QNetworkReply::BackgroundRequestNotAllowedError:
        return HttpError::DataNotAllowed;
    case QNetworkReply::SslHandshakeFailedError:
        return HttpError::TlsFailed;
    default:
        return HttpError::BadAnswer;
    }
}

QString errorText(HttpError::Code code)
{
    switch (code) {
    case HttpError::Cancelled:
        return QStringLiteral("The request was cancelled.");
    case HttpError::TimedOut:
        return QStringLiteral("The request timed out.");
    case HttpError::HostNotFound:
        return QStringLiteral("The server was not found.");
    case HttpError::CannotConnect:
        return QStringLiteral("The server could not be reached.");
    case HttpError::ConnectionLost:
        return QStringLiteral("The connection was lost.");
    case HttpError::NotConnected:
        return QStringLiteral("There is no network connection.");
    case HttpError::DataNotAllowed:
        return QStringLiteral("The network may not be used now.");
    case HttpError::TlsFailed:
        return QStringLiteral("No secure connection could be made.");
    case HttpError::BadAnswer:
        break;
    }
    return QStringLiteral("The server's answer was not understood.");
}

HttpResult failed(HttpError::Code code)
{
    return tl::unexpected(HttpError{code, errorText(code)});
}

// One exchange; deletes itself when it is over.
class Exchange : public QObject
{
public:
    explicit Exchange(QObject *parent) : QObject(parent)
    {
        m_promise.start();
        connect(&m_watcher, &QFutureWatcherBase::canceled, this, [this] { stop(HttpError::Cancelled); });
        // Set after the connection, else a cancel in between could be missed.
        m_watcher.setFuture(m_promise.future());
    }
    ~Exchange() override
    {
        if (m_done)
            return;
        // The client goes, most often with the object that owns it and waits for the answer. That one is half
        // gone already: as cancelled, the future calls nobody.
        m_promise.future().cancel();
        m_promise.finish();
    }

    QFuture<HttpResult> future() { return m_promise.future(); }

protected:
    // Has to lead to finish(), at once or later: OwnExchange calls it directly, NetworkExchange
    // gets there through the finished signal of its reply.
    virtual void stop(HttpError::Code reason) = 0;

    bool isDone() const { return m_done; }
    void finish(const HttpResult &result)
    {
        // The first result counts. A second call is normal: after stop() in OwnExchange, the
        // cancelled answer may still report that it finished.
        if (std::exchange(m_done, true))
            return;
        m_promise.addResult(result);
        m_promise.finish();
        // Not a plain delete, as this runs inside signals of the object's own members.
        deleteLater();
    }

private:
    QPromise<HttpResult> m_promise;
    QFutureWatcher<HttpResult> m_watcher;
    bool m_done = false;
};

// With the program's own service. Its answer comes from another thread and is handed on in the client's.
class OwnExchange : public Exchange
{
public:
    OwnExchange(const QFuture<HttpResult> &answer, QObject *parent) : Exchange(parent)
    {
        // The watcher brings the signal into this object's thread. A cancelled future may have no
        // result, so that is asked first.
        connect(&m_answer, &QFutureWatcherBase::finished, this,
                [this] { finish(m_answer.isCanceled() ? failed(HttpError::Cancelled) : m_answer.result()); });
        m_answer.setFuture(answer);
    }
    ~OwnExchange() override { m_answer.cancel(); }

private:
    void stop(HttpError::Code reason) override
    {
        // The caller gets its failure at once and doesn't wait until the service has noticed the
        // cancel.
        m_answer.cancel();
        finish(failed(reason));
    }

    QFutureWatcher<HttpResult> m_answer;
};

class NetworkExchange : public Exchange
{
public:
    NetworkExchange(QNetworkReply *reply, const HttpRequest &request, QObject *parent)
        : Exchange(parent), m_reply(reply)
    {
        // The reply goes with the exchange and needs no deletion of its own.
        reply->setParent(this);
        // With some room left, else the reply would wait for a reader instead of growing too large.
        reply->setReadBufferSize(request.largestAnswer + 100'000);
        // Nothing is read before the end, so the available bytes are the whole body so far. With
        // the default limit, 20,000,000 bytes pass and one more ends the exchange.
        connect(reply, &QNetworkReply::readyRead, this, [this, largest = request.largestAnswer] {
            if (m_reply->bytesAvailable() > largest)
                stop(HttpError::BadAnswer);
        });
        connect(reply, &QNetworkReply::finished, this, [this] { finish(result()); });
        // Qt's own transfer time-out looks like a cancel and counts sent data only; these tell which one it
        // was.
        connect(&m_idle, &QTimer::timeout, this, [this] { stop(HttpError::TimedOut); });
        connect(&m_whole, &QTimer::timeout, this, [this] { stop(HttpError::TimedOut); });
        m_idle.setSingleShot(true);
        m_whole.setSingleShot(true);
        // Zero turns off only the idle limit; the one for the whole exchange always runs.
        if (request.idleTimeout.count() > 0) {
            m_idle.start(request.idleTimeout);
            // start() without a number begins the same interval anew, so data in either direction
            // puts off the idle limit.
            const auto again = [this] { m_idle.start(); };
            connect(reply, &QNetworkReply::downloadProgress, this, again);
            connect(reply, &QNetworkReply::uploadProgress, this, again);
        }
        m_whole.start(request.transferTimeout);
    }

private:
    void stop(HttpError::Code reason) override
    {
        // Until deleteLater() takes effect, a timer or a cancel can still arrive here.
        if (isDone())
            return;
        // Noted before the abort, which emits finished at once and so runs result() within this
        // call.
        m_stopped = reason;
        m_reply->abort(); // finishes the reply
    }

    HttpResult result()
    {
        const int status = m_reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
        const auto error = m_reply->error();
        // From ContentAccessDenied on the errors are answers of the server: any status is an answer.
        const bool answered =
            status > 0 && (error == QNetworkReply::NoError || error >= QNetworkReply::ContentAccessDenied);
        // A status alone isn't enough: when the connection breaks in the middle of a body, the
        // status may be 200 with RemoteHostClosedError, and the caller gets ConnectionLost instead
        // of half a body. A 404 is an answer. The noted reason goes first, as the reply itself
        // only knows that it was aborted.
        if (m_stopped || !answered)
            return failed(m_stopped.value_or(errorCode(error)));
        return HttpResponse{status, m_reply->readAll(), m_reply->rawHeaderPairs()};
    }

    QNetworkReply *m_reply;
    QTimer m_idle;
    QTimer m_whole;
    std::optional<HttpError::Code> m_stopped;
};

} // namespace

QByteArray HttpResponse::header(const QByteArray &name) const
{
    // Of several headers with one name the first counts. A missing one looks the same as an empty
    // one.
    for (const auto &[key, value] : headers) {
        if (key.compare(name, Qt::CaseInsensitive) == 0)
            return value;
    }
    return {};
}

void HttpClient::answerOwnHost(const OwnService &service)
{
    const std::scoped_lock lock(ownServiceMutex);
    ownService = service;
}

HttpClient::HttpClient(QObject *parent) : QObject(parent)
{
    // A redirection reaches the caller as an ordinary answer with its 3xx status.
    m_manager.setRedirectPolicy(QNetworkRequest::ManualRedirectPolicy);
}

QFuture<HttpResult> HttpClient::send(const HttpRequest &request)
{
    if (request.url.host() == QLatin1String(ownHost)) {
        const std::scoped_lock lock(ownServiceMutex);
        // The service is called with the mutex held, so before it returns it must not call
        // answerOwnHost() or send something to its own host. Without a service the request goes on
        // to the network, where names in .invalid don't resolve.
        if (ownService)
            return (new OwnExchange(ownService(request), &m_manager))->future();
    }
    QNetworkRequest network(request.url);
    network.setAttribute(QNetworkRequest::CacheLoadControlAttribute, QNetworkRequest::AlwaysNetwork);
    network.setHeader(QNetworkRequest::UserAgentHeader, QCoreApplication::applicationName());
    // After the user agent, so that a request can replace it with its own.
    for (const auto &[name, value] : request.headers)
        network.setRawHeader(name, value);
    // A GET goes out without request.body.
    QNetworkReply *reply = request.method == "GET"
                               ? m_manager.get(network)
                               : m_manager.sendCustomRequest(network, request.method, request.body);
    // Below the manager, which ends what is under way before it waits for its thread. Else the two could wait
    // for one another, for five seconds.
    return (new NetworkExchange(reply, request, &m_manager))->future();
}

/*
 * Sends a request of API as a POST and gives back a future of its typed response. The endpoint
 * supplies name, data and response type, so call() serves each of them without knowing any. The
 * envelope around data and result is added and removed here, and callers don't see it.
 */
#pragma once

#include "API.h"

#include "Services/Errand.h"
#include "Services/JsonAnswer.h"
#include "TovuUtils/UserLocale.h"

// Calls the functions of API: {"data": …} goes out, {"result": …} comes back.
class APIClient : public QObject
{
    Q_OBJECT
public:
    // The address that the function's name follows, without a "/" at the end.
    explicit APIClient(const QString &address, QObject *parent = nullptr)
        : QObject(parent), m_address(address)
    {
    }

    const QString &address() const { return m_address; }

    // Cancelling the future ends the request.
    template<class Endpoint>
    QFuture<NetworkResult<typename Endpoint::Response>>
    call(const Endpoint &endpoint, std::chrono::milliseconds timeout = HttpRequest().transferTimeout)
    {
        using Response = typename Endpoint::Response;
        auto *errand = new Errand<Response>(this);
        const auto future = errand->future();
        errand->step(send(QString::fromLatin1(Endpoint::name), endpoint.data(), timeout),
                     [errand](const HttpResult &result) {
                         // The answer is read with its envelope, then map takes the response out
                         // of it.
                         errand->finish(readAnswer<Result<Response>>(result).map(
                             [](const Result<Response> &answer) { return answer.result; }));
                     });
        return future;
    }

private:
    template<class Response>
    struct Result
    {
        Response result;

        // Being a friend, it is found through its argument type when the envelope is read. An
        // answer without "result" is an error, not an empty response.
        friend void readJson(const JsonNode &node, Result &answer)
        {
            answer.result = node.required<Response>("result");
        }
    };

    QFuture<HttpResult> send(const QString &name, const QByteArray &data, std::chrono::milliseconds timeout)
    {
        // The data goes in as it is and must already be JSON; a ping sends {"data":{}}. Strict
        // mode makes a malformed address invalid instead of repairing it.
        return m_client.send(
            {.url = QUrl(m_address + QLatin1Char('/') + name, QUrl::StrictMode),
             .method = "POST",
             .headers = {{"Content-Type", "application/json"}, {"Accept-Language", language()}},
             .body = "{\"data\":" + data + '}',
             .transferTimeout = timeout});
    }

    // The place tells what "biscuits" are.
    static QByteArray language()
    {
        // Language "de" and region "AT" give "de-AT"; without a region it is "de", with no hyphen
        // left over.
        const QString region = UserLocale::region();
        return (UserLocale::language() + (region.isEmpty() ? region : QLatin1Char('-') + region)).toLatin1();
    }

    QString m_address;
    HttpClient m_client;
};

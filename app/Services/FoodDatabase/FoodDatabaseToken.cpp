/*
 * Keeps one token and hands it to callers, at once while it lasts, else after a request to the
 * token endpoint. valid() queues the caller and starts fetch(); answer() stores what came and
 * serves the whole queue, with the error if it failed. The client and the configuration are held
 * by reference and must outlive the object.
 */
#include "FoodDatabaseToken.h"

#include "Services/JsonAnswer.h"
#include "system/Time/Clock.h"

#include <QCryptographicHash>
#include <QLocale>

FoodDatabaseToken::FoodDatabaseToken(HttpClient &client, const FoodDatabaseConfiguration &configuration)
    : m_client(client), m_configuration(configuration)
{
}

void FoodDatabaseToken::valid(QObject *context, const Then &then)
{
    if (m_token && m_token->expiration >= Clock::now())
        return then(m_token->token);
    m_waiting.emplace_back(context, then);
    fetch();
}

void FoodDatabaseToken::drop(const QString &refused)
{
    // Two calls may be refused with the same token; the second refusal mustn't throw away what was
    // fetched after the first.
    if (m_token && m_token->token == refused)
        m_token.reset();
}

void FoodDatabaseToken::fetch()
{
    if (m_fetching)
        return;
    m_fetching = true;
    const double seconds = double(Clock::now().toMSecsSinceEpoch()) / 1000;
    // The hash and the header need the same digits, so the number becomes text once: 1700000000123
    // ms gives "1700000000.123".
    const QByteArray timestamp = QByteArray::number(seconds, 'f', QLocale::FloatingPointShortest);
    const QByteArray proof =
        QCryptographicHash::hash(m_configuration.applicationIdentifier.toUtf8() + '-' + timestamp,
                                 QCryptographicHash::Md5)
            .toHex();
    HttpRequest request;
    request.url = QUrl(m_configuration.fatSecretAuthenticationBasePath + QStringLiteral("/fatsecret"),
                       QUrl::StrictMode);
    request.headers = {{"X-Timestamp", timestamp}, {"X-Key", proof}};
    request.idleTimeout = m_configuration.timeout;
    m_client.send(request).then(
        this, [this](const HttpResult &result) { answer(readAnswer<AuthorizationToken>(result)); });
}

void FoodDatabaseToken::answer(const NetworkResult<AuthorizationToken> &result)
{
    // Cleared before the queue is served, or a callback that asks again would wait without a
    // fetch.
    m_fetching = false;
    if (result)
        m_token = *result;
    else
        result.error().report(QStringLiteral("AuthorizationTokenGenerationError"));
    const auto text = result.map([](const AuthorizationToken &token) { return token.token; });
    // Whoever is answered may ask again.
    const auto waiting = std::exchange(m_waiting, {});
    for (const auto &[context, then] : waiting) {
        if (context)
            then(text);
    }
}

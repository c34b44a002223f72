#pragma once

#include "FoodDatabaseConfiguration.h"

#include "Models/Foods/FoodAnswers.h"
#include "Services/NetworkError.h"

#include <QPointer>

class HttpClient;

// The token that opens the food database, kept in memory only. All who wait for a new one share one fetch.
class FoodDatabaseToken : public QObject
{
    Q_OBJECT
public:
    using Then = std::function<void(const NetworkResult<QString> &token)>;

    FoodDatabaseToken(HttpClient &client, const FoodDatabaseConfiguration &configuration);

    // Answers at once when there is a token that is still good. Doesn't answer when the context is gone.
    void valid(QObject *context, const Then &then);
    // The service refused this token. A newer one stays.
    void drop(const QString &refused);
    // Gets a new one, unless it is already on its way.
    void fetch();

private:
    void answer(const NetworkResult<AuthorizationToken> &result);

    HttpClient &m_client;
    const FoodDatabaseConfiguration &m_configuration;
    std::optional<AuthorizationToken> m_token;
    std::vector<std::pair<QPointer<QObject>, Then>> m_waiting;
    bool m_fetching = false;
};

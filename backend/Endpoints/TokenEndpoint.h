#pragma once

#include "backend/Service/Router.h"

#include <QSet>
#include <memory>

// Who can prove to be the application gets a token for the food service.
class AccessTokens
{
public:
    explicit AccessTokens(const QString &applicationId) : m_applicationId(applicationId) {}

    // The proof is a digest of the application's identifier and the moment of the request.
    bool proves(const QByteArray &proof, const QByteArray &timestamp) const;
    QString issue();
    bool knows(const QString &token) const { return m_issued.contains(token); }

private:
    QString m_applicationId;
    QSet<QString> m_issued;
};

// GET /fatsecret
void addTokenEndpoint(Router &router, const std::shared_ptr<AccessTokens> &tokens);

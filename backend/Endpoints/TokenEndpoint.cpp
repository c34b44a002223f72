/*
 * Gives a token to who can prove to be the application: the route hands two headers to proves()
 * and answers with issue() or a 401. The shared AccessTokens keeps what it issued in memory only,
 * so a restart forgets it.
 */
#include "TokenEndpoint.h"

#include <QCryptographicHash>
#include <QUuid>

bool AccessTokens::proves(const QByteArray &proof, const QByteArray &timestamp) const
{
    const QByteArray text = m_applicationId.toUtf8() + '-' + timestamp;
    // toHex() writes small letters, and the proof must match them exactly.
    return !timestamp.isEmpty() && proof == QCryptographicHash::hash(text, QCryptographicHash::Md5).toHex();
}

QString AccessTokens::issue()
{
    const QString token = QUuid::createUuid().toString(QUuid::Id128);
    m_issued.insert(token);
    return token;
}

void addTokenEndpoint(Router &router, const std::shared_ptr<AccessTokens> &tokens)
{
    router.add("GET", QStringLiteral("/fatsecret"), [tokens](const BackendRequest &request) {
        if (!tokens->proves(request.header("X-Key"), request.header("X-Timestamp")))
            return BackendAnswer::json({{QStringLiteral("error"), QStringLiteral("The proof is wrong.")}},
                                       401);
        return BackendAnswer::json({{QStringLiteral("token"), tokens->issue()}});
    });
}

/*
 * Takes in three kinds of push calls through one common handler and keeps them in memory, where
 * the GET route reads them back. The routes share the list through a shared_ptr, because it must
 * outlive this function.
 */
#include "PushEndpoint.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <memory>

void addPushEndpoint(Router &router)
{
    constexpr int longest = 100;
    const auto received = std::make_shared<QJsonArray>();
    const auto receive = [&router, received](const QByteArray &method, const QString &path) {
        router.add(method, path, [received, method](const BackendRequest &request) {
            const QByteArray key = request.header("x-api-key");
            // Both headers must carry the same key: `abc` in x-api-key needs `Bearer abc` in
            // Authorization.
            if (key.isEmpty() || request.header("Authorization") != "Bearer " + key)
                return BackendAnswer::json({{"message", "There is no key."}}, 401);
            // A body that is no JSON object becomes an empty one and fails the next check.
            const QJsonObject body = QJsonDocument::fromJson(request.body).object();
            if (!body[u"externalUserId"].isString())
                return BackendAnswer::json({{"message", QJsonArray{"externalUserId must be a string"}}}, 400);
            received->append(QJsonObject{{"method", QString::fromLatin1(method)}, {"body", body}});
            // The 101st call pushes out the oldest.
            if (received->size() > longest)
                received->removeFirst();
            return BackendAnswer::json({});
        });
    };
    receive("POST", QStringLiteral("/api/users/devices/upsert"));
    receive("PUT", QStringLiteral("/api/users/tags"));
    receive("DELETE", QStringLiteral("/api/users/tags"));
    router.add("GET", QStringLiteral("/api/users/received"),
               [received](const BackendRequest &) { return BackendAnswer::json({{"received", *received}}); });
}

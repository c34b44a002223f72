/*
 * Looks a person up in a JSON file that is read anew for each request, so changes to it count at
 * once; an unreadable file, broken JSON and an unknown id all end in the same 404.
 */
#include "HandoffEndpoint.h"

#include <QFile>
#include <QJsonDocument>

void addHandoffEndpoint(Router &router, const QString &file)
{
    router.add("GET", QStringLiteral("/api/handoff/*"), [file](const BackendRequest &request) {
        QFile profiles(file);
        QJsonValue profile;
        if (profiles.open(QFile::ReadOnly))
            profile = QJsonDocument::fromJson(profiles.readAll())[request.captured.constFirst()];
        if (profile.isObject())
            return BackendAnswer::json(profile.toObject());
        return BackendAnswer::json(
            {{QStringLiteral("error"),
              QJsonObject{{QStringLiteral("code"), QStringLiteral("user_not_found")}}}},
            404);
    });
}

/*
 * Creates an account id on the first sign-in, keeps it in the settings, and sends it with the
 * app's user identifier. Later launches find the stored id and write to the same document.
 */
#include "AuthManager.h"

#include "TovuApp/AppService.h"
#include "system/Storage/Settings.h"

#include <QUuid>

AuthManager::AuthManager(const AppService &app, std::unique_ptr<EventSink> service)
    : m_app(app), m_service(std::move(service))
{
}

void AuthManager::signInAnonymously()
{
    const QString key = QStringLiteral("AuthManager.uid");
    QString account = Settings::shared().value(key).toString();
    if (account.isEmpty()) {
        // Id128 gives 32 hexadecimal digits without braces or dashes.
        account = QUuid::createUuid().toString(QUuid::Id128);
        Settings::shared().set(key, account);
    }
    // Other fields of the document stay.
    m_service->send({{"collection", "users"},
                     {"document", account},
                     {"merge", QJsonObject{{"userIdentifier", m_app.userIdentifier()}}}});
}

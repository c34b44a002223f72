/*
 * Makes a random token the first time one is needed, keeps it in the settings, and emits that same
 * token from the event loop after each registration.
 */
#include "PushGateway.h"

#include "system/Storage/Settings.h"

#include <QRandomGenerator>
#include <QTimer>

namespace {

const QString key = QStringLiteral("notifications.deviceToken");

QByteArray deviceToken()
{
    QByteArray token = QByteArray::fromHex(Settings::shared().value(key).toByteArray());
    if (token.isEmpty()) {
        // Eight 32-bit numbers give 32 bytes, stored as 64 hex digits.
        quint32 random[8];
        QRandomGenerator::system()->fillRange(random);
        token = QByteArray(reinterpret_cast<const char *>(random), sizeof random);
        Settings::shared().set(key, QString::fromLatin1(token.toHex()));
    }
    return token;
}

} // namespace

void PushGateway::registerDevice()
{
    QTimer::singleShot(0, this, [this] { Q_EMIT registered(deviceToken()); });
}

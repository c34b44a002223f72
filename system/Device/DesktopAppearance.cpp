/*
 * Asks the portal for the colour scheme and listens for later changes; both end in take(), which
 * emits changed() only when the result differs. Listening begins before the question, so that no
 * change falls between them. The first question blocks for a short time only, and is put again
 * without blocking when that runs out.
 */
#include "DesktopAppearance.h"

#include "DesktopPortal.h"

#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QDBusVariant>

namespace {

const QString interface = QStringLiteral("org.freedesktop.portal.Settings");
const QString appearance = QStringLiteral("org.freedesktop.appearance");
const QString colorScheme = QStringLiteral("color-scheme");
// Milliseconds for which the constructor may hold up its caller.
constexpr int patience = 100;

} // namespace

DesktopAppearance::DesktopAppearance(QObject *parent) : QObject(parent)
{
    QDBusConnection bus = DesktopPortal::bus();
    if (!bus.isConnected())
        return;
    qRegisterMetaType<QDBusVariant>(); // for the slot, which is found by name
    bus.connect(DesktopPortal::service, DesktopPortal::path, interface, QStringLiteral("SettingChanged"),
                this, SLOT(settingChanged(QString, QString, QDBusVariant)));

    QDBusMessage question = QDBusMessage::createMethodCall(DesktopPortal::service, DesktopPortal::path,
                                                           interface, QStringLiteral("Read"));
    question.setArguments({appearance, colorScheme});
    // The first picture has the right colours already, unless the portal has to start first.
    const QDBusMessage answer = bus.call(question, QDBus::Block, patience);
    if (answer.type() == QDBusMessage::ReplyMessage) {
        take(answer.arguments().value(0));
        return;
    }
    // Only a time-out is worth a second question. After other errors the value stays empty until a
    // signal brings one.
    if (QDBusError(answer).type() != QDBusError::NoReply)
        return;
    // As a child of this object the watcher goes with it, even if no answer ever comes.
    auto *watcher = new QDBusPendingCallWatcher(bus.asyncCall(question), this);
    connect(watcher, &QDBusPendingCallWatcher::finished, this, [this, watcher] {
        watcher->deleteLater();
        const QDBusPendingReply<QDBusVariant> reply = *watcher;
        if (reply.isValid())
            take(reply.value().variant());
    });
}

void DesktopAppearance::settingChanged(const QString &group, const QString &key, const QDBusVariant &value)
{
    // The signal comes for the portal's other settings, too.
    if (group == appearance && key == colorScheme)
        take(value.variant());
}

void DesktopAppearance::take(const QVariant &value)
{
    QVariant scheme = value;
    while (scheme.userType() == qMetaTypeId<QDBusVariant>()) // Read's answer is wrapped twice
        scheme = scheme.value<QDBusVariant>().variant();
    const uint number = scheme.toUInt();
    // 1 is dark and 2 is light. Any other number leaves it empty, and so does a value that is no
    // number, which toUInt() turns into 0.
    const auto isDark = number == 1 || number == 2 ? std::optional(number == 1) : std::nullopt;
    if (isDark == m_isDark)
        return;
    m_isDark = isDark;
    Q_EMIT changed();
}

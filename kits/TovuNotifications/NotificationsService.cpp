/*
 * Tells the push service about one user's device and tags, with one request in flight at a time.
 * The token, the user, the notification permission and the return of the app each mark work as due
 * and call work(), which sends the device first and the tags after it. Each answer clears
 * m_isWorking and calls work() again, so what became due meanwhile follows by itself. A failed
 * request doesn't mark itself as due again; it waits for the next of these events.
 */
#include "NotificationsService.h"

#include "TovuUtils/UserLocale.h"
#include "system/Application/AppLifecycle.h"

#include <QMetaEnum>
#include <QTimeZone>

// m_logger is declared before m_client in the class and so is ready when the client takes its
// copy. Without a factory it is null, and both stay silent.
NotificationsService::NotificationsService(const TovuNotificationsServiceConfiguration &configuration,
                                           NotificationCenter &center, const TovuLoggerFactory *loggerFactory)
    : m_configuration(configuration), m_center(center),
      m_logger(loggerFactory ? loggerFactory->makeLogger({.bundleIdentifier = "ostra.tovunotifications",
                                                          .modulePrefix = "🔔",
                                                          .moduleLogLevel = TovuLoggerLogLevel::Debug,
                                                          .moduleLogPrefix = "TovuNotifications"})
                             : nullptr),
      m_client(configuration.baseURL, configuration.clientToken, m_logger)
{
    // Connected before registerDevice() is called below, so that the token finds its receiver.
    connect(&m_gateway, &PushGateway::registered, this, [this](const QByteArray &token) {
        m_deviceToken = token.toHex();
        log(TovuLog::debug(QStringLiteral("Received the device token"), TovuLog::Access::Public));
        // Leaving `registered` also keeps upsertDevice() from skipping the request as unchanged.
        // Without a user the state stays as it is, and the token waits for setUserId().
        if (m_userId)
            setState(RegistrationState::registering);
        registerDevice();
    });
    // Where there is no AppLifecycle, nothing calls becomeActive(), and failed requests wait for
    // another event.
    if (AppLifecycle::exists()) {
        connect(&AppLifecycle::shared(), &AppLifecycle::didBecomeActive, this,
                &NotificationsService::becomeActive);
    }
    // The service is told whether the user wants notifications.
    connect(&center, &NotificationCenter::authorizationStatusChanged, this,
            &NotificationsService::registerDevice);

    log(TovuLog::debug(QStringLiteral("Starting remote-notifications registration"),
                       TovuLog::Access::Public));
    m_gateway.registerDevice();
    // Later, so that what is said of the user during the start goes out together.
    QMetaObject::invokeMethod(this, [this] { setUserId(m_configuration.userId); }, Qt::QueuedConnection);
}

void NotificationsService::log(const TovuLog &entry) const
{
    if (m_logger)
        m_logger->log(entry);
}

void NotificationsService::setState(RegistrationState state,
                                    const std::optional<TovuNotificationsError> &error)
{
    // Listeners hear of real changes only. A new error counts as one even if the state stays
    // `failed`.
    if (state == m_state && error == m_error)
        return;
    m_state = state;
    m_error = error;
    Q_EMIT registrationStateChanged();
}

void NotificationsService::setUserId(const std::optional<QString> &userId)
{
    m_userId = userId;
    log(TovuLog::debug(QStringLiteral("User id updated: ") + userId.value_or(QStringLiteral("nil")),
                       TovuLog::Access::Private));
    // Even for the same user the state goes back to `registering`, so the device is sent again and
    // not skipped. Without a user work() returns at once, but m_deviceIsDue stays set until there
    // is one.
    setState(userId ? RegistrationState::registering : RegistrationState::notRegistered);
    registerDevice();
}

void NotificationsService::becomeActive()
{
    if (m_deviceToken.isEmpty())
        m_gateway.registerDevice();
    // Before the device is accepted the flag may be cleared here without loss, because the
    // accepted device sets it again in upsertDevice().
    m_tagsAreDue = m_state == RegistrationState::registered; // those that failed before
    registerDevice();
}

void NotificationsService::registerDevice()
{
    m_deviceIsDue = true;
    work();
}

// --- Tags

void NotificationsService::setTag(const QString &name, const TovuNotificationsTagValue &value)
{
    change(name, value);
}

void NotificationsService::removeTag(const QString &name)
{
    change(name, std::nullopt);
}

void NotificationsService::change(const QString &name, const Change &change)
{
    // Replaces what was waiting under this name: a tag that is set and then removed before it was
    // sent leaves just the removal.
    m_tags.insert(name, change);
    m_tagsAreDue = m_userId.has_value(); // else they go with the first accepted device
    work();
}

// --- One request after the other

void NotificationsService::work()
{
    // Nothing is lost by returning here, because the due flags stay set and the running request
    // calls work() when it ends.
    if (m_isWorking || !m_userId)
        return;
    // A flag is taken before its request is tried. If the device is sent, the second half isn't
    // evaluated and m_tagsAreDue stays for the next round. If there is no token, the device flag
    // is used up all the same, and the arrival of the token sets it again.
    m_isWorking = (std::exchange(m_deviceIsDue, false) && upsertDevice()) ||
                  (std::exchange(m_tagsAreDue, false) && sendTags());
}

// Needs a user, which work() has checked. Permission, language and time zone are read anew each
// time, so a change in one of them makes the request differ from the last accepted one.
QJsonObject NotificationsService::device() const
{
    using Status = NotificationCenter::AuthorizationStatus;
    const Status status = m_center.authorizationStatus();
    return {{"externalUserId", *m_userId},
            {"timezone", QString::fromLatin1(QTimeZone::systemTimeZoneId())},
            {"device",
             QJsonObject{{"deviceId", QString::fromLatin1(m_deviceToken)},
                         {"type", "ios"}, // the service knows no other
                         {"isSandbox", m_configuration.environment == TovuNotificationsEnvironment::sandbox},
                         {"language", m_configuration.languageTag.value_or(UserLocale::language())},
                         {"enabled", status == Status::authorized || status == Status::provisional}}}};
}

bool NotificationsService::upsertDevice()
{
    // False lets work() go on to the tags, which need no token.
    if (m_deviceToken.isEmpty())
        return false;
    const QJsonObject request = device();
    // The state is compared too: after a failure or a change of user the same content has to go
    // out again.
    if (m_state == RegistrationState::registered && request == m_lastAcceptedRequest) {
        log(TovuLog::debug(QStringLiteral("Device upsert skipped — payload unchanged"),
                           TovuLog::Access::Public));
        return false;
    }
    // The user is captured by value, because setUserId() may change m_userId before the answer
    // comes.
    m_client.upsertDevice(request, this, [this, request, userId = m_userId](const auto &result) {
        m_isWorking = false;
        if (userId == m_userId) { // else the answer is about somebody else
            if (result) {
                m_lastAcceptedRequest = request;
                log(TovuLog::info(QStringLiteral("Device registered"), TovuLog::Access::Public));
                setState(RegistrationState::registered);
                // Tags that were set before there was a user go out now. If there are none,
                // sendTags() sends nothing.
                m_tagsAreDue = true;
            } else {
                setState(RegistrationState::failed, result.error());
            }
        }
        work();
    });
    return true;
}

// What is to be set goes first, what is to be removed with the next request.
bool NotificationsService::sendTags()
{
    // With {a: set, b: removed} the first request sets a. finishTags() takes a out and marks the
    // rest as due, and the next call finds no values and removes b.
    QMap<QString, Change> sent;
    QList<std::pair<QString, TovuNotificationsTagValue>> values;
    for (auto entry = m_tags.cbegin(); entry != m_tags.cend(); ++entry) {
        if (*entry) {
            sent.insert(entry.key(), *entry);
            values.append({entry.key(), **entry});
        }
    }
    // The callback keeps a copy of what was sent, with which finishTags() can tell later changes
    // apart.
    const auto finish = [this, userId = *m_userId](const QMap<QString, Change> &tags) {
        return [this, userId, tags](const auto &result) { finishTags(userId, tags, result); };
    };
    if (!values.isEmpty())
        m_client.setTags(*m_userId, values, this, finish(sent));
    else if (!m_tags.isEmpty())
        m_client.removeTags(*m_userId, m_tags.keys(), this, finish(m_tags));
    // True exactly when one of the two requests went out; m_isWorking takes this value.
    return !m_tags.isEmpty();
}

// Drops the tags the service has accepted. After a failure, or when the user has changed
// meanwhile, m_tags stays untouched.
void NotificationsService::finishTags(const QString &userId, const QMap<QString, Change> &sent,
                                      const PushNotificationsApiClient::Result &result)
{
    m_isWorking = false;
    if (!result) {
        if (m_logger)
            m_logger->log(TovuError(result.error())); // they stay for the next time
    } else if (userId == m_userId) {
        log(TovuLog::debug(QStringLiteral("The service knows %1 tag(s) more").arg(sent.size()),
                           TovuLog::Access::Public));
        // One that changed meanwhile is still to be told.
        m_tags.removeIf([&sent](const QMap<QString, Change>::iterator &entry) {
            // Say "dark" was sent and the tag became "light" before the answer: the values differ,
            // so the entry stays and is sent next.
            const auto told = sent.constFind(entry.key());
            return told != sent.cend() && *told == *entry;
        });
        m_tagsAreDue = !m_tags.isEmpty();
    }
    work();
}

std::shared_ptr<TovuDebugComponentBuilder> NotificationsService::debugComponentsBuilder()
{
    const QString none = QStringLiteral("—");
    auto page = TovuDebugComponentBuilder::make(QStringLiteral("TovuNotifications"));
    // Each row reads its value again whenever registrationStateChanged is emitted.
    const auto row = [&](const char *title, auto read) {
        page->addBindedPrimitive(QString::fromLatin1(title), this,
                                 &NotificationsService::registrationStateChanged, read);
    };
    row("State", [this] {
        const QString state =
            QLatin1String(QMetaEnum::fromType<RegistrationState>().valueToKey(int(m_state)));
        return m_error ? state + QStringLiteral(" (%1)").arg(m_error->text()) : state;
    });
    row("User id", [this, none] { return m_userId.value_or(none); });
    row("APNs token",
        [this, none] { return m_deviceToken.isEmpty() ? none : QString::fromLatin1(m_deviceToken); });
    // Indexed by the enum's value, so the order has to be that of TovuNotificationsEnvironment,
    // and a new environment needs its name here.
    const char *environments[] = {"automatic", "sandbox", "production"};
    page->addStaticPrimitive(QStringLiteral("Environment"),
                             QString::fromLatin1(environments[int(m_configuration.environment)]));
    return page;
}

#pragma once

#include "TovuNotificationsService.h"

#include "system/Notifications/NotificationCenter.h"
#include "system/Notifications/PushGateway.h"

class TovuLoggerFactory;

// Which environment of the push gateway this installation belongs to. What is installed here is never made
// for tests, so `automatic` means production.
enum class TovuNotificationsEnvironment { automatic, sandbox, production };

struct TovuNotificationsServiceConfiguration
{
    QUrl baseURL;
    QString clientToken;
    std::optional<QString> userId = {};
    TovuNotificationsEnvironment environment = TovuNotificationsEnvironment::automatic;
    std::optional<QString> languageTag = {}; // none: the user's language
};

// One request at a time; what fails is tried again when the window comes back.
class NotificationsService : public TovuNotificationsServiceDescriptor, public Shared<NotificationsService>
{
    Q_OBJECT
public:
    NotificationsService(const TovuNotificationsServiceConfiguration &configuration,
                         NotificationCenter &center, const TovuLoggerFactory *loggerFactory = nullptr);

    RegistrationState registrationState() const override { return m_state; }
    const std::optional<TovuNotificationsError> &error() const { return m_error; } // while it is `failed`

    void setUserId(const std::optional<QString> &userId);

    // The latest call for a name counts. Tags wait until there is a user.
    void setTag(const QString &name, const TovuNotificationsTagValue &value) override;
    void removeTag(const QString &name) override;

    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;

private:
    // None: the tag goes.
    using Change = std::optional<TovuNotificationsTagValue>;

    void registerDevice();
    void becomeActive();
    void change(const QString &name, const Change &change);
    void work();
    bool upsertDevice();
    bool sendTags();
    void finishTags(const QString &userId, const QMap<QString, Change> &sent,
                    const PushNotificationsApiClient::Result &result);
    QJsonObject device() const;
    void setState(RegistrationState state, const std::optional<TovuNotificationsError> &error = {});
    void log(const TovuLog &entry) const;

    TovuNotificationsServiceConfiguration m_configuration;
    NotificationCenter &m_center;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
    PushNotificationsApiClient m_client;
    PushGateway m_gateway;

    RegistrationState m_state = RegistrationState::notRegistered;
    std::optional<TovuNotificationsError> m_error;
    std::optional<QString> m_userId;
    QByteArray m_deviceToken; // hexadecimal
    QJsonObject m_lastAcceptedRequest;
    QMap<QString, Change> m_tags; // that the service doesn't know yet
    bool m_deviceIsDue = false;
    bool m_tagsAreDue = false;
    bool m_isWorking = false;
};

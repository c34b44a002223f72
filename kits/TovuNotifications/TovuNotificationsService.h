#pragma once

#include "PushNotificationsApiClient.h"

#include "TovuDebug/ComponentBuilder.h"

#include <QObject>

// Tells a push service which installation belongs to which user, and what is said of that user.
class TovuNotificationsServiceDescriptor : public QObject, public TovuDebugDebuggableModuleDescriptor
{
    Q_OBJECT
public:
    enum class RegistrationState { notRegistered, registering, registered, failed };
    Q_ENUM(RegistrationState)

    virtual RegistrationState registrationState() const = 0;

    virtual void setTag(const QString &name, const TovuNotificationsTagValue &value) = 0;
    virtual void removeTag(const QString &name) = 0;

    QString moduleEmoji() const override { return QStringLiteral("🔔"); }

Q_SIGNALS:
    void registrationStateChanged();
};

// Stands where a test or a page alone wants it, and tells nobody anything.
class TovuNotificationsServiceMock : public TovuNotificationsServiceDescriptor
{
    Q_OBJECT
public:
    explicit TovuNotificationsServiceMock(RegistrationState state) : m_state(state) {}

    RegistrationState registrationState() const override { return m_state; }
    void setRegistrationState(RegistrationState state);

    void setTag(const QString &, const TovuNotificationsTagValue &) override {}
    void removeTag(const QString &) override {}

    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;

private:
    RegistrationState m_state;
};

#pragma once

#include "UserIdentifierManager.h"

#include "TovuDebug/ComponentBuilder.h"
#include "system/Application/Shared.h"

#include <QObject>

struct TovuAppServiceConfiguration
{
    QString appStoreIdentifier;
    std::optional<QString> forcedUserIdentifier = {};
    std::optional<QString> customSupportURL = {};
    std::optional<QString> customPrivacyURL = {};
    std::optional<QString> customTermsOfUseURL = {};
    // A run in which nobody sees the application is no session.
    bool countsSession = true;
};

// What the application knows about itself: who uses it, how often it was started, its version and its
// addresses. An address that nobody configured is empty.
class AppService : public QObject, public Shared<AppService>, public TovuDebugDebuggableModuleDescriptor
{
    Q_OBJECT
public:
    explicit AppService(const TovuAppServiceConfiguration &configuration);

    QString userIdentifier() const { return m_user.userIdentifier(); }
    void setUserIdentifier(const QString &identifier) { m_user.setUserIdentifier(identifier); }

    // Starts of the application, this one included.
    int sessions() const;
    // For a start that nobody saw, once somebody does.
    void countSession() { updateSessionsCount(qint64(sessions()) + 1); }

    // QCoreApplication::applicationVersion() holds both: "1.4.0+213".
    QString appVersion() const;
    QString appBuildNumber() const;
    QString countryISO() const;

    QString appStoreIdentifier() const { return m_configuration.appStoreIdentifier; }
    QString appStorePageURL() const;
    QString supportURL() const;
    QString privacyPolicyURL() const;
    QString termsOfUseURL() const;

    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("📱"); }

Q_SIGNALS:
    void sessionsChanged();

private:
    void updateSessionsCount(qint64 count);

    TovuAppServiceConfiguration m_configuration;
    UserIdentifierManager m_user;
};
